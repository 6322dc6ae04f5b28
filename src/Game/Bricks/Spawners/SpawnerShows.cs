/*
 * Builds the looping plays for bricks that throw, split, spread or change. Each method sets a
 * stage, adds pictures under the names its tracks use, and times them by the moments of BrickShow.
 * Throw and Split let Fly carry the pieces along an arc. Spread alone has no ball, as its virus
 * grows by itself.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>How these bricks are shown when they are new.</summary>
static class SpawnerShows
{
    /// <summary>
    /// Size in cells of the closed and open pictures in Throw, 1.75 * 92 = 161 units.
    /// </summary>
    const float large = 1.75f;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_Washer", static () => Throw("washer", "washer_open", 0, "bubble", "bubble", "bubble")),
        BrickPlay.Own("show_refrigerator", static () => Throw("refrigerator", "refrigerator_open", 0.3f, "coke", "coke_fake", "coke")),
        BrickPlay.Own("show_fruitBasket", static () => Throw("fruit_basket", "fruit_basket_open", 0.15f, "kiwi", "blackberry", "kiwi", "blackberry")),
        BrickPlay.Own("show_watermellon", Split),
        BrickPlay.Own("show_virus", Spread),
        BrickPlay.Own("Show_Variety", static () => BrickPlay.Plated("Show_Variety", "", Change())),
    ];

    /// <summary>It opens, and what is in it flies to the free cells on both sides.</summary>
    static Node Throw(string closed, string open, float wait, params string[] things)
    {
        (int, int)[] free = [(2, 1), (-2, 0), (2, -1), (-2, 1)], bricks = [(-2, 1), (-2, -1), (2, 0)];
        var play = new Animation("play", Length);
        // A brick makes way only if something lands on its cell: four things clear (-2, 1), while
        // three leave it standing.
        var stage = Stage(play, bricks.Except(free.Take(things.Length)));
        stage.With(Part("Thing", "Bricks/" + closed, Cell * large, Place(0, 0)), Part("Open", "Bricks/" + open, Cell * large, Place(0, 0)));
        // The wait lets the open picture stand before the throw: 0.7 + 0.1 + 0.3 = 1.1 s for the
        // refrigerator, 0.8 s for the washer.
        var thrown = Hit + 0.1f + wait;
        play.Show("Thing", (0, true), (Hit + 0.1f, false), (Reset, true)).Show("Open", (0, false), (Hit + 0.1f, true), (thrown + 0.4f, false))
            .Scale("Open", Ease.OutQuad, (0, new(1.15f, 0.85f)), (Hit + 0.1f, new(1.15f, 0.85f)), (Hit + 0.25f, Vector2.One), (thrown + 0.25f, Vector2.One), (thrown + 0.4f, default))
            .Zoom("Thing", Ease.OutBack, (Hit, 1), (Hit + 0.2f, 0.5f), (Reset, 0.5f), (Length, 1));
        // All things leave at the same moment and differ only in their goals.
        foreach (var (i, thing) in things.Index())
            stage.With(Fly(play, "Thrown" + i, thing, thrown, free[i]));
        return stage.With(Ball(play, Place(0, 0) - new Vector2(0, Cell * large / 2 + 20)), Flash(play));
    }

    static Node Split()
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-2, 1), (-1, 0), (1, 0), (0, 1), (1, 1), (2, 1)]);
        stage.With(Part("Thing", "Bricks/watermelon", Cell, Place(0, 0)));
        // It shrinks while hidden, so that at Reset it comes back at half size and grows to full
        // size by the end of the round.
        play.Show("Thing", (0, true), (Hit, false), (Reset, true)).Zoom("Thing", Ease.OutBack, (Hit, 1), (Hit + 0.2f, 0.5f), (Reset, 0.5f), (Length, 1));
        foreach (var (i, goal) in new[] { (-2, 0), (2, 0) }.Index())
        {
            // Halves are seen from the hit on but fly 0.2 s later, so for that time they lie where
            // the whole melon was.
            stage.With(Fly(play, "Half" + i, "watermelon_piece", Hit + 0.2f, goal, Hit));
            // Gives -90 for the left half and 90 for the right, so they start as mirror images.
            // Both reach 0 at Hit + 0.8, just as the flight of 0.6 s ends.
            var upright = 180 * i - 90;
            play.Turn("Half" + i, Ease.InOutQuad, (0, upright), (Hit + 0.2f, upright * 0.7f), (Hit + 0.8f, 0));
        }
        return stage.With(Ball(play, Place(0, 0) - new Vector2(0, Cell / 2 + 20)), Flash(play));
    }

    /// <param name="from">Seen from then on; as it starts, if that isn't said.</param>
    static Node Fly(Animation play, string name, string art, float start, (int Column, int Row) goal, float from = 0)
    {
        const int steps = 8;
        const float time = 0.6f, rise = 90;
        // An offset, since the picture rests at the middle cell and its shifts count from there.
        var way = Place(goal.Column, goal.Row) - Place(0, 0);
        play.Show(name, (0, false), (from > 0 ? from : start, true), (Reset, false))
            .Shift(name, Ease.Linear, [.. Enumerable.Range(0, steps + 1).Select(step => step / (float)steps)
                .Select(share => (start + time * share, way * share + new Vector2(0, 4 * rise * share * (1 - share))))]);
        return Part(name, "Bricks/" + art, Cell, Place(0, 0));
    }

    /// <summary>One becomes two, and two become four.</summary>
    static Node Spread()
    {
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-2, 0), (-2, 1), (0, 1), (2, 1), (1, -1), (-1, -1)]);
        // Each entry is one copy: where it starts, where it goes and when. The second starts at
        // (1, 0), which the first reaches at 1.1 s, so it must not leave earlier. The goals are
        // cells that the stage leaves empty.
        foreach (var (i, (start, end, time)) in new[] { (Place(0, 0), Place(1, 0), 0.5f), (Place(1, 0), Place(1, 1), 1.6f), (Place(0, 0), Place(-1, 0), 1.6f) }.Index())
        {
            stage.With(Part("Virus" + i, "Bricks/virus", Cell, start));
            // Copies vanish at 3.2 s, so that the next round starts with a single virus.
            play.Show("Virus" + i, (0, false), (time, true), (Reset + 0.2f, false)).Zoom("Virus" + i, Ease.InOutQuad, (time, 0.7f), (time + 0.6f, 1))
                .Shift("Virus" + i, Ease.InOutQuad, (time, default), (time + 0.6f, end - start));
        }
        // The first virus stretches at 0.5 and 1.6 s, the moments when a copy leaves it.
        play.Scale("Virus", Ease.InOutQuad, (0, Vector2.One), (0.5f, new(1.12f, 0.9f)), (1.1f, Vector2.One), (1.6f, new(1.12f, 0.9f)), (2.2f, Vector2.One));
        return stage.With(Part("Virus", "Bricks/virus", Cell, Place(0, 0)));
    }

    /// <summary>It opens, and then another brick stands in its place.</summary>
    static Node Change()
    {
        const float changes = 1.7f;
        var play = new Animation("play", Length);
        var stage = Stage(play, [(-2, 0), (-1, 0), (1, 0), (2, 0), (-1, 1), (0, 1), (1, 1)]);
        stage.With(Part("Thing", "Bricks/variety", Cell, Place(0, 0)), Part("Open", "Bricks/variety_active", Cell, Place(0, 0)), Part("New", "Bricks/kiwi", Cell, Place(0, 0)));
        // Three pictures share one cell and hand over at equal moments, 0.7, 1.7 and 3.2 s, so
        // just one is seen at a time. A changed moment must be changed in both tracks, or the cell
        // shows two bricks or none.
        play.Show("Thing", (0, true), (Hit, false), (Reset + 0.2f, true)).Show("Open", (0, false), (Hit, true), (changes, false)).Show("New", (0, false), (changes, true), (Reset + 0.2f, false))
            .Zoom("Open", Ease.InOutSine, (0, 0.8f), (Hit, 0.8f), (Hit + 0.15f, 1.15f), (Hit + 0.5f, 1), (changes - 0.15f, 1.2f), (changes, 0.7f))
            .Zoom("New", Ease.OutBack, (changes, 0.3f), (changes + 0.3f, 1.15f), (changes + 0.5f, 1));
        return stage.With(Ball(play, Place(0, 0) - new Vector2(0, Cell / 2 + 20)), Flash(play));
    }
}
