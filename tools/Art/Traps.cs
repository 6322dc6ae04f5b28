/*
 * Draws the parts of a flooded trap: its back, rim and water, the pipe with its stream, the
 * castaway in three moods, the shark in two states, and a stone. The first three are measured from
 * the corner and carry a border, while the others are drawn around their middle. Shapes are joined
 * as strings in painting order, so whatever comes later covers what came before.
 */
using static BrickVolley.Art.Bricks;

namespace BrickVolley.Art;

/// <summary>The flooded pits of the old challenge, what opens them and who sits in them.</summary>
static class Traps
{
    static readonly Tone Wall = new("#C9D2E6", "#8C99B8", "#4A5677"), Shark = new("#B7D4F0", "#6C9CCB", "#2F5C8E"), Leaves = new("#A6EE7E", "#45B04A", "#1F7A38");

    public static IEnumerable<Picture> All()
    {
        // The rounding ends at 6 + 26 = 32, inside the border of 40, so the corners lie wholly
        // within it.
        yield return new Picture("Art/Bricks/trap_back", 120, 120, Fill(Box(6, 6, 108, 108, 26), "#20325F")) { Border = (40, 40, 40, 40), FromCorner = true };
        yield return new Picture("Art/Bricks/trap_front", 160, 160, Rim) { Border = (60, 60, 60, 60), FromCorner = true };
        // The wave has a period of 80 and starts and ends at height 14 with the same slope, so
        // copies set side by side join without a step. Fill and foam line must keep the same
        // curve.
        yield return new Picture("Art/Bricks/trap_water", 160, 80,
            Fill("M0 14Q20 0 40 14T80 14 120 14 160 14V80H0Z", "fade(#7AD3FF #2F9BF0 60% #1B78D0)", .82) +
                Line("M0 14Q20 0 40 14T80 14 120 14 160 14", "#FFFFFF", 5, .85)) { Border = (0, 30, 0, 10), FromCorner = true };
        yield return Piece("trap_pipe", 84, 92, Toy(Box(-38, -42, 76, 26, 8), Green, 3, 5) + Toy(Box(-28, -20, 56, 50, 6), Green, 3, 0) +
            Toy(Box(-34, 24, 68, 18, 7), Green, 3, 4) + Fill(Box(-20, -14, 9, 36, 4), "#FFFFFF", .5));
        yield return Piece("trap_pipe_water", 48, 80, Fill(Soft(6, (-18, -38), (18, -38), (22, 38), (-22, 38)), "across(#7AD3FF #E9FBFF 35% #7AD3FF 70% #2F9BF0)", .9));
        yield return Piece("castaway", 104, 116, Castaway("idle"));
        yield return Piece("castaway_win", 104, 116, Castaway("win"));
        yield return Piece("castaway_lose", 104, 116, Castaway("lose"));
        yield return Piece("shark", 172, 108, SharkBody(false));
        yield return Piece("shark_hit", 172, 108, SharkBody(true));

        yield return Part("tree_stone", Toy(Soft(10, (-32, 8), (-22, -26), (12, -34), (34, -10), (28, 26), (-12, 34)), Wall, 3, 7) +
            Fill(Soft(4, (-16, -10), (-8, -22), (8, -22), (-2, -10)), "#FFFFFF", .5));
    }

    /// <summary>
    /// Three strokes of falling width lie on each other. The middle one sits 1.5 higher than the
    /// dark one, which leaves 2 units of dark above each bar and 5 below, like a lip.
    /// </summary>
    static string Rim =>
        Line(Box(11, 11, 138, 138, 28), Wall.Dark, 20) + Line(Box(11, 9.5, 138, 138, 28), Wall.Main, 13) + Line(Box(9, 6.5, 142, 142, 30), Wall.Light, 4) +
        Fill(Disc(19, 19, 4) + Disc(141, 19, 4) + Disc(19, 141, 4) + Disc(141, 141, 4), Wall.Dark);

    /// <summary>
    /// The mood picks arms and face separately: only "win" raises the arms, and a mood other than
    /// "win" or "lose" gets the idle face. Each arm is stroked 15 wide in dark and then 9 in the
    /// main colour, which leaves an outline of 3. The brackets around the arms are needed, because
    /// + binds tighter than == and ?:.
    /// </summary>
    static string Castaway(string mood) =>
        Toy(Oval(0, 34, 46, 18), Red, 3, 5) + Inside(Oval(0, 34, 46, 18), Fill(Box(-32, 10, 16, 50) + Box(16, 10, 16, 50), "#FFFFFF", .9)) +
        Toy(Box(-22, 0, 44, 34, 14), Blue, 3, 0) +
        (mood == "win" ? Line("M-20 6L-38 -22M20 6L38 -22", Skin.Dark, 15) +
        Line("M-20 6L-38 -22M20 6L38 -22", Skin.Main, 9) : Line("M-22 10L-34 24M22 10L34 24", Skin.Dark, 15) +
        Line("M-22 10L-34 24M22 10L34 24", Skin.Main, 9)) +
        Toy(Disc(0, -22, 25), Skin, 3, 4) + Toy("M-27 -24C-30 -52 30 -52 27 -24C16 -36 -8 -36 -27 -24Z", Brown, 3, 0) +
        mood switch
        {
            "win" => Line("M-14 -17Q-9 -24 -4 -17M4 -17Q9 -24 14 -17", Ink, 3.5) + Fill("M-8 -10H8Q7 0 0 0T-8 -10Z", "#A22B4A"),
            "lose" => Line("M-13 -22L-6 -18-13 -14M13 -22L6 -18 13 -14", Ink, 3.5) + Line("M-6 -4Q0 -10 6 -4", Ink, 3.5),
            _ => Fill(Oval(-9, -18, 3.5, 5) + Oval(9, -18, 3.5, 5), Ink) + Fill(Oval(0, -6, 4, 4.5), "#A22B4A"),
        };

    /// <summary>
    /// Fins and tail come first so that the body hides their roots. The snout points left, at x
    /// -80. A hit changes the eye alone, to a cross, so both pictures can replace each other
    /// without a jump.
    /// </summary>
    static string SharkBody(bool hit) =>
        Toy(Soft(5, (-14, -16), (12, -50), (26, -14)), Shark, 3, 0) + Toy(Soft(5, (54, 0), (80, -32), (72, 2), (80, 34), (52, 12)), Shark, 3, 0) +
        Toy(Soft(5, (-4, 18), (22, 46), (20, 16)), Shark, 3, 0) +
        Toy("M-80 4C-60 -34 10 -32 62 2C20 34 -50 38 -80 4Z", Shark, 3, 0) + Fill("M-76 6C-50 12 0 16 56 4C20 32 -50 36 -76 6Z", "#FFFFFF", .9) +
        Fill("M-72 9Q-50 10 -38 4Q-42 20 -60 17Z", "#8A2140") + Fill(Soft(1, (-66, 9), (-59, 9), (-62, 15)) + Soft(1, (-56, 9), (-49, 8), (-52, 14)), "#FFFFFF") +
        (hit ? Line("M-46 -15L-34 -3M-34 -15L-46 -3", Ink, 5) : Fill(Disc(-40, -9, 5), Ink) + Fill(Disc(-41.5, -11, 1.8), "#FFFFFF") + Line("M-50 -18L-34 -15", Shark.Dark, 4)) +
        Line("M-14 -6Q-18 4 -14 12M-4 -6Q-8 4 -4 12", Shark.Dark, 3.5, .7);

}
