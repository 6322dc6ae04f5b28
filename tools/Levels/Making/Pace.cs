namespace BrickVolley.Levels;

/// <summary>How a level should feel, and so how often which player wins it.</summary>
/// <param name="Strength">Of its bricks, against a fair level at the same place of the road.</param>
/// <param name="DecentWins">The share of its tries that a decent player wins.</param>
sealed record Pace(string Name, float Strength, float DecentWins)
{
    static readonly Pace[] all =
    [
        new("gentle", 0.8f, 1),
        new("easy", 0.9f, 0.9f),
        new("fair", 1, 0.7f),
        new("tricky", 1.1f, 0.5f),
        new("hard", 1.3f, 0.2f),
    ];

    public static Pace Of(string name) =>
        all.FirstOrDefault(pace => pace.Name == name) ?? throw new FormatException($"No level is called \"{name}\"");

    /// <summary>Hit points of the strongest plain bricks; they grow ever more slowly along the road.</summary>
    public int HitsAt(int level) => Math.Max(leastHits, (int)MathF.Round(leastHits * Strength * (1 + level / 60f) / (1 + level / 1200f)));

    /// <summary>The game gives weaker bricks no other colours.</summary>
    const int leastHits = 50;
}
