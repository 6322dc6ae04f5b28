namespace BrickVolley;

/// <summary>For the names of players and rivals: any script, one line, and never wider than it was made.</summary>
public static class NameLabel
{
    public static Label Build(float size, float width, TextStyle? style = null)
    {
        var label = Kit.Text(size, width, style);
        label.Font = GameFonts.OfNames;
        label.Wraps = label.ReadsTags = false;
        label.IsOneLine = label.CutsOff = true;
        return label;
    }
}
