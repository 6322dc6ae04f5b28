/*
 * Builds the staged picture "show_sunflower" as one timed animation, with no real bricks or game
 * logic. Build sets up the stage with bricks in two rows around the flower, then AddNumber puts
 * the hit points on them as texts that are switched on and off by name. Last come the keys for
 * petals, glow and ball, all timed from the moment of the hit.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>One ball hits the flower, and all around it lose a hit point.</summary>
static class SunFlowerShow
{
    [TemplateList]
    static IEnumerable<Template> Shows() => [BrickPlay.Own("show_sunflower", Build)];

    static Node Build()
    {
        const float passedOn = Hit + 0.12f;
        var play = new Animation("play", Length);
        var around = from row in new[] { 0, 1 } from column in Enumerable.Range(-2, 5) where (column, row) != (0, 0) select (column, row);
        var stage = Stage(play, around);
        // Nine bricks in all: the five with a column from -1 to 1 touch the flower and go from 9
        // to 8, while the four at columns -2 and 2 keep their 9.
        foreach (var (column, row) in around)
        {
            var isNear = Math.Abs(column) < 2;
            AddNumber(column, row, 9, isNear ? [(0, true), (passedOn, false), (Reset, true)] : [(0, true)]);
            if (!isNear)
                continue;
            AddNumber(column, row, 8, [(0, false), (passedOn, true), (Reset, false)]);
            play.Zoom(NameOf(column, row), Ease.OutQuad, (0, 1), (passedOn, 1), (passedOn + 0.08f, 0.82f), (passedOn + 0.3f, 1));
        }
        play.Zoom("Petals", Ease.OutQuad, (0, 1), (Hit, 1), (Hit + 0.1f, 1.25f), (Hit + 0.25f, 0.95f), (Hit + 0.4f, 1))
            .Turn("Petals", Ease.InOutSine, (0, -6), (Hit, 6), (Hit + 0.2f, 24), (Length, -6))
            .Zoom("Glow", Ease.OutQuad, (0, 0), (Hit, 0.2f), (Hit + 0.35f, 1))
            .Fade("Glow", Ease.Linear, (0, 0), (Hit - 0.01f, 0), (Hit, 1), (Hit + 0.2f, 1), (Hit + 0.5f, 0));
        return stage.With(Part("Glow", "Bricks/sunflower_active", Cell * 3.4f, Place(0, 0)),
            Part("Petals", "Bricks/sunflower_petals", Cell, Place(0, 0)), Part("Face", "Bricks/sunflower_face", Cell, Place(0, 0)),
            Ball(play, Place(0, 0) - new Vector2(0, 66)));

        void AddNumber(int column, int row, int hits, (float, bool)[] shown)
        {
            // Two texts lie on the same spot of a near brick, so the hits are part of the name;
            // without them Show couldn't tell the 9 from the 8.
            var name = $"Number{column},{row},{hits}";
            var number = Kit.Text(42, 80, Tone.InkLetters, hits.ToString()).Named(name);
            number.RectNode.AnchoredPosition = Place(column, row);
            stage.With(number);
            play.Show(name, shown);
        }
    }
}
