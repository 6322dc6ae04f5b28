/*
 * Holds the palette that the drawing classes share: tones of three hex colours each, one ink
 * colour and an ordered list of five named tones. Tones are immutable and shared, so a changed
 * value shows in each drawing that uses that tone.
 */
namespace BrickVolley.Art;

/// <summary>One candy colour: its highlight, its body and its outline or lip.</summary>
record Tone(string Light, string Main, string Dark)
{
    /// <summary>
    /// The arguments go from light to dark; swapping them would turn highlights and outlines
    /// around.
    /// </summary>
    public static readonly Tone Yellow = new("#FFE06A", "#FFB81F", "#D98400");
    public static readonly Tone Blue = new("#7AD3FF", "#2F9BF0", "#1767B8");
    public static readonly Tone Green = new("#A6EE7E", "#45C04A", "#1F8A38");
    public static readonly Tone Purple = new("#D8A4FF", "#9A55EE", "#6427B5");
    public static readonly Tone Red = new("#FF9AA0", "#F2475E", "#B51F3F");

    public static readonly Tone Orange = new("#FFC27A", "#FF8A2B", "#C4540B");
    public static readonly Tone Pink = new("#FFC6E0", "#FF7FB5", "#C93F80");
    public static readonly Tone Cyan = new("#C9F6FF", "#3FD0F2", "#0F7FB8");
    public static readonly Tone Teal = new("#9CF3DC", "#25BFA4", "#0C7F73");
    public static readonly Tone Lime = new("#E6F98A", "#A4D62F", "#5E8F12");
    public static readonly Tone Brown = new("#D99A5F", "#A9672F", "#6B3A17");
    public static readonly Tone Wood = new("#F3C78A", "#D69A55", "#8F5724");
    public static readonly Tone Skin = new("#FFE3C2", "#F9C08D", "#C07D49");
    public static readonly Tone Gold = new("#FFF0A3", "#FFC933", "#C9800A");
    public static readonly Tone Silver = new("#F5F8FF", "#BFCBE6", "#6F7FA8");
    public static readonly Tone Copper = new("#FFCFA6", "#DE8A4C", "#9A4F1E");
    public static readonly Tone Steel = new("#B9C4E2", "#7685B3", "#414D7C");
    public static readonly Tone White = new("#FFFFFF", "#E9F0FF", "#7E8FC4");
    public static readonly Tone Cream = new("#FFFDF6", "#FCEBCB", "#C98B3C");
    public static readonly Tone Grey = new("#D9DDEA", "#A9B0C8", "#6E7592");
    /// <summary>
    /// The soft shadow in Sparks writes this darkest value out itself, so a change here does not
    /// reach it.
    /// </summary>
    public static readonly Tone Night = new("#5C50A8", "#3A2E7C", "#1D1547");
    public static readonly Tone Ice = new("#F4FDFF", "#A9E6FB", "#4AA7D6");
    public static readonly Tone Bar = new("#7C6FE6", "#5146B8", "#2B2263");

    /// <summary>
    /// A plain colour, not a tone, so it goes where a paint string is wanted. The sockets in
    /// Vehicles repeat the value as text and must be changed separately.
    /// </summary>
    public const string Ink = "#2A1F4F";

    /// <summary>The five colours that a brick takes as it weakens, strongest last.</summary>
    public static readonly (string Name, Tone Tone)[] Candy =
        [("yellow", Yellow), ("blue", Blue), ("green", Green), ("purple", Purple), ("red", Red)];
}
