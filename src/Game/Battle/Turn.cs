namespace BrickVolley;

/// <summary>What bricks remember from the player's first aim until they have had their own turn.</summary>
public sealed record Turn
{
    /// <summary>An hourglass was hit: the rows stay.</summary>
    public bool HasHourGlass;

    public bool HasKilledChocolate;
    public bool HasKilledVirus;

    /// <summary>The player has let go; the balls leave as soon as the field rests.</summary>
    public Vector2? Aim;

    /// <summary>The player was warned that the next volley may be the last.</summary>
    public bool IsWarned;
}
