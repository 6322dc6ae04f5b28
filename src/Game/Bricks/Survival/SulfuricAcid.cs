using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Whoever falls into it is lost.</summary>
static class SulfuricAcid
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SulfuricAcid, "sulfuric_acid", Immune | Optional)
        {
            Burst = "juice_slime", Template = "63_SulfuricAcid/SulfuricAcidInBattle",
        },
    ];
}
