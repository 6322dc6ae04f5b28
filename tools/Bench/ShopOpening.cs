/*
 * Opens the shop and returns the slowest of the next 120 frames. It asks for plain frames, so time
 * spent on compiling counts here.
 */
namespace BrickVolley.Bench;

sealed class ShopOpening : Figure
{
    protected override string What => "of the processor's time for the slowest frame while the shop opens";

    protected override double Bound => 50;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 42);
        UIManager.Ins.Show(UIKey.UI_Shop);
        return Enumerable.Range(0, 120).Max(_ => game.Frame());
    }
}
