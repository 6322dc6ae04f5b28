/*
 * Offers revive cards for diamonds while NextLevel.Exists holds. Refresh finds the row in the
 * config and writes its cost and amount on the labels that Build made. A press hands the same row
 * to the box for props and opens it, so nothing is paid here.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;
using static BrickVolley.ShopLook;

namespace BrickVolley;

/// <summary>Three revive cards for diamonds. The box for props sells them.</summary>
public sealed class ShopReviveCardItem : ShopPart
{
    /// <summary>
    /// Null until Refresh finds a row; until then a press only makes its sound.
    /// </summary>
    CoinBuyShopVO? _vo;

    public Label txt_Cost = null!;
    public Label txt_num = null!;
    public Button mbtn = null!;

    public override int Order => 70;

    public override string Key => "ReviveCard";

    /// <summary>They are for levels.</summary>
    public override bool IsDue() => NextLevel.Exists;

    protected internal override RectNode Build()
    {
        txt_Cost = Text(66, 190, Tone.Green.Letters);
        txt_num = Text(88, 200, Tone.Green.Letters);
        mbtn = Price(Row(10, Picture("Ui/icon_diamond", 76), txt_Cost.Hugging()), 350, 124);
        return Frame(Width, 250, Plate("Ui/panel_green", Width, 226).With(
            Glow(420, 0.8f).At(Align.Left, -20, 20), Card(-16, 24, 0), Card(16, 196, 0), Card(0, 110, 22),
            Words("item_move-up-card_name", 50, 212, Tone.Green.Letters).At(Align.Center, -8, 48), txt_num.At(Align.Center, -8, -30),
            mbtn.At(Align.Right, -32, 4)).At(Align.Lower));
    }

    static Node Card(float angle, float x, float y)
    {
        var card = Picture("Ui/icon_revive_card", 186).At(Align.Left, x, 14 + y);
        card.Node.LocalAngle = -angle;
        return card;
    }

    protected override void OnCreate() => mbtn.Clicked = OnClickItem;

    public override void Refresh()
    {
        // The first row of this type counts. Its items must hold at least two numbers, since the
        // first two go to the amount label and to the box.
        _vo = ConfigManager.Instance.Get<CoinBuyShopConfig>()?.list.Find(static row => row.type == CoinBuyShopType.ReviveToken);
        if (_vo is null)
            return;
        txt_Cost.Text = _vo.cost.ToString();
        txt_num.Text = UIHelper.Instance.GetResShowTextByCount(_vo.items[0], _vo.items[1]);
    }

    void OnClickItem()
    {
        GameSoundManager.instance.playSound("button");
        if (_vo is null)
            return;
        // The data goes in before the box is shown, so that it is there when the box opens.
        Control<BuyPropControl>(UIKey.UI_BuyProp).setData(_vo.items[0], _vo.items[1], _vo.cost);
        UIManager.Ins.Show(UIKey.UI_BuyProp);
    }
}
