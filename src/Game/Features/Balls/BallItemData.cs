namespace BrickVolley;

/// <summary>An entry of the ball bag.</summary>
public sealed class BallItemData
{
    public const int Divider = -1, NotMine = -10000;

    /// <summary>None for the line between the player's balls and the others.</summary>
    public BallVO? cfgdata;

    public bool isNew;

    /// <summary>Its place among the player's balls, or one of the constants.</summary>
    public int indexofMine = NotMine;
}
