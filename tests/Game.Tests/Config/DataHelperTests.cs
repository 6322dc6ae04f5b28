/*
 * Checks the lookups of DataHelper against the real ids and numbers of the config tables, so a
 * changed row can fail a test here without any change in code. Much of it is about what comes back
 * when nothing fits: null, zero, an empty text or an empty list, depending on the method. The
 * clock is replaced for the balls that are sold only in their season.
 */
using BrickVolley.Tests.Core;
using static BrickVolley.ResId;

namespace BrickVolley.Tests.Config;

public sealed class DataHelperTests : IDisposable
{
    readonly TestClock clock = new();

    /// <summary>
    /// The test framework makes a new object for each case, so each one has its own clock and
    /// disposes it afterwards.
    /// </summary>
    public DataHelperTests() => Tables.Get<ResConfig>();

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Resources_are_found_by_what_they_are()
    {
        Assert.Equal([DoubleBall, TimedDoubleBall, RandomProp],
            new[] { ItemType.AddBall, ItemType.AddBallTimeLimit, ItemType.RandomItem }.Select(type => DataHelper.GetItemByType(type)!.id));
        Assert.Equal([Hammer, BoxingGlove, DoubleBall, Rocket, TimedDoubleBall, RandomProp], DataHelper.GetAllItemConfig().Select(row => row.id));
        // Diamond is a resource but no item, and 1 is no item either; both answer false without
        // failing.
        Assert.Equal((true, false, false), (DataHelper.IsItem(Rocket), DataHelper.IsItem(Diamond), DataHelper.IsItem(1)));
        Assert.Equal((true, false, false), (DataHelper.IsGoldBox(DataHelper.GetResVO(GoldChest)),
            DataHelper.IsGoldBox(DataHelper.GetResVO(GiftBox(16))), DataHelper.IsGoldBox(null)));
        Assert.Null(DataHelper.GetResVO(10017));
        // This box is found but holds nothing: its list is empty, not null.
        Assert.Empty(DataHelper.GetGiftboxVO(10018)!.items);
    }

    [Fact]
    public void Balls_are_found_by_their_type()
    {
        // A type without a ball gives 0, and an id without a ball gives None.
        Assert.Equal((6029, 0), (DataHelper.GetBallIdByType(BallType.GhostBall), DataHelper.GetBallIdByType(BallType.BALLMAX)));
        Assert.Equal((BallType.IceBall, BallType.None), (DataHelper.GetBallType(6015), DataHelper.GetBallType(1)));
    }

    /// <summary>
    /// The last second of November is too early, and midnight of December 31 is already too late to
    /// buy. A ball that has started stays started, also half a year later.
    /// </summary>
    [Theory]
    [InlineData("2020-11-30 23:59:59", false, false)]
    [InlineData("2020-12-15 00:00:00", true, true)]
    [InlineData("2020-12-31 00:00:00", true, false)]
    [InlineData("2021-06-01 00:00:00", true, false)]
    public void A_seasonal_ball_is_sold_in_its_time_and_stays_known(string now, bool isStarted, bool isOnSale)
    {
        clock.Set(now);
        // Thai and Saudi cultures count years by another calendar, so a date read by the culture
        // of the machine would give a wrong season.
        foreach (var culture in new[] { "en-US", "th-TH", "ar-SA" })
        {
            clock.SetCulture(culture);
            Assert.Equal((isStarted, isOnSale), (DataHelper.IsStartedBall(DataHelper.GetBallVO(6020)), DataHelper.IsValidBall(6020)));
            Assert.Equal((true, true), (DataHelper.IsStartedBall(DataHelper.GetBallVO(6002)), DataHelper.IsValidBall(6002)));
            Assert.False(DataHelper.IsValidBall(1));
        }
    }

    [Fact]
    public void Shop_goods_are_found_by_kind_in_their_order()
    {
        Assert.Equal([4, 5, 6, 7, 8, 9], DataHelper.GetPurchaseVOsByType(IapProductType.Coin).Select(row => row.id));
        Assert.Equal([12, 13, 14, 15], DataHelper.GetPurchaseVOsByType(IapProductType.PigBank).Select(row => row.id));
        Assert.Equal([26], DataHelper.DailyShopVOsByType(EDailyShopType.Ad).Select(row => row.id));
        // An unknown product has an empty price, not null.
        Assert.Equal(("$3.99", ""), (DataHelper.GetPriceLocal("com.tarnwick.arcade_noads"), DataHelper.GetPriceLocal("no such product")));
    }

