namespace BrickVolley;

public sealed partial class MedalRankRobot
{
    /// <summary>What it has won while the player was away. So far it rests meanwhile.</summary>
    public void AddIdleScore() { }
}
