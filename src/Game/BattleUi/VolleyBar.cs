using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>While the balls fly: take the volley back, for diamonds, or call the balls home.</summary>
public sealed class VolleyBar : HudPart
{
    const string undoEffect = "Battlepage_timeback_fx";

    /// <summary>The player went to buy diamonds for it.</summary>
    bool havePurchaseSuccessAndNeedUndo;

    /// <summary>There is a volley that hasn't been taken back.</summary>
    bool isOffered;

    /// <summary>For reports.</summary>
    public string LevelType = G_level_type._continuous, UndoType = G_coin_use_g_use_type._normal_withdraw;

    /// <summary>With each undo the next one costs more.</summary>
    public bool GetsDearer;

    public Button btn_withdrawn = null!;
    public Fader UndoFader = null!;
    public Node obj_withdrawnFree = null!;

    /// <summary>Its parent is the price with the diamond.</summary>
    public Label txt_withdrawnCost = null!;

    public Button btn_recyle = null!;

    /// <summary>The buttons' grounds, where hard levels don't change them.</summary>
    public Image? img_undobg, img_recylebg;

    /// <summary>Points at the button that calls the balls home.</summary>
    public Node obj_recyleGuide = null!;

    /// <summary>Told when the player wants to undo, before anything is paid.</summary>
    public Action? Undoing;

