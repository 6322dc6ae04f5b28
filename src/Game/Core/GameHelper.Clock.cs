namespace BrickVolley;

/// <summary>
/// The game clock counts seconds since 1970 in UTC. A calendar value has no time zone:
/// it is UTC or local depending on the seconds from which it was made.
/// </summary>
public static partial class GameHelper
{
    public static readonly DateTime baseTime = new(1970, 1, 1);

    /// <summary>Seconds by which the time service's clock is ahead of the device's.</summary>
    public static double ServerTimeOffset;

    public static double ServerTime;

    /// <summary>Whether the time service has answered in this run.</summary>
    public static bool HaveReceiveTimeResult;

    /// <summary>UTC seconds at which the phone was switched on.</summary>
    public static double AndroidStartTime;

    /// <summary>
    /// Milliseconds since the phone was switched on. Where there is such a clock, the game's clock follows it, so that
    /// setting the phone's time gains nothing.
    /// </summary>
    public static Func<long>? ElapsedRealtime;

    /// <summary>Names the device, also after the game was installed anew. Where a platform has that, its program sets it.</summary>
    public static Func<string>? DeviceIdentifier;

    public static double ToLocalTimes => Clock.Zone.GetUtcOffset(Clock.UtcNow).TotalSeconds;

    public static double GetCurTimestamp() =>
        ServerTimeOffset + (ElapsedRealtime is null ? GetCurTimestampUnFormat() : AndroidStartTime + GetAndroidElapsedTime());

    public static double GetCurTimestampUnFormat() => ToTimestamp(Clock.UtcNow);

    public static double GetCurTimestamp_US() => GetCurTimestamp() - 4 * ConstValue.SecondsOfHour;

    public static double GetNowLocalTimestamp() => Math.Truncate(GetCurTimestamp() + ToLocalTimes);

    public static long GetAndroidElapsedTime() => (ElapsedRealtime?.Invoke() ?? 0) / 1000;
}
