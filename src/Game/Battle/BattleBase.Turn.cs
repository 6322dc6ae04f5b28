namespace BrickVolley;

/// <summary>After the volley: the rows fall, and the bricks have their turn.</summary>
public abstract partial class BattleBase
{
    const float fallTime = 0.2f;
    const float chocolateTime = 0.3f;

    /// <summary>Kills of one volley that count for the day's task.</summary>
    const int killsOfAGoodShot = 10;

    /// <summary>On some levels the bricks stay where they are.</summary>
    protected virtual bool RowsFall => true;

    /// <summary>The volley has decided the level: nothing moves any more.</summary>
    protected virtual bool IsLostByVolley => false;

    protected virtual IEnumerator<Wait> Fall_Enter()
    {
        // For the rules of one-shot levels.
        Node.Send("OnFallEnter");
        if (IsLostByVolley)
            yield break;
        // An animal has to get out before its cage goes.
        if (HasUnitInRow(1, static unit => unit.UnitPrefabKey == BrickType.Cage))
            yield return Wait.Seconds(1);
        CountGoodShot();
        yield return Wait.FrameEnd;
        if (standing.FoundBalls > 0)
            DoAddBalls();
        foreach (var wait in MoveRows())
            yield return wait;
        if (volley.IsUndone)
            yield break;
        if (!attempt.IsWon && !volley.TeachesUndo && HasBrickInRow(0))
        {
            doLose();
            refreshBall();
            yield break;
        }
        ForEachBrick(static (brick, _) => brick.DoBeforeBrickTurn());
        foreach (var wait in FinishFall())
            yield return wait;
    }

    IEnumerator<Wait> MoveRows()
    {
        if (turn.HasHourGlass)
        {
            yield return Wait.Seconds(0.2f);
            GameEffectManager.instance.PlayEffect("58_HourGlass_fx", default);
        }
        else if (RowsFall)
        {
            foreach (var wait in LevelManager.Instance.DoFallBricks(fallTime))
                yield return wait;
        }
    }

    /// <summary>Bricks may have begun something; then the balls are ready and it is the bricks' turn.</summary>
    protected virtual IEnumerator<Wait> FinishFall()
    {
        yield return Wait.FrameEnd;
        doFinishFall();
    }

    protected void doFinishFall()
    {
        if (volley.IsUndone)
            return;
        refreshBall();
        if (standing.RoundBalls > 0)
            DoRemoveRoundAddBalls();
        if (!attempt.IsWon)
            fsm.ChangeState(BattleStates.NpcTurn);
    }

    protected virtual void NpcTurn_Enter()
    {
        emptyHayStrackList.Clear();
        ForEachBrick((_, unit) =>
        {
            if (unit.Get<HayStrack>() is { HasFox: false } hay)
                emptyHayStrackList.Add(hay);
        });
        ForEachBrick(static (brick, _) => brick.DoBrickTurn());
        SpreadChocolate();
        EndNpcTurn();
    }

    protected virtual void EndNpcTurn() => doFinishNpcTurn();

    protected virtual void doFinishNpcTurn()
    {
        turn = volley.IsUndone ? volley.TurnBefore : new();
        if (!attempt.IsWon)
            fsm.ChangeState(BattleStates.Play);
    }

    /// <summary>Unless the volley destroyed some, chocolate eats one brick in each turn.</summary>
    void SpreadChocolate()
    {
        var grid = LevelManager.Instance.battleLevelController;
        if (turn.HasKilledChocolate || grid.GetCellNumByType(BrickType.Chocolate) <= grid.GetCellNumByTypeAndIce(BrickType.Chocolate)
            || grid.GetChocolateNearIndex(out var hp) is not (>= 0 and var index))
            return;
        var cell = grid.levelGrid.GetCell(index);
        GameEffectManager.instance.PlayEffect("24_Chocolate_transform_fx", cell.CenterPos());
        WaitCounterPlusThenMinus(chocolateTime);
        TaskletHandler.instance.StartStaticTasklet(Grow());

        IEnumerator<Wait> Grow()
        {
            yield return Wait.Seconds(chocolateTime);
            if (cell.Alive())
                LevelManager.Instance.Spawn(BrickType.Chocolate, index, hp);
        }
    }

    protected void CountGoodShot()
    {
        var best = Player.DailyActiveTarDatas[(int)EDailyActive.OneShootBrick]?.num ?? 0;
        if (volley.Kills >= killsOfAGoodShot && best < volley.Kills)
            PlayerInfoManager.instance.AddDailyActiveTar(EDailyActive.OneShootBrick, GameHelper.GetTomEarlyMorningTimeStamp(), 1, true);
        volley.Kills = 0;
    }
}
