namespace BrickVolley;

/// <summary>A rocket of the player's. Several start from one place, so each rises to a place of its own.</summary>
public sealed class ShakeRocketBullet : RocketBullet
{
    /// <summary>How far the place may stray.</summary>
    public float FirstRadius = 0.5f;

    protected override Vector2 RisePoint => base.RisePoint + Rng.InDisc() * FirstRadius;
}
