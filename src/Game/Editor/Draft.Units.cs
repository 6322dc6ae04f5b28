/*
 * Places, moves and removes bricks in Level.list, treating trains, statues, sticks and portal
 * pairs as groups. Preview composes the pieces a brush would make, checks them with Refuse and
 * links them; Place puts that same result into the level. Move shifts an existing group through
 * the same checks, and Put clears whatever the new pieces cover. Pieces refer to each other by
 * unit id, so ids must stay unique, which lastId provides for. Each public change ends with Touch,
 * after the list is complete.
 */
namespace BrickVolley;

/// <summary>Placing, moving and removing. What belongs together comes and goes as one.</summary>
public sealed partial class Draft
{
    /// <summary>
    /// Keeps column and row apart because a cell number can't express a place beyond the side: with
    /// 11 columns, column -1 of row 3 would become cell 32, the last one of row 2.
    /// </summary>
    readonly record struct Part(CellUnitData Unit, int X, int Y);

    public CellUnitData? UnitAt(int cell)
    {
        var (x, y) = PlaceOf(cell);
        // A unit's own cell is its lower left corner; it covers Columns to the right and Rows
        // upwards, so any covered cell finds it.
        return Level.list.Find(unit => Level.PlaceOf(unit) is var corner && x >= corner.X && y >= corner.Y
            && x < corner.X + unit.Kind.Columns && y < corner.Y + unit.Kind.Rows);
    }

    Point PlaceOf(int cell) => new(cell % Header.Col, cell / Header.Col);

    int CellAt(int x, int y) => y * Header.Col + x;

    /// <summary>What a click would place there, and what speaks against it.</summary>
    public (List<CellUnitData> Units, Refusal? Refusal) Preview(Brush brush, int cell)
    {
        var parts = Compose(brush, PlaceOf(cell));
        var refusal = Refuse(parts);
        foreach (var part in parts)
            part.Unit.CellIndex = CellAt(part.X, part.Y);
        // Linking reads the cells just set, which are only right if no piece was refused. A
        // refused preview therefore comes back without links, and perhaps with fewer pieces.
        if (refusal is null)
            Link([.. parts.Select(static part => part.Unit)]);
        return ([.. parts.Where(IsInside).Select(static part => part.Unit)], refusal);
    }

    public Refusal? Place(Brush brush, int cell)
    {
        var (units, refusal) = Preview(brush, cell);
        if (refusal is not null)
            return refusal;
        Put(units);
        // Previews hand out the same ids again and again; only placing uses them up. With lastId
        // 40 a portal pair gets 41 and 42, and lastId becomes 42.
        lastId += units.Count;
        Touch();
        return null;
    }

    /// <summary>With all that belongs to it, but for the other end of a portal.</summary>
    public Refusal? Move(CellUnitData unit, int toCell)
    {
        var group = PiecesOf(unit);
        var (from, to) = (Level.PlaceOf(unit), PlaceOf(toCell));
        // Every piece shifts by the same distance, so the links between them stay true. The var
        // pattern always matches, and default is never taken.
        var parts = group.ConvertAll(piece => Level.PlaceOf(piece) is var place
            ? new Part(piece, place.X + to.X - from.X, place.Y + to.Y - from.Y) : default);
        if (Refuse(parts) is { } refusal)
            return refusal;
        // Put would take that end off and leave the moved portal without a partner.
        if (unit.Kind.Type == BrickType.Portal && Find(unit.GetCellUnitValue(CellUnitDataType.LINKID)) is { } end && end == UnitAt(toCell))
            return new("Its other end stands there", "Place it on another cell");
        // The group must leave the list before Put, or UnitAt could find a moving piece on its own
        // new cell instead of the brick beneath it, and TakeOff would remove a portal's other end
        // as well.
        Level.list.RemoveAll(group.Contains);
        foreach (var part in parts)
            part.Unit.CellIndex = CellAt(part.X, part.Y);
        Rank(group);
        Put(group);
        Touch();
        return null;
    }

