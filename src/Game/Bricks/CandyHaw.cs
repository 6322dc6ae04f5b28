namespace BrickVolley;

/// <summary>One of several haws on a stick, of which only the top one can be hurt.</summary>
public sealed partial class CandyHaw : Component
{
    /// <summary>A copy kept for the undo: it keeps the stick it was copied with.</summary>
    public bool IsRecyle;
}
