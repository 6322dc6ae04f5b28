using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Bottles for oranges, and one that wants every juice once. Lengths are in hundredths of a unit, from the brick's middle.</summary>
public sealed partial class JuiceBottle
{
    /// <summary>As pictures name them, in the order of <see cref="JuiceCollectType"/>.</summary>
    internal static readonly string[] Fruits = ["orange", "melon", "blackberry", "kiwi"];

    internal const float WideZoom = 1.35f, MixedZoom = 1.7f;

    internal static readonly Vector2 WideJuice = new(138, 96), MixedJuice = new(138, 116);

    /// <summary>Of the two large bottles, whose inside is also shown elsewhere.</summary>
    internal static readonly Vector2[] WideSlots = Grid([-44, 0, 44], [-46, -2]), MixedSlots = Grid([-29, 29], [16, -41]);

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        ForOranges(BrickType.JuiceBottle1x2, "bottle_1x2", (1, 2), 74, static brick => Build(brick, new(60, 101), new(0, -71), 1, Grid([-15.5f, 15.5f], [-50, -19, 12]))),
        ForOranges(BrickType.JuiceBottle2x1, "bottle_2x1", (2, 1), 75, static brick => Build(brick, new(120, 60), new(11, -30), 1, Grid([-22, 12, 46], [-15.5f, 15.5f]))),
        ForOranges(BrickType.JuiceBottle2x2, "bottle_2x2", (2, 2), 76, static brick => Build(brick, WideJuice, new(0, -70), WideZoom, WideSlots)),
        new(BrickType.MultiJuiceBottle2x2, "multi_bottle_2x2", Immune | NoTarget)
        {
            Size = (2, 2), Points = new(84, 500, BrickScoreType.None), Burst = "glass", Collects = WinConditonType.Juice, Pieces = Fruits.Length, Letters = [new('N')],
            Template = "50_JuiceFruit/MultiJuiceBottle2x2InBattle", Parts = BuildMixed,
        },
    ];

    static BrickKind ForOranges(BrickType type, string picture, (int, int) size, int points, Action<BrickTemplate> build) => new(type, picture, Immune | NoTarget)
    {
        Size = size, Points = new(points, 1500), Burst = "glass", Collects = WinConditonType.OrangeJuice, Pieces = 6, Letters = [new('J')], Parts = build,
    };

    /// <param name="juice">Its size when the bottle is full.</param>
    /// <param name="ground">The middle of the juice's lower edge.</param>
    /// <param name="zoom">Of the slots.</param>
    static void Build(BrickTemplate brick, Vector2 juice, Vector2 ground, float zoom, Vector2[] places)
    {
        var bottle = AddTo(brick, "bottle_juice", juice, ground);
        foreach (var place in places)
            bottle.AddSlot(brick, JuiceCollectType.Orange, "bottle_slot", place, zoom, "Bottle_trail_fx");
    }

    /// <summary>Its empty slots show what they want.</summary>
    static void BuildMixed(BrickTemplate brick)
    {
        var bottle = AddTo(brick, "bottle_juice_mixed", MixedJuice, new(0, -70));
        foreach (var (i, fruit) in Fruits.Index())
            bottle.AddSlot(brick, (JuiceCollectType)i, $"bottle_slot_{fruit}_empty", MixedSlots[i], MixedZoom, $"50_juice_trail0{i + 1}_fx");
    }

    static Vector2[] Grid(float[] columns, float[] rows) => [.. from y in rows from x in columns select new Vector2(x, y)];

    static JuiceBottle AddTo(BrickTemplate brick, string art, Vector2 size, Vector2 ground)
    {
        brick.Picture.Sprite = BrickTemplate.Art(brick.Kind.Picture + "_glass");
        var juice = brick.AddDetail(art, "Juice");
        (juice.Size, juice.Node.LocalPosition) = (size / 100, ground / 100);
        brick.AddDetail(brick.Kind.Picture + "_lid", "Lid");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.06f, Tilt = 2 });
        brick.Add(new Animator(
            new Animation("closed", 0).Shift("Sp/Lid", Ease.Linear, (0, default)).Turn("Sp/Lid", Ease.Linear, (0, 0)).Fade("Sp/Lid", Ease.Linear, (0, 1)),
            new Animation("disappear", openTime)
                .Shift("Sp/Lid", Ease.OutQuad, (0, default), (0.1f, new(0, -0.04f)), (openTime, new(0.35f, 1.1f)))
                .Turn("Sp/Lid", Ease.Linear, (0, 0), (0.1f, 0), (openTime, -50))
                .Fade("Sp/Lid", Ease.Linear, (0, 1), (0.4f, 1), (openTime, 0))));
        return brick.Add(new JuiceBottle { juice = juice, height = size.Y / 100, ground = ground.Y / 100 });
    }

    void AddSlot(BrickTemplate brick, JuiceCollectType juice, string empty, Vector2 at, float zoom, string trail)
    {
        var view = brick.AddDetail(empty, "Slot");
        view.Node.LocalPosition = at / 100;
        view.Size *= zoom;
        slots.Add(new()
        {
            Wants = juice, View = view, EmptySprite = view.Sprite!, FullSprite = BrickTemplate.Art("bottle_slot_" + Fruits[(int)juice]), Trail = trail,
        });
    }
}
