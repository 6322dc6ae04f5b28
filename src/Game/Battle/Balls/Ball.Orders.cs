namespace BrickVolley;

/// <summary>What the battle tells a ball to do. An order that doesn't fit its state is ignored.</summary>
public sealed partial class Ball
{
    const float glideTime = 0.2f;

    /// <summary>Out of a loop of bounces.</summary>
    const float nudgeAngle = 5 * MathF.PI / 180;

    /// <summary>So many, and its course may be a ring.</summary>
    const int jumpsOfARing = 4;

    Tween? glide;
    int jumps;

    /// <summary>The brick that last sent it on, until it touches something.</summary>
    Component? sentBy;
    Vector2 sentTo;

    Vector2 oldVelocity;

    public void ShootByDirection(Vector2 dir, float speed)
    {
        if (CurState == BallState.Fly)
            return;
        glide?.Stop();
        Node.Layer = Stage.BallLayer;
        mRigidbody2D.Kind = BodyKind.Dynamic;
        mRigidbody2D.Simulated = true;
        mRigidbody2D.Velocity = dir;
        Speed = speed;
        BeginChecks();
        fsm.ChangeState(BallState.Fly);
    }

    /// <summary>The aim line's ball starts with just the same, or it would soon fly elsewhere.</summary>
    public static Vector2 LaunchVelocity(Vector2 dir, float speed) => Vector2.Normalize(dir) * speed;

    /// <summary>After it touched the bottom; counts as home when it arrives.</summary>
    public void MoveToFallPos(Vector2 fallPos)
    {
        if (CurState is not (BallState.Fly or BallState.AddForce))
            return;
        fsm.ChangeState(BallState.Back);
        GlideAlongFloor(fallPos).Then(() =>
        {
            BattleBase.Running?.BackInPosFinish(this);
            fsm.ChangeState(BallState.Idle);
        });
    }

    /// <summary>For a ball that waits, already counted, in FakeIdle.</summary>
    public void LastToFallPos(Vector2 fallPos)
    {
        if (CurState != BallState.FakeIdle)
            return;
        fsm.ChangeState(BallState.Back);
        GlideAlongFloor(fallPos).Then(() => fsm.ChangeState(BallState.Idle));
    }

    /// <summary>Glides there through everything.</summary>
    public void ForceBack(Vector2 pos, float time, BallState finishState)
    {
        fsm.ChangeState(BallState.ForceBack);
        GlideTo(pos, time).Then(() => fsm.ChangeState(finishState));
    }

    public void SetSpeedUp(float speed)
    {
        if (CurState is BallState.Fly or BallState.AddForce)
            Speed = speed;
    }

    /// <summary>Flies on in that direction.</summary>
    public void Head(Vector2 way) =>
        mRigidbody2D.Velocity = way.LengthSquared() < 1e-4f ? Vector2.UnitY * Speed : LaunchVelocity(way, Speed);

    /// <summary>A brick sends it on from elsewhere.</summary>
    /// <param name="from">Where it comes out, and may still be for a moment.</param>
    public void JumpTo(Vector2 place, Vector2 way, Component from)
    {
        Node.Position = sentTo = place;
        Head(way);
        sentBy = from;
        Get<BallTrail>()?.CutOff();
        if (++jumps % jumpsOfARing == 0)
            ChangeToAddForceAndBack();
    }

    /// <summary>On its way out of there. In a straight line it can't come back, so this doesn't count as coming in.</summary>
    public bool ComesFrom(Component brick) => sentBy == brick;

    /// <summary>Turns the course a little, out of a loop of bounces.</summary>
    public void ChangeToAddForceAndBack() => fsm.ChangeState(BallState.AddForce);

    public static Vector2 Nudged(Vector2 velocity, float speed)
    {
        var (sin, cos) = MathF.SinCos(MathF.Atan2(velocity.Y, velocity.X) + nudgeAngle);
        return new Vector2(cos, sin) * speed;
    }

    /// <summary>Stands still while the battle goes on, and nothing can touch it. In a pause everything does, without this.</summary>
    public void Pause()
    {
        var collider = Node.Need<CircleCollider>();
        if (collider.IsTrigger)
            return;
        collider.IsTrigger = true;
        oldVelocity = mRigidbody2D.Velocity;
        mRigidbody2D.Velocity = default;
    }

    public void Resume()
    {
        var collider = Node.Need<CircleCollider>();
        if (!collider.IsTrigger)
            return;
        collider.IsTrigger = false;
        mRigidbody2D.Velocity = oldVelocity;
    }

    Tween GlideAlongFloor(Vector2 to)
    {
        Node.Position = Node.Position with { Y = to.Y };
        return GlideTo(to, glideTime);
    }

    Tween GlideTo(Vector2 to, float time)
    {
        Rest();
        glide?.Stop();
        // Just there: the aim line counts on it.
        return glide = Node.MoveTo(to, time).Then(() => Node.Position = to);
    }

    /// <summary>Neither flies nor is in the way.</summary>
    void Rest()
    {
        mRigidbody2D.Kind = BodyKind.Kinematic;
        mRigidbody2D.Simulated = false;
        mRigidbody2D.Velocity = default;
    }
}
