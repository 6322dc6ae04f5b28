/*
 * Builds a box that offers one purchase, fills it from its control, and turns a press into payment
 * and goods. Build makes the nodes and OnCreate binds the two buttons. Refresh must run before a
 * press, because it fetches the control from which OnClickBuy reads goods, cost and count. A
 * successful payment leads to the reward, a success event and the hiding of the box; a refused one
 * leads to SendForDiamonds.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Sells some pieces of a prop, or revive cards, for diamonds.</summary>
[Box(UIKey.UI_BuyProp, address)]
public sealed class BuyPropPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Battle/BuyPropPanel.prefab";
    const float width = 860, height = 960;

    BuyPropControl mControl = null!;

    public Label txt_propName = null!;
    public Label txt_propInfo = null!;
    public Label txt_num = null!;
    public Label txt_cost = null!;
    public Image img_Prop = null!;
    public Button btn_buy = null!;
    public Button btn_Close = null!;
    public Animator mAni = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new BuyPropPanel
        {
            txt_propName = Text(78, 600, Tone.Purple.Letters),
            txt_propInfo = Text(50, 680).Dark(),
            txt_num = Text(92, 240, Tone.Purple.Letters),
            txt_cost = Text(76, 200, Tone.Green.Letters),
            img_Prop = Blank(300, 300, keepsAspect: true),
        };
        panel.txt_propName.UpperCase = true;
        panel.txt_propInfo.RectNode.Height = 140;
        var rays = Picture("Sparks/rays", 640);
        rays.Color = Tone.Yellow.Light.WithAlpha(0.8f);
        // One even turn of 360 in 12 seconds; the end looks like the start, so the loop shows no
        // jump.
        rays.Node.Add(new Animator(new Animation("turn", 12).Turn("", Ease.Linear, (0, 0), (12, 360)).Loop()));
        panel.btn_buy = WideButton(Tone.Green, Row(12, Picture("Ui/icon_diamond", 86), panel.txt_cost), 480, 166);
        panel.btn_Close = CloseButton();
        var box = Box(panel, BoxOrder.Main, width, height, Tone.Purple, panel.txt_propName,
            rays.At(Align.Center, 0, 130),
            panel.img_Prop.At(Align.Center, 0, 140),
            panel.txt_num.At(Align.Center, 150, 20),
            panel.txt_propInfo.At(Align.Center, 0, -120),
            panel.btn_buy.At(Align.Lower, 0, 90),
            panel.btn_Close.At(Align.UpperRight, 14, 120));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_buy.Clicked = OnClickBuy;
        btn_Close.Clicked = OnClickClose;
    }

    /// <summary>
    /// Without goods in the control it returns early, and the labels and picture keep what they
    /// had.
    /// </summary>
    public override void Refresh()
    {
        mControl = Control<BuyPropControl>();
        if (mControl.mData is not { } goods)
            return;
        txt_cost.Text = mControl.Cost.ToString();
        txt_num.Text = "x" + mControl.Num;
        txt_propInfo.Text = LanUtil.getValue(goods.desc);
        txt_propName.Text = LanUtil.getValue(goods.name);
        UIHelper.Instance.SetResImgByVOWithOriSize(img_Prop, goods, mUIKey);
    }

    void OnClickBuy()
    {
        GameSoundManager.instance.playSound("button");
        // Pressed again while the box goes, it has nothing to offer any more.
        if (mControl.mData is not { } goods)
            return;
        var use = goods.resType == ResType.ReviveCard ? G_coin_use_g_use_type._shop_purchase_revive : G_coin_use_g_use_type._buy_prop;
        // The order matters: the reward and the success event come only after Pay has returned
        // true, and a refusal leaves before either.
        if (!Manager.Pay(mControl.Cost, use, goods.id))
        {
            SendForDiamonds();
            return;
        }
        PlayerInfoHelper.Instance.Reward([goods.id, mControl.Num], G_get_scene._in_game_purchase, RewardUIType.FlyOnly);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_BuyPropSuccess, new TEventArgs<int>(goods.resSubType));
        Hide(true);
    }

    /// <summary>
    /// If the shop is the current screen, this box hides and the shop is told to turn to its
    /// diamonds. Over other screens the box isn't hidden here and UI_BuyDiamond is shown. The event
    /// about too little gold goes out in both cases, after the screens have been dealt with.
    /// </summary>
    void SendForDiamonds()
    {
        if (UIManager.Ins.curUI == UIKey.UI_Shop)
        {
            Hide(true);
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToShopDiamond);
        }
        else
            UIManager.Ins.Show(UIKey.UI_BuyDiamond);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowGoldNotEnough);
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        // Only starts the animation; unlike after a purchase, Hide isn't called here.
        mAni.SetTrigger("disappear");
    }
}
