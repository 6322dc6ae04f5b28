using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Drifts along its row while the player aims and the balls fly. It falls with the rows in its own way.</summary>
public sealed class Cloud : Freezable
{
    /// <summary>World units a second.</summary>
    public float speed = 1;

    /// <summary>1 right, -1 left; 0 until it has chosen.</summary>
    public int mToRight;

    bool isPlaying, canmove = true;

    /// <summary>Neighbours on both sides: it can't go anywhere.</summary>
    bool _isMiddle;

    Vector2 mTarget;
    Body rig = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Cloud, "cloud", Numbered | Moves)
        {
            Points = new(56, 500), Burst = "cloud", Letters = [new('K', Strength: 0.5f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddFreezable(new Cloud(), "cloud_ice");
        brick.Root.Need<Body>().Kind = BodyKind.Kinematic;
        (brick.Unit.ShowFall, brick.Unit.SpecialShowFall) = (false, true);
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.035f, Softness = 0.14f });
    }

    /// <summary>Its width, and a hair for rounding.</summary>
    static (float Cell, float Hair) Width => (LevelManager.Instance.itemWidth, 0.02f);

    protected override void OnCreate() => rig = Node.Need<Body>();

    protected override void OnEnable() => (isPlaying, canmove) = (false, !isIce);

    protected override void OnStart()
    {
        if (mToRight == 0)
            mToRight = Rng.Int(0, 100) < 50 ? 1 : -1;
    }

    /// <summary>Message: the player aims.</summary>
    public void Play() => (mTarget, isPlaying) = (Node.Position, true);

    /// <summary>Message: the hammer is about to hit it.</summary>
    public void StopMove() => canmove = false;

    protected override void OnFrame()
    {
        _isMiddle = false;
        if (!isPlaying || !canmove || GameHelper.Pausing() || unit.GetMainCell() is not { } cell
            || BattleBase.Running is not { CurBattleState: not BattleBase.BattleStates.Fall })
            return;
        var next = cell.Neighbour(mToRight, 0);
        _isMiddle = next is { IsFree: false } && cell.Neighbour(-mToRight, 0) is { IsFree: false };
        if (_isMiddle)
            return;
        if (IsAtEnd(cell, next))
            mToRight = -mToRight;
        mTarget.X += mToRight * speed * Clock.Delta;
        Register(cell.Neighbour(mToRight, 0));
    }

    protected override void OnFixedStep()
    {
        if (isPlaying && canmove && !_isMiddle && !GameHelper.Pausing())
            rig.MoveTo(mTarget);
    }

    bool IsAtEnd(GridCell cell, GridCell? next)
    {
        var x = Node.Position.X;
        if (next is null)
            return mToRight > 0 || x <= cell.Node.Position.X;
        if (next.IsFree)
            return false;
        // Or something is on its way there.
        var (otherX, columns) = next.Unit is { } other ? (other.Node.Position.X, other.ColCount) : (next.Node.Position.X, 1);
        return mToRight > 0 ? otherX <= x + Width.Cell : otherX + Width.Cell * columns >= x;
    }

    /// <summary>It stands in the cell in which its left side is.</summary>
    void Register(GridCell? next)
    {
        if (next is not { IsFree: true })
            return;
        var (x, nextX) = (Node.Position.X, next.Node.Position.X);
        if (mToRight > 0 ? x >= nextX : x <= nextX + Width.Cell)
            unit.MyGrid.PlaceUnit(unit, next, false);
    }

    /// <summary>Message: the rows fall.</summary>
    void ShowFall(float f)
    {
        isPlaying = false;
        if (unit.GetMainCell() is not { } cell || cell.GetDownCell() is not { Unit: null } below
            || HangsOver(cell) && below.GetRightCell() is { Unit: not null })
            return;
        unit.MyGrid.PlaceUnit(unit, below, false);
        Node.MoveTo(Node.Position with { Y = below.Node.Position.Y }, f);
    }

    /// <summary>Message: after a loss the rows go up again.</summary>
    void DoMoveUp(int lines)
    {
        isPlaying = false;
        for (; lines > 0; lines--)
        {
            if (unit.GetMainCell() is not { } cell || cell.GetUpCell() is not { Unit: null } above
                || HangsOver(cell) && above.GetRightCell() is not { Unit: null })
                return;
            unit.MyGrid.PlaceUnit(unit, above, false);
            mTarget = Node.Position = Node.Position with { Y = above.Node.Position.Y };
        }
    }

    /// <summary>It reaches into the next column.</summary>
    bool HangsOver(GridCell cell) => Node.Position.X > cell.Node.Position.X + Width.Hair;

    protected override void OnFreeze() => canmove = false;

    protected override void OnThaw() => canmove = true;
}
