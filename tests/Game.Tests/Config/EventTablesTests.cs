/*
 * Checks the tables behind seasons, timed events, daily tasks, survival levels, robots and
 * interstitials. Some tests hold a rule for a whole table; the theories repeat a lookup by level,
 * date or token count in the test itself, often with values on both sides of a border. Lookups
 * with Find or TakeWhile give the right row only while the table ascends. One test also sets a
 * culture on a test clock, which it disposes of at its end.
 */
using BrickVolley.Tests.Core;

namespace BrickVolley.Tests.Config;

public class EventTablesTests
{
    [Fact]
    public void Every_table_has_rows_and_finds_them_by_their_numbers()
    {
        // Reflection finds each concrete table class, registered in ConfigManager or not, so a new
        // one is covered without a change here. The class needs a public constructor without
        // parameters.
        foreach (var type in typeof(BaseConfig).Assembly.GetTypes().Where(static type => !type.IsAbstract && type.IsSubclassOf(typeof(BaseConfig))))
        {
            dynamic table = Activator.CreateInstance(type)!;
            Assert.True(table.GetConfigCount() > 0, $"{type.Name} is empty");
            // Same compares references, so two rows with one id fail: the lookup can return only
            // one of them.
            foreach (IConfigRow row in table.list)
                Assert.Same(row, table.GetObjectById(row.id));
        }
    }

    [Fact]
    public void Rewards_are_pairs_of_known_resources()
    {
        Assert.All(Tables.Get<GoldPassRewardConfig>().list, row => Tables.AssertRewards(row, [.. row.normal_reward, .. row.goldpass_reward]));
        Assert.All(Tables.Get<EventsConfig>().list, row => Tables.AssertRewards(row, row.rewardIds));
        Assert.All(Tables.Get<DailyEventsConfig>().list, row => Tables.AssertRewards(row, row.rewardInfo));
        Assert.All(Tables.Get<DailyCheckConfig>().list, row => Tables.AssertRewards(row, row.check_reward_info));
        Assert.All(Tables.Get<HalloweenRewardConfig>().list, row => Tables.AssertRewards(row, row.rewards));
        Assert.All(Tables.Get<ChallengeConfig>().list, row => Tables.AssertRewards(row, row.challenge_reward));
        Assert.All(Tables.Get<ChallengeAConfig>().list, row => Tables.AssertRewards(row, row.rewards));
        Assert.All(Tables.Get<ChallengeRewardAConfig>().list, row => Tables.AssertRewards(row, row.rewards));
        Assert.All(Tables.Get<LevelRewardConfig>().list, row => Tables.AssertRewards(row, row.items));
    }

    /// <summary>
    /// Find stops at the first row whose start is greater than today, so a start equal to today is
    /// passed over. That is why 20211130 still gives 13 while 20211201 gives null.
    /// </summary>
    [Theory]
    [InlineData(20210401, 6)]
    [InlineData(20210415, 6)]
    [InlineData(20211130, 13)]
    [InlineData(20211201, null)]
    public void A_new_season_is_the_first_that_has_not_ended(int today, int? season) =>
        Assert.Equal(season, Tables.Get<goldpassConfig>().list.Find(row => row.goldpass_starttime > today)?.id);

    [Fact]
    public void Every_season_has_a_whole_track()
    {
        var tiers = Tables.Get<GoldPassRewardConfig>();
        foreach (var season in Tables.Get<goldpassConfig>().list)
        {
            // The two numbers of goldpass_rewardid are the first and the last tier id, both
            // inclusive.
            var track = tiers.list.FindAll(tier => tier.id >= season.goldpass_rewardid[0] && tier.id <= season.goldpass_rewardid[1]);
            // The expected thresholds are 10, 30, 50 and so on up to 10 + 20 * 39 = 790, so this
            // line also fixes the number of tiers at 40 and their order.
            Assert.Equal(Enumerable.Range(0, 40).Select(tier => 10 + 20 * tier), track.Select(tier => tier.iunlock_starnum));
            Assert.Equal([ResId.RareBallChest, 1], track[^1].normal_reward);
            Assert.Equal([ResId.LegendaryBallChest, 1], track[^1].goldpass_reward);
        }
        Assert.Null(tiers.GetObjectById(0));
    }

    [Fact]
    public void Every_target_of_an_event_has_its_gift_and_its_levels()
    {
        foreach (var row in Tables.Get<EventsConfig>().list)
        {
            Assert.Equal(row.giftTargets.Order(), row.giftTargets);
            // Either the list is empty or it has two numbers per target: three targets need 6
            // entries.
            Assert.Contains(row.rewardIds.Count, new[] { 0, 2 * row.giftTargets.Count });
            Assert.Contains(row.levelIds.Count, new[] { 0, 2 * row.giftTargets.Count });
            Assert.Equal(row.levelIds.Order(), row.levelIds);
        }
    }

