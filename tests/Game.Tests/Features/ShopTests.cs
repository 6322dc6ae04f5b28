/*
 * Drives the shop in two ways: some tests call the daily goods' manager directly and check the
 * player's balance, others open the shop screen from home and press its nodes. Open visits home,
 * shows the shop and lets the host run until the panel can be found; Reach then scrolls a node
 * into view, because Click needs something that can be pressed. Player, Settings and the day's
 * goods are shared state, so tests set the balance or goods they depend on before they act.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class ShopTests : HomeTest
{
    static DailyShopDataMgr Today => DataCenter.Ins.dailyShopDataMgr;

    static FreePurchasePanel? Question => World.Find<FreePurchasePanel>();

    /// <summary>
    /// Leaves out children already marked as destroyed, so a rebuilt shop is judged by what
    /// remains, in the order of the children.
    /// </summary>
    static IEnumerable<string> Sections => World.Find<ShopPanel>()!.tran_Content.Children.Where(static section => !section.IsDestroyed).Select(static section => section.Name);

    ShopPanel Open(int level = 42)
    {
        Visit(level);
        Settings.ShowShopSign = false;
        UIManager.Ins.Show(UIKey.UI_Shop);
        Host.Run(1.5f);
        return World.Find<ShopPanel>()!;
    }

    /// <summary>Scrolls until one can press it.</summary>
    Node Reach(Node thing)
    {
        // The content must be at least as tall as its parent: a negative lowest would make
        // Math.Clamp throw.
        var content = World.Find<ShopPanel>()!.tran_Content;
        var lowest = content.Height - ((RectNode)content.Parent!).Height;
        // Y grows upwards, so the sign is turned to get a depth below the content's origin.
        var depth = -content.ToLocal(((RectNode)thing).WorldArea.Center).Y;
        // Puts the thing 700 below the top of the view where the ends allow it: a depth of 1500
        // scrolls by 800, a depth of 300 by nothing.
        content.AnchoredPosition = new(0, Math.Clamp(depth - 700, 0, lowest));
        Host.Step(2);
        return thing;
    }

    /// <summary>Boosters, lives and revive cards are only for the main road. Packs bring more than that.</summary>
    [Fact]
    public void AfterTheLastLevelNoGoodsAreSoldThatWereForLevels()
    {
        Settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        // Fills the three places by hand; good 27 is the hammer, which is why only the third item
        // is expected to be hidden below.
        Settings.DailyShopNIds = [.. DataHelper.DailyShopVOsByType(EDailyShopType.Push).Take(1).Select(static good => good.id), 26, 27];
        // One level past the last, so no level is left to play.
        var shop = Open(GameSetting.MaxLevelCount + 1);
        Assert.Equal(["GoldPass", "NovicePackItem", nameof(SpecialOffersTitle), "SuperPack", "LifePack", "DailyShopParent", "DiamondsTitle", "DiamondParent"], Sections);
        Assert.False(shop.Node.GetBelow<LifePackSection>()!.Life.Node.IsActive);
        Assert.Equal([true, true, false], shop.Node.GetAllBelow<DailyShopItem>(withInactive: true).Select(static item => item.Node.Active));
    }

    /// <summary>Who has few diamonds gets something for a video.</summary>
    [Theory]
    [InlineData(999, false, ECostType.AD)]
    [InlineData(1000, false, ECostType.Diamond)]
    [InlineData(1999, true, ECostType.AD)]
    [InlineData(2000, true, ECostType.Diamond)]
    public void TheFirstPlaceSuitsThePlayer(int diamonds, bool isPayer, ECostType payment)
    {
        (Player.CurrentLevelNum, Player.Diamond, Player.IsPayer) = (42, diamonds, isPayer);
        // The goods are chosen from the player's state at this moment, so diamonds and payer flag
        // have to be set before.
        Today.InitTodayData();
        Assert.Equal(payment, DailyShopDataMgr.Today[0]!.costType);
    }

    /// <summary>
    /// The hammer costs 320, so 319 buys nothing and counts nothing; good 26 takes no diamonds and
    /// brings 50.
    /// </summary>
    [Theory]
    [InlineData(27, 319, 319, 0)]
    [InlineData(27, 320, 0, 1)]
    [InlineData(26, 0, 50, 0)]
    public void AGoodOfTodayIsPaidAndCounted(int id, int had, int left, int hammers)
    {
        var good = DataHelper.GetDailyShopVO(id)!;
        Today.InitTodayData();
        (Player.Diamond, Player.PropNums[(int)EPropType.Hammer]) = (had, 0);

        Today.BuyDailyShop(good.type, good);

        Assert.Equal((left, hammers), (Player.Diamond, Player.PropNums[(int)EPropType.Hammer]));
        // An unchanged balance marks the refused purchase, which must not use up the day's limit.
        Assert.Equal(left == had ? 0 : 1, Today.GetDailyShopTimes(good.type));
    }

    [Fact]
    public void NothingIsSoldMoreOftenThanItsLimit()
    {
        var ball = DataHelper.GetDailyShopVO(15)!;
        Today.InitTodayData();
        // Set after InitTodayData, so that the day's own choice does not take the place again.
        Settings.DailyShopNIds[0] = ball.id;
        Player.Diamond = 5000;

        Today.BuyDailyShop(ball.type, ball);
        Today.BuyDailyShop(ball.type, ball);

        // Two purchases were tried, but the price is gone only once.
        Assert.Equal(5000 - ball.costB, Player.Diamond);
        Assert.True(PlayerInfoHelper.Instance.IsMyBallForeverById(ball.resId[0]));
        // Its place says that it was bought.
        Assert.Equal(ball, DailyShopDataMgr.Today[0]);
        Assert.Equal(1, ball.resId[1]);
    }

    [Fact]
    public void ABallThatThePlayerGotElsewhereMakesRoom()
    {
        Today.InitTodayData();
        Settings.DailyShopNIds[0] = 16;
        // Bought past the daily shop; its good must then give up the first place.
        Manager.BuyBall(BallType.IceBall);
        Assert.NotEqual(16, Settings.DailyShopNIds[0]);
    }

    [Fact]
    public void AtMidnightTheOpenShopHasNewGoods()
    {
        Open();
        var video = DataHelper.GetDailyShopVO(26)!;
        var shown = World.Find<DailyShopItemGroup>()!.items[1];
        // Uses up the whole limit through the manager; the event afterwards makes the open panel
        // draw it.
        for (var time = 0; time < video.limitNum; time++)
            Today.BuyDailyShop(video.type, video);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshDailyShop);
        Assert.True(shown.obj_soldOut.Active);

        // No event is sent this time: the open shop has to notice the new day by itself while the
        // host runs.
        Host.Jump += TimeSpan.FromDays(1);
        Host.Run(2);

        Assert.False(shown.obj_soldOut.Active);
        Assert.Equal(video.limitNum, Today.GetLeft(video));
    }

    /// <summary>By the signs beside the counters, from the home screen.</summary>
    [Theory]
    [InlineData(false, "DiamondParent")]
    [InlineData(true, "ReviveCard")]
    public void ACounterLeadsToWhereItIsFilled(bool isRevives, string section)
    {
        Visit(42);
        var bar = World.Find<PublicUI>()!;
        var counter = isRevives ? bar.btn_Revive.Node : bar.btn_Diamond.Node;
        Click(counter);
        Host.Run(3);
        if (isRevives)
            // The first click only opened the shop.
            Click(counter);
        Host.Run(1);
        var content = World.Find<ShopPanel>()!.tran_Content;
        var (view, goods) = (((RectNode)content.Parent!).WorldArea, ((RectNode)content.Child(section)!).WorldArea);
        // The whole section must lie inside the view, not just its upper edge.
        Assert.True(goods.Min.Y >= view.Min.Y && goods.Max.Y <= view.Max.Y);
    }

    [Fact]
    public void WhoNeedsDiamondsIsBroughtToThem()
    {
        var shop = Open();
        Assert.Equal(0, shop.tran_Content.AnchoredPosition.Y, 1);
        Player.Diamond = 0;
        var dear = World.Find<DailyShopItemGroup>()!.items[2];
        // Calls the handler directly instead of using Reach, which would itself move the scroll
        // position that is being tested.
        dear.mbtn.Clicked!();
        Host.Run(2);

        var view = ((RectNode)shop.tran_Content.Parent!).WorldArea;
        var packs = World.Find<DiamondItemGroup>()!.RectNode.WorldArea;
        Assert.True(packs.Min.Y >= view.Min.Y && packs.Max.Y <= view.Max.Y);
        Assert.Equal(0, Player.Diamond);
    }

    [Fact]
    public void AdsAreOnlyRemovedOnce()
    {
        Open();
        var packs = World.Find<LifePackSection>()!;
        Assert.True(packs.MoveAds.Node.Active);
        Buy(Reach(packs.MoveAds.mbtn));
        Assert.True(Player.CloseAds);
        // The offer exists in two places, alone and as part of the super pack, and one purchase
        // has to clear both.
        Assert.False(packs.MoveAds.Node.Active || World.Find<SuperPackSection>()!.Item.obj_removeAds!.Active);
    }

    /// <summary>Where no money is taken, the player is told so first, and may still leave it.</summary>
    [Theory]
    [InlineData(true, 6000)]
    [InlineData(false, 0)]
    public void APurchaseIsConfirmed(bool takes, int diamonds)
    {
        Open();
        Player.Diamond = 0;
        Click(Reach(World.Find<SuperPackSection>()!.Item.mbtn));
        Host.Run(0.5f);
        Assert.Equal(0, Player.Diamond);

        // The panel is kept in a variable, since Question searches anew on each use and could not
        // tell what became of this one.
        var (button, product) = (takes ? Question!.btn_Take : Question!.btn_Close, Question);
        Click(button);
        // A second press on the same button, straight to its handler, must not pay twice: 6000
        // stays 6000.
        if (takes)
            button.Clicked!();
        Host.Run(0.5f);

        Assert.Equal(diamonds, Player.Diamond);
        Assert.False(product.Alive());
    }

    [Fact]
    public void ARefreshedShopKeepsItsSections()
    {
        Open();
        var before = Sections.ToList();
        // Two refreshes with no time between them must not leave two sets of sections.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshShop);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshShop);
        Host.Run(1);
        Assert.Equal(before, Sections);
    }
}
