using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Bricks that drive or slide. Vehicles face left.</summary>
static class Vehicles
{
    static readonly string[] Directions = ["up", "right", "down", "left"];

    public static IEnumerable<Picture> All()
    {
        for (int length = 2; length <= 5; length++)
        {
            yield return Part($"truck_{length}x1", Truck(length), length);
            yield return Part($"traffic_light_{length}x1", TrafficLight(length, 1), length);
            yield return Part($"traffic_light_1x{length}", TrafficLight(1, length), 1, length);
        }
        yield return Part("train_head", Train, 2);
        yield return Part("train_cabin", Cabin);

        for (int i = 0; i < 4; i++)
        {
            yield return Piece($"traffic_{Directions[i]}_on", 52, 52, Lamp(Green) + Arrow(i * 90, "#FFFFFF"));
            yield return Piece($"traffic_{Directions[i]}_off", 52, 52, Lamp(Night) + Arrow(i * 90, "#8F86D6"));
            yield return Piece($"slide_{Directions[i]}", 44, 44, At(0, 0, Toy(Soft(4, (0, -17), (17, 2), (7, 2), (7, 16), (-7, 16), (-7, 2), (-17, 2)), Gold, 2.5, 0), turn: i * 90));
        }
        yield return Piece("traffic_red", 52, 52, Lamp(Red) + Fill(Drawing.Block(24, 8, 3), "#FFFFFF"));

        yield return Part("move_table", Toy(Box(-37, -36, 74, 18, 7), Wood, 2, 4) + Toy(Box(-31, -16, 62, 44, 8), Blue, 2, 5) +
            Toy(Disc(-18, 30, 7) + Disc(18, 30, 7), Steel, 2, 0) + Fill(Disc(-18, 30, 2.5) + Disc(18, 30, 2.5), "#FFFFFF"));
        for (int i = 0; i < 4; i++)
            yield return Part($"spiked_wall_{Directions[i]}", At(0, 0, Spikes, turn: i * 90) + Toy(Drawing.Block(52, 52, 11), Steel, 2, 5) +
                Fill(Drawing.Block(34, 32, 8), "#2B2263", .35));
        yield return Part("sulfuric_acid", Acid);
    }

    static string Wheel(double x, double r = 11) => Toy(Disc(x, 37 - r, r), Night, 2, 0) + Fill(Disc(x, 37 - r, r * .5), Silver.Main) +
        Fill(Disc(x, 37 - r, r * .2), Silver.Dark);

    static string Truck(int length)
    {
        double half = length * Cell / 2, load = half - 44;
        string wheels = Wheel(-half + 24) + Wheel(half - 24) + (length > 3 ? Wheel(half - 50) : "");
        string ribs = "";
        for (double x = -load + 22; x < half - 14; x += 20)
            ribs += $"M{x} -22V12";
        return Toy(Box(-half + 6, 12, 2 * half - 12, 12, 4), Steel, 2, 0) +
            Toy(Box(-half + 42, -33, 2 * half - 48, 50, 8), Orange, 3, 6) + Line(ribs, Orange.Dark, 3, .4) +
            Fill(Box(-half + 50, -28, 2 * half - 64, 7, 3.5), "#FFFFFF", .5) +
            Toy($"M{-half + 5} 18V-2L{-half + 14} -22Q{-half + 16} -26 {-half + 20} -26H{-half + 38}V18Z", Blue, 3, 5) +
            Fill($"M{-half + 11} -3L{-half + 18} -19H{-half + 32}V-3Z", "#DDF6FF") + Fill(Disc(-half + 8, 9, 3.5), Gold.Main) + wheels;
    }

    static string Train =>
        Toy(Box(-70, 8, 142, 14, 5), Steel, 2, 0) + Toy(Soft(4, (-76, 30), (-66, 10), (-58, 30)), Red, 2, 0) +
        Toy(Box(-51, -35, 15, 22, 4), Night, 2.5, 0) + Toy(Box(-55, -36, 23, 8, 4), Gold, 2, 0) + Toy(Box(-68, -16, 86, 32, 14), Red, 3, 6) +
        Toy(Box(-10, -26, 14, 12, 6), Gold, 2, 0) +
        Toy(Box(14, -30, 54, 46, 6), Blue, 3, 5) + Toy(Box(8, -36, 66, 10, 5), Gold, 2, 3) + Fill(Box(25, -20, 30, 18, 5), "#DDF6FF") +
        Fill(Disc(-62, 0, 5), "#FFF0A3") + Fill(Box(-56, -11, 60, 5, 2.5), "#FFFFFF", .55) +
        Wheel(-42, 11) + Wheel(-14, 11) + Wheel(44, 14);

    static string Cabin =>
        Toy(Box(-39, 8, 78, 8, 3), Steel, 1, 0) + Toy(Soft(6, (-34, -22), (34, -22), (30, 18), (-30, 18)), Green, 3, 6) +
        Fill(Box(-26, -17, 52, 6, 3), "#FFFFFF", .5) +
        Inside(Box(-40, -40, 80, 20), Toy(Disc(-16, -20, 10) + Disc(2, -24, 12) + Disc(19, -20, 9), Gold, 2.5, 0)) + Wheel(-18, 10) + Wheel(18, 10);

    static string TrafficLight(double columns, double rows) =>
        Block(new Tone("#8A96C9", "#4F5A91", "#262E58"), columns, rows) + Line(Drawing.Block(columns * Cell - 22, rows * Cell - 26, 10), Gold.Main, 4);

    static string Lamp(Tone tone) => Fill(Disc(0, 0, 25), Ink) + Fill(Disc(0, 0, 21.5), tone.Dark) + Fill(Disc(0, -1, 20), Lit(tone)) +
        Shine(-7, -12, 6, 3, -30, .5);

    static string Arrow(double turn, string paint) => At(0, 0, Fill(Soft(3, (0, -14), (13, 0), (5, 0), (5, 13), (-5, 13), (-5, 0), (-13, 0)), paint), turn: turn);

    static string Spikes => Toy(Soft(2, (-25, -20), (-17, -37), (-9, -20)) + Soft(2, (-8, -20), (0, -37), (8, -20)) +
        Soft(2, (9, -20), (17, -37), (25, -20)), Silver, 2, 0);

    static string Acid
    {
        get
        {
            string pool = "M-37 -12Q-28 -22 -18 -14T0 -14 18 -14 37 -12V30Q37 37 30 37H-30Q-37 37 -37 30Z";
            return Toy(pool, Lime, 2, 0) + Inside(pool, Fill(Disc(-20, 6, 7) + Disc(14, 16, 9) + Disc(2, -2, 4.5) + Disc(-8, 26, 5), "#F4FFB8", .8)) +
                Toy(Disc(-14, -26, 5.5) + Disc(16, -29, 4), Lime, 1.5, 0);
        }
    }
}
