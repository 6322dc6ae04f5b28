namespace BrickVolley;

/// <summary>The balls leave one by one; the volley lasts until every one is home and the bricks have done their part.</summary>
public abstract partial class BattleBase
{
    /// <summary>Seconds after the first landing; then the others hurry up.</summary>
    const float untilSpeedUp = 3;

    const float speedUpSignTime = 1;

    /// <summary>Seconds after the first landing in which the last few balls may come home by themselves.</summary>
    const float untilRecallHint = 12;

    const int lastFewBalls = 3;

    /// <summary>Seconds between two looks for balls that wait somewhere.</summary>
    const float strayTime = 2;

    protected virtual void Wait_Enter()
    {
        _reStart = KilledBrick = isGuideWithDrawn = isUseWithdrawn = false;
        isFirstShootBall = true;
        mstep++;
        mRound++;
        hitBrickCount = OneShootKillBrickCount = 0;
        LevelManager.Instance.ClearDic();
        Remember();
        ForEachBrick(static (brick, unit) =>
        {
            unit.Node.Layer = Stage.BrickLayer;
            brick.DoWaitEnter();
        });
        isSetFallPos = hasHintedRecall = interRuptFire = recyle = shouldChangeToPlay = secondSpeedUpfinish = false;
        firsetFallPosTime = float.PositiveInfinity;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_RECYLE, new TEventArgs<int>(1));
        // For the rules of one-shot levels.
        Node.Send("OnShoot");
    }

    protected virtual void Wait_FixedUpdate()
    {
        if (isUseWithdrawn || IsPause || interRuptFire || shootBallCounter >= BallShootPosT.ChildCount)
            return;
        if (tC <= FireDura)
        {
            tC += Clock.FixedStep;
            return;
        }
        tC = 0;
        ShootNextBall();
    }

    void ShootNextBall()
    {
        var next = BallShootPosT[shootBallCounter++];
        next.Need<Ball>().ShootByDirection(fireV, BallSpeed);
        if (isFirstShootBall)
            next.Get<BallTrail>()?.ShowTrail();
        isFirstShootBall = false;
        if (shootBallCounter < BallCount)
            ShowBallsToShoot(BallCount - shootBallCounter);
        else
            BallConterTxt.Node.Active = StartBallEffectConainter.Active = false;
    }

    protected virtual void Wait_Update()
    {
        if (IsPause)
            return;
        if (shouldChangeToPlay && WaitStatusWaitCounter == 0)
        {
            fsm.ChangeState(BattleStates.Fall);
            return;
        }
        if (!secondSpeedUpfinish && Clock.Now > firsetFallPosTime + untilSpeedUp)
            HurryUp();
        if (!hasHintedRecall && Clock.Now > firsetFallPosTime + untilRecallHint && BallCount - fallBallCounter <= lastFewBalls)
            HintRecall();
        waitTimeCounter += Clock.Delta;
        if (waitTimeCounter < strayTime)
            return;
        waitTimeCounter = 0;
        SendWaitingBallsHome();
    }

    void HurryUp()
    {
        secondSpeedUpfinish = true;
        foreach (var one in BallShootPosT.Children)
            one.Need<Ball>().SetSpeedUp(BallSpeed * 2);
        HideSpeedUp();
        SpeedUp.Active = true;
        CallLater(nameof(HideSpeedUp), speedUpSignTime);
    }

    /// <summary>A ball or two can fly on and on; new players don't know yet that they may call them home.</summary>
    void HintRecall()
    {
        hasHintedRecall = true;
        if (LevelManager.Instance.GetLevelNum() < firstLevelWithoutLessons)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE);
    }

    void HideSpeedUp() => SpeedUp.Active = false;

    protected virtual void Wait_Exit()
    {
        UnKillBrickRound = KilledBrick ? 0 : UnKillBrickRound + 1;
        FxLockCount = 0;
        szfirstHitPointList += $"{(szfirstHitPointList == "" ? "" : "|")}{fistHitPoint.X},{fistHitPoint.Y}";
        if (ShouldTeachUndo())
        {
            // The undo button stays until the player has pressed it.
            isGuideWithDrawn = true;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Guide_WithDrawn);
            return;
        }
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_SHOW_BASIC);
        HideSpeedUp();
        ForEachBrick(static (brick, _) => brick.DoEndWaitStatus());
        scoreCounter = 0;
    }

    /// <summary>Once in a player's life, after a volley that went really badly: most balls met nothing at all.</summary>
    bool ShouldTeachUndo() =>
        hitBrickCount * 4 < BallCount && !Player.WithDrawnGuide && !Player.Withdrawned && !isUseWithdrawn && !recyle
        && fsm.NextState == BattleStates.Fall
        && LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && LevelManager.Instance.GetLevelNum() <= firstLevelWithoutLessons;

    /// <summary>The balls lie where the next volley starts.</summary>
    protected void refreshBall()
    {
        shootBallCounter = fallBallCounter = 0;
        startPos = fallPos;
        ShowStartMark();
    }

    void ShowStartMark()
    {
        PlaceMark(BallConterTxt, startPos);
        BallConterTxt.Node.Active = StartBallEffectConainter.Active = true;
        BallFallConterTxt.Node.Active = EndBallEffectConainter.Active = false;
        ShowBallsToShoot(BallCount);
    }

    /// <summary>The number stands beside the balls, and inside the field.</summary>
    static void PlaceMark(WorldText counter, Vector2 at)
    {
        const float beside = 0.35f, room = 1.2f;
        var isAtRight = at.X + room > LevelManager.Instance.BattleRect.ToRect().Max.X;
        counter.Node.Parent!.Position = at;
        counter.Node.LocalPosition = new(isAtRight ? -beside : beside, 0);
        counter.Align = isAtRight ? Align.Right : Align.Left;
    }
}
