/*
 * Sorts kinds into families by ranges of their enum numbers, so the order in BrickType matters
 * here.
 */
namespace BrickVolley;

public static class BrickTypes
{
    /// <summary>
    /// Two ranges, because CureBrick stands between them.
    /// </summary>
    public static bool IsTrafficLight(this BrickType kind) =>
        kind is >= BrickType.TrafficLight2x1 and <= BrickType.TrafficLight5x1 or >= BrickType.TrafficLight1x2 and <= BrickType.TrafficLight1x5;

    public static bool IsStoneStatue(this BrickType kind) => kind is >= BrickType.StoneStatue1 and <= BrickType.StoneStatue5;
}
