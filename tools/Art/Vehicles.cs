/*
 * Draws moving bricks and their signals: trucks and traffic lights for lengths 2 to 5, lamps,
 * slide marks and spiked walls for four directions, and a train with its extras. A direction is an
 * index from 0 to 3, clockwise from up, and the names, the turns and the switches rely on that
 * order. Truck reserves the room for the cab and hands the rest to Load. Wheels, table legs and
 * wedges end at height 37, so that they share one ground line.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>Bricks that drive, slide or step, and show beforehand which way. Vehicles face left.</summary>
static class Vehicles
{
    /// <summary>
    /// The index times 90 is the clockwise turn from up, so reordering the names would put them on
    /// the wrong pictures.
    /// </summary>
    static readonly string[] Directions = ["up", "right", "down", "left"];
    static readonly Tone Case = new("#FFEB8A", "#FFC223", "#B86A00"), Iron = new("#A79FE0", "#51488C", "#1B1440"), Bone = new("#FFFFFF", "#E3E8FA", "#5C6699");

    public static IEnumerable<Picture> All()
    {
        // Truck and Load treat 5 as the default case, so a greater length here would repeat the
        // purple truck with the present.
        for (int length = 2; length <= 5; length++)
        {
            yield return Part($"truck_{length}x1", Truck(length), length);
            yield return Part($"traffic_light_{length}x1", Signals(length, 1), length);
            yield return Part($"traffic_light_1x{length}", Signals(1, length), 1, length);
        }
        for (int i = 0; i < 4; i++)
        {
            yield return Piece($"traffic_{Directions[i]}_off", 60, 60, Lamp(Night) + Arrow(i * 90, "#FFC933", 5.5));
            // The dark arrow is 13 wide and the white one 8, which leaves an edge of 2.5 around
            // the lit arrow.
            yield return Piece($"traffic_{Directions[i]}_on", 60, 60, Lamp(Green) + Arrow(i * 90, Green.Dark, 13) + Arrow(i * 90, "#FFFFFF", 8));
            yield return Piece($"slide_{Directions[i]}", 56, 30, Chevrons(i));
            yield return Part($"spiked_wall_{Directions[i]}", SpikedWall(i, true));
            yield return Part($"spiked_wall_{Directions[i]}_back", SpikedWall(i, false));
        }
        yield return Piece("traffic_count", 60, 60, Lamp(Night));
        // The class name is needed: Bricks, imported above, has a Block of its own, which takes a
        // tone and cells.
        yield return Piece("traffic_red", 60, 60, Lamp(Red) + Fill(Drawing.Block(28, 10, 4), "#FFFFFF"));

        // The legs start at 26 and are 11 high, which brings them to the ground line at 37.
        yield return Part("move_table", Table);
        yield return Part("train_head", Train, 2);
        yield return Part("train_cabin", Cabin(Green));
        // The same cabin in grey, shrunk a little and tilted by 7 degrees, with wooden wedges
        // added outside the tilt so that they stay flat on the ground.
        yield return Part("train_cabin_loose", At(1, 0, Cabin(Grey), .94, 7) + Toy(Soft(2, (-38, 37), (-27, 24), (-22, 37)), Wood, 1.5, 0) + Toy(Soft(2, (38, 37), (33, 26), (24, 37)), Wood, 1.5, 0));
        yield return Piece("train_coupling", 30, 18, Toy(Box(-12, -4, 24, 8, 4), Steel, 2, 0) + Toy(Disc(-6, 0, 4.5) + Disc(6, 0, 4.5), Gold, 1.5, 0));
        yield return Piece("train_smoke", 44, 40, Toy(Disc(-9, 5, 10) + Disc(8, 6, 11) + Disc(0, -5, 11), new Tone("#FFFFFF", "#EEF1FF", "#A9B4DE"), 2, 4));
    }

    // ---- Traffic lights: a lamp belongs into the middle of every cell.

    static string Signals(int columns, int rows)
    {
        // The whole size is needed to move the cells around the middle: with two columns the
        // socket centres fall at minus and plus half a cell. They also sit 2 higher than the
        // cell's middle.
        double w = columns * Cell, h = rows * Cell;
        string sockets = "";
        for (int column = 0; column < columns; column++)
            for (int row = 0; row < rows; row++)
                sockets += Disc((column + .5) * Cell - w / 2, (row + .5) * Cell - h / 2 - 2, 29);
        // The sockets are painted twice, the second time with ink at .55, so the case colour still
        // shows through. Their radius of 29 leaves a rim of 1 around a lamp of 28.
        return Bricks.Block(Case, columns, rows) + Fill(sockets, Case.Dark) + Fill(sockets, "#2A1F4F", .55);
    }

    /// <summary>
    /// The last shape is a hood: an arc cuts its lower side, so it covers a crescent at the top,
    /// and clipping to the disc removes its square corners.
    /// </summary>
    static string Lamp(Tone tone) =>
        Fill(Disc(0, 0, 28), Ink) + Fill(Disc(0, 1, 24), tone.Dark) + Fill(Disc(0, 0, 23), Lit(tone)) +
        Inside(Disc(0, 0, 28), Fill("M-30 -30H30V-6A31 24 0 0 0 -30 -6Z", Ink));

    static string Arrow(double turn, string paint, double width) => At(0, 2, Line("M0 13V-11M-11 -1L0 -12 11 -1", paint, width), turn: turn, scale: .95);

    // ---- Trucks: the driver sits in front, the load leaves room for the number at its middle.

    static string Truck(int length)
    {
        // The cab ends at 41 from the left edge, and the load starts at 45. Load and brick do not
        // share a middle: (-half + 45 + half - 5) / 2 is 20 at any length.
        double half = length * Cell / 2, left = -half + 45, right = half - 5, middle = (left + right) / 2;
        // Lengths 2 and 3 have two wheels, 4 gets a second one at the rear and 5 another behind
        // the cab. The rear pair is 25 apart at radius 11, so 3 units stay free between them.
        string wheels = Wheel(-half + 22) + Wheel(half - 22) + (length > 3 ? Wheel(half - 47) : "") + (length > 4 ? Wheel(-half + 66) : "");
        string cab = $"M{-half + 5} 21V0Q{-half + 6} -8 {-half + 10} -14L{-half + 14} -24Q{-half + 17} -31 {-half + 24} -31H{-half + 41}V21Z";
        string window = Soft(4, (-half + 10, 0), (-half + 18, -25), (-half + 38, -25), (-half + 38, 0));
        Tone paint = length switch { 2 => Red, 3 => Green, 4 => Blue, _ => Purple };
        // The driver is clipped to the window and the window's frame is stroked afterwards, so it
        // covers the cut edge. Wheels come last, in front of chassis and load.
        return Toy(Box(-half + 8, 15, 2 * half - 16, 11, 4), Steel, 2, 0) +
            Load(length, left, right, middle) +
            Toy(cab, paint, 3, 5) + Fill(window, "#CDEFFF") + Inside(window, At(-half + 27, -8, Creatures.Hamster, .56)) + Line(window, paint.Dark, 2.5) +
            Toy(Disc(-half + 9, 10, 4.5), Gold, 1.5, 0) + Fill(Box(-half + 18, 6, 18, 4, 2), "#FFFFFF", .55) + wheels;
    }

    static string Load(int length, double left, double right, double middle)
    {
        double w = right - left;
        // Both have the same bounds; a rounding of 24 on a height of 50 makes the ends of the tank
        // almost half circles.
        string box = Box(left, -33, w, 50, 9), tank = Box(left, -33, w, 50, 24);
        string Stripes(string paint, double step, double width, double opacity)
        {
            string lines = "";
            // The lines lean 26 to the right as they rise, so they start before the left edge and
            // run past the right one to leave no bare corner. The caller has to clip them.
            for (double x = left - 20; x < right + 20; x += step)
                lines += $"M{x} 24L{x + 26} -40";
            return Line(lines, paint, width, opacity);
        }
        switch (length)
        {
            case 2:
                // An ice cream van with its awning.
                string awning = "";
                // Strips start as long as there is width left, so the last may stick out: a width
                // of 110 gives nine strips ending at 117. Clipping to the box cuts it off.
                for (int i = 0; i * 13 < w; i++)
                    awning += Fill(Box(left + i * 13, -36, 13, 15) + Disc(left + i * 13 + 6.5, -21, 6.5), i % 2 == 0 ? Pink.Main : "#FFFFFF");
                return Toy(box, Cream, 3, 6) + Inside(box, awning);
            case 3:
                // Oranges from the farm.
                string heap = "";
                // An orange of radius 13 starts 4 from the left, and the condition keeps more than
                // 4 free on the right. At a step of 21 neighbours overlap by 5. A width of 190
                // gives eight, the last ending at 177.
                for (int i = 0; i * 21 + 34 < w; i++)
                    heap += At(left + 17 + i * 21, -19, Toy(Disc(0, 0, 13), Orange, 2, 0) + Fill(Oval(4, -10, 5, 3), Green.Main) + Shine(-4, -5, 4, 2.5));
                // The crate begins at -14 and is painted after the heap, so it hides the bottoms
                // of the oranges, which reach down to -6.
                return heap + Toy(Box(left, -14, w, 31, 5), Wood, 3, 5) + Line($"M{left + 6} 1H{right - 6}", Wood.Dark, 3, .35) +
                    Line($"M{left + 10} -9V11M{right - 10} -9V11", Wood.Dark, 5, .5);
            case 4:
                // A milk tanker.
                return Toy(tank, White, 3, 7) + Inside(tank, Fill(Oval(left + 22, -28, 20, 11) + Oval(right - 30, 8, 22, 10) + Oval(right - 16, -26, 11, 9) + Oval(left + 40, 16, 15, 8), "#6A6FA8")) +
                    Toy(Box(middle - 16, -37, 32, 8, 4), Blue, 1.5, 0) + Fill(Box(left + 18, -24, w - 44, 5, 2.5), "#FFFFFF", .8);
            default:
                // A very long present.
                return Toy(box, Pink, 3, 6) + Inside(box, Stripes("#FFFFFF", 30, 9, .35)) +
                    Toy(Box(left + 38, -33, 15, 50) + Box(right - 53, -33, 15, 50), Gold, 0, 0) + Bow(left + 45.5) + Bow(right - 45.5);
        }
    }

    static string Bow(double x) => At(x, -23, Toy("M0 0C-6 -14 -22 -13 -19 -1Q-16 7 0 0C6 -14 22 -13 19 -1Q16 7 0 0Z", Gold, 2, 0) + Toy(Disc(0, 0, 4.5), Gold, 2, 0));

    /// <summary>
    /// The centre follows from the radius, so wheels of any size touch the ground at 37: radius 11
    /// has its centre at 26, radius 14 at 23.
    /// </summary>
    static string Wheel(double x, double r = 11) => Toy(Disc(x, 37 - r, r), Night, 2, 0) + Fill(Disc(x, 37 - r, r * .5), Silver.Main) +
        Fill(Disc(x, 37 - r, r * .2), Silver.Dark);

    static string Train =>
        Toy(Box(-70, 8, 142, 14, 5), Steel, 2, 0) + Toy(Soft(4, (-76, 30), (-66, 10), (-58, 30)), Red, 2, 0) +
        Toy(Box(-51, -35, 15, 22, 4), Night, 2.5, 0) + Toy(Box(-55, -36, 23, 8, 4), Gold, 2, 0) + Toy(Box(-68, -16, 86, 32, 14), Red, 3, 6) +
        Toy(Box(-10, -26, 14, 12, 6), Gold, 2, 0) +
        Toy(Box(14, -30, 54, 46, 6), Blue, 3, 5) + Toy(Box(8, -36, 66, 10, 5), Gold, 2, 3) + Fill(Box(25, -20, 30, 18, 5), "#DDF6FF") +
        Fill(Disc(-62, 0, 5), "#FFF0A3") + Fill(Box(-56, -11, 60, 5, 2.5), "#FFFFFF", .55) +
        Wheel(-42, 11) + Wheel(-14, 11) + Wheel(44, 14);

    /// <summary>
    /// The gold load is clipped at height -20, just below the cabin's upper edge at -22, so it
    /// seems to rise out of the cabin.
    /// </summary>
    static string Cabin(Tone paint) =>
        Toy(Box(-39, 8, 78, 8, 3), Steel, 1, 0) + Toy(Soft(6, (-34, -22), (34, -22), (30, 18), (-30, 18)), paint, 3, 6) +
        Fill(Box(-26, -17, 52, 6, 3), "#FFFFFF", .5) +
        Inside(Box(-40, -40, 80, 20), Toy(Disc(-16, -20, 10) + Disc(2, -24, 12) + Disc(19, -20, 9), Gold, 2.5, 0)) + Wheel(-18, 10) + Wheel(18, 10);

    // ---- The table that carries the rabbit, and the walls that chase it.

    static string Table =>
        Toy(Box(-27, 26, 13, 11, 4) + Box(14, 26, 13, 11, 4), Steel, 1.5, 0) + Toy(Box(-33, -24, 66, 54, 8), Teal, 3, 5) + Fill(Box(-29, -23, 58, 27, 7), "#123B4F") +
        Toy(Box(-37, -37, 74, 13, 6), Wood, 2, 4) + Fill(Box(-30, -34.5, 44, 3, 1.5), "#FFFFFF", .55);

    /// <summary>Three chevrons: beside each other, whatever their direction.</summary>
    static string Chevrons(int direction)
    {
        string one = direction switch { 0 => "M-6 4L0 -4 6 4", 1 => "M-4 -8L4 0-4 8", 2 => "M-6 -4L0 4 6 -4", _ => "M4 -8L-4 0 4 8" };
        string all = "";
        // The offset is sideways for all directions. Chevrons that point up or down are wider and
        // stand 18 apart, the others 15. For right and left the rearmost one is darker: the
        // leftmost for right, the rightmost for left.
        for (int i = -1; i <= 1; i++)
            all += At(i * (direction % 2 == 0 ? 18 : 15), 0, Line(one, Gold.Dark, 9.5) + Line(one, direction % 2 == 1 && i == (direction == 1 ? -1 : 1) ? Gold.Main : "#FFF0A3", 5.5));
        return all;
    }

    /// <param name="forward">Awake, it steps where its spikes point; drawn back, it steps the other way.</param>
    static string SpikedWall(int direction, bool forward)
    {
        var (dx, dy) = direction switch { 0 => (0, -1), 1 => (1, 0), 2 => (0, 1), _ => (-1, 0) };
        // The body moves 9 away from the spikes. For up its top edge is at -17, so the spike bases
        // at -14 are hidden, and 21 units show when awake but only 12 when drawn back.
        double tip = forward ? -38 : -29, x = -9 * dx, y = -9 * dy;
        string spikes = "";
        foreach (double at in (ReadOnlySpan<double>)[-18, 0, 18])
            spikes += Soft(2, (at - 10, -14), (at, tip), (at + 10, -14));
        // The eyes look where the wall will step, so the sign turns around when drawn back: a wall
        // with spikes to the right then looks left.
        int look = forward ? 1 : -1;
        double ex = x + dx * look * 2, ey = y - 11, px = dx * look * 3.5, py = dy * look * 3;
        string sockets = Disc(ex - 11, ey, 8) + Disc(ex + 11, ey, 8);
        string eyes = Fill(sockets, forward ? "#FFE06A" : "#C9C3EA") + Fill(Disc(ex - 11 + px, ey + py, 3.6) + Disc(ex + 11 + px, ey + py, 3.6), Ink);
        // Awake, slanted brows fall towards the middle; drawn back, a lid covers the upper half of
        // each socket.
        string lids = forward
            ? Line($"M{ex - 20} {ey - 9}L{ex - 3} {ey - 3}M{ex + 20} {ey - 9}L{ex + 3} {ey - 3}", Iron.Dark, 6)
            : Inside(sockets, Fill(Box(ex - 20, ey - 9, 40, 9), Iron.Light)) + Line($"M{ex - 19} {ey}H{ex - 3}M{ex + 3} {ey}H{ex + 19}", Iron.Dark, 3);
        // Only the spikes are turned, so the face stays upright in all directions. The red tips
        // start at -29, where the spike is still 7.5 wide, so their 6 units fit inside it.
        return At(0, 0, Toy(spikes, forward ? Bone : Grey, 2.5, 0) + (forward ? Fill(Soft(1, (-21, -29), (-18, tip), (-15, -29)) + Soft(1, (-3, -29), (0, tip), (3, -29)) + Soft(1, (15, -29), (18, tip), (21, -29)), Red.Main) : ""), turn: direction * 90) +
            Toy(Box(x - 26, y - 26, 52, 52, 10), Iron, 3, 5) + eyes + lids;
    }
}
