/*
 * Builds small animated scenes for statues, haws, ninjas and the cure, and lists them with a
 * ready-made play for the lego block. Each scene method makes an Animation and a stage of ordinary
 * bricks, then adds its own parts. Tracks and parts are tied by name alone, so the name given to
 * Vanish, Shift, Zoom or Show must be the one given to Part or Named. Times are in seconds and
 * mostly count from Hit.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>How these bricks are shown when they are new: one sees what belongs together.</summary>
static class LinkedShows
{
    /// <summary>
    /// From back on, 0.35 before the end, moved or hidden parts return to how they began, so that
    /// the last frame fits the first.
    /// </summary>
    const float length = 4.4f, back = length - 0.35f;

    [TemplateList]
    static IEnumerable<Template> Shows() =>
    [
        BrickPlay.Own("show_stoneStatue", Statues),
        BrickPlay.Own("show_sugarcoated", Haws),
        BrickPlay.Own("show_blackcandy", Ninjas),
        BrickPlay.Own("show_healpack", Cure),
        .. BrickPlay.Templates(new BrickPlay("show_lego", "lego_blue", BrickAct.Collected)),
    ];

    /// <summary>The lowest one is hit; the others drop onto its place.</summary>
    static Node Statues()
    {
        var play = new Animation("play", length);
        var stage = Stage(play, from column in (int[])[-2, -1, 1, 2] from row in (int[])[-1, 0, 1] select (column, row));
        // Number 0 stands lowest, in row -1, and goes first; the others follow 0.4 seconds apart.
        for (var i = 2; i >= 0; i--)
        {
            // Each falls as the one before it breaks.
            var (end, way) = (Hit + i * 0.4f, new Vector2(0, -i * Cell));
            // Statue 2 waits until 0.3 before its end, drops two cells and breaks there at Hit +
            // 0.8. It keeps that place until back and then jumps up within 0.01, so no slow rise
            // is seen.
            play.Shift("Statue" + i, Ease.InQuad, (0, default), (end - 0.3f, default), (end, way), (back, way), (back + 0.01f, default));
            Vanish(play, length, "Statue" + i, end);
            stage.With(Part("Statue" + i, "Bricks/stone_statue_" + (i + 1), Cell, Place(0, i - 1)));
        }
        return stage.With(Shots(play, length, (Hit, Place(0, -1) + Below)));
    }

    /// <summary>Ball by ball from the top down; the next one unwraps.</summary>
    static Node Haws()
    {
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, -1), (-2, 0), (-2, 1), (2, -1), (2, 0), (2, 1)]);
        var stick = Kit.Plate("Bricks/candy_stick", 15, Cell * 2.7f).Named("Stick");
        stick.RectNode.AnchoredPosition = Place(0, 0);
        // The last haw is hit at Hit + 1.8, so the stick outlasts it by 0.2.
        Vanish(play, length, "Stick", Hit + 2);
        stage.With(stick);
        // Down between the stick and the bricks beside it.
        var way = new List<(float, Vector2)> { (0, new(-85, -175)) };
        for (var i = 0; i < 3; i++)
        {
            var (place, hit) = (Place(0, 1 - i), Hit + i * 0.9f);
            // Two points for each haw: touching it from the left, then 0.45 later farther out and
            // half a cell lower, on the way to the next. The last point falls at Hit + 2.25, just
            // when the ball has shrunk to nothing.
            way.AddRange([(hit, place - new Vector2(68, 0)), (hit + 0.45f, place - new Vector2(112, Cell / 2))]);
            // The top haw is bare from the start and needs no wrapped picture.
            if (i > 0)
            {
                // The wrapping goes 0.6 before the haw's own hit, which is 0.3 after the hit on
                // the one above.
                play.Show("Wrapped" + i, (0, true), (hit - 0.6f, false), (back, true));
                stage.With(Part("Wrapped" + i, "Bricks/candy_haw_wrapped", Cell, place));
            }
            // The top haw starts at full size; the others start at nothing and grow as their
            // wrapping goes.
            var atFirst = i == 0 ? 1 : 0;
            play.Zoom("Haw" + i, Ease.OutBack, (0, atFirst), (hit - 0.6f, atFirst), (hit - 0.4f, 1), (hit, 1), (hit + 0.2f, 0), (back, 0), (length, atFirst));
            stage.With(Part("Haw" + i, "Bricks/candy_haw", Cell, place));
        }
        play.Shift("Ball", Ease.Linear, [.. way]).Zoom("Ball", Ease.OutQuad, (0, 0), (0.1f, 1), (Hit + 2.1f, 1), (Hit + 2.25f, 0), (length, 0));
        return stage.With(Part("Ball", "Balls/ball", 46, default));
    }

    static Node Ninjas()
    {
        (int Column, int Row)[] ninjas = [(0, -1), (0, 0), (1, 0), (-1, 0), (-1, 1), (1, 1)];
        // The order of the list is the order of vanishing. It starts with the ninja that the ball
        // meets, and each later one touches an earlier one, so the chain seems to spread; the
        // sixth goes at Hit + 0.75.
        var play = new Animation("play", length);
        // Ordinary bricks fill the nine of the fifteen places that no ninja takes.
        var stage = Stage(play, (from column in Enumerable.Range(-2, 5) from row in (int[])[-1, 0, 1] select (column, row)).Except(ninjas));
        foreach (var (i, (column, row)) in ninjas.Index())
        {
            Vanish(play, length, "Ninja" + i, Hit + i * 0.15f);
            stage.With(Part("Ninja" + i, "Bricks/ninja", Cell, Place(column, row)));
        }
        return stage.With(Shots(play, length, (Hit, Place(0, -1) + Below)));
    }

    /// <summary>What a ball takes from the neighbours comes back after the volley.</summary>
    static Node Cure()
    {
        // Both hits must come before this time, the second at Hit + 1.15, or the keys of the
        // numbers below would be out of order.
        const float healed = 2.4f;
        var play = new Animation("play", length);
        var stage = Stage(play, [(-2, 0), (-1, 1), (0, 1), (1, 1), (2, 0)]);
        stage.With(Part("Thing", "Bricks/cure", Cell, Place(0, 0)));
        play.Zoom("Thing", Ease.InOutSine, (0, 1), (healed - 0.3f, 1), (healed, 1.25f), (healed + 0.35f, 1));
        foreach (var (i, column) in new[] { -1, 1 }.Index())
        {
            var (place, hit) = (Place(column, 0), Hit + i * 1.15f);
            stage.With(Part("Hurt" + i, "Bricks/brick_purple_1x1", Cell, place));
            // Both numbers lie on the same spot and are switched in turn: 9 until the hit, 5 until
            // the cure, then 9 again.
            foreach (var hits in (int[])[9, 5])
            {
                var number = Kit.Text(50, 90, Tone.Purple.Letters, hits.ToString()).Named($"Number{i}{hits}");
                number.RectNode.AnchoredPosition = place;
                stage.With(number);
            }
            play.Show($"Number{i}9", (0, true), (hit, false), (healed, true)).Show($"Number{i}5", (0, false), (hit, true), (healed, false));
            // The plus pops up around the cure, rises by 60 and is gone 0.9 after it.
            play.Zoom("Plus" + i, Ease.OutBack, (0, 0), (healed - 0.1f, 0), (healed + 0.15f, 1), (healed + 0.7f, 1), (healed + 0.9f, 0))
                .Shift("Plus" + i, Ease.OutQuad, (healed - 0.1f, default), (healed + 0.9f, new(0, 60)));
            stage.With(Part("Plus" + i, "Ui/sign_plus", 54, place + new Vector2(0, 20)));
        }
        return stage.With(Shots(play, length, (Hit, Place(-1, 0) + Below), (Hit + 1.15f, Place(1, 0) + Below)));
    }
}
