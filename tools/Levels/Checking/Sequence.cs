namespace BrickVolley.Levels;

/// <summary>What a road as a whole must keep, so that it stays new: no picture comes twice, and no idea soon again.</summary>
static class Sequence
{
    /// <summary>Levels between two boards of one idea.</summary>
    const int rest = 12;

    /// <summary>Levels on a sheet, and how many of them may be fillers.</summary>
    const int sheet = 25, mostFillers = 2;

    /// <summary>After these levels quiet ones get rarer: at most a third of a card. And no level is won by sheer number.</summary>
    const int youth = 300, card = 40, mostQuiet = card / 3, mostBalls = 100;

    public static IEnumerable<Fault> Check(Road road)
    {
        foreach (var same in road.Rows.GroupBy(static row => (row.Picture, row.Seed)).Where(static same => same.Count() > 1))
            yield return new(road.Folder, same.Last().Level, -1, $"\"{same.Key.Picture}\" was there in level {same.First().Level}");
        var hard = new HardLevelConfig().list.Select(static row => row.hardLevelID).ToHashSet();
        foreach (var row in road.Rows.Where(row => row.Pace.Name == "hard" != hard.Contains(row.Level)))
            yield return new(road.Folder, row.Level, -1, row.Pace.Name == "hard" ? "is hard, and the game doesn't mark it" : "is marked as hard by the game");
        foreach (var fillers in road.Rows.Where(static row => row.IsFiller).GroupBy(static row => (row.Level - 1) / sheet))
            if (fillers.Count() > mostFillers)
                yield return new(road.Folder, fillers.Last().Level, -1, $"is filler number {fillers.Count()} among {sheet} levels");
        foreach (var part in road.Rows.Where(static row => row.Level > youth).GroupBy(static row => (row.Level - 1 - youth) / card))
            if (part.Count(static row => row.Pace.Name is "gentle" or "easy") is > mostQuiet and var quiet)
                yield return new(road.Folder, part.Last().Level, -1, $"ends {card} levels of which {quiet} are gentle or easy");
        foreach (var row in road.Rows.Where(row => row.Level > youth && row.Balls == 0 && road.Measures.Of(row.Level)?.Balls > mostBalls))
            yield return new(road.Folder, row.Level, -1, $"needs {road.Measures.Of(row.Level)!.Balls} balls; where that is the joke, say \"balls:\"");
        foreach (var idea in road.Rows.GroupBy(IdeaOf))
            foreach (var (earlier, later) in idea.Zip(idea.Skip(1)))
                if (later.Level - earlier.Level < rest)
                    yield return new(road.Folder, later.Level, -1, $"the idea \"{idea.Key}\" was there in level {earlier.Level}");
    }

    /// <summary>Boards of one idea are called "tube-1", "tube-2" and so on.</summary>
    static string IdeaOf(PlanRow row) => row.Picture.Split('-')[0];
}
