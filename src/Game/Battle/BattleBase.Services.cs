namespace BrickVolley;

/// <summary>What bricks ask of the battle while they act.</summary>
public abstract partial class BattleBase
{
    /// <summary>Keeps the volley from ending for that long, so that effects, counts and new bricks get their time.</summary>
    public void WaitCounterPlusThenMinus(float seconds) => Run(HoldWait(seconds));

    /// <summary>The same while something drives, but the player may already shoot.</summary>
    public void LetDrive(float seconds) => Run(HoldWait(seconds, rides: 1));

    public void WaitStatusWaitCounterPlusPlus() => standing.Holds++;

    public void WaitStatusWaitCounterMinusMinus() => standing.Holds = Math.Max(0, standing.Holds - 1);

    /// <summary>Bricks moved others: all are told.</summary>
    public void NoticePositonChange() => ForEachBrick(static (brick, unit) => brick.DoPositionChange(unit));

    /// <summary>A brick's time is over: its object goes back to the pool, the others are told.</summary>
    /// <param name="check">Its end may win the level.</param>
    public void RemoveBrickFromBattle(BrickBase? brick, bool check)
    {
        if (!brick.Alive())
            return;
        attempt.Removed++;
        attempt.LastRemoved = brick.CenterPos();
        if (brick.Get<CellUnit>() is { } unit)
            LevelManager.Instance.RemoveUnitFromBattleGrid(unit);
        ObjPoolManager.Instance.Recyle(brick, withCreatePool: true);
        brick.IsRemoved = true;
        ForEachBrick(static (other, unit) => other.DoOnBrickRemove(unit));
        if (check)
            checkWin();
    }

    public void DoHarmAll(int amount, HarmType type, float delay = 0)
    {
        LevelManager.Instance.DoHurtToAllBattleGrid(amount, type, 0);
        BattleCamera.Shake(0.7f, new(0.2f), vibrato: 150, randomness: 50);
    }

    public void DoHarmHorizontal(int amount, CellUnit source, HarmType type, float delay) =>
        LevelManager.Instance.DoHurtHorizontal(amount, source.GetMainCell(), source, type, delay);

    public void DoHarmVertical(int amount, CellUnit source, HarmType type, float delay) =>
        LevelManager.Instance.DoHurtVertical(amount, source.GetMainCell(), source, type, delay);

    public void DoHarmToTarget(CellUnit? unit, int amount, HarmType type) =>
        LevelManager.Instance.DoHurtToABrick(unit, amount, type, 0);

    public void DoHarmToRandomTarget(int amount, HarmType type) => LevelManager.Instance.DoHurtToRandomTarget(amount, type);

    public void DoHarmMissile(int amount, HarmType type) => LevelManager.Instance.DoMissileHurtToRandomTarget(amount, type);

    public CellUnit? GetRandomTarget() => LevelManager.Instance.GetRandomTarget();

    public CellUnit? GetMissileTarget() => LevelManager.Instance.GetMissileTarget();

    public CellUnit? GetMissileTargetWithExtra() => LevelManager.Instance.GetMissileTargetWithExtra();

    public List<CellUnit> GetSnowTargets() => LevelManager.Instance.GetSnowLaucherTargets();

    public CellUnit? GetCellUnitByIndex(int index) => LevelManager.Instance.GetCellUnitByIndex(index);

    /// <summary>Covers up to so many plain bricks with ice, and says which; one that is hit twice only gets other ice.</summary>
    public List<CellUnit> ChangeIceToRandomNormalBrick(int count)
    {
        var frozen = new List<CellUnit>();
        var plain = BattleGrid.unitList.FindAll(static unit => unit is { UnitPrefabKey: BrickType.Normal, mStatus: 0 } && unit.Get<BrickBase>() is { isDie: false });
        for (; count > 0 && plain.Count > 0; count--)
        {
            var unit = plain[Rng.Int(0, plain.Count)];
            unit.Status = Rng.Int(1, 4);
            // For the ice itself, which is a part of its own.
            unit.Node.Send("UpdateLevel");
            if (!frozen.Contains(unit))
                frozen.Add(unit);
        }
        return frozen;
    }

    /// <summary>Where a place of the field lies for the screens' camera, for whatever flies from one to the other.</summary>
    public Vector2 OnScreens(Vector2 place) =>
        UIManager.Ins.mUICamera is { } screens ? screens.ToWorld(BattleCamera.ToScreen(place)) : place;

    /// <summary>Tells every brick of the field. One that leaves meanwhile is left out, one that comes is told too.</summary>
    protected void ForEachBrick(Action<BrickBase, CellUnit> tell) =>
        LevelManager.Instance.battleLevelController.UnitIteration(unit =>
        {
            if (unit.Get<BrickBase>() is { } brick)
                tell(brick, unit);
        });

    IEnumerator<Wait> HoldWait(float seconds, int rides = 0)
    {
        // An undo may put another one in its place meanwhile.
        var held = standing;
        held.Holds++;
        held.Rides += rides;
        yield return Wait.Seconds(seconds);
        held.Holds--;
        held.Rides -= rides;
    }
}
