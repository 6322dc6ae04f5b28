using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Filled by the juice of several kinds of fruit.</summary>
static class MultiJuiceBottle
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.MultiJuiceBottle2x2, "multi_bottle_2x2", Immune | NoTarget)
        {
            Size = (2, 2), Points = new(84, 500, BrickScoreType.None), Burst = "glass",
            Template = "50_JuiceFruit/MultiJuiceBottle2x2InBattle",
        },
    ];
}
