namespace BrickVolley;

/// <summary>What sets a kind apart from a brick that balls destroy.</summary>
[Flags]
public enum BrickTraits
{
    None = 0,

    /// <summary>Shows its hit points.</summary>
    Numbered = 1,

    /// <summary>The hit points don't depend on how well the player plays.</summary>
    FixedHits = 1 << 1,

    /// <summary>Its colour says something else than its hit points.</summary>
    OneColour = 1 << 2,

    // What hurts it

    /// <summary>Nothing from outside.</summary>
    Immune = 1 << 3,

    /// <summary>Balls don't hurt it by touching it.</summary>
    BallProof = 1 << 4,

    /// <summary>Whatever is stronger than a ball takes one hit point, even if nothing else could hurt it.</summary>
    InLayers = 1 << 5,

    /// <summary>A laser destroys it at once.</summary>
    BurnsAtOnce = 1 << 6,

    /// <summary>Balls fly through it, and beams and lightning too.</summary>
    Airy = 1 << 18,

    // What others make of it

    /// <summary>The level can be won while it stands.</summary>
    Optional = 1 << 7,

    /// <summary>Nothing that looks for a target by itself chooses it.</summary>
    NoTarget = 1 << 8,

    /// <summary>Only the player's own missiles choose it.</summary>
    TargetForPlayer = 1 << 9,

    /// <summary>Snow launchers may freeze it.</summary>
    SnowTarget = 1 << 10,

    /// <summary>Beams end in it.</summary>
    StopsBeams = 1 << 11,

    /// <summary>It moves while the player aims.</summary>
    Moves = 1 << 12,

    /// <summary>Waiting above the field, it doesn't close up when a revive has made room.</summary>
    KeepsItsRow = 1 << 13,

    // How it goes

    /// <summary>A ball's skin may bring a burst of its own.</summary>
    BurstsForSkin = 1 << 14,

    /// <summary>Killed by a prop, it keeps the player from aiming until its effect has played.</summary>
    HoldsAim = 1 << 15,

    /// <summary>Dead, it stays until its own component takes it off the field.</summary>
    LeavesByItself = 1 << 16,

    /// <summary>What it throws must land before the rows fall.</summary>
    StaysLonger = 1 << 17,

    /// <summary>Hit points that it has lost don't come back.</summary>
    Incurable = 1 << 19,
}
