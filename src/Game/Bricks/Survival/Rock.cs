using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Balls bounce off the outline of a whole group of rocks.</summary>
public sealed class Rock : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Rock, "rock", Immune | Optional)
        {
            Shape = BrickShape.RaysOnly, Letters = [new('#')], Points = new(85, 100), Burst = "stone",
            Template = "52_Rock/RockBrickInBattle", Parts = static brick => brick.Add(new Rock()),
        },
    ];

    /// <summary>Message: it bursts. Balls in the air, and the line of the next one, go through the gap.</summary>
    void die()
    {
        if (BattleBase.Running is { } battle)
            RockOutline.Rebuild(battle.EdgeColliderContainer);
    }
}
