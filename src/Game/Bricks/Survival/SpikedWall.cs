using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Moves on with each turn.</summary>
static class SpikedWall
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SpikedWall, "spiked_wall_up", Numbered) { Burst = "stone", Template = "65_SpikedWall/SpikedWallInBattle" },
    ];
}
