/*
 * Builds the ring of nine lamps and lights it according to one number from 0 to 1. Build lays each
 * dark bulb under a hidden bright one, using Place to turn a share of the round into a position.
 * Setting Value fills the ring of light and switches the bright bulbs together, and Glide moves
 * Value over time through that same setter.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A lamp for each win, clockwise; light runs along them.</summary>
public sealed class OneShotRing : Component
{
    const int count = 9;

    /// <summary>From the middle to the lamps.</summary>
    internal const float Radius = 350;

    float value;

    public Image Lit = null!;
    public Node[] Lamps = [];

    internal static OneShotRing Build()
    {
        var ring = new OneShotRing
        {
            Lit = Picture("Events/shot_ring_lit"),
            Lamps = [.. Enumerable.Range(0, count).Select(static _ => (Node)Picture("Events/bulb_on", 128).Hidden())],
        };
        ring.Lit.FillWay = FillWay.Clockwise;
        ring.Framed(0, 0).With(Picture("Events/shot_ring").At(Align.Center, 0, -10), ring.Lit);
        for (var i = 0; i < count; i++)
        {
            ring.Lamps[i].Add(new Animator(new Animation("light", 0.4f).Zoom("", Ease.OutBack, (0, 0.3f), (0.14f, 1.4f), (0.4f, 1))));
            // Adding 1 puts the first lamp 40 degrees past the top and the last one, at share 1,
            // on the top itself.
            var place = Place((i + 1f) / count);
            ring.With(Frame(0, 0, Picture("Events/bulb_off", 104), ring.Lamps[i]).At(Align.Center, place.X, place.Y));
        }
        return ring;
    }

    /// <param name="share">Of the whole round, from the top.</param>
    internal static Vector2 Place(float share)
    {
        // Sine goes to X and cosine to Y, so share 0 gives (0, 350) and 0.25 gives (350, 0), which
        // runs clockwise.
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return new Vector2(sin, cos) * Radius;
    }

    /// <summary>How much of it shines, from 0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Lit.Amount = value;
            // A lamp lights when the light has all but reached it. At 3/9 the product is about 3,
            // above 2.99 but not 3.99, so three lamps shine; the margin of 0.01 absorbs rounding.
            for (var i = 0; i < Lamps.Length; i++)
                Lamps[i].Active = value * count > i + 0.99f;
        }
    }

    public void Glide(float to, float seconds, float after = 0) =>
        Tween.Run(Value, to, seconds, light => Value = light, this).With(Ease.InOutSine).After(after);
}
