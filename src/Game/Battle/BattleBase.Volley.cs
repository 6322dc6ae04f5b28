namespace BrickVolley;

/// <summary>The balls leave one by one; the volley lasts until every one is home and the bricks have done their part.</summary>
public abstract partial class BattleBase
{
    /// <summary>Seconds of waiting; then the late balls hurry up.</summary>
    const float untilSpeedUp = 3;

    const float speedUpSignTime = 1;

    /// <summary>Seconds in which the last few balls, or the first one, may come home by themselves.</summary>
    const float untilRecallHint = 12;

    /// <summary>The same for more of them: from a closed room they may never come.</summary>
    const float untilSureHint = 24;

    /// <summary>
    /// A ball between portals and cannons may fly for ever, and not everybody thinks of the recall. So late balls are called
    /// home when no brick has lost anything for so long.
    /// </summary>
    const float untilRecall = 50;

    /// <summary>Some bricks heal, and can be hit for ever.</summary>
    const float longestWait = 300;

    const int lastFewBalls = 3;

    /// <summary>Seconds between two looks for balls that wait somewhere.</summary>
    const float strayTime = 2;

    /// <summary>The first volley leaves, maybe with a ball that was only lent.</summary>
    protected virtual void CountLentBall() { }

    protected virtual void Wait_Enter()
    {
        // Bricks that a prop took while the player aimed count for the factor on points too.
        volley = new() { Before = standing.Copy(), Direction = turn.Aim ?? Vector2.UnitY, Scored = volley.Scored };
        turn.Aim = null;
        volley.TurnBefore = turn with { };
        if (attempt.Shots++ == 0 && !LevelManager.IsTest)
            CountLentBall();
        standing.Round++;
        LevelManager.Instance.ClearDic();
        LevelManager.Instance.CopyUnitContent();
        ForEachBrick(static (brick, _) => brick.DoWaitEnter());
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_RECYLE, new TEventArgs<int>(1));
        // For the rules of one-shot levels.
        Node.Send("OnShoot");
    }

    protected virtual void Wait_FixedUpdate()
    {
        if (volley.IsUndone || IsPause || volley.IsCutShort || volley.Shot >= BallShootPosT.ChildCount)
            return;
        if (volley.SinceLastBall <= FireDura)
        {
            volley.SinceLastBall += Clock.FixedStep;
            return;
        }
        volley.SinceLastBall = 0;
        ShootNextBall();
    }

    void ShootNextBall()
    {
        GameSoundManager.instance.playSoundByLock("sound_ball_shoot", 0.12f);
        if (volley.Shot == 0)
            BallShootPosT[0].Get<BallTrail>()?.ShowTrail();
        var next = BallShootPosT[volley.Shot++];
        next.Need<Ball>().ShootByDirection(volley.Direction, BallSpeed);
        if (volley.Shot < standing.Balls)
        {
            ShowBallsToShoot(standing.Balls - volley.Shot);
            return;
        }
        volley.SinceAllLeft = 0;
        BallConterTxt.Node.Active = StartBallEffectConainter.Active = false;
    }

    protected virtual void Wait_Update()
    {
        if (IsPause)
            return;
        if (volley.IsOver && standing.Holds == 0)
        {
            fsm.ChangeState(BattleStates.Fall);
            return;
        }
        volley.SinceLanding += Clock.Delta;
        volley.SinceAllLeft += Clock.Delta;
        volley.SinceHarm += Clock.Delta;
        if (!volley.IsCutShort && !volley.HasSpedUp && volley.Lateness > untilSpeedUp)
            HurryUp();
        var untilHint = volley.Home == 0 || standing.Balls - volley.Home <= lastFewBalls ? untilRecallHint : untilSureHint;
        if (!volley.HasHintedRecall && volley.Lateness > untilHint)
            HintRecall();
        if (!volley.IsCutShort && (MathF.Min(volley.Lateness, volley.SinceHarm) > untilRecall || volley.Lateness > longestWait))
            ReycleAllBalls(true, 0.2f);
        volley.SinceStrayBalls += Clock.Delta;
        if (volley.SinceStrayBalls < strayTime)
            return;
        volley.SinceStrayBalls = 0;
        if (volley.Landing is not null)
            SendWaitingBallsHome();
        if (volley.HasSpedUp)
            NudgeIdleBalls();
    }

    /// <summary>A brick loses hit points.</summary>
    public void NoteHarm() => volley.SinceHarm = 0;

    /// <summary>Flying nearly level from wall to wall, late balls may meet nothing for minutes.</summary>
    void NudgeIdleBalls()
    {
        if (volley.Hits == volley.HitsBefore)
            foreach (var one in BallShootPosT.Children)
                if (one.Need<Ball>() is { CurState: Ball.BallState.Fly } ball)
                    ball.ChangeToAddForceAndBack();
        volley.HitsBefore = volley.Hits;
    }

    void HurryUp()
    {
        volley.HasSpedUp = true;
        foreach (var one in BallShootPosT.Children)
            one.Need<Ball>().SetSpeedUp(BallSpeed * 2);
        SpeedUp.Active = true;
        CallLater(nameof(HideSpeedUp), speedUpSignTime);
    }

    /// <summary>Some balls can fly on and on; the player may call them home.</summary>
    void HintRecall()
    {
        volley.HasHintedRecall = true;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE);
    }

    void HideSpeedUp() => SpeedUp.Active = false;

    protected virtual void Wait_Exit()
    {
        attempt.FxLocks = 0;
        if (volley.IsUndone)
        {
            EndVolleyScreens();
            return;
        }
        standing.VainShots = volley.HasKilled ? 0 : standing.VainShots + 1;
        standing.FirstHits += $"{(standing.FirstHits == "" ? "" : "|")}{fistHitPoint.X},{fistHitPoint.Y}";
        if (ShouldTeachUndo())
        {
            // The undo button stays until the player has pressed it.
            volley.TeachesUndo = true;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Guide_WithDrawn);
            return;
        }
        EndVolleyScreens();
        ForEachBrick(static (brick, _) => brick.DoEndWaitStatus());
    }

    void EndVolleyScreens()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_BASIC);
        HideSpeedUp();
        volley.Scored = 0;
    }

    /// <summary>Once in a player's life: after a volley that hit nothing, a first one that broke nothing, or that of a certain level.</summary>
    bool ShouldTeachUndo()
    {
        var level = LevelManager.Instance.GetLevelNum();
        return !LevelManager.IsTest && !Player.WithDrawnGuide && !Player.Withdrawned && !volley.IsRecalled && CanUndo && fsm.NextState == BattleStates.Fall
            && LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && level <= firstLevelWithoutLessons
            && (volley.Hits == 0 || standing.Round == 1 && (attempt.Kills == 0 || level == levelThatTeachesUndo));
    }

    /// <summary>The balls lie where the next volley starts.</summary>
    protected void refreshBall()
    {
        standing.Start = fallPos;
        // When none has landed, they still wait.
        SendWaitingBallsHome();
        ShowStartMark();
    }

    void ShowStartMark()
    {
        PlaceMark(BallConterTxt, standing.Start);
        BallConterTxt.Node.Active = StartBallEffectConainter.Active = true;
        BallFallConterTxt.Node.Active = EndBallEffectConainter.Active = false;
        ShowBallsToShoot(standing.Balls);
    }

    /// <summary>The number stands beside the balls, and inside the field.</summary>
    /// <param name="above">Out of the way of balls that still roll there.</param>
    static void PlaceMark(WorldText counter, Vector2 at, float above = 0)
    {
        const float beside = 0.35f, room = 1.2f;
        var isAtRight = at.X + room > LevelManager.Instance.BattleRect.ToRect().Max.X;
        counter.Node.Parent!.Position = at;
        counter.Node.LocalPosition = new(isAtRight ? -beside : beside, above);
        counter.Align = isAtRight ? Align.Right : Align.Left;
    }
}
