namespace BrickVolley.Levels;

/// <summary>Puts a finished picture onto the rows of a level, as bricks with hit points.</summary>
/// <param name="strongest">Hit points of the strongest small brick.</param>
sealed class Layout(Board board, Picture picture, int strongest, Frame frame)
{
    /// <param name="Part">None for plain bricks.</param>
    readonly record struct Brick(BrickType Kind, int X, int Y, char Letter, Part? Part);

    readonly HashSet<(int, int)> taken = [];
    readonly List<Brick> bricks = [];

    public LevelData Build()
    {
        for (var y = 0; y < board.Rows; y++)
            for (var x = 0; x < board.Columns; x++)
                if (!board.IsFree(x, y) && !taken.Contains((x, y)))
                    bricks.Add(Choose(x, y));
        var level = new LevelData { cellList = [.. LandingCells()] };
        for (var i = 0; i < bricks.Count; i++)
            level.AddCellUnitData(Unit(bricks[i], i + 1));
        var top = level.list.Max(unit => unit.CellIndex / frame.Columns + unit.Kind.Rows);
        level.levelConfig = new() { Col = frame.Columns, Row = (top + frame.Page - 1) / frame.Page * frame.Page };
        level.TieUnits();
        return level;
    }

    IEnumerable<CellData> LandingCells() =>
        from y in Enumerable.Range(0, board.Rows)
        from x in Enumerable.Range(0, board.Columns)
        where board[x, y] == Board.Landing
        select new CellData
        {
            CellIndex = CellIndex(x, y),
            list = [new(CellDataType.IS_TERRIAN_SEED, 1), .. Enumerable.Range(0, Draft.Skills).Select(static i => new CellDataStruct(CellDataType.TERRIAN_SEED_EASY + i, 100))],
        };

    int CellIndex(int x, int y) => LevelRow(y) * frame.Columns + (frame.Columns - board.Columns) / 2 + x;

    /// <summary>Equal neighbours become one large brick where the picture says so.</summary>
    Brick Choose(int x, int y)
    {
        var letter = board[x, y];
        if (!picture.Legend.IsPlain(letter))
        {
            foreach (var part in picture.Legend.PartsOf(letter))
                if (Take(x, y, part.Kind.Columns, part.Kind.Rows))
                    return new(part.Kind.Type, x, y, letter, part);
            var smallest = picture.Legend.PartsOf(letter).Last().Kind;
            throw new FormatException($"{picture.Name}: \"{letter}\" needs {smallest.Columns} x {smallest.Rows} cells in rows that enter together");
        }
        foreach (var (width, height) in picture.Joins)
            if (Take(x, y, width, height))
                return new(Enum.Parse<BrickType>($"Normal{width}x{height}"), x, y, letter, null);
        taken.Add((x, y));
        return new(Rounded(x, y), x, y, letter, null);
    }

    /// <summary>Whether all these cells have the same letter and lie in rows that enter one after the other.</summary>
    bool Take(int left, int bottom, int width, int height)
    {
        var cells = from y in Enumerable.Range(bottom, height)
                    from x in Enumerable.Range(left, width)
                    select (X: x, Y: y);
        if (cells.Any(cell => board[cell.X, cell.Y] != board[left, bottom] || taken.Contains(cell) || LevelRow(cell.Y) != LevelRow(bottom) + cell.Y - bottom))
            return false;
        taken.UnionWith(cells);
        return true;
    }

    /// <summary>A triangle where the picture has a corner.</summary>
    BrickType Rounded(int x, int y)
    {
        var (up, down, left, right) = (!board.IsFree(x, y + 1), !board.IsFree(x, y - 1), !board.IsFree(x - 1, y), !board.IsFree(x + 1, y));
        return (up, down, left, right) switch
        {
            (true, false, true, false) when picture.HasRoundBottom => BrickType.TriangleLeftTop,
            (true, false, false, true) when picture.HasRoundBottom => BrickType.TriangleRightTop,
            (false, true, true, false) when picture.HasRoundTop => BrickType.TriangleLeftBottom,
            (false, true, false, true) when picture.HasRoundTop => BrickType.TriangleRightBottom,
            _ => BrickType.Normal,
        };
    }

    CellUnitData Unit(Brick brick, int id)
    {
        var unit = new CellUnitData
        {
            PrefabIndex = BrickDataBase.GetIndex(brick.Kind.ToString()),
            CellIndex = CellIndex(brick.X, brick.Y),
            list = [new(CellUnitDataType.ID, id)],
        };
        if (brick.Part is not { } part)
        {
            unit.HpValue = Hits(brick);
            return unit;
        }
        unit.HpValue = part.Letter.Strength > 0 ? Math.Min((int)MathF.Ceiling(part.Letter.Strength * strongest), PicNumberTxt.Most) : part.Letter.Hits;
        unit.Status = part.Letter.Status;
        unit.list.AddRange(part.Entries.Select(static entry => new CellUnitDataStruct(entry.Type, entry.Value)));
        if (part.To != '\0')
            unit.list.Add(new(CellUnitDataType.LINKID, 1 + Nearest(brick, part.To)));
        return unit;
    }

    int Nearest(Brick brick, char letter)
    {
        var others = Enumerable.Range(0, bricks.Count).Where(i => bricks[i].Letter == letter && bricks[i] != brick).ToList();
        return others.Count > 0
            ? others.MinBy(i => Math.Abs(bricks[i].X - brick.X) + Math.Abs(bricks[i].Y - brick.Y))
            : throw new FormatException($"{picture.Name}: \"{brick.Letter}\" belongs to a \"{letter}\", and there is none");
    }

    /// <summary>
    /// Colours stand for shares of the strongest brick, red for the last fifth. Within a colour higher bricks are
    /// stronger, and there is room above for when the strongest have been hit.
    /// </summary>
    int Hits(Brick brick)
    {
        var red = bricks.Where(other => other.Letter == 'r' && other.Part is null && Group(other) == Group(brick)).Select(static other => other.Y).DefaultIfEmpty(-1);
        // Without a red one the strongest would take its colour.
        var measure = red.Max() < 0 ? LevelColours.LeastMeasure : strongest * Group(brick).Kinds switch
        {
            BloodCalType.LongRect => 1.5f,
            BloodCalType.T2x2 => 2.5f,
            _ => 1,
        };
        var share = brick.Letter == 'r'
            ? 1 - 0.16f * (red.Max() - brick.Y) / board.Rows
            : Board.Colours.IndexOf(brick.Letter) * 0.2f + 0.03f + 0.08f * brick.Y / board.Rows;
        return (int)MathF.Ceiling(share * measure);
    }

    /// <summary>Bricks that are measured by each other.</summary>
    (int Page, BloodCalType Kinds) Group(Brick brick) => (LevelRow(brick.Y) / frame.Page, BrickDataBase.GetBloodTypeByBrickType(brick.Kind));

    /// <summary>Some rows of a level never enter the field: the first page's last one, and the first one of each further page.</summary>
    int LevelRow(int y)
    {
        var row = frame.Bottom + y;
        return row < frame.Page - 1 ? row : row + 1 + row / (frame.Page - 1);
    }
}
