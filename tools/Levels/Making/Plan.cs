namespace BrickVolley.Levels;

/// <summary>
/// The difficulty plan of a folder of levels, a line a level: its number, its picture, its pace, then motifs. Words with
/// a colon say more: "ask:Bubble" what to collect, "at:6" the picture's lowest row, "on:11" the columns of the field,
/// "like:20" another level whose bricks are as strong, "mirrored:1" and "colours:2" change the picture.
/// </summary>
static class Plan
{
    public static List<PlanRow> Read(string path) =>
        [.. File.ReadLines(path).Select(static line => line.Split('#')[0]).Where(static line => line.Trim() != "").Select(PlanRow.Read)];

    /// <summary>Between two hard levels it goes up and down.</summary>
    static readonly string[] waves = ["easy", "fair", "gentle", "fair", "tricky"];

    /// <summary>
    /// Proposes the next levels of the road, to be read over and added to the plan: each round goes through all pictures
    /// in another order, turned or in other colours.
    /// </summary>
    public static IEnumerable<PlanRow> Propose(Library library, int from, int to)
    {
        var maker = new Maker(library, new Measures(""));
        var hard = new HardLevelConfig().list.Select(static row => row.hardLevelID).ToHashSet();
        for (var level = from; level <= to; level++)
        {
            var (round, place) = Math.DivRem(level - 1, library.Pictures.Count);
            var picture = Shuffled(library.Pictures, round)[place];
            var pace = hard.Contains(level) ? "hard" : hard.Contains(level - 1) ? "gentle" : waves[level % waves.Length];
            var row = new PlanRow(level, picture, Pace.Of(pace), []) { Like = level, IsMirrored = round % 2 == 1, Colours = round % Board.Colours.Length };
            foreach (var motif in Shuffled(library.Motifs, level))
                if (row.Motifs.Length <= level % 2 && row with { Motifs = [.. row.Motifs, motif] } is var fuller && CanMake(fuller))
                    row = fuller;
            yield return row;
        }

        bool CanMake(PlanRow row)
        {
            try
            {
                maker.Make(row);
                return true;
            }
            catch (FormatException)
            {
                return false;
            }
        }
    }

    static string[] Shuffled(IReadOnlyCollection<string> names, int seed)
    {
        var shuffled = names.ToArray();
        new Random(seed).Shuffle(shuffled);
        return shuffled;
    }
}
