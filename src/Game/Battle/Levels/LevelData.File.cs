/*
 * Turns a level into bytes and back. Load and Save go through the same order: version, header,
 * bricks, cells with entries, targets. What a later form added is read and written only from that
 * version on, so both sides must change together. Load checks values as they come and throws
 * InvalidDataException at the first bad one.
 */
namespace BrickVolley;

/// <summary>The four forms of level files. Each has what the one before has, and more.</summary>
public sealed partial class LevelData
{
    const int newest = 4;

    /// <summary>An error says what is wrong with a file that can't be played.</summary>
    public void Load(int number, bool isHard, BinaryReader bReader)
    {
        Version = bReader.ReadInt32();
        if (Version is < 1 or > newest)
            throw new InvalidDataException($"version {Version} is unknown");
        var config = new LevelConfigStruct { Number = number, IsHard = isHard, RoundCounter = bReader.ReadInt32() };
        for (var i = 0; i < 3; i++)
            config.StarScore[i] = bReader.ReadInt32();
        config.InitBallCount = bReader.ReadInt32();
        config.Row = bReader.ReadInt32();
        config.Col = bReader.ReadInt32();
        if (Version >= 3)
            config.Tag = bReader.ReadByte();
        // Older files leave both at 0, which means the usual speed and the ball's own size.
        if (Version >= 4)
        {
            config.BallSpeed = bReader.ReadInt32();
            config.BallSize = bReader.ReadInt32();
        }
        // Must come before the bricks and cells, whose checks take their bounds from Row and Col.
        // A header that fails here leaves the level's previous content in place, apart from
        // Version; a bad brick further on leaves the new one partly filled.
        CheckHeader(config);

        (levelConfig, list, cellList) = (config, [], []);
        var bricks = bReader.ReadInt32();
        Check(bricks <= mostBricks, "bricks", bricks);
        for (var count = bricks; count > 0; count--)
        {
            var unit = new CellUnitData();
            unit.Load(bReader);
            CheckUnit(unit);
            list.Add(unit);
        }
        for (var count = Version >= 2 ? bReader.ReadInt32() : 0; count > 0; count--)
        {
            var cell = new CellData();
            cell.Load(bReader);
            CheckCell(cell);
            cellList.Add(cell);
        }
        LoadTargets(bReader);
    }

    void LoadTargets(BinaryReader reader)
    {
        var slots = Version >= 4 ? 3 : 2;
        levelConfig.TargetTypes = new WinConditonType[slots];
        levelConfig.TargetNumbers = new int[slots];
        // A file may end before its targets, and the slots then stay as they were created. Asking
        // for position and length needs a stream that can seek.
        if (reader.BaseStream.Position == reader.BaseStream.Length)
            return;
        var count = reader.ReadInt32();
        if (count > slots)
            throw new InvalidDataException($"{count} targets are too many");
        for (var i = 0; i < count; i++)
        {
            // Files hold a number that BrickDataBase maps to the target type; SaveTargets maps it
            // back.
            levelConfig.TargetTypes[i] = BrickDataBase.GetContionTypeByIndex(reader.ReadByte());
            levelConfig.TargetNumbers[i] = reader.ReadInt32();
        }
    }

    /// <summary>As a file of the newest form.</summary>
    public byte[] ToBytes()
    {
        using var content = new MemoryStream();
        // The writer is closed first, so that all its bytes have reached the stream. ToArray still
        // works on a closed MemoryStream.
        using (var writer = new BinaryWriter(content))
            Save(newest, writer);
        return content.ToArray();
    }

    /// <summary>
    /// The form follows the parameter, not the Version field. An older one drops what it has no
    /// place for: version 2 leaves out the tag, ball speed and ball size.
    /// </summary>
    public void Save(int version, BinaryWriter writer)
    {
        writer.Write(version);
        writer.Write(levelConfig.RoundCounter);
        foreach (var score in levelConfig.StarScore)
            writer.Write(score);
        writer.Write(levelConfig.InitBallCount);
        writer.Write(levelConfig.Row);
        writer.Write(levelConfig.Col);
        if (version >= 3)
            writer.Write((byte)levelConfig.Tag);
        if (version >= 4)
        {
            writer.Write(levelConfig.BallSpeed);
            writer.Write(levelConfig.BallSize);
        }
        writer.Write(list.Count);
        foreach (var unit in list)
            unit.save(writer);
        if (version >= 2)
        {
            writer.Write(cellList.Count);
            foreach (var cell in cellList)
                cell.save(writer);
        }
        SaveTargets(writer);
    }

    void SaveTargets(BinaryWriter writer)
    {
        var types = levelConfig.TargetTypes;
        // Empty slots are skipped, so targets move up when read again: one in the second slot
        // alone is written with count 1 and comes back in the first.
        writer.Write(types.Count(static type => type != WinConditonType.None));
        for (var i = 0; i < types.Length; i++)
        {
            if (types[i] == WinConditonType.None)
                continue;
            writer.Write((byte)BrickDataBase.GetContionIndexByType(types[i]));
            writer.Write(levelConfig.TargetNumbers[i]);
        }
    }
}
