/*
 * Gives the player rewards on the home screen and pictures the box that presents them. Receive
 * does this for most places: it opens the home screen, hands over a list of rewards and waits a
 * given time, which decides the moment the picture shows. Other places continue from such a state
 * with clicks and films, and rely on the reward box still being open.
 */
namespace BrickVolley.Pictures;

/// <summary>Every way to show what the player has received.</summary>
static class RewardPlaces
{
    [Place]
    static IEnumerator<Wait> RewardOne(Hand hand) => Receive(hand, 2.2f, RewardUIType.Normal, ResId.Diamond, 100);

    [Place]
    static IEnumerator<Wait> RewardTime(Hand hand) => Receive(hand, 2.2f, RewardUIType.Normal, ResId.EndlessPower, 60);

    /// <summary>
    /// Rewards are written as pairs of what and how many, so these twelve numbers are six rewards.
    /// </summary>
    [Place]
    static IEnumerator<Wait> RewardPurchase(Hand hand) => Receive(hand, 1.2f, RewardUIType.Purchase,
        ResId.Diamond, 5000, ResId.ReviveCard, 3, ResId.Hammer, 3, ResId.BoxingGlove, 3, ResId.DoubleBall, 3, ResId.Rocket, 4);

    [Place]
    static IEnumerator<Wait> RewardGift(Hand hand) => Receive(hand, 0.8f, RewardUIType.Normal, ResId.GiftBox(8), 1);

    [Place]
    static IEnumerator<Wait> RewardGiftOpen(Hand hand)
    {
        yield return hand.Run(RewardGift(hand));
        // The same button is clicked twice: first to open the gift, then to go on from what was in
        // it, with a film after each.
        yield return hand.Click(Box.giftReward.btn_Continue);
        yield return hand.Film("gift", 24, 0.1f);
        yield return hand.Click(Box.giftReward.btn_Continue);
        yield return hand.Film("gift2", 16, 0.1f);
    }

    [Place]
    static IEnumerator<Wait> RewardGold(Hand hand) => Receive(hand, 2.7f, RewardUIType.Normal, ResId.GoldChest, 1);

    [Place]
    static IEnumerator<Wait> RewardBall(Hand hand) => Receive(hand, 1.5f, RewardUIType.Normal, ResId.Ball(BallType.PiggyBall), 1);

    [Place]
    static IEnumerator<Wait> RewardLentBall(Hand hand) => Receive(hand, 1.5f, RewardUIType.Normal, ResId.Ball(BallType.LavaBall), 1440);

    [Place]
    static IEnumerator<Wait> RewardChest(Hand hand) => Receive(hand, 4, RewardUIType.Normal, ResId.LegendaryBallChest, 1);

    [Place]
    static IEnumerator<Wait> RewardChestFilm(Hand hand)
    {
        // Waits just 0.05 seconds, so the film has the chest's opening in it; RewardChest waits 4
        // to show the end.
        yield return hand.Run(Receive(hand, 0.05f, RewardUIType.Normal, ResId.LegendaryBallChest, 1));
        yield return hand.Film("chest", 30, 0.12f);
    }

    /// <summary>For a player who has every such ball.</summary>
    [Place]
    static IEnumerator<Wait> RewardChestDiamonds(Hand hand)
    {
        // Fills the box through its control instead of Reward, so the player needn't really own
        // the balls: the list itself names a chest and the 3000 diamonds given in their place.
        yield return hand.Run(Open(hand));
        ((RewardControl)UIManager.Ins.GetUIControl(UIKey.UI_Reward)!).SetRewardList([ResId.RareBallChest, 1, ResId.Diamond, 3000], ERewardShowType.Box);
        UIManager.Ins.Show(UIKey.UI_Reward);
        yield return Wait.Seconds(4);
    }

    /// <summary>From the box into the counters.</summary>
    [Place]
    static IEnumerator<Wait> RewardFlies(Hand hand)
    {
        yield return hand.Run(RewardOne(hand));
        yield return hand.Click(Box.btn_Close);
        yield return hand.Film("flies", 18, 0.1f);
    }

    /// <summary>
    /// Searched anew at each use, and null until a reward box is there, so use it only after
    /// Receive.
    /// </summary>
    static RewardPanel Box => World.Find<RewardPanel>()!;

    static IEnumerator<Wait> Receive(Hand hand, float wait, RewardUIType type, params List<int> rewards)
    {
        yield return hand.Run(Open(hand));
        PlayerInfoHelper.Instance.Reward(rewards, "demo", type);
        yield return Wait.Seconds(wait);
    }

    /// <summary>
    /// A fixed 1240 diamonds keeps the counter the same in each picture, whatever the player had
    /// before.
    /// </summary>
    static IEnumerator<Wait> Open(Hand hand) => HomePlaces.Visit(hand, 12, static player => player.CurPlayerInfo.Diamond = 1240);
}
