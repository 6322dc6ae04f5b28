/*
 * Builds the pictures of a car race as SVG strings: two landscapes with a balloon, the road, its
 * finish line, a strip of light, grass, a wheel and wind. All yields them one by one and calls the
 * private builders as it is enumerated. Road, finish line and light share the lane measures, so
 * they change size together. Large pieces go through Scenery.Wide and count from the top left
 * corner, while wheel and wind are drawn around 0 0.
 */
using static BrickVolley.Art.Motifs;

namespace BrickVolley.Art;

/// <summary>The ground of the car race. What is 1080 wide continues itself at both sides.</summary>
static class RaceTrack
{
    const double width = 1080, lane = 212, curb = 28;
    const int lanes = 5;

    public static IEnumerable<Picture> All()
    {
        yield return Scenery.Wide("Prefabs/Sprites/RaceRank/race_car_promotional02", width, 500, Land(Mood.Journey[0], HotAirBalloon(Purple)));
        // Land reads only the two sky colours of a mood, so this copy keeps the hills and changes
        // the sky.
        yield return Scenery.Wide("Prefabs/Sprites/RaceRank/race_car_promotional03", width, 500,
            Land(Mood.Journey[0] with { SkyTop = Mood.Journey[3].SkyTop, SkyBottom = Mood.Journey[3].SkyBottom }, HotAirBalloon(Red)));
        yield return Scenery.Wide("Art/Events/race_road", width, 2 * curb + lanes * lane, Road);
        yield return Scenery.Wide("Art/Events/race_finish", 78, lanes * lane, Finish);
        yield return Scenery.Wide("Art/Events/race_light", 20, lane, Fill(Box(0, 0, 20, lane), "fade(#FFD254 #FFB01F)"));
        yield return Scenery.Wide("Art/Events/race_grass", width, 400,
            Fill(Box(0, 0, width, 400), "fade(#3FA24E #2F8A48 60%)") + Fill(Box(0, 0, width, 16), "#2E7D46") +
            At(92, 272, Flower(Pink), .75) + At(992, 284, Flower(Pink), .65));
        yield return new Picture("Art/Events/car_wheel", 46, 46, Toy(Disc(0, 0, 18), Silver, 3, 0) + Spokes);
        yield return new Picture("Art/Events/car_wind", 200, 90,
            Line("M0 -36H90M-50 0H50M-90 36H-20", "#FFFFFF", 9));
    }

    static string Land(Mood mood, string balloon)
    {
        // Each hill leaves the right side at the height and slope it has on the left: far starts
        // towards 180 340 and ends from 900 420, both 40 up in 180 across.
        const string far = "M0 380C180 340 360 300 540 322S900 420 1080 380V500H0Z", near = "M0 452C180 480 360 480 540 440S900 424 1080 452V500H0Z";
        return Fill(Box(0, 0, width, 500), $"fade({mood.SkyTop} {mood.SkyBottom})") +
            At(236, 318, Cloud(.9)) + At(772, 338, Cloud(.9)) + At(118, 306, balloon, .8) +
            Fill(far, "#B9E88F") + Fill(near, "#8CD275") +
            At(92, 500, Tree(), .95) + At(250, 502, Tree(), .65) + At(820, 502, Tree(), .62) + At(960, 500, House(Red), .85);
    }

    static string Road
    {
        get
        {
            var road = "";
            for (var i = 0; i < lanes; i++)
                road += Fill(Box(0, curb + i * lane, width, lane), i % 2 == 0 ? "#686E95" : "#5F658B");
            // Ten dashes, 108 apart, fill 1080 exactly: the last ends at 1056, and 24 + 24 makes
            // the usual gap of 48 across the seam.
            for (var i = 1; i < lanes; i++)
                for (var x = 24; x < width; x += 108)
                    road += Fill(Box(x, curb + i * lane - 4, 60, 8, 4), "#FFFFFF", .85);
            for (var x = 0; x < width; x += 90)
                foreach (var y in new[] { 0, curb + lanes * lane })
                    road += Fill(Box(x, y, 45, curb), "fade(#FF7A86 #F2475E)") + Fill(Box(x + 45, y, 45, curb), "fade(#FFFFFF #DDE4F5)");
            return road;
        }
    }

    static string Finish
    {
        get
        {
            const double side = 35;
            var dark = "";
            // One dark square per row, in alternating columns. 1060 / 35 isn't whole, so the 31st
            // row starts at 1050 and is cut to 10.
            for (var row = 0; row * side < lanes * lane; row++)
                dark += Box(8 + row % 2 * side, row * side, side, Math.Min(side, lanes * lane - row * side));
            return Fill(Box(0, 0, 8, lanes * lane), "#2A1F4F", .3) + Fill(Box(8, 0, 2 * side, lanes * lane), "#FFFFFF") + Fill(dark, "#33295E");
        }
    }

    static string Spokes
    {
        get
        {
            var holes = "";
            // Five holes, 72 degrees apart, starting at the top.
            for (var i = 0; i < 5; i++)
                holes += Disc(Math.Sin(i * Math.Tau / 5) * 11, -Math.Cos(i * Math.Tau / 5) * 11, 4);
            return Fill(holes + Disc(0, 0, 3), "#414D7C");
        }
    }
}
