/*
 * Gives the player a piggy bank of level 1 and invites them to look into it. Refresh does the
 * giving, so neither button has to be pressed for it. Both buttons and the back key end in Hide,
 * which lets the home screen go on with its offers unless follows says that the bank's own box has
 * been opened.
 */
using static BrickVolley.G_open_pigbank_scene_g_act;
using static BrickVolley.Kit;
using static BrickVolley.PackLook;

namespace BrickVolley;

/// <summary>Hands over the piggy bank: it is the player's from the moment it is shown.</summary>
[Box(UIKey.UI_PigBankOpen, address)]
public sealed class PigBankOpenBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/PigBank/PigBankOpenBoxPanel.prefab";

    /// <summary>The bank's own box comes next; the home screen's other offers wait for its end.</summary>
    bool follows;

    public Button btn_close = null!;
    public Button btn_LetsGo = null!;

    protected override void OnCreate()
    {
        Report(_show);
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_LetsGo.Clicked = OnClickLetsGo;
    }

    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        // The level is set before the event goes out, so that whoever redraws the bank on it
        // already reads level 1.
        Manager.SetPigBankLv(1);
        Manager.SaveDataToDisk(0.1f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshMainMenuPigBank);
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    /// <summary>Also by the back key.</summary>
    public override void Hide(bool isDestroy = false)
    {
        // A call for a node that is already destroyed ends here and sends no second event.
        if (Node.IsDestroyed)
            return;
        base.Hide(isDestroy);
        // Skipped after "let's go": the home screen would otherwise put its next offer on top of
        // the bank's box. MainMenu calls CheckShowBox itself in OnClosePigBankPanel.
        if (!follows)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void OnClickLetsGo()
    {
        Report(_click_go);
        GameSoundManager.instance.playSound("button");
        // Set before Show, so the control knows where the box was opened from when it appears.
        Control<PackControl>(UIKey.UI_PigBankA).SetAnalyticData(G_from._main, G_pop_type._click_show);
        UIManager.Ins.Show(UIKey.UI_PigBankA);
        // Has to be set before Hide, which reads it.
        follows = true;
        Hide(true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_open_pigbank_scene(act);

    [Template(address)]
    static Node Build()
    {
        var panel = new PigBankOpenBoxPanel { btn_close = CloseButton(), btn_LetsGo = WideButton(Tone.Green, "ui_piggy_lets_go", 500) };
        return PlainBox(panel, BoxOrder.Main, new RectNode("Box", 900, 1160, new Image(Art("Ui/card_pink"))).With(
            Rays(860, Color.White.WithAlpha(0.7f)).At(Align.Center, 0, 170),
            Diamonds().At(Align.Center, 0, 430),
            Plate("Sparks/soft_shadow", 460, 90).At(Align.Center, 0, -40),
            Picture("Ui/icon_piggy", 440).Entering(Fall(0.15f), Breathe()).At(Align.Center, 0, 160),
            Words("ui_piggy_open_text", 50, 760).Dark().Sized(760, 200).At(Align.Center, 0, -210),
            panel.btn_LetsGo.At(Align.Lower, 0, 56),
            Ribbon(Tone.Red, "ui_piggy_title").At(Align.Upper, 0, 96),
            panel.btn_close.At(Align.UpperRight, 14, 100)));
    }

    /// <summary>They drop into it, one after the other.</summary>
    static RectNode Diamonds()
    {
        // The last diamond is gone at 1.98 s, which leaves a short rest before the round of 2.4 s
        // starts again.
        var drops = new Animation("drop", 2.4f).Loop();
        var row = new RectNode("Diamonds", new Animator(drops));
        for (var i = 0; i < 3; i++)
        {
            // The three start to fall at 0.8, 1.2 and 1.6 s. The name joins each picture to its
            // keys in the animation.
            var (name, start) = ($"Diamond{i}", 0.8f + i * 0.4f);
            row.With(Picture("Ui/icon_diamond", 110).Named(name));
            // Each pops up in the 0.2 s before its start, falls 190 in 0.36 s, and shrinks away
            // only at the end of the fall, as if swallowed by the pig.
            drops.Zoom(name, Ease.OutBack, (start - 0.2f, 0), (start, 1), (start + 0.3f, 1), (start + 0.38f, 0))
                .Shift(name, Ease.InQuad, (start, default), (start + 0.36f, new(0, -190)));
        }
        return row;
    }
}
