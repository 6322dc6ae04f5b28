namespace BrickVolley;

public static partial class GameHelper
{
    const int Day = ConstValue.SecondsOfDay;
    const int Hour = ConstValue.SecondsOfHour;
    const int Minute = ConstValue.SecondsOfMin;

    public static string FormatTimeHMS(double t) => t > 3 * Day ? Days(t) : FormatTimeHMS2(t);

    public static string FormatChristmasTime(double t) => t > 2 * Day ? Days(t) : FormatTimeHMS2(t);

    public static string FormatTimeHMS2(double time)
    {
        var s = (long)time;
        return $"{s / Hour:D2}:{s % Hour / Minute:D2}:{s % Minute:D2}";
    }

    public static string FormatHallowTime(double t) => t switch
    {
        > 3 * Day => DaysAndHours(t),
        > Hour => FormatHalloweenTimeHMS(t),
        _ => Orange(MinutesAndSeconds(t)),
    };

    public static string FormatHalloweenTimeHMS(double time) =>
        (long)time > Day ? FormatTimeHMS2(time) : Orange(FormatTimeHMS2(time));

    /// <summary>The two largest units, the smaller one only when it is worth showing.</summary>
    public static string FormatBattleTime(double t) => t switch
    {
        > Day => t % Day > Hour ? DaysAndHours(t) : $"{(long)t / Day}d",
        > Hour => t % Hour > Minute ? HoursAndMinutes(t) : $"{(long)t / Hour}h",
        > 0 => MinutesAndSeconds(t),
        _ => "00:00",
    };

    /// <summary>How long the season pass still runs.</summary>
    public static string GetTime()
    {
        var t = Math.Max(0, PlayerInfoManager.instance.CurPlayerInfo.GoldPassTime - GetCurTimestamp());
        return t > Hour ? DaysAndHours(t) : HoursAndMinutes(t);
    }

    static string Days(double t) => LanUtil.getValue("countdown_days", (long)t / Day);

    static string DaysAndHours(double t) => $"{(long)t / Day}d{(long)t % Day / Hour}h";

    static string HoursAndMinutes(double t) => $"{(long)t / Hour}h{(long)t % Hour / Minute}m";

    internal static string MinutesAndSeconds(double t) => $"{(long)t / Minute:D2}:{(long)t % Minute:D2}";

    static string Orange(string text) => $"<color=#e25400>{text}</color>";
}
