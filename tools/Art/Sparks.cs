/*
 * Yields the white effect pictures one by one, each made from a name, a size and a drawn body.
 * Nearly all paints are white, so that a tint can give the colour; the soft shadow and the ink
 * details on two shapes keep their own. Shapes are placed around the origin as the middle of the
 * picture. Two bodies are too repetitive for one line, so properties build them in loops.
 */
namespace BrickVolley.Art;

/// <summary>White shapes for effects and particles, tinted by whoever draws them.</summary>
static class Sparks
{
    public static IEnumerable<Picture> All()
    {
        yield return Spark("white", 8, 8, Fill(Block(8, 8), "#FFFFFF"));
        yield return Spark("dot", 32, 32, Fill(Disc(0, 0, 15), "#FFFFFF"));
        yield return Spark("glow", 256, 256, Fill(Disc(0, 0, 127), "glow(#FFFFFF #FFFFFFB0 22% #FFFFFF44 55% #FFFFFF00)"));
        // The disc is drawn round and then flattened: 127 times .37 is about 47, which just fits
        // the half height of 48.
        yield return Spark("soft_shadow", 256, 96, $"<g transform=\"scale(1 .37)\">{Fill(Disc(0, 0, 127), "glow(#1D1547A0 #1D154766 45% #1D154700)")}</g>");
        yield return Spark("ring", 128, 128, Line(Disc(0, 0, 56), "#FFFFFF", 9));
        // Clear up to 62 percent of the radius, brightest at 86 and clear again at the rim, which
        // leaves a soft ring without a hard edge.
        yield return Spark("shockwave", 256, 256, Fill(Disc(0, 0, 127), "glow(#FFFFFF00 #FFFFFF00 62% #FFFFFFE0 86% #FFFFFF00)"));
        yield return Spark("sparkle", 96, 96, Fill(Star(0, 0, 46, 8, 4, 2), "#FFFFFF") + Fill(Disc(0, 0, 30), "glow(#FFFFFFB0 #FFFFFF00)"));
        yield return Spark("star", 64, 64, Fill(Star(0, 2, 30, 16, 5, 5), "#FFFFFF"));
        yield return Spark("heart", 64, 60, Fill(Heart(0, 1, 28), "#FFFFFF"));
        yield return Spark("shard_block", 40, 40, Fill(Block(36, 36, 9), "#FFFFFF") + Fill(Box(-18, 8, 36, 10, 5), Ink, .18));
        yield return Spark("shard_triangle", 44, 40, Fill(Soft(6, (-20, 17), (0, -19), (20, 17)), "#FFFFFF"));
        yield return Spark("shard_splinter", 20, 56, Fill(Soft(3, (0, -27), (9, 8), (2, 27), (-9, 4)), "#FFFFFF"));
        yield return Spark("confetti", 28, 44, Fill("M-12 -18Q0 -26 12 -16L10 18Q-2 10 -12 20Z", "#FFFFFF"));
        yield return Spark("smoke", 128, 128, Fill(Disc(0, 0, 63), "glow(#FFFFFFC0 #FFFFFF90 45% #FFFFFF00)"));
        yield return Spark("drop", 36, 52, Fill("M0 -25C10 -8 16 0 16 9A16 16 0 0 1 -16 9C-16 0 -10 -8 0 -25Z", "#FFFFFF") + Fill(Oval(-6, 10, 3, 6), "#FFFFFF"));
        yield return Spark("leaf", 56, 36, Fill("M-27 8C-16 -22 14 -22 27 -8C16 18 -10 22 -27 8Z", "#FFFFFF") + Line("M-20 6Q0 -2 18 -6", Ink, 3, .2));
        yield return Spark("snowflake", 72, 72, Snowflake);
        // The paint runs from clear on the left to full white at 85 percent, so the head of the
        // streak is on the right.
        yield return Spark("streak", 256, 32, Fill(Oval(0, 0, 127, 15), "across(#FFFFFF00 #FFFFFF 85% #FFFFFF)", .9));
        yield return Spark("beam", 64, 40, Fill(Block(64, 40), "fade(#FFFFFF00 #FFFFFF60 25% #FFFFFF 42% #FFFFFF 58% #FFFFFF60 75% #FFFFFF00)"));
        yield return Spark("aim_dot", 24, 24, Fill(Disc(0, 0, 11), "#FFFFFF"));
        yield return Spark("rays", 640, 640, Rays);
        yield return Spark("flame", 56, 76, Fill("M0 -37C6 -20 26 -8 26 12C26 28 14 36 0 36S-26 28 -26 12C-26 0 -16 -4 -14 -16C-8 -12 -6 -6 -5 -2C2 -10 4 -22 0 -37Z", "#FFFFFF"));
    }

    static Picture Spark(string name, double width, double height, string body) => new("Art/Sparks/" + name, width, height, body);

    static string Snowflake
    {
        get
        {
            string arms = "";
            // One arm points straight up from the middle; turning it by 0, 60 and so on up to 300
            // degrees closes the star.
            for (int i = 0; i < 6; i++)
                arms += At(0, 0, Line("M0 0V-31M-9 -26L0 -17 9 -26", "#FFFFFF", 5), turn: i * 60);
            return arms;
        }
    }

    static string Rays
    {
        get
        {
            string wedges = "";
            for (int i = 0; i < 12; i++)
            {
                // Wedges stand 30 degrees apart and reach 7.5 to either side, so light and gap are
                // equally wide. Sine for x and minus cosine for y make angle 0 point up: the first
                // wedge has its corners near (-41.5, -315.3) and (41.5, -315.3).
                double angle = i * Math.PI / 6, half = Math.PI / 24;
                wedges += $"M0 0L{Math.Sin(angle - half) * 318} {-Math.Cos(angle - half) * 318}L{Math.Sin(angle + half) * 318} {-Math.Cos(angle + half) * 318}z";
            }
            // The paint belongs to the whole disc, so the rays fade out evenly.
            return Inside(wedges, Fill(Disc(0, 0, 318), "glow(#FFFFFFD0 #FFFFFF90 35% #FFFFFF00)"));
        }
    }
}
