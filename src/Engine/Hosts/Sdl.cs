using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace BrickVolley.Engine;

/// <summary>The few questions to the window system that the drawing library doesn't pass on.</summary>
static unsafe class Sdl
{
    const uint Minimized = 0x40, MouseButtonDown = 0x401;
    const byte LeftButton = 1;
    const uint RedGreenBlueAlpha = 0x16762004;

    static readonly delegate* unmanaged[Cdecl]<nint, uint> getFlags = (delegate* unmanaged[Cdecl]<nint, uint>)Find("SDL_GetWindowFlags");
    static readonly delegate* unmanaged[Cdecl]<int, DisplayMode*, int> getMode =
        (delegate* unmanaged[Cdecl]<int, DisplayMode*, int>)Find("SDL_GetCurrentDisplayMode");

    static bool wasPressed;

    internal static bool WatchesButton { get; private set; }

    struct DisplayMode
    {
        internal uint Format;
        internal int Width, Height, Rate;
        internal nint Data;
    }

    internal static bool IsMinimized(nint window) => getFlags is not null && (getFlags(window) & Minimized) != 0;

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

    /// <summary>From now on, presses of the left button are noticed even when it is let go before the next frame.</summary>
    internal static void WatchButton()
    {
        var watch = (delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<nint, byte*, int>, nint, void>)Find("SDL_AddEventWatch");
        if (watch is null)
            return;
        watch(&Notice, 0);
        WatchesButton = true;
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
        return 0;
    }

    static nint Find(string function)
    {
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.TryLoad(file, typeof(Game).Assembly, null, out var library)
            && NativeLibrary.TryGetExport(library, function, out var address) ? address : 0;
    }
}
