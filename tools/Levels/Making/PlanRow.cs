namespace BrickVolley.Levels;

/// <summary>A level to be made: its picture, its pace, and the motifs that go into the picture.</summary>
sealed record PlanRow(int Level, string Picture, Pace Pace, string[] Motifs)
{
    /// <summary>What the player must collect; nothing when all bricks have to go.</summary>
    public WinConditonType[] Asks { get; init; } = [];

    /// <summary>The level's row where the picture begins; 0 for the usual one.</summary>
    public int Bottom { get; init; }

    /// <summary>Of the field; 0 for the usual number. On a narrow one tall pictures come in row by row.</summary>
    public int Columns { get; init; }

    /// <summary>The level of the main road whose bricks are as strong.</summary>
    public int Like { get; init; }

    public bool IsMirrored { get; init; }

    /// <summary>How far each colour moves on in their order.</summary>
    public int Colours { get; init; }

    public static PlanRow Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new(int.Parse(words[0]), words[1], Pace.Of(words[2]), [.. words.Skip(3).Where(static word => !word.Contains(':'))])
        {
            Asks = [.. Said("ask").Select(Enum.Parse<WinConditonType>)],
            Bottom = Number("at"),
            Columns = Number("on"),
            Like = Number("like") is > 0 and var other ? other : int.Parse(words[0]),
            IsMirrored = Number("mirrored") > 0,
            Colours = Number("colours"),
        };

        int Number(string about) => Said(about).Select(int.Parse).FirstOrDefault();

        IEnumerable<string> Said(string about) =>
            words.Where(word => word.StartsWith(about + ":")).Select(word => word[(about.Length + 1)..]);
    }

    public override string ToString() => $"{Level,2} {Picture,-12} {Pace.Name,-7} "
        + string.Join(' ', [.. Motifs, .. IsMirrored ? ["mirrored:1"] : Array.Empty<string>(), .. Colours > 0 ? [$"colours:{Colours}"] : Array.Empty<string>()]);
}
