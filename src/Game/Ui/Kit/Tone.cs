namespace BrickVolley;

/// <summary>A candy colour: what shapes are made of, and the dark that outlines the letters on them.</summary>
public sealed record Tone(string Name, Color Light, Color Main, Color Dark)
{
    public static readonly Tone Yellow = new("yellow", Color.Hex("#FFE06A"), Color.Hex("#FFB81F"), Color.Hex("#D98400"));
    public static readonly Tone Blue = new("blue", Color.Hex("#7AD3FF"), Color.Hex("#2F9BF0"), Color.Hex("#1767B8"));
    public static readonly Tone Green = new("green", Color.Hex("#A6EE7E"), Color.Hex("#45C04A"), Color.Hex("#1F8A38"));
    public static readonly Tone Purple = new("purple", Color.Hex("#D8A4FF"), Color.Hex("#9A55EE"), Color.Hex("#6427B5"));
    public static readonly Tone Red = new("red", Color.Hex("#FF9AA0"), Color.Hex("#F2475E"), Color.Hex("#B51F3F"));
    public static readonly Tone Grey = new("grey", Color.Hex("#D9DBE6"), Color.Hex("#A7ABBD"), Color.Hex("#6B6F85"));

    /// <summary>Dark text on light panels, and the outline of what stands on scenery.</summary>
    public static readonly Color Ink = Color.Hex("#2A1F4F");

    /// <summary>Text on cream.</summary>
    public static readonly Color Brown = Color.Hex("#8A5A22");

    /// <summary>White letters outlined in this tone's dark.</summary>
    public TextStyle Letters { get; } = new("white_" + Name) { OutlineColor = Dark, OutlineWidth = 0.11f, Lip = 0.04f };

    /// <summary>White letters outlined in ink.</summary>
    public static readonly TextStyle InkLetters = new("white_ink") { OutlineColor = Ink, OutlineWidth = 0.1f, Lip = 0.05f };
}
