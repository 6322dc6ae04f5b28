using System.Globalization;

namespace BrickVolley.Engine;

/// <summary>The window's size in pixels: as the player left it, at first a good part of the display's height.</summary>
readonly record struct WindowSize(int Width, int Height, bool IsMaximized = false)
{
    const string place = "window";
    const float firstShare = 0.85f, mostShare = 0.95f;

    internal static WindowSize Remembered(int displayWidth, int displayHeight)
    {
        var usual = OfHeight((int)(displayHeight * firstShare), displayWidth);
        var kept = Preferences.GetText(place).Split(' ');
        return kept.Length == 3 && Number(kept[0]) is > 0 and var width && Number(kept[1]) is > 0 and var height
            // The display may be a smaller one today.
            ? width <= displayWidth && height <= displayHeight * mostShare ? new(width, height, kept[2] == "1") : usual with { IsMaximized = kept[2] == "1" }
            : usual;
    }

    internal void Remember() =>
        Preferences.Set(place, FormattableString.Invariant($"{Width} {Height} {(IsMaximized ? 1 : 0)}"));

    /// <summary>In the form that the screens are drawn for.</summary>
    static WindowSize OfHeight(int height, int mostWidth)
    {
        var width = Math.Min(height * 9 / 16, mostWidth);
        return new(width, Math.Min(height, width * 16 / 9));
    }

    static int Number(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
