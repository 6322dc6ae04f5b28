using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// What flies into the counters. The entry shows it; then its animator is switched off and code moves it. Since copies
/// are used again, the entry sets everything that code changes.
/// </summary>
static class RewardEffects
{
    const int diamonds = 12;
    const float opening = 0.65f;

    [Template("Assets/Prefabs/Effect/UI/PaidItem_diamonds_fx.prefab", EffectDataBase.Label)]
    static Node BuildDiamonds()
    {
        var entry = new Animation("burst", opening).Fade("", Ease.OutQuad, (0, 0), (0.14f, 0.9f), (opening, 0));
        var burst = Effect("PaidItem_diamonds_fx", 700, entry);
        for (var i = 0; i < diamonds; i++)
        {
            var name = $"diamond{i}";
            // Spread as evenly as a sunflower's seeds.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var place = new Vector2(cos, sin) * 265 * MathF.Sqrt((i + 0.6f) / diamonds);
            var spread = 0.26f + 0.012f * i;
            entry.Show(name, (0, true))
                .Shift(name, Ease.OutBack, (0, default), (spread, place), (opening, place * 1.06f))
                .Zoom(name, Ease.OutBack, (0, 0.2f), (spread, 1.25f))
                .Turn(name, Ease.OutQuad, (0, -90), (opening, i % 3 * 12 - 12));
            burst.With(Picture("Ui/icon_diamond", 96).Named(name));
        }
        return burst;
    }

    [Template("Assets/Prefabs/Effect/UI/PaidItemfx.prefab", EffectDataBase.Label)]
    static Node BuildIcon() =>
        Effect("PaidItemfx", 520, new Animation("show", 0.5f)
                .Fade("", Ease.OutQuad, (0, 0), (0.12f, 0.9f), (0.5f, 0))
                .Zoom("Image", Ease.OutBack, (0, 0.2f), (0.3f, 1)))
            .With(new Particles
            {
                Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 45, IsLooping = true, StaysInWorld = true, Radius = 50, Speed = (10, 60),
                Size = (16, 40), Sizes = [1, 0], Life = (0.25f, 0.5f), Colors = [Color.White], Palette = [Color.Hex("#FFE06A"), Color.White],
            }.Framed(0, 0), Blank(220, 220, keepsAspect: true).Named("Image"));

    /// <summary>With a glow behind it, on a canvas of its own that the player of effects puts in front.</summary>
    static Node Effect(string key, float glow, Animation entry) =>
        new RectNode(key, glow, glow, new EffectUnit { Key = key }, new Canvas(), new Animator(entry),
            new Image(Art("Sparks/glow")) { TakesPointer = false, Color = Color.Hex("#FFF6C8") });
}
