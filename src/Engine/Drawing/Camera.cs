using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Looks at the world from its node's place. Canvases name their own; the rest is seen by the main one.</summary>
public sealed partial class Camera : Component
{
    static readonly List<Camera> all = [];

    /// <summary>The newest active camera that isn't for canvases.</summary>
    public static Camera? Main => all.FindLast(static camera => !camera.IsForCanvases) ?? all.LastOrDefault();

    internal static Camera? ForCanvases => all.FindLast(static camera => camera.IsForCanvases);

    public bool IsForCanvases { get; init; }

    /// <summary>World units from the middle to the upper rim.</summary>
    public float HalfHeight { get; set; } = 9.6f;

    public Vector2 HalfSize => SizeFor(HalfHeight);

    /// <summary>What is seen while there is no camera at all.</summary>
    internal static Vector2 DefaultHalfSize => SizeFor(9.6f);

    /// <summary>Moves the picture without moving the camera, for shakes.</summary>
    public Vector2 Offset { get; set; }

    public Rect WorldArea => Rect.Around(Node.Position + Offset, HalfSize * 2);

    /// <summary>World point to a point of the view in pixels.</summary>
    public Vector2 ToScreen(Vector2 world) => ((world - Node.Position) / HalfSize + Vector2.One) / 2 * View.Size;

    public Vector2 ToWorld(Vector2 screen) => Node.Position + (screen / View.Size * 2 - Vector2.One) * HalfSize;

    protected override void OnEnable() => all.Add(this);

    protected override void OnDisable() => all.Remove(this);

    static Vector2 SizeFor(float halfHeight) => new(halfHeight * View.Width / View.Height, halfHeight);

    internal static void Reset() => all.Clear();
}
