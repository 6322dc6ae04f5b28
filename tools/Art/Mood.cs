/*
 * Holds the palettes and scenery of the landscapes as fixed data: Journey in its order, and two
 * single moods, Wood and Night. A mood is a record of colours plus finished SVG strings, which the
 * Motifs methods build once, when this type is first used. Whatever the entries leave out falls
 * back to the defaults of the properties, so code that reads a mood has to cope with empty things.
 * Night is derived from an entry of Journey, which ties it to the order of that list and to the
 * order of the fields here.
 */
using static BrickVolley.Art.Motifs;

namespace BrickVolley.Art;

/// <summary>
/// Sun has the value zero and is therefore the weather of a mood that names none.
/// </summary>
enum Weather
{
    Sun, Night, Water,
}

/// <summary>
/// The colours and things of one landscape. Home screen, battle, level road and season pictures share them.
/// Dusk colours are those of the battle, dark enough for bright bricks and white balls.
/// </summary>
record Mood(string SkyTop, string SkyBottom, Tone Far, Tone Middle, Tone Near, string DuskTop, string DuskMiddle, string DuskBottom, Tone Bar, params string[] Things)
{
    /// <summary>
    /// Among the entries of Journey only the ninth, under water, and the tenth, among the planets,
    /// set this; the rest keep Sun.
    /// </summary>
    public Weather Weather { get; init; }

    /// <summary>Snow falls there now and then, and lies.</summary>
    public bool HasWinter { get; init; }

    /// <summary>What else stands in the battle's views of it: a tall thing, a landmark and a small thing.</summary>
    public string[] More { get; init; } = [];

    /// <summary>Of its brooks and lakes, or of its roads where it has no water.</summary>
    public string Brook { get; init; } = "#4FA8E0";

    /// <summary>On its lake.</summary>
    public string Afloat { get; init; } = "";

