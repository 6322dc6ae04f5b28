namespace BrickVolley;

/// <summary>Turns the pointer into a direction, shows where the first ball will go, and says when to fire.</summary>
public sealed partial class AimLineController : Component
{
    /// <summary>How many stretches of the way are shown.</summary>
    public int PositionCount = 4;

    public Node VisualBall = null!;

    /// <summary>The player let go over the field in this frame.</summary>
    public bool IsFire { get; private set; }

    public Vector2 ShootDirection { get; private set; }

    /// <summary>One frame of aiming; true while a line is shown.</summary>
    public bool CheckAimLine(Vector2 sPos, ShootBallInfo info) => throw NotYet();

    /// <summary>Shows the way towards a point of the world, without a pointer.</summary>
    public void DrawAimLine(Vector2 touchInWorld, Vector2 sPos, ShootBallInfo info) => throw NotYet();

    /// <summary>The preview ball touched something with its middle there.</summary>
    public void AddVisualHitPos(Vector2 pos) => throw NotYet();

    /// <summary>The preview ends here.</summary>
    public void LockVisualHitList() => throw NotYet();

    /// <summary>On the first level: how to aim.</summary>
    public void ShowTutorail(int LevelNumber, Vector2 startPos) => throw NotYet();

    public void HideTutorial() => throw NotYet();

    public void HideGuideHand() => throw NotYet();

    static NotImplementedException NotYet() => new("The aim line isn't built yet");
}
