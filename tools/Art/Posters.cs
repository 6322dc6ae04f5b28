/*
 * Draws the season, race and event artwork as SVG body text wrapped in Picture objects. All is the
 * entry point: it walks the Seasons table once for banners and buttons and again for posters, then
 * yields the single pictures and the event cards. Two origins are in use: bodies that go through
 * Plain count from the top left corner, while those handed to a bare Picture are laid out around
 * (0, 0). The table is the one piece of shared state and is only read, so the order in All is free
 * as long as each path stays unique.
 */
using static BrickVolley.Art.Motifs;

namespace BrickVolley.Art;

/// <summary>Large pictures of seasons, events and races.</summary>
static class Posters
{
    /// <summary>
    /// Banner, Button and Poster are file names without folder; All adds the folders. Tone colours
    /// the button alone. Things needs at least one entry, because the first is the emblem of both
    /// banner and button, while the poster gets the whole list.
    /// </summary>
    record Season(string Banner, string Button, string Poster, Mood Mood, Tone Tone, params string[] Things);

    /// <summary>
    /// Built once, when the class is first used, so the motif strings are made here and not per
    /// picture. The rows reach up to Mood.Journey[9]; a shorter Journey would make this initializer
    /// throw and take the whole class down with it.
    /// </summary>
    static readonly Season[] Seasons =
    [
        new("gold_pass_bg_07", "goldpass_03", "gold_pass_christmas", Mood.Journey[4], Red, ChristmasTree(), Gift(Red), House(Red, snowy: true), Gift(Green)),
        new("gold_pass_bg_07_christmas", "goldpass_03_2", "gold_pass_christmas", Mood.Journey[4] with { SkyTop = "#2B3F9A", SkyBottom = "#B7D8F8" }, Green, ChristmasTree(), CandyCane(), Igloo(), Gift(Blue)),
        new("gold_pass_2021_01", "goldpass_2021_01", "gold_pass_202101", Mood.Journey[4], Blue, Igloo(), Pine(snowy: true), House(Blue, snowy: true), Rocks(Ice)),
        new("gold_pass_2021_02", "goldpass_2021_02", "gold_pass_202102", Mood.Journey[5], Pink, HeartBalloon(), Gift(Pink), Lollipop(Red), Flower(Red)),
        new("gold_pass_2021_03_banner", "goldpass_2021_03_icon_home", "gold_pass_202103_event_unlock", Mood.Journey[0], Green, Tree(Pink), Umbrella(), Flower(Purple), Flower(Pink)),
        new("gold_pass_2021_04_banner", "goldpass_2021_04_icon_home", "gold_pass_202104_event_unlock", Mood.Journey[0], Yellow, Egg(Blue), Egg(Pink), Egg(Green), Flower(Yellow)),
        new("gold_pass_2021_05_banner", "goldpass_2021_05_icon_home", "gold_pass_202105_event_unlock", Mood.Journey[2], Lime, Windmill(), Barn(), Tree(fruit: true), Flower(Red)),
        new("gold_pass_2021_06_banner", "goldpass_2021_06_icon_home", "gold_pass_202106_event_unlock", Mood.Journey[1], Cyan, Palm(), Parasol(), IceCream(), Sandcastle()),
        new("gold_pass_2021_07_banner", "goldpass_2021_07_icon_home", "gold_pass_202107_event_unlock", Mood.Journey[1], Blue, Boat(), Lighthouse(), Palm(), Shell(Pink)),
        new("gold_pass_2021_08_banner", "goldpass_2021_08_icon_home", "gold_pass_202108_event_unlock", Mood.Journey[9], Purple, Rocket(), Planet(Orange), Planet(Teal), Rocks(Purple)),
        new("gold_pass_2021_09_banner", "goldpass_2021_09_icon_home", "gold_pass_202109_event_unlock", Mood.Journey[6], Orange, Barn(), Windmill(), Tree(Orange), Pumpkin()),
        new("gold_pass_2021_10_banner", "goldpass_2021_10_icon_home", "gold_pass_202110_event_unlock", Mood.Night, Orange, Pumpkin(), Castle(Purple), Tree(Purple), Mushroom(Purple)),
        new("gold_pass_2021_11_banner", "goldpass_2021_11_icon_home", "gold_pass_202111_event_unlock", Mood.Journey[5], Pink, IceCream(), CandyCane(), Lollipop(Purple), Lollipop(Blue)),
    ];

