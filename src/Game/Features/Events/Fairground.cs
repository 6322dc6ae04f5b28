/*
 * Builds the wheel and four tents as separate buildings on a common ground line, and lets them
 * grow when the events page opens. Build stores them in Buildings, wheel first, and Rise goes
 * through that array in the same order. The wheel turns by a looping animation of its own, apart
 * from the rising.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Tents around a big wheel, at the head of the events page.</summary>
public sealed class Fairground : Component
{
    const int gondolas = 8;
    const float radius = 140, roundTime = 48, riseTime = 0.5f;

    static readonly (string Tent, float X, float Y)[] tents = [("green", 418, 10), ("blue", -388, 16), ("yellow", -168, 16), ("red", 60, 10)];

    public RectNode[] Buildings = [];

    /// <summary>Its lower edge is the ground.</summary>
    internal static Fairground Build()
    {
        var fair = new Fairground();
        fair.Buildings = [BigWheel(), .. tents.Select(static tent => Standing(Picture("Events/tent_" + tent.Tent), tent.X, tent.Y))];
        return fair.Framed(1080, 420).With(fair.Buildings);
    }

    /// <summary>
    /// The frame has no size and lies at the building's foot, so stretching its height from 0
    /// leaves the foot in place.
    /// </summary>
    static RectNode Standing(Image building, float x, float y)
    {
        building.RectNode.Pivot = new(0.5f, 0);
        return Frame(0, 0, building.At(Align.Lower)).At(Align.Lower, x, y);
    }

    static RectNode BigWheel()
    {
        // Wheel and gondolas turn by opposite angles in the same time: after 12 seconds -90 and
        // +90 cancel out. The paths must match the node names given below.
        var turn = new Animation("turn", roundTime).Turn("Wheel", Ease.Linear, (0, 0), (roundTime, -360));
        var wheel = Picture("Events/wheel").Named("Wheel");
        for (var i = 0; i < gondolas; i++)
        {
            // Gondola 2 of 8 sits at a quarter turn, straight above the hub at (0, 140).
            var angle = MathF.Tau * i / gondolas;
            // They hang down all the way round.
            turn.Turn("Wheel/" + i, Ease.Linear, (0, 0), (roundTime, 360));
            wheel.With(Picture("Events/gondola_" + (i % 4 + 1)).Named($"{i}").At(Align.Center, radius * MathF.Cos(angle), radius * MathF.Sin(angle)));
        }
        return Frame(0, 0, new RectNode("Turning", 0, 0, new Animator(turn.Loop()))
            .With(Picture("Events/wheel_legs").At(Align.Center, 0, -88), wheel).At(Align.Lower, 0, 190)).At(Align.Lower, 266, 16);
    }

    /// <summary>One after the other they grow out of the ground.</summary>
    internal void Rise()
    {
        for (var i = 0; i < Buildings.Length; i++)
        {
            // Flattened at once, so that a building waiting for its turn isn't seen. The fifth
            // starts after 0.24 seconds.
            Buildings[i].LocalScale = new(1, 0);
            Buildings[i].ScaleTo(Vector2.One, riseTime).With(Ease.OutBack).After(0.06f * i);
        }
    }
}