    [Theory]
    [InlineData(2, 4, 3, 720)]
    [InlineData(1, 1, 1, 120)]
    [InlineData(1, 1, 0, 0)]
    [InlineData(1, 5, 3, 0)]
    public void The_piggy_bank_is_filled_by_stars(int hardLevel, int bankLevel, int star, int diamonds)
    {
        Assert.Equal(diamonds, DataHelper.GetPigBankGold(hardLevel, bankLevel, star, out var one, out var two, out var three));
        // The amounts for one, two and three stars are filled in even when no star was won. Bank
        // level 5 has no row, so all three are 0 and so is the result.
        Assert.True(bankLevel > 4 ? (one, two, three) == (0, 0, 0) : 0 < one && one < two && two < three);
    }

    [Fact]
    public void Only_whole_pairs_are_rewards()
    {
        // A reward is an id followed by a count. An id alone, an empty list and null are all
        // refused.
        Assert.Equal([true, false, false, false],
            new List<int>?[] { [Diamond, 50], [Diamond], [], null }.Select(DataHelper.IsValidRewards));
    }

    /// <summary>
    /// A rank outside the first two, including 0, gives null and not an empty list.
    /// </summary>
    [Theory]
    [InlineData(1, 200)]
    [InlineData(2, 100)]
    [InlineData(0, null)]
    [InlineData(3, null)]
    public void The_first_two_of_a_race_win_diamonds(int rank, int? diamonds) =>
        Assert.Equal(diamonds is { } count ? [Diamond, count] : null, DataHelper.GetRaceRankReward(rank));

    [Fact]
    public void The_medal_round_fills_empty_lists_once()
    {
        var (rewards, scores) = (new List<int>(), new List<int>());
        DataHelper.GetMedalRewardData(rewards, scores);
        // The second call finds the lists filled and must add nothing: three scores stay three,
        // with two numbers of reward for each.
        DataHelper.GetMedalRewardData(rewards, scores);
        Assert.Equal([500, 1200, 2500], scores);
        Assert.Equal(2 * scores.Count, rewards.Count);

        // Emptying the lists that were handed out must leave the table whole, so they have to be
        // copies.
        DataHelper.GetEventGiftTargets(E_EventSign.MedalRank)!.Clear();
        DataHelper.GetEventRewardIds(E_EventSign.MedalRank)!.Clear();
        Assert.NotEmpty(DataHelper.GetEventsVO(E_EventSign.MedalRank)!.giftTargets);
        Assert.NotEmpty(DataHelper.GetEventsVO(E_EventSign.MedalRank)!.rewardIds);
    }

    [Fact]
    public void Bands_of_levels_answer_for_the_level_or_the_next()
    {
        Assert.Equal((1, 0.8f), (DataHelper.GetMedalRateVO(50)!.id, DataHelper.GetLevelWinRate(50)));
        // Above the last band there is no rate, and the answer is 0.
        Assert.Equal(0, DataHelper.GetLevelWinRate(99999));
        Assert.Null(DataHelper.GetMedalGroupByGroup(9));
        Assert.Equal((18, 5), (DataHelper.GetEventsMinUnlockLv(), DataHelper.GetMinGuideLevel()));
        Assert.Equal(DataHelper.GetGuideVOById(1), DataHelper.GetGroupFirstGuideVO("starReward"));
    }

    [Fact]
    public void The_settings_agree_with_the_tables()
    {
        // The same values stand in the settings and in the events table, and have to be changed
        // together.
        var medalRank = DataHelper.GetEventsVO(E_EventSign.MedalRank)!;
        Assert.Equal((medalRank.unlockLevel, medalRank.holdTime), (GameSetting.mMedalUnlockLv, GameSetting.mMedalTime));
        // The cast counts from Sunday as 0, so the setting has to use the same numbering.
        Assert.Equal(TimeHelper.Parse(medalRank.beginTime).DayOfWeek, (DayOfWeek)GameSetting.mMedalODInWeek);
        Assert.True(GameSetting.mSpReversionTime > 0);
        Assert.Equal(GameSetting.mIapInfos.Order(), GameSetting.mIapInfos);
    }
}
