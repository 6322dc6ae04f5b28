namespace BrickVolley.Engine;

/// <summary>What nodes and components share: a number of their own, and an end.</summary>
public abstract class EngineObject
{
    static int lastId;

    public int Id { get; internal set; } = ++lastId;

    public bool IsDestroyed { get; internal set; }
}
