namespace BrickVolley;

/// <summary>Lets a brick's picture breathe and sway by itself, and give way where a ball hits.</summary>
public sealed class Wobble : Component, IHitPart
{
    const float calming = 7, quiver = 26;

    public required Node Body;

    /// <summary>As a share of its size.</summary>
    public float Breath = 0.02f;

    /// <summary>Degrees to either side.</summary>
    public float Sway;

    /// <summary>How far a hit presses it in, as a share of its size, and how far it tips it, in degrees.</summary>
    public float Softness = 0.15f, Tilt;

    float lastHit;
    Vector2 push;

    protected override void OnEnable()
    {
        lastHit = -10;
        Body.LocalScale = Vector2.One;
        Body.LocalAngle = 0;
    }

    public void OnHit(in Contact contact) => (lastHit, push) = (Clock.Now, contact.Normal);

    /// <summary>Something else happens to it than a hit.</summary>
    public void Shake() => (lastHit, push) = (Clock.Now, Vector2.UnitY);

    protected override void OnFrame()
    {
        if (Get<Freezable>() is { isIce: true })
        {
            Body.LocalScale = Vector2.One;
            Body.LocalAngle = 0;
            return;
        }
        // Neighbours don't move in step.
        var place = Node.Position;
        var rhythm = MathF.Sin(Clock.Now * 2.6f + place.X * 1.7f + place.Y * 0.9f);
        var since = Clock.Now - lastHit;
        var shock = MathF.Exp(-calming * since);
        var press = Breath * rhythm + Softness * shock * MathF.Cos(quiver * since) * (push.X * push.X - push.Y * push.Y);
        Body.LocalScale = new(1 - press, 1 + press);
        Body.LocalAngle = Sway * rhythm + Tilt * shock * MathF.Sin(quiver * since) * (push.X + push.Y);
    }
}
