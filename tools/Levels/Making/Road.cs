namespace BrickVolley.Levels;

/// <summary>A folder of levels: its plan, and what playing has shown.</summary>
sealed class Road
{
    /// <summary>The game's last level. What the plan has beyond it is still being drawn.</summary>
    static readonly int last = new GameSettingAsset().MaxLevelCount;

    public static readonly string[] All =
        [.. Directory.GetFiles(Plan.Folder, "*.txt").Select(static path => Path.GetFileNameWithoutExtension(path).Split('-')[0]).Distinct().Order()];

    readonly List<Fault> unread = [];

    public Road(string folder)
    {
        Folder = folder;
        Rows = Plan.Read(folder, unread);
        Measures = new(Path.Combine(Library.Folder, "Plan", folder + ".measures"));
    }

    public string Folder { get; }

    /// <summary>All that can be read of the plan.</summary>
    public List<PlanRow> Rows { get; }

    public Measures Measures { get; }

    /// <summary>Beyond the last level only what has been tuned becomes a file.</summary>
    public IEnumerable<PlanRow> Ready => Rows.Where(row => Folder != LevelMetrix.NORMAL_LEVEL || row.Level <= last || Measures.Of(row.Level) is not null);

    /// <summary>Some rows as levels, in their order. One that can't be made is left out and harms no other.</summary>
    /// <param name="troubles">Takes the reasons.</param>
    public IEnumerable<(PlanRow Row, LevelData Level)> Make(IEnumerable<PlanRow> rows, List<Fault>? troubles = null)
    {
        var maker = new Maker(new Library(), Measures);
        foreach (var row in rows)
        {
            LevelData level;
            try
            {
                level = maker.Make(row);
            }
            catch (FormatException e)
            {
                troubles?.Add(new(Folder, row.Level, -1, e.Message));
                continue;
            }
            // Where the balls belong to the riddle, so do the hits.
            if (Folder == LevelMetrix.NORMAL_LEVEL && row.Balls == 0)
                Classes.Add(level);
            yield return (row, level);
        }
    }

    /// <summary>Survival levels bring no stars, and their balls belong to the riddle.</summary>
    bool IsMeasured => Folder is not (LevelMetrix.SURVIVAL or LevelMetrix.SURVIVALA);

    /// <summary>Levels that have changed since they were measured.</summary>
    public IEnumerable<PlanRow> Unmeasured() => !IsMeasured ? [] : Make(Ready)
        .Where(pair => Measures.Of(pair.Row.Level)?.Mark != Measure.MarkOf(pair.Level, pair.Row.Pace)).Select(static pair => pair.Row);

    /// <summary>What can't be read or made, and why.</summary>
    public List<Fault> Troubles()
    {
        var troubles = unread.ToList();
        foreach (var _ in Make(Rows, troubles))
        {
        }
        return troubles;
    }

    /// <summary>Files of all levels that are ready; all others go.</summary>
    public void Write()
    {
        var made = Write(Ready).Select(static row => row.Level).ToHashSet();
        foreach (var number in LevelFiles.Numbers(Folder).Where(number => !made.Contains(number)))
            LevelFiles.Delete(Folder, number);
    }

    /// <returns>Those that could be made.</returns>
    public List<PlanRow> Write(IEnumerable<PlanRow> rows)
    {
        var made = new List<PlanRow>();
        foreach (var (row, level) in Make(rows))
        {
            LevelFiles.Write(Folder, level);
            made.Add(row);
        }
        return made;
    }
}
