/*
 * Turns seconds into text, either as clock digits or through LanUtil as days, hours and minutes.
 * The public methods differ in the limits at which they change form, and fractions are cut off,
 * not rounded.
 */
namespace BrickVolley;

/// <summary>Times that are left, by the clock or in units of the chosen language. None is below zero.</summary>
public static partial class GameHelper
{
    const int Day = ConstValue.SecondsOfDay;
    const int Hour = ConstValue.SecondsOfHour;
    const int Minute = ConstValue.SecondsOfMin;

    /// <summary>
    /// The limit itself still shows the clock: 259200 seconds give "72:00:00", and one more second
    /// gives 3 days.
    /// </summary>
    public static string FormatTimeHMS(double t) => t > 3 * Day ? Days(t) : FormatTimeHMS2(t);

    /// <summary>Of packs.</summary>
    public static string FormatChristmasTime(double t) => t > 2 * Day ? Days(t) : FormatTimeHMS2(t);

    public static string FormatTimeHMS2(double time)
    {
        // Hours don't wrap at a day: 3725 gives "01:02:05" and 90000 gives "25:00:00".
        var s = Math.Max(0, (long)time);
        return $"{s / Hour:D2}:{s % Hour / Minute:D2}:{s % Minute:D2}";
    }

    /// <summary>All in minutes, however many.</summary>
    public static string FormatTimeMS(double time)
    {
        var s = Math.Max(0, (long)time);
        return $"{s / Minute:D2}:{s % Minute:D2}";
    }

    /// <summary>The last day stands out.</summary>
    public static string FormatHallowTime(double t) =>
        t > 3 * Day ? Days(t) + Hours(t % Day)
        : t > Hour ? FormatHalloweenTimeHMS(t)
        : Orange(FormatTimeMS(t));

    /// <summary>
    /// The cast comes first, so 86400.5 still counts as one day and is coloured.
    /// </summary>
    public static string FormatHalloweenTimeHMS(double time) =>
        (long)time > Day ? FormatTimeHMS2(time) : Orange(FormatTimeHMS2(time));

    /// <summary>
    /// The smaller unit appears only when more than one of it is left: 93600 gives 1 day and 2
    /// hours, but 90000 just 1 day.
    /// </summary>
    public static string FormatBattleTime(double t) =>
        t > Day ? Days(t) + (t % Day > Hour ? Hours(t % Day) : "")
        : t > Hour ? Hours(t) + (t % Hour > Minute ? Minutes(t % Hour) : "")
        : FormatTimeMS(t);

    /// <summary>How long the season pass still runs.</summary>
    public static string GetTime()
    {
        // Stays at zero once the pass has ended.
        var t = Math.Max(0, PlayerInfoManager.instance.CurPlayerInfo.GoldPassTime - GetCurTimestamp());
        return t > Hour ? Days(t) + Hours(t % Day) : Hours(t) + Minutes(t % Hour);
    }

    /// <summary>Of what is given for some minutes.</summary>
    public static string FormatMinutes(int count)
    {
        // Multiplying as double keeps a large count from overflowing int. 90 minutes give 1 hour
        // and 30 minutes.
        var t = (double)count * Minute;
        return t >= Day ? Days(t) + (t % Day > Hour ? Hours(t % Day) : "")
            : t >= Hour ? Hours(t) + (t % Hour > 0 ? Minutes(t % Hour) : "")
            : Minutes(t);
    }

    /// <summary>
    /// The cast binds before the division, so whole numbers are divided: 1.9 days give 1.
    /// </summary>
    static string Days(double t) => LanUtil.getValue("countdown_days", (long)t / Day);

    static string Hours(double t) => LanUtil.getValue("countdown_hours", (long)t / Hour);

    static string Minutes(double t) => LanUtil.getValue("countdown_minutes", (long)t / Minute);

    static string Orange(string text) => $"<color=#e25400>{text}</color>";
}
