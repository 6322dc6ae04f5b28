/*
 * Sorts the kinds of bricks into families of ready brushes and turns the names in the code into
 * words for makers. Families is built once, when the class is first used: Make joins the
 * hand-ordered lists with the kinds they leave out, and FirstBrush gives each kind its starting
 * values. BrushOf searches the result. NameOf works from an enum member's spelling, with names for
 * the exceptions, and Say uses it to reword broken rules.
 */
using System.Text.RegularExpressions;
using Type = BrickVolley.BrickType;

namespace BrickVolley;

/// <summary>All kinds of bricks in families, and their names for makers.</summary>
static partial class Palette
{
    /// <summary>
    /// Type is an alias for BrickType here, not System.Type, so Sign is the kind of brick that
    /// stands for the family.
    /// </summary>
    public sealed record Family(string Name, Type Sign, List<Brush> Brushes);

    /// <summary>
    /// Keys are members of BrickType or WinConditonType, spelt exactly as there but without a size
    /// such as 2x2. One entry thus serves all sizes: TriangleLeftTop2x2 is found under
    /// TriangleLeftTop. A misspelt key does no more than leave NameOf to split the name into words.
    /// </summary>
    static readonly Dictionary<string, string> names = new()
    {
        ["Normal"] = "Brick", ["TriangleLeftTop"] = "Triangle", ["TriangleRightTop"] = "Triangle", ["TriangleLeftBottom"] = "Triangle",
        ["TriangleRightBottom"] = "Triangle", ["InvsibleSwich"] = "Ghost", ["MultiDirection"] = "Gun", ["RotationCan"] = "Cannon",
        ["Campass"] = "Compass", ["Pointer"] = "Compass", ["Wood1"] = "Crate", ["Wood2"] = "Strong crate", ["Wood3"] = "Iron crate",
        ["WoodBox"] = "Crate", ["Coke"] = "Cola can", ["FakeCoke"] = "Empty can", ["AddBall"] = "Extra ball", ["Toast"] = "Toaster",
        ["Lighting"] = "Lightning", ["Suprise"] = "Surprise", ["LockBox"] = "Lock box", ["Lock"] = "Lock box", ["BrickKey"] = "Key",
        ["WaterMelon"] = "Watermelon", ["WaterMelonPieces"] = "Melon slice", ["HayStrack"] = "Haystack", ["CandyHaw1"] = "Candied haws",
        ["CandyHaw2"] = "Candied haw", ["CandyHaw"] = "Candied haw", ["JucieWaterMelon"] = "Juicy melon", ["BlackBerry"] = "Blackberry",
        ["MultiJuiceBottle"] = "Mixed bottle", ["OrangeJuice"] = "Orange juice", ["NinJa"] = "Ninja", ["SurivalRewardKey"] = "Rescue key",
        ["CureBrick"] = "Cure", ["SunFlower"] = "Sunflower", ["InvisibleRotation"] = "Redirector", ["Variety"] = "Changing brick",
        ["SnowLaucher"] = "Snow launcher", ["SnowMan"] = "Snowman", ["SulfuricAcid"] = "Acid", ["MoveTable"] = "Tram",
        ["AnimalInCage"] = "Caged animal",
        ["SwitchBrick"] = "Switch", ["InvisibleBrick"] = "Ghost", ["AllBrick"] = "All bricks", ["None"] = "Nothing", ["WaterTrap"] = "Water pit",
        ["StoneTrap"] = "Stone pit", ["TreeStone"] = "Tree",
    };

