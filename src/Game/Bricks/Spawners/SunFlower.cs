using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A flower to collect.</summary>
static class SunFlower
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SunFlower, "sunflower", Numbered)
        {
            Points = new(99, 100), Burst = "petals", Collects = WinConditonType.SunFlower,
            Template = "56_Sunflower/SunflowerBrickInBattle",
        },
    ];
}
