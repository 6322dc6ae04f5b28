using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Vector2 = System.Numerics.Vector2;

namespace BrickVolley.Engine;

/// <summary>Hands the window's mouse, wheel and keys to the game.</summary>
sealed class WindowInput
{
    const float WheelNotch = 120;

    static readonly Dictionary<Keys, Key> keys = MapKeys();

    readonly GameWindow window;
    int lastWheel;
    bool isDown, wasPressed;

    internal WindowInput(GameWindow window)
    {
        this.window = window;
        Sdl.Watch();
        Clipboard.Read = static () => Sdl.CopiedText;
        Clipboard.Write = static text => Sdl.CopiedText = text;
        window.KeyDown += static (_, args) => Tell(args.Key, true);
        window.KeyUp += static (_, args) => Tell(args.Key, false);
    }

    internal void Feed(bool isActive)
    {
        var mouse = Mouse.GetState(window);
        // A press that was noticed fell on this window, whether it has the focus or not.
        var isHeld = mouse.LeftButton == ButtonState.Pressed && (wasPressed || isActive && !Sdl.WatchesButton);
        // Where X11 draws, the drawing library learns of a move with the button held only when that is let go.
        var seen = (isHeld ? Sdl.Pointer() : null) ?? new Vector2(mouse.X, mouse.Y);
        var (place, pressed) = WindowHost.Pointer ?? (seen, Sdl.TakePress() || isHeld);
        var at = WindowHost.FromWindow(place);
        // A press on the window's frame or on the dark beside the view isn't meant for the game.
        isDown = pressed && (isDown || !wasPressed && new Rect(default, View.Size).Contains(at));
        wasPressed = pressed;
        Input.FeedPointer(at, isDown);
        if (mouse.ScrollWheelValue != lastWheel)
            Input.FeedWheel((mouse.ScrollWheelValue - lastWheel) / WheelNotch);
        lastWheel = mouse.ScrollWheelValue;
    }

    /// <summary>Another window gets the keys from now on, and with them the news of their release.</summary>
    internal void LetGo()
    {
        foreach (var key in keys.Values)
            Input.FeedKey(key, false);
    }

    static void Tell(Keys key, bool isDown)
    {
        if (keys.TryGetValue(key, out var known))
            Input.FeedKey(known, isDown);
    }

    static Dictionary<Keys, Key> MapKeys()
    {
        var map = new Dictionary<Keys, Key>
        {
            [Keys.LeftShift] = Key.Shift, [Keys.RightShift] = Key.Shift,
            [Keys.LeftControl] = Key.Control, [Keys.RightControl] = Key.Control,
            [Keys.LeftAlt] = Key.Alt, [Keys.RightAlt] = Key.Alt,
        };
        foreach (var key in Enum.GetValues<Key>())
            if (key != Key.None && Enum.TryParse<Keys>(key.ToString(), out var same))
                map[same] = key;
        if (OperatingSystem.IsMacOS())
            // Its copying and pasting.
            map[Keys.LeftWindows] = map[Keys.RightWindows] = Key.Control;
        return map;
    }
}
