/*
 * Builds two looping plays that show what clay and the snow launcher do. Each method sets up a
 * stage, adds its pictures, and writes their movements into one Animation. Tracks find their
 * pictures by name, so a name in a track must match the one given to Part or Named.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

static class SnowShows
{
    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_clay", Clay),
        BrickPlay.Own("Show_SnowLaucher", static () => BrickPlay.Plated("Show_SnowLaucher", "", Snow())),
    ];

    /// <summary>A laser burns what stands before the clay, but nothing behind it.</summary>
    static Node Clay()
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-1, 0), (0, 0), (2, 0), (-2, 1), (-1, 1), (0, 1), (1, 1), (2, 1)]);
        // Only the two bricks between laser and clay shrink away; the one at column 2 stays, since
        // the clay shields it.
        foreach (var column in new[] { -1, 0 })
            play.Zoom(NameOf(column, 0), Ease.OutQuad, (0, 1), (Hit + 0.1f, 1), (Done, 0), (Reset, 0), (Length, 1));
        var start = Place(-2, 0);
        // With its pivot at the left end the beam grows to the right. It starts at x = -184 and is
        // 2.5 cells or 230 long, so it ends at 46, the left edge of the clay.
        var beam = Kit.Plate("Sparks/white", Cell * 2.5f, 26).Named("Beam");
        (beam.Color, beam.RectNode.Pivot, beam.RectNode.AnchoredPosition) = (Tone.Yellow.Light, new(0, 0.5f), start);
        play.Scale("Beam", Ease.OutQuad, (0, new(0, 1)), (Hit, new(0, 1)), (Hit + 0.15f, Vector2.One), (Hit + 0.35f, Vector2.One),
            (Hit + 0.6f, new(1, 0)), (Length, default));
        var spark = Part("Spark", "Bricks/clay_spark", 40, Place(1, 0) - new Vector2(Cell / 2, 0));
        spark.LocalAngle = 90;
        play.Fade("Spark", Ease.Linear, (0, 0), (Hit + 0.1f, 0), (Hit + 0.15f, 1), (Hit + 0.4f, 1), (Hit + 0.7f, 0))
            .Zoom("Clay", Ease.OutQuad, (0, 1), (Hit + 0.12f, 1), (Hit + 0.2f, 0.9f), (Hit + 0.4f, 1));
        // The ball gets its own way out, because the usual one would lead to x = -184 * 2 + 150 =
        // -218, further left.
        return stage.With(beam, Part("Laser", "Bricks/laser_horizontal", Cell, start), Part("Clay", "Bricks/clay", Cell, Place(1, 0)), spark,
            Ball(play, start - new Vector2(0, 30), new(-110, -175)));
    }

    /// <summary>Two flakes fly off, and where they land is ice.</summary>
    static Node Snow()
    {
        const float flight = 0.55f;
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-1, 0), (1, 0), (-2, 0), (0, 1), (1, 1), (-1, 1)]);
        play.Zoom("Launcher", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.08f, 1.15f), (Hit + 0.2f, 0), (Reset, 0), (Length, 1));
        foreach (var (name, at) in ((string, Vector2)[])[("bubble", Place(-2, 1)), ("missile", Place(2, 1)), ("orange", Place(2, 0))])
        {
            stage.With(Part(name, "Bricks/" + name, Cell, at));
            if (name == "missile")
                stage.With(Part("Rocket", "Bricks/missile_rocket", Cell, at));
            // The orange stands there as a third brick but gets neither flake nor ice, as only two
            // are frozen.
            if (name == "orange")
                continue;
            var (ice, flake) = ("Ice" + name, "Flake" + name);
            stage.With(Part(ice, $"Bricks/{name}_ice", Cell, at), Part(flake, "Sparks/snowflake", 60, Place(0, 0)));
            // Ice grows as its flake lands, at 0.7 + 0.55 = 1.25 s. The flake's shifts count from
            // its own place at the launcher, so the goal is a difference: (-184, 92) for the
            // bubble.
            play.Zoom(ice, Ease.OutBack, (0, 0), (Hit + flight, 0), (Hit + flight + 0.3f, 1), (Reset, 1), (Length, 0))
                .Shift(flake, Ease.InOutQuad, (0, default), (Hit + 0.05f, default), (Hit + flight, at - Place(0, 0)))
                .Turn(flake, Ease.Linear, (0, 0), (Length, 1200))
                .Zoom(flake, Ease.OutQuad, (0, 0), (Hit + 0.05f, 0), (Hit + 0.15f, 1), (Hit + flight, 1), (Hit + flight + 0.15f, 0));
        }
        return stage.With(Part("Launcher", "Bricks/snow_launcher", Cell, Place(0, 0)), Ball(play, Place(0, 0) - new Vector2(0, 66)), Flash(play));
    }
}
