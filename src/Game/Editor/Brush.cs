namespace BrickVolley;

/// <summary>What a click places.</summary>
public sealed record Brush(BrickType Type, int Status = 0)
{
    public int Hits { get; init; } = 20;

    /// <summary>Hit points of a cake's pieces.</summary>
    public int[] Pieces { get; init; } = [50, 50, 50, 50, 50, 50, 50, 50];

    /// <summary>How long a redirector stays, and whether it falls with the rows.</summary>
    public int Volleys { get; init; } = 1;

    public bool Falls { get; init; }

    public BrickKind Kind => BrickKind.Of(Type);

    /// <summary>The maker chooses the hit points.</summary>
    public bool HasHits => HasOwnHits || Kind.Is(BrickTraits.Numbered) || Kind.Letters is not [{ Strength: 0 }, ..];

    /// <summary>It doesn't begin with those of the brick before.</summary>
    public bool HasOwnHits => Kind.OwnHits is not null;

    internal CellUnitData Make(BrickType type, int id)
    {
        var unit = new CellUnitData
        {
            PrefabIndex = BrickDataBase.GetIndex(type.ToString()), Status = Status, list = [new(CellUnitDataType.ID, id)],
            HpValue = type == BrickType.LockBox ? Status : HasHits ? Hits : Kind.Letters[0].Hits,
        };
        if (type == BrickType.Cake)
            unit.list.AddRange(Pieces.Select(static (hits, i) => new CellUnitDataStruct(CellUnitDataType.CAKE_HP1 + i, hits)));
        if (type == BrickType.InvisibleRotation)
            unit.list.AddRange([new(CellUnitDataType.INVISIBLE_COUNT, Volleys), new(CellUnitDataType.INVISIBLE_FALL, Falls ? 1 : 0)]);
        return unit;
    }
}
