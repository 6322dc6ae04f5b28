/*
 * Fills the ball page and keeps it up to date while it is open. BallInfoControl must hold the ball
 * before Refresh runs; Refresh then sets texts, buttons and tabs at once, while figure and preview
 * arrive later from asynchronous loads. For a lent ball, refreshTick goes on calling itself until
 * the time is up. Refresh and Hide both cancel pending calls, so that no countdown outlives its
 * ball or runs twice.
 */
using static BrickVolley.G_ball_details_g_act;

namespace BrickVolley;

/// <summary>A ball's own page: what it looks like, what it gives, how it plays, and how to get it.</summary>
[Box(UIKey.UI_BallInfo, address)]
public sealed partial class BallInfoPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/BallBag/BallInfoPanel.prefab";

    /// <summary>It breaks out of its window.</summary>
    const float tall = 560, largest = 2.75f;

    static readonly Color resting = Color.Hex("#A3BCD9");

    BallVO? shown;
    /// <summary>
    /// Null when the player doesn't own the ball; looked up anew by each Refresh that has a ball,
    /// and read by refreshTick.
    /// </summary>
    MyBallData? myBallData;
    BallFigure? ball;
    Node? preview;

    public Button btn_Close = null!;
    public Animator mAni = null!;
    public BallWindow Window = null!;
    public Image Ribbon = null!;
    public Label txt_BallName = null!;
    public Label txt_Rarity = null!;
    public Label txt_tick = null!;
    public Toggle tog_Attributes = null!;
    public Toggle tog_Preview = null!;
    public Label txt_Attributes = null!;
    public Label txt_Preview = null!;
    public RectNode obj_attributes = null!;
    public RectNode PreviewParent = null!;
    public BallPower txt_addball = null!;
    public BallPower txt_aimline = null!;
    public BallButtons Buttons = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = OnClickClose;
        tog_Attributes.Changed = OnAttributes;
        tog_Preview.Changed = OnShowResult;
        // Using, buying or going elsewhere closes the page for good.
        Buttons.Done = () => Hide(true);
        Buttons.LacksDiamonds = static () => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_BallInfoToShop);
    }

    /// <summary>
    /// Sent on destruction, so it covers each way of closing that destroys the page.
    /// </summary>
    protected override void OnDestroy() => Report(_hide);

    public override void Hide(bool isDestroy = false)
    {
        CancelCalls();
        base.Hide(isDestroy);
    }

    public override void Refresh()
    {
        if (Control<BallInfoControl>().BallData.cfgdata is not { } row)
            return;
        CancelCalls();
        // Set before Report, which sends this ball's id.
        shown = row;
        myBallData = PlayerInfoHelper.Instance.FindMyBall(row.id);
        Report(_show);
        // Counts this opening too: a ball without an entry starts at 0 and is stored with 1.
        var views = Player.BallPreviewTimes.Find(known => known.id == row.id)?.previewTime ?? 0;
        Manager.SetBallPreview(new() { id = row.id, previewTime = views + 1 });
        txt_BallName.Text = LanUtil.getValue(row.name);
        txt_Rarity.Text = BallLook.Rarity(row);
        BallLook.SetInfoByRarity(row.rarity, txt_Rarity, txt_BallName);
        Ribbon.Sprite = Kit.Art("Ui/title_" + (row.rarity == 3 ? Tone.Purple : Tone.Blue).Name);
        txt_addball.Show(row, row.exBallNum);
        txt_aimline.Show(row, row.exAimNum);
        Buttons.Show(row);
        // Brings a page that was left on the preview tab back to the attributes.
        tog_Attributes.IsOn = true;
        ShowModels(row);
        refreshTick();
    }

    /// <summary>
    /// The window can be shown at once, but the models come by callback. Each callback destroys the
    /// earlier copy first, so repeated calls leave one figure and one preview.
    /// </summary>
    void ShowModels(BallVO row)
    {
        Window.Show(BallAir.Of(row.Type), atOnce: true);
        ResourceLoadManager.Ins.LoadAssetAsync(BallLook.Model(row), mUIKey, template =>
        {
            ball?.Node.Destroy();
            ball = BallFigure.Stand(template, Window.Ground, tall, largest);
            ball.Hop(40);
        });
        ResourceLoadManager.Ins.LoadAssetAsync(BallPlay.Address(row), mUIKey, template =>
        {
            preview?.Destroy();
            preview = template.Copy(PreviewParent);
        });
    }

    /// <summary>When a lent ball goes back, its page has nothing more to say.</summary>
    void refreshTick()
    {
        // Hides the clock with its pill for balls not owned or owned for good.
        txt_tick.Node.Parent!.Active = myBallData is { time: > 0 };
        if (myBallData is not { time: > 0 } lent)
            return;
        // With 0 left the page still shows the time; only a value below 0 closes it.
        var left = lent.time - GameHelper.GetCurTimestamp();
        if (left < 0)
        {
            Hide(true);
            return;
        }
        txt_tick.Text = GameHelper.FormatTimeHMS(left);
        CallLater(nameof(refreshTick), 1);
    }

    void OnAttributes(bool on) => Turn(on, txt_Attributes, obj_attributes);

    void OnShowResult(bool on) => Turn(on, txt_Preview, PreviewParent);

    /// <summary>
    /// Runs for the tab that goes off as well as the one that comes on, but sounds only for the
    /// latter.
    /// </summary>
    static void Turn(bool on, Label label, Node page)
    {
        page.Active = on;
        label.Color = on ? Color.White : resting;
        if (on)
            GameSoundManager.instance.playSound("button");
    }

    void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        Report(_click_close);
        // Only starts the animation; nothing is hidden here.
        mAni.SetTrigger("disappear");
    }

    /// <summary>
    /// Sends 0 as the id when the page goes away before any ball was shown.
    /// </summary>
    void Report(string act) => AnalyticsCtrl.Instance.G_ball_details(act, shown?.id ?? 0);
}
