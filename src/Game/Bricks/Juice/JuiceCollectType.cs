/*
 * Names the juices, whose values index JuiceBottle.Fruits and JuiceDieCollect's drops.
 */
namespace BrickVolley;

public enum JuiceCollectType { Orange, WaterMelon, BlackBerry, Kiwi }
