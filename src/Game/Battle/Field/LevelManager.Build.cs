/*
 * Loads a level and lays it out for play, using two grids: levelController keeps the rows that
 * still wait, battleLevelController holds those on the field. On start the brick database is
 * loaded first, then the grids are built, then the battle begins. Build reads the level, moves its
 * first page into the battle grid, sizes both grids and loads the effects their units need, before
 * it announces FINISH_LOADING. The page must be moved before sizing, because only units already in
 * a grid get their place, scale and health.
 */
namespace BrickVolley;

/// <summary>From the level's number to a field on which one can play.</summary>
public sealed partial class LevelManager
{
    const int FrontOfBricks = 10000;

    /// <summary>Orders between a brick and its neighbour, for the kind's other pictures.</summary>
    const int OrdersOfABrick = 20;

    public IEnumerator<Wait> startAndload()
    {
        PlayerInfoManager.instance?.InitPlayerLevelList(true);
        foreach (var wait in BrickDataBase.LoadDataBaseInBattle())
            yield return wait;
        foreach (var wait in CreateGridAndLevel())
            yield return wait;
        BattleBase.Running?.Begin();
    }

    public void LoadLevel() => Run(CreateGridAndLevel());

    /// <summary>Also for a retry and the next level. Where the level can't be played, the player is back home instead.</summary>
    public IEnumerator<Wait> CreateGridAndLevel()
    {
        // Build runs as a routine of its own, so that its failure can be seen here through
        // HasFailed.
        var build = Run(Build());
        if (!build.IsDone)
            yield return Wait.Until(() => build.IsDone || build.HasFailed);
        if (!build.HasFailed)
            yield break;
        QuitBattle();
        // This wait does not end, so a caller such as startAndload never goes on to Begin with a
        // level that failed.
        yield return Wait.Until(static () => false);
    }

    IEnumerator<Wait> Build()
    {
        foreach (var wait in ReadLevel())
            yield return wait;

        battleLevelController.levelGrid.setInBattle();
        loadLevelDataToBattleGrid(levelController.CurLevelData!);
        CellContainerT.Position = new(BattleRect.x, BattleRect.y);
        adjustCellToGrid(BattleRect.ToRect(), levelController);
        adjustCellToGrid(BattleRect.ToRect(), battleLevelController);
        foreach (var wait in LoadEffects())
            yield return wait;
        yield return Wait.Seconds(0.5f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FINISH_LOADING);
    }

    IEnumerator<Wait> ReadLevel()
    {
        // A normal level that the database already knows needs only its resources; tests, other
        // tags and unknown numbers are loaded by number below.
        if (LevelPlayMode == 0 && LevelTag == LevelMetrix.NORMAL_LEVEL && LevelDatabase.GetLevelData(LevelNumberToLoad) is { } known)
        {
            foreach (var wait in levelController.LoadRes(known))
                yield return wait;
            levelController.Load(known);
            yield break;
        }
        foreach (var wait in levelController.Load(LevelNumberToLoad, LevelPlayMode == 0, LevelTag))
            yield return wait;
    }

    /// <summary>Effects that only some kinds of bricks show.</summary>
    IEnumerator<Wait> LoadEffects()
    {
        // Both grids are searched, since the first page has already left the level's grid.
        var wanted = levelController.levelGrid.unitList.Concat(battleLevelController.levelGrid.unitList)
            .SelectMany(static unit => unit.Get<ResNeedToLoad>()?.EffectNeedToload ?? []).Distinct().ToArray();
        foreach (var effect in wanted)
            if (!EffectDataBase.HasEffectLoaded(effect.key))
                foreach (var wait in EffectDataBase.LoadSingleEffect(effect.url))
                    yield return wait;
    }

    /// <summary>The level's first page becomes the field.</summary>
    public void loadLevelDataToBattleGrid(LevelData levelData)
    {
        var level = levelController.levelGrid;
        // The height of one page for this number of columns. The battle grid gets the same
        // columns, so a cell index means the same place in both grids.
        var rows = LevelMetrix.FindRowSizeByCol(level.ColCount);
        battleLevelController.CreateLevelMap(rows, level.ColCount);
        foreach (var cell in levelData.cellList)
            battleLevelController.levelGrid.GetCell(cell.CellIndex).FromCellData(cell);
        var units = level.GetUnitsByRowRange(0, rows - 1);
        foreach (var unit in units)
        {
            // Read before RemoveUnit, while the unit still stands on its cell.
            var index = unit.GetMainCell()!.Index;
            level.RemoveUnit(unit, false);
            battleLevelController.levelGrid.PlaceUnit(unit, index);
        }
        ListPool<CellUnit>.Add(units);
        // Rows 0 to rows - 1 are on the field now, so the next to enter is number rows.
        currentLoadRow = rows;
        returnedRows.Clear();
        enteredUnits.Clear();
    }

    /// <summary>Gives cells and units the size that lets the grid's columns fill the field.</summary>
    public void adjustCellToGrid(Rect rect, LevelController controller)
    {
        var grid = controller.levelGrid;
        // Cells are square: a field 10.8 wide with 12 columns gives 0.9 for both sides.
        itemWidth = itemHeight = rect.Width / grid.ColCount;
        foreach (var cell in grid.cellList)
        {
            cell.Node.LocalPosition = grid.IndexToCoordinate(cell.Index) * itemWidth;
            cell.Node.Zoom = itemWidth / GridCell.TemplateWidth;
        }
        foreach (var unit in grid.unitList)
        {
            SetIndex(unit);
            unit.RestPosToCell();
            if (unit.Get<BrickBase>() is not { } brick)
                continue;
            // A brick's width counts in hundredths of a unit: with cells of 0.9, a width of 90
            // gives scale 1 and 180 gives 0.5. The field keeps the value of the last brick sized,
            // and Spawn and Scale read it later.
            mScaleV1 = new(itemWidth / (brick.width / 100));
            unit.Node.LocalScale = mScaleV1;
            brick.InitMaxHp(unit.HpValue);
        }
    }

    public void SortUnitInBattle() => battleLevelController.UnitIteration(SetIndex);

    /// <summary>Lower bricks are drawn in front of those above them.</summary>
    public void SetIndex(CellUnit? unit)
    {
        // Cell 0 gets order 10000 and cell 12 gets 9760. A unit that is null or has no cell keeps
        // its order.
        if (unit?.GetMainCell() is { } cell)
            unit.Get<BrickBase>()?.SetIndex(FrontOfBricks - OrdersOfABrick * cell.Index);
    }
}
