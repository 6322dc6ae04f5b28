namespace BrickVolley;

/// <summary>What the player has seen of a race; saved as a number.</summary>
public static class RaceStage
{
    /// <summary>No level was won in it yet.</summary>
    public const int Fresh = -1;

    public const int Won = 0;

    /// <summary>Has shown itself at home, or waits for the player to take the prize.</summary>
    public const int Shown = 1;

    public const int Closed = 2;
}
