namespace BrickVolley;

/// <summary>Shines while balls pass.</summary>
public sealed class UseGlow : Component
{
    const float warming = 25, cooling = 8;

    public required SpriteView Light;

    /// <summary>How much of it one sees at its brightest.</summary>
    public float Strength = 1;

    /// <summary>Seconds for which it stays.</summary>
    public float activeKeepTime;

    /// <summary>From 0 at rest to 1 while balls pass.</summary>
    public float Heat { get; private set; }

    protected override void OnEnable() => activeKeepTime = Heat = 0;

    protected override void OnFrame()
    {
        Heat = activeKeepTime > 0
            ? Math.Min(1, Heat + warming * Clock.Delta)
            : Heat * MathF.Exp(-cooling * Clock.Delta);
        activeKeepTime = Math.Max(0, activeKeepTime - Clock.Delta);
        Light.Color = Light.Color.WithAlpha(Strength * Heat);
    }
}
