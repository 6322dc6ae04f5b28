namespace BrickVolley;

/// <summary>Where the template of a ball skin is found.</summary>
public sealed record BallSettingStruct(BallType ballType, string Address)
{
    public Node ball => Assets.Get<Node>(Address);
}
