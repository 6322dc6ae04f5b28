using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Becomes a brick of another kind.</summary>
static class Variety
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Variety, "variety", Numbered | LeavesByItself)
        {
            Burst = "candy", Makes = [BrickType.Virus, BrickType.Kiwi, BrickType.BlackBerry, BrickType.SunFlower, BrickType.CureBrick],
            Template = "61_Variety/VarietyBrickInBattle",
        },
    ];
}
