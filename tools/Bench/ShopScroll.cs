namespace BrickVolley.Bench;

sealed class ShopScroll : Figure
{
    protected override string What => "of the processor's time for the slowest frame while the shop opens and is scrolled to its end";

    protected override double Bound => 50;

    protected override string Unit => "ms";

    protected override double Measure()
    {
        using var game = new DrawnGame(level: 42);
        PlayerInfoManager.instance.CurSettingInfo.ShowShopSign = false;
        UIManager.Ins.Show(UIKey.UI_Shop);
        return Enumerable.Range(0, 420).Max(frame =>
        {
            if (frame >= 120 && World.Find<ShopPanel>() is { } shop)
                shop.Scroll.VerticalPosition = 1 - (frame - 120) / 299f;
            return game.Frame();
        });
    }
}
