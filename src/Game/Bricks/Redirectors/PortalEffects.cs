/*
 * Builds the effect that a portal plays where a ball comes out, a ring with six small drops, in
 * white so that the tone passed along can tint them.
 */
namespace BrickVolley;

static class PortalEffects
{
    /// <summary>Tinted in the colour of the pair.</summary>
    [TemplateList]
    static IEnumerable<Template> All() =>
    [
        Fx.Effect("52_Portal_fx", static () =>
        {
            var drops = Fx.Shards(6, [Color.White], Fx.Spark("dot"));
            (drops.Gravity, drops.Life, drops.Size) = (default, (0.2f, 0.35f), (0.07f, 0.16f));
            return Fx.Build(Fx.OnGrid, Fx.Ring(Color.White, 1.5f, 0.35f), drops);
        }),
    ];
}
