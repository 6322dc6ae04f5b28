/*
 * Builds the templates of the effects in which a collected thing flies to its counter. Trail makes
 * the plain ones, with a tail, one picture and a CollectTrail aimed at a counter; Cake makes one
 * whose CollectTrail holds eight slices instead. Both take their streak and stars from Tail, so a
 * change there shows in every trail.
 */
namespace BrickVolley;

/// <summary>Collected things on their way to their counter.</summary>
static class Trails
{
    static readonly string juiceCounter = CollectTrail.CounterOf(WinConditonType.Juice);

    [TemplateList]
    static IEnumerable<Template> All() =>
    [
        Trail("Default_trail_fx", Tone.Yellow, null),
        Trail("Bottle_trail_fx", Tone.Yellow, "bottle_slot_orange", CollectTrail.CounterOf(WinConditonType.OrangeJuice)),
        Trail("50_juice_trail01_fx", Tone.Yellow, "bottle_slot_orange", juiceCounter),
        Trail("50_juice_trail02_fx", Tone.Red, "bottle_slot_melon", juiceCounter),
        Trail("50_juice_trail03_fx", Tone.Purple, "bottle_slot_blackberry", juiceCounter),
        Trail("50_juice_trail04_fx", Tone.Green, "bottle_slot_kiwi", juiceCounter),
        Trail("59_GoldCoin_trail_fx", Tone.Yellow, "gold_coin", CollectTrail.GoldCounter),
        Fx.Effect("Cake_trail_fx", Cake),
    ];

    static Template Trail(string key, Tone tone, string? brick, string counter = CollectTrail.AnyCounter) => Fx.Effect(key, () =>
    {
        var thing = new SpriteView(brick is null ? null : Fx.Art("Bricks/" + brick)) { SortingLayer = Fx.OnScreen, Order = 1 };
        // Jump finds the picture by its path, so the name given to it must stay the same as that
        // of the node.
        return Fx.Build(Fx.OnScreen, [.. Tail(tone), new CollectTrail { Sr = thing, TarTag = counter, WaitTime = 0.05f }, Jump("Thing")]).With(new Node("Thing", thing));
    });

    static Node Cake()
    {
        const float middle = 0.45f;
        var trail = new CollectTrail { WaitTime = 0.05f };
        // The slices go round in steps of 45 degrees, from 157.5 for the first to -157.5 for the
        // last.
        for (var i = 0; i < 8; i++)
        {
            // Each picture has the size of the whole cake; the slice flies about its own middle.
            var (sin, cos) = MathF.SinCos((157.5f - 45 * i) * (MathF.PI / 180));
            var picture = Fx.Picture("Picture", Fx.Art($"Bricks/cake_piece_{i}"), Fx.OnScreen);
            // Undoes the slice's own offset, so that all pictures start on one middle and form a
            // whole cake. Piece0 stands near (-0.42, 0.17) and its picture at (0.42, -0.17) within
            // it.
            picture.LocalPosition = new Vector2(cos, sin) * -middle;
            trail.Pieces.Add(new Node($"Piece{i}") { LocalPosition = new Vector2(cos, sin) * middle }.With(picture));
        }
        // The nodes in Pieces are the same ones that hang below the effect.
        return Fx.Build(Fx.OnScreen, [.. Tail(Tone.Red), trail]).With([.. trail.Pieces]);
    }

    static Component[] Tail(Tone tone)
    {
        var stars = Fx.Twinkles(40, 0.25f, tone.Light, 1);
        (stars.IsLooping, stars.StaysInWorld) = (true, true);
        return [new Trail { Color = tone.Light.WithAlpha(0.7f), StartWidth = 0.4f, Time = 0.22f }, stars];
    }

    /// <summary>It swells before it leaves.</summary>
    static Animator Jump(string path) => new(new Animation("jump", 0.3f).Zoom(path, Ease.OutQuad, (0, 0.8f), (0.15f, 1.35f), (0.3f, 1)));
}