    [Theory]
    [InlineData("en-US")]
    [InlineData("th-TH")]
    [InlineData("ar-SA")]
    public void Events_begin_on_the_same_day_everywhere(string culture)
    {
        using var clock = new TestClock();
        // The Thai and Saudi cultures count years by other calendars by default, so parsing that
        // followed the current culture would give other stamps. The two stamps that are not 0 are
        // multiples of 86400, which is midnight in UTC.
        clock.SetCulture(culture);
        Assert.Equal([0, 1616630400, 1611878400], new[] { E_EventSign.OneShot, E_EventSign.Cactus, E_EventSign.MedalRank }
            .Select(static sign => TimeHelper.ConvertFormatDateToTimeStamp(DataHelper.GetEventsVO(sign)!.beginTime)));
        Assert.Equal("Scene2_03", new ChallengeAConfig().GetObjectById(13)!.showKey);
    }

    [Fact]
    public void Each_day_of_the_week_has_a_task_of_its_own()
    {
        var rows = Tables.Get<DailyEventsConfig>().list;
        // Comparing the sorted days with the full enum fails on a doubled day as well as on a
        // missing one.
        Assert.Equal(Enum.GetValues<DayOfWeek>(), rows.Select(row => row.weekDay).Order());
        Assert.Equal(Enum.GetValues<EDailyActive>(), rows.Select(row => row.dailyEventType).Order());
        Assert.Equal((EDailyActive.FirstPass, 3, "daily_challenge_text_sunday", "event_icon_7.png"),
            (rows[6].dailyEventType, rows[6].goalNum, rows[6].dailyEventDesc, rows[6].iconResource));
    }

    [Fact]
    public void Daily_prizes_share_a_hundred_percent() =>
        Assert.Equal(100, Tables.Get<DailyCheckConfig>().list.Sum(row => row.check_reward_weight));

    /// <summary>
    /// TakeWhile stops at the first row that asks for more than the tokens, so the rows must
    /// ascend. 559 tokens reach 19 levels and 560 reach 20, which puts the twentieth row at exactly
    /// 560.
    /// </summary>
    [Theory]
    [InlineData(4, 0)]
    [InlineData(95, 7)]
    [InlineData(559, 19)]
    [InlineData(560, 20)]
    public void Tokens_reach_the_levels_of_the_Halloween_collection(int tokens, int levels) =>
        Assert.Equal(levels, Tables.Get<HalloweenRewardConfig>().list.TakeWhile(row => row.progress <= tokens).Count());

    /// <summary>
    /// An unlock level is inclusive: level 6 opens no survival level yet and 7 opens the first.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 1)]
    [InlineData(6, 0, 2)]
    [InlineData(7, 1, 2)]
    [InlineData(100, 14, 10)]
    [InlineData(175, 25, 15)]
    [InlineData(249, 25, 20)]
    public void Main_levels_open_survival_levels(int level, int levels, int levelsOfOldMode) =>
        Assert.Equal((levels, levelsOfOldMode), (
            Tables.Get<ChallengeConfig>().list.Count(row => row.unlock_level_id <= level),
            Tables.Get<ChallengeAConfig>().list.Count(row => row.unlockLv <= level)));

    [Fact]
    public void Key_boxes_stand_in_a_chain() =>
        Assert.Equal(Enumerable.Range(0, 8), Tables.Get<ChallengeRewardAConfig>().list.Select(row => row.index));

    /// <summary>
    /// A row's level is the last one of its band, so 50 still fits the row that 51 has to pass. A
    /// level above the last row would find null and throw.
    /// </summary>
    [Theory]
    [InlineData(50, 90, 90)]
    [InlineData(51, 70, 80)]
    [InlineData(600, 40, 40)]
    public void Robots_play_by_the_level_of_the_player(int level, int raceRate, int medalRate) =>
        Assert.Equal((raceRate, medalRate), (
            Tables.Get<RaceConfig>().list.Find(row => row.level >= level)!.baseRate,
            Tables.Get<MedalRateConfig>().list.Find(row => row.level >= level)!.winRate));

    [Fact]
    public void Odds_are_whole()
    {
        Assert.All(Tables.Get<RaceConfig>().list, row =>
        {
            Assert.Equal(100, row.oneStarRate + row.twoStarRate + row.thrStarRate);
            Assert.All([row.winRateLows, row.winRateUps, row.winRateIdles, row.idleSpaces], robots => Assert.Equal(4, robots.Count));
        });
        Assert.All(Tables.Get<MedalGroupConfig>().list, row => Assert.Equal(100, row.goldRate + row.silverRate + row.bronzeRate));
    }

    [Theory]
    [InlineData(1, false, 0)]
    [InlineData(15, false, 0)]
    [InlineData(16, true, 70)]
    [InlineData(101, true, 60)]
    [InlineData(401, true, 30)]
    [InlineData(9999, true, 30)]
    public void One_band_of_levels_paces_the_interstitials(int level, bool isOpen, int seconds)
    {
        // Single fails when no band holds the level and when several do, so gaps and overlaps both
        // show at the tested levels. Level 15 is still closed with 0 seconds, and 16 is open with
        // 70.
        var band = Assert.Single(Tables.Get<InterADTimeIntervalConfig>().list, row => row.startLevel <= level && level <= row.endLevel);
        Assert.Equal((isOpen, seconds), (band.isOpen, band.interval));
    }
}
