using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>One of several haws on a stick, of which only the top one can be hurt.</summary>
public sealed class CandyHaw : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.CandyHaw1, "candy_haw", Numbered | LeavesByItself)
        {
            Points = new(70, 200), Burst = "candy", Collects = WinConditonType.CandyHaw,
        },
        new(BrickType.CandyHaw2, "candy_haw", Numbered) { Points = new(71, 200), Burst = "candy", Collects = WinConditonType.CandyHaw },
    ];

    /// <summary>A copy kept for the undo: it keeps the stick it was copied with.</summary>
    public bool IsRecyle;
}
