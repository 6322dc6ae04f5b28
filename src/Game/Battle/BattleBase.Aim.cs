namespace BrickVolley;

/// <summary>The player aims.</summary>
public abstract partial class BattleBase
{
    const int firstLevelWithoutLessons = 20;

    protected virtual void Play_Enter()
    {
        turnCount++;
        HourGlass = isKillVirus = false;
        isFirstHitBrick = true;
        fistHitPoint = new(-1, -1);
        TellRounds();
        if (turnCount == 1 && GlobalValue.curEventSign == E_EventSign.None)
            aimlineController.ShowTutorail(LevelManager.Instance.GetLevelNum(), startPos);
        ClearLineFx.Active = false;
        shootBallCounter = fallBallCounter = scoreCounter = 0;
        StartBallEffectConainter.Active = true;
        EndBallEffectConainter.Active = false;
        ball = curShootBall!.Need<Ball>();
        (curShootBallInfo.raidus, curShootBallInfo.speed) = (ball.Raidus, BallSpeed);
        isSetFallPos = false;
        calutateMaxHpByBricktype();
        ForEachBrick(static (brick, unit) =>
        {
            if (!unit.IsTouchWithOutside())
                unit.Node.Layer = Layers.Of("NoCollisionInAim");
            brick.DoPlay();
        });
        isWarning = IsInDanger();
        if (isWarning)
            ShowWarning();
        if (!isUseWithdrawn)
            curPropType = ItemType.None;
        ExplainHitPoints();
        RockOutline.Rebuild(EdgeColliderContainer);
        ForEachBrick(static (brick, _) => brick.DoPlayEnter());
    }

    protected virtual void Play_Update()
    {
        if (FxLockCount > 0)
        {
            fsm.ChangeState(BattleStates.Lock);
            return;
        }
        isDrawLine = aimlineController.CheckAimLine(startPos, curShootBallInfo);
        if (!aimlineController.IsFire)
            return;
        if (FirstFire == Vector2.UnitX)
        {
            FirstFire = aimlineController.ShootDirection;
            aimlineController.HideGuideHand();
        }
        doFire(aimlineController.ShootDirection);
    }

    public void doFire(Vector2 direction)
    {
        fireV = direction;
        fsm.ChangeState(BattleStates.Wait);
    }

    public void DefaultStartPos() => startPos = BallShootPosT.Position;

    /// <summary>For a hand that shows how to aim.</summary>
    public void ShowAimLine(Vector2 point)
    {
        if (CurBattleState == BattleStates.Play)
            aimlineController.DrawAimLine(point, startPos, curShootBallInfo);
    }

    /// <summary>Where a level allows only so many volleys, the screens hear how many are left.</summary>
    protected virtual void TellRounds() { }

    /// <summary>The next volley may be the last.</summary>
    protected virtual bool IsInDanger() => HasUnitInRow(1);

    protected static bool HasUnitInRow(int row, Predicate<CellUnit>? which = null)
    {
        var units = LevelManager.Instance.GetCellUnitsByRowRange(row, row);
        var has = which is null ? units.Count > 0 : units.Exists(which);
        ListPool<CellUnit>.Add(units);
        return has;
    }

    /// <summary>A new player who destroyed nothing twice may wonder what the numbers mean.</summary>
    void ExplainHitPoints()
    {
        if (UnKillBrickRound != 2 || PlayerInfoManager.instance.CurSettingInfo.IsTagTrue(HpUpBoxPanel.SeenTag) || LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL
            || LevelManager.Instance.GetLevelNum() >= firstLevelWithoutLessons)
            return;
        GameHelper.AnalyticsHpUpGuide();
        UIManager.Ins.Show(UIKey.UI_HPUPBrickGuide);
        UnKillBrickRound = 0;
    }
}
