namespace BrickVolley;

/// <summary>The net of cells, and along its seams the lines between what belongs together.</summary>
sealed class FieldLines : Graphic
{
    public int Columns, Rows;

    public float Strength = 0.16f;

    /// <summary>From the lower edge of a unit to that of its partner.</summary>
    public List<(Vector2 From, Vector2 To, Color Color)> Links = [];

    protected override void Draw(Painter painter, Color tint)
    {
        var area = RectNode.Area;
        var cell = area.Width / Math.Max(1, Columns);
        // Thinner than a pixel, some would be lost in a small window.
        var thin = MathF.Max(1.7f, 1.05f / MathF.Min(View.Width / Canvas.Reference.X, View.Height / Canvas.Reference.Y));
        for (var x = 0; x <= Columns; x++)
            Line(new(x * cell, 0), new(x * cell, area.Height), thin, EditorKit.Soft.WithAlpha(Strength));
        for (var y = 0; y <= Rows; y++)
            Line(new(0, y * cell), new(area.Width, y * cell), thin, EditorKit.Soft.WithAlpha(Strength));
        foreach (var (from, to, color) in Links)
        {
            // Along the lower one's seam, and up to the other.
            var seam = Math.Min(from.Y, to.Y);
            Line(new(Math.Min(from.X, to.X), seam), new(Math.Max(from.X, to.X), seam), 3, color);
            Line(new(from.X, seam), from, 3, color);
            Line(new(to.X, seam), to, 3, color);
        }

        void Line(Vector2 from, Vector2 to, float width, Color color) =>
            painter.Quad(null, Node.WorldMatrix, new(area.Min + from - new Vector2(width / 2), area.Min + to + new Vector2(width / 2)),
                Painter.Whole, color * tint);
    }
}
