namespace BrickVolley;

/// <summary>
/// What a kind does by itself; a brick has at most one. Besides the methods below it hears the messages of its
/// <see cref="BrickBase"/>: a method named "die", "BrickTurn" and so on is enough.
/// </summary>
public abstract class BrickBehaviour : Component
{
    protected CellUnit unit => field ??= Node.Need<CellUnit>();

    protected BrickBase brick => field ??= Node.Need<BrickBase>();

    /// <summary>What a hit other than by balls and lightning really takes.</summary>
    /// <param name="taken">After the brick's own gates.</param>
    public virtual int Taken(int taken, HarmType type) => taken;

    /// <summary>Whether what looks for a target by itself should choose this brick now.</summary>
    public virtual bool IsWorthHitting => true;

    /// <summary>What a blow at the whole unit hurts.</summary>
    public virtual IReadOnlyList<BrickBase> Struck => [brick];

    /// <summary>Among bricks of its kind's rank, missiles seek the highest first.</summary>
    /// <param name="order">The lower it stands, the higher.</param>
    public virtual int MissileOrder(int order) => order;
}
