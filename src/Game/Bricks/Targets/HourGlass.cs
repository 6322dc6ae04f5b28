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
            Burst = "glass", Template = "58_HourGlass/HourGlassBrickInBattle", Letters = [new('8', Strength: 0.5f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new HourGlass());
        // Turned over whenever the sand has run through.
        brick.Add(new Animator(new Animation("wait", 3.5f).Turn("Sp", Ease.InOutQuad, (0, 0), (2.9f, 0), (3.5f, 180)).Loop()));
    }

    /// <summary>Message: it dies.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_hourglass", 0.2f);
        if (BattleBase.Running is { } battle)
            battle.HourGlass = true;
    }
}
