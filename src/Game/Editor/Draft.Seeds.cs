namespace BrickVolley;

/// <summary>What a seed decides by the player's skill: a unit's hit points or state, or how likely something comes to a free cell.</summary>
public enum SeedType { Hits = 1, State, Ground }

/// <summary>Each seed holds four numbers, from an easy game to a challenge.</summary>
public sealed partial class Draft
{
    public const int Skills = 4;

    /// <summary>What the brush has when it is taken up.</summary>
    public static int[] UsualSeed(SeedType type) => type switch
    {
        SeedType.Hits => [20, 40, 60, 100],
        SeedType.State => [0, 0, 1, 1],
        _ => [100, 80, 60, 40],
    };

    /// <summary>The entry that says that there is one; its numbers follow.</summary>
    static CellUnitDataType FlagOf(SeedType type) => type == SeedType.Hits ? CellUnitDataType.IS_HP_SEED : CellUnitDataType.IS_STATUS_SEED;

    /// <summary>Null where there is none.</summary>
    public int[]? SeedAt(int cell, SeedType type)
    {
        if (type == SeedType.Ground)
            return Level.cellList.Find(data => data.CellIndex == cell) is { } data && data.GetCellValue(CellDataType.IS_TERRIAN_SEED) > 0
                ? Numbers(i => data.GetCellValue(CellDataType.TERRIAN_SEED_EASY + i)) : null;
        return UnitAt(cell) is { } unit && unit.GetCellUnitValue(FlagOf(type)) > 0 ? Numbers(i => unit.GetCellUnitValue(FlagOf(type) + 1 + i)) : null;

        static int[] Numbers(Func<int, int> read) => [.. Enumerable.Range(0, Skills).Select(read)];
    }

    public bool TakesSeed(int cell, SeedType type) => RefuseSeed(cell, type) is null;

    public Refusal? PlaceSeed(int cell, SeedType type, IReadOnlyList<int> numbers)
    {
        if (RefuseSeed(cell, type) is { } refusal)
            return refusal;
        if (type == SeedType.Ground)
        {
            Level.cellList.RemoveAll(data => data.CellIndex == cell);
            Level.cellList.Add(new()
            {
                CellIndex = cell,
                list = [new(CellDataType.IS_TERRIAN_SEED, 1),
                    .. numbers.Select(static (number, i) => new CellDataStruct(CellDataType.TERRIAN_SEED_EASY + i, number))],
            });
        }
        else
        {
            var unit = UnitAt(cell)!;
            unit.SetCellUnitValue(FlagOf(type), 1);
            for (var i = 0; i < Skills; i++)
                unit.SetCellUnitValue(FlagOf(type) + 1 + i, numbers[i]);
        }
        Touch();
        return null;
    }

    public void RemoveSeed(int cell, SeedType type)
    {
        if (SeedAt(cell, type) is null)
            return;
        if (type == SeedType.Ground)
            Level.cellList.RemoveAll(data => data.CellIndex == cell);
        else
            for (var entry = FlagOf(type); entry <= FlagOf(type) + Skills; entry++)
                UnitAt(cell)!.list.Delete(entry);
        Touch();
    }

    Refusal? RefuseSeed(int cell, SeedType type) => (type, UnitAt(cell)?.Kind.Type) switch
    {
        // One that a brick was placed over stays, and can be changed.
        (SeedType.Ground, not null) when SeedAt(cell, type) is null => new("Ground seeds need a free cell"),
        (SeedType.Ground, _) when cell >= PageRows * Header.Col => new("Ground seeds lie on the first page", "Go down to page 1"),
        (not SeedType.Ground, null) => new("There is no brick to seed", "Click on a brick"),
        (SeedType.State, not (BrickType.Clay or BrickType.Switch)) => new("Only clay and switches have such a state"),
        _ => null,
    };
}
