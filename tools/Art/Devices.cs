/*
 * Draws the bricks that act when hit, such as bombs, lasers and portals, as SVG markup. All pairs
 * picture names with drawings, some of them written in place and others made by the helpers below,
 * which take a tone, a direction or a size where several pictures share a shape. Frozen wraps a
 * finished drawing for the "_ice" pictures. Parts that move or light up are pictures of their own,
 * drawn around 0 0 so that they can turn about it or lie over the brick. Later markup covers
 * earlier markup, so order matters in the sums.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Brick kinds that do something: bombs, lasers, portals, guns and switches. What turns points up.</summary>
static class Devices
{
    public static IEnumerable<Picture> All()
    {
        yield return Part("add_ball", AddBall);

        yield return Part("bomb_2x2", Bomb(Night), 2, 2);
        // The bomb is drawn at the size for 2 by 2 and grows by .88 * 1.5 = 1.32, which takes its
        // body from radius 56 to about 74. The outer scale also covers both stars; the dark one is
        // 4 larger and lies 2 lower, which makes the rim.
        yield return Part("bomb_3x3", At(0, 0, Fill(Star(0, 8, 73, 61, 14, 4), Red.Dark) + Fill(Star(0, 6, 69, 59, 14, 4), Lit(Red)) +
            At(0, 2, Bomb(new Tone("#8A4A72", "#5B1E48", "#2E0B26")), .88), 1.5), 3, 3);
        yield return Part("line_bomb", LineBomb);
        yield return Part("line_bomb_arrows_horizontal", LineArrows);
        yield return Part("line_bomb_arrows_vertical", At(0, -3, LineArrows, turn: 90));
        yield return Part("line_bomb_ice", Frozen(LineBomb));

        yield return Part("laser_horizontal", Laser(true, false));
        yield return Part("laser_vertical", Laser(false, true));
        yield return Part("laser_cross", Laser(true, true));
        // The rim colour has alpha 00, so the light fades out before the disc ends and no edge
        // shows when it lies over the laser.
        yield return Part("laser_active", Fill(Disc(0, 0, 39), "glow(#FFFFFF #FF9AA0C0 35% #F2475E00)"));

        yield return Part("lightning", Lightning);
        yield return Part("lightning_active", Fill(Disc(0, 0, 39), "glow(#FFFFFF #FFF0A3C0 35% #FFC93300)") +
            Line("M-34 -6L-24 -12-20 0-8 -8M34 8L24 12 20 0 10 8", "#FFFFFF", 4));
        yield return Piece("lightning_bolt", 84, 44, Line("M-36 0L-18 -12 -10 8 8 -10 16 10 36 0", Gold.Main, 11, .8) +
            Line("M-36 0L-18 -12 -10 8 8 -10 16 10 36 0", "#FFFFFF", 5));

        yield return Part("bubble", Bubble);
        yield return Part("bubble_ice", Frozen(Bubble));

        yield return Part("gun_base", Toy(Disc(0, 0, 34), Steel, 3, 5) + Line(Disc(0, -2, 25), Green.Main, 5) + Fill(Disc(0, -2, 20), "#2B2263"));
        // The disc at 0 0 is the pivot. The muzzle starts at -38 and its outline adds 3, so the
        // drawing reaches up to -41, just within half of the height of 84.
        yield return Piece("gun_barrel", 44, 84, Toy(Box(-12, -36, 24, 50, 7), Green, 3, 0) + Toy(Box(-17, -38, 34, 14, 6), Lime, 3, 3) +
            Toy(Disc(0, 0, 15), Green, 3, 4) + Shine(-5, -6, 4, 3));
        yield return Part("gun_active", Fill(Disc(0, 0, 39), "glow(#FFFFFF #A6EE7EB0 40% #45C04A00)"));

        // Cannon has its round base at 0 12. Moving it up by 12 puts that base on 0 0, so the
        // picture turns about the base. The muzzle then reaches -40 - 3 - 12 = -55, within half of
        // 112. The frozen picture leaves out the shift.
        yield return Piece("rotation_can", 76, 112, At(0, -12, Cannon));
        yield return Part("rotation_can_ice", Frozen(Cannon));
        yield return Piece("rotation_bar", 80, 28, Bar(38) + Hub);
        // The second bar is the first one turned by a quarter, and the hub comes last to hide the
        // crossing. With half length 38 and outline 2, each bar fills the 80 exactly.
        yield return Piece("rotation_cross", 80, 80, Bar(38) + At(0, 0, Bar(38), turn: 90) + Hub);
        yield return Part("redirector", Toy(Disc(0, 0, 33), Pink, 3, 5) + Fill(Disc(0, -2, 23), "#FFFFFF", .35) +
            Toy(Soft(5, (0, -25), (19, -3), (8, -3), (8, 17), (-8, 17), (-8, -3), (-19, -3)), White with { Dark = Pink.Dark }, 3, 0));

        foreach (var (name, tone) in Candy)
        {
            // The way in is darkest in its middle: the tone's dark colour is taken 60% towards the
            // near-black one. The way out is white there and shades into the tone. Mix reads hex
            // digits, so the Dark of each tone in Candy has to be of the form #RRGGBB.
            yield return Part($"portal_in_{name}", Portal(tone, $"glow(#120B33 {Mix(tone.Dark, "#120B33", .6)} 50% {tone.Dark})"));
            yield return Part($"portal_out_{name}", Portal(tone, $"glow(#FFFFFF {tone.Light} 55% {tone.Main})"));
        }
        yield return Part("portal_whirl", Whirl);

        // The empty brick and the rocket are separate pictures, so the rocket can leave. The
        // frozen picture has both in one, with the rocket scaled to .8.
        yield return Part("missile", Block(Blue) + Fill(Disc(0, -3, 25), Blue.Dark, .55));
        yield return Piece("missile_rocket", 46, 76, Rocket);
        yield return Part("missile_ice", Frozen(Block(Blue) + At(0, 0, Rocket, .8)));
        yield return Part("missile_launcher", Launcher, 2, 2);
        yield return Piece("missile_launcher_light", 24, 24, Fill(Disc(0, 0, 11), Red.Dark) + Fill(Disc(0, 0, 8.5), "glow(#FFFFFF #FFE06A 45% #FF8A2B)"));

        yield return Part("switch", Block(Teal) + Fill(Drawing.Block(50, 46, 12), Teal.Dark, .5));
        // Off is a faint panel with a thin outline, which lets the background through; on is the
        // solid shutter with its lock.
        yield return Part("switch_off", Fill(Box(-30, -30, 60, 54, 13), Teal.Dark, .45) + Line(Box(-29, -29, 58, 52, 12), "#C8FFF0", 3, .8));
        yield return Part("switch_on", Shutter);
        yield return Part("switch_ice", Frozen(Block(Teal)));
        yield return Part("ghost", Ghost);
        yield return Part("ghost_ice", Frozen(Ghost));

        string[] winds = ["north", "east", "south", "west"];
        // The names have to stay in clockwise order from north, because the index is turned
        // straight into the angle: i = 1 is "east" at 90 degrees.
        for (int i = 0; i < 4; i++)
            yield return Part($"compass_{winds[i]}", Compass(i * 90));
        yield return Part("compass_ice", Frozen(Compass(0)));
        yield return Piece("compass_arrow", 60, 34, Fill(Soft(5, (-27, 14), (0, -14), (27, 14), (0, 5)), "#FFFFFF") +
            Fill(Soft(5, (-27, 14), (0, -14), (27, 14), (0, 5)), Gold.Main, .55));

        yield return Part("clay", Block(Copper) +
            Fill(Box(-30, -14, 26, 12, 4) + Box(2, -14, 28, 12, 4) + Box(-30, 4, 14, 12, 4) + Box(-10, 4, 26, 12, 4) + Box(22, 4, 8, 12, 4), Copper.Dark, .5));
        yield return Piece("clay_spark", 80, 22, Fill(Oval(0, 0, 38, 10), "glow(#FFFFFF #FFC27AB0 45% #FF8A2B00)"));

        yield return Part("cure", Cure);
        yield return Part("cure_ice", Frozen(Cure));
        yield return Part("variety", Block(Purple) + Fill(Disc(0, -11, 21), "#FFFFFF", .2) +
            At(0, -12, Line("M-12 -13C-11 -28 14 -27 13 -11C12 -2 1 -1 1 7", "#FFFFFF", 9) + Fill(Disc(1, 20, 5.5), "#FFFFFF"), .68));
    }

    static string AddBall =>
        Fill(Disc(0, 0, 34), Gold.Dark) + Fill(Disc(0, -1, 32), "fade(#FFF0A3 #FFC933)") + Fill(Disc(0, -1, 25), "#241A55") + Fill(Disc(0, 1, 23), "#3A2E7C") +
        At(-4, 3, Icons.Ball(12, White)) + Line("M14 -19V-5M7 -12H21", Gold.Dark, 10) + Line("M14 -19V-5M7 -12H21", "#FFFFFF", 5.5);

    /// <summary>
    /// Fuse, spark and neck are painted before the body, whose disc hides the foot of the neck. The
    /// spark sits at 56 -60, next to the end of the fuse at 54 -62, so the two have to move
    /// together.
    /// </summary>
    static string Bomb(Tone tone) =>
        Line("M22 -44Q34 -72 54 -62", "#7A4A1E", 12) + Line("M22 -44Q34 -72 54 -62", Wood.Light, 6) +
        At(56, -60, Fill(Star(0, 0, 17, 8, 8, 2), Orange.Main) + Fill(Star(0, 0, 11, 5, 8, 2), "#FFF6C9")) +
        At(22, -42, Toy(Drawing.Block(36, 20, 6), Steel, 4, 4), turn: 26) +
        Toy(Disc(-2, 12, 56), tone, 4, 9) + Shine(-25, -14, 16, 10, -38, .6) + Fill(Disc(-43, 8, 4), "#FFFFFF", .5);

    static string LineBomb =>
        Block(Orange) + Fill(Disc(0, -3, 24), Orange.Dark, .6) + Toy(Disc(0, -4, 20), Night, 0, 4) + Shine(-8, -12, 5, 3, -35, .5);

    static string LineArrows => Fill(Soft(3, (-37, -3), (-26, -14), (-26, 8)) + Soft(3, (37, -3), (26, -14), (26, 8)), "#FFFFFF");

    /// <summary>
    /// Both flags may be set, which gives the cross. Each one adds a pair of nozzles and slits to
    /// shared paths, so one Toy and one Line paint them all. The round body comes afterwards and
    /// covers their inner ends at 24 and 26.
    /// </summary>
    static string Laser(bool across, bool upright)
    {
        string nozzles = (across ? Box(-38, -8, 14, 16, 4) + Box(24, -8, 14, 16, 4) : "") + (upright ? Box(-8, -38, 16, 14, 4) + Box(-8, 24, 16, 14, 4) : "");
        string slits = (across ? "M-37 0H-26M37 0H26" : "") + (upright ? "M0 -37V-26M0 37V26" : "");
        return Toy(nozzles, Steel, 2, 0) + Line(slits, "#FFB8C4", 4) + Toy(Disc(0, 0, 25), Silver, 3, 5) + Fill(Disc(0, -2, 17), Red.Dark) +
            Fill(Disc(0, -2, 14.5), "glow(#FFFFFF #FF9AA0 35% #F2475E)") + Shine(-6, -9, 4, 2.6);
    }

    static string Lightning =>
        Block(new Tone("#8C7BF5", "#4B3DB8", "#261C72")) + Fill(Disc(0, -3, 28), "glow(#FFF0A380 #FFC93300)") +
        Toy(Soft(3, (6, -32), (-21, 3), (-4, 3), (-9, 27), (20, -9), (3, -9)), Gold, 3, 0);

    /// <summary>
    /// The fill colours carry alpha, so what lies behind shows through. That works with Fill, but
    /// not with a tone for Toy, where Mix would drop the alpha.
    /// </summary>
    static string Bubble =>
        Fill(Disc(0, 0, 36), "glow(#F4FDFFD8 #CDF2FFC8 55% #8FDCFFE0 88% #FFFFFF)") + Line(Disc(0, 0, 35), "fade(#FFFFFF #7AD3FF)", 4) +
        Line("M-24 -8A26 26 0 0 1 -6 -25", "#FFFFFF", 6, .95) + Fill(Disc(-24, 4, 3.2), "#FFFFFF", .9) + Line("M10 26A28 28 0 0 0 25 11", "#FFC6E0", 5, .85);

    static string Cannon =>
        Toy(Soft(8, (-19, 14), (-16, -28), (16, -28), (19, 14)), Teal, 3, 0) + Fill(Box(-17.5, -9, 35, 7, 1), Teal.Dark, .55) +
        Toy(Box(-21, -40, 42, 15, 6), Gold, 3, 3) + Fill(Oval(0, -37, 13, 3), "#5E3B00", .7) +
        Toy(Disc(0, 12, 25), Teal, 3, 5) + Toy(Disc(0, 10, 9), Gold, 2, 0) + Shine(-10, -16, 3, 9, 4, .6);

    /// <summary>
    /// The stripes stick out on all sides and are clipped to the same box that Toy painted, so both
    /// boxes need the same numbers.
    /// </summary>
    static string Bar(double half) =>
        Toy(Box(-half, -9, 2 * half, 18, 9), Gold, 2, 0) + Inside(Box(-half, -9, 2 * half, 18, 9), Stripes(half)) +
        Fill(Box(-half + 5, -6.5, 2 * half - 10, 4, 2), "#FFFFFF", .55);

    static string Stripes(double half)
    {
        string stripes = "";
        // Starting 4 left of the bar lets the first slanted stripe cover its end. For half = 38, x
        // takes -42, -23, -4, 15 and 34: stripes 9 wide with gaps of 10. They run from y 10 to
        // -10, past the bar's 9, so that the clip makes the straight edges.
        for (double x = -half - 4; x < half; x += 19)
            stripes += $"M{x} 10l8 -20h9l-8 20z";
        return Fill(stripes, "#3A2E7C", .85);
    }

    static string Hub => Toy(Disc(0, 0, 10), Red, 2, 3) + Fill(Disc(-3, -4, 2.5), "#FFFFFF", .8);

    static string Portal(Tone tone, string hole) => Toy(Disc(0, 0, 35), tone, 3, 5) + Fill(Disc(0, -1, 27.5), tone.Dark) + Fill(Disc(0, 0, 26), hole);

    /// <summary>Arms that run into the middle, or out of it when it turns the other way.</summary>
    static string Whirl
    {
        // Three arms, 120 degrees apart, make the whirl look the same after each third of a turn.
        // They start at radius 25, inside the hole of 26 that Portal leaves, and are white, so one
        // picture goes with each tone.
        get
        {
            string arms = "";
            for (int i = 0; i < 3; i++)
                arms += At(0, 0, Fill(Spiral(25, 4.5), "#FFFFFF"), turn: i * 120);
            return arms;
        }
    }

    /// <summary>Half a turn inwards, thin at both ends.</summary>
    static string Spiral(double radius, double width)
    {
        // "there" collects the outer edge from rim to middle and "back" the inner edge from middle
        // to rim; together they run once around the arm.
        var (there, back) = ("", "");
        const int steps = 28;
        for (int i = 0; i <= steps; i++)
        {
            // The cast avoids whole-number division. The angle ends at 3.4 radians, about 195
            // degrees, and the radius at 14% of its start, 3.5 for 25. The sine is 0 at both ends;
            // the root moves the thickest place to share .25, so at i = 7 with width 4.5 the edges
            // lie 2.25 on either side of 19.625.
            double share = (double)i / steps, angle = share * 3.4, middle = radius * (1 - share * .86), half = width * Math.Sin(Math.PI * Math.Sqrt(share)) / 2;
            there += $"L{Math.Sin(angle) * (middle + half):0.##} {-Math.Cos(angle) * (middle + half):0.##}";
            // The new point goes in front, which reverses the inner edge. Appending it would make
            // the outline cross over itself.
            back = $"L{Math.Sin(angle) * (middle - half):0.##} {-Math.Cos(angle) * (middle - half):0.##}" + back;
        }
        // The first "L" is cut off and replaced by "M", as a path has to begin with a move.
        return "M" + there[1..] + back + "Z";
    }

    /// <summary>
    /// Fins and flames lie under the hull. The red nose and the shade on the right are plain boxes,
    /// clipped by a second copy of the hull path, so a change to the hull has to be made in both
    /// copies.
    /// </summary>
    public static string Rocket =>
        Toy(Soft(4, (-9, 18), (-19, 32), (-17, 8)) + Soft(4, (9, 18), (19, 32), (17, 8)), Red, 3, 0) +
        Fill("M-7 22Q0 44 7 22Z", Orange.Main) + Fill("M-4 22Q0 34 4 22Z", "#FFF0A3") +
        Toy("M0 -34C15 -22 16 4 11 22H-11C-16 4 -15 -22 0 -34Z", White with { Dark = "#5A6AA8" }, 3, 0) +
        Inside("M0 -34C15 -22 16 4 11 22H-11C-16 4 -15 -22 0 -34Z", Fill(Box(-20, -40, 40, 21), Red.Main) + Fill(Box(4, -40, 20, 70), Ink, .1)) +
        Toy(Disc(0, -5, 6), Blue, 2, 0) + Fill(Box(-6.5, -27, 3, 12, 1.5), "#FFFFFF", .7);

    static string Launcher
    {
        get
        {
            string sockets = "";
            // The sockets stand at x -50, -30 and so on up to 50, with gaps of 3 between them.
            // Their radius, 8.5, is that of the bright disc in missile_launcher_light, so keep the
            // two equal.
            for (int i = 0; i < 6; i++)
                sockets += Disc(-50 + i * 20, 53, 8.5);
            return Block(Steel, 2, 2) + Toy(Disc(0, -27, 37), new Tone("#5D6AA0", "#3A4474", "#20284D"), 3, 0) + Line(Disc(0, -27, 29), Red.Main, 5) +
                Fill(sockets, "#20284D");
        }
    }

    /// <summary>
    /// The shackle ends at y -6, and the lock body, painted later, starts at -8 and hides those
    /// ends.
    /// </summary>
    static string Shutter =>
        Toy(Drawing.Block(68, 68, 14), Silver, 3, 6) + Line("M-30 -14H30M-30 0H30M-30 14H30", Silver.Dark, 4, .45) +
        Fill(Disc(-26, -27, 3.4) + Disc(26, -27, 3.4) + Disc(-26, 22, 3.4) + Disc(26, 22, 3.4), Silver.Dark, .8) +
        Line("M-8 -6V-13A8 8 0 0 1 8 -13V-6", Silver.Dark, 8) + Toy(Box(-14, -8, 28, 22, 6), Gold, 3, 0) + Fill(Disc(0, 3, 4), "#8A4B00");

    static string Ghost
    {
        get
        {
            // The hem is a chain of T curves, each mirroring the control point before it: 27 25
            // becomes 17 39 about 22 32. Changing the first Q therefore reshapes all the waves.
            string sheet = "M-33 33V-6A33 31 0 0 1 33 -6V33Q27 25 22 32T11 32 0 32-11 32-22 32-33 33Z";
            return Toy(sheet, new Tone("#FFFFFF", "#D9D2FF", "#6E5FC7"), 3, 0) + Fill(Oval(-12, -10, 5.5, 7.5) + Oval(12, -10, 5.5, 7.5), Ink) +
                Fill(Disc(-10, -13, 2) + Disc(14, -13, 2), "#FFFFFF") + Fill(Oval(-22, 0, 5, 3) + Oval(22, 0, 5, 3), Pink.Main, .6) + Shine(-20, -24, 8, 4, -40);
        }
    }

    /// <summary>
    /// Just the two-part needle is turned; rim and marks stay still. The needle is drawn around 0 0
    /// and then moved to 0 -1, the middle of the four marks, so it stays centred at any angle.
    /// </summary>
    static string Compass(double turn) =>
        Toy(Disc(0, 0, 35), Gold, 3, 5) + Fill(Disc(0, -2, 28), "#1C3B7A") + Fill(Disc(0, -1, 26), "fade(#F5FAFF #D5E4FF)") +
        Fill(Disc(0, -22, 2) + Disc(0, 20, 2) + Disc(-21, -1, 2) + Disc(21, -1, 2), "#7E8FC4") +
        At(0, -1, Toy(Soft(3, (0, -27), (13, 2), (0, -4), (-13, 2)), Red, 2.5, 0) + Toy(Soft(3, (0, 22), (8, 3), (0, -2), (-8, 3)), Silver, 2, 0), turn: turn);

    static string Cure =>
        Block(new Tone("#FFFFFF", "#F1F4FF", "#A3AFD6")) +
        Toy(Soft(4, (-9, -29), (9, -29), (9, -12), (26, -12), (26, 6), (9, 6), (9, 23), (-9, 23), (-9, 6), (-26, 6), (-26, -12), (-9, -12)), Green, 2, 4);
}
