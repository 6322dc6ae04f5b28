namespace BrickVolley.Levels;

/// <summary>New kinds of bricks: the first level that holds one presents it, so each comes alone and in the order of the game's table.</summary>
static class Novelties
{
    /// <param name="road">In the order of their numbers.</param>
    public static IEnumerable<Fault> Check(string folder, IEnumerable<LevelData> road)
    {
        var levels = road.Select(static level => (level.levelConfig.Number, Kinds: level.list.Select(static unit => unit.Kind.Type).ToHashSet())).ToList();
        var (before, earlier) = (0, BrickType.Normal);
        foreach (var row in new BrickGuideConfig().list)
        {
            var first = levels.Find(level => level.Kinds.Overlaps(row.kinds)).Number;
            if ((first == 0 || first > row.level) && row.level <= levels[^1].Number)
                yield return new(folder, row.level, -1, $"the level presents a {row.kinds[0]}, and nobody has met one");
            if (first == 0)
                continue;
            if (first <= before)
                yield return new(folder, first, -1, $"brings the first {row.kinds[0]}, and level {before} the first {earlier}: that lesson has to come before");
            (before, earlier) = (first, row.kinds[0]);
        }
    }

    /// <summary>Kinds that players never meet: they are on none of the roads, and nothing there throws them.</summary>
    public static IEnumerable<BrickType> Unused()
    {
        var met = Road.All.SelectMany(LevelFiles.ReadAll).SelectMany(static level => level.list).Select(static unit => unit.Kind).ToHashSet();
        return BrickKind.All.Except(met).Select(static kind => kind.Type).Except(met.SelectMany(static kind => kind.Makes));
    }
}