    /// <summary>
    /// Runs lazily: each picture is drawn when the caller asks for the next one. The caller in
    /// Program stops with an exception if a path comes twice.
    /// </summary>
    public static IEnumerable<Picture> All()
    {
        foreach (var season in Seasons)
        {
            yield return Plain("Resources/Sprites/ClaimReward/" + season.Banner, 1080, 560, Scenery.Banner(season.Mood, 1080, 560, season.Things[0]));
            // The dark disc ends at y = 77 and the lighter one at y = 70, which leaves a 7 unit
            // edge at the bottom. The emblem is clipped to radius 70, 2 less than the face, so a
            // tall motif can't spill over the rim. The star comes last and lies outside the clip.
            yield return new Picture("Prefabs/Sprites/MainMenu/" + season.Button, 156, 156,
                Fill(Disc(0, 3, 74), season.Tone.Dark) + Fill(Disc(0, -2, 72), Lit(season.Tone)) +
                    Inside(Disc(0, -2, 72), Fill(Oval(0, 78, 90, 40), "#FFFFFF", .35)) + Inside(Disc(0, -2, 70), At(0, 50, season.Things[0], .62)) +
                    At(46, 46, Icons.StarIcon(Gold), .56));
        }
        // Both Christmas rows name the poster gold_pass_christmas. DistinctBy keeps the first row,
        // so that one's mood and things are drawn; without it the path would be yielded twice.
        foreach (var season in Seasons.DistinctBy(season => season.Poster))
            yield return Plain("Prefabs/Sprites/ClaimReward/" +
                season.Poster, 760, 520, Scenery.Card(760, 520, 48, Scenery.Landscape(season.Mood, 760, 520, season.Things)));

        // The same ring twice, the brown one 5 units lower, gives the coin its thickness. The four
        // studs sit at radius 76, halfway between 70 and 82, around the upper ring's centre at y =
        // -2.
        yield return new Picture("Prefabs/Sprites/MainMenu/monthlycard_01", 168, 172, Fill(Ring(82, 70, 3), "#8A4B00") +
            Fill(Ring(82, 70, -2), "fade(#FFF0A3 #FFC933 50% #E59B12)") + Fill(Disc(0, -78, 6) + Disc(0, 74, 6) + Disc(-76, -2, 6) + Disc(76, -2, 6), "#FFFDE8"));
        yield return new Picture("Prefabs/Sprites/ClaimReward/gold_pass_wood", 700, 130,
            Toy(Box(-338, -56, 676, 110, 30), Wood, 6, 10) + Line("M-310 -22H-120M-60 -24H200M236 -20H310M-300 14H40M90 16H306", Wood.Dark, 4, .3) +
                Fill(Disc(-312, -4, 8) + Disc(312, -4, 8), Wood.Dark) + Fill(Disc(-312, -6, 5) + Disc(312, -6, 5), Gold.Light));

        // Event reads only SkyTop and SkyBottom of a mood, so the other arguments don't show on
        // the card.
        yield return Event("one_shot_bg02", new("#7B5BE8", "#BE8CFF", Purple, Purple, Purple, "", "", "", Tone.Bar), OneShot);
        yield return Event("winrepeatedly_bg", new("#FF8A3C", "#FFD46A", Orange, Orange, Orange, "", "", "", Tone.Bar), Streaks);
        yield return Event("nursery_bg01", Mood.Journey[3], At(250, 276, Cactus(), 1.55) + At(90, 280, Cactus(), .9) + At(400, 282, Flower(Pink), 1.1));
        yield return Event("medal_race_04", new("#2F9BF0", "#9CE4FF", Blue, Blue, Blue, "", "", "", Tone.Bar), Podium);

        yield return new Picture("Art/Scenes/splash_ball", 376, 376, At(0, 0, Balls.Body("smiley"), 3.1));
        // The stage number is both the file suffix and the choice of plant, so the two must keep
        // the range 1 to 4.
        for (int stage = 1; stage <= 4; stage++)
            yield return new Picture($"Art/Events/cactus_{stage}", 260, 320, PottedCactus(stage));
    }

    /// <summary>
    /// For bodies that are measured from 0 to width and 0 to height, as the scenery and the event
    /// cards are.
    /// </summary>
    static Picture Plain(string path, double width, double height, string body) => new(path, width, height, body) { FromCorner = true };

    /// <summary>
    /// The inner circle starts at its left end and goes round in two half circles: for inner = 70,
    /// 140 to the right and 140 back. Under SVG's default nonzero fill rule it cuts a hole only if
    /// it winds against the outer disc, so its sweep flags must stay opposite to Disc's.
    /// </summary>
    static string Ring(double outer, double inner, double y) =>
        $"{Disc(0, y, outer)}M{-inner} {y}a{inner} {inner} 0 1 0 {2 * inner} 0a{inner} {inner} 0 1 0 {-2 * inner} 0z";

    static string HeartBalloon() => Line("M0 -70V0", "#FFFFFF", 4) + At(0, -122, Toy(Heart(0, 0, 58), Red, 4, 9) + Shine(-28, -28, 14, 9, -38));

    /// <summary>A wide card: its title and button lie left of the picture.</summary>
    static Picture Event(string name, Mood mood, string content) =>
        Plain("Prefabs/Sprites/Events/" + name, 980, 320, Scenery.Card(980, 320, 44,
            Fill(Box(0, 0, 980, 320), $"fade({mood.SkyTop} {mood.SkyBottom})") + At(740, 170, Rays) +
                At(480, 0, Fill(Oval(260, 330, 420, 80), "#FFFFFF", .3) + content)));

