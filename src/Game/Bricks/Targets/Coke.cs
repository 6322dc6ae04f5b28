using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A can to collect. It rattles when it is hit; so does the empty one that nobody wants.</summary>
public sealed class Coke : Component
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Coke, "coke", Numbered)
        {
            Points = new(31, 1500), Burst = "juice_cola", Collects = WinConditonType.Coke, Letters = [new('C', Strength: 0.6f)],
            Parts = Build,
        },
        new(BrickType.FakeCoke, "coke_fake", Numbered) { Points = new(45, 500), Parts = Build },
    ];

    static void Build(BrickTemplate brick)
    {
        if (brick.Kind.Type == BrickType.Coke)
            brick.Add(new Coke());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.12f, Tilt = 9 });
    }

    /// <summary>Message: it is open.</summary>
    void die() => GameSoundManager.instance.playSoundByLock("sound_brick_coke", 0.1f);
}
