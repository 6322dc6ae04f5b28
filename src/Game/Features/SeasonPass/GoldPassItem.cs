using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The shop's section about the season pass. It leads to the box that sells it.</summary>
public sealed class GoldPassItem : Component
{
    const string key = "GoldPass";

    public Label txt_cost = null!;
    public Button btn_BuyGoldPass = null!;

    [Template($"Assets/Prefabs/UI/Shop/{key}.prefab")]
    static Node Build()
    {
        var item = new GoldPassItem { txt_cost = Text(76, 290, Tone.Green.Letters, "$9.99") };
        item.btn_BuyGoldPass = WideButton(Tone.Green, item.txt_cost, 350, 148);
        var ticket = Picture("SeasonPass/gold_pass", 300);
        ticket.Node.Add(new Animator(new Animation("sway", 4).Turn("", Ease.InOutSine, (0, 9), (2, 5), (4, 9)).Loop()));
        return new RectNode(key, 992, 640, item, new PoolAble { ObjTypeInPool = key }).With(
            Plate("Ui/card_gold", 992, 640),
            new RectNode("Window", 968, 440, new Clip()).With(Picture("SeasonPass/gold_pass_meadow", 456).At(Align.Upper)).At(Align.Upper, 0, -12),
            ticket.At(Align.UpperLeft, 40, -86),
            Picture("Events/burst_purple", 220).At(Align.Upper, 292, -30)
                .With(Words("popup_goldpass_x3-value", 48, 150, Tone.Purple.Letters).Sized(150, 130).At(Align.Center)),
            item.btn_BuyGoldPass.At(Align.Upper, 284, -262),
            Things().At(Align.Lower, 0, 24));
    }

    static Node Things()
    {
        var things = new PassBenefits
        {
            txt_gold = Amount(), txt_unlimitsp = Amount(), txt_revive = Amount(), txt_harm = Amount(),
            txt_clearline = Amount(), txt_doubleball = Amount(), txt_rock = Amount(),
            obj_removeAllAds = PassBenefits.Thing("ads_icon", 88, Words("ui_shop_no_ads", 32, 118, Tone.Red.Letters)),
        };
        return things.Framed(960, 150).With(Row(-14,
            PassBenefits.Thing("main_11", 88, things.txt_gold),
            PassBenefits.Thing("item_icon_resurrection", 88, things.txt_revive),
            PassBenefits.Thing("item_icon_ps_unlimited", 88, things.txt_unlimitsp),
            PassBenefits.Thing("item_icon_hammer", 88, things.txt_harm),
            PassBenefits.Thing("item_icon_eliminate", 88, things.txt_clearline),
            PassBenefits.Thing("item_icon_add_ball01", 88, things.txt_doubleball),
            PassBenefits.Thing("item_icon_rocket", 88, things.txt_rock),
            things.obj_removeAllAds).At(Align.Center));

        static Label Amount() => Text(40, 130, Tone.Yellow.Letters);
    }

    protected override void OnCreate() => btn_BuyGoldPass.Clicked = static () =>
    {
        UIManager.Ins.Control<GoldPassControlA>(UIKey.UI_GoldPassA).SetAnalyticData(G_from._shop, G_pop_type._click_show);
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.Show(UIKey.UI_GoldPassA);
    };

    protected override void OnEnable()
    {
        if (GameHelper.GetLocalPriceByProductId(DataHelper.GetPurchaseVOsByType(IapProductType.GoldPass)[0].productId) is { Length: > 0 } price)
            txt_cost.Text = price;
    }
}
