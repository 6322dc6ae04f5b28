/*
 * Has Maker build boards for every idea with many seeds, and collects what is wrong with them.
 * Three checks share a board: the rules for levels, the shades, and OutOfReach, a flood fill that
 * looks for bricks shut in by stone. The test passes when no seed yields a fault.
 */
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
        // Seeds run in parallel, but AsOrdered keeps their faults in order, so the ten that are
        // shown come from the lowest seeds.
        Assert.Empty(Enumerable.Range(1, seeds).AsParallel().AsOrdered().SelectMany(seed =>
        {
            // The paces take turns with the seed: 7 % 5 = 2 makes seed 7 "fair".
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
        // One breakable thing that is neither plain nor collected is enough to skip the check, as
        // it might reach through stone.
        if (board.list.Exists(static unit =>
            !unit.Kind.Is(BrickTraits.Immune) && !Likeness.IsPlain(unit.Kind) && unit.Kind.Collects == WinConditonType.None))
            return [];
        var stones = board.list.Where(static unit => unit.Kind.Is(BrickTraits.Immune)).Select(static unit => unit.CellIndex).ToHashSet();
        // The fill starts in cell 0 and goes to four sides only, so a diagonal gap between two
        // stones is no way through.
        var (reached, next) = (new HashSet<int> { 0 }, new Stack<int>([0]));
        while (next.TryPop(out var cell))
        {
            var (x, y) = (cell % columns, cell / columns);
            // Columns are checked before the index is made, or the end of one row would touch the
            // start of the next: with 10 columns, cell 9 is no neighbour of cell 10. Add refuses
            // cells already reached, which ends the loop.
            foreach (var (nextX, nextY) in ((int, int)[])[(x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1)])
                if (nextX >= 0 && nextX < columns && nextY >= 0 && nextY < page
                    && nextY * columns + nextX is var near && !stones.Contains(near) && reached.Add(near))
                    next.Push(near);
        }
        // Units above the first page are left out, because the fill never goes there.
        return board.list.Where(unit => unit.CellIndex < page * columns && !stones.Contains(unit.CellIndex) && !reached.Contains(unit.CellIndex))
            .Select(static unit => $"no ball gets to the {unit.Kind.Type} in cell {unit.CellIndex}");
    }
}
