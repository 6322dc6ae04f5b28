namespace BrickVolley;

/// <summary>Turns the pointer into a direction, shows where the first balls will go, and says when to fire.</summary>
public sealed partial class AimLineController : Component
{
    /// <summary>Balls that fly nearly level would hardly ever come home.</summary>
    const float flattest = 8;

    /// <summary>A pointer so far below the ball still aims to the right.</summary>
    const float lowest = -20;

    /// <summary>Seconds; a shorter touch is none of aiming.</summary>
    const double shortTouch = 0.1;

    /// <summary>Around the field one may let go too.</summary>
    const float rim = 1;

    /// <summary>The share of its way to the pointer that the cursor makes in a frame.</summary>
    public float JitterDamp = 1;

    /// <summary>In pixels of the view; a finger trembles, a mouse doesn't.</summary>
    public float InputCurosrMinMove = 1;

    /// <summary>How many stretches of the way are shown.</summary>
    public int PositionCount = 4;

    public Camera mainCamera = null!;

    Vector2 startPos;
    ShootBallInfo shot = new();

    /// <summary>Null between two touches.</summary>
    Vector2? lastCursorPos;

    /// <summary>The player let go over the field in this frame.</summary>
    public bool IsFire { get; private set; }

    public Vector2 ShootDirection { get; private set; }

    /// <summary>One frame of aiming; true while a line is shown.</summary>
    public bool CheckAimLine(Vector2 sPos, ShootBallInfo info)
    {
        if (startPos != sPos)
            lastCursorPos = null;
        (startPos, shot) = (sPos, info);
        IsFire = false;
        var touches = InputHelper.GetTouches();
        var isAiming = false;
        if (touches.Count > 0)
        {
            if (IsInToturail)
            {
                // Also beside the field: the pause button answers only once the lesson is over.
                if (!UIManager.Ins.HasBox)
                    HideTutorial();
                return false;
            }
            InputHelper.CheckIsUI();
            if (InputHelper.isUI)
                return false;
            isAiming = Follow(touches[0]);
        }
        isNeedDraw |= isAiming;
        CountStretches();
        return isAiming;
    }

    /// <summary>Shows the way towards a point of the world, without a pointer.</summary>
    public void DrawAimLine(Vector2 touchInWorld, Vector2 sPos, ShootBallInfo info)
    {
        (startPos, shot) = (sPos, info);
        var direction = checkCursorAngleInLimit(touchInWorld - startPos, flattest, 180 - flattest, out _);
        if (direction == default)
            return;
        Preview(direction);
        Line.IsIdle = false;
        isNeedDraw = true;
    }

    /// <summary>Zero when a pointer there aims at nothing.</summary>
    public static Vector2 checkCursorAngleInLimit(Vector2 v, float minDegree, float maxDegree, out float degree)
    {
        degree = MathUtils.Vector2ToDegree(v);
        if (degree >= minDegree && degree <= maxDegree)
            return v;
        if (degree > lowest && degree < minDegree)
            return Towards(minDegree);
        return MathF.Abs(degree) > maxDegree ? Towards(maxDegree) : default;

        static Vector2 Towards(float degree)
        {
            var (sin, cos) = MathF.SinCos(degree * (MathF.PI / 180));
            return new(cos, sin);
        }
    }

    bool Follow(Touch touch)
    {
        var at = Vector2.Clamp(touch.Position, default, View.Size);
        var hasMoved = MoveCursor(at);
        var way = mainCamera.ToWorld(lastCursorPos!.Value) - startPos;
        var direction = checkCursorAngleInLimit(way, flattest, 180 - flattest, out _);
        var isOver = touch.Phase == TouchPhase.Ended;
        if (isOver)
            lastCursorPos = null;
        if (direction == default)
            return false;
        if (hasMoved || LevelManager.Instance.battleLevelController.levelGrid.HaveMoveBrick())
            Preview(direction);
        Line.IsIdle = !IsOverField(mainCamera.ToWorld(at));
        if (isOver)
            LetGo();
        return !isOver;
    }

    bool MoveCursor(Vector2 to)
    {
        if (lastCursorPos is { } cursor && Vector2.Distance(cursor, to) < InputCurosrMinMove)
            return false;
        lastCursorPos = Vector2.Lerp(lastCursorPos ?? to, to, Math.Clamp(JitterDamp, 0, 1));
        return true;
    }

    static bool IsOverField(Vector2 at) => LevelManager.Instance.BattleRect.ToRect().Grow(rim).Contains(at);

    void LetGo()
    {
        if (InputHelper.touchTime > shortTouch)
        {
            IsFire = !Line.IsIdle;
            shortTimeTouchCount = IsFire ? 3 : shortTimeTouchCount;
            return;
        }
        GameHelper.AnalyticsNewbeeGuide();
        if (++shortTimeTouchCount != 2)
            return;
        ShowTutorail(LevelManager.Instance.GetLevelNum(), startPos);
        shortTimeTouchCount = 0;
    }

    void CountStretches()
    {
        if (PlayerInfoManager.instance is { CurPlayerInfo: { } player })
            PositionCount = GameSetting.mAimlinePositionCount + player.AddAimNum + player.mEventAddAim
                + (BattleBase.Running?.BallAimExtraNum ?? 0);
    }
}
