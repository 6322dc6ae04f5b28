/*
 * Describes the four bottle kinds and assembles their templates. Orange bottles go through
 * ForOranges and Build, the mixed one through BuildMixed. Both first call AddTo for the glass,
 * juice, lid and animations, then AddSlot once for each place in the BottleInside. The list of
 * slots made here is what the rest of the class fills, shows and empties, in the same order.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Bottles for oranges, and one that wants every juice once.</summary>
public sealed partial class JuiceBottle
{
    /// <summary>As pictures name them, in the order of <see cref="JuiceCollectType"/>.</summary>
    internal static readonly string[] Fruits = ["orange", "melon", "blackberry", "kiwi"];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        ForOranges(BrickType.JuiceBottle1x2, "bottle_1x2", (1, 2), 74, BottleInside.Tall),
        ForOranges(BrickType.JuiceBottle2x1, "bottle_2x1", (2, 1), 75, BottleInside.Lying),
        ForOranges(BrickType.JuiceBottle2x2, "bottle_2x2", (2, 2), 76, BottleInside.Large),
        new(BrickType.MultiJuiceBottle2x2, "multi_bottle_2x2", Immune | NoTarget)
        {
            Size = (2, 2), Points = new(84, 500, BrickScoreType.None), Burst = "glass", Collects = WinConditonType.Juice, Pieces = Fruits.Length,
            Letters = [new('4')], Template = "50_JuiceFruit/MultiJuiceBottle2x2InBattle", Parts = BuildMixed,
        },
    ];

    /// <summary>
    /// Pieces is the number of slots, because emptying the bottle counts one for each slot. Tall
    /// has two columns and three rows, so it yields 6.
    /// </summary>
    static BrickKind ForOranges(BrickType type, string picture, (int, int) size, int points, BottleInside inside) =>
        new(type, picture, Immune | NoTarget)
        {
            Size = size, Points = new(points, 1500), Burst = "glass", Collects = WinConditonType.OrangeJuice, Pieces = inside.Slots.Length,
            Letters = [new('J')], Parts = brick => Build(brick, inside),
        };

    static void Build(BrickTemplate brick, BottleInside inside)
    {
        // AddTo must come first, as it creates the bottle that holds the slots.
        var bottle = AddTo(brick, "bottle_juice", inside);
        for (var i = 0; i < inside.Slots.Length; i++)
            bottle.AddSlot(brick, inside, JuiceCollectType.Orange, "bottle_slot", "Bottle_trail_fx");
    }

    /// <summary>Its empty slots show what they want.</summary>
    static void BuildMixed(BrickTemplate brick)
    {
        var bottle = AddTo(brick, "bottle_juice_mixed", BottleInside.Mixed);
        // The index serves as juice, slot place and, plus one, trail number: blackberry is 2, so
        // it wants JuiceCollectType.BlackBerry and leaves with "50_juice_trail03_fx".
        foreach (var (i, fruit) in Fruits.Index())
            bottle.AddSlot(brick, BottleInside.Mixed, (JuiceCollectType)i, $"bottle_slot_{fruit}_empty", $"50_juice_trail0{i + 1}_fx");
    }

    static JuiceBottle AddTo(BrickTemplate brick, string art, BottleInside inside)
    {
        brick.Picture.Sprite = BrickTemplate.Art(brick.Kind.Picture + "_glass");
        // BottleInside measures in pictures' units, while nodes need them multiplied by
        // SpriteView.Unit.
        var (size, ground) = (inside.Juice * SpriteView.Unit, inside.Ground * SpriteView.Unit);
        // The juice's middle is put on the ground here only to begin with; ShowJuice lifts it by
        // half its current height when the bottle is enabled.
        var juice = brick.AddDetail(art, "Juice");
        (juice.Size, juice.Node.LocalPosition) = (size, ground);
        // The name must stay "Lid", since the animations below reach it by the path "Sp/Lid".
        brick.AddDetail(brick.Kind.Picture + "_lid", "Lid");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.06f, Tilt = 2 });
        // "closed" takes no time and puts the lid back in place, upright and opaque. "disappear"
        // lasts openTime, which is also how long Empty waits before the first slot leaves; the lid
        // flies from 0.1 and fades from 0.4 to 0.6.
        brick.Add(new Animator(
            new Animation("closed", 0)
                .Shift("Sp/Lid", Ease.Linear, (0, default)).Turn("Sp/Lid", Ease.Linear, (0, 0)).Fade("Sp/Lid", Ease.Linear, (0, 1)),
            new Animation("disappear", openTime)
                .Shift("Sp/Lid", Ease.OutQuad, (0, default), (0.1f, new(0, -0.04f)), (openTime, new(0.35f, 1.1f)))
                .Turn("Sp/Lid", Ease.Linear, (0, 0), (0.1f, 0), (openTime, -50))
                .Fade("Sp/Lid", Ease.Linear, (0, 1), (0.4f, 1), (openTime, 0))));
        // Height and ground are kept because ShowJuice works out the juice's size and position
        // from them at each level.
        return brick.Add(new JuiceBottle { juice = juice, height = size.Y, ground = ground.Y });
    }

    void AddSlot(BrickTemplate brick, BottleInside inside, JuiceCollectType juice, string empty, string trail)
    {
        var view = brick.AddDetail(empty, "Slot");
        // The count is read before this slot is added, so the first call gets place 0. More calls
        // than the BottleInside has places would run past the array.
        view.Node.LocalPosition = inside.Slots[slots.Count] * SpriteView.Unit;
        view.Size *= inside.Zoom;
        var full = BrickTemplate.Art("bottle_slot_" + Fruits[(int)juice]);
        slots.Add(new() { Wants = juice, View = view, EmptySprite = view.Sprite!, FullSprite = full, Trail = trail });
    }
}
