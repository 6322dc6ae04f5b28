using System.Globalization;

namespace BrickVolley.Engine;

/// <summary>The window's size in pixels: as the player left it, at first a good part of the display's height.</summary>
readonly record struct WindowSize(int Width, int Height, bool IsMaximized = false)
{
    const string place = "window";
    const float firstShare = 0.85f;

    /// <summary>In a smaller one nobody could press anything, or find it again.</summary>
    const int leastWidth = 180, leastHeight = 320;

    internal static WindowSize Remembered(int displayWidth, int displayHeight)
    {
        // In the form that the screens are drawn for.
        var height = Math.Min((int)(displayHeight * firstShare), displayWidth * 16 / 9);
        var usual = new WindowSize(height * 9 / 16, height);
        if (Preferences.GetText(place).Split(' ') is not [var first, var second, var third] || Number(first) == 0 || Number(second) == 0)
            return usual;
        var kept = new WindowSize(Number(first), Number(second), third == "1");
        // The display may be a smaller one today.
        return kept.Width >= leastWidth && kept.Height >= leastHeight && kept.Width <= displayWidth && kept.Height <= displayHeight ? kept : usual with { IsMaximized = kept.IsMaximized };
    }

    internal void Remember() =>
        Preferences.Set(place, FormattableString.Invariant($"{Width} {Height} {(IsMaximized ? 1 : 0)}"));

    static int Number(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
