/*
 * Checks the tables that are looked up by level: hard levels, themes, road rewards, score bands,
 * revives, brick points and guides. The first test proves the ascending order on which first-fit
 * lookups here and in EventTablesTests rest; the theories then pin single rows and borders.
 * Registered tables come from Tables, while those left out of ConfigManager are built directly
 * with new. Resource numbers such as Diamond come from the static using of ResId.
 */
using static BrickVolley.ResId;

namespace BrickVolley.Tests.Config;

public class LevelTablesTests
{
    [Fact]
    public void Levels_ascend_so_that_the_first_row_that_fits_is_the_right_one()
    {
        // A lookup that takes the first fitting row would return the wrong one if a higher level
        // stood earlier. The check is strict, so a level listed twice fails as well.
        AssertAscending(Tables.Get<HardLevelConfig>().list.Select(row => row.hardLevelID));
        AssertAscending(Tables.Get<LevelRewardConfig>().list.Select(row => row.levelNumber));
        AssertAscending(Tables.Get<ThemeConfigConfig>().list.Select(row => row.themeLevelZone));
        AssertAscending(Tables.Get<PlayerLevelScoreConfig>().list.Select(row => row.level));
        AssertAscending(Tables.Get<BrickGuideConfig>().list.Select(row => row.level));
        AssertAscending(Tables.Get<RaceConfig>().list.Select(row => row.level));
        AssertAscending(Tables.Get<MedalRateConfig>().list.Select(row => row.level));
        AssertAscending(Tables.Get<ChallengeConfig>().list.Select(row => row.unlock_level_id));
        AssertAscending(Tables.Get<ChallengeAConfig>().list.Select(row => row.unlockLv));
    }

    /// <summary>
    /// A level is hard only if it is listed itself; the rows are not borders of ranges, so 14 is
    /// hard and 15 is not.
    /// </summary>
    [Theory]
    [InlineData(14, true)]
    [InlineData(15, false)]
    [InlineData(1458, true)]
    [InlineData(1461, true)]
    [InlineData(2389, true)]
    [InlineData(2392, true)]
    [InlineData(2397, false)]
    [InlineData(2744, true)]
    [InlineData(2745, false)]
    public void Some_levels_are_hard(int level, bool isHard) =>
        Assert.Equal(isHard, Tables.Get<HardLevelConfig>().list.Exists(row => row.hardLevelID == level));

    /// <summary>
    /// Here the border is exclusive, unlike the levels of RaceConfig: the row must be greater than
    /// the level. Level 100 gives theme 1 and 101 gives theme 2, so the first border is 101. The
    /// last is 9999, which itself has no theme.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(100, 1)]
    [InlineData(101, 2)]
    [InlineData(2350, 10)]
    [InlineData(2351, 11)]
    [InlineData(9998, 11)]
    [InlineData(9999, null)]
    public void Zones_of_levels_have_a_theme(int level, int? theme) =>
        Assert.Equal(theme, Tables.Get<ThemeConfigConfig>().list.Find(row => row.themeLevelZone > level)?.id);

    [Theory]
    [InlineData(1, 10, "Scene1_01", Diamond, 20)]
    [InlineData(10, 100, "Scene1_02", Diamond, 70)]
    [InlineData(11, 115, "Scene2_01", Diamond, 50)]
    [InlineData(109, 2695, "Scene11_01", BoxingGlove, 1)]
    [InlineData(110, 2740, "Scene11_02", Rocket, 1)]
    public void Each_zone_of_the_road_starts_with_its_first_picture(int id, int level, string picture, int resource, int count)
    {
        var row = Tables.Get<LevelRewardConfig>().GetObjectById(id)!;
        Assert.Equal((level, picture), (row.levelNumber, row.imgSourceName));
        Assert.Equal([resource, count], row.items);
    }

    [Fact]
    public void The_ranges_of_a_score_band_join()
    {
        foreach (var band in Tables.Get<PlayerLevelScoreConfig>().list)
        {
            // Holds the score at which the next range has to start. The first range that is not
            // empty must start at 0, and each later one right after the end before it: after 0 to
            // 9 comes 10. Empty ranges are filtered out, so a band may lack a difficulty without
            // leaving a gap.
            var next = 0;
            foreach (var range in new[] { band.newbieRange, band.normalRange, band.hardRange, band.challengeRange }.Where(range => range.Count > 0))
            {
                Assert.Equal((next, 2, true), (range[0], range.Count, range[0] <= range[1]));
                next = range[1] + 1;
            }
        }
    }

