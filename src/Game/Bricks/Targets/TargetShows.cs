/*
 * Builds the looping shows for the pizza, toaster, chocolate, chicken and hourglass, and lists two
 * more that use ready-made acts. Each builder makes one animation, sets a stage of ordinary
 * bricks, adds its own parts and ends with the shots. The times of shots and tracks come from the
 * same constants, so a ball arrives just when its part reacts. Tracks find their parts by name,
 * and from the time called back, or at the end, things return to how they began.
 */
using static BrickVolley.BrickAct;
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>How targets are shown when they are new.</summary>
static class TargetShows
{
    /// <summary>
    /// The last 0.35 s of each loop, from 4.05 on, are for putting things back.
    /// </summary>
    const float length = 4.4f, back = length - 0.35f;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_pizza", Cake),
        BrickPlay.Own("show_toast", Toast),
        BrickPlay.Own("show_chocolate", Chocolate),
        BrickPlay.Own("show_chicken", Chicken),
        BrickPlay.Own("show_hourGlass", HourGlass),
        .. BrickPlay.Templates(
            new("show_miniral", "coke", Collected),
            new("show_cage_cage", "show_cage", Collected, BrickHurt.All)),
    ];

    /// <summary>Each ball knocks a slice off.</summary>
    static Node Cake()
    {
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, -1), (-2, 0), (-2, 1), (2, -1), (2, 0), (2, 1)]);
        stage.With(Part("Plate", "Bricks/cake_plate", Cell * 2.2f, Place(0, 0)));
        // Where a slice flies, measured from its own place.
        var away = new Vector2(260, 190);
        (float Time, int Piece, float X)[] hits = [(Hit, 6, -40), (Hit + 1.15f, 5, 40), (Hit + 2.3f, 7, -75)];
        for (var i = 0; i < 8; i++)
        {
            // Array.Find gives a tuple of zeros when no hit names this piece, so a time above 0
            // means that one was found. Pieces 5, 6 and 7 fly off and the other five stay. A lost
            // piece is moved home at 4.06 while its zoom is still 0, and grows again from 4.10, so
            // its way back is not seen.
            if (Array.Find(hits, hit => hit.Piece == i) is { Time: > 0 } own)
                play.Shift("Piece" + i, Ease.InQuad, (0, default), (own.Time, default), (own.Time + 0.6f, away), (back, away), (back + 0.01f, default))
                    .Zoom("Piece" + i, Ease.Linear, (0, 1), (own.Time + 0.35f, 1), (own.Time + 0.6f, 0), (back + 0.05f, 0), (length, 1));
            stage.With(Part("Piece" + i, "Bricks/cake_piece_" + i, Cell * 2.2f, Place(0, 0)));
        }
        // Each ball comes from below at the X of its own hit, so that it meets the slice that
        // leaves.
        return stage.With(Shots(play, length, [.. hits.Select(static hit => (hit.Time, Place(0, 0) + new Vector2(hit.X, -Cell)))]));
    }

    /// <summary>One slice, two slices, and off they go.</summary>
    static Node Toast()
    {
        // The third shot, 2.3 s after the first, starts the flight.
        const float next = 1.15f, flight = Hit + 2 * next;
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, 0), (-1, 0), (1, 0), (2, 0), (-2, 1), (2, 1)]);
        for (var i = 0; i < 2; i++)
        {
            // Slice 0 rises with the first shot and slice 1 with the second. Both then wait 42
            // higher until the third sends them off together.
            var (name, hit, up, away) = ("Slice" + i, Hit + i * next, new Vector2(0, 42), new Vector2(250, 100));
            play.Shift(name, Ease.OutBack, (0, default), (hit, default), (hit + 0.2f, up), (flight, up), (flight + 0.3f, new(30, 130)),
                    (flight + 0.8f, away), (back, away), (back + 0.01f, default))
                .Zoom(name, Ease.Linear, (0, 1), (flight + 0.55f, 1), (flight + 0.8f, 0), (back + 0.05f, 0), (length, 1));
            // The offsets are -16 and 16, left and right of the middle.
            stage.With(Part(name, "Bricks/toast_slice", Cell * 0.55f, Place(0, 0) + new Vector2(i * 32 - 16, 0)));
        }
        // Added after the slices, so that it covers their lower ends.
        stage.With(Part("Thing", "Bricks/toaster", Cell, Place(0, 0)));
        return stage.With(Shots(play, length, (Hit, Place(0, 0) + Below), (Hit + next, Place(0, 0) + Below), (flight, Place(0, 0) + Below)));
    }

    /// <summary>A ball that breaks none lets it eat a neighbour.</summary>
    static Node Chocolate()
    {
        // The first shot breaks a brick beside the point, at column -2, and not the chocolate; 0.7
        // s later the chocolate spreads. The second shot then hits the chocolate itself.
        const float eaten = Hit + 0.7f, second = 2.5f;
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, 0), (-1, 0), (1, 0), (2, 0), (-2, 1), (-1, 1), (0, 1), (1, 1), (2, 1)]);
        // The new piece grows over the ordinary brick at column 1, which stays beneath it and is
        // seen again when the piece shrinks at the end.
        play.Zoom("New", Ease.OutBack, (0, 0), (eaten, 0), (eaten + 0.35f, 1), (back, 1), (length, 0))
            .Zoom(NameOf(-2, 0), Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.15f, 0), (back, 0), (length, 1));
        Vanish(play, length, "Thing", second);
        stage.With(Part("New", "Bricks/chocolate", Cell, Place(1, 0)), Part("Thing", "Bricks/chocolate", Cell, Place(0, 0)));
        return stage.With(Shots(play, length, (Hit, Place(-2, 0) + Below), (second, Place(0, 0) + Below)));
    }

    /// <summary>A bomb knocks the hen off; then balls can break the egg.</summary>
    static Node Chicken()
    {
        // The hen lies stunned until 1.6, when the egg takes its place; the last shot breaks that
        // at 2.6.
        const float open = 1.6f, broken = 2.6f;
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, 1), (-1, 1), (0, 1), (1, 1), (2, 1), (2, 0)]);
        Vanish(play, length, "Bomb", Hit);
        // The beam first opens sideways from no width, then closes by losing its height. The hen
        // is swapped for the lying one 0.1 s after the hit, while the beam is at its brightest
        // spread.
        play.Scale("Beam", Ease.OutQuad, (0, default), (Hit, new(0, 1)), (Hit + 0.15f, Vector2.One), (Hit + 0.45f, new(1, 0)))
            .Show("Hen", (0, true), (Hit + 0.1f, false), (back, true)).Show("Lying", (0, false), (Hit + 0.1f, true), (open, false))
            .Turn("Lying", Ease.OutQuad, (Hit + 0.1f, 30), (Hit + 0.5f, 0))
            .Zoom("Egg", Ease.OutBack, (0, 0), (open, 0), (open + 0.3f, 1), (broken, 1), (broken + 0.2f, 0));
        // Centred on the middle column and wide enough to run from the bomb across to the hen.
        var beam = Kit.Plate("Sparks/white", 560, 30).Named("Beam");
        beam.Color = Tone.Yellow.Light;
        beam.RectNode.AnchoredPosition = Place(0, 0);
        stage.With(Part("Bomb", "Bricks/line_bomb", Cell, Place(-1, 0)));
        foreach (var (name, art) in new[] { ("Hen", "chicken"), ("Lying", "chicken_hit"), ("Egg", "chicken_open") })
            stage.With(Part(name, "Bricks/" + art, Cell, Place(1, 0)));
        return stage.With(beam).With(Shots(play, length, (Hit, Place(-1, 0) + Below), (broken, Place(1, 0) + Below)));
    }

    /// <summary>Broken, it stops the time.</summary>
    static Node HourGlass()
    {
        // The small glass swells, vanishes, and a larger one appears 0.5 s after the hit, makes
        // half a turn and is gone at 3. The bricks around it stay where they are, which is what
        // the glass does for the player.
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, 1), (-1, 1), (0, 1), (1, 1), (2, 1), (-2, 0), (-1, 0), (1, 0), (2, 0)]);
        var glass = Part("Thing", "Bricks/hour_glass", Cell, Place(0, 0));
        play.Zoom("Thing", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.15f, 1.2f), (Hit + 0.35f, 0), (back, 0), (length, 1))
            .Zoom("Clock", Ease.OutBack, (0, 0), (Hit + 0.5f, 0), (Hit + 0.8f, 1), (2.8f, 1), (3, 0))
            .Turn("Clock", Ease.InOutQuad, (Hit + 0.8f, 0), (Hit + 1.5f, 180));
        return stage.With(glass, Part("Clock", "Bricks/hour_glass", Cell * 1.9f, Place(0, 0) + new Vector2(0, 30)))
            .With(Shots(play, length, (Hit, Place(0, 0) + Below)));
    }
}
