/*
 * Plays a short farewell of the level's picture, about 1.2 seconds long. Remember must run while
 * the bricks still stand, as it copies what is needed to draw them later. Begin then sets each
 * brick's delay by its distance from the given point and starts the clock and the particles.
 * OnFrame moves the clock on, and Draw works out each brick's size from it.
 */
using System.Numerics;

namespace BrickVolley;

/// <summary>
/// Remembers the picture with which a level began. When its last brick is gone, the whole figure lights up once more,
/// from that brick outwards, and bursts into confetti.
/// </summary>
public sealed class PictureWink : Drawable
{
    /// <summary>Seconds until the light has reached the furthest brick; how long a brick comes, stays and goes.</summary>
    const float spread = 0.35f, come = 0.22f, stay = 0.4f, go = 0.25f;

    readonly List<(Sprite Picture, Matrix3x2 Place, Rect Area, float Delay)> bricks = [];

    /// <summary>
    /// Infinity stays infinity when Clock.Delta is added, so nothing is drawn until Begin sets it
    /// to 0.
    /// </summary>
    float time = float.PositiveInfinity;

    public Particles Stars = null!, Confetti = null!;

    internal static Node Build()
    {
        var wink = new PictureWink { SortingLayer = "above_brick", Order = 40, Stars = Fx.Twinkles(40, 0, Color.Hex("#FFF6C8"), 0.8f), Confetti = Fx.Confetti(70, 13) };
        // The confetti starts after 0.97 seconds, just when the bricks begin to shrink.
        wink.Confetti.Delay = spread + come + stay;
        foreach (var part in (Particles[])[wink.Stars, wink.Confetti])
            (part.SortingLayer, part.Order) = ("above_brick", 41);
        var node = new Node("Wink", wink);
        node.Add(new Node("Light", wink.Stars, wink.Confetti) { Active = false });
        return node;
    }

    internal void Begin(Vector2 from)
    {
        if (bricks.Count == 0)
            return;
        // The extra 0.01 keeps the division below from being 0 / 0 when a single brick lies
        // exactly at the starting point.
        var furthest = bricks.Max(brick => Vector2.Distance(brick.Place.Translation, from)) + 0.01f;
        for (var i = 0; i < bricks.Count; i++)
            bricks[i] = bricks[i] with { Delay = spread * Vector2.Distance(bricks[i].Place.Translation, from) / furthest };
        // M31 and M32 are the x and y of a matrix's translation, so this box spans the bricks'
        // origins, not their edges.
        Vector2 low = new(bricks.Min(static brick => brick.Place.M31), bricks.Min(static brick => brick.Place.M32)),
            high = new(bricks.Max(static brick => brick.Place.M31), bricks.Max(static brick => brick.Place.M32));
        Stars.Field = Confetti.Field = high - low;
        Stars.Node.Position = (low + high) / 2;
        // Switched off first, so that the node becomes active anew even if it still was from an
        // earlier run.
        Stars.Node.Active = false;
        Stars.Node.Active = true;
        time = 0;
    }

    protected override void OnFrame() => time += Clock.Delta;

    /// <summary>The level stands, and nothing is broken yet.</summary>
    internal void Remember()
    {
        time = float.PositiveInfinity;
        bricks.Clear();
        foreach (var unit in LevelManager.Instance.battleLevelController.levelGrid.unitList)
            if (unit.Get<BrickBase>()?.Sp is { Sprite: { } picture } view)
                bricks.Add((picture, view.Node.WorldMatrix, view.Area, 0));
    }

    protected override void Draw(Painter painter, Color tint)
    {
        if (time > spread + come + stay + go)
            return;
        foreach (var (picture, place, area, delay) in bricks)
        {
            var age = time - delay;
            // Counted from the common time and not from age: the bricks come one after another but
            // leave together.
            var leaving = Math.Clamp((time - spread - come - stay) / go, 0, 1);
            if (age <= 0)
                continue;
            var coming = Math.Min(1, age / come);
            // Halfway through coming the size is 1.35 * 0.5 = 0.675, at its end 1; halfway through
            // leaving it is 0.75.
            var size = (1 + 0.35f * MathF.Sin(coming * MathF.PI)) * coming * (1 - leaving * leaving);
            // Scaling comes before the placing matrix, so a brick grows around its own origin. The
            // fading value is 0.9 once the brick has come and reaches 0 about 0.56 seconds later.
            painter.Picture(picture, Matrix3x2.CreateScale(size) * place, area, tint, Math.Max(0, 0.9f - 1.6f * (age - come)), SpriteView.Unit);
        }
    }
}
