namespace BrickVolley;

/// <summary>One try at a level. A retry gets a new one; no undo changes what stands here.</summary>
public sealed class Attempt
{
    public double Seconds;

    /// <summary>How often the player began to aim.</summary>
    public int Aims;

    /// <summary>Volleys fired, undone ones too.</summary>
    public int Shots;

    public int Undos;

    /// <summary>Bricks destroyed by balls.</summary>
    public int Kills;

    public int Removed;

    /// <summary>Where the last of them stood.</summary>
    public Vector2 LastRemoved;

    /// <summary>Bricks of the level when it began.</summary>
    public int Bricks;

    public Vector2? FirstAim;

    public bool IsWon;

    /// <summary>The win is counted and paid. Sometimes that is before one sees it.</summary>
    public bool IsBooked;

    public List<WinStruct> Targets = [new(WinConditonType.AllBrick, 0), new(WinConditonType.None, 0), new(WinConditonType.None, 0)];

    /// <summary>The points that the next star takes.</summary>
    public List<int> Stars = [0, 0, 0];

    /// <summary>Deaths by a prop whose effects must end before the player aims again.</summary>
    public int FxLocks;
}
