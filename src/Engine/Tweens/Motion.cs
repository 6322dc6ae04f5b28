namespace BrickVolley.Engine;

/// <summary>
/// A change over game time. It ends quietly with what it changes, and goes on while that sleeps. Where two change
/// the same thing, the newer one shows.
/// </summary>
[NotCopied]
public abstract class Motion : Waitable
{
    bool isOver;

    private protected Motion(EngineObject? owner)
    {
        Owner = owner;
        Tweens.Add(this);
    }

    internal EngineObject? Owner { get; }

    public override bool IsDone => isOver;

    /// <summary>Ends it where it is; nothing is called.</summary>
    public void Stop() => isOver = true;

    internal void Advance(float by)
    {
        if (Owner is { IsDestroyed: true })
            Stop();
        if (!isOver && !Node.Waits(Owner))
            GoOn(by);
    }

    private protected abstract void GoOn(float by);
}
