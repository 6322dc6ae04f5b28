/*
 * Keeps the running state of components in line with their node, their own switch and their end.
 * Refresh(Node) marks a branch, then creates and enables, or disables, the components in it.
 * Refresh(Component) moves one into or out of the three phase lists and queues its OnStart until
 * Start is called. Destroy marks at once, but leaves the ending of what is in the world to
 * EndDestroyed unless it is asked to act at once. Moments called directly here are wrapped, so an
 * exception is logged by Report and the next component still gets its turn.
 */
namespace BrickVolley.Engine;

/// <summary>Decides which components run, and tells them their moments.</summary>
static class Life
{
    static readonly PhaseList fixedSteps = new(static c => ref c.FixedSlot);
    static readonly PhaseList frames = new(static c => ref c.FrameSlot);
    static readonly PhaseList lateFrames = new(static c => ref c.LateSlot);
    static readonly List<Component> toStart = [];
    static readonly List<EngineObject> toEnd = [];
    /// <summary>
    /// A moment may switch another node and so enter Refresh again; each nested call takes a list
    /// of its own.
    /// </summary>
    static readonly Stack<List<Component>> spareLists = new();

    /// <summary>Counts every change of the tree, so that whoever keeps a picture of it knows when it is old.</summary>
    internal static int TreeVersion { get; private set; }

    internal static void TreeChanged() => TreeVersion++;

    internal static void Reset()
    {
        fixedSteps.Clear();
        frames.Clear();
        lateFrames.Clear();
        toStart.Clear();
        toEnd.Clear();
    }

    /// <summary>Brings the node and all below it in line with their switches.</summary>
    internal static void Refresh(Node node)
    {
        var active = node.Active && !node.IsDestroyed
            && (node == World.Root || node.Parent is { IsActive: true });
        if (node.IsActive == active)
            return;
        TreeChanged();
        var found = spareLists.Count > 0 ? spareLists.Pop() : [];
        // The whole branch is flagged and its components are listed first, because the moments
        // called next may change the tree.
        Mark(node, active, found);
        if (active)
        {
            // A loop of its own, so that OnEnable finds the rest of the branch already created.
            foreach (var component in found)
                Create(component);
            foreach (var component in found)
                Refresh(component);
        }
        else
        {
            foreach (var component in found)
            {
                // Here and not in Refresh(Component), since routines go on while just the
                // component's own switch is off.
                component.StopRoutines();
                Refresh(component);
            }
        }
        found.Clear();
        spareLists.Push(found);
    }

    static void Mark(Node node, bool active, List<Component> found)
    {
        node.IsActive = active;
        found.AddRange(node.ComponentList);
        // Waking passes by children that are switched off or destroyed, with all below them. Going
        // to sleep follows the children that are awake.
        foreach (var child in node.ChildList)
            if (active ? child.Active && !child.IsDestroyed : child.IsActive)
                Mark(child, active, found);
    }

    internal static void Added(Component component)
    {
        if (component.Node.IsActive)
        {
            Create(component);
            Refresh(component);
        }
    }

    static void Create(Component component)
    {
        // The node is asked again, because an earlier OnCreate in the same go may have put it to
        // sleep or destroyed it.
        if (component.IsCreated || component.IsDestroyed || !component.Node.IsActive)
            return;
        // Set before the call, so OnCreate isn't repeated if it throws or leads back here.
        component.IsCreated = true;
        try
        {
            component.CallCreate();
        }
        catch (Exception exception)
        {
            Report(exception, component, "OnCreate");
        }
    }

    internal static void Refresh(Component component)
    {
        var run = component.IsActive && component.IsCreated && !component.IsDestroyed;
        if (component.IsRunning == run)
            return;
        // Set, like the lists below, before OnEnable. A component that switches itself off in
        // there comes back to this method and must be found running, or it would stay in the
        // lists.
        component.IsRunning = run;
        if (run)
        {
            var uses = component.Uses;
            if ((uses & Component.Moments.FixedStep) != 0)
                fixedSteps.Add(component);
            if ((uses & Component.Moments.Frame) != 0)
                frames.Add(component);
            if ((uses & Component.Moments.LateFrame) != 0)
                lateFrames.Add(component);
            // A component switched off and on again before Start runs is queued twice; Start skips
            // the second entry by IsStarted.
            if (!component.IsStarted && (uses & Component.Moments.Start) != 0)
                toStart.Add(component);
            try
            {
                component.CallEnable();
            }
            catch (Exception exception)
            {
                Report(exception, component, "OnEnable");
            }
        }
        else
        {
            fixedSteps.Remove(component);
            frames.Remove(component);
            lateFrames.Remove(component);
            try
            {
                component.CallDisable();
            }
            catch (Exception exception)
            {
                Report(exception, component, "OnDisable");
            }
        }
    }

