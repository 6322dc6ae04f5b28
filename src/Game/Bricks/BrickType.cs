/*
 * Numbers the kinds by their place in the list, from Normal at 0, since no member sets a value of
 * its own. Inserting, removing or moving a name therefore shifts the later ones, and BrickTypes
 * also compares kinds by range.
 */
namespace BrickVolley;

/// <summary>The kinds of bricks and obstacles. Levels name them, and saves hold their numbers: add new ones at the end.</summary>
public enum BrickType
{
    Normal, TriangleLeftTop, TriangleRightTop, TriangleLeftBottom, TriangleRightBottom, Normal1x2, Normal1x3,
    Normal1x4, Normal1x5, Normal1x6, Normal1x7, Normal2x2, TriangleLeftTop2x2, TriangleRightTop2x2,
    TriangleLeftBottom2x2, TriangleRightBottom2x2, Normal2x1, Normal3x1, Normal4x1, Normal5x1, Normal6x1,
    /// <summary>
    /// Bomb2x2 is 22 and Bomb3x3 is 23; a name put in before them would turn a stored 22 into
    /// something else.
    /// </summary>
    Normal7x1, Bomb2x2, Bomb3x3, Switch, InvsibleSwich, HorizontalRotation, CrossRotation, MultiDirection, Bubble,
    Balloon, Coke, HorizontalBomb, VerticalBomb, LaserHorizontal, LaserVertical, LaserCross, Lighting, Missile,
    Wood1, Wood2, Wood3, Cage, RotationCan, FakeCoke, AddBall, Clay, Campass, Washer, Chocolate, Ninja, Cake,
    /// <summary>
    /// StoneStatue1 to StoneStatue5 must stay together, as IsStoneStatue accepts whatever lies
    /// between them.
    /// </summary>
    Portal, Toast, Suprise, Cloud, LockBox, BrickKey, Snow, Ice, WaterMelon, WaterMelonPieces, StoneStatue1,
    StoneStatue2, StoneStatue3, StoneStatue4, StoneStatue5, HayStrack, Refrigerator, CandyHaw1, CandyHaw2, Lego,
    Orange, JuiceBottle1x2, JuiceBottle2x1, JuiceBottle2x2, Truck2x1, Truck3x1, Truck4x1, Truck5x1, Virus,
    JucieWaterMelon, BlackBerry, Kiwi, MultiJuiceBottle2x2, Rock, WaterValve3X1, WaterTrap5x5, WaterValve2X1,
    TreeStone3x1, TreeStone2x1, StoneTrap, WaterTrap4x4, WaterTrap6x6, WaterTrap7x7, StoneTrap4x4, StoneTrap6x6,
    StoneTrap7x7, TrainHead, TrainCabin, SurivalRewardKey, TrafficLight2x1, TrafficLight3x1, TrafficLight4x1,
    /// <summary>
    /// CureBrick splits the traffic lights into two runs, which IsTrafficLight tests separately.
    /// </summary>
    TrafficLight5x1, CureBrick, TrafficLight1x2, TrafficLight1x3, TrafficLight1x4, TrafficLight1x5,
    MissileLauncher2x2, Carrot, Chicken, SunFlower, FruitBasket, HourGlass, GoldCoin, InvisibleRotation, Variety,
    SnowLaucher, SnowMan, SulfuricAcid, MoveTable, SpikedWall, Vine, GoldBox, Rabbit,
}
