namespace BrickVolley;

/// <summary>
/// News and offers, one box after the other: a box that closes calls for the next step. After two of them the player
/// is left alone until the next visit, or until he comes back to the window.
/// </summary>
public sealed partial class MainMenu
{
    internal const int MostBoxes = 2;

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

    /// <summary>The next step was called for while a box was open.</summary>
    bool waitsForBox;

    /// <summary>When the last reward has flown into its counter.</summary>
    double rewardsLand;

    /// <summary>What the player has opened is never covered.</summary>
    static bool IsBusy => UIManager.Ins.HasBox || Control<RewardControl>(UIKey.UI_Reward).RewardList is not null;

    /// <summary>Nothing opens, flies or moves on.</summary>
    internal bool IsAtRest => !IsBusy && !Manager.ShowUpAni && Clock.Now >= rewardsLand;

    void OnRewardClosed(EventArgsBase? args)
    {
        // One after the other, a second each.
        if (args is TEventArgs<List<int>> { Data.Count: var numbers })
            rewardsLand = Clock.Now + 1 + numbers / 2;
    }

    void GoOnWhenFree()
    {
        // The box may have led to another page.
        if (!waitsForBox || IsBusy || !Node.Alive())
            return;
        waitsForBox = false;
        CheckShowBox();
    }

    void CallCheckShowBox() => CheckShowBox();

    public void CheckShowBox(EventArgsBase? args = null)
    {
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Gold_Guide))
            return;
        waitsForBox = IsBusy;
        if (waitsForBox)
            return;
        if (Clock.Now < rewardsLand)
        {
            CancelCalls(nameof(CallCheckShowBox));
            CallLater(nameof(CallCheckShowBox), (float)(rewardsLand - Clock.Now));
            return;
        }
        var steps = Steps;
        while (showBoxNum < MostBoxes && checkShowBoxIndex < steps.Length)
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
