/*
 * Keeps each level in a file named after its number; writing takes that number from the level's
 * config, reading hands it back to Load.
 */
namespace BrickVolley.Levels;

/// <summary>The levels that come with the game.</summary>
static class LevelFiles
{
    const string ending = ".map";

    static string PathOf(string folder, int number) => Path.Combine(FolderOf(folder), number + ending);

    public static string FolderOf(string folder) => Path.Combine(Repository.Folder, "assets/level_maps", folder);

    public static byte[] ToBytes(LevelData level) => level.ToBytes();

    /// <summary>
    /// Goes through the file's bytes and back, so MarkOf can strip and zero the copy while the
    /// level keeps its values.
    /// </summary>
    public static LevelData Copy(LevelData level)
    {
        using var reader = new BinaryReader(new MemoryStream(ToBytes(level)));
        var copy = new LevelData();
        copy.Load(level.levelConfig.Number, false, reader);
        return copy;
    }

    public static void Write(string folder, LevelData level) => SafeFile.Write(PathOf(folder, level.levelConfig.Number), level.ToBytes());

    /// <summary>
    /// A missing file is no error, but a missing folder throws.
    /// </summary>
    public static void Delete(string folder, int number) => File.Delete(PathOf(folder, number));

    public static LevelData Read(string folder, int number)
    {
        using var reader = new BinaryReader(File.OpenRead(PathOf(folder, number)));
        var level = new LevelData();
        level.Load(number, false, reader);
        return level;
    }

    /// <summary>In the order of their numbers.</summary>
    public static List<LevelData> ReadAll(string folder) => [.. Numbers(folder).Select(number => Read(folder, number))];

    /// <summary>
    /// Sorted as numbers, so 9 comes before 10; a missing folder gives an empty list, a name that
    /// isn't a number throws.
    /// </summary>
    public static List<int> Numbers(string folder) => !Directory.Exists(FolderOf(folder)) ? [] :
        [.. Directory.GetFiles(FolderOf(folder), "*" + ending).Select(static path => int.Parse(Path.GetFileNameWithoutExtension(path))).Order()];
}
