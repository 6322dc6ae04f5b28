/*
 * Keeps the bank on the home screen in step with the player's data and decides when it puts a
 * panel forward. Build makes the nodes, OnCreate binds the button, and Refresh redraws from
 * Player, on its event and again once the panel has closed. Offer is a path of its own: it
 * introduces the bank, or passes on the wish that PiggyBankWin leaves in
 * GlobalValue.needOpenPbBox.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The piggy bank with its amount, beside Play.</summary>
public sealed class PiggyBankHome : HomePart
{
    const string picture = "Assets/Prefabs/Sprites/PigBank/piggy_bank_main_levelicon0{0}.png";
    const float height = 180, heightWithAmount = 257;

    public Button btn_PigBank = null!;
    public Label txt_PigBank = null!;
    public Node Amount = null!;
    public RectNode tran_pigbank = null!;

    /// <summary>Knows "normal" and "full".</summary>
    public Animator pbAni = null!;

    public override IEnumerable<Button> OffWhileStarsFly => [btn_PigBank];

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.UI_RefreshMainMenuPigBank, _ => Refresh()),
        (OZKEvent.EventType.UI_ClosePigBankPanel, OnClosePigBankPanel),
    ];

    protected internal override Node Build()
    {
        txt_PigBank = Words("", 38, 140);
        pbAni = new Animator(
            new Animation("normal", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("full", 1.3f).Zoom("", Ease.InOutSine, (0, 1), (0.25f, 1.1f), (0.5f, 1), (1.3f, 1)).Loop());
        btn_PigBank = new Button().Framed(120, 130, new Image());
        btn_PigBank.Node.Zoom = 1.35f;
        Amount = new RectNode("Amount", 161, 60).With(Plate("Ui/counter_pill", 161, 56).With(txt_PigBank.At(Align.Center)));
        tran_pigbank = new RectNode("PigBank", 161, heightWithAmount).With(Frame(161, height, btn_PigBank).At(Align.Upper), Amount.At(Align.Lower));
        return new RectNode("PigBankBlock", 170, 260, pbAni).With(tran_pigbank.At(Align.Lower)).At(Align.Lower, 415, 212);
    }

    protected override void OnCreate() => Bind(btn_PigBank, _click_pig_bank, static () => OpenPack(UIKey.UI_PigBankA));

    public override void Refresh()
    {
        // Levels of 0 and below, such as the -1 that Offer looks for, mean there is no bank to
        // show yet.
        Look!.Active = Player.PigBankLv > 0;
        if (!Look.Active)
            return;
        var saved = Player.PigBankDiamond;
        var isFull = saved >= PlayerInfoHelper.Instance.GetPigbankMaxDiamondByLv();
        var key = isFull ? "ui_home_heart_full" : "";
        txt_PigBank.Text = isFull ? LanUtil.getValue(key) : saved.ToString();
        txt_PigBank.Node.Need<CLabel>().SetKeyValue(key, "");
        pbAni.SetTrigger(isFull ? "full" : "normal");
        Amount.Active = saved > 0;
        // Without an amount the block shrinks from 257 to 180, the height of the picture's frame.
        // As the block stands on its lower edge, the picture moves down into the space of the
        // hidden plate.
        tran_pigbank.Height = saved > 0 ? heightWithAmount : height;
        SpriteHelper.SetImage(btn_PigBank.Node.Need<Image>(), GameHelper.SbAppendFormat(picture, Player.PigBankLv), UIKey.UI_Main, true);
    }

    /// <summary>Introduces itself, and asks to be emptied when a win has filled it.</summary>
    public HomeStep Offer()
    {
        // The introduction goes first: while the level is -1 and high enough a player level is
        // reached, needOpenPbBox isn't even looked at.
        if (Player.PigBankLv == -1 && Player.CurrentLevelNum >= GameSetting.mPigBankUnLockLV)
            return Offer(UIKey.UI_PigBankOpen);
        if (!GlobalValue.needOpenPbBox)
            return HomeStep.Nothing;
        // Cleared before the offer, so one full bank leads to one request and not to another on
        // each visit.
        GlobalValue.needOpenPbBox = false;
        return OfferPack(UIKey.UI_PigBankA);
    }

    void OnClosePigBankPanel(EventArgsBase? args)
    {
        Refresh();
        Menu.CheckShowBox();
    }
}
