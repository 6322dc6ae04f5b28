using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Opens the lock box that it belongs to.</summary>
static class BrickKey
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.BrickKey, "key", Numbered) { Points = new(58, 1000), Burst = "gold" },
    ];
}
