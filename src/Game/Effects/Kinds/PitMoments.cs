/*
 * Registers two effects put together from the parts of Fx: the wheel that flies off in a splash,
 * and a ring with confetti and hearts.
 */
namespace BrickVolley;

/// <summary>What one sees when a pit is opened.</summary>
static class PitMoments
{
    [TemplateList]
    static IEnumerable<Template> Moments() =>
    [
        Fx.Effect("53_ValveWheel_fx", Wheel),
        Fx.Effect("53_Saved_fx", () => Fx.Build(Fx.OnGrid, Fx.Ring(Tone.Yellow.Light, 4, 0.5f), Fx.Confetti(30, 7),
            Fx.Rising(12, 1, [Tone.Red.Light, Tone.Red.Main], Fx.Spark("heart")))),
    ];

    /// <summary>It flies off in a high arc.</summary>
    static Node Wheel()
    {
        // A burst of one. Thrown straight up at 6 against a gravity of 14, it peaks after about
        // 0.43 seconds and falls for the rest of its 1.1.
        var wheel = Fx.Shards(1, [Color.White], Fx.Art("Bricks/water_valve_wheel"));
        (wheel.Radius, wheel.FliesApart, wheel.Direction, wheel.Spread, wheel.Speed, wheel.Speeds) = (0, false, 90, 50, 6, [1]);
        (wheel.Size, wheel.Life, wheel.Angle, wheel.Spin, wheel.Gravity) = (0.84f, 1.1f, 0, 900, new(0, -14));
        return Fx.Build(Fx.OnGrid, Fx.Splash(24, Fx.Shades(Tone.Blue)), Fx.Ring(Tone.Blue.Light, 2), wheel);
    }
}
