/*
 * Cross-checks the shop, chest and resource tables by their ids, product names and prices. Each
 * test gets its tables through Tables, whose static constructor builds them in the shared
 * ConfigManager before the first Get returns. The tests only read rows, so they do not depend on
 * the order they run in.
 */
namespace BrickVolley.Tests.Config;

public class EconomyTablesTests
{
    [Fact]
    public void Rewards_are_pairs_of_known_resources()
    {
        foreach (var row in Tables.Get<GiftboxConfig>().list)
            Tables.AssertRewards(row, row.items);
        foreach (var row in Tables.Get<CoinBuyShopConfig>().list)
            Tables.AssertRewards(row, row.items);
        foreach (var row in Tables.Get<DailyShopConfig>().list)
            Tables.AssertRewards(row, row.resId);
        foreach (var row in Tables.Get<PurchaseConfig>().list)
        {
            // The two lists are checked one by one, so an odd number in one cannot be evened out
            // by the other.
            Tables.AssertRewards(row, row.items);
            Tables.AssertRewards(row, row.extraItems);
        }
        Tables.AssertRewards("the race's start", ConstantConfig.RACE_EVENT_INSTANT_REWARD);
        Tables.AssertRewards("the race's ranks", ConstantConfig.RACE_EVENT_RANKING_REWARD);
        Tables.AssertRewards("the medal ranks", ConstantConfig.MEDAL_EVENT_RANKING_REWARD);
    }

    [Fact]
    public void Rows_find_the_rows_they_point_to()
    {
        var resources = Tables.Get<ResConfig>();
        var balls = Tables.Get<BallConfig>();
        var giftBoxes = Tables.Get<GiftboxConfig>();

        Assert.All(balls.list, ball => Assert.Equal((ResType.Ball, ball.name),
            (resources.GetObjectById(ball.id)!.resType, resources.GetObjectById(ball.id)!.name)));
        // The link is checked from both sides: a ball without a resource row fails above, and a
        // ball resource without a ball row fails here.
        Assert.All(resources.list.Where(row => row.resType == ResType.Ball), row => Assert.NotNull(balls.GetObjectById(row.id)));
        Assert.All(resources.list.Where(row => row.resType == ResType.GiftBox), row => Assert.NotNull(giftBoxes.GetObjectById(row.id)));
        Assert.All(ConstantConfig.DAILY_REWARD_GIFT_ID, id => Assert.NotNull(giftBoxes.GetObjectById(id)));
        Assert.All(resources.list.Where(row => row.resType == ResType.BallGiftBox), row =>
        {
            var chest = Tables.Get<BallGiftboxConfig>().GetObjectById(row.id)!;
            Assert.All(chest.ballsId, id => Assert.Equal(chest.rarity, balls.GetObjectById(id)!.rarity));
        });
    }

    [Fact]
    public void Products_are_told_apart()
    {
        var products = Tables.Get<PurchaseConfig>().list;
        Assert.Equal(products.Count, products.DistinctBy(row => row.productId).Count());
        // DistinctBy keeps the first row of each type and subType pair, so Except leaves the later
        // repeats. Only row 21 may repeat one; another product with a used pair breaks this.
        Assert.Equal([21], products.Except(products.DistinctBy(row => (row.type, row.subType))).Select(row => row.id));
        Assert.All(products, row => Assert.Matches(
            row.shopItemcostType == 2 ? "^com\\.tarnwick\\.subs_" : "^com\\.tarnwick\\.arcade_", row.productId));
        Assert.Equal(["$14.99", "$0.99"], [products[0].priceLocale, products[2].priceLocale]);
    }

    [Fact]
    public void Balls_of_a_screen_of_their_own_or_on_sale_for_a_while_are_in_no_chest()
    {
        var inChests = Tables.Get<BallGiftboxConfig>().list.SelectMany(chest => chest.ballsId).ToHashSet();
        // The set drops repeats of a ball that several chests hold, and Order sorts it by id. The
        // left side stays in table order, so the ball table must ascend by id too.
        Assert.Equal(Tables.Get<BallConfig>().list.Where(ball => ball.id != ConstantConfig.INIT_BALL_ID && ball.UIName == "").Select(ball => ball.id),
            inChests.Order());
    }
}
