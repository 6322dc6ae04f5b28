/*
 * Scrolls the shop in 240 frames and returns the longest, less the time for compiling.
 */
namespace BrickVolley.Bench;

sealed class ShopScroll : Figure
{
    protected override string What => "of the processor's time for the slowest frame while the shop is scrolled from end to end";

    protected override double Bound => 16;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 42);
        PlayerInfoManager.instance.CurSettingInfo.ShowShopSign = false;
        UIManager.Ins.Show(UIKey.UI_Shop);
        // Two seconds pass first, so the work of opening stays out of the result.
        game.Run(2);
        var column = World.Find<ShopPanel>()!.Scroll;
        return game.LongestFrame(240, share => column.VerticalPosition = 1 - share);
    }
}
