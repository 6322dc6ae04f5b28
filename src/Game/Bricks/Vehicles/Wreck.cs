/*
 * Registers a half-second tipping effect for each listed vehicle kind and plays it where such a
 * brick was destroyed. Wrecks and Play both get the effect's name from KeyOf, so a kind missing
 * from the list has no template here to play.
 */
namespace BrickVolley;

/// <summary>A destroyed vehicle tips over and is gone, while its load flies up.</summary>
static class Wreck
{
    static readonly BrickType[] kinds =
        [BrickType.Truck2x1, BrickType.Truck3x1, BrickType.Truck4x1, BrickType.Truck5x1, BrickType.TrainHead, BrickType.TrainCabin];

    /// <summary>
    /// Direction 1 makes the horizontal scale negative and mirrors the effect; -1 leaves it as
    /// built.
    /// </summary>
    public static void Play(BrickBase brick, int direction) =>
        GameEffectManager.instance.PlayEffectScale(KeyOf(brick.BrickType), brick.CenterPos(), LevelManager.Scale * new Vector2(-direction, 1));

    static string KeyOf(BrickType kind) => $"wreck_{kind}_fx";

    [TemplateList]
    static IEnumerable<Template> Wrecks() => kinds.Select(static type => Fx.Effect(KeyOf(type), () =>
    {
        var kind = BrickKind.Of(type);
        // About the wheels on which it comes to stand.
        var pivot = new Vector2(kind.Columns * 0.4f - 0.3f, -0.3f);
        var body = Fx.Picture("Body", Fx.Art("Bricks/" + kind.Picture));
        // Cancels the pivot's offset, so the picture starts centred and still turns about the
        // pivot, at (0.5, -0.3) for two columns.
        body.LocalPosition = -pivot;
        // Longer vehicles tip less: two columns end at -25 degrees, five at -10. The paths must
        // match the node names Pivot and Body.
        return Fx.Build(Fx.OnGrid, new Animator(new Animation("tip", 0.5f)
                .Turn("Pivot", Ease.OutQuad, (0, 0), (0.22f, -34f / kind.Columns), (0.5f, -50f / kind.Columns))
                .Shift("Pivot", Ease.OutQuad, (0, default), (0.18f, new(0, 0.16f)), (0.5f, new(0, -0.1f)))
                .Fade("Pivot/Body", Ease.Linear, (0, 1), (0.25f, 1), (0.5f, 0))))
            .With(Fx.At(new Node("Pivot").With(body), pivot.X, pivot.Y));
    }));
}