    /// <summary>Told when the volley is taken back: whatever says that it lost the level must go.</summary>
    public Action? Undone;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.BATTLE_SHOW_RECYLE, OnVolley),
        (OZKEvent.EventType.BATTLE_SHOW_BASIC, _ => obj_recyleGuide.Active = false),
        (OZKEvent.EventType.BATTLE_SHOW_RECYLEGUIDE, _ => obj_recyleGuide.Active = true),
        (OZKEvent.EventType.Game_Retry, _ => EndUndo()),
    ];

    int Price => GameSetting.mWithdrawnCost + (GetsDearer ? GameSetting.mWithDrawnAddCost * Player.WithDrawnCount : 0);

    bool CanPayUndo => obj_withdrawnFree.Active || Player.Diamond >= Price;

    /// <param name="looks">Gets the buttons' colours, where there are hard levels.</param>
    public static VolleyBar Build(LevelLooks? looks = null)
    {
        var bar = new VolleyBar { btn_withdrawn = new Button(), btn_recyle = new Button(), UndoFader = new Fader() };
        bar.btn_withdrawn.Framed(330, 176, new TouchArea(), bar.UndoFader);
        bar.btn_recyle.Framed(560, 176, new TouchArea());
        if (looks is null)
        {
            bar.btn_withdrawn.With(bar.img_undobg = Plate("Ui/button_blue", 330, 176));
            bar.btn_recyle.With(bar.img_recylebg = Plate("Ui/button_green", 560, 176));
        }
        else
        {
            looks.Add(bar.btn_withdrawn, static tone => Plate("Ui/button_" + tone, 330, 176));
            looks.Add(bar.btn_recyle, static tone => Plate(tone == "blue" ? "Ui/button_green" : "Ui/button_yellow", 560, 176));
        }
        bar.txt_withdrawnCost = Text(54, 110, Tone.Blue.Letters);
        bar.btn_withdrawn.With(Row(18, Picture("Ui/sign_undo", 84),
            Row(8, Picture("Ui/icon_diamond", 60), bar.txt_withdrawnCost.Hugging()),
            bar.obj_withdrawnFree = Words("ui_battle_free", 54, 164, Tone.Blue.Letters).Hugging()).At(Align.Center, 0, 6));
        bar.btn_recyle.With(Row(20, Picture("Ui/sign_arrow_down", 62),
            Words("ui_battle_recall", 64, 360, upper: true).Hugging()).At(Align.Center, 0, 8));
        bar.obj_recyleGuide = TipGuideHand.Build(150).Hidden().At(Align.Center, 170, -10);
        FieldBars.Band("RecyleWiget", isAbove: false, new RectNode("Slide", new RowLayout { Spacing = 40, Align = Align.Center }).Filling(top: 10)
            .With(bar.btn_withdrawn, bar.btn_recyle.With(bar.obj_recyleGuide))).Add(bar);
        return bar;
    }

    protected override void OnCreate()
    {
        btn_withdrawn.Clicked = OnClickUndo;
        btn_recyle.Clicked = RecyleALlBalls;
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        StopWaitingForDiamonds();
    }

    void OnVolley(EventArgsBase? args)
    {
        isOffered = true;
        obj_recyleGuide.Active = false;
    }

    /// <summary>Offers it no more; the next volley brings it back.</summary>
    public void EndUndo() => isOffered = btn_withdrawn.IsInteractable = false;

    /// <summary>Once a win is certain, one only watches.</summary>
    protected override void OnFrame()
    {
        var can = isOffered && BattleBase.Running is { CanUndo: true };
        btn_withdrawn.IsInteractable = can;
        UndoFader.Alpha = can ? 1 : 0.55f;
        btn_recyle.IsInteractable = BattleBase.Running is { IsWinCertain: false };
    }

    public void ShowUndoPrice(bool isFree)
    {
        // A trial from the editor costs nothing.
        isFree |= LevelManager.IsTest;
        obj_withdrawnFree.Active = isFree;
        txt_withdrawnCost.Node.Parent!.Active = !isFree;
        txt_withdrawnCost.Text = Price.ToString();
    }

    void OnClickUndo()
    {
        Report(G_battle_scene_g_act._click_withdraw);
        GameSoundManager.instance.playSound("button");
        Undoing?.Invoke();
        if (CanPayUndo)
        {
            Undo();
            return;
        }
        if (!UIManager.Ins.Show(UIKey.UI_BuyDiamond))
            return;
        BattleBase.Running!.IsPause = true;
        havePurchaseSuccessAndNeedUndo = true;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_HideBuyDiamond, OnHideBuyDiamond);
    }

    void Undo(bool isAfterPurchase = false)
    {
        if (BattleBase.Running?.Undo() != true)
            return;
        EndUndo();
        Undone?.Invoke();
        GameEffectManager.instance.PlayLocalUIEffect(undoEffect, Node.GetAbove<Canvas>()!.Node, default, 0.7f);
        if (obj_withdrawnFree.Active)
        {
            ShowUndoPrice(isFree: false);
            return;
        }
        var price = Price;
        // The diamond box still counts up what was bought, from before this payment.
        if (isAfterPurchase)
            GlobalValue.withdrawnCost = price;
        PlayerInfoManager.instance.Pay(price, UndoType);
        if (!GetsDearer)
            return;
        PlayerInfoManager.instance.SetWithDrawnCount(Player.WithDrawnCount + 1);
        ShowUndoPrice(isFree: false);
    }

    /// <summary>The player comes back from buying diamonds, or from not buying any.</summary>
    void OnHideBuyDiamond(EventArgsBase? args)
    {
        var isWanted = havePurchaseSuccessAndNeedUndo;
        StopWaitingForDiamonds();
        BattleBase.Running!.IsPause = false;
        if (isWanted && CanPayUndo)
            Undo(isAfterPurchase: true);
    }

    void StopWaitingForDiamonds()
    {
        havePurchaseSuccessAndNeedUndo = false;
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_HideBuyDiamond, OnHideBuyDiamond);
    }

    /// <summary>Calls all balls home.</summary>
    void RecyleALlBalls()
    {
        Report(G_battle_scene_g_act._click_collect_ball);
        GameSoundManager.instance.playSound("button");
        GameSoundManager.instance.playSound("sound_ball_recall");
        obj_recyleGuide.Active = false;
        BattleBase.Running!.ReycleAllBalls(true, 0.2f);
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_battle_scene(LevelType, act, "");
}
