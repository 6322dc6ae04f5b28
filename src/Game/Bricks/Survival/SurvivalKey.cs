/*
 * Declares one kind of brick, a key with a trigger shape, as plain data without parts or
 * behaviour.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A reward on the field.</summary>
static class SurvivalKey
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SurivalRewardKey, "survival_key", Optional | Airy)
        {
            Shape = BrickShape.Trigger, Burst = "gold", Template = "53_WaterTrap/SurivalKeyInBattle",
        },
    ];
}