    /// <summary>Kinds that stand in no list come last in their family.</summary>
    public static readonly Family[] Families = Make(
        ("Blocks", Type.Normal,
        [
            Type.Normal, Type.TriangleLeftTop, Type.TriangleRightTop, Type.TriangleLeftBottom, Type.TriangleRightBottom, Type.Normal2x2,
            Type.TriangleLeftTop2x2, Type.TriangleRightTop2x2, Type.TriangleLeftBottom2x2, Type.TriangleRightBottom2x2,
            Type.Normal2x1, Type.Normal3x1, Type.Normal4x1, Type.Normal5x1, Type.Normal6x1, Type.Normal7x1,
            Type.Normal1x2, Type.Normal1x3, Type.Normal1x4, Type.Normal1x5, Type.Normal1x6, Type.Normal1x7,
        ]),
        ("Blasts", Type.Bomb2x2,
        [
            Type.HorizontalBomb, Type.VerticalBomb, Type.Bomb2x2, Type.Bomb3x3, Type.LaserHorizontal, Type.LaserVertical, Type.LaserCross,
            Type.Lighting, Type.Missile, Type.MissileLauncher2x2,
        ]),
        ("Turns", Type.RotationCan,
        [
            Type.AddBall, Type.Portal, Type.HorizontalRotation, Type.CrossRotation, Type.RotationCan, Type.MultiDirection, Type.InvisibleRotation,
            Type.Cloud, Type.HourGlass, Type.MoveTable, Type.SpikedWall, Type.Rock, Type.SulfuricAcid,
        ]),
        ("Collect", Type.Wood2,
        [
            Type.Bubble, Type.Balloon, Type.Wood1, Type.Wood2, Type.Wood3, Type.Cage, Type.Switch, Type.InvsibleSwich, Type.Campass, Type.LockBox,
            Type.BrickKey, Type.Coke, Type.FakeCoke, Type.Refrigerator, Type.Toast, Type.Cake, Type.Chocolate, Type.Ninja, Type.HayStrack, Type.Lego,
            Type.Washer, Type.Suprise, Type.GoldCoin,
        ]),
        ("Food", Type.Orange,
        [
            Type.WaterMelon, Type.WaterMelonPieces, Type.CandyHaw1, Type.Orange, Type.JucieWaterMelon, Type.BlackBerry, Type.Kiwi, Type.FruitBasket,
            Type.JuiceBottle1x2, Type.JuiceBottle2x1, Type.JuiceBottle2x2, Type.MultiJuiceBottle2x2,
        ]),
        ("Nature", Type.SunFlower,
        [
            Type.Clay, Type.Snow, Type.SnowLaucher, Type.SnowMan, Type.Virus, Type.CureBrick, Type.Variety, Type.Carrot, Type.Chicken, Type.SunFlower,
            Type.Vine, Type.Rabbit, Type.GoldBox, Type.StoneStatue1, Type.StoneStatue2, Type.StoneStatue3, Type.StoneStatue4, Type.StoneStatue5,
        ]),
        ("Traffic", Type.Truck2x1,
        [
            Type.TrainHead, Type.TrainCabin, Type.Truck2x1, Type.Truck3x1, Type.Truck4x1, Type.Truck5x1, Type.TrafficLight2x1, Type.TrafficLight3x1,
            Type.TrafficLight4x1, Type.TrafficLight5x1, Type.TrafficLight1x2, Type.TrafficLight1x3, Type.TrafficLight1x4, Type.TrafficLight1x5,
        ]),
        ("Rescue", Type.WaterTrap4x4,
        [
            Type.WaterTrap4x4, Type.WaterTrap5x5, Type.WaterTrap6x6, Type.WaterTrap7x7, Type.WaterValve2X1, Type.WaterValve3X1, Type.StoneTrap4x4,
            Type.StoneTrap, Type.StoneTrap6x6, Type.StoneTrap7x7, Type.TreeStone2x1, Type.TreeStone3x1, Type.SurivalRewardKey,
        ]));

