using static BrickVolley.BrickScoreType;
using static BrickVolley.BrickType;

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
            [Normal, TriangleLeftTop, TriangleRightTop, TriangleLeftBottom, TriangleRightBottom, Normal1x2, Normal1x3,
            Normal1x4, Normal1x5, Normal1x6, Normal1x7, Normal2x2, TriangleLeftTop2x2, TriangleRightTop2x2,
            TriangleLeftBottom2x2, TriangleRightBottom2x2, Normal2x1, Normal3x1, Normal4x1, Normal5x1, Normal6x1,
            Normal7x1, Bomb2x2, Bomb3x3]),
        (300, Hit, [Switch, InvsibleSwich]),
        (0, None, [HorizontalRotation, CrossRotation, MultiDirection]),
        (1000, Die, [Bubble]),
        (1500, Die, [Coke, Balloon]),
        (200, Die, [HorizontalBomb, VerticalBomb]),
        (0, None, [LaserHorizontal, LaserVertical, LaserCross]),
        (200, Die, [Lighting]),
        (2500, Die, [Wood1]),
        (200, Hit, [Missile]),
        (2500, Die, [Wood2, Wood3]),
        (1000, Die, [Cage]),
        (0, None, [RotationCan]),
        (500, Die, [FakeCoke]),
        (0, None, [AddBall]),
        (1000, Die, [Clay]),
        (2500, Die, [Campass]),
        (1500, Die, [Washer]),
        (0, None, [Chocolate]),
        (500, Die, [Ninja]),
        (1500, Die, [Cake]),
        (0, None, [Portal]),
        (1500, None, [Toast]), // collected, not broken
        (200, Die, [Suprise]),
        (500, Die, [Cloud]),
        (2500, Die, [LockBox]),
        (1000, Die, [BrickKey]),
        (1500, Die, [Snow, Ice]),
        (100, Die, [WaterMelon, WaterMelonPieces]),
        (500, Die, [HayStrack]),
        (200, Die, [StoneStatue1, StoneStatue2, StoneStatue3, StoneStatue4, StoneStatue5]),
        (1500, Die, [Refrigerator]),
        (200, Die, [CandyHaw1, CandyHaw2, Lego]),
        (100, Die, [Orange]),
        (1500, Die, [JuiceBottle1x2, JuiceBottle2x1, JuiceBottle2x2]),
        (500, Die, [Truck2x1, Truck3x1, Truck4x1, Truck5x1]),
        (100, Die, [Virus, BlackBerry, Kiwi]),
        (500, None, [MultiJuiceBottle2x2]), // collected, not broken
        (100, Die, [Rock]),
        (500, Die,
            [TrainHead, TrainCabin, TrafficLight2x1, TrafficLight3x1, TrafficLight4x1, TrafficLight5x1, TrafficLight1x2,
            TrafficLight1x3, TrafficLight1x4, TrafficLight1x5]),
        (300, Die, [CureBrick]),
        (1500, Die, [MissileLauncher2x2]),
        (500, Die, [Chicken]),
        (100, Die, [SunFlower, FruitBasket]),
    ];

    protected override IEnumerable<BrickScoreVO> InitConfig()
    {
        var id = 0;
        foreach (var (points, type, kinds) in Scores)
            foreach (var kind in kinds)
                yield return new(++id, kind, points, type);
    }
}
