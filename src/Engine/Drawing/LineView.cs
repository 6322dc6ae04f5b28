using System.Numerics;
using System.Runtime.InteropServices;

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

    /// <summary>0 lets the line fade out towards its end.</summary>
    public float EndAlpha { get; set; } = 1;

    /// <summary>From the middle of one dot or dash to the next; 0 draws the line in one go.</summary>
    public float Step { get; set; }

    /// <summary>How long a dash is; 0 gives dots.</summary>
    public float Dash { get; set; }

    /// <summary>Moves dots and dashes along the line.</summary>
    public float Shift { get; set; }

    /// <summary>Adds light instead of covering what lies below.</summary>
    public bool IsLight { get; set; }

    public void SetPoints(params ReadOnlySpan<Vector2> to)
    {
        points.Clear();
        points.AddRange(to);
    }

    protected override void Draw(Painter painter, Color tint)
    {
        painter.AddsLight = IsLight;
        var place = IsInWorld ? Matrix3x2.Identity : Node.WorldMatrix;
        var look = new Ribbon.Look(Sprite, StartWidth, EndWidth, tint, EndAlpha, Glow);
        if (Step > 0)
            Ribbon.Row(painter, place, CollectionsMarshal.AsSpan(points), Step, Dash, Shift, look);
        else
            Ribbon.Band(painter, place, CollectionsMarshal.AsSpan(points), look);
    }
}
