namespace BrickVolley;

public static partial class GameHelper
{
    const long MillisecondsOfDay = ConstValue.SecondsOfDay * 1000L;

    public static DateTime GetNowUtcDateTime() => TimeStampToDateTime(GetCurTimestamp());

    public static DateTime GetNowLocalDateTime() => TimeStampToDateTime(GetNowLocalTimestamp());

    public static DateTime TimeStampToDateTime(double time) => baseTime.AddSeconds(time);

    public static DateTime GetDTByDoubleCount(double value) => TimeStampToDateTime(value);

    public static double ToTimestamp(DateTime time) => (time - baseTime).TotalSeconds;

    public static double ToTimestamp(int year, int month, int day, int hour) =>
        ToTimestamp(new DateTime(year, month, day, hour, 0, 0));

    public static double GetUtcTimestamp(string text) => ToTimestamp(TimeHelper.Parse(text));

    public static double GetEarlyMorningTimeStamp(int year, int month, int day) => ToTimestamp(year, month, day, 0);

    /// <summary>The next local midnight: when the counters of the day run out.</summary>
    public static double GetTomEarlyMorningTimeStamp() => GetLocalMidnight(GetNowLocalDateTime().AddDays(1));

    /// <summary>When that local day began. A day on which the clocks change is an hour longer or shorter.</summary>
    public static double GetLocalMidnight(DateTime day) =>
        Math.Truncate(ToTimestamp(day.Date) - Clock.Zone.GetUtcOffset(DateTime.SpecifyKind(day.Date, DateTimeKind.Unspecified)).TotalSeconds);

    /// <summary>What the device's clock shows when that day begins in UTC.</summary>
    public static DateTime ToLocalTime(int year, int month, int day) =>
        TimeZoneInfo.ConvertTimeFromUtc(new DateTime(year, month, day), Clock.Zone);

    /// <summary>Sunday is 0.</summary>
    public static int GetToDayInWeek() => (int)GetNowLocalDateTime().DayOfWeek;

    public static int GetUtcToDayInWeek() => (int)GetNowUtcDateTime().DayOfWeek;

    /// <summary>Today as yyyymmdd.</summary>
    public static int GetTodayYMD() => ToYMD(GetNowLocalDateTime());

    public static int GetUtcTodayYMD() => ToYMD(GetNowUtcDateTime());

    public static long GetTodayYMDHM() => DateTimeToYMDHM(GetNowLocalDateTime());

    public static long DateTimeToYMDHM(DateTime time) => ToYMD(time) * 10000L + time.Hour * 100 + time.Minute;

    public static DateTime YMDHMToDateTime(long iday) => iday == 0
        ? baseTime
        : new DateTime(
            (int)(iday / 100000000),
            (int)(iday / 1000000 % 100),
            (int)(iday / 10000 % 100),
            (int)(iday / 100 % 100),
            (int)(iday % 100),
            0);

    /// <summary>Whole weeks from the second time to the first, both in milliseconds.</summary>
    public static int IntervalWeek(long time1, long time2)
    {
        var weeks = time1 > time2 ? (time1 - time2) / (7 * MillisecondsOfDay) : 0;
        return weeks <= int.MaxValue ? (int)weeks : 0;
    }

    /// <summary>Whole calendar months from the second time to the first, both in milliseconds.</summary>
    public static int IntervalMonth(long time1, long time2)
    {
        if (time1 - time2 < 28 * MillisecondsOfDay)
            return 0;
        var start = TimeZoneInfo.ConvertTimeFromUtc(baseTime, Clock.Zone);
        var (later, earlier) = (start.AddMilliseconds(time1), start.AddMilliseconds(time2));
        var months = (later.Year - earlier.Year) * 12 + later.Month - earlier.Month;
        return PlaceInMonth(later) < PlaceInMonth(earlier) ? months - 1 : months;
    }

    static int PlaceInMonth(DateTime time) => time.Day * ConstValue.SecondsOfDay + (int)time.TimeOfDay.TotalSeconds;

    internal static int ToYMD(DateTime time) => time.Year * 10000 + time.Month * 100 + time.Day;
}
