/*
 * Builds three animated scenes from key times and places, for a truck, a train and a traffic
 * light. Each method fills one Animation whose tracks find their nodes by name, so the names given
 * to Part must match those in the tracks. The times of the Shots are tuned by hand to the keys
 * that answer them, and must be moved together with them. No key lies beyond length, and each
 * scene ends in a way that hides the jump back to its start.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>A ball, a turn, another ball: one sees where vehicles go.</summary>
static class VehicleShows
{
    const float length = 5.6f;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_truck", Truck),
        BrickPlay.Own("show_train", Train),
        BrickPlay.Own("show_traffic", Light),
    ];

    /// <summary>To the end, round, and back.</summary>
    static Node Truck()
    {
        var play = new Animation("play", length);
        // Half a cell off a column is the middle of a two-cell truck: it runs from columns 1 and 2
        // to columns -2 and -1.
        var (right, left) = (Place(1, 0) + new Vector2(Cell / 2, 0), Place(-1, 0) - new Vector2(Cell / 2, 0));
        // The squashed scales at 0.8 and 3.45 follow the shots at 0.75 and 3.4. A negative X
        // mirrors the picture for the way back, and by 5.3 place and scale are those of the start
        // again.
        play.Shift("Truck", Ease.InOutSine, (0, right), (1.5f, right), (2.4f, left), (4.1f, left), (5, right), (length, right))
            .Scale("Truck", Ease.InOutSine, (0, new(1, 1)), (0.75f, new(1, 1)), (0.8f, new(1.06f, 0.86f)), (0.95f, new(1, 1)),
                (2.4f, new(1, 1)), (2.7f, new(-1, 1)), (3.4f, new(-1, 1)), (3.45f, new(-1.06f, 0.86f)), (3.6f, new(-1, 1)), (5, new(-1, 1)), (5.3f, new(1, 1)))
            .Turn("Truck", Ease.InOutSine, (1.45f, 0), (1.6f, -5), (2.1f, 3), (2.4f, 0), (4.05f, 0), (4.2f, 5), (4.7f, -3), (5, 0));
        return Stage(play, from column in Enumerable.Range(-2, 5) select (column, 1))
            .With(Part("Truck", "Bricks/truck_2x1", Cell, default)).With(Shots(play, length, (0.75f, right + Below), (3.4f, left + Below)));
    }

    /// <summary>One cell with each ball; at an obstacle the head runs round its cabins.</summary>
    static Node Train()
    {
        var play = new Animation("play", length);
        var (step, leap) = (new Vector2(Cell, 0), new Vector2(0, 80));
        // The head covers columns -1 and 0, the cabins 1 and 2. One step left puts it on -2 and
        // -1, against the obstacle at -3.
        var head = Place(0, 0) - step / 2;
        // First to the obstacle, then round, then one cell back.
        play.Shift("Head", Ease.InOutSine, (0, head), (1.4f, head), (1.9f, head - step), (2.3f, head - step),
                (2.65f, head + leap), (3, head + step), (4.5f, head + step), (5, head + 2 * step))
            .Scale("Head", Ease.InOutSine, (0, default), (0.2f, new(1, 1)), (2.4f, new(1, 1)), (2.75f, new(-1, 1)),
                (length - 0.2f, new(-1, 1)), (length, default));
        var stage = Stage(play, [(-3, 0), .. from column in Enumerable.Range(-2, 5) select (column, 1)]);
        for (var i = 1; i <= 2; i++)
        {
            var start = Place(i, 0);
            // The train keeps its four cells, -2 to 1, when it turns: the cabins go two cells on
            // from 0 and 1 to -2 and -1, and the head goes two back to 0 and 1. Since all end
            // elsewhere than they began, they shrink to nothing at the end and grow again at the
            // start.
            play.Shift("Cabin" + i, Ease.InOutSine, (0, start), (1.4f, start), (1.9f, start - step), (2.3f, start - step),
                    (3, start - 3 * step), (4.5f, start - 3 * step), (5, start - 2 * step))
                .Zoom("Cabin" + i, Ease.OutQuad, (0, 0), (0.2f, 1), (length - 0.2f, 1), (length, 0));
            stage.With(Part("Cabin" + i, "Bricks/train_cabin", Cell, default));
        }
        return stage.With(Part("Head", "Bricks/train_head", Cell, default))
            .With(Shots(play, length, (0.75f, Place(1, 0) + Below), (3.85f, Place(0, 0) + Below)));
    }

    /// <summary>Yellow, green, gone, red, and another ball.</summary>
    static Node Light()
    {
        // The first shot comes at green and the second at end; the slide from 1.7 to 2.7 has to
        // lie between green and red.
        const float green = 0.8f, red = 2.8f, end = 4, away = length - 0.3f;
        var play = new Animation("play", length);
        var (right, left) = (Place(1, 0) + new Vector2(Cell / 2, 0), Place(0, 0) - new Vector2(Cell / 2, 0));
        // It jumps back to the right at 5.31, unseen, because its zoom is zero from 4.3 to 5.35.
        play.Shift("Light", Ease.OutQuad, (0, right), (1.7f, right), (2.7f, left), (away, left), (away + 0.01f, right))
            .Zoom("Light", Ease.OutQuad, (0, 1), (green, 1), (green + 0.06f, 0.9f), (green + 0.2f, 1), (end, 1),
                (end + 0.15f, 1.15f), (end + 0.3f, 0), (away + 0.05f, 0), (length, 1));
        var light = Part("Light", "Bricks/traffic_light_2x1", Cell, default);
        for (var i = 0; i < 2; i++)
        {
            // The left one first; all are back before the next round.
            var (go, stop) = (green + i * 0.1f, red + i * 0.1f);
            // Each lamp shows one picture at a time: off until go, on until stop, red until away.
            // The second lamp follows 0.1 later, at 0.9 and 2.9.
            play.Show($"Light/left_off{i}", (0, true), (go, false), (away, true))
                .Show($"Light/left_on{i}", (0, false), (go, true), (stop, false))
                .Show($"Light/red{i}", (0, false), (stop, true), (away, false));
            // The name with its index, such as "left_off0", is the one that the tracks above look
            // for under "Light".
            foreach (var art in (string[])["left_off", "left_on", "red"])
                light.Add(Part(art + i, "Bricks/traffic_" + art, Cell * 0.75f, new((i - 0.5f) * Cell, 2)));
        }
        return Stage(play, [(-2, 0), .. from column in Enumerable.Range(-2, 5) select (column, 1)])
            .With(light).With(Shots(play, length, (green, right + Below), (end, left + Below)));
    }
}
