namespace BrickVolley.Levels;

/// <summary>How a level should feel, and so how often which player wins it.</summary>
/// <param name="Strength">Of its bricks, against a fair level at the same place of the road.</param>
/// <param name="Room">So many volleys pass before its lowest bricks are at the bottom, if the field has room for that.</param>
/// <param name="DecentWins">The share of its tries that a decent player wins.</param>
/// <param name="GoodWins">The least that a good one wins.</param>
/// <param name="RandomWins">The least that somebody wins who shoots anywhere.</param>
sealed record Pace(string Name, float Strength, int Room, float DecentWins, float GoodWins, float RandomWins = 0)
{
    static readonly Pace[] all =
    [
        new("welcome", 0.8f, 8, 1, 1, 0.95f),
        new("first", 0.8f, 8, 1, 1, 0.8f),
        new("friendly", 0.8f, 7, 0.97f, 0.97f, 0.5f),
        new("gentle", 0.8f, 6, 0.97f, 0.97f),
        new("easy", 0.9f, 6, 0.9f, 0.95f),
        new("fair", 1, 7, 0.7f, 0.92f),
        new("tricky", 1.1f, 8, 0.45f, 0.9f),
        new("hard", 1.3f, 8, 0.25f, 0.9f),
    ];

    public static Pace Of(string name) =>
        all.FirstOrDefault(pace => pace.Name == name) ?? throw new FormatException($"No level is called \"{name}\"");

    /// <summary>Hit points of the strongest plain bricks. From a point on it is form and cast that make a level hard.</summary>
    public int HitsAt(int level) => Math.Max(leastHits, (int)MathF.Round(Strength * (level <= youth
        ? leastHits * (1 + level / 120f) / (1 + level / 2000f)
        : float.Lerp(grown, mostHits, Math.Min(1, (level - youth) / 240f)))));

    /// <summary>The game gives weaker bricks no other colours.</summary>
    const int leastHits = 50;

    const int youth = 60;
    const float grown = 73, mostHits = 120;
}
