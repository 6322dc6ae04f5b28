namespace BrickVolley.Engine;

/// <summary>Everything that takes part in physics, and the order of a fixed step.</summary>
static class PhysicsWorld
{
    static readonly List<Collider> changed = [];
    static readonly List<Body> moving = [];
    static readonly TouchReports reports = new();
    static ShapeTree tree = new();

    internal static void Reset()
    {
        changed.Clear();
        moving.Clear();
        reports.Clear();
        tree = new ShapeTree();
    }

    internal static void Step()
    {
        foreach (var body in moving)
            if (body.Kind == BodyKind.Kinematic && !Node.Waits(body))
                body.Travel(Clock.FixedStep);
        Freshen();
        foreach (var body in moving)
            if (body.Kind == BodyKind.Dynamic && !Node.Waits(body))
                body.Fly(Clock.FixedStep, reports);
        reports.Tell();
    }

    /// <summary>
    /// Frames don't come as steps do: without this, balls would stand still in some frames and jump in others.
    /// </summary>
    internal static void ShowAhead(double sinceStep)
    {
        if (sinceStep < 1e-6)
            return;
        foreach (var body in moving)
            if (body.Kind == BodyKind.Dynamic && !Node.Waits(body))
                body.ShowAhead(sinceStep);
    }

    internal static void Add(Body body) => moving.Add(body);

    internal static void Remove(Body body) => moving.Remove(body);

    internal static void Landed(Body body) => body.EndTouches(reports);

    internal static void Changed(Collider collider) => changed.Add(collider);

    internal static void Remove(Collider collider) => collider.Leave(tree);

    /// <summary>Takes in what has moved or changed since the last time; with everything at rest that is nothing.</summary>
    internal static void Freshen()
    {
        foreach (var collider in changed)
            collider.Refresh(tree);
        changed.Clear();
    }

    /// <summary>The resting shapes near an area; the list is emptied before.</summary>
    internal static void Find(Rect area, List<Shape> into)
    {
        Freshen();
        into.Clear();
        tree.Find(area, into);
    }

    internal static void FindBalls(List<Shape> into)
    {
        foreach (var body in moving)
            if (body.Kind == BodyKind.Dynamic && body.Disc is { } disc)
                into.Add(disc);
    }
}
