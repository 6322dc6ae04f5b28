/*
 * Registers the effect of a fox with flying straw and moves it in a bow from one point to another.
 * Play only shows the jump; which stack holds the fox is up to its caller.
 */
namespace BrickVolley;

/// <summary>The fox between two hay stacks; straw flies where it leaves.</summary>
static class FoxJump
{
    const string key = "fox_jump_fx";

    [TemplateList]
    static IEnumerable<Template> Effects() =>
    [
        Fx.Effect(key, static () =>
        {
            var straw = Fx.Shards(0, Fx.Shades(Tone.Yellow), Fx.Spark("shard_splinter"));
            (straw.Rate, straw.Duration, straw.StaysInWorld, straw.Size) = (70, 0.3f, true, (0.08f, 0.18f));
            return Fx.Build(Fx.OnGrid, straw).With(Fx.Picture("Fox", Fx.Art("Bricks/fox_jump")));
        }),
    ];

    public static void Play(Vector2 from, Vector2 to, float seconds)
    {
        if (GameEffectManager.instance.PlayEffectGet(key, from, seconds + 0.05f) is not { } fox)
            return;
        // A longer jump rises higher: a distance of 2 gives 0.5 + 0.24 = 0.74.
        var height = 0.5f + 0.12f * Vector2.Distance(from, to);
        fox.LocalScale = LevelManager.Scale;
        // Its picture runs to the left.
        fox.Child("Fox")!.Need<SpriteView>().FlipX = to.X > from.X;
        // The tween is linear because Glide.Leap eases the share itself.
        Tween.Run(0, 1, seconds, share => fox.Position = Glide.Leap(from, to, height, share), fox).With(Ease.Linear);
    }
}
