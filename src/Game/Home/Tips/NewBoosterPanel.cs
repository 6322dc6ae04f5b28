/*
 * Presents one unlocked booster with its name, text and picture. Build lays out empty labels and a
 * blank image, and Refresh fills them from the item that NewBoosterControl holds. The button leads
 * through ClaimProp to Hide, which announces the closing before the box goes. The reports share
 * recordStr, so Refresh has to set it before the first of them.
 */
using static BrickVolley.G_guide_tips_g_act;
using static BrickVolley.G_guide_tips_type;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Hands over a booster that the player has just unlocked.</summary>
[Box(UIKey.UI_NewBooster, address)]
public sealed class NewBoosterPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/NewBooster/NewBoosterPanel.prefab";

    NewBoosterControl? mcontrol;
    /// <summary>
    /// The booster's name for the reports. It stays empty without an item or for an id that the
    /// switch in Refresh doesn't list.
    /// </summary>
    string recordStr = "";

    public Label txt_name = null!;
    public Label txt_info = null!;
    public Image img_prop = null!;
    public Button btn_Claim = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new NewBoosterPanel();
        var rays = Picture("Sparks/rays", 620);
        rays.Color = Tone.Yellow.Light;
        // A full turn in 12 seconds at even speed: 360 degrees look like 0, so the loop shows no
        // seam.
        rays.Node.Add(new Animator(new Animation("turn", 12).Turn("", Ease.Linear, (0, 0), (12, 360)).Loop()));
        panel.img_prop = Blank(260, 260);
        panel.img_prop.Node.Add(new HomeThing { Hover = 12, Sway = 4, Period = 2.6f });
        panel.txt_info = Text(46, 690).Dark();
        panel.txt_info.RectNode.Height = 150;
        return Box(panel, BoxOrder.Main, 860, 960, Tone.Purple, Words("ui_tip_new_booster", 76, 620, Tone.Purple.Letters, upper: true),
            rays.At(Align.Center, 0, 190), panel.img_prop.At(Align.Center, 0, 190),
            (panel.txt_name = Text(64, 700, Tone.Purple.Letters)).At(Align.Center, 0, -35),
            panel.txt_info.At(Align.Center, 0, -142),
            (panel.btn_Claim = WideButton(Tone.Green, "ui_tip_take")).At(Align.Lower, 0, 88));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Claim.Clicked = ClaimProp;
    }

    /// <summary>
    /// Reported on destruction and not on hiding, so a box that is only hidden sends nothing yet.
    /// </summary>
    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        mcontrol ??= Control<NewBoosterControl>();
        // Without an item the labels and the picture stay as they are, and the showing is still
        // reported.
        if (mcontrol.Propdata is { } prop)
        {
            txt_name.Text = LanUtil.getValue(prop.name);
            txt_info.Text = LanUtil.getValue(prop.desc);
            SpriteHelper.SetImage(img_prop, ConstValue.UIPropIconPath + prop.icon, mUIKey, true);
            recordStr = prop.id switch
            {
                ResId.Hammer => G_item_name._hammer,
                ResId.BoxingGlove => G_item_name._boxing_glove,
                ResId.DoubleBall => G_item_name._add_ball,
                ResId.Rocket => G_item_name._rocket,
                _ => "",
            };
        }
        Report(_show);
    }

    /// <summary>
    /// Only reports, plays the sound and closes; what follows hangs on the event that Hide sends.
    /// </summary>
    void ClaimProp()
    {
        Report(_valid_click);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    /// <summary>The booster's lesson follows, whichever way the box is closed.</summary>
    public override void Hide(bool isDestroy = false)
    {
        // Sent before the base call, which may destroy this box. Listeners therefore run while it
        // still exists.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseNewBooster);
        base.Hide(isDestroy);
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, _new_item, 0, recordStr);
}
