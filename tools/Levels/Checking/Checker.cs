/*
 * Collects faults into one list, first level by level from each folder through Rules and Dead,
 * then for the normal levels together, and last for the roads. Faults made here concern a whole
 * level and carry cell -1.
 */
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
            {
                faults.AddRange(new Rules(folder, level).Check());
                if (new Dead(level).Reason() is { } reason)
                    faults.Add(new(folder, level.levelConfig.Number, -1, reason));
            }
            // Only the first marker found is reported, and its name must be a number: 12.hard
            // becomes a fault of level 12, while int.Parse throws on a word.
            if (Directory.Exists(LevelFiles.FolderOf(folder)) && Directory.GetFiles(LevelFiles.FolderOf(folder), "*.hard") is [var marker, ..])
                faults.Add(new(folder, int.Parse(Path.GetFileNameWithoutExtension(marker)), -1, "which levels are hard stands in the game's table"));
        }
        var levels = LevelFiles.ReadAll(LevelMetrix.NORMAL_LEVEL);
        faults.AddRange(new Neighbours(levels).Check(LevelMetrix.NORMAL_LEVEL));
        // With a highest level of 5 and files for 1, 2 and 4, this reports 3 and 5.
        faults.AddRange(Enumerable.Range(1, new GameSettingAsset().MaxLevelCount).Except(levels.Select(static level => level.levelConfig.Number))
            .Select(static number => new Fault(LevelMetrix.NORMAL_LEVEL, number, -1, "is missing")));
        var main = new Road(LevelMetrix.NORMAL_LEVEL);
        faults.AddRange([.. Novelties.Check(main.Folder, main.Make(main.Rows).Select(static made => made.Level)), .. Sequence.Check(main)]);
        foreach (var road in Road.All.Where(static name => name != "draft").Select(static name => new Road(name)))
            faults.AddRange([.. road.Troubles(), .. Shades.Check(road)]);
        return faults;
    }
}
