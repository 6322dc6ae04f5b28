namespace BrickVolley;

/// <summary>What the aim line has to know of the next shot.</summary>
public sealed class ShootBallInfo
{
    public float raidus;
    public float speed;
}
