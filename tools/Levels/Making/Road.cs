namespace BrickVolley.Levels;

/// <summary>A folder of levels: its plan, and what playing has shown.</summary>
sealed class Road(string folder)
{
    public static readonly string[] All =
        [.. Directory.GetFiles(Plan.Folder, "*.txt").Select(static path => Path.GetFileNameWithoutExtension(path).Split('-')[0]).Distinct().Order()];

    public string Folder => folder;

    public List<PlanRow> Rows { get; } = Plan.Read(folder);

    public Measures Measures { get; } = new(Path.Combine(Library.Folder, "Plan", folder + ".measures"));

    /// <summary>All levels of the plan, in its order.</summary>
    public IEnumerable<LevelData> Make()
    {
        var maker = new Maker(new Library(), Measures);
        foreach (var row in Rows)
        {
            var level = maker.Make(row);
            // Where the balls belong to the riddle, so do the hits.
            if (folder == LevelMetrix.NORMAL_LEVEL && row.Balls == 0)
                Classes.Add(level);
            yield return level;
        }
    }

    /// <summary>Survival levels bring no stars, and their balls belong to the riddle.</summary>
    bool IsMeasured => folder is not (LevelMetrix.SURVIVAL or LevelMetrix.SURVIVALA);

    /// <summary>Levels that have changed since they were measured.</summary>
    public IEnumerable<PlanRow> Unmeasured() => !IsMeasured ? [] : Rows.Zip(Make())
        .Where(pair => Measures.Of(pair.First.Level)?.Mark != Measure.MarkOf(pair.Second, pair.First.Pace)).Select(static pair => pair.First);

    /// <summary>What the plan doesn't name any more goes.</summary>
    public void Write()
    {
        foreach (var level in LevelFiles.ReadAll(folder).Where(level => !Rows.Exists(row => row.Level == level.levelConfig.Number)))
            LevelFiles.Delete(folder, level.levelConfig.Number);
        foreach (var level in Make())
            LevelFiles.Write(folder, level);
    }
}
