using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Broken, it stops the time: the rows don't fall after this volley.</summary>
public sealed class HourGlass : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.HourGlass, "hour_glass", Numbered)
        {
            Burst = "glass", Template = "58_HourGlass/HourGlassBrickInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick) => brick.Add(new HourGlass());

    /// <summary>Message: it dies.</summary>
    void die()
    {
        if (BattleBase.Running is { } battle)
            battle.HourGlass = true;
    }
}
