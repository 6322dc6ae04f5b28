namespace BrickVolley;

/// <summary>The tail of a volley's first ball.</summary>
public sealed class BallTrail : Component
{
    public Node Effect = null!;

    public void ShowTrail() => Effect.Active = true;

    public void HideTrail() => Effect.Active = false;

    protected override void OnEnable() => HideTrail();
}
