namespace BrickVolley;

/// <summary>Bricks that are on their way to free cells. These are kept for them until they land.</summary>
static class Thrown
{
    /// <summary>What lands lower could lose the level before the player does anything about it.</summary>
    public const int LowestRow = 2;

    public static LevelGrid Field => LevelManager.Instance.battleLevelController.levelGrid;

    /// <summary>Keeps free cells for up to so many: first among the bricks, then also a little below them.</summary>
    /// <param name="topRows">Left out when looking below. As many as are free under the lowest brick, if it isn't said.</param>
    public static List<int> KeepCells(int count, int? topRows = null)
    {
        var cells = new List<int>();
        var lowest = Field.GetMostDownRowNumWithUnit();
        for (var i = 0; i < count; i++)
            KeepOne(lowest, 1);
        for (var missing = count - cells.Count; missing > 0 && lowest >= 3; missing--)
            KeepOne(lowest - 3, topRows ?? lowest);
        return cells;

        void KeepOne(int fromRow, int withoutTop)
        {
            var cell = Field.GetNullUtilCell(Math.Max(fromRow, LowestRow), withoutTop);
            if (cell < 0)
                return;
            Field.GetCell(cell).PlaceType = CellPlaceType.PlaceHolder;
            cells.Add(cell);
        }
    }

    /// <summary>Where the middle of such a brick will be.</summary>
    public static Vector2 Goal(BrickKind kind, int cell) =>
        Field.GetCell(cell).Node.Position + CellUnit.GetOffset(kind.Columns, kind.Rows) * LevelManager.Scale;

    /// <summary>The turn waits for it. It lands whatever has become of the one who threw it.</summary>
    public static void Land(BattleBase battle, BrickType kind, int cell, int hp, float delay)
    {
        battle.WaitCounterPlusThenMinus(delay + 0.1f);
        TaskletHandler.instance.StartStaticTasklet(Fly());

        IEnumerator<Wait> Fly()
        {
            yield return Wait.Seconds(delay);
            if (battle.Alive() && !battle.isWin)
                Put(battle, kind, cell, hp);
        }
    }

    /// <summary>What has come there meanwhile, such as a cloud, is crushed as if it had been hit.</summary>
    public static CellUnit? Put(BattleBase battle, BrickType kind, int cell, int hp)
    {
        foreach (var place in CellsOf(BrickKind.Of(kind), Field.GetCell(cell)))
            if (place?.Unit?.Get<BrickBase>() is { } below)
            {
                below.doDie();
                battle.RemoveBrickFromBattle(below, false);
            }
        var unit = LevelManager.Instance.Spawn(kind, cell, hp);
        unit?.Get<Wobble>()?.Shake();
        return unit;
    }

    /// <summary>Null where it would reach beyond the field.</summary>
    public static IEnumerable<GridCell?> CellsOf(BrickKind kind, GridCell corner) =>
        from row in Enumerable.Range(0, kind.Rows)
        from column in Enumerable.Range(0, kind.Columns)
        select corner.Neighbour(column, row);
}
