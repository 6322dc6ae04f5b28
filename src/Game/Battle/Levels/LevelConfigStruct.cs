namespace BrickVolley;

/// <summary>A level's header.</summary>
public sealed class LevelConfigStruct
{
    public int Number;

    /// <summary>Volleys that a survival level allows.</summary>
    public int RoundCounter;

    public int[] StarScore = new int[3];
    public bool IsHard;
    public int Col;
    public int Row;
    public int InitBallCount;

    /// <summary>What the level asks for; None is an empty slot.</summary>
    public WinConditonType[] TargetTypes = [];

    public int[] TargetNumbers = [];
    public int Tag;

    /// <summary>Percent; 0 keeps the ball's own size.</summary>
    public int BallSize;

    /// <summary>Percent; 0 is the usual speed.</summary>
    public int BallSpeed;
}
