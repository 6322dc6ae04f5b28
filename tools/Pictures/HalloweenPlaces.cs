/*
 * Shows the two Halloween panels at chosen stages of the collection. The places go through Show,
 * which starts an event that runs from now, overwrites its tokens and taken rewards, and only then
 * opens the panel. Places that film pass a wait of 0 to catch the opening.
 */
namespace BrickVolley.Pictures;

/// <summary>The Halloween collection, from its first evening on.</summary>
static class HalloweenPlaces
{
    /// <summary>
    /// Read anew at each use; the data must exist, which is why Show touches it only after
    /// CreateHalloWeenEvent.
    /// </summary>
    static HalloweenPlayerData Collection => PlayerInfoManager.instance.CurSettingInfo.halloweenPlayerData!;

    [Place]
    static IEnumerator<Wait> HalloweenWelcome(Hand hand) => Show(hand, UIKey.UI_HalloWeenWelcomePanel, 0, 0);

    [Place]
    static IEnumerator<Wait> HalloweenBegins(Hand hand) => Show(hand, UIKey.UI_HalloWeenRewardPanel, 0, 0);

    [Place]
    static IEnumerator<Wait> HalloweenOnTheWay(Hand hand) => Show(hand, UIKey.UI_HalloWeenRewardPanel, 67, 5);

    [Place]
    static IEnumerator<Wait> HalloweenGift(Hand hand) => Show(hand, UIKey.UI_HalloWeenRewardPanel, 26, 2);

    /// <summary>The time is over, and a gift is still to be taken.</summary>
    [Place]
    static IEnumerator<Wait> HalloweenOver(Hand hand)
    {
        yield return hand.Run(Show(hand, UIKey.UI_HalloWeenRewardPanel, 17, 0));
        // The event ends while the panel is open, so the panel has to change before the player's
        // eyes.
        DataHelper.EventEnd_HalloWeenCollection();
        yield return Wait.Seconds(1);
    }

    [Place]
    static IEnumerator<Wait> HalloweenOpens(Hand hand)
    {
        yield return hand.Run(Show(hand, UIKey.UI_HalloWeenWelcomePanel, 0, 0, 0));
        yield return hand.Film("rises", 16, 0.1f);
    }

    [Place]
    static IEnumerator<Wait> HalloweenClaim(Hand hand)
    {
        yield return hand.Run(Show(hand, UIKey.UI_HalloWeenRewardPanel, 17, 0, 0));
        yield return hand.Film("opens", 12, 0.1f);
        // Clicked only after the first film, whose last picture is due at 11 * 0.1 = 1.1 seconds.
        yield return hand.Click(World.Find<HalloWeenRewardPanel>()!.m_collectBtn);
        yield return hand.Film("claim", 12, 0.3f);
    }

    static IEnumerator<Wait> Show(Hand hand, string key, int tokens, int taken, float wait = 1.8f)
    {
        yield return hand.Run(CactusPlaces.Begin(hand, 55));
        // One stamp serves for start and end, so the event lasts exactly 90 hours.
        var now = GameHelper.GetNowLocalTimestamp();
        PlayerInfoManager.instance.CurSettingInfo.CreateHalloWeenEvent(now, now + 90 * ConstValue.SecondsOfHour, 560, 20);
        (Collection.tokenCount, Collection.rewardGotRecord) = (tokens, taken);
        UIManager.Ins.Show(key);
        yield return Wait.Seconds(wait);
    }
}
