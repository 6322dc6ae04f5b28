namespace BrickVolley;

/// <summary>The player aims.</summary>
public abstract partial class BattleBase
{
    const int firstLevelWithoutLessons = 20;
    const int levelThatTeachesUndo = 11;

    protected virtual void Play_Enter()
    {
        attempt.Aims++;
        TellRounds();
        if (attempt.Aims == 1 && GlobalValue.curEventSign == E_EventSign.None)
            aimlineController.ShowTutorail(LevelManager.Instance.GetLevelNum(), standing.Start);
        ClearLineFx.Active = false;
        volley.Scored = 0;
        StartBallEffectConainter.Active = true;
        EndBallEffectConainter.Active = false;
        ball = curShootBall!.Need<Ball>();
        (curShootBallInfo.raidus, curShootBallInfo.speed) = (ball.Raidus, BallSpeed);
        calutateMaxHpByBricktype();
        ForEachBrick(static (brick, _) => brick.DoPlay());
        turn.IsWarned = IsInDanger();
        if (turn.IsWarned)
            ShowWarning();
        if (!volley.IsUndone)
            curPropType = ItemType.None;
        ExplainHitPoints();
        RockOutline.Rebuild(EdgeColliderContainer);
        ForEachBrick(static (brick, _) => brick.DoPlayEnter());
    }

    protected virtual void Play_Update()
    {
        if (attempt.FxLocks > 0)
        {
            fsm.ChangeState(BattleStates.Lock);
            return;
        }
        var isAiming = aimlineController.CheckAimLine(standing.Start, curShootBallInfo);
        if (aimlineController.IsFire)
            turn.Aim = aimlineController.ShootDirection;
        // What a prop has begun must end first: it isn't part of the volley, and an undo must not take it back.
        var mustWait = turn.Aim is not null && (standing.Holds > standing.Rides || IsPause);
        isDrawLine = isAiming || mustWait;
        if (isAiming || turn.Aim is not { } aim)
            return;
        if (mustWait)
        {
            aimlineController.DrawAimLine(standing.Start + aim, standing.Start, curShootBallInfo);
            return;
        }
        if (attempt.FirstAim is null)
            aimlineController.HideGuideHand();
        attempt.FirstAim ??= aim;
        doFire(aim);
    }

    public void doFire(Vector2 direction)
    {
        turn.Aim = direction;
        fsm.ChangeState(BattleStates.Wait);
    }

    public void DefaultStartPos() => standing.Start = BallShootPosT.Position;

    /// <summary>For a hand that shows how to aim.</summary>
    public void ShowAimLine(Vector2 point)
    {
        if (CurBattleState == BattleStates.Play)
            aimlineController.DrawAimLine(point, standing.Start, curShootBallInfo);
    }

    /// <summary>Where a level allows only so many volleys, the screens hear how many are left.</summary>
    protected virtual void TellRounds() { }

    /// <summary>The next volley may be the last.</summary>
    protected virtual bool IsInDanger() => HasBrickInRow(1);

    /// <summary>One that is destroyed stands there for a moment, but doesn't count any more.</summary>
    protected static bool HasBrickInRow(int row) => HasUnitInRow(row, static unit => unit.Get<BrickBase>() is not { IsLeaving: true });

    static bool HasUnitInRow(int row, Predicate<CellUnit> which)
    {
        var units = LevelManager.Instance.GetCellUnitsByRowRange(row, row);
        var has = units.Exists(which);
        ListPool<CellUnit>.Add(units);
        return has;
    }

    /// <summary>A new player who broke nothing twice may wonder what the numbers mean.</summary>
    void ExplainHitPoints()
    {
        if (standing.VainShots != 2 || LevelManager.IsTest || LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL
            || LevelManager.Instance.GetLevelNum() >= firstLevelWithoutLessons)
            return;
        GameHelper.AnalyticsHpUpGuide();
        UIManager.Ins.Show(UIKey.UI_HPUPBrickGuide);
        standing.VainShots = 0;
    }
}