    /// <summary>
    /// The position in this list matters, since Night takes entry 9, counted from zero: insert or
    /// move a landscape before it and Night changes its scenery. Each entry gives its sky and its
    /// three grounds from far to near, then the dusk colours from top to bottom, the bar and four
    /// things. More holds three drawings in the order tall thing, landmark, small thing. Wood
    /// leaves it empty, so taking More[0] without a check would throw there.
    /// </summary>
    public static readonly Mood[] Journey =
    [
        new("#4FB7F5", "#DDF8FF", new("#C9F2A8", "#A4E08A", "#6DBB5F"), new("#8FDD7A", "#62C661", "#3E9D49"), new("#6CCB5F", "#43AC55", "#2A7F40"),
            "#3B2F86", "#4A4BB0", "#3C70BC", Tone.Bar, Tree(), House(Red), Windmill(), Flower(Pink)) { HasWinter = true, More = [Tree(fruit: true), Barn(), Flower(White)], Afloat = Boat() },
        new("#39C3EE", "#FFF4D6", new("#8FE6F2", "#4FCBE6", "#2AA5CB"), new("#FFF0C4", "#F8DC9C", "#D9AE62"), new("#FFE7AE", "#F3C97B", "#CB9446"),
            "#14506E", "#1F7C98", "#3AA59A", new("#46C3D6", "#1E7F9E", "#0D4660"), Palm(), Parasol(), Lighthouse(), Sandcastle()) { More = [Lighthouse(), House(Blue), Shell(Orange)], Afloat = Boat() },
        new("#6FD0C0", "#EFFBD2", new("#A8DFA8", "#7CC792", "#4D9C72"), new("#6FBF74", "#459A5E", "#2C7048"), new("#4FA35B", "#2F7C4A", "#1B5535"),
            "#123F3C", "#1F6250", "#3C8A5C", new("#4BAE7A", "#1F7052", "#0C3F33"), Pine(), Mushroom(), Tree(fruit: true), Rocks()) { HasWinter = true, More = [Tree(), House(Green), Mushroom(Orange)] },
        new("#FF9E6B", "#FFE9B0", new("#FFC98F", "#F5A56B", "#CF7A46"), new("#F9C37C", "#E89E52", "#BC7330"), new("#EBA457", "#D0813A", "#9C5722"),
            "#5A2440", "#8E3E4A", "#C46A4A", new("#D4785A", "#98404A", "#561F38"), Cactus(), Totem(), HotAirBalloon(Purple), Rocks(Copper)) { More = [Totem(), Pyramid(), Cactus()], Brook = "#F0B070" },
        new("#7FB8F2", "#F2FBFF", new("#E9F6FF", "#C4E1F8", "#8DB8DF"), new("#F4FBFF", "#D8ECFC", "#9FC6E6"), new("#FFFFFF", "#E4F3FF", "#A9CDEA"),
            "#1C2F6B", "#2F56A0", "#3F73B4", new("#6FA3E0", "#3261AC", "#182F66"), Pine(snowy: true), Igloo(), House(Blue, snowy: true), Pine(snowy: true)) { More = [ChristmasTree(), Castle(Blue), Rocks(Ice)], Afloat = Rocks(Ice) },
        new("#FF9FD2", "#FFF3D9", new("#FFD3EC", "#FFB0DA", "#E87FB8"), new("#D9F4C4", "#AEE5B4", "#74BF8C"), new("#FFF0D9", "#FFD9B0", "#E0A573"),
            "#4A1860", "#782C84", "#A4468C", new("#D46CC0", "#8E3698", "#4A175E"), Lollipop(Red), CandyCane(), IceCream(), Lollipop(Blue)) { More = [IceCream(), House(Pink), Gift(Red)], Brook = "#E8A0D8" },
        new("#FFB45E", "#FFF0C9", new("#F8D07A", "#EDB04E", "#C28530"), new("#F0B44C", "#DB8E35", "#AB6420"), new("#D98A3C", "#B9672B", "#854418"),
            "#4A2020", "#80402A", "#B8743A", new("#C87A42", "#864428", "#48201A"), Tree(Orange), Barn(), Pumpkin(), Windmill()) { HasWinter = true, More = [Pine(), House(Orange), Pumpkin()], Afloat = Boat() },
        new("#B55A8C", "#FFC27A", new("#B97A92", "#96587A", "#6A3A58"), new("#5FA56A", "#3C8055", "#245A3C"), new("#3F7D55", "#275C42", "#153D2C"),
            "#3A1238", "#6E2448", "#B04A3E", new("#B04A62", "#6E2448", "#360F2E"), Volcano(), Palm(), Totem(), Rocks(Steel)) { More = [Tree(Red), Totem(), Mushroom(Purple)], Brook = "#FF7A3C" },
        new("#1E86C8", "#8FF0E6", new("#5AC2D9", "#3B9FC4", "#23769E"), new("#59C9B4", "#349F9A", "#1F7478"), new("#F0DDA6", "#D6BB7A", "#A5894C"),
            "#0A2C5C", "#0F5A8C", "#1F90A0", new("#2F9CC0", "#0F5C8E", "#08305A"), Coral(Pink), Seaweed(), Shell(Orange), Castle(Teal)) { Weather = Weather.Water, More = [Coral(Orange), Totem(), Shell(Pink)], Brook = "#D8C890" },
        new("#2A1B66", "#B56AD8", new("#8A62C9", "#6A44AC", "#45287E"), new("#9F7AE0", "#7450BE", "#4C3090"), new("#B8A2E8", "#8B74CC", "#5A4598"),
            "#140F38", "#2A1C66", "#53348F", new("#6B4CC0", "#38257E", "#170F3C"), Planet(Orange), Rocket(), Planet(Teal), Rocks(Purple)) { Weather = Weather.Night, More = [Rocket(), Igloo(), Rocks(Teal)], Brook = "#8A7AF0" },
        new("#8C8BFF", "#FFE3F1", new("#E9DDFF", "#CDBBFA", "#9D88DA"), new("#F6E6FF", "#DCC8FB", "#AC92E0"), new("#FFFFFF", "#EDE2FF", "#BBA6E6"),
            "#2B1B70", "#5238A8", "#9660C8", new("#9A78E8", "#5A40B4", "#2C1C70"), Castle(Purple), HotAirBalloon(Red), Tree(Pink), Castle(Blue)) { HasWinter = true, More = [Tree(Purple), Castle(Pink), Flower(White)] },
    ];

    /// <summary>The rabbit's wood, where the challenges are played.</summary>
    public static readonly Mood Wood = new("#7FCFA8", "#FFF3CF", new("#B9DF9A", "#93C57A", "#66995A"), new("#83BC62", "#5C974C", "#3F7038"), new("#6BA34E", "#477B3C", "#2D572C"),
        "#23402E", "#3A6640", "#6C8F4A", new("#A9713F", "#6E4526", "#3B2312"), Tree(), Mushroom(), Pine(), Flower(White));

    /// <summary>
    /// This must stay below Journey, because static fields are set in the order of the text and
    /// Journey would still be null above it. The copy changes only the sky and the three grounds;
    /// dusk colours, bar, brook, things and Weather.Night come from the planet landscape. It also
    /// shares the arrays of things with that entry, so writing into one would change both.
    /// </summary>
    public static readonly Mood Night = Journey[9] with { SkyTop = "#241A5E", SkyBottom = "#F08A4B", Far = new("#7A5AA8", "#563C86", "#36245C"), Middle = new("#5F4592", "#43306E", "#281B4A"), Near = new("#4A3876", "#332554", "#1D1536") };
}
