/*
 * Shows the star track, the gold pass and the change of season in prepared states. Prepare makes
 * an action that writes the season's record, HomePlaces.Visit takes it along to the home screen,
 * and then the box is shown. Open does all this for the star track, and many places build on it or
 * on each other: GoldPassBought continues GoldPassBox, which continues StarTrack. Page and Row
 * reach into the open panel, so they need the star track to be shown first.
 */
namespace BrickVolley.Pictures;

/// <summary>The star track and what belongs to it.</summary>
static class SeasonPlaces
{
    static PlayerInfoManager Player => PlayerInfoManager.instance;

    static ClaimRewardPanelA Page => World.Find<ClaimRewardPanelA>()!;

    /// <summary>Some rewards taken, one ready.</summary>
    [Place]
    static IEnumerator<Wait> StarTrack(Hand hand) => Open(hand, stars: 264, free: 230);

    [Place]
    static IEnumerator<Wait> StarTrackFresh(Hand hand) => Open(hand, stars: 4, free: 0);

    [Place]
    static IEnumerator<Wait> StarTrackGold(Hand hand) => Open(hand, stars: 264, free: 250, gold: 210);

    [Place]
    static IEnumerator<Wait> StarTrackEnd(Hand hand) => Open(hand, stars: 790, free: 770, gold: 770);

    [Place]
    static IEnumerator<Wait> StarTrackOpens(Hand hand)
    {
        // These are the steps of Open without its wait of 1.6 seconds, in which the opening would
        // be over before the film began.
        yield return hand.Run(HomePlaces.Visit(hand, 30, Prepare(264, 230, -1)));
        UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        yield return hand.Film("opens", 10, 0.12f);
    }

    [Place]
    static IEnumerator<Wait> StarTrackClaims(Hand hand)
    {
        yield return hand.Run(Open(hand, stars: 364, free: 250));
        yield return hand.Click(Row(14).free.btn);
        yield return hand.Film("claims", 20, 0.15f);
    }

    /// <summary>Pulled by a finger on a reward, and let go.</summary>
    [Place]
    static IEnumerator<Wait> StarTrackFlicked(Hand hand)
    {
        yield return hand.Run(StarTrack(hand));
        yield return hand.Drag(new(110, 300), new(110, 600), 12);
        // Filmed right after the finger lets go, while the list can still be moving.
        yield return hand.Film("flicked", 5, 0.15f);
    }

