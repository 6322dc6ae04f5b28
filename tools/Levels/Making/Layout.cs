namespace BrickVolley.Levels;

/// <summary>Puts a finished picture onto the rows of a level, as bricks with hit points.</summary>
sealed class Layout(Board board, Picture picture, int hitsOfRed, Frame frame)
{
    /// <summary>The game measures colours by the strongest brick, or by this if all are weaker.</summary>
    const int leastMeasure = 50;

    /// <summary>Without red ones the others would take their place.</summary>
    readonly int strongest = board.Has('r') ? hitsOfRed : leastMeasure;

    readonly HashSet<(int, int)> taken = [];
    readonly LevelData level = new();

    public LevelData Build()
    {
        for (var y = 0; y < board.Rows; y++)
            for (var x = 0; x < board.Columns; x++)
                if (!board.IsFree(x, y) && !taken.Contains((x, y)))
                    Add(x, y);
        LinkPortals();
        var top = level.list.Max(unit => unit.CellIndex / frame.Columns + Maker.KindOf(unit).Rows);
        level.levelConfig = new() { Col = frame.Columns, Row = (top + frame.Page - 1) / frame.Page * frame.Page };
        return level;
    }

    void Add(int x, int y)
    {
        var letter = board[x, y];
        if (!Board.IsBrick(letter))
        {
            var part = Part.Of(letter);
            var size = BrickKind.All.First(kind => kind.Type == part.Kind);
            if (!Take(x, y, size.Columns, size.Rows))
                throw new FormatException($"{picture.Name}: \"{letter}\" needs {size.Columns} x {size.Rows} cells");
            Put(part.Kind, x, y, part.Strength > 0 ? (int)MathF.Ceiling(part.Strength * strongest) : part.Hits, part.Status);
            return;
        }
        var hits = Hits(letter, y);
        foreach (var (width, height) in picture.Joins)
            if (Take(x, y, width, height))
            {
                Put(Enum.Parse<BrickType>($"Normal{width}x{height}"), x, y, (int)(hits * (1 + width * height) / 2f), 0);
                return;
            }
        taken.Add((x, y));
        Put(Rounded(x, y), x, y, hits, 0);
    }

    /// <summary>
    /// Colours stand for shares of the strongest brick, red for the last fifth. Within a colour higher bricks are
    /// stronger, and there is room above for when the strongest have been hit.
    /// </summary>
    int Hits(char colour, int y)
    {
        var height = board.Rows > 1 ? y / (board.Rows - 1f) : 1;
        var share = Board.Colours.IndexOf(colour) * 0.2f + (colour == 'r' ? 0.04f + 0.16f * height : 0.03f + 0.08f * height);
        return Math.Max(1, (int)MathF.Ceiling(share * strongest));
    }

    /// <summary>Whether all these cells have the same letter and lie in rows that enter one after the other.</summary>
    bool Take(int left, int bottom, int width, int height)
    {
        for (var y = bottom; y < bottom + height; y++)
            for (var x = left; x < left + width; x++)
                if (board[x, y] != board[left, bottom] || taken.Contains((x, y)) || LevelRow(y) != LevelRow(bottom) + y - bottom)
                    return false;
        for (var y = bottom; y < bottom + height; y++)
            for (var x = left; x < left + width; x++)
                taken.Add((x, y));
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

    void Put(BrickType kind, int x, int y, int hits, int status) => level.AddCellUnitData(new()
    {
        PrefabIndex = BrickDataBase.GetIndex(kind.ToString()),
        CellIndex = LevelRow(y) * frame.Columns + (frame.Columns - board.Columns) / 2 + x,
        HpValue = hits,
        Status = status,
        list = [new(CellUnitDataType.ID, level.list.Count + 1)],
    });

    /// <summary>Some rows of a level never enter the field: the first page's last one, and the first one of each further page.</summary>
    int LevelRow(int y)
    {
        var row = frame.Bottom + y;
        if (row >= frame.Page - 1)
            row += 2 + (row - (frame.Page - 1)) / (frame.Page - 1);
        return row;
    }

    void LinkPortals()
    {
        var portals = level.list.Where(static unit => Maker.KindOf(unit).Type == BrickType.Portal).ToLookup(static unit => unit.Status);
        foreach (var (way, exit) in portals[0].Zip(portals[1]))
        {
            way.list.Add(new(CellUnitDataType.LINKID, exit.GetCellUnitValue(CellUnitDataType.ID)));
            exit.list.Add(new(CellUnitDataType.LINKID, way.GetCellUnitValue(CellUnitDataType.ID)));
        }
    }
}
