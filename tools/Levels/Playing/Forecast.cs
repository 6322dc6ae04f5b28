namespace BrickVolley.Levels;

/// <summary>What a volley does to the bricks, wave by wave: what is gone lets the next balls through.</summary>
sealed class Forecast(BattleBase battle, Scout scout, Goal goal) : IDisposable
{
    /// <summary>Of an extra ball.</summary>
    const float bonus = 20;

    readonly Dictionary<BrickBase, float> left = [];

    /// <summary>What the harm to those was worth that are still there: a nurse beside them undoes it, unless she goes first.</summary>
    readonly Dictionary<CellUnit, float> wounds = [];

    readonly List<CellUnit> dead = [];
    readonly List<Node> ghosts = [];
    float worth;

    /// <summary>What only the last balls would do may well fail.</summary>
    float certainty;

    /// <summary>What a volley in that direction is worth.</summary>
    public float Worth(Vector2 direction, int touches, int waves)
    {
        worth = 0;
        var balls = battle.BallCount / (float)waves;
        for (var wave = 0; wave < waves; wave++)
        {
            certainty = 1 - 0.5f * wave / waves;
            foreach (var brick in scout.Fly(direction, touches))
                Touch(brick, balls);
        }
        worth += goal.WorthOf(dead) - wounds.Where(wound => !dead.Contains(wound.Key) && IsNursed(wound.Key)).Sum(static wound => wound.Value) / 2;
        Dispose();
        return worth;
    }

    void Touch(BrickBase brick, float balls)
    {
        if (brick.Whole is not { } unit || unit.GetMainCell() is not { } cell)
            return;
        if (brick.Node.GetBelow<Collider>() is { IsTrigger: true })
            Pass(brick, unit, cell, balls);
        // Balls that were to no avail the scout doesn't tell of.
        else if (!brick.NoEnemy && (brick.BallT || unit.UnitPrefabKey == BrickType.Campass || IsBared(unit)))
            Harm(brick, unit, balls);
    }

    /// <summary>Of haws on a stick only the top one can be hurt: when the balls before have eaten those above, it is the next one's turn.</summary>
    bool IsBared(CellUnit unit) => unit.Get<CandyHaw>() is not null && Pile.Above(unit).TrueForAll(dead.Contains);

    bool IsNursed(CellUnit unit) => !unit.Kind.Is(BrickTraits.Incurable | BrickTraits.InLayers) && unit.GetMainCell() is { } cell
        && new[] { cell.GetUpCell(), cell.GetRightCell(), cell.GetDownCell(), cell.GetLeftCell() }
            .Any(near => near?.Unit is { UnitPrefabKey: BrickType.CureBrick } nurse && !dead.Contains(nurse));

    /// <summary>Lasers hit whole lines for each ball that flies through; an extra ball is there once.</summary>
    void Pass(BrickBase brick, CellUnit unit, GridCell cell, float balls)
    {
        var kind = unit.UnitPrefabKey;
        if (kind is BrickType.LaserHorizontal or BrickType.LaserCross)
            Strike(LevelManager.Instance.GetHorizonBricks(cell, unit, HarmType.Laser), balls, HarmType.Laser);
        if (kind is BrickType.LaserVertical or BrickType.LaserCross)
            Strike(LevelManager.Instance.GetVerticalBricks(cell, unit, HarmType.Laser), balls, HarmType.Laser);
        if (kind is BrickType.AddBall && left.TryAdd(brick, 0))
            worth += bonus;
    }

    void Strike(IEnumerable<BrickBase> bricks, float strength, HarmType type)
    {
        foreach (var brick in bricks.ToArray())
            if (brick.Whole is { } unit && brick.CaculateReduceHp(1, type) > 0)
                Harm(brick, unit, brick.Kind.Is(BrickTraits.BurnsAtOnce) ? BrickBase.SureKill : strength);
    }

    void Harm(BrickBase brick, CellUnit unit, float strength)
    {
        var hp = left.GetValueOrDefault(brick, brick.hp);
        if (hp <= 0)
            return;
        var harm = Math.Min(hp, strength);
        left[brick] = hp - harm;
        var gain = certainty * goal.WorthOf(unit, harm, isDead: hp <= harm);
        worth += gain;
        wounds[unit] = wounds.GetValueOrDefault(unit) + gain;
        // Knocked over, a hen is still there; next time balls can hurt it.
        if (hp <= harm && unit.Get<Chicken>() is not { curStatus: 0 })
            Die(brick, unit);
    }

    void Die(BrickBase brick, CellUnit unit)
    {
        dead.Add(unit);
        foreach (var child in brick.Node.Children)
            if (child.Layer == Stage.BrickLayer)
            {
                child.Layer = Layers.Of("NoCollisionInAim");
                ghosts.Add(child);
            }
        if (unit.GetMainCell() is not { } cell || unit.cellState != CellState.Normal)
            return;
        var field = LevelManager.Instance;
        switch (unit.UnitPrefabKey)
        {
            case BrickType.HorizontalBomb:
                Strike(field.GetHorizonBricks(cell, unit, HarmType.Bomb), BrickBase.SureKill, HarmType.Bomb);
                break;
            case BrickType.VerticalBomb:
                Strike(field.GetVerticalBricks(cell, unit, HarmType.Bomb), BrickBase.SureKill, HarmType.Bomb);
                break;
            case BrickType.Ninja:
                var linked = field.battleLevelController.GetLinkCellByType(cell, BrickType.Ninja);
                Strike(linked.Select(static other => other.Get<BrickBase>()!), BrickBase.SureKill, HarmType.Ball);
                break;
            case >= BrickType.StoneStatue1 and <= BrickType.StoneStatue5:
                Strike(Pile.Above(unit).Select(static other => other.Get<BrickBase>()!), BrickBase.SureKill, HarmType.Ball);
                break;
            case BrickType.Bomb2x2 or BrickType.Bomb3x3:
                var everybody = field.battleLevelController.levelGrid.unitList.Select(static other => other.Get<BrickBase>()).OfType<BrickBase>();
                Strike(everybody, BrickBase.SureKill, HarmType.BigBomb);
                break;
            case BrickType.Missile:
                var targets = field.battleLevelController.levelGrid.unitList.FindAll(other => !dead.Contains(other) && other.Get<BrickBase>() is { ShouldBeTarget: true });
                if (LevelManager.GetBest(targets)?.Get<BrickBase>() is { } target)
                    Strike([target], BrickBase.SureKill, HarmType.Missile);
                break;
        }
    }

    /// <summary>Everything stands again.</summary>
    public void Dispose()
    {
        foreach (var node in ghosts)
            node.Layer = Stage.BrickLayer;
        ghosts.Clear();
        left.Clear();
        wounds.Clear();
        dead.Clear();
    }
}
