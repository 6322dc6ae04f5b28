using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The shop's section with all diamond packs.</summary>
public sealed class DiamondItemGroup : ShopPart
{
    const int packs = 6;

    public DiamondItem[] items = [];

    public override int Order => 95;

    public override string Key => "DiamondParent";

    protected internal override RectNode Build()
    {
        items = [.. Enumerable.Range(0, packs).Select(static _ => Card())];
        var grid = new GridLayout { Columns = 3, CellSize = new(316, 404), Spacing = new(22, 22) };
        return new RectNode("", Width, 830, grid).With([.. items.Select(static item => item.Node)]);
    }

    /// <summary>The whole card is the button.</summary>
    static DiamondItem Card()
    {
        var item = new DiamondItem
        {
            txt_Num = Text(72, 280, Tone.Blue.Letters), txt_Cost = Text(54, 220, Tone.Green.Letters), img_Pack = Picture("Ui/diamonds_1", 174), mbtn = new Button(),
        };
        return item.Framed(316, 404, new Image(Art("Ui/panel_blue")), item.mbtn).With(
            item.txt_Num.At(Align.Upper, 0, -8), item.img_Pack.At(Align.Center, 0, 16),
            Plate("Ui/button_small_green", 268, 104).With(item.txt_Cost.At(Align.Center, 0, 4)).At(Align.Lower, 0, 24));
    }

    public override void Refresh()
    {
        foreach (var (item, pack) in items.Zip(DataHelper.GetPurchaseVOsByType(IapProductType.Coin)))
            item.SetItemData(pack);
    }
}
