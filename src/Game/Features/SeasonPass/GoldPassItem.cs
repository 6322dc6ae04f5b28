/*
 * Offers the season pass as a section of the shop, as long as the player lacks it and its time
 * hasn't run out. Build lays out the ticket, the price button and a row of benefits, whose amounts
 * PassBenefits writes by itself once it is enabled. Refresh puts the store's local price in place
 * of the built-in one. The button only opens the box that sells the pass, after noting on that
 * box's control where the player came from.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The shop's section about the season pass. It leads to the box that sells it.</summary>
public sealed class GoldPassItem : ShopPart
{
    public Label txt_cost = null!;
    public Button btn_BuyGoldPass = null!;

    public override int Order => 10;

    public override string Key => "GoldPass";

    /// <summary>
    /// Both conditions must hold, and the end must lie strictly later than now: at the very second
    /// the pass ends, the section is no longer due.
    /// </summary>
    public override bool IsDue() => !Player.IsGoldPass && Player.GoldPassTime > GameHelper.GetCurTimestamp();

    protected internal override RectNode Build()
    {
        // The built-in price stays on the button until Refresh gets a non-empty one from the
        // store.
        txt_cost = Text(76, 290, Tone.Green.Letters, "$9.99");
        btn_BuyGoldPass = WideButton(Tone.Green, txt_cost, 350, 140);
        var ticket = Picture("SeasonPass/gold_pass", 300);
        // The turn goes from 9 to 5 and back to 9 within 4 seconds. It ends where it starts, so
        // the loop has no jump.
        ticket.Node.Add(new Animator(new Animation("sway", 4).Turn("", Ease.InOutSine, (0, 9), (2, 5), (4, 9)).Loop()));
        return Frame(Width, 708, Plate("Ui/box", Width, 640).With(
            new RectNode("Window", 948, 428, new Clip()).At(Align.Upper, 0, -26)
                .With(Picture("SeasonPass/gold_pass_meadow", 456).At(Align.Upper)),
            ticket.At(Align.UpperLeft, 44, -104),
            ShopLook.Seal(Tone.Purple, Words("popup_goldpass_x3-value", 50, 150, Tone.Purple.Letters), 206).At(Align.Upper, 284, -88),
            btn_BuyGoldPass.At(Align.Upper, 284, -294),
            Things().At(Align.Lower, 0, 32)).At(Align.Lower),
            Plate("Ui/title_yellow", 640, 160).At(Align.Upper)
                .With(Words("ui_gold_pass", 74, 410, Tone.Yellow.Letters, upper: true).At(Align.Center, 0, 10)));
    }

    static Node Things()
    {
        // The same labels go into the component and into the row below, because PassBenefits
        // writes its amounts through these fields. obj_unlimit is left out here, so nothing takes
        // the place of the ads icon once ads are gone.
        var things = new PassBenefits
        {
            txt_gold = Amount(), txt_unlimitsp = Amount(), txt_revive = Amount(), txt_harm = Amount(),
            txt_clearline = Amount(), txt_doubleball = Amount(), txt_rock = Amount(),
            obj_removeAllAds = PassBenefits.Thing("ads_icon", 88, Words("ui_shop_no_ads", 32, 118, Tone.Red.Letters)),
        };
        // A thing is 88 * 1.5 = 132 wide. Eight take 1056, and seven gaps of -14 bring that to
        // 958, just within the frame of 960.
        return things.Framed(960, 150).With(Row(-14,
            PassBenefits.Thing("main_11", 88, things.txt_gold),
            PassBenefits.Thing("item_icon_resurrection", 88, things.txt_revive),
            PassBenefits.Thing("item_icon_ps_unlimited", 88, things.txt_unlimitsp),
            PassBenefits.Thing("item_icon_hammer", 88, things.txt_harm),
            PassBenefits.Thing("item_icon_eliminate", 88, things.txt_clearline),
            PassBenefits.Thing("item_icon_add_ball01", 88, things.txt_doubleball),
            PassBenefits.Thing("item_icon_rocket", 88, things.txt_rock),
            things.obj_removeAllAds).At(Align.Center));

        static Label Amount() => Text(40, 130, ShopLook.OnGold);
    }

    protected override void OnCreate() => btn_BuyGoldPass.Clicked = static () =>
    {
        // Set before the box is shown, since the box reads its source and type from this control
        // for its reports.
        Control<GoldPassControlA>(UIKey.UI_GoldPassA).SetAnalyticData(G_from._shop, G_pop_type._click_show);
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.Show(UIKey.UI_GoldPassA);
    };

    public override void Refresh()
    {
        // At least one product of the GoldPass type must be configured, or the index throws. A
        // null or empty price leaves the label as it is.
        if (GameHelper.GetLocalPriceByProductId(DataHelper.GetPurchaseVOsByType(IapProductType.GoldPass)[0].productId) is { Length: > 0 } price)
            txt_cost.Text = price;
    }
}
