/*
 * Holds the components of one phase and calls each in turn. Every component stores its own index
 * here, reached through slot and negative while it is not listed, so adding twice does nothing and
 * removing needs no search. Removal only leaves a null, which keeps the other indexes valid during
 * a run; Run closes the gaps at its end.
 */
namespace BrickVolley.Engine;

/// <summary>Components that run in one phase of a frame, in the order they came; it may change while it runs.</summary>
sealed class PhaseList(PhaseList.SlotOf slot)
{
    internal delegate ref int SlotOf(Component component);

    readonly List<Component?> list = [];
    bool hasGaps;
    bool isRunning;

    internal void Add(Component component)
    {
        ref var at = ref slot(component);
        if (at >= 0)
            return;
        at = list.Count;
        list.Add(component);
    }

    internal void Remove(Component component)
    {
        ref var at = ref slot(component);
        if (at < 0)
            return;
        list[at] = null;
        at = -1;
        hasGaps = true;
    }

    internal void Clear()
    {
        list.Clear();
        hasGaps = false;
    }

    /// <summary>Who joins during the run waits for the next one.</summary>
    internal void Run(Action<Component> call, string moment)
    {
        if (isRunning)
            return;
        isRunning = true;
        for (int i = 0, count = list.Count; i < count; i++)
        {
            var component = list[i];
            // One that stands still is passed over but keeps its turn in the order.
            if (component is null || Node.Waits(component))
                continue;
            try
            {
                call(component);
            }
            catch (Exception exception)
            {
                Life.Report(exception, component, moment);
            }
        }
        isRunning = false;
        if (hasGaps)
            Close();
    }

    void Close()
    {
        hasGaps = false;
        // Moves the rest down in order and rewrites their indexes: A, null, C becomes A, C, and
        // C's index goes from 2 to 1.
        var to = 0;
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is not { } component)
                continue;
            list[to] = component;
            slot(component) = to++;
        }
        list.RemoveRange(to, list.Count - to);
    }
}
