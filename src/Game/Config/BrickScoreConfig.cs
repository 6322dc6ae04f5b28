using static BrickVolley.BrickScoreType;

namespace BrickVolley;

/// <summary>
/// When a brick pays its points: never, with the volley's factor, or as they are. What is left when a level is won pays anyway.
/// </summary>
public enum BrickScoreType { None, Hit, Die }

/// <summary>The points of one kind of brick.</summary>
public sealed record BrickScoreVO(int id, BrickType brickKey, int scoreNum, BrickScoreType scoreType) : IConfigRow;

/// <summary>A kind that is missing here is worth nothing.</summary>
public sealed class BrickScoreConfig : BaseConfig<BrickScoreVO>
{
    /// <summary>Points, when they are paid, and for which kinds.</summary>
    static readonly (int points, BrickScoreType type, BrickType[] kinds)[] Scores =
    [
        (150, Hit,
        [
            BrickType.Normal, BrickType.TriangleLeftTop, BrickType.TriangleRightTop, BrickType.TriangleLeftBottom,
            BrickType.TriangleRightBottom, BrickType.Normal1x2, BrickType.Normal1x3, BrickType.Normal1x4,
            BrickType.Normal1x5, BrickType.Normal1x6, BrickType.Normal1x7, BrickType.Normal2x2,
            BrickType.TriangleLeftTop2x2, BrickType.TriangleRightTop2x2, BrickType.TriangleLeftBottom2x2,
            BrickType.TriangleRightBottom2x2, BrickType.Normal2x1, BrickType.Normal3x1, BrickType.Normal4x1,
            BrickType.Normal5x1, BrickType.Normal6x1, BrickType.Normal7x1, BrickType.Bomb2x2, BrickType.Bomb3x3,
        ]),
        (300, Hit, [BrickType.Switch, BrickType.InvsibleSwich]),
        (0, None, [BrickType.HorizontalRotation, BrickType.CrossRotation, BrickType.MultiDirection]),
        (1000, Die, [BrickType.Bubble]),
        (1500, Die, [BrickType.Coke, BrickType.Balloon]),
        (200, Die, [BrickType.HorizontalBomb, BrickType.VerticalBomb]),
        (0, None, [BrickType.LaserHorizontal, BrickType.LaserVertical, BrickType.LaserCross]),
        (200, Die, [BrickType.Lighting]),
        (2500, Die, [BrickType.Wood1]),
        (200, Hit, [BrickType.Missile]),
        (2500, Die, [BrickType.Wood2, BrickType.Wood3]),
        (1000, Die, [BrickType.Cage]),
        (0, None, [BrickType.RotationCan]),
        (500, Die, [BrickType.FakeCoke]),
        (0, None, [BrickType.AddBall]),
        (1000, Die, [BrickType.Clay]),
        (2500, Die, [BrickType.Campass]),
        (1500, Die, [BrickType.Washer]),
        (0, None, [BrickType.Chocolate]),
        (500, Die, [BrickType.Ninja]),
        (1500, Die, [BrickType.Cake]),
        (0, None, [BrickType.Portal]),
        (1500, None, [BrickType.Toast]), // collected, not broken
        (200, Die, [BrickType.Suprise]),
        (500, Die, [BrickType.Cloud]),
        (2500, Die, [BrickType.LockBox]),
        (1000, Die, [BrickType.BrickKey]),
        (1500, Die, [BrickType.Snow, BrickType.Ice]),
        (100, Die, [BrickType.WaterMelon, BrickType.WaterMelonPieces]),
        (500, Die, [BrickType.HayStrack]),
        (200, Die,
        [
            BrickType.StoneStatue1, BrickType.StoneStatue2, BrickType.StoneStatue3, BrickType.StoneStatue4,
            BrickType.StoneStatue5,
        ]),
        (1500, Die, [BrickType.Refrigerator]),
        (200, Die, [BrickType.CandyHaw1, BrickType.CandyHaw2, BrickType.Lego]),
        (100, Die, [BrickType.Orange]),
        (1500, Die, [BrickType.JuiceBottle1x2, BrickType.JuiceBottle2x1, BrickType.JuiceBottle2x2]),
        (500, Die, [BrickType.Truck2x1, BrickType.Truck3x1, BrickType.Truck4x1, BrickType.Truck5x1]),
        (100, Die, [BrickType.Virus, BrickType.BlackBerry, BrickType.Kiwi]),
        (500, None, [BrickType.MultiJuiceBottle2x2]), // collected, not broken
        (100, Die, [BrickType.Rock]),
        (500, Die,
        [
            BrickType.TrainHead, BrickType.TrainCabin, BrickType.TrafficLight2x1, BrickType.TrafficLight3x1,
            BrickType.TrafficLight4x1, BrickType.TrafficLight5x1, BrickType.TrafficLight1x2,
            BrickType.TrafficLight1x3, BrickType.TrafficLight1x4, BrickType.TrafficLight1x5,
        ]),
        (300, Die, [BrickType.CureBrick]),
        (1500, Die, [BrickType.MissileLauncher2x2]),
        (500, Die, [BrickType.Chicken]),
        (100, Die, [BrickType.SunFlower, BrickType.FruitBasket]),
    ];

    protected override void InitConfig()
    {
        var id = 0;
        foreach (var (points, type, kinds) in Scores)
            foreach (var kind in kinds)
                Add(new(++id, kind, points, type));
    }
}
