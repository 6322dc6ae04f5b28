using System.Diagnostics.CodeAnalysis;

namespace BrickVolley.Engine;

/// <summary>What nodes and components share: a number of their own, and an end.</summary>
public abstract class EngineObject
{
    static int lastId;

    internal EngineObject? Twin;
    internal int TwinRun;

    public int Id { get; private set; } = ++lastId;

    /// <summary>True from the call that destroys it, although it still runs to the end of that frame.</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>A field by field copy that a copy run remembers beside its original.</summary>
    internal EngineObject MakeTwin(int run)
    {
        var twin = (EngineObject)MemberwiseClone();
        twin.Id = ++lastId;
        twin.IsDestroyed = false;
        twin.Twin = null;
        twin.TwinRun = 0;
        Twin = twin;
        TwinRun = run;
        return twin;
    }
}

public static class EngineObjectExtensions
{
    /// <summary>The one test for "is it there": false for null and for whatever is destroyed.</summary>
    public static bool Alive([NotNullWhen(true)] this EngineObject? it) => it is { IsDestroyed: false };
}
