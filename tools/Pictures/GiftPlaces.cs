/*
 * Opens the gift box or the reward box over the home screen of a player at level 42. Look fills
 * and shows the gift box and ends at once, so the claim places can film it from its first moment,
 * while LookLonger lets it settle for 1.9 seconds. RewardList does not use Look and fills the
 * reward box itself.
 */
namespace BrickVolley.Pictures;

/// <summary>Gifts and chests that one looks into.</summary>
static class GiftPlaces
{
    [Place]
    static IEnumerator<Wait> GiftClaim(Hand hand)
    {
        yield return hand.Run(Look(hand, ResId.GiftBox(8), 0));
        // Follows Show without a wait, so the opening is on film; the last picture is due after 13
        // * 0.12 = 1.56 seconds.
        yield return hand.Film("giftclaim", 14, 0.12f);
    }

    [Place]
    static IEnumerator<Wait> GiftFuture(Hand hand) => LookLonger(hand, ResId.GiftBox(15), 3);

    [Place]
    static IEnumerator<Wait> GiftTaken(Hand hand) => LookLonger(hand, ResId.GiftBox(5), -1);

    [Place]
    static IEnumerator<Wait> ChestClaim(Hand hand)
    {
        yield return hand.Run(Look(hand, ResId.LegendaryBallChest, 0));
        yield return hand.Film("chestclaim", 14, 0.15f);
    }

    [Place]
    static IEnumerator<Wait> ChestFuture(Hand hand) => LookLonger(hand, ResId.RareBallChest, 12);

    /// <summary>Over the chest, the ball's own page.</summary>
    [Place]
    static IEnumerator<Wait> ChestBallPage(Hand hand)
    {
        yield return hand.Run(ChestFuture(hand));
        // The click goes to where the third item stands on the screen, so ChestFuture's wait has
        // to come first.
        yield return hand.Click(World.Find<GiftBoxPanel>()!.items[2]);
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> RewardList(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        var control = UIManager.Ins.Control<CommonRewardControl>(UIKey.UI_CommonReward);
        control.SetTitle("Thank you!");
        // A flat list of pairs, id before amount, so entries are added or removed in twos.
        control.SetRewards([ResId.Diamond, 300, ResId.Hammer, 1, ResId.Rocket, 2, ResId.EndlessPower, 60]);
        UIManager.Ins.Show(UIKey.UI_CommonReward);
        yield return Wait.Seconds(1.5f);
    }

    static IEnumerator<Wait> LookLonger(Hand hand, int gift, int steps)
    {
        yield return hand.Run(Look(hand, gift, steps));
        yield return Wait.Seconds(1.9f);
    }

    static IEnumerator<Wait> Look(Hand hand, int gift, int steps)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 42));
        UIManager.Ins.Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(DataHelper.GetResVO(gift)!, steps, true);
        UIManager.Ins.Show(UIKey.UI_GiftBox);
    }
}
