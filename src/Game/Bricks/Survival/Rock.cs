using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Balls bounce off the outline of a whole group of rocks.</summary>
static class Rock
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Rock, "rock", Immune | Optional)
        {
            Shape = BrickShape.RaysOnly, Letters = [new('#')], Points = new(85, 100), Burst = "stone",
            Template = "52_Rock/RockBrickInBattle",
        },
    ];
}
