using BrickVolley.Tests.Core;
using static BrickVolley.ResId;

namespace BrickVolley.Tests.Config;

public sealed class DataHelperTests : IDisposable
{
    readonly TestClock clock = new();

    public DataHelperTests() => Tables.Get<ResConfig>();

    public void Dispose() => clock.Dispose();

    [Fact]
    public void Resources_are_found_by_what_they_are()
    {
        Assert.Equal([DoubleBall, TimedDoubleBall, RandomProp],
            new[] { ItemType.AddBall, ItemType.AddBallTimeLimit, ItemType.RandomItem }.Select(type => DataHelper.GetItemByType(type)!.id));
        Assert.Equal([Hammer, BoxingGlove, DoubleBall, Rocket, TimedDoubleBall, RandomProp], DataHelper.GetAllItemConfig().Select(row => row.id));
        Assert.Equal((true, false, false), (DataHelper.IsItem(Rocket), DataHelper.IsItem(Diamond), DataHelper.IsItem(1)));
        Assert.Equal((true, false, false), (DataHelper.IsGoldBox(DataHelper.GetResVO(GoldChest)),
            DataHelper.IsGoldBox(DataHelper.GetResVO(GiftBox(16))), DataHelper.IsGoldBox(null)));
        Assert.Null(DataHelper.GetResVO(10017));
        Assert.Empty(DataHelper.GetGiftboxVO(10018)!.items);
    }

    [Fact]
    public void Balls_are_found_by_their_type()
    {
        Assert.Equal((6029, 0), (DataHelper.GetBallIdByType(BallType.GhostBall), DataHelper.GetBallIdByType(BallType.BALLMAX)));
        Assert.Equal((BallType.IceBall, BallType.None), (DataHelper.GetBallType(6015), DataHelper.GetBallType(1)));
    }

    [Theory]
    [InlineData("2020-11-30 23:59:59", false, false)]
    [InlineData("2020-12-15 00:00:00", true, true)]
    [InlineData("2020-12-31 00:00:00", true, false)]
    [InlineData("2021-06-01 00:00:00", true, false)]
    public void A_seasonal_ball_is_sold_in_its_time_and_stays_known(string now, bool isStarted, bool isOnSale)
    {
        clock.Set(now);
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
        Assert.True(bankLevel > 4 ? (one, two, three) == (0, 0, 0) : 0 < one && one < two && two < three);
    }

    [Fact]
    public void Only_whole_pairs_are_rewards()
    {
        Assert.Equal([true, false, false, false],
            new List<int>?[] { [Diamond, 50], [Diamond], [], null }.Select(DataHelper.IsValidRewards));
    }
}
