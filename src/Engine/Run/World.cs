namespace BrickVolley.Engine;

/// <summary>The running tree of nodes and the order of a frame.</summary>
public static class World
{
    const int MostFixedSteps = 5;

    static double untilFixedStep;

    /// <summary>Above everything; what hangs directly below it survives scene loads.</summary>
    public static Node Root { get; private set; } = new("World");

    /// <summary>The top of the running scene; nodes without a parent of their own go here.</summary>
    public static Node Scene { get; private set; } = new("Scene");

    /// <summary>The first active node of that name anywhere, or null.</summary>
    public static Node? Find(string name) => Search(Root, node => node.Name == name);

    public static Node? FindTagged(string tag) => Search(Root, node => node.Tag == tag);

    /// <summary>The first active component of that type anywhere, or null.</summary>
    public static T? Find<T>() where T : class => Root.GetBelow<T>();

    static Node? Search(Node node, Func<Node, bool> fits)
    {
        foreach (var child in node.ChildList)
        {
            if (!child.IsActive || child.IsDestroyed)
                continue;
            if (fits(child))
                return child;
            if (Search(child, fits) is { } found)
                return found;
        }
        return null;
    }

    /// <summary>Starts over with an empty world, as at the start of the program.</summary>
    public static void Reset()
    {
        if (Root.ChildCount > 0)
            foreach (var child in Root.Children.ToArray())
                child.DestroyNow();
        Life.Reset();
        Camera.Reset();
        Routine.Reset();
        DelayedCalls.Reset();
        Scenes.Reset();
        Clock.Reset();
        Layers.Reset();
        Input.Reset();
        App.Reset();
        Tweens.Reset();
        Audio.Reset();
        Preferences.Reset();
        PhysicsWorld.Reset();
        Pointers.Reset();
        Assets.Reset();
        untilFixedStep = 0;
        Root = new Node("World");
        Life.Refresh(Root);
        NewScene("Scene");
    }

    internal static void NewScene(string name)
    {
        Scene = new Node(name);
        Root.Add(Scene);
    }

    /// <summary>Everything of a frame but its drawing; <see cref="EndFrame"/> follows that. A minimised game stands still.</summary>
    internal static void Frame(float seconds)
    {
        if (!App.HasFocus)
            return;
        Clock.Advance(seconds);
        Assets.GoOn();
        Pointers.Dispatch();
        Life.Start();
        // After a long pause the game goes on where it was instead of catching up.
        untilFixedStep = Math.Min(untilFixedStep + Clock.Delta, MostFixedSteps * Clock.FixedStep);
        while (untilFixedStep >= Clock.FixedStep - 1e-6)
        {
            untilFixedStep -= Clock.FixedStep;
            Life.FixedStep();
            PhysicsWorld.Step();
            Routine.RunFixedStep();
        }
        PhysicsWorld.ShowAhead(untilFixedStep);
        Life.Start();
        Life.Frame();
        Routine.RunFrame();
        DelayedCalls.Run();
        Tweens.Step();
        Life.LateFrame();
        Layouts.Rebuild();
        Audio.Step();
    }

    internal static void EndFrame()
    {
        if (App.HasFocus)
        {
            Routine.RunFrameEnd();
            Life.EndDestroyed();
            Scenes.Change();
        }
        Preferences.Save();
        Input.EndFrame();
    }
}
