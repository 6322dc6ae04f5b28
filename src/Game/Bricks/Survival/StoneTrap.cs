/*
 * Declares a table of brick kinds and holds no state or behaviour of its own. Two numbered trees
 * can be worn down by hits, while the four square pits are marked Immune and Optional. The pits
 * share one picture name, so only their type, size and template tell them apart.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A pit with a shark in it, and the trees that dam it.</summary>
static class StoneTrap
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.TreeStone2x1, "tree_2x1", Numbered)
        {
            // Size counts cells, width first: (2, 1) covers two cells side by side, and must agree
            // with the 2X1 template.
            Size = (2, 1), Burst = "wood", Template = "53_WaterTrap/StoneTrap/Tree2X1InBattle",
        },
        new(BrickType.TreeStone3x1, "tree_3x1", Numbered)
        {
            Size = (3, 1), Burst = "wood", Template = "53_WaterTrap/StoneTrap/Tree3X1InBattle",
        },
        new(BrickType.StoneTrap, "trap_back", Immune | Optional)
        {
            Size = (5, 5), Burst = "stone", Template = "53_WaterTrap/StoneTrap/SharkBrickInBattle",
        },
        new(BrickType.StoneTrap4x4, "trap_back", Immune | Optional)
        {
            Size = (4, 4), Burst = "stone", Template = "53_WaterTrap/StoneTrap/SharkBrickInBattle4x4",
        },
        new(BrickType.StoneTrap6x6, "trap_back", Immune | Optional)
        {
            Size = (6, 6), Burst = "stone", Template = "53_WaterTrap/StoneTrap/SharkBrickInBattle6x6",
        },
        new(BrickType.StoneTrap7x7, "trap_back", Immune | Optional)
        {
            Size = (7, 7), Burst = "stone", Template = "53_WaterTrap/StoneTrap/SharkBrickInBattle7x7",
        },
    ];
}
