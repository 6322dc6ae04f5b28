/*
 * Draws white button signs, each over a faint copy of itself moved 4 down as a shadow. All lists
 * them and picks one of two builders: Solid for filled shapes, Drawn for thick lines with an
 * optional filled part. Box, Disc, Oval and Soft give path data here, which is why they can be
 * joined with each other and with handwritten commands. Shapes lie around 0 -1 rather than 0 0,
 * which leaves room for the shadow.
 */
namespace BrickVolley.Art;

/// <summary>White signs for buttons.</summary>
static class Signs
{
    public static IEnumerable<Picture> All()
    {
        // The bars reach from -29 to 27 and their shadow to 31, inside the 34 that a height of 68
        // gives each way.
        yield return Solid("pause", 64, 68, Box(-25, -29, 19, 56, 9) + Box(6, -29, 19, 56, 9));
        yield return Solid("play", 68, 72, Soft(10, (-22, -31), (30, -1), (-22, 29)));
        yield return Solid("fast", 84, 68, Soft(8, (-36, -26), (2, -1), (-36, 24)) + Soft(8, (-2, -26), (36, -1), (-2, 24)));
        yield return Solid("plus", 64, 68, Box(-8, -28, 16, 54, 8) + Box(-27, -9, 54, 16, 8));
        yield return Solid("minus", 64, 30, Box(-27, -9, 54, 16, 8));
        yield return Drawn("check", 72, 60, "M-26 -2L-8 16 26 -18", 15);
        yield return Drawn("cross", 64, 68, "M-20 -22L20 18M20 -22L-20 18", 16);
        yield return Drawn("arrow_left", 52, 76, "M13 -27L-13 -1 13 25", 15);
        yield return Drawn("arrow_right", 52, 76, "M-13 -27L13 -1-13 25", 15);
        yield return Drawn("arrow_up", 76, 52, "M-26 11L0 -15 26 11", 15);
        yield return Drawn("arrow_down", 76, 52, "M-26 -14L0 12 26 -14", 15);
        // The arc takes the long way round, anticlockwise, and leaves its gap at the right, where
        // the arrowhead sits on its start.
        yield return Drawn("retry", 76, 78, "M22 -16A27 27 0 1 0 27 4", 12, Soft(4, (30, -34), (31, -6), (5, -12)));
        yield return Drawn("undo", 78, 66, "M-18 -14H6A18 18 0 0 1 6 22H-14", 12, Soft(4, (-35, -14), (-12, -33), (-12, 5)));
        yield return Drawn("menu", 68, 62, "M-24 -20H24M-24 -1H24M-24 18H24", 12);
        // The outline walks around the door, from 7 29 up to 12 and back down at -7, so no
        // separate hole is needed.
        yield return Drawn("home", 76, 74, "M-29 -1L0 -26 29 -1", 12, Soft(7, (-21, 0), (0, -18), (21, 0), (21, 29), (7, 29), (7, 12), (-7, 12), (-7, 29), (-21, 29)));
        yield return Drawn("info", 30, 74, "M0 -6V24", 15, Disc(0, -26, 8.5));
        yield return Drawn("question", 56, 86, "M-17 -17C-17 -36 17 -36 17 -15C17 0 0 -2 0 12", 13, Disc(0, 28, 8));
        yield return Drawn("exit", 80, 74, "M4 -26H-20Q-28 -26 -28 -18V16Q-28 24 -20 24H4M-6 -1H24", 11, Soft(3, (20, -17), (36, -1), (20, 15)));
        yield return Drawn("pencil", 70, 72, "M-18 14L14 -18", 22, Soft(2, (-30, 27), (-26, 6), (-10, 22)));
        // Both sound signs have the same size and speaker, so the speaker stays in place when one
        // replaces the other.
        yield return Drawn("sound_on", 84, 74, "M12 -14A19 19 0 0 1 12 12M20 -25A33 33 0 0 1 20 23", 9, Speaker);
        yield return Drawn("sound_off", 84, 74, "M14 -11L34 9M34 -11L14 9", 10, Speaker);
        yield return Drawn("music_on", 72, 78, Stems, 9, Notes);
        // The stroke can simply be appended, because it starts with its own M.
        yield return Drawn("music_off", 76, 78, Stems + "M-30 -30L30 30", 9, Notes);
        yield return Drawn("globe", 76, 78, Disc(0, -1, 28) + "M-28 -1H28M0 -29C-18 -14 -18 12 0 27C18 12 18 -14 0 -29", 8);
        yield return Drawn("mail", 84, 64, "M-28 -14L0 6 28 -14" + Box(-32, -23, 64, 44, 9), 9);
        yield return Drawn("person", 72, 76, "M-22 26C-22 6 22 6 22 26Z", 12, Disc(0, -16, 15));
        yield return Drawn("eye", 84, 60, "M-33 -1C-16 -26 16 -26 33 -1C16 24 -16 24 -33 -1Z", 9, Disc(0, -1, 10));
    }

    static string Speaker => Soft(5, (-36, -13), (-22, -13), (-4, -29), (-4, 27), (-22, 11), (-36, 11));
    static string Stems => "M-11 18V-24L23 -30V12";
    static string Notes => Oval(-19, 19, 11, 9) + Oval(15, 13, 11, 9) + "M-15 -27L27 -34V-20L-15 -13z";

    /// <summary>
    /// The shadow is moved by writing a transform into the markup that Fill returns. This relies on
    /// that markup containing "&lt;path" and on the path having no transform yet.
    /// </summary>
    static Picture Solid(string name, double width, double height, string path) =>
        new("Art/Ui/sign_" + name, width, height, Fill(path, Ink, .3).Replace("<path", "<path transform=\"translate(0 4)\"") +
        Fill(path, "fade(#FFFFFF #FFFFFF 60% #E2E9FF)"));

    /// <summary>
    /// line is only stroked, solid is filled too. Both are path data, and an empty solid adds no
    /// element.
    /// </summary>
    static Picture Drawn(string name, double width, double height, string line, double thickness, string solid = "")
    {
        // The stroke of 3 rounds the corners of the solid part and makes it 1.5 larger all round;
        // allow for that when choosing points.
        string Both(string paint) => Line(line, paint, thickness) +
            (solid == "" ? "" : $"<path d=\"{solid}\" fill=\"{paint}\" stroke=\"{paint}\" stroke-width=\"3\" stroke-linejoin=\"round\"/>");
        // The opacity belongs to the group, so the shadow isn't darker where line and solid
        // overlap.
        return new("Art/Ui/sign_" + name, width, height, Group(.3, At(0, 4, Both(Ink))) + Both("#FFFFFF"));
    }
}
