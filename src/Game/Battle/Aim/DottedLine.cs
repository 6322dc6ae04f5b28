namespace BrickVolley;

/// <summary>Rows of dots along the way of the first balls, with a ball's outline at each bounce.</summary>
public sealed class DottedLine : Component
{
    /// <summary>World units from one dot to the next.</summary>
    const float Mindelta = 0.5f;

    const float size = 0.2f;

    /// <summary>World units after which the dots would have faded and shrunk away.</summary>
    const float fadeLength = 45;

    /// <summary>Units a second: the dots run along the line.</summary>
    const float flow = 1;

    static readonly Color idle = Color.Hex("#8D8FA6").WithAlpha(0.45f);

    /// <summary>Nothing would be shot along it.</summary>
    public bool IsIdle;

    public required Node Dots;
    public required Node HitBall;

    readonly List<Node> stretches = [];
    readonly List<Node> hitballs = [];

    public void ResetDots()
    {
        Show(stretches, Dots, 0);
        Show(hitballs, HitBall, 0);
    }

    /// <param name="radius">The dots leave so much room for the ball at each bounce.</param>
    /// <param name="maxCount">The most dots on the last stretch; -1 for as many as there is room for.</param>
    public void DrawDottedLine(ReadOnlySpan<Vector2> way, float radius, int maxCount)
    {
        Show(stretches, Dots, way.Length - 1);
        var walked = 0f;
        for (var i = 0; i < way.Length - 1; i++)
        {
            var length = Vector2.Distance(way[i], way[i + 1]);
            var along = (way[i + 1] - way[i]) / length;
            var end = i == way.Length - 2 && maxCount >= 0 ? Math.Min(length, maxCount * Mindelta) : length;
            DrawStretch(stretches[i].Need<LineView>(), way[i], along, walked, radius + size / 2, end - radius - size / 2);
            walked += length;
        }
    }

    public void DrawHitBalls(ReadOnlySpan<Vector2> points, float radius)
    {
        Show(hitballs, HitBall, points.Length);
        for (var i = 0; i < points.Length; i++)
            (hitballs[i].Position, hitballs[i].Zoom, hitballs[i].Need<SpriteView>().Color) = (points[i], radius, Tint);
    }

    Color Tint => IsIdle ? idle : Color.White;

    void DrawStretch(LineView line, Vector2 corner, Vector2 along, float walked, float from, float to)
    {
        if (to <= from)
        {
            line.SetPoints();
            return;
        }
        // By the way made, so that the first dots don't change with what happens further on.
        var (atStart, atEnd) = (Left(walked + from), Left(walked + to));
        (line.StartWidth, line.EndWidth) = (size * atStart, size * atEnd);
        line.Color = Tint.WithAlpha(Tint.A * atStart);
        line.EndAlpha = atEnd / atStart;
        line.Step = Mindelta;
        line.Shift = Clock.Now * flow - from;
        line.SetPoints(corner + along * from, corner + along * to);
    }

    static float Left(float walked) => Math.Max(1 - walked / fadeLength, 0.1f);

    void Show(List<Node> nodes, Node template, int count)
    {
        while (nodes.Count < count)
            nodes.Add(template.Copy(Node));
        for (var i = 0; i < nodes.Count; i++)
            nodes[i].Active = i < count;
    }
}
