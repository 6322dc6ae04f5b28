namespace BrickVolley;

/// <summary>A brick or obstacle as a level file holds it.</summary>
public sealed class CellUnitData
{
    /// <summary>The kind's number in level files; see <see cref="BrickDataBase"/>.</summary>
    public int PrefabIndex;

    /// <summary>The main cell in the whole level.</summary>
    public int CellIndex;

    public int Status;
    public int HpValue;
    public List<CellUnitDataStruct> list = [];

    public BrickKind Kind => BrickDataBase.GetKindByIndex(PrefabIndex);

    public int Id => GetCellUnitValue(CellUnitDataType.ID);

    public void Load(BinaryReader reader)
    {
        PrefabIndex = reader.ReadByte();
        CellIndex = reader.ReadInt32();
        HpValue = reader.ReadInt32();
        Status = reader.ReadByte();
        list = [];
        for (int count = reader.ReadByte(); count > 0; count--)
            list.Add(new((CellUnitDataType)reader.ReadByte(), reader.ReadInt32()));
    }

    public void save(BinaryWriter writer)
    {
        writer.Write((byte)PrefabIndex);
        writer.Write(CellIndex);
        writer.Write(HpValue);
        writer.Write((byte)Status);
        writer.Write((byte)list.Count);
        foreach (var entry in list)
        {
            writer.Write((byte)entry.type);
            writer.Write(entry.value);
        }
    }

    public int GetCellUnitValue(CellUnitDataType t) => list.ValueOf(t);

    public void SetCellUnitValue(CellUnitDataType t, int v)
    {
        if (list.Entry(t) is { } entry)
            entry.value = v;
        else
            list.Add(new(t, v));
    }

    /// <summary>The hit points depend on how well the player plays.</summary>
    public bool IsHpSeed() => GetCellUnitValue(CellUnitDataType.IS_HP_SEED) > 0;

    /// <summary>Percent of <see cref="HpValue"/>.</summary>
    public int GetHpSeedValue(int playerLevel) => SeedValue(CellUnitDataType.HP_SEED_EASY, playerLevel);

    /// <summary>For some players the unit is a plain brick.</summary>
    public bool IsStatusSeed() => GetCellUnitValue(CellUnitDataType.IS_STATUS_SEED) > 0;

    public int GetStatusSeedValue(int playerLevel) => SeedValue(CellUnitDataType.STATUS_SEED_EASY, playerLevel);

    int SeedValue(CellUnitDataType easiest, int playerLevel) =>
        GetCellUnitValue(playerLevel is >= 0 and <= 3 ? easiest + playerLevel : easiest);
}
