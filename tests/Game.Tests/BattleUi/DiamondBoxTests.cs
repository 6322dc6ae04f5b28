/*
 * Checks the box that offers diamonds or revive cards when a battle needs more than the player
 * has. AskForUndo sets the usual scene: a volley flies, the undo cannot be paid, and the box opens
 * over a paused battle. A test then buys or leaves, passes the reward window with SeeReward and
 * checks the balance, the pause and the closing event. The player's balance rises at the purchase,
 * while the counter in the box follows later, so the two are checked separately.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

/// <summary>Runs short of diamonds, or of revive cards, in a battle.</summary>
public sealed class DiamondBoxTests : HudTest
{
    /// <summary>
    /// The first amount has to stay below the price of an undo, or the button would not open the
    /// box. The second has to match the first diamond pack that the box lists.
    /// </summary>
    const int had = 10, bought = 1000;

    /// <summary>
    /// Looked up anew at each use, and usable only while the box is open.
    /// </summary>
    static BuyDiamonBox Box => World.Find<BuyDiamonBox>()!;

    /// <summary>
    /// Packs for sale go by their shop name, other rows by the name of the row, in the order of the
    /// list.
    /// </summary>
    static IEnumerable<string> Rows => Box.vsr.m_data.m_list.Select(static row => row.data is PurchaseVO pack ? pack.shopItemshowName : row.name);

    /// <summary>Opens the box from the undo button, while the balls fly.</summary>
    List<OZKEvent.EventType> AskForUndo()
    {
        Player.Diamond = had;
        Begin();
        AimAndShoot(0.5f);
        Host.Run(0.7f);
        // Listening begins before the box opens, so that callers can check that it is closed
        // exactly once.
        var closed = Listen(OZKEvent.EventType.UI_HideBuyDiamond);
        Click(Hud.Volley.btn_withdrawn);
        Host.Run(0.5f);
        Assert.True(Battle.IsPause && UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond));
        return closed;
    }

    /// <summary>Waits until the reward has been counted up, and goes on.</summary>
    void SeeReward()
    {
        Host.Run(2.5f);
        Host.Click(View.Size / 2);
        Host.Step(2);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_Reward));
    }

    void Leave(bool byKey)
    {
        if (byKey)
            UIManager.Ins.OnClickBack();
        else
            Click(Box.btn_Close);
    }

    [Theory]
    [InlineData(440, 1040)]
    [InlineData(540, 960)]
    [InlineData(720, 960)]
    public void ItsCountersNeverLieOnThoseOfTheBattle(int width, int height)
    {
        Host.Resize(new(width, height));
        AskForUndo();
        var (ground, bar) = (((RectNode)Box.Node.Child("Content/Ground")!).WorldArea, Hud.Bars.TopWiget.WorldArea);
        // The box's strip must cover the battle's bar from its lower to its upper edge, or both
        // sets of counters would show; the lower edge has a small tolerance for rounding.
        Assert.True(ground.Min.Y <= bar.Min.Y + 0.01f && ground.Max.Y >= bar.Max.Y);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoBuysNothingPlaysOn(bool byKey)
    {
        var closed = AskForUndo();
        Leave(byKey);

        // Leaving without a purchase has to lift the pause and must not start the undo.
        Assert.False(Battle.IsPause || Battle.isUseWithdrawn || UIManager.Ins.HasBox);
        Assert.Single(closed);
        Assert.Equal(had, Player.Diamond);
        RunTo(States.Play);
        Assert.Empty(Faults);
    }

    /// <summary>The box closes by itself, or is closed while the diamonds still fly.</summary>
    [Theory]
    [InlineData(null)]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsBoughtIsCountedOnceAndPaysTheUndo(bool? byKey)
    {
        var closed = AskForUndo();
        Buy(Box.Node.GetBelow<DiamondItem>()!.mbtn);
        Assert.Equal(had + bought, Player.Diamond);
        SeeReward();
        // The balance is already 1010, but the box still shows 10 until the diamonds have flown to
        // the counter.
        Assert.Equal(had, Box.Diamonds.Shown);
        Assert.True(Battle.IsPause);

        // With null the box is left alone until its counter is full and it closes by itself.
        // Otherwise it is closed before that, and the result must be the same.
        if (byKey is { } key)
            Leave(key);
        else
        {
            Assert.True(Host.RunUntil(static () => Box.Diamonds.Shown == had + bought, 2.5f));
            Assert.True(Host.RunUntil(static () => !UIManager.Ins.HasBox, 1));
        }

        Assert.False(Battle.IsPause || UIManager.Ins.HasBox);
        Assert.Single(closed);
        // The undo that opened the box is paid and started without another press, whichever way
        // the box closed.
        Assert.Equal((had + bought - GameSetting.mWithdrawnCost, true), (Player.Diamond, Battle.isUseWithdrawn));
        RunTo(States.Play);
        Assert.Empty(Faults);
    }

    [Fact]
    public void MoreOffersAreAPressAway()
    {
        Begin();
        Show<BuyDiamonBox>(UIKey.UI_BuyDiamond);
        Assert.Equal(["Super Pack", "Diamond package 1", "Diamond package 2", "Diamond package 4", "MoreOffer"], Rows);

        Click(Box.Node.GetBelow<MoreOffer>()!.mbtn);
        string[] packs = [.. Enumerable.Range(1, 6).Select(static number => $"Diamond package {number}")];
        Assert.Equal(["Super Pack", "No Ads Pack", "Life Pack", .. packs], Rows);

        // The last one can be scrolled to and bought.
        var middle = View.Size / 2;
        for (var i = 0; i < 4; i++)
            Host.Drag(middle, middle + new Vector2(0, 400));
        Host.Run(1);
        var before = Player.Diamond;
        // Picks the largest pack by its printed number, which must be plain digits for int.Parse
        // to accept it.
        Buy(Box.Node.GetAllBelow<DiamondItem>().MaxBy(static pack => int.Parse(pack.txt_Num.Text))!.mbtn);
        Assert.Equal(before + 42000, Player.Diamond);

        SeeReward();
        Player.CloseAds = true;
        // The list is built again, because the pack without ads is left out at that time.
        Box.ShowSubAll();
        Assert.DoesNotContain("No Ads Pack", Rows);
    }

    /// <summary>
    /// The single card needs more than its price of 500: with exactly 500 it is sold as a purchase,
    /// with 501 for diamonds. Three cards are offered as soon as 1200 are there, and 1199 is still
    /// too little.
    /// </summary>
    [Theory]
    [InlineData(500, "Life Pack ReviveCard", 0, 1)]
    [InlineData(501, "Life Pack ReviveCard", 500, 1)]
    [InlineData(1199, "Life Pack ReviveCard", 500, 1)]
    [InlineData(1200, "Life Pack ReviveCardPart ReviveCard", 1200, 3)]
    public void ReviveCardsCostDiamondsForWhoHasThem(int diamonds, string rows, int cost, int cards)
    {
        (Player.Diamond, Player.PropNums[(int)EPropType.Resurrection]) = (diamonds, 0);
        // The week pack was bought: it comes back with the next window.
        Settings.WeekPackStartTime = (int)GameHelper.GetCurTimestamp() + ConstValue.SecondsOfDay;
        // The pack's window opens a day from now and lasts a day, so the pack is not on offer
        // during the test.
        Settings.WeekPackEndTime = Settings.WeekPackStartTime + ConstValue.SecondsOfDay;
        Begin();
        ((BuyDiamondControl)UIManager.Ins.GetUIControl(UIKey.UI_BuyDiamond)!).SetType(true);
        // The control was told to offer revive cards before showing the box. That choice holds for
        // one opening, as the last lines check.
        Show<BuyDiamonBox>(UIKey.UI_BuyDiamond);
        Assert.Equal(rows, string.Join(' ', Rows));

        var button = cards == 3 ? Box.Node.GetAllBelow<ShopSpecialItemPlus>().Single(static row => row.isThreeCard).mbtn : Box.Node.GetBelow<OneReviveCardPlus>()!.mbtn;
        if (cost > 0)
            Click(button);
        else
            Buy(button);
        // A second press finds nothing left to pay with.
        if (cards == 3)
            button.Clicked!();
        // For three cards this also covers the second press: 1200 - 1200 leaves 0, and the count
        // must still be 3.
        Assert.Equal((diamonds - cost, cards), (Player.Diamond, Player.PropNums[(int)EPropType.Resurrection]));

        SeeReward();
        Assert.True(Host.RunUntil(static () => !UIManager.Ins.HasBox, 3));
        // Whoever opens it next wants diamonds.
        Show<BuyDiamonBox>(UIKey.UI_BuyDiamond);
        Assert.Contains("MoreOffer", Rows);
        Assert.Empty(Faults);
    }
}