    internal static void Start()
    {
        // Whatever a start makes gets its own start in the same go.
        for (var i = 0; i < toStart.Count; i++)
        {
            var component = toStart[i];
            // One that is merely switched off is dropped here but not lost: IsStarted stays false,
            // so it is queued again when it next runs.
            if (component.IsStarted || !component.IsRunning || component.IsDestroyed || component.Node.IsDestroyed)
                continue;
            component.IsStarted = true;
            try
            {
                component.CallStart();
            }
            catch (Exception exception)
            {
                Report(exception, component, "OnStart");
            }
        }
        toStart.Clear();
    }

    internal static void FixedStep() => fixedSteps.Run(static c => c.CallFixedStep(), "OnFixedStep");

    internal static void Frame() => frames.Run(static c => c.CallFrame(), "OnFrame");

    internal static void LateFrame() => lateFrames.Run(static c => c.CallLateFrame(), "OnLateFrame");

    internal static void Resized(Node node)
    {
        if (!node.IsActive)
            return;
        var list = node.ComponentList;
        for (var i = 0; i < list.Count; i++)
        {
            var component = list[i];
            if ((component.Uses & Component.Moments.Resize) == 0 || !component.IsRunning)
                continue;
            try
            {
                component.CallResize();
            }
            catch (Exception exception)
            {
                Report(exception, component, "OnResize");
            }
        }
    }

    internal static void Destroy(Node node, bool atOnce)
    {
        if (node == World.Root)
            throw new InvalidOperationException("The world's root can't be destroyed");
        // The whole branch counts as destroyed from here on, though what already runs stays in the
        // phase lists until it ends.
        MarkDestroyed(node);
        if (atOnce || !node.IsInWorld)
            End(node);
        else
            toEnd.Add(node);
    }

    static void MarkDestroyed(Node node)
    {
        node.IsDestroyed = true;
        foreach (var component in node.ComponentList)
            component.IsDestroyed = true;
        foreach (var child in node.ChildList)
            MarkDestroyed(child);
    }

    internal static void Destroy(Component component, bool atOnce)
    {
        component.IsDestroyed = true;
        if (atOnce || component.Host is not { IsInWorld: true })
            End(component);
        else
            toEnd.Add(component);
    }

    /// <summary>Carries out what was destroyed during the frame; what that destroys in turn goes too.</summary>
    internal static void EndDestroyed()
    {
        // By index, because an OnDestroy may add to the list while it is worked through.
        for (var i = 0; i < toEnd.Count; i++)
        {
            if (toEnd[i] is Node node)
                End(node);
            else
                End((Component)toEnd[i]);
        }
        toEnd.Clear();
    }

    static void End(Node node)
    {
        // A node may have gone already, below another one that was destroyed.
        if (node.IsEnded)
            return;
        // With IsDestroyed set this puts the branch to sleep, so its components get OnDisable
        // before the first OnDestroy.
        if (node.IsActive)
            Refresh(node);
        EndTree(node);
        node.Unlink();
        TreeChanged();
    }

    static void EndTree(Node node)
    {
        // Set first, so that an entry for this node still waiting in toEnd does nothing.
        node.IsEnded = true;
        node.StandsStill = false;
        // Once more, for a child that was attached after MarkDestroyed had passed.
        node.IsDestroyed = true;
        while (node.ChildCount > 0)
        {
            var child = node.ChildList[^1];
            EndTree(child);
            child.Unlink();
        }
        // From last to first: during its OnDestroy the node still lists the components before it,
        // while those after it are gone.
        while (node.ComponentList.Count > 0)
            End(node.ComponentList[^1]);
    }

    static void End(Component component)
    {
        // It has gone already, for instance when it was destroyed twice in one frame or ended with
        // its node.
        if (component.Host is not { } node || !node.ComponentList.Contains(component))
            return;
        component.IsDestroyed = true;
        component.StopRoutines();
        component.CancelCalls();
        // IsDestroyed makes this switch it off, so OnDisable comes before OnDestroy.
        Refresh(component);
        if (component.IsCreated)
        {
            try
            {
                component.CallDestroy();
            }
            catch (Exception exception)
            {
                Report(exception, component, "OnDestroy");
            }
        }
        node.ComponentList.Remove(component);
    }

    internal static void Report(Exception exception, Component component, string moment) =>
        Log.Exception(exception, $"{component.GetType().Name}.{moment} on \"{component.Host?.Path}\"");
}
