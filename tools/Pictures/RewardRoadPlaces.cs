/*
 * Brings the game to the screen of level rewards in a chosen state, for still pictures and short
 * films. Each place goes through Open, which visits the home screen at a given level, sets how far
 * rewards have been claimed, shows the box and waits for its panel. Panel and Claimable search the
 * world anew at each use, so they work only after Open has run.
 */
namespace BrickVolley.Pictures;

/// <summary>The road of rewards for levels.</summary>
static class RewardRoadPlaces
{
    static LevelRewardPanel Panel => World.Find<LevelRewardPanel>()!;

    [Place]
    static IEnumerator<Wait> RewardRoad(Hand hand) => Open(hand, 47, 40);

    [Place]
    static IEnumerator<Wait> RewardRoadStart(Hand hand) => Open(hand, 2, 0);

    /// <summary>Along the sea.</summary>
    [Place]
    static IEnumerator<Wait> RewardRoadBeach(Hand hand) => Open(hand, 152, 140);

    /// <summary>Several rewards wait.</summary>
    [Place]
    static IEnumerator<Wait> RewardRoadWaiting(Hand hand) => Open(hand, 130, 80);

    [Place]
    static IEnumerator<Wait> RewardRoadEnd(Hand hand) => Open(hand, GameSetting.MaxLevelCount + 1, GameSetting.MaxLevelCount);

    /// <summary>The road as it opens, and a claim.</summary>
    [Place]
    static IEnumerator<Wait> RewardRoadFilm(Hand hand)
    {
        // With a wait of 0 the film starts as soon as the panel exists and catches the opening,
        // which the default 2 seconds would let pass.
        yield return hand.Run(Open(hand, 47, 10, 0));
        yield return hand.Film("road_opens", 9, 0.2f);
        yield return hand.Click(Claimable.RewardCanGet.Node);
        yield return hand.Film("road_claim", 20, 0.12f);
    }

    /// <summary>A tap on what can't be had yet.</summary>
    [Place]
    static IEnumerator<Wait> RewardRoadTip(Hand hand)
    {
        yield return hand.Run(Open(hand, 47, 40));
        // Level 60 lies beyond both the player's 47 and the claimed 40. First throws if no item
        // bears that text.
        yield return hand.Click(Panel.Node.GetAllBelow<LevelRewardItem>().First(item => item.LevelTxt.Text == "60").RewardBtn.Node);
        yield return Wait.Seconds(0.5f);
    }

    /// <summary>The beginning of each zone.</summary>
    [Place]
    static IEnumerator<Wait> RewardRoadZones(Hand hand)
    {
        yield return hand.Run(Open(hand, 999, 990));
        var zone = 0;
        // Index comes before Reverse, so each item keeps its true place in the list, which ToIndex
        // needs, while the walk runs from the end and numbers the pictures zone01, zone02 and so
        // on.
        foreach (var stop in UIManager.Ins.Control<LevelRewardControl>(UIKey.UI_LevelReward).reversLevelRewardList.Index().Reverse())
            if (stop.Item.type == LevelRewardControl.Theme)
            {
                Panel.Lrsv.ToIndex(stop.Index, 0);
                yield return Wait.Seconds(0.3f);
                yield return hand.Film($"zone{++zone:D2}", 1, 0);
            }
    }

    static LevelRewardItem Claimable => Panel.Node.GetAllBelow<LevelRewardItem>().First(static item => item.RewardCanGet.Node.Active);

    static IEnumerator<Wait> Open(Hand hand, int level, int claimed, float wait = 2)
    {
        yield return hand.Run(HomePlaces.Visit(hand, level, player => player.CurPlayerInfo.AlreatyGetReardLevelNum = claimed));
        UIManager.Ins.Show(UIKey.UI_LevelReward, destroyOther: false);
        // Panel doesn't check for null, so nothing may touch it before this wait is over.
        yield return Wait.Until(static () => World.Find<LevelRewardPanel>() is not null);
        yield return Wait.Seconds(wait);
    }
}
