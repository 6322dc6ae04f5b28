namespace BrickVolley.Levels;

/// <summary>A level to be made: its picture, its pace, and the motifs that go into the picture.</summary>
/// <param name="Asks">What the player must collect; nothing when all bricks have to go.</param>
/// <param name="Bottom">The level's row where the picture begins; 0 for the usual one.</param>
sealed record PlanRow(int Level, string Picture, Pace Pace, string[] Motifs, WinConditonType[] Asks, int Bottom = 0);

/// <summary>
/// The difficulty plan of a folder of levels, a line a level: its number, its picture, its pace, then motifs
/// ("laser*2" for two of them), what it asks for ("ask:Bubble") and the row where it begins ("at:6").
/// </summary>
static class Plan
{
    public static List<PlanRow> Read(string path) =>
        [.. File.ReadLines(path).Select(static line => line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries))
            .Where(static words => words.Length > 0).Select(Row)];

    static PlanRow Row(string[] words) => new(int.Parse(words[0]), words[1], Pace.Of(words[2]),
        [.. words.Skip(3).Where(static word => !word.Contains(':')).SelectMany(Repeated)],
        [.. Said(words, "ask:").Select(Enum.Parse<WinConditonType>)],
        Said(words, "at:").Select(int.Parse).FirstOrDefault());

    static IEnumerable<string> Said(string[] words, string about) =>
        words.Where(word => word.StartsWith(about)).Select(word => word[about.Length..]);

    static IEnumerable<string> Repeated(string word) =>
        word.Split('*') is [var name, var times] ? Enumerable.Repeat(name, int.Parse(times)) : [word];
}
