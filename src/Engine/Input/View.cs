using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>The portrait part of the window that the game draws in; beside it only what is as broad goes on, dimmed.</summary>
public static class View
{
    /// <summary>Width by height: the narrowest and the widest picture the game is made for.</summary>
    public const float Narrowest = 9f / 21, Widest = 3f / 4;

    public static Vector2 Size { get; private set; } = new(1080, 1920);

    /// <summary>No picture was missing when it was last drawn; new ones take some frames.</summary>
    public static bool IsComplete => Atlas.Current?.IsComplete ?? true;

    public static float Width => Size.X;

    public static float Height => Size.Y;

    /// <summary>Told after each change of size.</summary>
    public static event Action? Changed;

    /// <summary>The largest allowed view in a window of that size, and its lower left corner there.</summary>
    internal static (Vector2 Corner, Vector2 Size) Fit(Vector2 window)
    {
        var ratio = Math.Clamp(window.X / Math.Max(1, window.Y), Narrowest, Widest);
        // A wide window shows the picture as drawn; only a window that is itself nearly portrait shows more.
        if (window.X / Math.Max(1, window.Y) > Widest)
            ratio = 9f / 16;
        // Rounded down: half a pixel more would count as a wider form of the picture.
        var size = window.X / window.Y > ratio
            ? new Vector2(MathF.Floor(window.Y * ratio), window.Y)
            : new Vector2(window.X, MathF.Round(window.X / ratio));
        return ((window - size) / 2, size);
    }

    internal static void Set(Vector2 size)
    {
        if (Size == size)
            return;
        Size = size;
        Guard.Call(Changed, "A change of the view's size");
    }
}
