using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// A little play that repeats: a ball comes from below, hits the brick in the middle, and one sees what happens.
/// </summary>
static class BrickShow
{
    internal const float Cell = 92;
    internal const float Length = 3.4f;

    /// <summary>The moment of the hit, when its effect is over, and when all is put back.</summary>
    internal const float Hit = 0.7f, Done = 1.15f, Reset = 3;

    static readonly string[] colours = ["yellow", "blue", "green", "purple", "red"];

    internal static Image Frame(string plate) => Plate(plate, 660, 420);

    /// <summary>Where a cell of the play's grid lies; the new brick is at (0, 0).</summary>
    internal static Vector2 Place(int column, int row) => new(column * Cell, 42 + row * Cell);

    /// <summary>Where a ball touches what it hits from below.</summary>
    internal static Vector2 Below => new(0, -Cell / 2 - 18);

    /// <summary>The stage with the bricks that stand around, each named by its cell.</summary>
    internal static RectNode Stage(Animation play, IEnumerable<(int Column, int Row)> bricks)
    {
        var stage = new RectNode("Play", 600, 380, new Animator(play.Loop()));
        foreach (var (column, row) in bricks)
        {
            var colour = colours[(column * 3 + row + 10) % colours.Length];
            stage.With(Part(NameOf(column, row), $"Bricks/brick_{colour}_1x1", Cell, Place(column, row)));
        }
        return stage;
    }

    internal static string NameOf(int column, int row) => $"Brick{column},{row}";

    /// <summary>A picture by its name, in a frame that keeps its place when the play moves it.</summary>
    internal static Node Part(string name, string art, float height, Vector2 at)
    {
        var picture = Picture(art, height).Named(name);
        picture.RectNode.AnchoredPosition = at;
        return picture;
    }

    /// <summary>From the lower left up to the brick and down to the right.</summary>
    internal static Node Ball(Animation play, Vector2 goal, Vector2? away = null)
    {
        var start = new Vector2(-150, -175);
        play.Shift("Ball", Ease.Linear, (0, start), (Hit, goal), (Hit * 2, away ?? new(goal.X * 2 + 150, -175)), (Length, away ?? new(150, -175)))
            .Zoom("Ball", Ease.OutQuad, (0, 0), (0.12f, 1), (Hit * 2 - 0.1f, 1), (Hit * 2, 0), (Length, 0));
        return Part("Ball", "Balls/ball", 46, default);
    }

    /// <summary>A ring that opens where the ball hits.</summary>
    internal static Node Flash(Animation play)
    {
        play.Zoom("Flash", Ease.OutQuad, (0, 0), (Hit, 0.2f), (Hit + 0.35f, 1.3f), (Length, 1.3f))
            .Fade("Flash", Ease.Linear, (0, 0), (Hit - 0.01f, 0), (Hit, 1), (Hit + 0.35f, 0), (Length, 0));
        return Part("Flash", "Sparks/shockwave", 170, Place(0, 0));
    }

    /// <summary>Balls from below that hit at these moments, and the rings that open there.</summary>
    internal static Node[] Shots(Animation play, float length, params (float Time, Vector2 At)[] hits)
    {
        const float flight = 0.55f;
        List<(float, Vector2)> way = [], rings = [];
        List<(float, float)> size = [], openings = [], fading = [];
        foreach (var (time, at) in hits)
        {
            var (from, to) = (new Vector2(at.X - 110, -175), new Vector2(at.X + 110, -175));
            way.AddRange([(time - flight, from), (time, at), (time + flight, to), (time + flight + 0.01f, to)]);
            size.AddRange([(time - flight, 0), (time - flight + 0.1f, 1), (time + flight - 0.1f, 1), (time + flight, 0)]);
            rings.AddRange([(time - 0.02f, at), (time + 0.35f, at)]);
            openings.AddRange([(time - 0.01f, 0), (time, 0.2f), (time + 0.35f, 1)]);
            fading.AddRange([(time - 0.01f, 0), (time, 1), (time + 0.35f, 0)]);
        }
        play.Shift("Ball", Ease.Linear, [.. way, (length, way[^1].Item2)]).Zoom("Ball", Ease.OutQuad, [(0, 0), .. size, (length, 0)])
            .Shift("Flash", Ease.Linear, [.. rings]).Zoom("Flash", Ease.OutQuad, [.. openings]).Fade("Flash", Ease.Linear, [.. fading]);
        return [Part("Ball", "Balls/ball", 46, default), Part("Flash", "Sparks/shockwave", 150, default)];
    }

