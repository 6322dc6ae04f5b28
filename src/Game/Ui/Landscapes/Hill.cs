namespace BrickVolley;

/// <summary>The colours of a hill.</summary>
/// <param name="Ridge">At the upper edge.</param>
sealed record Hill(Color Ridge, Color Middle, Color Foot)
{
    internal Hill(string ridge, string middle, string foot) : this(Color.Hex(ridge), Color.Hex(middle), Color.Hex(foot)) { }
}
