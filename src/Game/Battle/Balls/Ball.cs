namespace BrickVolley;

/// <summary>
/// A ball of the volley: flies at one speed, frees itself where it would hang, and glides to where the next volley
/// starts once it has touched the bottom.
/// </summary>
public sealed partial class Ball : Component
{
    /// <summary>FakeIdle rests where it was pulled, already counted home.</summary>
    public enum BallState { Idle, Fly, Back, ForceBack, FakeIdle, AddForce }

    /// <summary>Its number in the volley, from 1 on.</summary>
    public new int Id;

    public Body mRigidbody2D = null!;
    public Node mSprite = null!;
    public float shootSpeed;

    /// <summary>The skin shows <see cref="IdelTmp"/> where the balls lie.</summary>
    public bool HasIdelEffect;

    public Node? IdelTmp;
    public StateMachine<Ball, BallState> fsm = null!;

    /// <summary>The picture that spins in flight.</summary>
    public SpriteView sp = null!;

    public float Raidus => Get<CircleCollider>()!.Radius;

    public BallState CurState => fsm.State;
}
