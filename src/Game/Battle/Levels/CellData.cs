/*
 * Reads and writes a cell's own entries as a binary record: the index, a count in one byte, then a
 * type byte and a four-byte value per entry. Load and save must keep the same order.
 */
namespace BrickVolley;

/// <summary>What a level file says about a cell itself.</summary>
public sealed class CellData
{
    public int CellIndex;
    public List<CellDataStruct> list = [];

    public void Load(BinaryReader reader)
    {
        CellIndex = reader.ReadInt32();
        list = [];
        for (int count = reader.ReadByte(); count > 0; count--)
            list.Add(new((CellDataType)reader.ReadByte(), reader.ReadInt32()));
    }

    public void save(BinaryWriter writer)
    {
        writer.Write(CellIndex);
        writer.Write((byte)list.Count);
        foreach (var entry in list)
        {
            writer.Write((byte)entry.type);
            writer.Write(entry.value);
        }
    }

    public int GetCellValue(CellDataType t) => list.ValueOf(t);
}
