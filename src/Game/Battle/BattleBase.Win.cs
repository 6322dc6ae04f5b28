namespace BrickVolley;

/// <summary>
/// A win. <see cref="BookWin"/> counts and pays it in the moment in which it is certain; then the screen around the field
/// celebrates: it hears of the win, and runs <see cref="DoAddEndScore"/> before it shows the result.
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
        if (isEmpty || attempt.Targets.TrueForAll(target => Missing(target.type, target.number) <= 0))
            doWin();
    }

    public virtual void doWin()
    {
        // A field that is being built anew can't be won.
        if (!hasBegun)
            return;
        attempt.IsWon = true;
        IsPause = false;
        fsm.ChangeState(BattleStates.Win);
        BookWin();
    }

    /// <summary>
    /// From now on the player has won and has what that brings. Screens only show it: whatever happens to them, or to the
    /// program, changes nothing.
    /// </summary>
    public void BookWin()
    {
        if (attempt.IsBooked || LevelManager.IsTest)
            return;
        attempt.IsBooked = true;
        // The clock may have leapt since the battle began.
        Player.Deeds++;
        if (GivesStaminaBack && !GlobalValue.isUnlimitSpEnter)
            PlayerInfoManager.instance.GiveSpBack();
        PlayerInfoManager.instance.addWinPlayerLevelScore();
        CountAndPay();
        PlayerInfoManager.instance.SaveData();
    }

    /// <summary>What a win means in this mode.</summary>
    protected abstract void CountAndPay();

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
        ShowWinLogo();
        // Where nothing is left, the picture itself says goodbye.
        if (AllBrickCount() == 0)
            World.Find<PictureWink>()?.Begin(attempt.LastRemoved);
        yield return Wait.Seconds(0.2f);
    }

    protected void ShowWinLogo()
    {
        LogoEff = GameEffectManager.instance.PlayEffectGet(winLogo, default, winLogoTime);
        LogoEff?.Get<Animator>()?.SetTrigger("active");
    }

    /// <summary>The rest of the field goes brick by brick. Its points are counted already.</summary>
    public IEnumerator<Wait> DoAddEndScore() => LevelManager.Instance.DoAddEndScore();

    /// <summary>Whatever still stands pays ten times its points.</summary>
    protected void AddPointsOfTheRest()
    {
        ForEachBrick((brick, unit) => standing.Score += brick.isDie ? 0 : 10 * getScoreStructByType(unit.UnitPrefabKey).value);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }
}
