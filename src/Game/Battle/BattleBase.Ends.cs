/*
 * Ends a battle as won or lost and settles what follows. doWin and doLose do nothing while
 * hasBegun is false; otherwise they change the state and book the result with PlayerInfoManager.
 * doLose also reports and shows the defeat itself, while the course of a win is left to the
 * subclass's Win_Enter. DoAddEndScore then pays out score, stars and daily tasks, in an order that
 * matters because later steps clear what earlier ones read.
 */
namespace BrickVolley;

/// <summary>The end of a battle.</summary>
public abstract partial class BattleBase
{
    const int loadingStepFirstResult = 16;

    const string winLogo = "Logo_fx";
    const float winLogoTime = 3;

    public virtual void doWin()
    {
        // A field that is being built anew can't be won.
        if (!hasBegun)
            return;
        // Set before the state changes, so that code run by the change already finds the attempt
        // won.
        attempt.IsWon = true;
        fsm.ChangeState(BattleStates.Win);
        if (GivesStaminaBack && !GlobalValue.isUnlimitSpEnter)
            PlayerInfoManager.instance.SetSp(Player.Sp + 1);
        PlayerInfoManager.instance.addWinPlayerLevelScore();
    }

    protected virtual bool GivesStaminaBack => true;

    protected abstract IEnumerator<Wait> Win_Enter();

    public virtual void doLose()
    {
        if (!hasBegun)
            return;
        RecordFirstResult();
        AnalyticLevelEnd(G_level_result._lose);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE);
        fsm.ChangeState(BattleStates.Lose);
        ShowWhoCameThrough();
        PlayerInfoManager.instance.addLosePlayerLevelScore();
        GameSoundManager.instance.playSound("sound_game_fail");
    }

    void ShowWhoCameThrough()
    {
        const float blink = 0.12f;
        BattleCamera.Shake(0.3f, new(0.12f), vibrato: 40);
        // Row 0 lies one step past row 1, whose bricks set off the warning in Play_Enter.
        var units = LevelManager.Instance.GetCellUnitsByRowRange(0, 0);
        foreach (var unit in units)
            if (unit.Get<BrickBase>()?.Sp is { } picture)
                Tween.Run(0, 0.8f, blink, glow => picture.Glow = glow, picture).With(Ease.InOutSine).Loop(4, thereAndBack: true);
        // The tweens hold the pictures, not the list, so it can go back to the pool while they
        // still run.
        ListPool<CellUnit>.Add(units);
    }

    public void DoSurivalModeWin() => doWin();

    public virtual void DoSurivalModeLose() => doLose();

    protected void ShowWinLogo()
    {
        LogoEff = GameEffectManager.instance.PlayEffectGet(winLogo, default, winLogoTime);
        LogoEff?.Get<Animator>()?.SetTrigger("active");
    }

    /// <summary>The first battle that ends tells through which campaign the player came.</summary>
    protected void RecordFirstResult()
    {
        // The step is sent only if this very call recorded the campaign; once it is known from an
        // earlier call, nothing goes out.
        if (RecordCampaign())
            AnalyticsCtrl.Instance.G_loading_event(loadingStepFirstResult);
    }

    /// <summary>False when it was known already.</summary>
    public static bool RecordCampaign()
    {
        if (Player.Compaign != E_Compaign.None)
            return false;
        var players = PlayerInfoManager.instance;
        // Without a living SDK the player is booked as Normal, which settles the campaign too:
        // later calls return false.
        players.SetCompaign(SDKManager.Instance.Alive() ? (E_Compaign)SDKManager.Instance.AdsMgr.getCompaignType() : E_Compaign.Normal);
        if (Player.Compaign == E_Compaign.Purchase)
            GameStart.SetPurchaseCfg();
        // The coins depend on the level at the moment of recording: a player first recorded on
        // level 2 gets none.
        if (LevelManager.Instance.GetLevelNum() == 1 && players.GetUserCfg() is { } campaign)
            players.AddDiamond(campaign.initCoin);
        return true;
    }

    protected abstract string LevelType { get; }

    protected void AnalyticLevelStart() =>
        AnalyticsCtrl.Instance.G_level_start(LevelType, LevelManager.Instance.GetLevelNum(), GlobalValue.levelway);

    public void AnalyticLevelEnd(string result) =>
        AnalyticsCtrl.Instance.G_level_end(LevelType, LevelManager.Instance.GetLevelNum(), GlobalValue.levelway, result);

    /// <summary>After a win: score, stars, the player's progress, and the rest of the field goes brick by brick.</summary>
    public IEnumerator<Wait> DoAddEndScore()
    {
        var players = PlayerInfoManager.instance;
        // Bricks still standing are scored before the stars are taken; one with the value 5 adds
        // 50.
        ForEachBrick((_, unit) => AddScore(10 * getScoreStructByType(unit.UnitPrefabKey).value));
        var stars = GetStar();
        players.AddStar(stars);
        if (DataHelper.IsHalloweenEventOn())
            AddHalloweenTokens(stars);
        // Must run before ClearCurLevelEnterTimes below, since FirstPass is counted only while the
        // number of entries is exactly 1.
        CountForTheDay();
        players.CurSettingInfo.LastGameEndTime = GameHelper.GetCurTimestamp();
        // Tokens and end time both lie in CurSettingInfo, so this save comes after both.
        players.SaveSettingDataToDisk();
        PlayerLinks.PlayMedalRivals();
        // Winning an older level again moves nothing: with progress at 30, a win on level 12
        // leaves it at 30.
        if (Player.CurrentLevelNum == LevelManager.LevelNumberToLoad)
            players.CurrentLevePlusPlus();
        players.ClearCurLevelEnterTimes();
        foreach (var wait in LevelManager.Instance.DoAddEndScore())
            yield return wait;
        // Reached only when the caller has run the iterator through all the waits above.
        players.SaveDataToDisk(0.1f);
    }

    static void AddHalloweenTokens(int stars)
    {
        var collection = PlayerInfoManager.instance.CurSettingInfo.halloweenPlayerData!;
        // Stars serve as the index into the table, and halloweenPlayerData must exist whenever the
        // event is on.
        collection.tokenCount += ConstantConfig.HALLOWEEN_EVENT_WIN_NUM[stars];
        if (mEventsControl is { OpenRepeatedWin: true })
            collection.tokenCount += ConstantConfig.HALLOWEEN_EVENT_WIN_BONUS;
        AnalyticsCtrl.Instance.G_halloween_active_data(collection.tokenCount, DataHelper.GetCurrentDisplayLevelId());
    }

    void CountForTheDay()
    {
        var midnight = GameHelper.GetTomEarlyMorningTimeStamp();
        Count(EDailyActive.DestroyBrick, attempt.Kills);
        if (LevelManager.Instance.GetLevelConfig() is { IsHard: true })
            Count(EDailyActive.HardPass, 1);
        if (Player.CurLevelEnterTimes == 1)
            Count(EDailyActive.FirstPass, 1);

        void Count(EDailyActive task, int n) => PlayerInfoManager.instance.AddDailyActiveTar(task, midnight, n, false);
    }
}
