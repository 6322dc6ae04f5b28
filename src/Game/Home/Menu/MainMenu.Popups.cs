namespace BrickVolley;

/// <summary>
/// News and offers, one box after the other: a box that closes calls for the next step. After two of them the player
/// is left alone until the next visit.
/// </summary>
public sealed partial class MainMenu
{
    const int mostBoxes = 2;

    /// <summary>The step that comes next.</summary>
    int checkShowBoxIndex;

    internal int showBoxNum;

    /// <summary>Each opens a box or leaves it to the next step.</summary>
    Func<HomeStep>[] Steps =>
    [
        Part<UpdateNoticeHome>().Offer,
        Part<HalloweenHome>().Welcome,
        Part<HalloweenHome>().Reward,
        Part<SubscriptionHome>().Offer,
        Part<SeasonPassHome>().Offer,
        Part<RatingHome>().Offer,
        Part<SurvivalHome>().Offer,
        Part<PiggyBankHome>().Offer,
        Part<StarterPackHome>().Offer,
        Part<HalloweenPackHome>().Offer,
        Part<WeekPackHome>().Offer,
        Part<RemoveAdsHome>().Offer,
        Part<DailyChallengeHome>().Offer,
        Part<OneShotHome>().Offer,
        Part<CactusHome>().Offer,
        Part<LentBallsHome>().TakeBack,
        Part<RaceHome>().Offer,
        Part<MedalHome>().Offer,
    ];

    /// <summary>The next step was called for while the player still looked at a reward.</summary>
    bool waitsForReward;

    /// <summary>When the last reward has flown into its counter.</summary>
    double rewardsLand;

    static bool ShowsReward => Control<RewardControl>(UIKey.UI_Reward).RewardList is not null;

    void OnRewardClosed(EventArgsBase? args)
    {
        if (args is not TEventArgs<List<int>> { Data.Count: var numbers })
            return;
        // One after the other, a second each.
        rewardsLand = Clock.Now + 1 + numbers / 2;
        if (waitsForReward)
            GoOnLater();
        waitsForReward = false;
    }

    void GoOnLater()
    {
        CancelCalls(nameof(GoOn));
        CallLater(nameof(GoOn), (float)(rewardsLand - Clock.Now));
    }

    /// <summary>Unless the player has opened something meanwhile.</summary>
    void GoOn()
    {
        if (!UIManager.Ins.HasBox || ShowsReward)
            CheckShowBox();
    }

    public void CheckShowBox(EventArgsBase? args = null)
    {
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Gold_Guide))
            return;
        waitsForReward = ShowsReward;
        if (waitsForReward)
            return;
        if (Clock.Now < rewardsLand)
        {
            GoOnLater();
            return;
        }
        var steps = Steps;
        while (showBoxNum < mostBoxes && checkShowBoxIndex < steps.Length)
        {
            if (GoldPassGuideCtrl.Instance.CheckStart())
            {
                GoldPassGuideCtrl.Instance.GOGuide();
                return;
            }
            var result = steps[checkShowBoxIndex++]();
            if (result == HomeStep.Opened)
                showBoxNum++;
            if (result != HomeStep.Nothing)
                return;
        }
    }
}
