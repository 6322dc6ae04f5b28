namespace BrickVolley.Levels;

/// <summary>A level to be made: its picture, its pace, and what else is special about it.</summary>
sealed record PlanRow(int Level, string Picture, Pace Pace)
{
    /// <summary>What the player must collect, and how many: 0 for all that there are. Nothing when all bricks have to go.</summary>
    public (WinConditonType Type, int Number)[] Asks { get; init; } = [];

    /// <summary>Lines for the picture's legend.</summary>
    public string[] Cast { get; init; } = [];

    /// <summary>For pictures that an idea draws.</summary>
    public int Seed { get; init; }

    /// <summary>The level's row where the picture begins; 0 for the usual one.</summary>
    public int Bottom { get; init; }

    /// <summary>Of the field; 0 for the usual number. On a narrow one tall pictures come in row by row.</summary>
    public int Columns { get; init; }

    /// <summary>Hit points of the strongest brick.</summary>
    public int Strongest { get; init; }

    /// <summary>0 when bots find out.</summary>
    public int Balls { get; init; }

    /// <summary>Turns that a rabbit has.</summary>
    public int Rounds { get; init; }

    public bool IsMirrored { get; init; }

    /// <summary>Somebody looked at it and played it: it does no harm, and nobody will remember it.</summary>
    public bool IsFiller { get; init; }

    /// <summary>
    /// "ask:Bubble" or "ask:Toast,20" what to collect, "at:6" the picture's lowest row, "on:11" the columns of the field,
    /// "like:20" another level whose bricks are as strong or "hits:60" how strong they are, "seed:3" for an idea,
    /// "mirrored:1" the other way round, "balls:20" and "rounds:4" where they belong to the riddle, "filler:1" a level that waits for a better one.
    /// </summary>
    public static PlanRow Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var pace = Pace.Of(words[2]);
        var level = int.Parse(words[0]);
        var more = words.Skip(3).ToLookup(static word => word.Length > 1 && word[1] == '=' ? "cast" : word.Split(':') is [var about, _] ? about : word);
        if (more.FirstOrDefault(static about => !known.Contains(about.Key)) is { } strange)
            throw new FormatException($"level {level}: nobody knows what \"{strange.Key}\" is");
        return new(level, words[1], pace)
        {
            Asks = [.. more["ask"].Select(static word => word.Split(':', ',')).Select(static ask => (Enum.Parse<WinConditonType>(ask[1]), ask.Length > 2 ? int.Parse(ask[2]) : 0))],
            Cast = [.. more["cast"].Select(static word => $"{word[0]} {word[2..].Replace(',', ' ')}")],
            Seed = Number("seed"),
            Bottom = Number("at"),
            Columns = Number("on"),
            Strongest = Number("hits") is > 0 and var hits ? hits : pace.HitsAt(Number("like") is > 0 and var other ? other : level),
            Balls = Number("balls"),
            Rounds = Number("rounds"),
            IsMirrored = Number("mirrored") > 0,
            IsFiller = Number("filler") > 0,
        };

        int Number(string about) => more[about].Select(static word => int.Parse(word.Split(':')[1])).FirstOrDefault();
    }

    /// <summary>What the plan leaves open is as the picture wants it.</summary>
    public PlanRow With(Picture picture) => this with
    {
        Bottom = Bottom > 0 ? Bottom : picture.Place.Bottom,
        Columns = Columns > 0 ? Columns : picture.Place.Columns,
    };

    static readonly string[] known = ["cast", "ask", "at", "on", "like", "hits", "seed", "mirrored", "balls", "rounds", "filler"];
}
