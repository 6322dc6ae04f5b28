namespace BrickVolley;

/// <summary>
/// How something on wheels looks while it drives: it leans against each change of its speed, throws up dust, and turns
/// round with a hop. Pictures look to the left. A <see cref="Wobble"/> before it sets the body upright each time.
/// </summary>
public sealed class Ride : Component
{
    const float turnTime = 0.32f, hop = 0.13f;

    /// <summary>Degrees for each unit a second by which the speed changes, and the most for one cell of length.</summary>
    const float leaning = 2.2f, steepest = 9;

    /// <summary>Units a second from which on there is dust.</summary>
    const float dusty = 0.6f;

    public required Node Body;

    /// <summary>What keeps its own side when the body turns, such as numbers, and how far ahead of the middle it is.</summary>
    public List<(Node Node, float Ahead)> Sides = [];

    public Particles? Dust;

    Vector2 rest;
    bool looksRight, isDusty;
    float turned = 1, last, speed, calm;

    /// <summary>-1 left, 1 right.</summary>
    public int Looks => looksRight ? 1 : -1;

    /// <param name="direction">-1 looks left, 1 looks right.</param>
    public void Face(int direction, bool atOnce = false)
    {
        if (looksRight != direction > 0)
            (looksRight, turned) = (direction > 0, 0);
        if (atOnce)
            turned = 1;
    }

    protected override void OnEnable()
    {
        rest = CellUnit.GetOffset(Node.Need<CellUnit>().ColCount, 1);
        (turned, last, speed, calm, isDusty) = (1, Node.Position.X, 0, 0, false);
        Show();
    }

    protected override void OnLateFrame()
    {
        if (Clock.Delta > 0)
            Measure();
        Show();
    }

    void Measure()
    {
        turned = Math.Min(1, turned + Clock.Delta / turnTime);
        var x = Node.Position.X;
        (speed, last) = ((x - last) / Clock.Delta, x);
        calm += (speed - calm) * Math.Min(1, Clock.Delta * 7);
        RaiseDust(MathF.Abs(speed) > dusty);
    }

    void Show()
    {
        var width = (looksRight ? 1 : -1) * MathF.Cos(MathF.PI * turned);
        var limit = steepest * CellUnit.CellWidth / (rest.X * 2);
        Body.LocalScale *= new Vector2(width, 1);
        Body.LocalAngle += Math.Clamp((speed - calm) * leaning, -limit, limit);
        Body.LocalPosition = rest + new Vector2(0, hop * MathF.Sin(MathF.PI * turned));
        foreach (var (node, ahead) in Sides)
            node.LocalPosition = node.LocalPosition with { X = rest.X - ahead * width };
    }

    void RaiseDust(bool isDriving)
    {
        if (Dust is null || isDusty == isDriving)
            return;
        isDusty = isDriving;
        if (isDriving)
            Dust.Play();
        else
            Dust.Stop();
    }
}
