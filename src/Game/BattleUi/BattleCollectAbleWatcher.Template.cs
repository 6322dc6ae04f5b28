/*
 * Builds in code the nodes that the other half of the class keeps up to date: a plate with three
 * target slots, and the score bar with its stars. Build makes the watcher and its slots, and
 * BuildStars is a second step on that same watcher. Until it has run, sld_starPercent is null and
 * a refresh leaves the stars alone.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BattleCollectAbleWatcher
{
    /// <summary>A picture with its number for each thing that the level asks for. What is collected flies here.</summary>
    internal static BattleCollectAbleWatcher Build()
    {
        // Entries with the same index in these four arrays make up one slot.
        var watcher = new BattleCollectAbleWatcher
        {
            img_targets = [.. Three(static () => Blank(90, 90))],
            txt = [.. Three(static () => Text(50, 130))],
            targetComplete = [.. Three(static () => (Node)Picture("Ui/icon_badge_check", 62))],
            tarAnis = [.. Three(static () => new Animator(
                new Animation("rest", 0).Zoom("Image", Ease.Linear, (0, 1)),
                new Animation("active", 0.32f).Zoom("Image", Ease.OutQuad, (0, 1), (0.08f, 1.35f), (0.32f, 1))
                    .Glow("Image", Ease.OutQuad, (0, 0), (0.08f, 0.6f), (0.32f, 0))))],
        };
        // Hidden slots change the width of the plate. With the pivot on the right edge it grows
        // and shrinks towards the left.
        var plate = new RectNode("Targets", new Image(Art("Ui/panel_dark")) { TakesPointer = false },
            new RowLayout { Padding = new(12, 12, 14, 14), Spacing = 2 }, new FitContent(), watcher) { Tag = CollectTrail.AnyCounter, Pivot = new(1, 0.5f) };
        for (var i = 0; i < 3; i++)
            plate.With(new RectNode("Target", 100, 146, watcher.tarAnis[i]).With(
                watcher.img_targets[i].At(Align.Upper), watcher.txt[i].At(Align.Lower, 0, -8), watcher.targetComplete[i].At(Align.Lower, 0, -4)));
        return watcher;
    }

    /// <summary>
    /// Calls make anew for each slot, since a node has one parent and cannot lie in three slots at
    /// once.
    /// </summary>
    static IEnumerable<T> Three<T>(Func<T> make) => Enumerable.Range(0, 3).Select(_ => make());

    /// <summary>The bar that the score fills.</summary>
    internal Node BuildStars(float length)
    {
        const float size = 80;
        sld_starPercent = Progress(Tone.Yellow, length, 40);
        stars = new Node[3];
        var place = 0f;
        for (var i = 0; i < 3; i++)
        {
            var pop = new Animator(new Animation("pop", 0.5f)
                .Zoom("Star", Ease.OutBack, (0, 0.3f), (0.16f, 1.25f), (0.5f, 1)).Turn("Star", Ease.OutBack, (0, -70), (0.4f, 0)));
            // Starts hidden over the empty star. OnRefreshCollect wakes it once the score is
            // there.
            stars[i] = new RectNode("Reached", size, size, pop).Hidden().With(Sparks(), Picture("Ui/icon_star", size).Named("Star"));
            // A star stands at the end of its share of the bar. With a length of 1000 the marks
            // are at 270, 700 and 1000, and half the star's size is taken off to centre it there.
            place += length * persents[i];
            sld_starPercent.With(Frame(size, size, Empty(size), stars[i]).At(Align.Left, place - size / 2, 2));
        }
        return sld_starPercent;
    }

    static Node Empty(float size)
    {
        var star = Picture("Ui/icon_star_empty", size);
        return star.With(new Image(Art("Sparks/star")) { TakesPointer = false, Color = Color.Hex("#8D84DB") }.Framed(size * 0.66f, size * 0.66f));
    }

    static Node Sparks() => new Particles
    {
        Sprites = [Art("Sparks/star"), Art("Sparks/dot")], Burst = 12, FliesApart = true, Radius = 16, Speed = (160, 420), Speeds = [1, 0.1f],
        Size = (12, 30), Sizes = [1, 0], Life = (0.35f, 0.6f), Colors = [Color.White], Palette = [Tone.Yellow.Light, Tone.Yellow.Main, Color.White],
    }.Framed(0, 0);
}
