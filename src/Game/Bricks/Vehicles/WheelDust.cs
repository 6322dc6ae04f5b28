/*
 * Builds the looping smoke emitter for a vehicle template and returns it unstarted, since
 * PlaysOnEnable is off and the caller has to set it going.
 */
namespace BrickVolley;

/// <summary>What wheels throw up behind them.</summary>
static class WheelDust
{
    public static Particles Add(BrickTemplate brick, int columns)
    {
        // Rate and width grow with the vehicle: two columns give a rate of 28 over a field 1.3
        // wide.
        var dust = new Particles
        {
            SortingLayer = "above_brick", Sprites = [Kit.Art("Sparks/smoke")], Rate = 14 * columns, IsLooping = true,
            PlaysOnEnable = false, StaysInWorld = true,
            Field = new Vector2(columns * 0.8f - 0.3f, 0.04f), Speed = (0.1f, 0.5f), Spread = 100, Life = (0.25f, 0.5f),
            Size = (0.12f, 0.26f), Sizes = [0.4f, 1, 1.2f],
            StartColor = Color.Hex("#FFF3D6").WithAlpha(0.7f),
        };
        var node = brick.AddNode("Dust");
        node.LocalPosition = brick.Center - new Vector2(0, 0.34f);
        return node.Add(dust);
    }
}
