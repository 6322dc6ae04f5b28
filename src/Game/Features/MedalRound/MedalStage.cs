namespace BrickVolley;

/// <summary>How far the player is in a round of the medal rank; saved as a number.</summary>
public static class MedalStage
{
    /// <summary>Invited, but not yet in it.</summary>
    public const int Open = 1;

    public const int Joined = 2;

    /// <summary>Has played in it, or has seen the table by itself.</summary>
    public const int Playing = 3;

    public const int ResultShown = 4;
    public const int Paid = 5;
}
