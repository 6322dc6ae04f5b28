using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// A line through points: plain, with a picture stretched over its length, or with the picture set along it again
/// and again, as dots or dashes.
/// </summary>
public sealed class LineView : Drawable
{
    readonly List<Vector2> points = [];

    public Sprite? Sprite { get; set; }

    public IReadOnlyList<Vector2> Points => points;

    /// <summary>The points lie in the world's space instead of the node's.</summary>
    public bool IsInWorld { get; set; }

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    /// <summary>Both widths at once.</summary>
    public float Width
    {
        get => StartWidth;
        set => StartWidth = EndWidth = value;
    }

    public Color EndColor { get; set; } = Color.White;

    /// <summary>From one dot or dash to the next; 0 draws the line in one go.</summary>
    public float Step { get; set; }

    /// <summary>How long a dash is; 0 gives dots, as long as they are wide.</summary>
    public float Dash { get; set; }

    /// <summary>Moves dots and dashes along the line.</summary>
    public float Shift { get; set; }

    public void SetPoints(params ReadOnlySpan<Vector2> to)
    {
        points.Clear();
        points.AddRange(to);
    }

    protected override void Draw(Painter painter, Color tint) { }
}
