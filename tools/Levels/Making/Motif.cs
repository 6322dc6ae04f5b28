namespace BrickVolley.Levels;

/// <summary>
/// A small change to a picture that gives a special kind its role: above the arrow what must be there, below it what
/// comes in its place. "#" is any plain brick, "." free, "?" anything; they stay as they are below the arrow.
/// Words before it say where it fits best: low, high, middle, side, long-row (among many bricks of a row), long-column.
/// </summary>
sealed class Motif
{
    const char brick = '#', any = '?';

    readonly string[] words;
    readonly Board needs, becomes;

    public string Name { get; }

    Motif(string name, string[] words, string[] lines)
    {
        (Name, this.words) = (name, words);
        var arrow = Array.IndexOf(lines, "=>");
        (needs, becomes) = (new Board(lines[..arrow]), new Board(lines[(arrow + 1)..]));
        if ((needs.Columns, needs.Rows) != (becomes.Columns, becomes.Rows))
            throw new FormatException($"{name}: both sides of the arrow must have one size");
    }

    public static Motif Read(string path)
    {
        var drawing = Drawing.Read(path);
        return new(Path.GetFileNameWithoutExtension(path), drawing.Words, drawing.Lines);
    }

    /// <summary>Puts it where it fits best, in a symmetric picture on both sides; false where it fits nowhere.</summary>
    public bool Apply(Board board, Random random)
    {
        var isSymmetric = board.IsSymmetric();
        var best = (X: 0, Y: 0, Worth: float.MinValue);
        for (var y = 0; y <= board.Rows - needs.Rows; y++)
            for (var x = 0; x <= board.Columns - needs.Columns; x++)
                if (Fits(board, x, y) && Worth(board, x, y) + random.NextSingle() * 0.2f is var worth && worth > best.Worth)
                    best = (x, y, worth);
        if (best.Worth == float.MinValue)
            return false;
        Put(board, best.X, best.Y);
        var opposite = board.Columns - needs.Columns - best.X;
        if (isSymmetric && opposite != best.X && Fits(board, opposite, best.Y))
            Put(board, opposite, best.Y);
        return true;
    }

    bool Fits(Board board, int left, int bottom)
    {
        for (var y = 0; y < needs.Rows; y++)
            for (var x = 0; x < needs.Columns; x++)
                if (needs[x, y] is var wanted && wanted != any
                    && (wanted == brick ? !Board.IsBrick(board[left + x, bottom + y]) : board[left + x, bottom + y] != wanted))
                    return false;
        return true;
    }

    void Put(Board board, int left, int bottom)
    {
        for (var y = 0; y < becomes.Rows; y++)
            for (var x = 0; x < becomes.Columns; x++)
                if (becomes[x, y] is var letter and not (brick or any))
                    board[left + x, bottom + y] = letter;
    }

    float Worth(Board board, int left, int bottom)
    {
        var (x, y) = (left + (needs.Columns - 1) / 2f, bottom + (needs.Rows - 1) / 2f);
        var aside = board.Columns > 1 ? MathF.Abs(x / (board.Columns - 1) * 2 - 1) : 0;
        var height = board.Rows > 1 ? y / (board.Rows - 1) : 0;
        return Plainness(board, left, bottom) + words.Sum(word => word switch
        {
            "low" => 1 - height,
            "high" => height,
            "middle" => 1 - aside,
            "side" => aside,
            "long-row" => Enumerable.Range(0, board.Columns).Count(i => Board.IsBrick(board[i, (int)y])) / (float)board.Columns,
            "long-column" => Enumerable.Range(0, board.Rows).Count(i => Board.IsBrick(board[(int)x, i])) / (float)board.Rows,
            _ => throw new FormatException($"{Name}: there is no place called \"{word}\""),
        });
    }

    /// <summary>Eyes and noses stay: what is replaced should look like all around it.</summary>
    float Plainness(Board board, int left, int bottom)
    {
        var (same, all) = (0, 0);
        for (var y = bottom; y < bottom + becomes.Rows; y++)
            for (var x = left; x < left + becomes.Columns; x++)
                if (becomes[x - left, y - bottom] is not (brick or any))
                    foreach (var near in (char[])[board[x - 1, y], board[x + 1, y], board[x, y - 1], board[x, y + 1]])
                        (same, all) = (near == board[x, y] ? same + 1 : same, near == Board.Free ? all : all + 1);
        return all == 0 ? 0 : 1.5f * same / all;
    }
}
