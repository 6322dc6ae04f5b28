namespace BrickVolley;

/// <summary>Fruits can be frozen; what their juice does is a matter of its own.</summary>
public abstract class Fruit : Freezable
{
    [BrickParts(BrickType.Orange, BrickType.JucieWaterMelon, BrickType.BlackBerry, BrickType.Kiwi)]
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
