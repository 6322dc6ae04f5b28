namespace BrickVolley;

/// <summary>From a level's data to cells and units.</summary>
public sealed partial class LevelGrid
{
    public void load(LevelData levelData)
    {
        setInBattle();
        CreateNewGrid(levelData.levelConfig.Row, levelData.levelConfig.Col);
        HideCarrots(levelData);
        foreach (var data in levelData.list)
        {
            var unit = MakeForBattle(data);
            if (!PlaceUnit(unit, GetCell(data.CellIndex), true))
                throw new InvalidDataException($"level {levelData.levelConfig.Number}: {unit.UnitPrefabKey} doesn't fit at cell {data.CellIndex}");
        }
        foreach (var data in levelData.cellList)
            GetCell(data.CellIndex).FromCellData(data);
    }

    /// <summary>A unit that comes into a running battle.</summary>
    public CellUnit CreateUnitInBattle(CellUnitData data)
    {
        var unit = Take(BrickDataBase.GetBrickInBattle(data.PrefabIndex));
        unit.FromCellUnitData(data);
        unit.ChangeCellState(CellState.Normal);
        unit.Node.Active = true;
        PlaceUnit(unit, GetCell(data.CellIndex), true);
        return unit;
    }

    CellUnit MakeForBattle(CellUnitData data)
    {
        var playerClass = PlayerClass();
        if (data.IsStatusSeed() && data.GetStatusSeedValue(playerClass) == 0)
        {
            data.PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Normal));
            data.Status = 0;
        }
        var template = BrickDataBase.GetBrickInBattle(data.PrefabIndex);
        var unit = Take(template);
        unit.Node.Name = template.Name + data.CellIndex;
        (unit.InitCol, unit.InitRow) = IndexToPoint(data.CellIndex);
        unit.FromCellUnitData(data);
        if (data.IsHpSeed() && !unit.Kind.Is(BrickTraits.FixedHits))
            Scale(unit, data, data.GetHpSeedValue(playerClass) / 100f);
        // It wakes where it stands, or when its row enters the field.
        unit.Node.SetParent(UnitsContainer, keepPlace: false);
        unit.Node.Active = true;
        return unit;
    }

    static CellUnit Take(Node template)
    {
        var node = ObjPoolManager.Instance.Get(template);
        var brick = node.Need<BrickBase>();
        brick.PasteStatusFromPrefab(template);
        // It may have died in an earlier battle. It wakes only with its row, and counts before that.
        brick.isDie = false;
        var unit = node.Need<CellUnit>();
        // It may have died frozen.
        unit.ChangeCellState(CellState.Normal);
        return unit;
    }

    static void Scale(CellUnit unit, CellUnitData data, float share)
    {
        unit.HpValue = Scaled(data.HpValue);
        if (unit.UnitPrefabKey != BrickType.Cake)
            return;
        for (var piece = CellUnitDataType.CAKE_HP1; piece <= CellUnitDataType.CAKE_HP8; piece++)
            unit.SetCellUnitValue(piece, Scaled(data.GetCellUnitValue(piece)));

        // A piece of cake without hits isn't there, and a plate without pieces never goes.
        int Scaled(int hits) => hits > 0 ? Math.Max(1, (int)MathF.Floor(share * hits)) : hits;
    }

    /// <summary>In spring some plain bricks of normal levels hide a carrot, middling strong ones first.</summary>
    static void HideCarrots(LevelData level)
    {
        if (level.CarrotReplace || LevelManager.LevelTag != LevelMetrix.NORMAL_LEVEL || PlayerInfoManager.instance is not { CurPlayerInfo.EasterCoin: >= 0 }
            || !GameHelper.ActiveIsOpen || !GameHelper.Eastering)
            return;
        level.CarrotReplace = true;
        var normal = BrickDataBase.GetIndex(nameof(BrickType.Normal));
        var plain = level.list.Where(unit => unit.PrefabIndex == normal && unit.HpValue <= 200).ToList();
        var middling = plain.Where(static unit => unit.HpValue is >= 50 and <= 100).ToList();
        var others = plain.Except(middling).ToList();
        for (var wanted = Rng.Int(3, 6); wanted > 0 && plain.Count > 0; wanted--)
        {
            var from = middling.Count > 0 ? middling : others;
            if (from.Count == 0)
                break;
            var at = Rng.Int(0, from.Count);
            from[at].PrefabIndex = BrickDataBase.GetIndex(nameof(BrickType.Carrot));
            from.RemoveAt(at);
        }
    }
}
