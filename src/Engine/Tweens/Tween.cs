namespace BrickVolley.Engine;

/// <summary>One value on its way to another.</summary>
public sealed class Tween : Motion
{
    readonly float seconds;
    readonly Func<Action<float>> begin;
    Action<float>? apply;
    Action? atEnd;
    Ease ease;
    float delay;
    double time;
    int loops = 1;
    bool goesBack;

    /// <param name="begin">Called when the change starts; gives what sets a share of it.</param>
    internal Tween(EngineObject? owner, float seconds, Func<Action<float>> begin) : base(owner)
    {
        this.seconds = Math.Max(0, seconds);
        this.begin = begin;
    }

    /// <summary>Any value: <paramref name="set"/> gets what lies between the two.</summary>
    public static Tween Run(float from, float to, float seconds, Action<float> set, EngineObject? owner = null) =>
        new(owner, seconds, () => share => set(from + (to - from) * share));

    internal double Length => loops < 0 ? double.PositiveInfinity : delay + seconds * (double)loops;

    public Tween With(Ease by)
    {
        ease = by;
        return this;
    }

    public Tween After(float wait)
    {
        delay = wait;
        return this;
    }

    /// <summary>Over and over; without a number, until it is stopped.</summary>
    public Tween Loop(int times = -1, bool thereAndBack = false)
    {
        loops = times;
        goesBack = thereAndBack;
        return this;
    }

    /// <summary>Called at the end, not when it is stopped before.</summary>
    public Tween Then(Action call)
    {
        atEnd += call;
        return this;
    }

    private protected override void GoOn(float by) => Seek(time + by);

    /// <summary>Goes to a moment of its time, delay included.</summary>
    internal void Seek(double to)
    {
        time = to;
        if (IsDone || time < delay)
            return;
        apply ??= begin();
        var passed = seconds == 0 ? Math.Max(loops, 0) : (time - delay) / seconds;
        var ends = loops >= 0 && passed >= loops - 1e-6;
        var round = ends ? loops - 1 : (int)passed;
        var share = ends ? 1 : (float)(passed - round);
        if (goesBack && round % 2 == 1)
            share = 1 - share;
        apply(ease.At(share));
        if (!ends || IsDone)
            return;
        Stop();
        atEnd?.Invoke();
    }
}
