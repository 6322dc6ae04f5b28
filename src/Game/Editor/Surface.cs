namespace BrickVolley;

/// <summary>A rounded rectangle in any colour: panels, wells and, with a lip below, buttons.</summary>
sealed class Surface(Color color, float corner = 18, Color? lip = null) : Graphic
{
    /// <summary>The picture's own corner.</summary>
    const float drawnCorner = 34;

    const float lipHeight = 7;

    readonly Sprite plain = Kit.Art("Ui/panel_plain");

    public Color Fill { get; set; } = color;

    public Color? Lip { get; set; } = lip;

    /// <summary>An outline around it.</summary>
    public Color? Rim { get; set; }

    protected override void Draw(Painter painter, Color tint)
    {
        var area = RectNode.Area;
        if (Rim is { } rim)
            painter.Picture(plain, Node.WorldMatrix, area.Grow(5), rim * tint, Glow, (corner + 5) / drawnCorner);
        if (Lip is { } below)
        {
            painter.Picture(plain, Node.WorldMatrix, area, below * tint, Glow, corner / drawnCorner);
            area = area with { Min = area.Min + new Vector2(0, lipHeight) };
        }
        painter.Picture(plain, Node.WorldMatrix, area, Fill * tint, Glow, corner / drawnCorner);
    }
}
