namespace BrickVolley;

/// <summary>Undo, revive, and the pause while a prop's deaths play out.</summary>
public abstract partial class BattleBase
{
    const float undoTime = 0.5f;

    /// <summary>There is a volley to take back, and it hasn't won.</summary>
    public bool CanUndo => hasBegun && attempt.Shots > 0 && !volley.IsUndone && !volley.IsRevived && !IsWinCertain;

    /// <summary>Nothing can prevent the win any more, though one still watches what leads to it.</summary>
    public virtual bool IsWinCertain => attempt.IsWon || attempt.IsBooked
        || WinsByTargets && (attempt.Targets.Exists(static target => target.type != WinConditonType.None) && attempt.Targets.TrueForAll(WillBeMet)
            || !Stands(static _ => true));

    /// <summary>The last thing that was asked for is bursting. Whoever left now would be told of a loss, or begin anew what is won.</summary>
    public bool IsAboutToWin => CurBattleState == BattleStates.Wait && IsWinCertain;

    bool WillBeMet(WinStruct target) => target.type switch
    {
        WinConditonType.AllBrick => !Stands(static unit => unit.Get<BrickBase>() is { IfWinNeedToDestroy: true }),
        WinConditonType.Chocolate or WinConditonType.Virus => !Stands(unit => unit.Kind.ClearedFor == target.type),
        _ => GetCollectCount(target.type) + standing.Arriving.GetValueOrDefault(target.type) >= target.number,
    };

    /// <summary>Somewhere in the level, and not only for the moment in which it bursts; or something is being thrown.</summary>
    static bool Stands(Predicate<CellUnit> which)
    {
        return BattleGrid.unitList.Exists(Counts) || WaitingGrid.unitList.Exists(Counts)
            || Array.Exists(BattleGrid.cellList, static cell => cell is { Unit: null, IsFree: false });

        bool Counts(CellUnit unit) => which(unit) && unit.Get<BrickBase>() is not { IsLeaving: true };
    }

    /// <summary>Takes the volley back. False if that isn't possible, and then nothing has changed.</summary>
    public bool Undo()
    {
        if (!CanUndo)
            return false;
        Log.Debug("BattleManager Undo");
        IsPause = false;
        volley.IsUndone = true;
        // What is still on its way belongs to the volley that never was.
        TaskletHandler.instance.StopAllTasklet();
        Run(WhenRowsRest());
        return true;

        IEnumerator<Wait> WhenRowsRest()
        {
            if (CurBattleState == BattleStates.Fall && fsm.IsChanging)
                yield return Wait.Until(() => !fsm.IsChanging);
            if (!attempt.IsWon)
                TakeBack();
        }
    }

    void TakeBack()
    {
        // In a lesson the player may have got as far as the next aim.
        if (CurBattleState is not (BattleStates.Wait or BattleStates.Fall))
            ChangeToUnInit();
        Player.Withdrawned = true;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Game_RecyleRemovedBrick);
        attempt.Undos++;
        BringBack(volley.Before);
        ShowHomeMark();
        ReycleAllBalls(false, 0.2f);
        TaskletHandler.instance.StopAllTasklet();
        LevelManager.Instance.DoCancle();
        Run(DelyBackToPlay(undoTime));
    }

    /// <summary>When the rows have fallen, found balls have joined and those of one round have left.</summary>
    protected virtual void BringBack(Standing before)
    {
        if (standing.Balls > before.Balls)
            RecycleFirstBalls(standing.Balls - before.Balls);
        else
            InitBalls(before.Balls - standing.Balls, BallShootPosT[0].LocalPosition, scale);
        standing = before;
        volley.Landing = before.Start;
        volley.IsOver = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_GameCoin);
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
        volley.IsRevived = true;
        // A rabbit may have declared it, which would hold the turns for ever.
        standing.IsLost = false;
        Lift(lines);
        ForEachBrick(static (brick, _) => brick.DoRelifeMoveUp());
        turn = new();
        fsm.ChangeState(BattleStates.Play);
    }

    /// <summary>The bricks stand in their new cells at once; one sees them rise there.</summary>
    static void Lift(int lines)
    {
        const float delay = 0.1f, time = 0.4f;
        var grid = LevelManager.Instance.battleLevelController.levelGrid;
        var places = grid.unitList.Where(static unit => unit.ShowFall).Select(static unit => (unit, unit.Node.Position)).ToList();
        LevelManager.Instance.DoMoveUp(lines);
        foreach (var (unit, from) in places)
        {
            var to = unit.Node.Position;
            if (to == from || unit.ListedOn != grid)
                continue;
            unit.Node.Position = from;
            // A balloon may have risen further meanwhile.
            unit.Node.MoveTo(to, time).With(Ease.OutBack).After(delay).Then(unit.RestPosToCell);
        }
    }

    protected virtual void Lock_Update()
    {
        if (attempt.FxLocks > 0 && IsSomethingDyingByProp())
            return;
        attempt.FxLocks = 0;
        fsm.ChangeState(BattleStates.Play);
    }

    /// <summary>Each such brick lowers the count when it leaves; one that was destroyed on another road never does.</summary>
    static bool IsSomethingDyingByProp() => LevelManager.Instance.battleLevelController.levelGrid.unitList.Exists(static unit =>
        unit.Get<BrickBase>() is { IsFxLock: true } brick && (brick.isDie || brick.willReduceHp > 0));
}
