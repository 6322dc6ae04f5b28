/*
 * Checks how GameHelper and TimeHelper turn moments into days, timestamps and intervals. TestClock
 * pins the UTC moment, zone and culture, so expected values are fixed numbers. All of this is
 * static state: xUnit builds a new instance per case, and Dispose puts the clock back and clears
 * what a test set in GameHelper, or later tests would run at the wrong time.
 */
using System.Globalization;

namespace BrickVolley.Tests.Core;

public sealed class GameClockTests : IDisposable
{
    readonly TestClock clock = new();

    public void Dispose()
    {
        clock.Dispose();
        GameHelper.ServerTimeOffset = GameHelper.AndroidStartTime = 0;
        GameHelper.ElapsedRealtime = null;
    }

    /// <summary>
    /// IntervalMonth and IntervalWeek are given milliseconds. The cast applies before the
    /// multiplication, because 1,706,695,200 seconds times 1000 does not fit an int.
    /// </summary>
    static long Milliseconds(string utc) =>
        (long)GameHelper.ToTimestamp(DateTime.Parse(utc, CultureInfo.InvariantCulture)) * 1000;

    /// <summary>
    /// In the second case 20:30 UTC plus nine hours is 05:30 on 1 January, a Saturday (6, with
    /// Sunday as 0). The next local midnight is then 15:00 UTC on that same 1 January.
    /// </summary>
    [Theory]
    [InlineData("2021-05-01 07:05:30", 0, 20210501, 202105010705, 6, "2021-05-02 00:00:00")]
    [InlineData("2021-12-31 20:30:00", 9, 20220101, 202201010530, 6, "2022-01-01 15:00:00")]
    [InlineData("2021-03-01 02:00:00", -3.5, 20210228, 202102282230, 0, "2021-03-01 03:30:00")]
    public void The_local_day_follows_the_zone(string utc, double hoursAhead, int day, long minute, int dayOfWeek, string midnight)
    {
        clock.Set(utc, hoursAhead);

        Assert.Equal((day, minute, dayOfWeek), (GameHelper.GetTodayYMD(), GameHelper.GetTodayYMDHM(), GameHelper.GetToDayInWeek()));
        Assert.Equal(GameHelper.GetUtcTimestamp(midnight), GameHelper.GetTomEarlyMorningTimeStamp());
        // The UTC day ignores the zone: the second case still gives 20211231 here, although the
        // local day is 20220101.
        Assert.Equal(int.Parse(utc[..10].Replace("-", "")), GameHelper.GetUtcTodayYMD());
    }

    /// <summary>
    /// On 25 October 2026 Berlin leaves summer time, so that day lasts 25 hours, from 22:00 UTC to
    /// 23:00 UTC. Using the offset of the present moment (+2) for the coming midnight would give
    /// 22:00, an hour early.
    /// </summary>
    [Theory]
    [InlineData("2026-12-25 22:59:00", 20261225, "2026-12-25 23:00:00")]
    [InlineData("2026-12-25 23:00:00", 20261226, "2026-12-26 23:00:00")]
    [InlineData("2026-10-24 22:20:00", 20261025, "2026-10-25 23:00:00")] // the night of the change, before
    [InlineData("2026-10-25 08:20:00", 20261025, "2026-10-25 23:00:00")] // and after it
    public void Days_begin_at_midnight_where_the_player_is(string utc, int day, string end)
    {
        clock.Set(utc);
        // Has to follow Set, which installs a zone with a fixed offset.
        Clock.Zone = TimeZoneInfo.FindSystemTimeZoneById("Europe/Berlin");

        Assert.Equal((day, GameHelper.GetUtcTimestamp(end)), (GameHelper.GetTodayYMD(), GameHelper.GetTomEarlyMorningTimeStamp()));
    }

    [Fact]
    public void The_time_service_moves_the_clock_and_the_day()
    {
        clock.Set("2021-05-01 23:59:00");
        // A hundred seconds after 23:59:00 is 00:00:40 of the next day. GetCurTimestampUnFormat
        // leaves this offset out.
        GameHelper.ServerTimeOffset = 100;
        Assert.Equal(20210502, GameHelper.GetTodayYMD());
        Assert.Equal(GameHelper.GetCurTimestampUnFormat() + 100, GameHelper.GetCurTimestamp());
    }