    [Place]
    static IEnumerator<Wait> StarTrackTip(Hand hand)
    {
        yield return hand.Run(StarTrack(hand));
        // StarTrack leaves gold at -1, so the pass isn't owned and this golden reward is out of
        // reach.
        yield return hand.Click(Row(13).gold.btn);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>What lies in a gift that isn't won yet.</summary>
    [Place]
    static IEnumerator<Wait> StarTrackGift(Hand hand)
    {
        yield return hand.Run(Open(hand, stars: 204, free: 170));
        yield return hand.Click(Row(10).gold.btn);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> StarTrackHow(Hand hand)
    {
        yield return hand.Run(StarTrack(hand));
        yield return hand.Click(Page.btn_Event);
        yield return Wait.Seconds(0.6f);
    }

    [Place]
    static IEnumerator<Wait> GoldPassBox(Hand hand)
    {
        yield return hand.Run(StarTrack(hand));
        yield return hand.Click(Page.btn_openGoldPass);
        yield return Wait.Seconds(1.2f);
    }

    /// <summary>From the price to the open padlocks.</summary>
    [Place]
    static IEnumerator<Wait> GoldPassBought(Hand hand)
    {
        yield return hand.Run(GoldPassBox(hand));
        yield return hand.Click(World.Find<GoldPassPanelA>()!.btn_BuyGoldPass);
        yield return Wait.Seconds(0.6f);
        yield return hand.Click(World.Find<FreePurchasePanel>()!.btn_Take);
        yield return hand.Film("bought", 20, 0.17f);
        // The same button as in GoldPassBox, pressed again now that the pass is bought. The film
        // before it gives the purchase about 3.4 seconds (20 pictures, 0.17 apart) to show its
        // effect.
        yield return hand.Click(Page.btn_openGoldPass);
        yield return Wait.Seconds(1.2f);
    }

    [Place]
    static IEnumerator<Wait> NewSeason(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 30, Prepare(0, 0, -1)));
        UIManager.Ins.Show(UIKey.UI_NewGoldPass);
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>In winter, with all that a buyer of the pass had left.</summary>
    [Place]
    static IEnumerator<Wait> NewSeasonWithRest(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 30, player =>
        {
            // Prepare only returns an action, which is called here at once. It has to come first,
            // because it sets GoldPassId to 6 and the next line replaces that with 3. Gold 0 means
            // that the pass is owned and no golden reward is taken.
            Prepare(0, 0, 0)(player);
            player.CurPlayerInfo.GoldPassId = 3;
            // The normal and the golden rewards of each of the first 40 tiers, one tier after the
            // other; a shorter list gives fewer.
            player.CurPlayerInfo.SeasonRest =
                [.. new GoldPassRewardConfig().list.Take(40).SelectMany(static tier => tier.normal_reward.Concat(tier.goldpass_reward))];
        }));
        // Stored before the box is shown, so that it is already there as the box opens.
        UIManager.Ins.Control<ClaimRewardControlA>(UIKey.UI_ClaimRewardA).PaidRest = ClaimRewardControlA.PayRest();
        UIManager.Ins.Show(UIKey.UI_NewGoldPass);
        yield return Wait.Seconds(0.8f);
    }

    [Place]
    static IEnumerator<Wait> SeasonGuide(Hand hand)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 4, player =>
        {
            Prepare(11, 0, -1)(player);
            // Prepare marks the guide as seen, so this must come after it, or the guide would
            // count as done.
            player.CurPlayerInfo.HaveGuideGoldPass = false;
        }));
        GoldPassGuideCtrl.Instance.CheckStart();
        GoldPassGuideCtrl.Instance.GOGuide();
        yield return Wait.Seconds(1);
        yield return hand.Film("guide", 1, 0.1f);
        yield return hand.Click(World.Find("btnGetReward")!);
        yield return Wait.Seconds(2);
        yield return hand.Film("reward", 1, 0.1f);
        yield return hand.Click(Row(1).free.btn);
        yield return Wait.Seconds(3);
    }

    /// <summary>
    /// Levels count from 1 and the list from 0, so Row(14) asks for index 13. The list must hold an
    /// object for that row at this moment.
    /// </summary>
    static ClaimRewardItemA Row(int level) => Page.Scroll.GetItemObjByIndex(level - 1)!.Need<ClaimRewardItemA>();

    /// <param name="gold">The stars of the last golden reward taken; without the pass less than 0.</param>
    static IEnumerator<Wait> Open(Hand hand, int stars, int free, int gold = -1)
    {
        yield return hand.Run(HomePlaces.Visit(hand, 30, Prepare(stars, free, gold)));
        UIManager.Ins.Show(UIKey.UI_ClaimRewardA);
        yield return Wait.Seconds(1.6f);
    }

    /// <summary>
    /// Nothing is written until the returned action runs, and the season's end is reckoned from
    /// that moment. The sign of gold decides about the pass: -1 gives no pass, ads left on and 0
    /// golden stars claimed, while 210 gives the pass, no ads and 210 claimed. Even 0 gives the
    /// pass. The guide is marked as seen, so that it doesn't come in between.
    /// </summary>
    static Action<PlayerInfoManager> Prepare(int stars, int free, int gold) => player =>
    {
        var record = player.CurPlayerInfo;
        (record.GoldPassId, record.GoldPassTime, record.GoldPassIndex) = (6, GameHelper.GetCurTimestamp() + 2_000_000, 1);
        (record.star, record.AlreadyFreeRewardStarCount, record.AlreadyClaimRewardStarCount) = (stars, free, Math.Max(0, gold));
        (record.IsGoldPass, record.CloseAds, record.HaveGuideGoldPass) = (gold >= 0, gold >= 0, true);
    };
}
