using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Fruits can be frozen; what their juice does is a matter of its own.</summary>
public abstract class Fruit : Freezable
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Orange, "orange", Numbered | SnowTarget) { Points = new(73, 100), Burst = "juice_orange", Parts = Build },
        new(BrickType.JucieWaterMelon, "juice_melon", Numbered | SnowTarget)
        {
            Burst = "juice_melon", Template = "50_JuiceFruit/JuiceMelonInBattle", Parts = Build,
        },
        new(BrickType.BlackBerry, "blackberry", Numbered | SnowTarget)
        {
            Points = new(82, 100), Burst = "juice_blackberry", Template = "50_JuiceFruit/BlackBerryInBattle", Parts = Build,
        },
        new(BrickType.Kiwi, "kiwi", Numbered | SnowTarget)
        {
            Points = new(83, 100), Burst = "juice_kiwi", Template = "50_JuiceFruit/KiwiInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick) => brick.AddFreezable<Fruit>(brick.Kind.Type switch
    {
        BrickType.BlackBerry => new BlackBerry(),
        BrickType.Kiwi => new KiwiPiece(),
        _ => new OrangeBrick(),
    }, brick.Kind.Picture + "_ice");

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => sp.Order = index + 1;
}

public sealed class OrangeBrick : Fruit;

public sealed class BlackBerry : Fruit;

public sealed class KiwiPiece : Fruit;