    [Theory]
    [InlineData(true, E_Compaign.None, E_UserType.None, 1, 1)]
    [InlineData(true, E_Compaign.Normal, E_UserType.Free, 6, 3)]
    [InlineData(false, E_Compaign.Purchase, E_UserType.SR, 23, 2)]
    public void Every_class_of_players_has_its_revives(bool isPurchase, E_Compaign campaign, E_UserType userType, int id, int revives)
    {
        var rows = Tables.Get<CompaignConfig>().list;
        // The three fields together are the key of a row, and there are 24 different keys. Single
        // below throws if the wanted key is missing or listed twice.
        Assert.Equal(24, rows.DistinctBy(row => (row.isPurchase, row.campaignType, row.userType)).Count());
        var row = rows.Single(row => (row.isPurchase, row.campaignType, row.userType) == (isPurchase, campaign, userType));
        Assert.Equal((id, revives), (row.id, row.adRevive));
        // The coins of the tested rows must equal the constants, so a change to one side has to be
        // made on the other too.
        Assert.Equal((ConstantConfig.INIT_COIN, ConstantConfig.LEVEL_NORMAL_COIN_REWARD, ConstantConfig.LEVEL_HARD_COIN_REWARD),
            (row.initCoin, row.winCoin, row.hardWinCoin));
    }

    /// <summary>
    /// The row is taken by position, id - 1, which works only while the numbers run from 1 without
    /// a gap; the next test checks that.
    /// </summary>
    [Theory]
    [InlineData(1, BrickType.Normal, 150, BrickScoreType.Hit)]
    [InlineData(30, BrickType.Bubble, 1000, BrickScoreType.Die)]
    [InlineData(54, BrickType.Toast, 1500, BrickScoreType.None)]
    [InlineData(60, BrickType.Ice, 1500, BrickScoreType.Die)]
    [InlineData(84, BrickType.MultiJuiceBottle2x2, 500, BrickScoreType.None)]
    [InlineData(100, BrickType.FruitBasket, 100, BrickScoreType.Die)]
    public void Each_kind_of_brick_has_its_points(int id, BrickType kind, int points, BrickScoreType type) =>
        Assert.Equal(new(id, kind, points, type), Tables.Get<BrickScoreConfig>().list[id - 1]);

    /// <summary>A new kind takes the next free number.</summary>
    [Fact]
    public void Points_are_numbered_without_a_gap()
    {
        var rows = Tables.Get<BrickScoreConfig>().list;
        Assert.Equal(Enumerable.Range(1, rows.Count), rows.Select(row => row.id));
    }

    [Fact]
    public void A_prop_is_taught_on_the_level_that_unlocks_it()
    {
        // Several lessons on one level count once, but props are not made distinct, so two props
        // with the same unlock level would fail. Both sequences stay in table order and must agree
        // in it.
        var lessons = Tables.Get<GuideConfig>().list.Where(row => row.uiKey == "battleTop").Select(row => row.level).Distinct();
        var props = Tables.Get<ResConfig>().list.Where(row => row.unlockType == EUnLockType.BYLEVEL).Select(row => row.unlockValue);
        Assert.Equal(props, lessons);
    }

    [Fact]
    public void Tables_that_others_replaced_are_whole_but_not_registered()
    {
        // The manager is asked directly because Tables.Get promises a result that is not null,
        // while null is the expected answer here.
        Assert.Equal((null, null, null), (ConfigManager.Instance.Get<ShopConfig>(), ConfigManager.Instance.Get<ShopDailyPropConfig>(), ConfigManager.Instance.Get<ActivesConfig>()));
        Assert.Equal((null, null, null), (ConfigManager.Instance.Get<SubMapConfig>(), ConfigManager.Instance.Get<MapConfig>(), ConfigManager.Instance.Get<DifficultLevelConfig>()));

        var (shop, props, road, hard) = (new ShopConfig(), new ShopDailyPropConfig(), new SubMapConfig(), new DifficultLevelConfig());
        Assert.Equal((18, 2341), (hard.list[0].difficultLevel, hard.list[^1].difficultLevel));
        // Cutting the last three characters leaves the name of the map, as Scene1_01 would become
        // Scene1. The number of different names must match the number of maps.
        Assert.Equal(new MapConfig().list.Count, road.list.DistinctBy(static row => row.subMap[..^3]).Count());
        Assert.Equal(18, Assert.Single(new ActivesConfig().list).unlockLevel);
        Assert.All(shop.list, row => Tables.AssertRewards(row, row.items));
        Assert.All(props.list, row => Tables.AssertRewards(row, row.items));
        Assert.All(road.list, row => Tables.AssertRewards(row, row.items));
        // Newer goods are only in the table that counts.
        Assert.Equal(props.list.Select(row => (row.id, row.type, row.payType)), Tables.Get<DailyShopConfig>().list.Take(props.list.Count).Select(row => (row.id, row.type, row.costType)));
    }

    /// <summary>
    /// Pairs each value with its neighbour: 3, 5, 5 gives (3, 5) and (5, 5), and the second pair
    /// fails. A sequence with fewer than two values has no pairs and passes.
    /// </summary>
    static void AssertAscending(IEnumerable<int> values) => Assert.All(values.Zip(values.Skip(1)), pair => Assert.True(pair.First < pair.Second, $"{pair}"));
}
