namespace BrickVolley;

/// <summary>The template of a ball skin.</summary>
public sealed record BallSettingStruct(BallType ballType, Node ball);

/// <summary>What the aim line has to know of the next shot.</summary>
public sealed class ShootBallInfo
{
    public float raidus;
    public float speed;
}