    /// <summary>
    /// Every kind in BrickKind.All gets a brush even if no list names it, apart from CandyHaw2. As
    /// that one is in no family, asking BrushOf for it throws.
    /// </summary>
    static Family[] Make(params (string Name, Type Sign, Type[] Kinds)[] families)
    {
        // The upper haws come with the lowest.
        var rest = BrickKind.All.Select(static kind => kind.Type)
            .Except(families.SelectMany(static family => family.Kinds)).Except([Type.CandyHaw2]).ToLookup(FamilyOf);
        // Listed kinds keep their order and the rest follow in the order of BrickKind.All. A
        // family without leftovers gets an empty sequence from the lookup, not an error.
        return [.. families.Select(family => new Family(family.Name, family.Sign, [.. family.Kinds.Concat(rest[family.Name]).Select(FirstBrush)]))];

        // What is returned must match a family's name above to the letter. Rename Collect or Turns
        // in one place only, and the unlisted kinds drop out of the palette without a word.
        static string FamilyOf(Type type) => BrickKind.Of(type).Collects != WinConditonType.None ? "Collect" : "Turns";
    }

    /// <summary>
    /// MoveTable and LockBox start with the first of their own choices, so both need an entry in
    /// BrickStates with at least one. Hits come from the kind itself where it has its own, else 20.
    /// This runs while Families is being built, so an exception here makes the whole class
    /// unusable.
    /// </summary>
    static Brush FirstBrush(Type type) => new(type, type switch
    {
        Type.CandyHaw1 => 3,
        Type.TrainHead => 5,
        Type.MissileLauncher2x2 => 6,
        Type.MoveTable or Type.LockBox => BrickStates.Of(type)!.Choice[0],
        _ => 0,
    }) { Hits = BrickKind.Of(type).OwnHits?.First ?? 20 };

    /// <summary>As the palette offers it.</summary>
    public static Brush BrushOf(Type type) => Families.SelectMany(static family => family.Brushes).First(brush => brush.Type == type);

    /// <summary>The name of a kind of brick or of a target.</summary>
    public static string NameOf(Enum kind)
    {
        // The size goes first, so that Normal2x2 is looked up as Normal and becomes Brick.
        var name = Size().Replace(kind.ToString(), "");
        if (names.TryGetValue(name, out var known))
            return known;
        // A closing digit is cut only after the lookup, because Wood1, Wood2 and Wood3 have names
        // of their own. StoneStatue3 isn't listed, so it turns into StoneStatue, then Stone
        // Statue, and at last Stone statue.
        var words = Capital().Replace(name.TrimEnd('1', '2', '3', '4', '5'), " $1").Trim().ToLowerInvariant();
        return char.ToUpperInvariant(words[0]) + words[1..];
    }

    /// <summary>A broken rule as a sentence.</summary>
    public static string Say(LevelFault fault)
    {
        // Each capitalised word is tried as a kind of brick, then as a target, and stays as it is
        // if it is neither. A rule with SunFlower in it thus reads sunflower, and the first letter
        // of the sentence is raised again below. The rule must not be empty, since its first
        // letter is read.
        var text = Word().Replace(fault.Rule, static word =>
            Enum.TryParse<Type>(word.Value, out var kind) ? NameOf(kind).ToLowerInvariant()
            : Enum.TryParse<WinConditonType>(word.Value, out var target) ? NameOf(target).ToLowerInvariant() : word.Value);
        return char.ToUpperInvariant(text[0]) + text[1..];
    }

    /// <summary>
    /// Takes both x and X, as in WaterTrap4x4 and WaterValve2X1, and only at the end of the name.
    /// </summary>
    [GeneratedRegex(@"\d+[xX]\d+$")]
    private static partial Regex Size();

    /// <summary>
    /// NameOf puts a space before each match, the first letter too, which is why it trims
    /// afterwards.
    /// </summary>
    [GeneratedRegex("([A-Z])")]
    private static partial Regex Capital();

    /// <summary>
    /// Needs at least two characters, so a lone A at the start of a sentence isn't looked up.
    /// Digits count as part of the word, so a kind with its size is matched whole.
    /// </summary>
    [GeneratedRegex(@"\b[A-Z]\w+\b")]
    private static partial Regex Word();
}
