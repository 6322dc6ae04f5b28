/*
 * Lays out a box with a cloud above, a text in the middle and one button at the bottom. The panel
 * makes its own buttons and hands them in, so it keeps the references that its OnCreate connects.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>What the boxes around the cloud share: its picture, some words and one way on.</summary>
static class CloudBox
{
    /// <param name="sign">On the picture.</param>
    internal static Node Build(UIBase panel, int order, Tone tone, string title, string text, Button goOn, Button? close = null, string? sign = null)
    {
        var cloud = Picture("Ui/icon_cloud", 200);
        if (sign is not null)
            cloud.With(Picture(sign, 96).At(Align.LowerRight, 26, -20));
        var content = Frames.Frame(920, 800,
            Rays(440, Tone.Blue.Light.WithAlpha(0.45f)).At(Align.Upper, 0, -30),
            cloud.At(Align.Upper, 0, -150),
            Words(text, 50, 780).Dark().Sized(780, 190).At(Align.Upper, 0, -378),
            goOn.At(Align.Lower, 0, 76));
        // DataLossRecoverPanel passes no close button, which leaves goOn as the one button in its
        // box.
        if (close is not null)
            content.With(close.At(Align.UpperRight, 14, 130));
        return Box(panel, order, 920, 840, tone, Words(title, 84, 640, tone.Letters, upper: true), content.Filling());
    }
}
