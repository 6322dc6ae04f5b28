using System.Numerics;

namespace BrickVolley.Engine;

public enum TouchPhase { Began, Moved, Stationary, Ended }

/// <param name="Position">In the view's pixels, from its lower left corner.</param>
public readonly record struct Touch(int Finger, Vector2 Position, TouchPhase Phase);

/// <summary>What the player does with mouse and keys; the mouse's left button is the finger 0.</summary>
public static class Input
{
    static readonly List<Touch> touches = [];
    static readonly HashSet<Key> down = [], pressed = [], repeated = [], released = [];
    static Vector2 position;
    static bool held, wasHeld;

    /// <summary>Empty while nothing touches; the frame of the release still has it, as ended.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse is, touching or not.</summary>
    public static Vector2 Position => position;

    public static bool IsHeld => held;

    /// <summary>Went down in this frame.</summary>
    public static bool WasPressed => held && !wasHeld;

    /// <summary>Went up in this frame.</summary>
    public static bool WasReleased => !held && wasHeld;

    /// <summary>Whether an element of a screen takes the pointer in this frame, so that nothing behind it should.</summary>
    public static bool IsOverUi => Pointers.IsOverUi;

    /// <summary>Notches turned in this frame, upwards positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Letters typed in this frame, for text fields.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>Held at any time of this frame.</summary>
    public static bool IsDown(Key key) => down.Contains(key) || released.Contains(key);

    /// <summary>Went down in this frame.</summary>
    public static bool Pressed(Key key) => pressed.Contains(key);

    /// <summary>Went down in this frame or repeats while held, as text fields want it.</summary>
    public static bool PressedOrRepeated(Key key) => repeated.Contains(key);

    /// <summary>The back key of this frame.</summary>
    public static bool WentBack => Pressed(Key.Escape);

    /// <summary>The host tells what the pointer does now; call once before each frame.</summary>
    internal static void FeedPointer(Vector2 at, bool isDown)
    {
        wasHeld = held;
        held = isDown;
        touches.Clear();
        if (held || wasHeld)
            touches.Add(new Touch(0, at,
                !wasHeld ? TouchPhase.Began : !held ? TouchPhase.Ended
                : at != position ? TouchPhase.Moved : TouchPhase.Stationary));
        position = at;
    }

    internal static void FeedWheel(float notches) => Wheel += notches;

    internal static void FeedText(string text) => Typed += text;

    internal static void FeedKey(Key key, bool isDown)
    {
        if (isDown)
        {
            if (down.Add(key))
                pressed.Add(key);
            repeated.Add(key);
        }
        else if (down.Remove(key))
            released.Add(key);
    }

    internal static void EndFrame()
    {
        pressed.Clear();
        repeated.Clear();
        released.Clear();
        Wheel = 0;
        Typed = "";
    }

    internal static void Reset()
    {
        touches.Clear();
        down.Clear();
        held = wasHeld = false;
        position = default;
        EndFrame();
    }
}
