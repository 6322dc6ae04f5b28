namespace BrickVolley.Engine;

/// <summary>Every clock the game reads: the running time of the game, and the calendar.</summary>
public static class Clock
{
    public const float FixedStep = 0.02f;

    /// <summary>Seconds of game time since the start; stands still while <see cref="Scale"/> is 0.</summary>
    public static float Now => (float)ExactNow;

    public static float Delta { get; private set; }

    public static float UnscaledNow => (float)ExactUnscaledNow;

    public static float UnscaledDelta { get; private set; }

    public static long Frame { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>Where the calendar comes from; a stepped host and tests put their own here.</summary>
    public static Func<DateTime> UtcSource { get; set; } = SystemUtc;

    public static TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Local;

    public static DateTime UtcNow => UtcSource();

    static DateTime SystemUtc() => DateTime.UtcNow;

    internal static double ExactNow { get; private set; }

    internal static double ExactUnscaledNow { get; private set; }

    internal static void Advance(float seconds)
    {
        Frame++;
        UnscaledDelta = seconds;
        ExactUnscaledNow += seconds;
        Delta = seconds * Scale;
        ExactNow += Delta;
    }

    internal static void Reset()
    {
        ExactNow = ExactUnscaledNow = Delta = UnscaledDelta = 0;
        Frame = 0;
        Scale = 1;
        UtcSource = SystemUtc;
        Zone = TimeZoneInfo.Local;
    }
}
