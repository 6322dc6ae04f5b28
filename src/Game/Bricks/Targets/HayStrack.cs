using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A fox may hide in it.</summary>
public sealed class HayStrack : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.HayStrack, "hay", Numbered) { Points = new(63, 500), Burst = "straw", Collects = WinConditonType.Fox },
    ];

    public bool HasFox;
}
