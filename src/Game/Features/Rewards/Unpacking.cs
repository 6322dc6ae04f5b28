namespace BrickVolley;

/// <summary>
/// How boxes are opened: they shake, the lid flies off, and something jumps out. A view has the box in "Place", what
/// jumps out in "Good", what is then told about it in "News", and "Burst".
/// </summary>
static class Unpacking
{
    const float width = 234, height = 247;

    /// <summary>From one tremble to the next.</summary>
    const float tremble = 0.09f;

    /// <summary>Where a thing comes from, seen from where it stays.</summary>
    static readonly Vector2 inBox = new(0, -520);

    /// <summary>A closed box that breathes.</summary>
    internal static Animation Closed(string name) => new Animation(name, 1.6f)
        .Scale("Place/Box", Ease.InOutSine, (0, new(1)), (0.4f, new(1.03f, 0.97f)), (0.8f, new(1)), (1.2f, new(0.98f, 1.03f)), (1.6f, new(1)))
        .Turn("Place/Box", Ease.Linear, (0, 0))
        .Shift("Place/Box/Lid0", Ease.Linear, (0, default)).Turn("Place/Box/Lid0", Ease.Linear, (0, 0)).Fade("Place/Box/Lid0", Ease.Linear, (0, 1))
        .Zoom("Good", Ease.Linear, (0, 0)).Zoom("News", Ease.Linear, (0, 0)).Show("Burst", (0, false)).Loop();

    /// <param name="opens">When the lid flies off.</param>
    /// <param name="lids">Lids that the box tries on its way, the last one being what it is.</param>
    internal static Animation Open(string name, float length, float opens, int lids = 1, int allLids = 1)
    {
        var animation = new Animation(name, length);
        var turns = new List<(float, float)> { (0, 0) };
        for (var time = tremble; time < opens - tremble; time += tremble)
            turns.Add((time, (turns.Count % 2 == 0 ? 1 : -1) * (2 + 8 * time / opens)));
        turns.Add((opens - tremble / 2, 0));
        animation.Turn("Place/Box", Ease.InOutSine, [.. turns]);

        var scales = new List<(float, Vector2)> { (0, new(1)) };
        for (var lid = 0; lid < allLids; lid++)
        {
            var path = "Place/Box/Lid" + lid;
            var (from, to) = (opens * lid / lids, opens * (lid + 1) / lids);
            animation.Show(path, lid == 0 ? [(0, true), (to, lids == 1)] : [(0, false), (from, lid < lids), (to, lid == lids - 1)]);
            if (lid > 0 && lid < lids)
                scales.AddRange([(from - 0.05f, new(1)), (from + 0.05f, new(1.14f, 0.9f)), (from + 0.2f, new(1))]);
            if (lid == lids - 1)
                animation.Shift(path, Ease.OutQuad, (opens, default), (opens + 0.55f, new(230, 640)))
                    .Turn(path, Ease.OutQuad, (opens, 0), (opens + 0.55f, -260))
                    .Fade(path, Ease.InQuad, (opens, 1), (opens + 0.55f, 0));
            else
                animation.Shift(path, Ease.Linear, (0, default)).Turn(path, Ease.Linear, (0, 0)).Fade(path, Ease.Linear, (0, 1));
        }
        scales.AddRange([(opens - 0.12f, new(1.12f, 0.82f)), (opens + 0.06f, new(0.9f, 1.16f)), (opens + 0.28f, new(1))]);
        animation.Scale("Place/Box", Ease.InOutSine, [.. scales]);
        return animation.JumpOut(opens);
    }

    /// <summary>One more thing out of a box that is open.</summary>
    internal static Animation Again(string name, float length) => new Animation(name, length)
        .Turn("Place/Box", Ease.Linear, (0, 0))
        .Scale("Place/Box", Ease.InOutSine, (0, new(1)), (0.16f, new(1.12f, 0.82f)), (0.3f, new(0.92f, 1.12f)), (0.5f, new(1)))
        .Show("Place/Box/Lid0", (0, false))
        .JumpOut(0.24f);

    static Animation JumpOut(this Animation animation, float at) => animation
        .Show("Burst", (0, false), (at, true))
        .Shift("Good", Ease.OutBack, (at, inBox), (at + 0.45f, default))
        .Zoom("Good", Ease.OutBack, (at, 0), (at + 0.5f, 1))
        .Turn("Good", Ease.OutQuad, (at, -50), (at + 0.5f, 0))
        .Zoom("News", Ease.OutBack, (at + 0.45f, 0), (at + 0.75f, 1));

    internal static Node Burst()
    {
        var sparks = Fx.Shards(40, [.. Fx.Candy.Select(static tone => tone.Light), Color.White], Fx.Spark("star"), Fx.Spark("confetti"), Fx.Spark("dot"));
        (sparks.Direction, sparks.Spread, sparks.FliesApart, sparks.Speed, sparks.Life) = (90, 110, false, (6, 15), (0.7f, 1.3f));
        var burst = new RectNode("Burst").With(Fx.Sparks(Fx.Flash(Tone.Yellow.Light, 9, 0.4f), Fx.Ring(Tone.Yellow.Light, 7), sparks));
        GameHelper.SetFxSortLayer(burst, "above_ui");
        return burst.Hidden();
    }

    /// <summary>Its pictures come with the gift.</summary>
    internal static RectNode Box(Image ground, params ReadOnlySpan<Image> lids)
    {
        var box = new RectNode("Box", width, height) { Pivot = new(0.5f, 0.1f) };
        box.With(ground);
        for (var i = 0; i < lids.Length; i++)
            box.With(lids[i].Named("Lid" + i));
        return new RectNode("Place") { Zoom = 1.9f }.With(box);
    }

    internal static Image Part(string name) => Kit.Blank(width, height).Named(name);
}
