/*
 * Defines three crates that differ in their number of layers and share one builder. Build works
 * out the strength from the brick type and gives the crate a picture for each layer left. The two
 * messages frame a hit: splinters before the layer goes, the sound after it.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A crate in one of three strengths: each hit takes a layer, whatever hits.</summary>
public sealed class Wood : BrickBehaviour
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Wood1, "wood_1", InLayers)
        {
            Points = new(39, 2500), Burst = "wood", Collects = WinConditonType.WoodBox, Rank = 10000, Letters = [new('1')], Parts = Build,
        },
        new(BrickType.Wood2, "wood_2", InLayers)
        {
            Points = new(41, 2500), Burst = "wood", Collects = WinConditonType.WoodBox, Rank = 10000, Letters = [new('2', Hits: 2)],
            Parts = Build,
        },
        new(BrickType.Wood3, "wood_3", InLayers)
        {
            Points = new(42, 2500), Burst = "wood", Collects = WinConditonType.WoodBox, Rank = 10000, Letters = [new('3', Hits: 3)],
            Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        // Needs the three wood types to follow each other in the enum: Wood3 - Wood1 + 1 = 3.
        var strength = brick.Kind.Type - BrickType.Wood1 + 1;
        // Pairs each share of the hit points with a picture. A crate of strength 3 gets wood_1 at
        // 1/3, wood_2 at 2/3 and wood_3 at 1.
        brick.Brick.ColorSpriteList = [.. Enumerable.Range(1, strength).Select(left =>
            new BrickChangeColorStruct((float)left / strength, BrickTemplate.Art("wood_" + left)))];
        brick.Add(new Wood());
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.08f, Tilt = 4 });
    }

    /// <summary>Message: it is about to lose a layer.</summary>
    void DoReduceHpWithValue(int v)
    {
        // The hit points still include the layer that is about to go, so the effect is named after
        // that one. The last layer plays none here.
        if (brick.hp is 2 or 3)
            GameEffectManager.instance.PlayEffect($"11_Wood{brick.hp}_fx", brick.CenterPos());
    }

    /// <summary>Message: it lost a layer.</summary>
    void DoReduceHp() => GameSoundManager.instance.playSoundByLock("sound_brick_wood", 0.07f);
}
