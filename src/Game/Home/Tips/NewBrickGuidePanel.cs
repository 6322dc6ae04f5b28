/*
 * Shows one new brick with its text and a play that is loaded separately. Refresh takes the brick
 * from NewBrickGuideControl, fills in the text and asks for the play; OnLoadNewBrickCallBack later
 * puts a copy of it into ItemParent. Hide removes that copy and announces the closing. The reports
 * carry the id, so the control has to be read before the first showing is reported.
 */
using static BrickVolley.G_guide_tips_g_act;
using static BrickVolley.G_guide_tips_type;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows what a new brick does, as a little play.</summary>
[Box(UIKey.UI_NewBrickGuide, address)]
public sealed class NewBrickGuidePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/NewBrickGuide/NewBrickGuidePanel.prefab";
    const string folder = "Assets/Prefabs/UI/NewBrickGuide/";
    const float modelSize = 1.1f;

    NewBrickGuideControl? mControl;
    /// <summary>
    /// The brick's id for the reports, 0 as long as none is known.
    /// </summary>
    int id;

    public Button btn_Close = null!;
    public Label txt_info = null!;
    public RectNode ItemParent = null!;

    /// <summary>The frame of plays that bring none.</summary>
    public Node obj_normal = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new NewBrickGuidePanel { ItemParent = new RectNode("ItemParent", 0, 0) };
        panel.txt_info = Text(46, 690).Dark();
        panel.txt_info.RectNode.Height = 165;
        return Box(panel, BoxOrder.Main, 860, 1060, Tone.Blue, Words("ui_tip_new_brick", 76, 620, Tone.Blue.Letters, upper: true),
            (panel.obj_normal = BrickShow.Frame("Ui/panel_blue")).At(Align.Center, 0, 130),
            panel.ItemParent.At(Align.Center, 0, 130),
            panel.txt_info.At(Align.Center, 0, -192),
            (panel.btn_Close = WideButton(Tone.Green, "ui_tip_ok")).At(Align.Lower, 0, 84));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = OnClickClose;
    }

    /// <summary>
    /// On the first opening the control isn't there yet and the id would be 0, so Refresh reports
    /// that showing. Later ones are reported here.
    /// </summary>
    protected override void OnEnable()
    {
        if (mControl is not null)
            Report(_show);
    }

    protected override void OnDisable() => Report(_hide);

    public override void Refresh()
    {
        btn_Close.Enabled = true;
        if (mControl is null)
        {
            mControl = Control<NewBrickGuideControl>();
            id = mControl.BrickData?.id ?? 0;
            Report(_show);
        }
        // With no brick due, the frame and text stay as they are and no play is loaded.
        if (mControl.BrickData is not { } brick)
            return;
        // Set again for later refreshes, when the control is already kept but may hold another
        // brick.
        id = brick.id;
        obj_normal.Active = !brick.specialShow;
        txt_info.Text = brick.desc == "" ? "" : LanUtil.getValue(brick.desc);
        ResourceLoadManager.Ins.LoadAssetAsync(folder + brick.prefabName, mUIKey, OnLoadNewBrickCallBack);
    }

    public override void Hide(bool isDestroy = false)
    {
        // Once ItemParent is gone there is no play to remove, and the event isn't sent again.
        if (ItemParent.Alive())
        {
            // Otherwise the next play would be added to the old one, as the callback only ever
            // adds.
            if (ItemParent.ChildCount > 0)
                ItemParent[0].Destroy();
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseNewBrick);
        }
        base.Hide(isDestroy);
    }

    void OnLoadNewBrickCallBack(Node template)
    {
        // Loading may end after the box was closed and destroyed; then there is nothing to put the
        // play into.
        if (!ItemParent.Alive())
            return;
        var model = template.Copy(ItemParent);
        model.LocalPosition = default;
        model.Zoom = modelSize;
    }

    void OnClickClose()
    {
        Report(_valid_click);
        GameSoundManager.instance.playSound("button");
        // Keeps a second click from being reported while the box closes. Refresh enables the
        // button again.
        btn_Close.Enabled = false;
        Hide(true);
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_guide_tips(act, _new_brick, id, "");
}
