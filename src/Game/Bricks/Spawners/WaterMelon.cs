using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Bursts into pieces, which are collected.</summary>
static class WaterMelon
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.WaterMelon, "watermelon", Numbered | HoldsAim | SnowTarget) { Points = new(61, 100), Burst = "juice_melon" },
        new(BrickType.WaterMelonPieces, "watermelon_piece", Numbered | SnowTarget)
        {
            Points = new(62, 100), Burst = "juice_melon", Collects = WinConditonType.WaterMelonPieces,
        },
    ];
}
