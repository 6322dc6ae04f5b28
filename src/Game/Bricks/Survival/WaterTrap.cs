/*
 * Declares a table of brick kinds and holds no state or behaviour of its own. Two numbered valves,
 * two and three cells wide, stand beside four square pits of four to seven cells a side, marked
 * Immune and Optional. The pits share one picture name and differ in type, size and template.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A pit of water with somebody in it, and the valves that let the water out.</summary>
static class WaterTrap
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.WaterValve2X1, "water_valve_2x1", Numbered)
        {
            // A new size needs its own BrickType, and a Size in cells that fits its template: here
            // two wide and one high.
            Size = (2, 1), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterValve2X1InBattle",
        },
        new(BrickType.WaterValve3X1, "water_valve_3x1", Numbered)
        {
            Size = (3, 1), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterValve3X1InBattle",
        },
        new(BrickType.WaterTrap4x4, "trap_back", Immune | Optional)
        {
            Size = (4, 4), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterTrap4x4InBattle",
        },
        new(BrickType.WaterTrap5x5, "trap_back", Immune | Optional)
        {
            Size = (5, 5), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterTrapInBattle",
        },
        new(BrickType.WaterTrap6x6, "trap_back", Immune | Optional)
        {
            Size = (6, 6), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterTrap6x6InBattle",
        },
        new(BrickType.WaterTrap7x7, "trap_back", Immune | Optional)
        {
            Size = (7, 7), Burst = "water", Template = "53_WaterTrap/WaterTrap/WaterTrap7x7InBattle",
        },
    ];
}