    public void Remove(CellUnitData unit)
    {
        TakeOff(unit);
        Touch();
    }

    /// <summary>
    /// Empties the units only: ground seeds in cellList stay, and lastId goes on counting.
    /// </summary>
    public void ClearAllUnits()
    {
        Level.list.Clear();
        Touch();
    }

    /// <summary>What stood there goes.</summary>
    void Put(List<CellUnitData> units)
    {
        foreach (var unit in units)
        {
            var (x, y) = Level.PlaceOf(unit);
            for (var row = y; row < y + unit.Kind.Rows; row++)
                for (var column = x; column < x + unit.Kind.Columns; column++)
                    if (UnitAt(CellAt(column, row)) is { } old)
                        TakeOff(old);
        }
        // Added only after all cells are cleared, so that the new pieces don't take each other
        // off.
        Level.list.AddRange(units);
    }

    /// <summary>
    /// Leaves Touch to its callers, as Put may call this several times for one change.
    /// </summary>
    void TakeOff(CellUnitData unit)
    {
        var gone = PiecesOf(unit);
        if (unit.Kind.Type == BrickType.Portal && Find(unit.GetCellUnitValue(CellUnitDataType.LINKID)) is { } partner)
            gone.Add(partner);
        Level.list.RemoveAll(gone.Contains);
    }

    CellUnitData? Find(int id) => id < 0 ? null : Level.list.Find(unit => unit.Id == id);

    /// <summary>The train, the statue or the stick that it is a part of: its head or lowest piece comes first.</summary>
    List<CellUnitData> PiecesOf(CellUnitData unit)
    {
        // The list grows while it is walked by index, so links of links are followed too; the
        // Contains check ends the walk where pieces point back at each other.
        var pieces = new List<CellUnitData> { unit };
        for (var i = 0; i < pieces.Count; i++)
            foreach (var link in (ReadOnlySpan<CellUnitDataType>)
                [CellUnitDataType.UP_UNIT_INDEX, CellUnitDataType.DOWN_UNIT_INDEX, CellUnitDataType.LEFT_UNIT_INDEX,
                    CellUnitDataType.RIGHT_UNIT_INDEX])
                if (Find(pieces[i].GetCellUnitValue(link)) is { } next && !pieces.Contains(next))
                    pieces.Add(next);
        // False sorts before true, which puts a train's head first. Rank relies on this order.
        return [.. pieces.OrderBy(static piece => piece.Kind.Type != BrickType.TrainHead).ThenBy(static piece => piece.CellIndex)];
    }

    List<Part> Compose(Brush brush, Point at)
    {
        var parts = new List<Part>();
        switch (brush.Type)
        {
            case >= BrickType.StoneStatue1 and <= BrickType.StoneStatue5:
                // A statue always ends in StoneStatue5 at the top: height 3 gives StoneStatue3, 4
                // and 5 from the bottom up.
                var height = brush.Type - BrickType.StoneStatue1 + 1;
                for (var i = 0; i < height; i++)
                    Add(BrickType.StoneStatue5 - height + 1 + i, 0, i);
                break;
            case BrickType.CandyHaw1:
                // The status is the stick's length and must be at least 1, since Refuse can't take
                // the minimum of an empty list.
                for (var i = 0; i < brush.Status; i++)
                    Add(i == 0 ? BrickType.CandyHaw1 : BrickType.CandyHaw2, 0, i);
                break;
            case BrickType.TrainHead:
                Add(BrickType.TrainHead, 0, 0);
                // The head counts as two of the length. Status 4 sets cabins at columns +2 and +3,
                // status 14 at -1 and -2.
                var (isToLeft, length) = (brush.Status > leftwards, brush.Status % leftwards);
                for (var i = 0; i < length - 2; i++)
                    Add(BrickType.TrainCabin, isToLeft ? -1 - i : 2 + i, 0);
                break;
            case BrickType.Portal:
                Add(BrickType.Portal, 0, 0);
                // The other end goes to the right, or to the left in the last column.
                Add(BrickType.Portal, at.X + 1 < Header.Col ? 1 : -1, 0);
                parts[1].Unit.Status = 1;
                break;
            default:
                Add(brush.Type, 0, 0);
                break;
        }
        return parts;

        void Add(BrickType type, int right, int up) => parts.Add(new(brush.Make(type, lastId + 1 + parts.Count), at.X + right, at.Y + up));
    }

