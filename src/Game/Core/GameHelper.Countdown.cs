namespace BrickVolley;

/// <summary>Times that are left: "4d 4h", and by the clock once the end is near.</summary>
public static partial class GameHelper
{
    const int Day = ConstValue.SecondsOfDay;
    const int Hour = ConstValue.SecondsOfHour;
    const int Minute = ConstValue.SecondsOfMin;

    public static string FormatTimeHMS(double t) => Format(t, days: 3);

    /// <summary>Of packs.</summary>
    public static string FormatChristmasTime(double t) => Format(t, days: 2);

    /// <param name="days">So many at most are counted in hours.</param>
    static string Format(double t, int days) => t > days * Day ? FormatMinutes((long)t / Minute) : FormatTimeHMS2(t);

    public static string FormatTimeHMS2(double time)
    {
        var s = Math.Max(0, (long)time);
        var minutes = $"{s % Hour / Minute:D2}:{s % Minute:D2}";
        return s >= Hour ? $"{s / Hour:D2}:{minutes}" : minutes;
    }

    /// <summary>The last day stands out.</summary>
    public static string FormatHallowTime(double t) => t > Day ? FormatTimeHMS(t) : FormatHalloweenTimeHMS(t);

    public static string FormatHalloweenTimeHMS(double time) => $"<color=#e25400>{FormatTimeHMS2(time)}</color>";

    public static string FormatBattleTime(double t) => Format(t, days: 1);

    /// <summary>How long the season pass still runs.</summary>
    public static string GetTime() => Format(PlayerInfoManager.instance.CurPlayerInfo.GoldPassTime - GetCurTimestamp(), days: 1);

    /// <summary>In the two largest units of the chosen language, the smaller one only when there is any of it: "1h 30m", "2d".</summary>
    public static string FormatMinutes(long count)
    {
        var (days, hours, minutes) = (count / (24 * 60), count / 60 % 24, count % 60);
        return days > 0 ? Join("countdown_days", days, "countdown_hours", hours)
            : hours > 0 ? Join("countdown_hours", hours, "countdown_minutes", minutes)
            : LanUtil.getValue("countdown_minutes", minutes);

        static string Join(string large, long count, string small, long rest)
        {
            var whole = LanUtil.getValue(large, count);
            return rest > 0 ? LanUtil.getValue("countdown_two", whole, LanUtil.getValue(small, rest)) : whole;
        }
    }
}
