using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Holds the rabbit.</summary>
static class Vine
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Vine, "vine", Numbered) { Burst = "leaves", Template = "66_Vine/VineInBattle" },
    ];
}
