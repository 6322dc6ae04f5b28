namespace BrickVolley.Levels;

/// <summary>
/// The difficulty plan of a folder of levels, a line a level: its number, its picture or idea, its pace. Words
/// with a colon say more, see <see cref="PlanRow.Read"/>; words with "=" give a letter another kind: "O=Ninja,40".
/// A long road has a file a chapter.
/// </summary>
static class Plan
{
    public static string Folder { get; } = Path.Combine(Library.Folder, "Plan");

    public static List<PlanRow> Read(string folder) => [.. Files(folder).SelectMany(File.ReadLines)
        .Select(static line => line.Split('#')[0]).Where(static line => line.Trim() != "").Select(PlanRow.Read).OrderBy(static row => row.Level)];

    static IEnumerable<string> Files(string folder) =>
        Directory.GetFiles(Folder, "*.txt").Where(path => Path.GetFileNameWithoutExtension(path) is var name && (name == folder || name.StartsWith(folder + "-")));
}
