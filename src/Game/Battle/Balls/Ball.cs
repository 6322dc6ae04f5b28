namespace BrickVolley;

/// <summary>
/// A ball of the volley: flies at one speed, frees itself where it would hang, and glides to where the next volley
/// starts once it has touched the bottom.
/// </summary>
public sealed partial class Ball : Component
{
    /// <summary>FakeIdle rests where it was pulled, already counted home.</summary>
    public enum BallState { Idle, Fly, Back, ForceBack, FakeIdle, AddForce }

    /// <summary>No other ball of the volley has the same.</summary>
    public new int Id;

    public Body mRigidbody2D = null!;

    /// <summary>In flight it keeps just this: whoever slows or hurries it sets it, never the body's velocity.</summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            Head(mRigidbody2D.Velocity);
        }
    }

    /// <summary>The skin shows <see cref="IdelTmp"/> where the balls lie.</summary>
    public bool HasIdelEffect;

    public Node? IdelTmp;
    public StateMachine<Ball, BallState> fsm = null!;

    /// <summary>The picture that spins in flight.</summary>
    public required SpriteView sp;

    BounceHistory historyCollisionPosition;

    /// <summary>Why it came home before its time.</summary>
    string log = "";

    public float Raidus => Get<CircleCollider>()!.Radius;

    public BallState CurState => fsm.State;

    protected override void OnCreate()
    {
        mRigidbody2D = Node.Need<Body>();
        fsm = new(this, BallState.Idle);
    }

    /// <summary>Out of the pool it may still be in the state in which it went there.</summary>
    protected override void OnEnable()
    {
        glide?.Stop();
        fsm.ChangeState(BallState.Idle);
        log = "";
    }

    /// <summary>For who looks for a fault. Each line is told once.</summary>
    public string GetAllBallLog()
    {
        var text = $"--- ball {Id} ---\n{log}--- end of ball {Id} ---\n";
        log = "";
        return text;
    }

    protected override void OnFrame() => fsm.Update();

    protected override void OnContact(in Contact contact)
    {
        if (CurState is not (BallState.Fly or BallState.AddForce) || BattleBase.Running is not { IsPause: false } battle)
            return;
        // What it would have met, had it not been sent elsewhere meanwhile, is told too.
        if (Node.Position != sentTo)
            sentBy = null;
        battle.LogFirstHitObject(contact.Other.Node);
        if (contact.Other.Node.Tag == "BottomWall")
        {
            // By the end of the step it has bounced on from there.
            Node.Position = Node.Position with { X = contact.Point.X };
            battle.MakeBallBack(this);
        }
        else if (historyCollisionPosition.Add(contact.Point))
            ChangeToAddForceAndBack();
    }
}
