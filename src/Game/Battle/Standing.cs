namespace BrickVolley;

/// <summary>What the player has reached and holds in a battle. An undo brings the one from before the volley back.</summary>
public sealed record Standing
{
    public int Score;

    /// <summary>Gold that bricks gave.</summary>
    public int Gold;

    /// <summary>Survival keys that a win brings.</summary>
    public int Keys;

    /// <summary>Volleys fired and not undone.</summary>
    public int Round;

    /// <summary>Volleys in a row that broke nothing.</summary>
    public int VainShots;

    /// <summary>Column and row of the first brick that each volley hit.</summary>
    public string FirstHits = "";

    public int Balls = 20;

    /// <summary>Those of the balls that are there for this round only.</summary>
    public int RoundBalls;

    /// <summary>Found on the field; they join when the rows fall.</summary>
    public int FoundBalls;

    public bool CanDoubleBalls = true;

    /// <summary>A rule of the level's mode has declared it lost.</summary>
    public bool IsLost;

    /// <summary>Where the next volley starts.</summary>
    public Vector2 Start;

    public Dictionary<WinConditonType, int> Collected = [];

    /// <summary>What effects in flight are going to collect.</summary>
    public Dictionary<WinConditonType, int> Claimed = [];

    /// <summary>Destroyed already, on its way to the counter.</summary>
    public Dictionary<WinConditonType, int> Arriving = [];

    /// <summary>Blows, effects, counts and new bricks that need their time first. The turn waits for them.</summary>
    public int Holds;

    /// <summary>Those of <see cref="Holds"/> that keep no ball back: something is driving.</summary>
    public int Rides;

    public Standing Copy() => this with { Collected = new(Collected), Claimed = [], Arriving = [], Holds = 0, Rides = 0 };
}