    /// <summary>
    /// Event centres these at (740, 170), the same x as content drawn at 260, since content is
    /// moved by 480. With radius 420 they reach no further left than x = 320.
    /// </summary>
    static string Rays
    {
        get
        {
            string wedges = "";
            // Ten wedges, 36 degrees apart. Each spans .15 radians to either side, about 17
            // degrees in all, so the gaps are slightly wider than the rays. Sine for x and minus
            // cosine for y make wedge 0 point straight up.
            for (int i = 0; i < 10; i++)
                wedges += $"M0 0L{Math.Sin(i * Math.PI / 5 - .15) * 420} {-Math.Cos(i * Math.PI / 5 - .15) * 420}L{Math.Sin(i * Math.PI / 5 + .15) * 420} {-Math.Cos(i * Math.PI / 5 + .15) * 420}z";
            return Fill(wedges, "#FFFFFF", .16);
        }
    }

    static string OneShot
    {
        get
        {
            string wall = "";
            // Column is i % 3 and row is i / 3, both 78 apart. The colour index gives 0 2 4, then
            // 2 4 1, then 4 1 3, so no brick touches its own colour along a row or column; Candy
            // needs five entries for it. Bricks 3 and 4, next to the impact, are tilted.
            for (int i = 0; i < 9; i++)
                wall += At(250 + i % 3 * 78, 92 + i / 3 * 78, Bricks.Block(Candy[(i * 2 + i / 3) % 5].Tone), .95, i == 3 ? -12 : i == 4 ? 9 : 0);
            // Painted from back to front: the ball's trail, the wall, the burst, and the ball on
            // top of the burst.
            return Line("M-10 250L150 190", "#FFFFFF", 26, .35) + Line("M40 244L150 196", "#FFFFFF", 14, .5) +
                wall + At(212, 172, Fill(Star(0, 0, 62, 30, 9, 3), Orange.Main) + Fill(Star(0, 0, 42, 21, 9, 3), "#FFF6C9")) + At(180, 182, Icons.Ball(40, White));
        }
    }

    static string Streaks =>
        At(110, 190, Icons.StarIcon(Copper), 1.5, -10) + At(410, 190, Icons.StarIcon(Gold), 1.5, 10) +
        At(260, 158, Toy("M0 -112C24 -72 84 -54 84 14C84 72 46 102 0 102S-84 72 -84 14C-84 -20 -64 -40 -50 -66C-34 -46 -30 -36 -22 -26C-8 -50 -4 -80 0 -112Z", Red, 6, 0) +
        At(0, 26, Icons.Ball(46, White)));

    /// <summary>
    /// The blocks end at y = 330 to 336, below the card's height of 320, so their rounded feet are
    /// out of view. Gold comes last and overlaps its neighbours by 4 units, which closes the seams.
    /// </summary>
    static string Podium =>
        Toy(Box(80, 200, 120, 130, 12), Silver, 5, 0) + Toy(Box(320, 224, 120, 110, 12), Copper, 5, 0) + Toy(Box(196, 166, 128, 170, 12), Gold, 5, 0) +
        At(140, 128, Icons.Medal(Silver), 1.1) + At(380, 152, Icons.Medal(Copper), 1.1) + At(260, 86, Icons.Medal(Gold), 1.35);

    static string PottedCactus(int stage)
    {
        // Stage 3 is the grown cactus with its pink shades swapped for green in the finished SVG
        // text, which hides the blossom. The swap touches each use of those colours, so anything
        // pink added to Cactus turns green here too. The last arm serves stage 4.
        string plant = stage switch
        {
            1 => Toy("M0 10C-6 -20 -36 -26 -44 -14C-38 0 -18 6 0 10C6 -26 34 -36 46 -24C42 -6 20 4 0 10Z", Green, 4, 0),
            2 => At(0, 12, Toy(Box(-26, -84, 52, 88, 26), Green, 5, 0) + Line("M0 -66V-10", Green.Dark, 4, .4)),
            3 => At(0, 12, Cactus().Replace(Pink.Main, Green.Main).Replace(Pink.Light, Green.Light).Replace(Pink.Dark, Green.Dark), 1.05),
            _ => At(0, 12, Cactus(), 1.15) + At(-58, -84, Toy(Star(0, 0, 24, 13, 6, 5), Pink, 3, 0) + Fill(Disc(0, 0, 7), Gold.Main)) +
                At(60, -92, Toy(Star(0, 0, 24, 13, 6, 5), Pink, 3, 0) + Fill(Disc(0, 0, 7), Gold.Main)),
        };
        // The plant goes in before the pot. The rim starts at y = 8 and the plants stand at 10 to
        // 12, so it hides their feet.
        return Fill(Oval(0, 146, 78, 12), Ink, .25) + plant + Toy(Soft(12, (-66, 30), (66, 30), (50, 146), (-50, 146)), Copper, 5, 9) +
            Toy(Box(-78, 8, 156, 36, 12), Copper, 5, 7) + Fill(Box(-64, 14, 60, 7, 3.5), "#FFFFFF", .5);
    }
}
