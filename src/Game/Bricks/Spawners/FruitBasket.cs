using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws fruits onto the field.</summary>
static class FruitBasket
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.FruitBasket, "fruit_basket", HoldsAim | StaysLonger)
        {
            Size = (2, 2), Points = new(100, 100), Burst = "wood", Makes = [BrickType.Kiwi, BrickType.BlackBerry],
            Template = "57_FruitBasket/FruitBasket2x2InBattle",
        },
    ];
}
