using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Runs the game without window, sound and graphics card, on a clock that only moves when told to, with a
/// scripted pointer and always a network.
/// </summary>
public sealed class SteppedHost : IDisposable
{
    static readonly DateTime firstDay = new(2021, 4, 1, 12, 0, 0, DateTimeKind.Utc);

    Vector2 pointer;
    bool isDown;

    public SteppedHost(int seed = 1)
    {
        World.Reset();
        Assets.FrameShare = TimeSpan.MaxValue;
        Rng.Seed(seed);
        Clock.UtcSource = () => firstDay + TimeSpan.FromSeconds(Clock.ExactUnscaledNow) + Jump;
        Clock.Zone = TimeZoneInfo.Utc;
        WebRequest.HasNetwork = true;
    }

    /// <summary>Moves the calendar, not the running time.</summary>
    public TimeSpan Jump { get; set; }

    public float FrameTime { get; set; } = 1 / 60f;

    public void Step(int frames = 1)
    {
        for (; frames > 0; frames--)
        {
            Input.FeedPointer(pointer, isDown);
            World.Frame(FrameTime);
            World.EndFrame();
        }
    }

    public void Run(float seconds) => Step((int)MathF.Ceiling(seconds / FrameTime - 1e-4f));

    /// <summary>Steps until the condition holds; false when it doesn't within that time.</summary>
    public bool RunUntil(Func<bool> condition, float seconds = 30)
    {
        for (var left = seconds; left > 0; left -= FrameTime)
        {
            if (condition())
                return true;
            Step();
        }
        return condition();
    }

    public void Move(Vector2 to)
    {
        pointer = to;
        Step();
    }

    public void Press(Vector2 at)
    {
        pointer = at;
        isDown = true;
        Step();
    }

    public void Release()
    {
        isDown = false;
        Step();
    }

    public void Click(Vector2 at)
    {
        Move(at);
        Press(at);
        Release();
    }

    /// <summary>Presses, moves in even steps and lets go.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10)
    {
        Press(from);
        for (var frame = 1; frame <= frames; frame++)
            Move(Vector2.Lerp(from, to, frame / (float)frames));
        Release();
    }

    public void Tap(Key key)
    {
        Input.FeedKey(key, true);
        Step();
        Input.FeedKey(key, false);
    }

    public void Type(string text)
    {
        Input.FeedText(text);
        Step();
    }

    /// <summary>The window gets another size; see <see cref="View"/> for what it shows then.</summary>
    public void Resize(Vector2 window) => View.Set(View.Fit(window).Size);

    /// <summary>Minimises the window or brings it back.</summary>
    public void SetFocus(bool has) => App.SetFocus(has);

    /// <summary>Closes the window; the world stays to be looked at.</summary>
    public void Close() => App.Close();

    public void Dispose()
    {
        World.Reset();
        View.Set(Canvas.Reference);
    }
}
