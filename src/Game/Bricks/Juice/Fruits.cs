/*
 * Declares the four juicy fruits as brick kinds and puts their parts together. Each kind names the
 * shared Build, which chooses the component and the juice by brick type. When the fruit dies, its
 * JuiceDieCollect sends that juice to a bottle that still has an empty slot for it.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Full of juice for the bottles.</summary>
public abstract class Fruit : Freezable
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Orange, "orange", Numbered | SnowTarget)
        {
            Points = new(73, 100), Burst = "juice_orange", Letters = [new('0', Strength: 0.4f)], Parts = Build,
        },
        new(BrickType.JucieWaterMelon, "juice_melon", Numbered | SnowTarget)
        {
            Burst = "juice_melon", Template = "50_JuiceFruit/JuiceMelonInBattle", Letters = [new('7', Strength: 0.4f)], Parts = Build,
        },
        new(BrickType.BlackBerry, "blackberry", Numbered | SnowTarget)
        {
            Points = new(82, 100), Burst = "juice_blackberry", Letters = [new('6', Strength: 0.4f)],
            Template = "50_JuiceFruit/BlackBerryInBattle", Parts = Build,
        },
        new(BrickType.Kiwi, "kiwi", Numbered | SnowTarget)
        {
            Points = new(83, 100), Burst = "juice_kiwi", Template = "50_JuiceFruit/KiwiInBattle", Letters = [new('9', Strength: 0.4f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        // The melon has no class of its own: it is an OrangeBrick whose juice is WaterMelon. The
        // cast in the first arm gives all arms the common type Fruit, without which the tuple
        // would have none.
        var (fruit, juice) = brick.Kind.Type switch
        {
            BrickType.BlackBerry => ((Fruit)new BlackBerry(), JuiceCollectType.BlackBerry),
            BrickType.Kiwi => (new KiwiPiece(), JuiceCollectType.Kiwi),
            BrickType.JucieWaterMelon => (new OrangeBrick(), JuiceCollectType.WaterMelon),
            _ => (new OrangeBrick(), JuiceCollectType.Orange),
        };
        // The ice picture is found by name, so "juice_melon" needs a "juice_melon_ice".
        brick.AddFreezable(fruit, brick.Kind.Picture + "_ice");
        // This value decides both which slots accept the juice and which drop is seen flying.
        brick.Add(new JuiceDieCollect { CollectJuiceType = juice });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.025f, Softness = 0.16f, Tilt = 6 });
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => sp.Order = index + 1;
}

public sealed class OrangeBrick : Fruit;

public sealed class BlackBerry : Fruit;

public sealed class KiwiPiece : Fruit;
