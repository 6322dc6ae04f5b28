using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;

namespace BrickVolley.Engine;

/// <summary>The few questions to the window system that the drawing library doesn't pass on.</summary>
static unsafe class Sdl
{
    const uint Minimized = 0x40;

    static readonly delegate* unmanaged[Cdecl]<nint, uint> getFlags = (delegate* unmanaged[Cdecl]<nint, uint>)Find("SDL_GetWindowFlags");
    static readonly delegate* unmanaged[Cdecl]<int, DisplayMode*, int> getMode =
        (delegate* unmanaged[Cdecl]<int, DisplayMode*, int>)Find("SDL_GetCurrentDisplayMode");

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

    static nint Find(string function)
    {
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.TryLoad(file, typeof(Game).Assembly, null, out var library)
            && NativeLibrary.TryGetExport(library, function, out var address) ? address : 0;
    }
}
