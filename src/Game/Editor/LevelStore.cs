namespace BrickVolley;

/// <summary>
/// The editor's levels, in the player's folder. Levels that came with the game lie behind them: they can be opened too,
/// and saving one makes a copy here.
/// </summary>
static class LevelStore
{
    const string unsaved = "unsaved";

    static string Folder(string tag) => LevelFile.Stored(LevelMetrix.GetLevelStorePath(tag));

    static string BuiltIn(string tag, int number) =>
        Assets.PathOf(LevelFile.BuiltIn(tag == LevelMetrix.SURVIVAL ? LevelMetrix.SURVIVALA : tag, number));

    public static bool IsStored(string tag, int number) => LevelFile.Exists(Folder(tag), number);

    public static bool Exists(string tag, int number) => IsStored(tag, number) || File.Exists(BuiltIn(tag, number));

    public static bool IsHard(string tag, int number) => IsStored(tag, number)
        ? LevelFile.IsMarkedHard(Folder(tag), number)
        : LevelDatabase.IsHard(tag, number);

    public static LevelData Read(string tag, int number) => IsStored(tag, number)
        ? LevelFile.ReadStored(Folder(tag), number)
        : LevelFile.Read(BuiltIn(tag, number), File.ReadAllBytes(BuiltIn(tag, number)), number, IsHard(tag, number));

    /// <summary>What couldn't be opened again is an error, and the file stays as it was.</summary>
    public static void Write(string tag, LevelData level)
    {
        var (number, isHard) = (level.levelConfig.Number, level.levelConfig.IsHard);
        LevelFile.Read(number + LevelFile.Ending, level.ToBytes(), number, isHard);
        LevelFile.Write(Folder(tag), level);
    }

    public static void Delete(string tag, int number) => LevelFile.Delete(Folder(tag), number);

    /// <summary>In rising order.</summary>
    public static List<int> Numbers(string tag) =>
        [.. NumbersIn(Folder(tag)).Union(NumbersIn(Path.GetDirectoryName(BuiltIn(tag, 1))!)).Order()];

    /// <summary>The one that was saved last, and when.</summary>
    public static (int Number, DateTime Time)? Last(string tag) => NumbersIn(Folder(tag))
        .Select(number => (number, File.GetLastWriteTime(Path.Combine(Folder(tag), number + LevelFile.Ending))))
        .OrderByDescending(static file => file.Item2).Cast<(int, DateTime)?>().FirstOrDefault();

    static IEnumerable<int> NumbersIn(string folder) => !Directory.Exists(folder) ? [] :
        Directory.EnumerateFiles(folder, "*" + LevelFile.Ending)
            .Select(static path => int.TryParse(Path.GetFileNameWithoutExtension(path), out var number) ? number : 0)
            .Where(static number => number > 0);

    // Work that isn't saved waits beside the levels, whatever ends the program.

    static string UnsavedFolder(string tag) => LevelFile.Stored(Path.Combine(unsaved, LevelMetrix.GetLevelStorePath(tag)));

    /// <summary>The new work is safe before the old goes.</summary>
    public static void Keep(string tag, LevelData level)
    {
        var old = Unsaved();
        LevelFile.Write(UnsavedFolder(tag), level);
        if (old is var (oldTag, work) && (oldTag, work.levelConfig.Number) != (tag, level.levelConfig.Number))
            LevelFile.Delete(UnsavedFolder(oldTag), work.levelConfig.Number);
    }

    public static void Forget()
    {
        if (Directory.Exists(LevelFile.Stored(unsaved)))
            Directory.Delete(LevelFile.Stored(unsaved), recursive: true);
    }

    public static (string Tag, LevelData Level)? Unsaved()
    {
        foreach (var tag in (string[])[LevelMetrix.NORMAL_LEVEL, LevelMetrix.ONE_BALL_LEVEVEL, LevelMetrix.SURVIVAL])
            foreach (var number in NumbersIn(UnsavedFolder(tag)))
                try
                {
                    return (tag, LevelFile.ReadStored(UnsavedFolder(tag), number));
                }
                catch (Exception exception) when (exception is IOException or UnauthorizedAccessException or InvalidDataException)
                {
                    Log.Warning(exception.Message);
                }
        return null;
    }
}
