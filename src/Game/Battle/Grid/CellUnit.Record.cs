namespace BrickVolley;

/// <summary>To and from the level's data.</summary>
public sealed partial class CellUnit
{
    /// <param name="force">Also while it stands nowhere: its cell is -1 then.</param>
    public CellUnitData ToCellUnitData(bool force) => new()
    {
        PrefabIndex = BrickDataBase.GetIndex(UnitPrefabKey.ToString()),
        CellIndex = GetMainCell()?.Index ?? (force ? -1 : throw new InvalidOperationException("main cell can not be null," + UnitPrefabKey)),
        HpValue = HpValue,
        Status = mStatus,
        list = [.. Datalist],
    };

    public void save(BinaryWriter writer) => ToCellUnitData(false).save(writer);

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