    /// <summary>It bursts at that moment, and is back for the next round.</summary>
    internal static void Vanish(Animation play, float length, string name, float time) =>
        play.Zoom(name, Ease.OutQuad, (0, 1), (time, 1), (time + 0.07f, 1.15f), (time + 0.2f, 0), (length - 0.35f, 0), (length, 1));

    /// <summary>Light along the whole row.</summary>
    internal static Node Beam(Animation play)
    {
        play.Scale("Flash", Ease.OutQuad, (0, new(0, 1)), (Hit, new(0, 1)), (Hit + 0.15f, Vector2.One), (Hit + 0.5f, new(1, 0)), (Length, new(0, 0)));
        var beam = Plate("Sparks/white", 560, 34).Named("Flash");
        beam.Color = Tone.Yellow.Light;
        beam.RectNode.AnchoredPosition = Place(0, 0);
        return beam;
    }

    /// <summary>A brick's number goes down with every hit, until the brick is gone.</summary>
    internal static Node Numbers()
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-2, 1), (-1, 1), (0, 1), (1, 1), (2, 1), (-1, 0), (1, 0)]);
        stage.With(Part("Thing", "Bricks/brick_red_1x1", Cell, Place(0, 0)));
        for (var hits = 3; hits > 0; hits--)
        {
            var shown = (3 - hits) * 0.8f + 0.3f;
            var number = Text(50, 90, Tone.Red.Letters, hits.ToString()).Named("Number" + hits);
            number.RectNode.AnchoredPosition = Place(0, 0);
            stage.With(number);
            play.Show("Number" + hits, (0, hits == 3), (hits == 3 ? 0.01f : shown, true), (shown + 0.8f, false), (Reset + 0.3f, hits == 3));
        }
        play.Zoom("Thing", Ease.OutQuad, (0, 1), (1.1f, 1), (1.16f, 0.86f), (1.3f, 1), (1.9f, 1), (1.96f, 0.86f), (2.1f, 1), (2.7f, 1), (2.85f, 0), (Reset, 0), (Reset + 0.3f, 1));
        Vector2 low = new(0, -175), high = Place(0, 0) - new Vector2(0, 68);
        play.Shift("Ball", Ease.Linear, (0, low), (0.7f, low), (1.1f, high), (1.5f, low), (1.9f, high), (2.3f, low), (2.7f, high), (3.1f, low));
        return stage.With(Part("Ball", "Balls/ball", 46, default));
    }

    /// <summary>A ball that slips past the bricks hits many of them from behind.</summary>
    internal static Node Gap()
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, from column in Enumerable.Range(-2, 4) from row in new[] { 0 } select (column, row));
        // Between the bricks and the upper edge it goes to and fro.
        float above = 168, below = Place(0, 0).Y + 68;
        var way = new List<(float, Vector2)> { (0, new(60, -175)), (0.7f, new(255, below)), (0.85f, new(230, above)) };
        for (var column = 1; column >= -2; column--)
        {
            var time = 1.05f + (1 - column) * 0.4f;
            way.Add((time, new(Place(column, 0).X, below)));
            way.Add((time + 0.2f, new(Place(column, 0).X - Cell / 2, above)));
            play.Zoom(NameOf(column, 0), Ease.OutQuad, (0, 1), (time, 1), (time + 0.14f, 0), (Reset, 0), (Reset + 0.3f, 1));
        }
        play.Shift("Ball", Ease.Linear, [.. way]);
        return stage.With(Part("Ball", "Balls/ball", 46, default));
    }
}
