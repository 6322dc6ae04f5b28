namespace BrickVolley;

/// <summary>The tail of a volley's first ball.</summary>
public sealed class BallTrail : Component
{
    public Node Effect = null!;

    public void ShowTrail() => Effect.Active = true;

    public void HideTrail() => Effect.Active = false;

    /// <summary>After a jump to another place.</summary>
    public void CutOff() => Effect.Get<Trail>()?.Clear();

    protected override void OnEnable() => HideTrail();
}
