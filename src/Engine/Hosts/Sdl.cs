using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Microsoft.Xna.Framework;

namespace BrickVolley.Engine;

/// <summary>The few questions to the window system that the drawing library doesn't pass on.</summary>
static unsafe class Sdl
{
    const uint Minimized = 0x40, Maximized = 0x80, ErrorBox = 0x10, TextTyped = 0x303, MouseButtonDown = 0x401;
    const byte LeftButton = 1, TextStart = 12;
    const uint RedGreenBlueAlpha = 0x16762004;

    static readonly delegate* unmanaged[Cdecl]<nint, uint> getFlags = (delegate* unmanaged[Cdecl]<nint, uint>)Find("SDL_GetWindowFlags");
    static readonly delegate* unmanaged[Cdecl]<int, DisplayMode*, int> getMode =
        (delegate* unmanaged[Cdecl]<int, DisplayMode*, int>)Find("SDL_GetCurrentDisplayMode");

    static readonly delegate* unmanaged[Cdecl]<nint, void> restore = (delegate* unmanaged[Cdecl]<nint, void>)Find("SDL_RestoreWindow");
    static readonly delegate* unmanaged[Cdecl]<nint, void> raise = (delegate* unmanaged[Cdecl]<nint, void>)Find("SDL_RaiseWindow");
    static readonly delegate* unmanaged[Cdecl]<nint, void> maximize = (delegate* unmanaged[Cdecl]<nint, void>)Find("SDL_MaximizeWindow");

    static readonly delegate* unmanaged[Cdecl]<int*, int*, uint> getPointer =
        (delegate* unmanaged[Cdecl]<int*, int*, uint>)Find("SDL_GetMouseState");

    static bool wasPressed;

    internal static bool WatchesButton { get; private set; }

    struct DisplayMode
    {
        internal uint Format;
        internal int Width, Height, Rate;
        internal nint Data;
    }

    internal static bool IsMinimized(nint window) => getFlags is not null && (getFlags(window) & Minimized) != 0;

    internal static bool IsMaximized(nint window) => getFlags is not null && (getFlags(window) & Maximized) != 0;

    internal static void Maximize(nint window)
    {
        if (maximize is not null)
            maximize(window);
    }

    internal static void BringForward(nint window)
    {
        if (restore is null || raise is null)
            return;
        if (IsMinimized(window))
            restore(window);
        raise(window);
    }

    /// <summary>What has to be said before there is a window.</summary>
    internal static void Prepare()
    {
        var set = (delegate* unmanaged[Cdecl]<byte*, byte*, int>)Find("SDL_SetHint");
        if (set is null)
            return;
        fixed (byte* awareness = "SDL_WINDOWS_DPI_AWARENESS\0"u8, perDisplay = "permonitorv2\0"u8, force = "SDL_FORCE_RAISEWINDOW\0"u8, yes = "1\0"u8)
        {
            // Windows would stretch the finished picture on a display with a larger scale.
            set(awareness, perDisplay);
            set(force, yes);
        }
    }

    /// <summary>Without a display the window system quietly draws for nobody, unless it was told to.</summary>
    internal static bool HasDisplay
    {
        get
        {
            var ask = (delegate* unmanaged[Cdecl]<byte*>)Find("SDL_GetCurrentVideoDriver");
            return ask is null || Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") is { Length: > 0 }
                || Marshal.PtrToStringUTF8((nint)ask()) is not ("offscreen" or "dummy" or "evdev" or null);
        }
    }

    /// <summary>In a box of the system's own, which needs no window.</summary>
    internal static void Tell(string title, string text)
    {
        Console.Error.WriteLine(text);
        var show = (delegate* unmanaged[Cdecl]<uint, byte*, byte*, nint, int>)Find("SDL_ShowSimpleMessageBox");
        if (show is null)
            return;
        fixed (byte* head = Text(title), body = Text(text))
            show(ErrorBox, head, body, 0);
    }

    internal static string CopiedText
    {
        get
        {
            var get = (delegate* unmanaged[Cdecl]<nint>)Find("SDL_GetClipboardText");
            var free = (delegate* unmanaged[Cdecl]<nint, void>)Find("SDL_free");
            if (get is null || free is null)
                return "";
            var text = get();
            try
            {
                return Marshal.PtrToStringUTF8(text) ?? "";
            }
            finally
            {
                free(text);
            }
        }
        set
        {
            var set = (delegate* unmanaged[Cdecl]<byte*, int>)Find("SDL_SetClipboardText");
            if (set is not null)
                fixed (byte* text = Text(value))
                    set(text);
        }
    }

    static byte[] Text(string text) => [.. Encoding.UTF8.GetBytes(text), 0];

    /// <summary>How many pictures a second the first display shows; 0 when nobody knows.</summary>
    internal static int RefreshRate()
    {
        DisplayMode mode = default;
        return getMode is not null && getMode(0, &mode) == 0 ? mode.Rate : 0;
    }

    internal static void SetIcon(nint window, Pixels picture)
    {
        var make = (delegate* unmanaged[Cdecl]<byte*, int, int, int, int, uint, nint>)Find("SDL_CreateRGBSurfaceWithFormatFrom");
        var set = (delegate* unmanaged[Cdecl]<nint, nint, void>)Find("SDL_SetWindowIcon");
        var free = (delegate* unmanaged[Cdecl]<nint, void>)Find("SDL_FreeSurface");
        if (make is null || set is null || free is null)
            return;
        fixed (byte* start = picture.Bytes)
        {
            var surface = make(start, picture.Width, picture.Height, 32, picture.Width * 4, RedGreenBlueAlpha);
            set(window, surface);
            free(surface);
        }
    }

    /// <summary>
    /// From now on, presses of the left button are noticed even when it is let go before the next frame, and typed text
    /// comes whole; the drawing library leaves out emoji.
    /// </summary>
    internal static void Watch()
    {
        var watch = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint, void>)Find("SDL_AddEventWatch");
        if (watch is null)
            return;
        watch(&Notice, 0);
        WatchesButton = true;
    }

    /// <summary>Where the pointer is in the window, also beside it while a button is held; null when nobody knows.</summary>
    internal static System.Numerics.Vector2? Pointer()
    {
        if (getPointer is null)
            return null;
        int x, y;
        getPointer(&x, &y);
        return new(x, y);
    }

    /// <summary>Whether the left button went down since this was last asked.</summary>
    internal static bool TakePress()
    {
        var pressed = wasPressed;
        wasPressed = false;
        return pressed;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Notice(nint data, byte* message)
    {
        // The event's kind comes first; the button follows the time, the window and the mouse.
        if (*(uint*)message == MouseButtonDown && message[16] == LeftButton)
            wasPressed = true;
        else if (*(uint*)message == TextTyped)
            Input.FeedText(Marshal.PtrToStringUTF8((nint)message + TextStart) ?? "");
        return 0;
    }

    static nint Find(string function)
    {
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.TryLoad(file, typeof(Game).Assembly, null, out var library)
            && NativeLibrary.TryGetExport(library, function, out var address) ? address : 0;
    }
}
