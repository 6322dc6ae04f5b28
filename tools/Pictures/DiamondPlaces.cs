/*
 * Brings a running battle to the box where diamonds or cards are bought. The places start from
 * HudPlaces.HudVolley, set the player's diamonds to a known amount and open the box, by a click on
 * the withdraw button or directly through UIManager. BuyDiamonds is the base on which the longer
 * list, the filmed purchase and the translated views build.
 */
namespace BrickVolley.Pictures;

/// <summary>Where a player who runs short in a battle may buy.</summary>
static class DiamondPlaces
{
    /// <summary>
    /// Looked up anew at each use, so the box must be open by then.
    /// </summary>
    static BuyDiamonBox Box => World.Find<BuyDiamonBox>()!;

    [Place]
    static IEnumerator<Wait> BuyDiamonds(Hand hand)
    {
        yield return hand.Run(HudPlaces.HudVolley(hand));
        // Adding the difference sets the balance to 35 whatever it was before: a player with 100
        // gets -65.
        PlayerInfoManager.instance.AddDiamond(35 - PlayerInfoManager.instance.CurPlayerInfo.Diamond);
        yield return hand.Click(World.Find<BattlePanel>()!.Volley.btn_withdrawn);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> BuyDiamondsAll(Hand hand)
    {
        yield return hand.Run(BuyDiamonds(hand));
        yield return hand.Click(Box.Node.GetBelow<MoreOffer>()!.mbtn);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>From the price to the counter.</summary>
    [Place]
    static IEnumerator<Wait> BuyDiamondsFilm(Hand hand)
    {
        yield return hand.Run(BuyDiamonds(hand));
        yield return hand.Click(Box.Node.GetBelow<DiamondItem>()!.mbtn);
        yield return Wait.Seconds(0.5f);
        yield return hand.Click(World.Find<FreePurchasePanel>()!.btn_Take);
        // The reward panel must have appeared before the next line looks for it.
        yield return Wait.Seconds(2.5f);
        yield return hand.Click(World.Find<RewardPanel>()!.btn_Close);
        yield return hand.Film("bought", 20, 0.15f);
    }

    [Place]
    static IEnumerator<Wait> BuyCards(Hand hand) => Cards(hand, 300, false);

    /// <summary>For a player with diamonds, in the week of the pack.</summary>
    [Place]
    static IEnumerator<Wait> BuyCardsWeek(Hand hand) => Cards(hand, 1500, true);

    static IEnumerator<Wait> Cards(Hand hand, int diamonds, bool isWeek)
    {
        yield return hand.Run(HudPlaces.HudVolley(hand));
        var player = PlayerInfoManager.instance;
        player.AddDiamond(diamonds - player.CurPlayerInfo.Diamond);
        // The pack's week is laid around the present or just after it: with isWeek it began 1000
        // seconds ago, otherwise it begins in 1000 seconds and the pack isn't running yet. Times
        // and type are set before Show, so the box opens with them.
        var now = (int)GameHelper.GetCurTimestamp();
        (player.CurSettingInfo.WeekPackStartTime, player.CurSettingInfo.WeekPackEndTime) = isWeek ? (now - 1000, now + 200_000) : (now + 1000, now + 200_000);
        ((BuyDiamondControl)UIManager.Ins.GetUIControl(UIKey.UI_BuyDiamond)!).SetType(true);
        UIManager.Ins.Show(UIKey.UI_BuyDiamond);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>
    /// BuyDiamonds is an iterator, so nothing of it runs until Foreign steps through it.
    /// </summary>
    [Place]
    static IEnumerator<Wait> BuyDiamondsGerman(Hand hand) => HudPlaces.Foreign(hand, "de", BuyDiamonds(hand));

    [Place]
    static IEnumerator<Wait> BuyDiamondsThai(Hand hand) => HudPlaces.Foreign(hand, "th", BuyDiamonds(hand));
}