    [Fact]
    public void On_a_phone_only_the_running_clock_counts()
    {
        clock.Set("2021-05-01 00:00:00");
        // With start time and offset at zero, the timestamp is the elapsed time alone: 5900 ms,
        // cut down to 5 seconds.
        var elapsed = 5900L;
        GameHelper.ElapsedRealtime = () => elapsed;
        Assert.Equal(5, GameHelper.GetCurTimestamp());

        GameHelper.AndroidStartTime = GameHelper.GetCurTimestampUnFormat() - GameHelper.GetAndroidElapsedTime();
        GameHelper.ServerTimeOffset = 100;
        elapsed += 7000;
        clock.Set("2030-01-01 00:00:00");
        // The start lies 5 seconds before midnight; 12 whole seconds have elapsed and the offset
        // adds 100, so -5 + 12 + 100 = 107 seconds, or 00:01:47. The jump to 2030 has no effect.
        Assert.Equal(GameHelper.GetUtcTimestamp("2021-05-01 00:01:47"), GameHelper.GetCurTimestamp());
    }

    /// <summary>
    /// Thai, Saudi and Persian cultures use calendars with other year numbers, so parsing or
    /// formatting by the current culture would go wrong.
    /// </summary>
    [Theory]
    [InlineData("en-US")]
    [InlineData("th-TH")]
    [InlineData("ar-SA")]
    [InlineData("fa-IR")]
    public void Dates_of_the_tables_read_the_same_everywhere(string culture)
    {
        clock.Set("2021-05-01 00:00:00", 7);
        clock.SetCulture(culture);

        Assert.Equal(1635638400, TimeHelper.ConvertFormatDateToTimeStamp("2021-10-31 00:00:00"));
        Assert.Equal(1635638400, GameHelper.GetUtcTimestamp("2021-10-31"));
        Assert.Equal(86400, TimeHelper.ConvertFormatDateToTimeStamp("1970-01-02"));
        // "-1", empty and null stand for no date and give 0; other unreadable text throws.
        Assert.Equal([0, 0, 0], new[] { "-1", "", null }.Select(TimeHelper.ConvertFormatDateToTimeStamp));
        Assert.Throws<FormatException>(() => TimeHelper.ConvertFormatDateToTimeStamp("soon"));
        Assert.Equal(202105010705, GameHelper.DateTimeToYMDHM(GameHelper.YMDHMToDateTime(202105010705)));
        Assert.Equal(GameHelper.baseTime, GameHelper.YMDHMToDateTime(0));
    }

    /// <summary>
    /// A month counts once both day and time of day are reached. November 2023 to January 2025
    /// spans 14 calendar months, but the 14th comes before the 15th, which leaves 13. A reversed
    /// pair gives 0, not a negative number.
    /// </summary>
    [Theory]
    [InlineData("2024-01-31 10:00:00", "2024-02-29 10:00:00", 0)]
    [InlineData("2024-01-15 10:00:00", "2024-02-15 09:59:59", 0)]
    [InlineData("2024-01-15 10:00:00", "2024-02-15 10:00:00", 1)]
    [InlineData("2023-12-31 10:00:00", "2024-01-27 10:00:00", 0)]
    [InlineData("2023-11-15 10:00:00", "2025-01-14 10:00:00", 13)]
    [InlineData("2024-02-15 10:00:00", "2024-01-01 10:00:00", 0)]
    public void Months_count_when_their_day_is_reached(string from, string to, int months)
    {
        clock.Set(to);
        Assert.Equal(months, GameHelper.IntervalMonth(Milliseconds(to), Milliseconds(from)));
    }

    /// <summary>
    /// Thirteen days are one whole week, fourteen are two, and a reversed pair gives 0.
    /// </summary>
    [Theory]
    [InlineData("2024-01-01", "2024-01-14", 1)]
    [InlineData("2024-01-01", "2024-01-15", 2)]
    [InlineData("2024-01-15", "2024-01-01", 0)]
    public void Weeks_count_when_they_are_whole(string from, string to, int weeks) =>
        Assert.Equal(weeks, GameHelper.IntervalWeek(Milliseconds(to), Milliseconds(from)));
}
