namespace BrickVolley;

/// <summary>One shot of all balls, until the next one.</summary>
public sealed class Volley
{
    public Standing Before = new();

    /// <summary>What a prop has done to the turn before the balls left.</summary>
    public Turn TurnBefore = new();

    public Vector2 Direction;

    /// <summary>Balls that have left.</summary>
    public int Shot;

    /// <summary>Balls that are home.</summary>
    public int Home;

    /// <summary>Where the first ball landed, and all gather.</summary>
    public Vector2? Landing;

    /// <summary>Since the first ball landed; counted here, as the clock grows coarse over a long day.</summary>
    public float SinceLanding = float.NegativeInfinity;

    /// <summary>Since the last ball left. What flies in a closed room never lands.</summary>
    public float SinceAllLeft = float.NegativeInfinity;

    /// <summary>How long one has waited for the late balls.</summary>
    public float Lateness => MathF.Max(SinceLanding, SinceAllLeft);

    /// <summary>Since a brick last lost hit points.</summary>
    public float SinceHarm;

    public float SinceLastBall;
    public float SinceStrayBalls;

    /// <summary>The balls that haven't left yet stay.</summary>
    public bool IsCutShort;

    /// <summary>The player called the balls home.</summary>
    public bool IsRecalled;

    /// <summary>Every ball is home.</summary>
    public bool IsOver;

    public bool IsUndone;

    /// <summary>It lost the level, and the player went on: nothing leads back before it.</summary>
    public bool IsRevived;

    /// <summary>The player is shown how to take it back.</summary>
    public bool TeachesUndo;

    public bool HasHintedRecall;

    /// <summary>The late balls were told to hurry.</summary>
    public bool HasSpedUp;

    public int Hits;

    /// <summary>When the late balls were last looked after.</summary>
    public int HitsBefore;

    public int Kills;
    public bool HasKilled;

    /// <summary>Bricks that count for the factor on points.</summary>
    public int Scored;

    public Point? FirstHit;
}
