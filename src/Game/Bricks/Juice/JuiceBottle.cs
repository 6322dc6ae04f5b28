using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Filled by the juice of one kind of fruit.</summary>
static class JuiceBottle
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.JuiceBottle1x2, "bottle_1x2", Immune | NoTarget) { Size = (1, 2), Points = new(74, 1500), Burst = "glass" },
        new(BrickType.JuiceBottle2x1, "bottle_2x1", Immune | NoTarget) { Size = (2, 1), Points = new(75, 1500), Burst = "glass" },
        new(BrickType.JuiceBottle2x2, "bottle_2x2", Immune | NoTarget) { Size = (2, 2), Points = new(76, 1500), Burst = "glass" },
    ];
}
