namespace BrickVolley.Engine;

/// <summary>Something that ends some time, and that a step routine can wait for.</summary>
public abstract class Waitable
{
    public abstract bool IsDone { get; }
}

/// <summary>What a step routine yields: when it wants to go on. The default is the next frame.</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, FrameEnd, FixedStep, Seconds, RealSeconds, Condition, Other }

    internal readonly Kind For;
    internal readonly float Time;
    internal readonly object? Source;

    Wait(Kind kind, float time = 0, object? source = null) => (For, Time, Source) = (kind, time, source);

    public static Wait Frame => default;

    /// <summary>After the frame is drawn.</summary>
    public static Wait FrameEnd => new(Kind.FrameEnd);

    public static Wait FixedStep => new(Kind.FixedStep);

    /// <summary>Game time; 0 still means a later frame.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    /// <summary>Asked once a frame.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);

    public static implicit operator Wait(Waitable other) => new(Kind.Other, 0, other);
}
