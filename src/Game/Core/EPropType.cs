namespace BrickVolley;

/// <summary>The slots of the player's prop counts.</summary>
public enum EPropType
{
    Hammer,
    CleanLine,
    DoubleBall,
    CleanFive,
    Resurrection,
    None,
}
