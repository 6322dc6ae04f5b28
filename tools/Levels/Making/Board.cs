namespace BrickVolley.Levels;

/// <summary>Cells with a letter each, counted from the lower left; outside of it everything is free.</summary>
sealed class Board(int columns, int rows)
{
    public const char Free = '.';

    /// <summary>Free as well: what bricks throw lands here first. These cells stay where they are while all else falls.</summary>
    public const char Landing = ',';

    /// <summary>Colours from the weakest to the strongest brick, as the game gives them.</summary>
    public const string Colours = "ybgpr";

    readonly char[] cells = Enumerable.Repeat(Free, columns * rows).ToArray();

    public int Columns => columns;

    public int Rows => rows;

    /// <param name="lines">From the top down.</param>
    public Board(IReadOnlyList<string> lines) : this(lines.Max(static line => line.Length), lines.Count)
    {
        for (var y = 0; y < Rows; y++)
            for (var x = 0; x < lines[y].Length; x++)
                this[x, Rows - 1 - y] = lines[y][x];
    }

    public char this[int x, int y]
    {
        get => Has(x, y) ? cells[y * columns + x] : Free;
        set => cells[y * columns + x] = value;
    }

    public bool Has(int x, int y) => x >= 0 && x < columns && y >= 0 && y < rows;

    public bool Has(char letter) => cells.Contains(letter);

    public bool IsFree(int x, int y) => this[x, y] is Free or Landing;

    public static bool IsBrick(char letter) => Colours.Contains(letter);

    /// <summary>The other way round.</summary>
    public Board Mirrored()
    {
        var mirrored = new Board(columns, rows);
        for (var y = 0; y < rows; y++)
            for (var x = 0; x < columns; x++)
                mirrored[columns - 1 - x, y] = Picture.Turned(this[x, y]);
        return mirrored;
    }
}
