/*
 * Builds the landscapes of the home screen and the loose things that go with them. For each mood
 * of the journey All yields eight pictures, a sky, three ridges and four things, and afterwards
 * the pieces that belong to no single scene. Hills, Stars and Beams compute their scattered
 * details from the loop counter alone, without a random source, so each run gives the same
 * picture.
 */
namespace BrickVolley.Art;

/// <summary>
/// The home screen's landscapes in parts, so that each can move by itself: sky, light, hills one behind the other,
/// and the things that stand on them with their feet at the middle of the lower edge.
/// </summary>
static class HomeScenes
{
    const double Width = 1080;

    public static IEnumerable<Picture> All()
    {
        // File names count from 1, so the first mood makes scene1_sky up to scene1_thing4. A new
        // mood adds a whole set of eight.
        for (int i = 0; i < Mood.Journey.Length; i++)
        {
            var mood = Mood.Journey[i];
            string scene = $"Art/Scenes/scene{i + 1}_";
            yield return Scenery.Wide(scene + "sky", 64, 1920, Fill(Box(0, 0, 64, 1920), $"fade({mood.SkyTop} {mood.SkyBottom} 52% {mood.SkyBottom})"));
            yield return Scenery.Wide(scene + "far", Width, 560, Hills(110, 90, 1, 560, mood.Far, 3));
            yield return Scenery.Wide(scene + "middle", Width, 620, Hills(110, 84, 2, 620, mood.Middle, 5));
            yield return Scenery.Wide(scene + "near", Width, 760, Hills(90, 60, 1, 760, mood.Near, 8));
            // Each mood needs at least four things. Sails are cut out of a thing by matching their
            // exact text, because they are yielded below as a picture of their own; if the place
            // or turn here differs from the one in the mood, nothing matches and the sails stay
            // in.
            for (int thing = 0; thing < 4; thing++)
                yield return Scenery.Wide($"{scene}thing{thing + 1}", 260, 240,
                    At(130, 222, mood.Things[thing].Replace(At(0, -128, Motifs.Sails(), turn: 20), "")));
        }
        yield return Scenery.Wide("Art/Road/boat", 180, 160, At(86, 154, Motifs.Boat()));
        yield return new Picture("Art/Scenes/sails", 176, 176, Motifs.Sails());
        yield return new Picture("Art/Scenes/cloud", 190, 108, At(0, 51, Motifs.Cloud()));
        // The glow's radius of 238 stays 2 units inside the half width of 240, so its rim is not
        // cut off.
        yield return new Picture("Art/Scenes/sun", 480, 480, Fill(Disc(0, 0, 238), "glow(#FFFFFFC8 #FFFFFF60 40% #FFFFFF00)") + Fill(Disc(0, 0, 72), "fade(#FFFCE0 #FFE27A)"));
        yield return new Picture("Art/Scenes/moon_by_day", 120, 120, Fill("M12 -52A54 54 0 1 0 52 14A44 44 0 1 1 12 -52Z", "fade(#FFFFFF #E4F0FF)"));
        yield return new Picture("Art/Scenes/moon", 300, 300, Fill(Disc(0, 0, 148), "glow(#FFFFFF80 #FFFFFF00)") + Fill(Disc(0, 0, 62), "fade(#FFFDF0 #E6DCFF)") +
            Fill(Disc(-16, -12, 11) + Disc(20, 16, 14) + Disc(22, -24, 7), "#C9BBEA"));
        yield return Scenery.Wide("Art/Scenes/stars", 1080, 900, Stars());
        yield return Scenery.Wide("Art/Scenes/beams", 1080, 1300, Beams());
        // The strips fill the full height of 16, so pieces set end to end make an unbroken way.
        yield return new Picture("Art/Scenes/way", 96, 16, Fill(Box(-44, -8, 88, 16), "#B9834A", .35) + Fill(Box(-40, -8, 80, 16), "#C99A5B") +
            Fill(Box(-32, -8, 64, 16), "#FFE9BE") + Fill(Box(-18, -8, 36, 16), "#FFF4DA"));
        foreach (var (name, tone) in (IEnumerable<(string, Tone)>)[("current", Yellow), ("next", Blue), ("done", Green), ("hard", Purple)])
            yield return new Picture("Art/Scenes/level_" + name, 140, 136, Fill(Oval(0, 14, 66, 52), Ink, .25) + Fill(Oval(0, 8, 66, 54), tone.Dark) +
                Fill(Oval(0, -8, 66, 54), "#FFFFFF") + Fill(Oval(0, -8, 58, 46), Lit(tone)) + Fill(Oval(0, -36, 34, 10), "#FFFFFF", .4));
    }

    /// <summary>A ridge with soft patches of light and tufts on it.</summary>
    static string Hills(double ridge, double swell, int kind, double height, Tone tone, int tufts)
    {
        // Multiplying the counter by a fraction and keeping the part after the point spreads the
        // patches without visible rows: across 1080 the first lands at 667 and the second at 255.
        string hill = Scenery.Hill(Width, ridge, swell, kind, height), detail = "";
        for (int i = 1; i <= 7; i++)
            detail += Fill(Oval(i * 0.618034 % 1 * Width, ridge + swell + i * 0.7548777 % 1 * (height - ridge) * .8, 130 + i * 31 % 90, 26 + i * 17 % 22), "#FFFFFF", .07);
        for (int i = 1; i <= tufts * 3; i++)
        {
            // The remainder runs from 0 to 6, so sizes go from .7 to 1.3; the first tuft gets 13 %
            // 7 = 6 and thus 1.3.
            double size = .7 + i * 13 % 7 * .1;
            detail += At(i * 0.7548777 % 1 * Width, ridge + swell * 1.2 + i * 0.618034 % 1 * (height - ridge) * .7,
                Line("M-11 0Q-9 -12 -14 -18M0 0Q0 -16 1 -24M11 0Q9 -12 15 -17", tone.Dark, 5, .32), size);
        }
        // Patches and tufts may reach over the ridge, so they are clipped to the hill's own
        // outline.
        return Scenery.Ground(hill, tone) + Inside(hill, detail);
    }

    static string Stars()
    {
        string stars = "";
        // Three radii (2, 3.5 and 5) and four opacities (.35 to .8) take turns, so size and
        // brightness repeat together only after twelve stars.
        for (int i = 1; i <= 60; i++)
            stars += Fill(Disc(i * 0.618034 % 1 * 1080, i * 0.7548777 % 1 * 890, 2 + i % 3 * 1.5), "#FFFFFF", .35 + i % 4 * .15);
        return stars;
    }

    static string Beams()
    {
        string beams = "";
        // The beams start 190 apart and end 205 apart, so they spread on the way down. The first
        // runs from 90 to 187 at the top and from 10 to 140 at the bottom.
        for (int i = 0; i < 5; i++)
            beams += Fill($"M{90 + i * 190} 0h97L{140 + i * 205} 1300h-130z", "fade(#FFFFFF40 #FFFFFF00)");
        return beams;
    }
}
