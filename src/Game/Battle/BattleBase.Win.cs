namespace BrickVolley;

/// <summary>
/// A win, from the last target to the player's progress. In between, the screen around the field celebrates: it hears
/// of the win, and runs <see cref="DoAddEndScore"/> before it shows the result.
/// </summary>
public abstract partial class BattleBase
{
    const string winLogo = "Logo_fx";
    const float winLogoTime = 3;

    /// <summary>Until a maker is back at the drawing board.</summary>
    const float testEndTime = 1.8f;

    protected virtual bool WinsByTargets => true;

    protected virtual bool GivesStaminaBack => true;

    /// <summary>After whatever may have met a target.</summary>
    protected void checkWin()
    {
        if (attempt.IsWon || !WinsByTargets)
            return;
        var isEmpty = AllBrickCount() == 0;
        if (attempt.Targets.TrueForAll(static target => target.type == WinConditonType.None))
        {
            Log.Error("ALl Win Condition Is None");
            if (isEmpty)
                doWin();
            return;
        }
        if (isEmpty || attempt.Targets.TrueForAll(IsMet))
            doWin();
    }

    bool IsMet(WinStruct target) => target.type switch
    {
        WinConditonType.AllBrick => LeftBrickCount() <= 0,
        WinConditonType.Chocolate => LefthocolateBrickCount() <= 0,
        WinConditonType.Virus => LeftVirusCount() <= 0,
        _ => GetCollectCount(target.type) >= target.number,
    };

    public virtual void doWin()
    {
        // A field that is being built anew can't be won.
        if (!hasBegun)
            return;
        attempt.IsWon = true;
        IsPause = false;
        fsm.ChangeState(BattleStates.Win);
        if (LevelManager.IsTest)
            return;
        if (GivesStaminaBack && !GlobalValue.isUnlimitSpEnter)
            PlayerInfoManager.instance.GiveSpBack();
        PlayerInfoManager.instance.addWinPlayerLevelScore();
    }

    /// <summary>For bricks that decide a survival level themselves.</summary>
    public void DoSurivalModeWin() => doWin();

    protected virtual IEnumerator<Wait> Win_Enter()
    {
        ReycleAllBalls(false, 0.02f);
        if (LevelManager.IsTest)
        {
            Log.Info($"Level {LevelManager.LevelNumberToLoad}: test won with volley {mRound}");
            ShowWinLogo();
            GameSoundManager.instance.playSound("sound_game_win");
            yield return Wait.Seconds(testEndTime);
            QuitBattle();
            yield break;
        }
        foreach (var wait in Celebrate())
            yield return wait;
        AnalyticLevelEnd(G_level_result._success);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_WIN);
        recycleWarning();
        GameSoundManager.instance.playSound("sound_game_win");
        yield return Wait.FrameEnd;
    }

    protected virtual IEnumerable<Wait> Celebrate()
    {
        RecordFirstResult();
        CountGoodShot();
        // Where nothing is left, the picture itself says goodbye.
        if (AllBrickCount() > 0 || World.Find<PictureWink>()?.Begin(attempt.LastRemoved) != true)
            ShowWinLogo();
        yield return Wait.Seconds(0.2f);
    }

    protected void ShowWinLogo()
    {
        LogoEff = GameEffectManager.instance.PlayEffectGet(winLogo, default, winLogoTime);
        LogoEff?.Get<Animator>()?.SetTrigger("active");
    }

    /// <summary>After a win: score, stars, the player's progress, and the rest of the field goes brick by brick.</summary>
    public IEnumerator<Wait> DoAddEndScore()
    {
        var players = PlayerInfoManager.instance;
        AddScore(PointsOfTheRest());
        var stars = GetStar();
        players.AddStar(stars);
        DataHelper.AddHalloweenTokens(stars);
        CountForTheDay();
        players.CurSettingInfo.LastGameEndTime = GameHelper.GetCurTimestamp();
        players.SaveSettingDataToDisk();
        MedalRankRobotMgr.Ins.CheckGameRobot();
        if (Player.CurrentLevelNum == LevelManager.LevelNumberToLoad)
            players.CurrentLevePlusPlus();
        players.ClearCurLevelEnterTimes();
        foreach (var wait in LevelManager.Instance.DoAddEndScore())
            yield return wait;
        players.SaveDataToDisk(0.1f);
    }

    /// <summary>Whatever still stands pays ten times its points.</summary>
    int PointsOfTheRest()
    {
        var points = 0;
        ForEachBrick((_, unit) => points += 10 * getScoreStructByType(unit.UnitPrefabKey).value);
        return points;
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
