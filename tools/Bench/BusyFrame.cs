namespace BrickVolley.Bench;

/// <summary>The same among bricks that do the most when they are hit: beams, petals that pass hits on, flashes, wobbles.</summary>
sealed class BusyFrame : BattleFrame
{
    protected override string What => base.What + ", among the busiest bricks";

    protected override BrickType[] Kinds =>
    [
        BrickType.SunFlower, BrickType.LaserCross, BrickType.Virus, BrickType.Clay, BrickType.Lighting, BrickType.Ninja, BrickType.Orange,
        BrickType.CureBrick, BrickType.Campass, BrickType.SnowLaucher, BrickType.StoneStatue1,
    ];
}
