namespace BrickVolley;

/// <summary>Placing and taking off, and what the battle counts meanwhile.</summary>
public sealed partial class LevelGrid
{
    bool mIsInBattle;
    int leftBrickCount, lefthocolateBrickCount, leftVirusCount, allBrickCount, movingCount;

    public void setInBattle() => mIsInBattle = true;

    public void defaultBrickCount() =>
        leftBrickCount = lefthocolateBrickCount = leftVirusCount = allBrickCount = movingCount = 0;

    public int GetAllBrickCount() => allBrickCount;

    /// <summary>Those that must go for the level to be won.</summary>
    public int GetLeftBrickCount() => leftBrickCount;

    public int GetLeftChocolateCount() => lefthocolateBrickCount;

    public int GetLeftVirusCount() => leftVirusCount;

    /// <summary>The aim line has to look again in each frame.</summary>
    public bool HaveMoveBrick() => movingCount > 0;

    public bool PlaceUnit(CellUnit u, int index) => PlaceUnit(u, GetCell(index), true);

    public bool PlaceUnit(CellUnit u, Point point) => PlaceUnit(u, GetCell(point), true);

    /// <summary>What stands in the way is destroyed. False where it doesn't fit: it then stands nowhere.</summary>
    /// <param name="withSetPos">Off: the caller moves it there itself.</param>
    public bool PlaceUnit(CellUnit u, GridCell? bcell, bool withSetPos)
    {
        u.ClearCells();
        if (bcell is null)
        {
            if (withSetPos)
            {
                RemoveUnit(u, false);
                ObjPoolManager.Instance.Recyle(u);
            }
            return false;
        }
        var (x, y) = bcell.ToPoint();
        if (y + u.RowCount > RowCount || x + u.ColCount > ColCount)
            return false;
        for (var row = y; row < y + u.RowCount; row++)
            for (var col = x; col < x + u.ColCount; col++)
            {
                var cell = cellList[row * ColCount + col];
                if (cell.Unit is not null)
                    clearTheUnitOnCell(cell, true);
                u.addCells(cell, cell == bcell ? CellPlaceType.Unit : CellPlaceType.PlaceHolder);
            }
        u.MyGrid = this;
        // Coming from the waiting rows it wakes here, and should then stand where it belongs.
        if (withSetPos)
            u.Node.LocalPosition = UnitsContainer.ToLocal(bcell.Node.Position);
        u.Node.SetParent(UnitsContainer, keepPlace: false);
        addUnit(u);
        return true;
    }

    public void RemoveUnit(CellUnit unit, bool widthDestroy)
    {
        if (unit.ListedOn == this)
        {
            unitList.Remove(unit);
            unit.ListedOn = null;
            if (mIsInBattle)
                Count(unit, -1);
        }
        unit.ClearCells();
        if (widthDestroy)
            unit.Node.Destroy();
    }

    public void clearTheUnitOnCell(GridCell cell, bool withDestroy)
    {
        if (withDestroy && cell.Unit is { } unit)
            RemoveUnit(unit, true);
        cell.ClearUnit();
    }

    public void ClearAllUnits()
    {
        while (unitList.Count > 0)
            RemoveUnit(unitList[^1], true);
    }

    public void addUnit(CellUnit unit)
    {
        if (unit.ListedOn == this)
            return;
        unitList.Add(unit);
        unit.ListedOn = this;
        if (mIsInBattle)
            Count(unit, 1);
    }

    void Count(CellUnit unit, int by)
    {
        if (unit.Get<BrickBase>() is { IfWinNeedToDestroy: true })
            leftBrickCount += by;
        allBrickCount += by;
        // Wheels count until the field is built anew.
        if (unit.Kind.Is(BrickTraits.Moves) && (by > 0 || unit.UnitPrefabKey is not (BrickType.HorizontalRotation or BrickType.CrossRotation)))
            movingCount += by;
        if (unit.Kind.ClearedFor == WinConditonType.Chocolate)
            lefthocolateBrickCount += by;
        else if (unit.Kind.ClearedFor == WinConditonType.Virus)
            leftVirusCount += by;
        if (unit.GetMainCell() is { } cell && (by > 0 || unit.Kind.Is(BrickTraits.StopsBeams)))
            LevelManager.Instance.GridUnitChange(cell, by > 0);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.BATTLE_COLLECT_REFRESH);
    }
}
