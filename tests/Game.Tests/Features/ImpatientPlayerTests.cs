/*
 * Presses buttons that cost or give something several times over and then checks that the balance
 * moved once. Every test starts at level 42 with the same savings, opens its panel and hands the
 * button to PressAndPress. That method also fails on any logged error, so the tests themselves
 * compare only what the player owns.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

/// <summary>Who presses twice, and the back key after it, pays once and gets once.</summary>
public sealed class ImpatientPlayerTests : HomeTest
{
    const int savings = 50000;

    public ImpatientPlayerTests()
    {
        Visit(42);
        Player.Diamond = savings;
    }

    /// <summary>Also before the screen could change.</summary>
    void PressAndPress(Node button)
    {
        // The place is worked out once, so later clicks land on the same spot of the screen,
        // whatever is there by then.
        var place = UIManager.Ins.UICamera!.ToScreen(((RectNode)button).WorldArea.Center);
        for (var time = 0; time < 3; time++)
            Host.Click(place);
        // Twenty back presses, a tenth of a second apart, cover the two seconds in which boxes
        // close and rewards appear.
        for (var time = 0; time < 20; time++)
        {
            UIManager.Ins.OnClickBack();
            Host.Run(0.1f);
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void ABall()
    {
        UIManager.Ins.Show(UIKey.UI_BallBag);
        Host.Run(0.6f);
        var ball = World.Find<BallBagPanel>()!.Node.GetAllBelow<BallBagItem>().First(static cell => cell.Buttons.btn_buy.IsActive);
        var price = int.Parse(ball.Buttons.txt_cost.Text);

        PressAndPress(ball.Buttons.btn_buy.Node);

        // Two balls are the one owned from the start and the one bought.
        Assert.Equal((savings - price, 2), (Player.Diamond, Player.MyBalls.Count));
    }

    [Fact]
    public void AGoodOfTheDay()
    {
        // Fills the goods of the day, which are read from Today below.
        DataCenter.Ins.dailyShopDataMgr.InitTodayData();
        UIManager.Ins.Show(UIKey.UI_Shop);
        Host.Run(3);
        var good = DailyShopDataMgr.Today[0]!;

        PressAndPress(World.Find<DailyShopItemGroup>()!.items[0].mbtn.Node);

        Assert.Equal((savings - good.costB, 1), (Player.Diamond, DataCenter.Ins.dailyShopDataMgr.GetDailyShopTimes(good.type)));
    }

    [Fact]
    public void TheDailyBonus()
    {
        var box = Show<DailyBonusPanel>(UIKey.UI_DailyBonus);
        Host.Run(1.5f);
        var bonus = UIManager.Ins.Control<DailyBonusControl>(UIKey.UI_DailyBonus);
        (bool, int, int) Owned() => (Player.UnlimitSpTime > 0, Player.Diamond, Player.PropNums.Sum(static count => Math.Max(0, count)));
        var had = Owned();

        PressAndPress(box.Boxes[0].Node);

        // Read after the presses, when the bonus given is known.
        var (id, count) = (bonus.m_dailyRewardPropId, bonus.m_dailyRewardPropCount);
        // Only the holding that matches the bonus may differ from before; the other two must be
        // unchanged.
        Assert.Equal(id switch
        {
            ResId.EndlessPower => had with { Item1 = true },
            ResId.Diamond => had with { Item2 = savings + count },
            _ => had with { Item3 = had.Item3 + count },
        }, Owned());
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_DailyBonus));
    }

    [Fact]
    public void APackOfTheShop()
    {
        Settings.ShowShopSign = false;
        UIManager.Ins.Show(UIKey.UI_Shop);
        Host.Run(1.5f);
        // Calls the handler directly, as the button under test is the one on the panel this opens.
        World.Find<SuperPackSection>()!.Item.mbtn.Clicked!();
        Host.Run(0.5f);

        PressAndPress(World.Find<FreePurchasePanel>()!.btn_Take.Node);

        var pack = DataHelper.GetPurchaseVOsByType(IapProductType.SuperPack)[0].items;
        // The items are a flat list of id and count in turn, so the diamonds stand right behind
        // their id.
        Assert.Equal(savings + pack[pack.IndexOf(ResId.Diamond) + 1], Player.Diamond);
    }
}
