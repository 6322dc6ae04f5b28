namespace BrickVolley;

/// <summary>
/// News and offers, one box after the other: a box that closes calls for the next step. After two of them the player
/// is left alone until the next visit.
/// </summary>
public sealed partial class MainMenu
{
    const int firstStep = -4;
    const int mostBoxes = 2;

    /// <summary>The step that comes next.</summary>
    int checkShowBoxIndex = firstStep;

    int showBoxNum;

    /// <summary>Each opens a box or leaves it to the next step. They begin with <see cref="firstStep"/>.</summary>
    Func<Step>[] Steps =>
    [
        UpdateNotice, HalloweenWelcome, HalloweenReward, SubscriptionReward, NewSeason, Rating, SurvivalOpening, PiggyBank,
        StarterPack, HalloweenPackOffer, WeekPackOffer, RemoveAds, DailyChallenge, Cactus, DailyShopBalls, RaceRank, MedalRank,
    ];

    /// <summary>What a step of the sequence has done.</summary>
    enum Step { Nothing, Opened, OpenedUncounted, End }

    public void CallCheckShowBox() => CheckShowBox();

    public void CheckShowBox(EventArgsBase? args = null)
    {
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_Gold_Guide))
            return;
        var steps = Steps;
        while (showBoxNum < mostBoxes && checkShowBoxIndex - firstStep < steps.Length)
        {
            if (GoldPassGuideCtrl.Instance.CheckStart())
            {
                GoldPassGuideCtrl.Instance.GOGuide();
                return;
            }
            var result = steps[checkShowBoxIndex++ - firstStep]();
            if (result == Step.Opened)
                showBoxNum++;
            if (result != Step.Nothing)
                return;
        }
    }

    /// <summary>The next step follows when there is no such box.</summary>
    static Step Open(string key, Step opened = Step.Opened) => UIManager.Ins.Show(key) ? opened : Step.Nothing;

    static Step OpenPack(string key, Step opened = Step.Opened) => OpenPack(key, G_pop_type._popup_show) ? opened : Step.Nothing;

    static Step UpdateNotice() => GlobalValue.needShowUpdateWebview && !Settings.ShowUpdateWebviewFlag
        && Player.CurrentLevelNum > 20 && Settings.LoginTimesCount > 1 ? Open(UIKey.UI_Update_Webview) : Step.Nothing;

    static Step HalloweenWelcome()
    {
        if (!DataHelper.CheckEventCanOpen_HalloWeenCollection())
            return Step.Nothing;
        var start = GameHelper.GetNowLocalTimestamp();
        var length = (DataHelper.GetHalloweenEndDate_DT() - GameHelper.GetNowLocalDateTime()).TotalSeconds;
        Settings.CreateHalloWeenEvent(start, start + length, DataHelper.GetHalloweenMaxTokenCount(), DataHelper.GetHalloweenMaxRewardLevelCount());
        var welcome = Open(UIKey.UI_HalloWeenWelcomePanel);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.HalloWeenEventStart);
        GlobalValue.specialOpenHalloweenReward = true;
        return welcome;
    }

    static Step HalloweenReward()
    {
        var isDue = GlobalValue.specialOpenHalloweenReward || DataHelper.IsHalloweenEventOn() && DataHelper.HaveRewardToGet_Halloween();
        GlobalValue.specialOpenHalloweenReward = false;
        return isDue ? Open(UIKey.UI_HalloWeenRewardPanel) : Step.Nothing;
    }

    Step SubscriptionReward()
    {
        if (!GameHelper.ActiveIsOpen || Player.CurrentLevelNum < GameSetting.mSubscribeUnlock)
            return Step.Nothing;
        var order = MainMenuControl.FindSubscription();
        if (Player.Subscibetype == 0)
            return SubscriptionOffer();
        if (Player.GotSubscribeReward)
        {
            showBoxNum++;
            if (Player.AwardSubOrderId == order)
                return SubscriptionOffer();
        }
        // The store's answer brings the goods.
        GlobalValue.requestSubInMain = true;
        SDKManager.Instance.PayMgr.GetOwnedProducts();
        return Step.OpenedUncounted;
    }

    /// <summary>Subscribers see it on the first visit of a day, others once a day after a win.</summary>
    Step SubscriptionOffer()
    {
        if (!(mControl!.isTodayFirst && MainMenuControl.HasSubscription))
        {
            if (Player.TodayGameNum != 0 || !Manager.ShowUpAni)
                return Step.Nothing;
            Player.TodayGameNum++;
            Manager.SaveDataToDisk(0.1f);
        }
        return Open(Manager.CurAbTestInfo.GetSubcribePanel());
    }

    Step NewSeason() => GameHelper.ActiveIsOpen && SeasonPass.ShowOpenBox ? Open(UIKey.UI_NewGoldPass) : Step.Nothing;

    static Step Rating() => Manager.ShowUpAni && !Player.Commented && GlobalValue.commentOpen && GameSetting.mCommentLvs.Contains(Player.CurrentLevelNum)
        ? Open(UIKey.UI_CommentStar, Step.OpenedUncounted)
        : Step.Nothing;

    static Step SurvivalOpening()
    {
        var isNew = GameHelper.IsNewSurvival();
        var unlock = isNew
            ? ConfigManager.Instance.Get<ChallengeConfig>()!.list[0].unlock_level_id
            : Math.Max(ConfigManager.Instance.Get<ChallengeAConfig>()!.list[0].unlockLv, 2);
        return Player.CurSurvivalLevelNum == 0 && Player.CurrentLevelNum >= unlock
            ? Open(isNew ? UIKey.UI_SurvivalOpenBox : UIKey.UI_SurvivalOpenBoxA)
            : Step.Nothing;
    }

    static Step PiggyBank()
    {
        if (Player.PigBankLv == -1 && Player.CurrentLevelNum >= GameSetting.mPigBankUnLockLV)
            return Open(UIKey.UI_PigBankOpen);
        if (!GlobalValue.needOpenPbBox)
            return Step.Nothing;
        GlobalValue.needOpenPbBox = false;
        return OpenPack(UIKey.UI_PigBankA);
    }

    Step StarterPack()
    {
        if (!GameHelper.ActiveIsOpen || Settings.NoviveTodayOpenTimes >= GameSetting.mNoviceOpenMaxTimes
            || GlobalValue.openedNoviceBox && Settings.LossTimeForNovice < 2 || !btn_novice.Node.Active)
            return Step.Nothing;
        Manager.SetNoviceTime(GameHelper.GetNowLocalTimestamp());
        GlobalValue.openedNoviceBox = true;
        Settings.NoviveTodayOpenTimes++;
        Log.Debug("NoviveTodayOpenTimes:" + Settings.NoviveTodayOpenTimes);
        if (Settings.LossTimeForNovice >= 2)
            Settings.LossTimeForNovice = 0;
        Manager.SaveSettingDataToDisk();
        return OpenPack(UIKey.UI_NoviceBox);
    }

    static Step HalloweenPackOffer()
    {
        if (!GameHelper.ActiveIsOpen || !HalloweenPack.IsValid() || Settings.HalloWeenTodayOpenTimes != 0)
            return Step.Nothing;
        Settings.HalloWeenTodayOpenTimes++;
        return OpenPack(UIKey.UI_HalloWeenPackBox);
    }

    static Step WeekPackOffer()
    {
        if (!GameHelper.ActiveIsOpen || !WeekPack.CheckShowWeekPack())
            return Step.Nothing;
        Settings.AutoShowWeekPack = false;
        Manager.SaveSettingDataToDisk();
        return OpenPack(UIKey.UI_WeekPack);
    }

    static Step RemoveAds() => GlobalValue.needShowRemoveADBox ? OpenPack(UIKey.UI_RemoveAdsBoxA, Step.OpenedUncounted) : Step.Nothing;

    /// <summary>The first time by itself, later when the day's goal is reached.</summary>
    Step DailyChallenge()
    {
        if (Now < Player.DailyActiveTime || Player.CurrentLevelNum < GameSetting.mDailyActiveUnlockLV)
            return Step.Nothing;
        if (!Player.DailyActiveFirstShowBoxed)
        {
            Player.DailyActiveFirstShowBoxed = true;
            Manager.SaveDataToDisk(0.1f);
        }
        else if (DailyActive.DailyActiveData is not { } today
            || !(Player.DailyActiveTarDatas[(int)today.dailyEventType]?.num >= today.goalNum))
            return Step.Nothing;
        AnalyticsCtrl.Instance.G_scene_home(G_scene_home_g_act._click_daily_active);
        GameSoundManager.instance.playSound("button");
        return Open(UIKey.UI_DailyActive);
    }

    Step Cactus()
    {
        if (!GameHelper.ActiveIsOpen || !_showLeftIcons.Contains(ELeftIconType.ELeftIconType_Cactus))
            return Step.Nothing;
        var cactus = Control<CactusBoxControl>(UIKey.UI_CactusBox);
        cactus.Init();
        return cactus.NeedGetReward() || cactus.myEventData is null or { EnterTimes: < 0 } ? Open(UIKey.UI_CactusBox) : Step.Nothing;
    }

    static Step DailyShopBalls()
    {
        RemoveDailyShopBalls();
        return Step.Nothing;
    }

    /// <summary>Balls lent by the daily shop go back.</summary>
    static void RemoveDailyShopBalls()
    {
        Player.MyBalls.RemoveAll(static ball => ball is { isDailyShopBall: true, time: > 0 });
        Manager.SaveDataToDisk(0.1f);
    }

    static Step RaceRank()
    {
        if (!GameHelper.ActiveIsOpen)
            return Step.End;
        if (Player.RaceRankInWeekDays is not { } days || Player.CurrentLevelNum < GameSetting.mRaceRankUnlockLV)
            return Step.Nothing;
        if (Settings.RaceEndTime == 0)
            return days.Contains(GameHelper.GetUtcToDayInWeek()) && Control<RaceRankStartControl>(UIKey.UI_RaceRankStart).firstSign
                ? Open(UIKey.UI_RaceRankStart)
                : Step.Nothing;
        if (IsRacing ? Player.ShowRaceRank != 0 : Player.ShowRaceRank > 1)
            return Step.Nothing;
        if (IsRacing)
            Player.ShowRaceRank = 1;
        else
            Player.RaceRankInWeekDays = [1, 2, 3];
        Manager.SaveDataToDisk(0.1f);
        return Open(UIKey.UI_RaceRank);
    }

    static Step MedalRank()
    {
        if (!GameHelper.ActiveIsOpen)
            return Step.End;
        if (!Control<MedalRankOpenControl>(UIKey.UI_MedalRankOpen).isOpened && Player.CurrentLevelNum >= GameSetting.mMedalUnlockLv
            && Settings.MedalRank == 1)
            return Open(UIKey.UI_MedalRankOpen);
        var isRunning = Settings.MedalRankEndTime > Now;
        if (Settings.MedalRank != (isRunning ? 2 : 3) && !Control<MedalRankControl>(UIKey.UI_MedalRank).HasReward())
            return Step.Nothing;
        Settings.MedalRank = isRunning ? 3 : 4;
        Manager.SaveSettingDataToDisk();
        return isRunning && UIManager.Ins.BoxIsOpened(UIKey.UI_MedalRank) ? Step.Opened : Open(UIKey.UI_MedalRank);
    }
}
