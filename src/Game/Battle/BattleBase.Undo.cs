namespace BrickVolley;

/// <summary>Undo, revive, and the pause while a prop's deaths play out.</summary>
public abstract partial class BattleBase
{
    const float undoTime = 0.5f;

    int lastBallCount;
    int lastRoundAddBall;
    bool lastCanUseDoubleBall;

    /// <summary>Everything that an undo brings back.</summary>
    void Remember()
    {
        LastScore = score;
        lastAddGold = mAddGoldWithBrick;
        lastPos = startPos;
        lastCollectDic = new(collectDic);
        (lastBallCount, lastRoundAddBall, lastCanUseDoubleBall) = (BallCount, RoundAddBall, canUseDoubleBall);
        LevelManager.Instance.CopyUnitContent();
    }

    /// <summary>Takes the volley back.</summary>
    public virtual void Undo()
    {
        Log.Debug("BattleManager Undo");
        if (isWin || isUseWithdrawn || mstep == 0 || !hasBegun)
            return;
        isUseWithdrawn = true;
        Run(WhenRowsRest());

        IEnumerator<Wait> WhenRowsRest()
        {
            if (CurBattleState == BattleStates.Fall && fsm.IsChanging)
                yield return Wait.Until(() => !fsm.IsChanging);
            if (!isWin)
                TakeBack();
        }
    }

    void TakeBack()
    {
        // In a lesson the player may have got as far as the next aim.
        if (CurBattleState is not (BattleStates.Wait or BattleStates.Fall))
            ChangeToUnInit();
        AddGoldWithBrick = lastAddGold;
        Player.Withdrawned = true;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        mRound--;
        mWithDrawnCount++;
        isSetFallPos = true;
        isKillChocolate = shouldChangeToPlay = false;
        score = LastScore;
        fallPos = lastPos;
        AddBallCount = 0;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_RecyleRemovedBrick);
        RestoreBalls();
        ShowHomeMark();
        ReycleAllBalls(false, 0.2f);
        collectDic = new(lastCollectDic);
        willCollectDic.Clear();
        WaitCounterPlusThenMinus(undoTime + 0.01f);
        // What is still on its way belongs to the volley that never was.
        TaskletHandler.instance.StopAllTasklet();
        LevelManager.Instance.DoCancle();
        Run(DelyBackToPlay(undoTime));
    }

    /// <summary>When the rows have fallen, picked up balls have joined and those of one round have left.</summary>
    void RestoreBalls()
    {
        if (BallCount > lastBallCount)
            RecycleFirstBalls(BallCount - lastBallCount);
        else
            InitBalls(lastBallCount - BallCount, BallShootPosT[0].LocalPosition, scale);
        (BallCount, RoundAddBall, canUseDoubleBall) = (lastBallCount, lastRoundAddBall, lastCanUseDoubleBall);
    }

    IEnumerator<Wait> DelyBackToPlay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        refreshBall();
        doFinishNpcTurn();
    }

    /// <summary>After a loss: the rows go up again and the player aims.</summary>
    public void MoveUp(int lines)
    {
        if (lines <= 0 || CurBattleState != BattleStates.Lose)
            return;
        LevelManager.Instance.DoMoveUp(lines);
        ForEachBrick(static (brick, _) => brick.DoRelifeMoveUp());
        fsm.ChangeState(BattleStates.Play);
    }

    protected virtual void Lock_Update()
    {
        if (FxLockCount > 0 && IsSomethingDyingByProp())
            return;
        FxLockCount = 0;
        fsm.ChangeState(BattleStates.Play);
    }

    /// <summary>Each such brick lowers the count when it leaves; one that was destroyed on another road never does.</summary>
    static bool IsSomethingDyingByProp() => LevelManager.Instance.battleLevelController.levelGrid.unitList.Exists(static unit =>
        unit.Get<BrickBase>() is { IsFxLock: true } brick && (brick.isDie || brick.willReduceHp > 0));
}
