using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// The top of a screen: its rectangle fills the view, one unit being a hundredth of a world unit at 1080 × 1920.
/// All that lies below it is drawn together, at the canvas's place in the sorting. A canvas below another one is a
/// part of it that is sorted by itself.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>What screens are designed for.</summary>
    public static readonly Vector2 Reference = new(1080, 1920);

    internal int LayerIndex = Drawable.NoLayer;

    static readonly List<Canvas> active = [];

    Camera? camera;
    float match;
    (Vector2, Vector2, float) fitted;

    /// <summary>Who looks at it; none means the main camera.</summary>
    public Camera? Camera
    {
        get => camera;
        set
        {
            camera = value;
            Fit();
        }
    }

    /// <summary>0: always as wide as the reference; 1: always as high.</summary>
    public float Match
    {
        get => match;
        set
        {
            match = value;
            Fit();
        }
    }

    /// <summary>Below another canvas, that one's layer unless it is set.</summary>
    public string SortingLayer
    {
        get => SortingLayers.Names[Layer];
        set => LayerIndex = SortingLayers.Of(value);
    }

    /// <summary>Below another canvas of the same layer, counted from that one's.</summary>
    public int Order { get; set; }

    internal int Layer => LayerIndex != Drawable.NoLayer ? LayerIndex : Above?.Layer ?? 0;

    internal int FullOrder => Above is { } above && above.Layer == Layer ? above.FullOrder + Order : Order;

    /// <summary>The canvas that this one is a part of.</summary>
    internal Canvas? Above => Node.Parent?.GetAbove<Canvas>();

    internal Camera? Viewer => camera.Alive() ? camera : Above?.Viewer ?? Camera.Main;

    internal static IReadOnlyList<Canvas> Active => active;

    /// <summary>From the view's pixels into the world. Without a camera, screens stand around the world's origin.</summary>
    internal static Vector2 ToWorld(Vector2 point, Camera? viewer) =>
        viewer?.ToWorld(point) ?? (point / View.Size * 2 - Vector2.One) * Camera.DefaultHalfSize;

    protected override void OnCreate() => Fit();

    protected override void OnEnable()
    {
        active.Add(this);
        Fit();
    }

    protected override void OnDisable() => active.Remove(this);

    /// <summary>Follows what changed of the view and the cameras.</summary>
    internal static void FitAll()
    {
        for (var i = 0; i < active.Count; i++)
            active[i].Fit();
    }

    void Fit()
    {
        if (Host is not RectNode { IsActive: true } rect || Above is not null)
            return;
        var viewer = Viewer;
        var center = viewer?.Node.Position ?? default;
        var worldHeight = 2 * (viewer?.HalfSize ?? Camera.DefaultHalfSize).Y;
        var size = match < 0.5f
            ? new Vector2(Reference.X, Reference.X * View.Height / View.Width)
            : new Vector2(Reference.Y * View.Width / View.Height, Reference.Y);
        var wanted = (size, center, worldHeight);
        if (wanted == fitted)
            return;
        fitted = wanted;
        var parentScale = rect.Parent?.WorldScale ?? Vector2.One;
        var unit = worldHeight / size.Y;
        rect.LocalAngle = 0;
        rect.LocalScale = new Vector2(unit) / parentScale;
        rect.Size = size;
        rect.Position = center + (rect.Pivot - new Vector2(0.5f)) * size * unit;
    }
}
