namespace BrickVolley;

/// <summary>Where levels lie, and how one is read; every refusal names the file.</summary>
static class LevelFile
{
    public const string Ending = ".map";
    public const string HardEnding = ".hard";

    /// <summary>Bytes, far above any real one.</summary>
    public const int Largest = 1_000_000;

    /// <summary>Levels that came with the game.</summary>
    public static string BuiltIn(string folder, int number) => $"Assets/level_maps/{folder}/{number}{Ending}";

    /// <summary>Levels that were downloaded later; they go before built-in ones.</summary>
    public static string Downloaded(string levelFolder) => Path.Combine(App.DataFolder, VersionManager.DownLevelDirName, levelFolder);

    /// <summary>Levels made in the editor.</summary>
    public static string Stored(string folder) => Path.Combine(App.DataFolder, folder);

    public static bool Exists(string folder, int number) => File.Exists(Path.Combine(folder, number + Ending));

    /// <summary>Safely over an older one. An empty file beside it marks a hard level.</summary>
    public static void Write(string folder, LevelData level)
    {
        var name = Path.Combine(folder, level.levelConfig.Number.ToString());
        SafeFile.Write(name + Ending, level.ToBytes());
        if (level.levelConfig.IsHard)
            SafeFile.Write(name + HardEnding, []);
        else
            File.Delete(name + HardEnding);
    }

    public static void Delete(string folder, int number)
    {
        foreach (var ending in (string[])[Ending, HardEnding])
            if (Path.Combine(folder, number + ending) is var file && File.Exists(file))
                File.Delete(file);
    }

    public static bool IsMarkedHard(string folder, int number) => File.Exists(Path.Combine(folder, number + HardEnding));

    /// <summary>One from the editor, with its mark.</summary>
    public static LevelData ReadStored(string folder, int number) => Read(folder, number, IsMarkedHard(folder, number));

    static LevelData Read(string folder, int number, bool isHard)
    {
        var path = Path.Combine(folder, number + Ending);
        if (!File.Exists(path))
            throw new FileNotFoundException("can not load level" + number);
        return Read(path, SafeFile.Patiently(() => ReadContent(path)), number, isHard);
    }

    static byte[] ReadContent(string path)
    {
        using var file = File.OpenRead(path);
        // Of one that is too large enough to tell.
        var content = new byte[Math.Min(file.Length, Largest + 1)];
        file.ReadExactly(content);
        return content;
    }

    /// <summary>
    /// Null if there is none. One that can't be read makes room for the built-in one, and its pack comes again with the next start.
    /// </summary>
    public static LevelData? ReadDownloaded(string levelFolder, int number)
    {
        var folder = Downloaded(levelFolder);
        if (!Exists(folder, number))
            return null;
        try
        {
            // Those of the road are in a table, as other screens ask for them before any file is read.
            return Read(folder, number, levelFolder == LevelMetrix.NORMAL_LEVEL ? LevelDatabase.IsLevelHard(number) : IsMarkedHard(folder, number));
        }
        catch (InvalidDataException exception)
        {
            Log.Warning(exception.Message);
            Delete(folder, number);
            VersionManager.ForgetPacks(levelFolder);
            return null;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // It may be whole, and only shut.
            Log.Warning(exception.Message);
            return null;
        }
    }

    /// <summary>Refuses also what can be read but not played or won.</summary>
    public static LevelData ReadSound(string path, byte[] content, int number)
    {
        var level = Read(path, content, number, isHard: false);
        return new LevelRules(level).Check().FirstOrDefault() is { } fault ? throw new InvalidDataException($"{path}: {fault.Rule}") : level;
    }

    public static LevelData Read(string path, byte[] content, int number, bool isHard)
    {
        if (content.Length > Largest)
            throw new InvalidDataException($"Level File Load Error ,{path}: the file is too large");
        using var reader = new BinaryReader(new MemoryStream(content));
        var level = new LevelData();
        try
        {
            level.Load(number, isHard, reader);
        }
        catch (EndOfStreamException)
        {
            throw new InvalidDataException($"Level File Load Error ,{path}: the file is cut off");
        }
        catch (Exception exception) when (exception is InvalidDataException or KeyNotFoundException)
        {
            throw new InvalidDataException($"Level File Load Error ,{path}: {exception.Message}", exception);
        }
        return level;
    }
}