    /// <summary>Of a train's status: from here on its cabins stand on the left.</summary>
    const int leftwards = 10;

    bool IsInside(Part part) =>
        part.X >= 0 && part.Y >= 0 && part.X + part.Unit.Kind.Columns <= Header.Col && part.Y + part.Unit.Kind.Rows <= Header.Row;

    Refusal? Refuse(List<Part> parts)
    {
        // Both rows are inclusive: three pieces of one row each from row 4 give 4 and 6.
        var (lowest, highest) = (parts.Min(static part => part.Y), parts.Max(static part => part.Y + part.Unit.Kind.Rows) - 1);
        if (parts.Exists(part => part.X < 0 || part.X + part.Unit.Kind.Columns > Header.Col))
            return new("It reaches beyond the side", parts.Count > 1 ? "Leave room for all of it, or make it shorter" : "Place it further inside");
        if (lowest < 2)
            return new("The two lowest rows stay free", lowest == 1 ? "Place it one row higher" : "Place it two rows higher");
        if (parts[0].Unit.Kind.Type is BrickType.CandyHaw1 or (>= BrickType.StoneStatue1 and <= BrickType.StoneStatue5) && lowest >= PageRows)
            return new("Statues and sticks stand on the first page", "Go down to page 1");
        // The first blocked row decides the advice. Rows 10 to 14 blocked at 12 have to go three
        // lower, to 7 to 11; where such a shift would end below row 2, only a shorter piece helps.
        for (var row = lowest; row <= highest; row++)
            if (row >= Header.Row || LevelRules.StaysFree(row, PageRows))
                return row == lowest
                    ? row % PageRows == 0
                        ? new("The lowest row of this page stays free", "Place it one row higher")
                        : new("The top row stays free", "Place it lower")
                    : new($"It needs {highest - lowest + 1} free rows",
                        lowest - (highest - row + 1) < 2 ? "Make it shorter" : $"Place it {Rows(highest - row + 1)} lower");
        return null;

        static string Rows(int count) => count == 1 ? "one row" : $"{count} rows";
    }

    /// <summary>As in drawings: what was placed together belongs together.</summary>
    void Link(List<CellUnitData> units)
    {
        var kinds = units.ConvertAll(static unit => unit.PrefabIndex);
        // Ties them in a level of their own, so that bricks already on the board aren't drawn into
        // the group.
        if (units.Count > 1)
            new LevelData { levelConfig = Header, list = units }.TieUnits();
        // A drawing chooses faces of its own.
        foreach (var (unit, kind) in units.Zip(kinds))
            unit.PrefabIndex = kind;
        Rank(units);
    }

    /// <summary>The order in which missiles seek the pieces.</summary>
    void Rank(List<CellUnitData> pieces)
    {
        // The first piece sets the place for all. A statue at column 3, row 2 gets 4582, 4583 and
        // so on upwards, while a train's pieces all share one number. Other kinds keep what they
        // have.
        var (x, y) = Level.PlaceOf(pieces[0]);
        for (var i = 0; i < pieces.Count; i++)
            if (pieces[i].Kind.Type switch
            {
                >= BrickType.StoneStatue1 and <= BrickType.StoneStatue5 => 5000 - 6 * x - 200 * y + i,
                BrickType.CandyHaw1 or BrickType.CandyHaw2 => 500 - 6 * x - 20 * y + i,
                BrickType.TrainHead or BrickType.TrainCabin => 500 - 100 * y - 10 * x,
                _ => (int?)null,
            } is { } rank)
                pieces[i].SetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT, rank);
    }
}
