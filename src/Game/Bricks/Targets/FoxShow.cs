/*
 * Builds a looping picture show of five seconds in which a fox changes stacks. The stage leaves
 * out columns -1 and 1, where the two hay stacks are put instead. One animation moves parts that
 * it finds by name, so the names in its tracks must match those given to Part. Near the end the
 * tracks return to their first state, so that the loop has no visible jump.
 */
using static BrickVolley.BrickShow;

namespace BrickVolley;

/// <summary>The fox runs from one stack to the other, and is caught in that.</summary>
static class FoxShow
{
    const float length = 5;

    [TemplateList]
    static IEnumerable<Template> Shows() => [BrickPlay.Own("show_fox", Build)];

    static Node Build()
    {
        const float first = 0.8f, jump = 1.6f, second = 3, back = length - 0.3f;
        var play = new Animation("play", length);
        var (from, to, ears) = (Place(-1, 0), Place(1, 0), new Vector2(0, 20));
        var stage = Stage(play, from column in Enumerable.Range(-2, 5) where Math.Abs(column) != 1 select (column, 0));
        // Both stacks are squashed when hit. The first is whole again 0.2 s later; the second
        // shrinks to nothing and grows back only between 4.7 and 5.
        foreach (var (name, at, hit) in ((string, Vector2, float)[])[("From", from, first), ("To", to, second)])
        {
            // The second stack breaks.
            var left = hit == first ? Vector2.One : default;
            foreach (var part in (string[])[name + "Back", name])
                play.Scale(part, Ease.OutQuad, (0, Vector2.One), (hit, Vector2.One), (hit + 0.06f, new(1.1f, 0.85f)),
                    (hit + 0.2f, left), (back, left), (length, Vector2.One));
            stage.With(Part(name + "Back", "Bricks/hay", Cell, at), Part(name + "Fox", "Bricks/fox_hiding", Cell, at + ears),
                Part(name, "Bricks/hay_front", Cell, at));
        }
        // The hiding foxes and the jumping one take turns: the first hides until 1.6, the jump is
        // seen until 2.0, then the second hides until 3.1.
        play.Show("FromFox", (0, true), (jump, false), (back, true)).Show("ToFox", (0, false), (jump + 0.4f, true), (second + 0.1f, false));
        // The picture runs to the left, so a scale of -1 turns it round for the way right.
        play.Shift("Jump", Ease.Linear, (0, from), (jump, from + ears), (jump + 0.2f, (from + to) / 2 + new Vector2(0, 120)),
                (jump + 0.4f, to + ears))
            .Show("Jump", (0, false), (jump, true), (jump + 0.4f, false))
            .Scale("Jump", Ease.Linear, (0, new(-1, 1)))
            .Shift("Caught", Ease.InOutQuad, (0, to), (second + 0.4f, to), (second + 1.1f, new(230, 160)))
            .Zoom("Caught", Ease.OutBack, (0, 0), (second + 0.05f, 0), (second + 0.35f, 1.25f), (second + 0.7f, 1.1f), (second + 1.15f, 0));
        return stage.With(Part("Jump", "Bricks/fox_jump", Cell, default), Part("Caught", "Bricks/fox", Cell, default))
            .With(Shots(play, length, (first, from + Below), (second, to + Below)));
    }
}
