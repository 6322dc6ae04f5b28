using System.Security.Cryptography;

namespace BrickVolley.Levels;

/// <summary>What an idea draws on. Cells are counted from the lower left.</summary>
sealed class Sketch(int seed)
{
    readonly List<string> head = [];
    Board board = new(0, 0);

    /// <summary>From seeds in a row the numbers would grow in step, and twelve boards in a row could have the same roof.</summary>
    public Random Random { get; } = new(BitConverter.ToInt32(SHA256.HashData(BitConverter.GetBytes(seed))));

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

    /// <summary>The letter stands for somebody who gets on with any plain bricks.</summary>
    public void Invite(char letter) => Say($"{letter} {Any("Bubble 20", "AddBall", "Missile 10", "Coke 20", "Normal 15")}");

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

    /// <summary>A new room of any outline that fits there.</summary>
    /// <param name="walls">Letters from the ground up.</param>
    public Room Build(int left, int bottom, int columns, int rows, string walls) => Build(Room.Place(Random, left, bottom, columns, rows), walls);

    /// <summary>A new room on these cells, with its walls.</summary>
    public Room Build(IEnumerable<(int X, int Y)> cells, string walls)
    {
        var room = new Room([.. cells]);
        foreach (var (x, y) in room.Walls)
            this[x, y] = walls[y * walls.Length / Rows];
        return room;
    }

    /// <summary>By how far a cell is from the middle, and how high.</summary>
    static readonly Func<int, int, bool>[] patterns =
    [
        static (across, up) => (across + up) % 2 == 0,
        static (across, up) => across % 2 == 0 && up % 2 == 1,
        static (across, up) => across % 2 == 1 && up % 2 == 1,
        static (across, up) => across % 3 != 1 && up % 2 == 1,
        static (across, _) => across % 2 == 1,
        static (across, up) => (across + up) % 3 == 1,
        static (across, up) => across % 4 < 2 && up % 3 > 0,
        static (across, up) => Math.Abs(across - up) < 2,
    ];

    /// <summary>
    /// Tenants in one of several patterns, with room for the balls around them: neither a handful nor a crowd, if the cells
    /// allow that. The lowest ones stay free.
    /// </summary>
    /// <param name="few">That many up to nearly twice as many.</param>
    public void Settle(IEnumerable<(int X, int Y)> room, char letter, int few = 8)
    {
        var cells = room.ToHashSet();
        var (left, right, bottom) = (cells.Min(static cell => cell.X), cells.Max(static cell => cell.X), cells.Min(static cell => cell.Y));
        var above = cells.Where(cell => cells.Contains((cell.X, cell.Y - 1))).ToList();
        var chosen = patterns.OrderBy(_ => Random.Next()).Select(pattern => above.Where(cell => pattern(Across(cell.X), cell.Y - bottom)).ToList())
            .MinBy(found => Math.Abs(found.Count - Math.Clamp(found.Count, few, 2 * few - 1)))!;
        foreach (var (x, y) in chosen)
            this[x, y] = letter;

        // Without a middle column neighbours would be alike there.
        int Across(int x) => (left + right) % 2 == 0 ? Math.Abs(x - (left + right) / 2) : x - left;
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

    /// <summary>Without free rows above and below.</summary>
    public Drawing Finish()
    {
        var drawn = Enumerable.Range(0, Rows).Where(y => Enumerable.Range(0, Columns).Any(x => board[x, y] != Board.Free)).ToList();
        return Drawing.Of([.. head, "", .. Enumerable.Range(drawn[0], drawn[^1] - drawn[0] + 1).Reverse()
            .Select(y => string.Concat(Enumerable.Range(0, Columns).Select(x => board[x, y])))]);
    }
}
