namespace BrickVolley.Levels;

/// <summary>What an idea draws on. Cells are counted from the lower left.</summary>
sealed class Sketch(int seed)
{
    readonly List<string> head = [];
    Board board = new(0, 0);

    /// <summary>Neighbouring seeds begin alike.</summary>
    public Random Random { get; } = new(seed * 486187739);

    public int Columns => board.Columns;

    public int Rows => board.Rows;

    public char this[int x, int y]
    {
        get => board[x, y];
        set
        {
            if (board.Has(x, y))
                board[x, y] = value;
        }
    }

    /// <summary>A new, free board.</summary>
    public void Begin(int columns, int rows) => board = new(columns, rows);

    /// <summary>Words and lines as at the head of a picture's file.</summary>
    public void Say(params string[] lines) => head.AddRange(lines);

    /// <summary>From 0 up to the number, which itself never comes.</summary>
    public int Any(int below) => Random.Next(below);

    public T Any<T>(params T[] choice) => choice[Random.Next(choice.Length)];

    public bool Maybe(float chance = 0.5f) => Random.NextSingle() < chance;

    public void Fill(int left, int bottom, int columns, int rows, char letter)
    {
        for (var y = bottom; y < bottom + rows; y++)
            for (var x = left; x < left + columns; x++)
                this[x, y] = letter;
    }

    /// <summary>Only the rim.</summary>
    public void Wall(int left, int bottom, int columns, int rows, char letter)
    {
        Fill(left, bottom, columns, 1, letter);
        Fill(left, bottom + rows - 1, columns, 1, letter);
        Fill(left, bottom, 1, rows, letter);
        Fill(left + columns - 1, bottom, 1, rows, letter);
    }

    /// <summary>Every second cell, so that balls find their way between.</summary>
    public void Checker(int left, int bottom, int columns, int rows, char letter)
    {
        for (var y = 0; y < rows; y++)
            for (var x = y % 2; x < columns; x += 2)
                this[left + x, bottom + y] = letter;
    }

    /// <summary>A ready piece, from the top down; "." clears, " " leaves what is there.</summary>
    public void Stamp(int left, int bottom, params string[] lines)
    {
        for (var y = 0; y < lines.Length; y++)
            for (var x = 0; x < lines[y].Length; x++)
                if (lines[y][x] != ' ')
                    this[left + x, bottom + lines.Length - 1 - y] = lines[y][x];
    }

    /// <summary>The left half again on the right, the other way round.</summary>
    public void Mirror()
    {
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < Columns / 2; x++)
                board[Columns - 1 - x, y] = Picture.Turned(board[x, y]);
    }

    /// <summary>The whole board the other way round.</summary>
    public void Turn() => board = board.Mirrored();

    public Drawing Finish() => Drawing.Of([.. head, "", .. Enumerable.Range(0, Rows).Reverse()
        .Select(y => string.Concat(Enumerable.Range(0, Columns).Select(x => board[x, y])))]);
}
