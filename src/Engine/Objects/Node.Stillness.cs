namespace BrickVolley.Engine;

public partial class Node
{
    /// <summary>How many stand still by themselves; with none, nobody has to look.</summary>
    static int still;

    bool standsStill;

    /// <summary>
    /// The node and all below it wait: no step, no frame, no routine, no delayed call, no tween. For everybody else time
    /// goes on, and what waited takes as long as it would have taken.
    /// </summary>
    public bool StandsStill
    {
        get => standsStill;
        set
        {
            if (standsStill == value)
                return;
            standsStill = value;
            still += value ? 1 : -1;
        }
    }

    /// <summary>Whether it belongs to a node that stands still.</summary>
    internal static bool Waits(EngineObject? it)
    {
        if (still == 0)
            return false;
        for (var node = it as Node ?? (it as Component)?.Host; node is not null; node = node.parent)
            if (node.standsStill)
                return true;
        return false;
    }
}
