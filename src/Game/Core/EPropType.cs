namespace BrickVolley;

/// <summary>The slots of the player's prop counts, in the order of the saves.</summary>
public enum EPropType
{
    Hammer,
    CleanLine,
    DoubleBall,
    CleanFive,
    Resurrection,
    None,
}
