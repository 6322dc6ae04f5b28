namespace BrickVolley.Levels.Tests;

public class IdeaTests
{
    const int seeds = 200;

    /// <summary>All kinds but the last are known there, and none is presented.</summary>
    const int level = 2740;

    static readonly string[] paces = ["gentle", "easy", "fair", "tricky", "hard"];

    static readonly Library library = new();

    public static TheoryData<string> Ideas => new(Idea.All.Keys);

    [Theory, MemberData(nameof(Ideas))]
    public void Whatever_the_seed_the_board_keeps_the_rules_and_can_be_won(string idea)
    {
        var maker = new Maker(library, new Measures(""));
        Assert.Empty(Enumerable.Range(1, seeds).AsParallel().AsOrdered().SelectMany(seed =>
        {
            var row = PlanRow.Read($"{level} {idea} {paces[seed % paces.Length]} seed:{seed}");
            var board = maker.Make(row);
            var wrong = new Rules(LevelMetrix.NORMAL_LEVEL, board).Check().Select(static fault => fault.ToString())
                .Concat(Shades.Check(library, row, board)).Concat(OutOfReach(board));
            return wrong.Select(fault => $"seed {seed}: {fault}");
        }).Take(10));
    }

    /// <summary>What must go but lies behind stone from the start. Machines reach through it.</summary>
    static IEnumerable<string> OutOfReach(LevelData board)
    {
        var (columns, page) = (board.levelConfig.Col, LevelMetrix.FindRowSizeByCol(board.levelConfig.Col));
        if (board.list.Exists(static unit => !unit.Kind.Is(BrickTraits.Immune) && !Likeness.IsPlain(unit.Kind) && unit.Kind.Collects == WinConditonType.None))
            return [];
        var stones = board.list.Where(static unit => unit.Kind.Is(BrickTraits.Immune)).Select(static unit => unit.CellIndex).ToHashSet();
        var (reached, next) = (new HashSet<int> { 0 }, new Stack<int>([0]));
        while (next.TryPop(out var cell))
            foreach (var (x, y) in (IEnumerable<(int, int)>)[(cell % columns - 1, cell / columns), (cell % columns + 1, cell / columns), (cell % columns, cell / columns - 1), (cell % columns, cell / columns + 1)])
                if (x >= 0 && x < columns && y >= 0 && y < page && !stones.Contains(y * columns + x) && reached.Add(y * columns + x))
                    next.Push(y * columns + x);
        return board.list.Where(unit => unit.CellIndex < page * columns && !stones.Contains(unit.CellIndex) && !reached.Contains(unit.CellIndex))
            .Select(static unit => $"no ball gets to the {unit.Kind.Type} in cell {unit.CellIndex}");
    }
}
