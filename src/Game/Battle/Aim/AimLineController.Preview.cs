using System.Runtime.InteropServices;

namespace BrickVolley;

/// <summary>Where the first ball will go: a ball that nobody sees flies there within the frame.</summary>
public sealed partial class AimLineController
{
    /// <summary>Dots on the last stretch: it shows the direction, not where it ends.</summary>
    const int LastAimLineCount = 14;

    /// <summary>Two bounces in a corner count as one.</summary>
    const float corner = 0.1f;

    public Node VisualBall = null!;
    public DottedLine Line = null!;

    /// <summary>The ball's middle at each touch.</summary>
    readonly List<Vector2> visualPhysicPosList = [];

    /// <summary>Where bounces are marked.</summary>
    readonly List<Vector2> marks = [];

    bool visualListLock;
    bool isNeedDraw;

    internal bool WantsMorePositions => !visualListLock && marks.Count < PositionCount;

    /// <summary>The preview ball touched something with its middle there.</summary>
    public void AddVisualHitPos(Vector2 pos)
    {
        if (!WantsMorePositions)
            return;
        visualPhysicPosList.Add(pos);
        if (marks.Count == 0 || Math.Abs(pos.X - marks[^1].X) >= corner || Math.Abs(pos.Y - marks[^1].Y) >= corner)
            marks.Add(pos);
    }

    /// <summary>The preview ends here.</summary>
    public void LockVisualHitList() => visualListLock = true;

    void Preview(Vector2 direction)
    {
        ShootDirection = Vector2.Normalize(direction);
        visualPhysicPosList.Clear();
        marks.Clear();
        visualListLock = false;
        VisualBall.Need<VisualBall>().Fly(startPos, ShootDirection, shot);
        ShowGuide();
    }

    /// <summary>Whoever wants the line asks for it in each frame.</summary>
    protected override void OnLateFrame()
    {
        if (isNeedDraw && visualPhysicPosList.Count > 0)
        {
            var radius = shot.raidus * VisualBall.Zoom;
            var isCut = marks.Count > 1 && marks.Count == PositionCount;
            Line.DrawDottedLine([startPos, .. visualPhysicPosList], radius, isCut ? LastAimLineCount : -1);
            // The line's end is no bounce, unless there is nothing else.
            Line.DrawHitBalls(CollectionsMarshal.AsSpan(marks)[..Math.Max(marks.Count - 1, 1)], radius);
        }
        else
        {
            Line.ResetDots();
        }
        isNeedDraw = false;
    }
}
