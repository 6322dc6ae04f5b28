using System.Numerics;

namespace BrickVolley.Pictures;

/// <summary>Moves the window's pointer as a player would. Yield what its methods give to wait until it is done.</summary>
/// <param name="folder">Of the pictures.</param>
sealed class Hand(string folder) : Component
{
    Vector2 place;

    public Routine Click(Node node) => Click(ScreenPoint(node));

    /// <param name="at">In the view's pixels, from its lower left corner.</param>
    public Routine Click(Vector2 at) => Drag(at, at, 2);

    public Routine Drag(Vector2 from, Vector2 to, int frames = 20) => Run(Steps(from, to, frames));

    public void Move(Vector2 to, bool isDown = false) => WindowHost.Pointer = (WindowHost.ToWindow(place = to), isDown);

    public void Release() => Move(place);

    /// <summary>Takes so many pictures on the way: a film of a movement.</summary>
    public Routine Film(string name, int pictures, float every) => Run(Shots(name, pictures, every));

    /// <summary>Takes a picture of every so many frames until the film that this gives is stopped.</summary>
    public Routine Record(string name, int every = 6) => Run(Frames(name, every));

    IEnumerator<Wait> Frames(string name, int every)
    {
        for (var shot = 0; ; shot++)
        {
            WindowHost.PicturePath = Path.Combine(folder, $"{name}_{shot:D4}.png");
            for (var frame = 0; frame < every; frame++)
                yield return Wait.Frame;
        }
    }

    IEnumerator<Wait> Shots(string name, int pictures, float every)
    {
        var start = Clock.Now;
        for (var shot = 0; shot < pictures; shot++)
        {
            var due = start + shot * every;
            yield return Wait.Until(() => Clock.Now >= due);
            WindowHost.PicturePath = Path.Combine(folder, $"{name}_{shot:D2}.png");
            yield return Wait.FrameEnd;
        }
    }

    static Vector2 ScreenPoint(Node node)
    {
        var camera = node.GetAbove<Canvas>()?.Viewer ?? Camera.Main ?? throw new InvalidOperationException("There is no camera");
        return camera.ToScreen(node is RectNode rect ? rect.WorldArea.Center : node.Position);
    }

    IEnumerator<Wait> Steps(Vector2 from, Vector2 to, int frames)
    {
        Move(from);
        yield return Wait.Frame;
        for (var frame = 0; frame <= frames; frame++)
        {
            Move(Vector2.Lerp(from, to, frame / (float)frames), isDown: true);
            yield return Wait.Frame;
        }
        Release();
        yield return Wait.Frame;
        yield return Wait.Frame;
    }
}
