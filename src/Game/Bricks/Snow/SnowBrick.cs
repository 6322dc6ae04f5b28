using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A heap of snow, and a man made of it.</summary>
static class SnowBrick
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Snow, "snow", Numbered) { Points = new(59, 1500), Burst = "snow" },
        new(BrickType.SnowMan, "snow_man", Numbered) { Burst = "snow", Template = "62_SnowLaucher/SnowManInBattle" },
    ];
}
