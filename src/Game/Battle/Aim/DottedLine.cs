namespace BrickVolley;

/// <summary>A row of dots along the way of the first balls, with a ball's outline at each bounce.</summary>
public sealed class DottedLine : Component
{
    /// <summary>World units from one dot to the next.</summary>
    const float Mindelta = 0.5f;

    const float size = 0.2f;

    /// <summary>World units after which the dots would have faded and shrunk away.</summary>
    const float fadeLength = 45;

    /// <summary>Units a second; the dots run along the line.</summary>
    const float flow = 1;

    public required LineView Dots;
    public required Node HitBall;

    readonly List<Node> hitballs = [];

    public void ResetDots()
    {
        Dots.SetPoints();
        DrawHitBalls([], 0);
    }

    /// <param name="maxCount">The most dots on the last stretch; -1 for as many as there is room for.</param>
    public void DrawDottedLine(Vector2[] way, int maxCount)
    {
        if (maxCount >= 0)
        {
            var last = way[^1] - way[^2];
            way[^1] = way[^2] + last * Math.Min(1, maxCount * Mindelta / last.Length());
        }
        var length = 0f;
        for (var i = 1; i < way.Length; i++)
            length += Vector2.Distance(way[i - 1], way[i]);
        // By the way made, so that the first dots don't change with what happens further on.
        var left = Math.Max(1 - length / fadeLength, 0.1f);
        Dots.Step = Mindelta;
        Dots.StartWidth = size;
        Dots.EndWidth = size * left;
        Dots.EndAlpha = left;
        Dots.Shift = Clock.Now * flow % Mindelta;
        Dots.SetPoints(way);
    }

    public void DrawHitBalls(ReadOnlySpan<Vector2> points, float radius)
    {
        while (hitballs.Count < points.Length)
            hitballs.Add(HitBall.Copy(Node));
        for (var i = 0; i < hitballs.Count; i++)
        {
            var ball = hitballs[i];
            ball.Active = i < points.Length;
            if (ball.Active)
                (ball.Position, ball.Zoom) = (points[i], radius);
        }
    }
}
