/*
 * Throws its fruits through the steps of Spawner: at its death Fill pairs cells with fruits, and
 * after the opening time Shoot sends a picture to each cell.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws four fruits.</summary>
public sealed class FruitBasket : Spawner
{
    /// <summary>What lies in it, in the order in which it is thrown.</summary>
    public List<BrickType> BrickList = [BrickType.Kiwi, BrickType.BlackBerry, BrickType.Kiwi, BrickType.BlackBerry];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.FruitBasket, "fruit_basket", Numbered | HoldsAim | StaysLonger)
        {
            Size = (2, 2), Points = new(100, 100), Burst = "wood", Makes = [BrickType.Kiwi, BrickType.BlackBerry], Letters = [new('U', Strength: 0.8f)],
            Template = "57_FruitBasket/FruitBasket2x2InBattle", Parts = static brick => Build(brick, new FruitBasket(), "fruit_basket_open", 0.4f),
        },
    ];

    protected override string Sound => "sound_brick_basket";

    /// <summary>
    /// The cell's rank picks the fruit, so BrickList needs at least as many entries as cells come
    /// back. With fewer cells, the last fruits stay out.
    /// </summary>
    protected override IEnumerable<(BrickType, int, int)> Fill() =>
        Thrown.KeepCells(4).Select((cell, i) => (BrickList[i], cell, brick.MaxHp));

    protected override void Shoot(Vector2 from, Vector2 to, Sprite what) => GameEffectManager.instance.ShootFruitBasket(from, to, FlyDelay, what);
}
