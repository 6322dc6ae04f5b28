namespace BrickVolley;

/// <summary>From the built level to the first aim; retry, next level, pause.</summary>
public abstract partial class BattleBase
{
    /// <summary>Ready-made balls, so that the first volleys don't have to make them.</summary>
    const int ballsInPool = 50;

    /// <summary>Takes the place of the player's own ball in this level, however often it is tried.</summary>
    BallType? lentBall;

    /// <summary>From <see cref="Begin"/> until the field is built anew.</summary>
    bool hasBegun;

    protected static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>The controller of the events, which know of winning streaks.</summary>
    protected static EventsControl? mEventsControl => UIManager.Ins.GetUIControl(UIKey.UI_Events) as EventsControl;

    protected static BattleTopControl? battlepageControl => UIManager.Ins.GetUIControl(UIKey.UI_BattleTop) as BattleTopControl;

    /// <summary>What the scene shows for this kind of level, when the battle's component is created.</summary>
    protected virtual void SetUpScene() { }

    /// <summary>Opens the screen around the field.</summary>
    protected abstract void EnterLevel();

    /// <summary>What a try takes from the player, and counts. A level that can't be built costs nothing.</summary>
    protected abstract void CountTry();

    /// <summary>Whether the player may try again, and what that costs.</summary>
    protected abstract bool PayForRetry();

    /// <summary>Starts the battle once the field stands.</summary>
    public virtual void Begin()
    {
        Log.Debug("begin");
        AnalyticLevelStart();
        hasBegun = true;
        (attempt, volley, turn) = (new(), new(), new());
        // A mode without balls of its own for a round lets the player keep those of the last try.
        standing = new() { RoundBalls = standing.RoundBalls };
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_GameCoin);
        ClearLineFx.Active = false;
        ClearLineFx.LocalScale = new(1, LevelManager.Instance.mScaleV1.Y);
        fsm.ChangeState(BattleStates.Init);
        curShootBallInfo = new();
        Player.DailyActiveChangeValue = new bool[7];
        if (!LevelManager.IsTest)
            CountTry();
        EnterLevel();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_START);
    }

    /// <summary>The screen around the field leads on to the first aim, once it has shown what it has to.</summary>
    protected virtual IEnumerator<Wait> Init_Enter()
    {
        Log.Debug("init enter");
        Counter++;
        recycleWarning();
        warningfx.Active = false;
        var level = LevelManager.Instance.GetLevelConfig()!;
        SetTargets(level);
        CheckEventData();
        CountBalls(level);
        ShowNextBall(level);
        standing.Start = BallShootPosT.Position;
        ShowStartMark();
        attempt.Bricks = LeftBrickCount();
        calutateMaxHpByBricktype();
        FillPools();
        yield return Wait.FrameEnd;
        InitBalls(standing.Balls, posOffset, scale);
        ShowIdleEffects();
    }

    /// <summary>Plays the level again; false when it is won or stamina is lacking.</summary>
    public bool Restart()
    {
        if (attempt.IsWon || attempt.IsBooked || !hasBegun || !LevelManager.IsTest && !PayForRetry())
            return false;
        IsPause = false;
        ChangeToUnInit();
        TaskletHandler.instance.StopAllTasklet();
        StopRoutines();
        BuildAgain();
        return true;
    }

    public void NextLevel()
    {
        if (!hasBegun)
            return;
        LevelManager.Entry = LevelManager.Entry with { Number = LevelManager.LevelNumberToLoad + 1 };
        lentBall = null;
        BuildAgain();
    }

    void BuildAgain()
    {
        hasBegun = false;
        Run(Build());

        IEnumerator<Wait> Build()
        {
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_RecyleRemovedBrick);
            ResetBalls();
            ObjPoolManager.ClearAir();
            // There is nothing to count until the field stands.
            BallConterTxt.Node.Active = BallFallConterTxt.Node.Active = false;
            foreach (var wait in LevelManager.Instance.CreateGridAndLevel())
                yield return wait;
            LevelManager.Instance.ClearDic();
            yield return Wait.FrameEnd;
            Begin();
        }
    }

    public void QuitBattle()
    {
        IsPause = false;
        LevelManager.Instance.QuitBattle();
    }

    public bool IsPause
    {
        get => _isPause;
        set
        {
            _isPause = value;
            // Not only the balls: rows that fall, water that rises, whatever is on its way.
            World.Scene.StandsStill = TaskletHandler.StandsStill = ObjPoolManager.StandsStill = value;
        }
    }

    void SetTargets(LevelConfigStruct level)
    {
        for (var i = 0; i < attempt.Targets.Count; i++)
            attempt.Targets[i] = i < level.TargetTypes.Length
                ? new(level.TargetTypes[i], level.TargetNumbers[i])
                : new(WinConditonType.None, 0);
        attempt.Stars = [.. level.StarScore];
    }

    /// <summary>A winning streak brings more balls, and later a longer aim line.</summary>
    void CheckEventData()
    {
        var tier = GlobalValue.curEventSign != E_EventSign.OneShot && mEventsControl is { OpenRepeatedWin: true } events
            // Only on the road it is at stake.
            ? events.GetRepeatWinLv(LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL ? events.TempRepeatedWinCount : events.RepeatedWinCount)
            : 0;
        EventAddBall = tier > 1 ? ConstantConfig.WIN_REPEATEDLY_BALL : 0;
        if (tier != 2)
            Player.mEventAddAim = tier > 2 ? 1 : 0;
    }

    void CountBalls(LevelConfigStruct level)
    {
        if (LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && !LevelManager.IsTest)
        {
            standing.RoundBalls = Player.RoundAddBallNum + PlayerInfoManager.instance.CurSettingInfo.GetAdd5Ball();
            Player.RoundAddBallNum = 0;
        }
        curBallType = lentBall ?? Player.CurBall.ballType;
        var skin = DataHelper.GetBallVOByType(curBallType);
        BallAimExtraNum = skin?.exAimNum ?? 0;
        standing.Balls = level.InitBallCount + standing.RoundBalls + Player.AddBallNum + EventAddBall + (skin?.exBallNum ?? 0);
        // Its maker tries the level as it is drawn.
        if (LevelManager.IsTest)
            (standing.Balls, standing.RoundBalls) = (level.InitBallCount, 0);
    }

    /// <summary>A level may have balls of its own size and speed.</summary>
    void ShowNextBall(LevelConfigStruct level)
    {
        CurShootBallTmp = BallManager.Instance.getBallStruct(curBallType);
        curShootBall?.Destroy();
        curShootBall = CurShootBallTmp.Copy(CurBallContainer);
        posOffset = default;
        scale = level.BallSize > 0 ? level.BallSize / 100f : 1;
        curShootBall.Zoom = aimlineController.VisualBall.Zoom = scale;
        BallSpeed = level.BallSpeed > 0 ? MathF.Floor(level.BallSpeed / 100f * BaseBallSpeed) : BaseBallSpeed;
    }

    void FillPools()
    {
        var pools = ObjPoolManager.Instance;
        if (AddWhiteBall.Alive() && !pools.ContainPool(AddWhiteBall.Need<PoolAble>().ObjTypeInPool))
            pools.AllocateAPool(AddWhiteBall, 10, 100);
        if (Counter != 1 || pools.ContainPool(CurShootBallTmp!.Need<PoolAble>().ObjTypeInPool))
            return;
        pools.AllocateAPool(CurShootBallTmp!, 10, 100);
        pools.QuietIncreae(CurShootBallTmp!, ballsInPool, 0.05f);
    }
}
