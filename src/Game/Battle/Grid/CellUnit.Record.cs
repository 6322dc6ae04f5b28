namespace BrickVolley;

/// <summary>To and from the level's data.</summary>
public sealed partial class CellUnit
{
    public CellUnitData ToCellUnitData() => new()
    {
        PrefabIndex = BrickDataBase.GetIndex(UnitPrefabKey.ToString()),
        CellIndex = GetMainCell()?.Index ?? -1,
        HpValue = HpValue,
        Status = mStatus,
        list = [.. Datalist],
    };

    /// <summary>Entries stay the level's own, so that a change lasts for its next battle; a cake writes into its.</summary>
    public void FromCellUnitData(CellUnitData data)
    {
        HpValue = data.HpValue;
        mStatus = data.Status;
        Datalist = UnitPrefabKey == BrickType.Cake
            ? [.. data.list.Select(static entry => new CellUnitDataStruct(entry.type, entry.value))]
            : [.. data.list];
    }
}
