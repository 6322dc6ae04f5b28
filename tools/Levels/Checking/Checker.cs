namespace BrickVolley.Levels;

/// <summary>Checks all levels that come with the game, and that none is missing.</summary>
static class Checker
{
    static readonly string[] folders = [LevelMetrix.NORMAL_LEVEL, LevelMetrix.ONE_BALL_LEVEVEL, LevelMetrix.SURVIVAL, LevelMetrix.SURVIVALA];

    public static List<Fault> Check()
    {
        var faults = new List<Fault>();
        foreach (var folder in folders)
        {
            foreach (var level in LevelFiles.ReadAll(folder))
                faults.AddRange(new Rules(folder, level).Check());
            if (Directory.Exists(LevelFiles.FolderOf(folder)) && Directory.GetFiles(LevelFiles.FolderOf(folder), "*.hard") is [var marker, ..])
                faults.Add(new(folder, int.Parse(Path.GetFileNameWithoutExtension(marker)), -1, "which levels are hard stands in the game's table"));
        }
        var levels = LevelFiles.ReadAll(LevelMetrix.NORMAL_LEVEL);
        faults.AddRange(new Neighbours(levels).Check(LevelMetrix.NORMAL_LEVEL));
        var there = levels.Select(static level => level.levelConfig.Number).ToHashSet();
        var last = new GameSettingAsset().MaxLevelCount;
        there.SymmetricExceptWith(Enumerable.Range(1, last));
        faults.AddRange(there.Select(number => new Fault(LevelMetrix.NORMAL_LEVEL, number, -1, number > last ? $"the road ends at {last}" : "is missing")));
        faults.AddRange(Sequence.Check(new Road(LevelMetrix.NORMAL_LEVEL)));
        faults.AddRange(Road.All.SelectMany(static name => Shades.Check(new Road(name))));
        return faults;
    }
}
