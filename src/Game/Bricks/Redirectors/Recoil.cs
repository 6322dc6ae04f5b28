/*
 * Kick sets a timer that OnFrame runs down, so a kick during a squash starts it again at full
 * depth.
 */
namespace BrickVolley;

/// <summary>A barrel that squashes with each shot.</summary>
public sealed class Recoil : Component
{
    const float time = 0.16f, depth = 0.28f;

    public required Node Barrel;

    float left;

    public void Kick() => left = time;

    protected override void OnEnable()
    {
        left = 0;
        Barrel.LocalScale = Vector2.One;
    }

    protected override void OnFrame()
    {
        if (left == 0)
            return;
        // Stopping at exactly 0 lets this last pass restore the full scale before the check above
        // ends the work.
        left = Math.Max(0, left - Clock.Delta);
        var press = depth * left / time;
        Barrel.LocalScale = new(1 + press * 0.7f, 1 - press);
    }
}
