/*
 * Looks for units that nothing can remove and compares them with the level's win conditions.
 * Reason gathers them from SafeCages, SafeHens and Sealed, and names a unit for the first target
 * that they put out of reach. The searches share the cell map built at construction. Some kinds of
 * bricks turn parts of the search off, since steps between neighbouring cells can't follow their
 * effects.
 */
namespace BrickVolley.Levels;

/// <summary>What the level wants gone and nothing on the board can harm, as far as a drawing shows that. It saves the bots a long search.</summary>
sealed class Dead(LevelData level)
{
    /// <summary>These reach what no ball does.</summary>
    static readonly BrickType[] farReaching =
    [
        BrickType.Bomb2x2, BrickType.Bomb3x3, BrickType.HorizontalBomb, BrickType.VerticalBomb, BrickType.Lighting, BrickType.Missile, BrickType.MissileLauncher2x2,
        BrickType.LaserHorizontal, BrickType.LaserVertical, BrickType.LaserCross, BrickType.SunFlower, BrickType.Suprise, BrickType.Variety,
    ];

    readonly int columns = level.levelConfig.Col;
    /// <summary>
    /// Each cell that a unit covers leads to it: with 11 columns a 2x2 at cell 24 fills 24, 25, 35
    /// and 36. Where units overlap, the first in the list keeps the cell.
    /// </summary>
    readonly Dictionary<int, CellUnitData> cells = level.list.SelectMany(unit => from row in Enumerable.Range(0, unit.Kind.Rows)
                                                                                 from column in Enumerable.Range(0, unit.Kind.Columns)
                                                                                 select (Cell: unit.CellIndex + row * level.levelConfig.Col + column, unit))
        .DistinctBy(static one => one.Cell).ToDictionary(static one => one.Cell, static one => one.unit);

    bool Has(params BrickType[] kinds) => level.list.Exists(unit => kinds.Contains(unit.Kind.Type));

    /// <returns>Why the level can't be won; null when it may be.</returns>
    public string? Reason()
    {
        // A big bomb takes everything along.
        if (Has(BrickType.Bomb2x2, BrickType.Bomb3x3, BrickType.Suprise))
            return null;
        var safe = SafeCages().Concat(SafeHens()).Concat(Sealed()).Distinct().ToList();
        foreach (var (type, number) in level.levelConfig.TargetTypes.Zip(level.levelConfig.TargetNumbers))
        {
            var kept = safe.Where(unit => type == WinConditonType.AllBrick ? !unit.Kind.Is(BrickTraits.Optional) : type != WinConditonType.None && unit.Kind.Collects == type).ToList();
            // One kept brick spoils AllBrick; a collecting target fails only when too few remain:
            // with 5 on the board and 2 kept, 3 can't meet a target of 4.
            if (kept is [var first, ..] && (type == WinConditonType.AllBrick || level.CountFor(type) - kept.Count < number))
                return $"nothing on the board can harm the {first.Kind.Type} in column {first.CellIndex % columns + 1}, row {first.CellIndex / columns + 1}";
        }
        return null;
    }

    /// <summary>They open when nothing stands beside them any more.</summary>
    IEnumerable<CellUnitData> SafeCages()
    {
        var cages = level.list.Where(static unit => unit.Kind.Type == BrickType.Cage).ToHashSet();
        // Two touching cages hold each other shut, and so does a rock beside one. Passes repeat
        // until none removes a cage.
        while (cages.RemoveWhere(cage => !Beside(cage.CellIndex).Any(cell => cells.TryGetValue(cell, out var other) && (cages.Contains(other) || other.Kind.Type == BrickType.Rock))) > 0)
        {
        }
        return cages;
    }

    /// <summary>Only what is stronger than a ball knocks them over.</summary>
    IEnumerable<CellUnitData> SafeHens() => Has(farReaching) ? [] : level.list.Where(static unit => unit.Kind.Type == BrickType.Chicken);

    /// <summary>Behind walls that never fall.</summary>
    IEnumerable<CellUnitData> Sealed()
    {
        if (Has([.. farReaching, BrickType.Portal, BrickType.RotationCan, BrickType.Ninja]))
            return [];
        // Floods from the first row through everything but rocks, since other bricks may give way.
        // Cells outside the board are dropped when popped, and open.Add refuses visited ones,
        // which ends the loop.
        var (open, next) = (new HashSet<int>(), new Stack<int>(Enumerable.Range(0, columns)));
        while (next.TryPop(out var cell))
            if (cell >= 0 && cell < level.levelConfig.Row * columns && cells.GetValueOrDefault(cell)?.Kind.Type != BrickType.Rock && open.Add(cell))
                foreach (var near in Beside(cell))
                    next.Push(near);
        // A unit of several cells is sealed only when the flood reached none of them.
        return cells.Where(one => one.Value.Kind.Type != BrickType.Rock).GroupBy(static one => one.Value, static one => one.Key)
            .Where(unit => !unit.Any(open.Contains) && !unit.Key.Kind.Is(BrickTraits.Immune)).Select(static unit => unit.Key);
    }

    /// <summary>
    /// The side checks stop a step from wrapping into another row. Cells above and below may lie
    /// off the board, so callers have to cope with such numbers.
    /// </summary>
    IEnumerable<int> Beside(int cell)
    {
        if (cell % columns > 0)
            yield return cell - 1;
        if (cell % columns < columns - 1)
            yield return cell + 1;
        yield return cell + columns;
        yield return cell - columns;
    }
}
