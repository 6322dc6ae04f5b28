/*
 * Reduces a level to two 16 by 16 pictures and the weighted shares of its brick kinds, so that
 * levels of different sizes can be compared. The constructor collects the look of each covered
 * cell, and Draw samples these into the pictures. From then weighs the differences and takes the
 * smaller of the plain and the mirrored comparison.
 */
namespace BrickVolley.Levels;

/// <summary>What a level looks like from afar: its outline, where colours meet inside it, and its kinds of bricks.</summary>
sealed class Likeness
{
    const int size = 16;

    /// <summary>How much more a special brick counts than a plain one.</summary>
    const float special = 16;

    readonly float[] outline = new float[size * size], seams = new float[size * size];
    readonly Dictionary<BrickType, float> kinds = [];

    public Likeness(LevelData level)
    {
        var (columns, paint, cells) = (level.levelConfig.Col, new Paint(level), new Dictionary<(int X, int Y), int>());
        foreach (var unit in level.list)
        {
            var kind = unit.Kind;
            var type = IsPlain(kind) ? BrickType.Normal : kind.Type;
            // Once divided by the sum, sixteen plain bricks and a single special one have a share
            // of one half each.
            kinds[type] = kinds.GetValueOrDefault(type) + (type == BrickType.Normal ? 1 : special);
            for (var y = 0; y < kind.Rows; y++)
                for (var x = 0; x < kind.Columns; x++)
                    cells[(unit.CellIndex % columns + x, unit.CellIndex / columns + y)] = type == BrickType.Normal ? -paint.Of(unit) : (int)type;
        }
        var sum = kinds.Values.Sum();
        foreach (var type in kinds.Keys)
            kinds[type] /= sum;
        Draw(cells);
    }

    /// <summary>It does nothing but break.</summary>
    public static bool IsPlain(BrickKind kind) => kind.Burst is null;

    /// <summary>As large as fits into the square.</summary>
    void Draw(Dictionary<(int X, int Y), int> cells)
    {
        // Min and Max throw without a cell, so the level must hold a unit.
        var (left, right) = (cells.Keys.Min(static cell => cell.X), cells.Keys.Max(static cell => cell.X) + 1);
        var (bottom, top) = (cells.Keys.Min(static cell => cell.Y), cells.Keys.Max(static cell => cell.Y) + 1);
        var extent = Math.Max(right - left, top - bottom);
        for (var i = 0; i < outline.Length; i++)
        {
            // The shorter side is centred: for 11 by 6 cells from (0, 0) the extent is 11, and the
            // lowest samples fall at y = -3, which is empty.
            var x = (int)MathF.Floor((left + right - extent) / 2f + (i % size + 0.5f) * extent / size);
            var y = (int)MathF.Floor((bottom + top - extent) / 2f + (i / size + 0.5f) * extent / size);
            if (!cells.TryGetValue((x, y), out var look))
                continue;
            outline[i] = 1;
            // Looking only at the next column and the next row marks a border from one side; an
            // empty neighbour makes no seam.
            seams[i] = Differs(x + 1, y) || Differs(x, y + 1) ? 1 : 0;

            bool Differs(int nextX, int nextY) => cells.TryGetValue((nextX, nextY), out var other) && other != look;
        }
    }

    /// <summary>0 for the same, also the other way round, and 1 with nothing in common.</summary>
    public float From(Likeness other) => Math.Min(From(other, isTurned: false), From(other, isTurned: true));

    /// <summary>
    /// The weights add up to 1. Two sets of shares differ by 2 at most, hence the halving.
    /// </summary>
    float From(Likeness other, bool isTurned) => 0.45f * Apart(outline, other.outline, isTurned) + 0.25f * Apart(seams, other.seams, isTurned)
        + 0.3f * kinds.Keys.Union(other.kinds.Keys).Sum(type => Math.Abs(kinds.GetValueOrDefault(type) - other.kinds.GetValueOrDefault(type))) / 2;

    static float Apart(float[] some, float[] others, bool isTurned)
    {
        var (both, any) = (0f, 0f);
        for (var i = 0; i < some.Length; i++)
        {
            // Mirrors the column and keeps the row: 18 is column 2 of row 1 and becomes 29, column
            // 13.
            var other = others[isTurned ? i - i % size + size - 1 - i % size : i];
            both += Math.Min(some[i], other);
            any += Math.Max(some[i], other);
        }
        // Two pictures without a mark count as equal, which also avoids 0 / 0.
        return any == 0 ? 0 : 1 - both / any;
    }
}
