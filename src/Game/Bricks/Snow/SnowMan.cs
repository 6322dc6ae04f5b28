/*
 * Registers the snow man as a numbered brick with its own battle template.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A man made of snow.</summary>
static class SnowMan
{
    [BrickKinds]
    static BrickKind[] Kinds => [new(BrickType.SnowMan, "snow_man", Numbered) { Burst = "snow", Template = "62_SnowLaucher/SnowManInBattle" }];
}
