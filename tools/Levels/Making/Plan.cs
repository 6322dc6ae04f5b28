namespace BrickVolley.Levels;

/// <summary>
/// The difficulty plan of a folder of levels, a line a level: its number, its picture or idea, its pace. Words
/// with a colon say more, see <see cref="PlanRow.Read"/>; words with "=" give a letter another kind: "O=Ninja,40".
/// A long road has a file a chapter.
/// </summary>
static class Plan
{
    public static string Folder { get; } = Path.Combine(Library.Folder, "Plan");

    /// <param name="troubles">Takes what can't be read.</param>
    public static List<PlanRow> Read(string folder, List<Fault> troubles)
    {
        var rows = new List<PlanRow>();
        foreach (var line in Files(folder).SelectMany(File.ReadLines).Select(static line => line.Split('#')[0]).Where(static line => line.Trim() != ""))
            try
            {
                rows.Add(PlanRow.Read(line));
            }
            catch (Exception e) when (e is FormatException or ArgumentException or IndexOutOfRangeException or OverflowException)
            {
                troubles.Add(new(folder, int.TryParse(line.Split(' ', StringSplitOptions.RemoveEmptyEntries)[0], out var level) ? level : 0, -1, $"\"{line.Trim()}\" is no level: {e.Message}"));
            }
        foreach (var again in rows.GroupBy(static row => row.Level).SelectMany(static same => same.Skip(1)).ToList())
        {
            troubles.Add(new(folder, again.Level, -1, $"has a second line in the plan: {again.Picture}"));
            rows.Remove(again);
        }
        return [.. rows.OrderBy(static row => row.Level)];
    }

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Folder, "*.txt").Where(path => Path.GetFileNameWithoutExtension(path) is var name && (name == folder || name.StartsWith(folder + "-"))).Order(StringComparer.Ordinal);
}
