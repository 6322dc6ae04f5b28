/*
 * Shows the ball in use on a stage and fills the shelves below from BallBagControl's lists.
 * Refresh sets up the list and calls RefreshBallBag, which also answers the refresh event: it
 * places the boards, fills the cells and updates the stage. A new ball's model loads on its own
 * and then drops in or jumps up from its shelf. After a purchase the list glides to the ball, and
 * an event tells its cell to lift the glass; GlobalValue.buyBalltype carries the purchase through
 * these steps.
 */
using static BrickVolley.G_ball_skin_g_act;

namespace BrickVolley;

/// <summary>The ball in use on its stage, with what it brings; below, shelves with all others.</summary>
[Page(UIKey.UI_BallBag, address, ShowPublicUI = true)]
public sealed partial class BallBagPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/BallBag/BallBagPanel.prefab";
    const float glideTime = 0.5f;

    const float powerSize = 74, noPowerSize = 44;

    /// <summary>How high and how large the ball on the stage may be.</summary>
    const float tall = 420, largest = 2.2f;

    BallBagControl mContrl = null!;
    BallVO? curBallCfg;
    BallFigure? ball;
    float Entertime;

    /// <summary>Where the ball just chosen stands on its shelf: it jumps to the stage from there.</summary>
    Vector2? from;

    public FlexibleScrollView flexibleScrollView = null!;
    public BallWindow Wall = null!;
    public Label txt_Rarity = null!;
    public Label txt_AimLine = null!;
    public Label txt_Additional = null!;
    public Label txt_Found = null!;

    protected override void OnCreate() => CanvasAdapter();

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_RefreshBallBag, RefreshBallBag);

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_RefreshBallBag, RefreshBallBag);
        // Also drops a showBuyBallFx that is still waiting.
        CancelCalls();
    }

    protected override void OnDestroy() => Report(_hide);

    public override void Refresh()
    {
        AnalyticsCtrl.Instance.G_ball_skin(_show, 0);
        // Forgets an earlier purchase before the first fill, so that opening the page doesn't play
        // it again.
        GlobalValue.buyBalltype = default;
        mContrl = Control<BallBagControl>();
        // The list needs its fill method before RefreshBallBag shows anything.
        flexibleScrollView.Init(UpdateItem);
        RefreshBallBag(null);
        Entertime = Clock.Now;
    }

    void RefreshBallBag(EventArgsBase? args)
    {
        PlaceShelves(mContrl.types);
        flexibleScrollView.ShowList([.. mContrl.types]);
        refreshCurSelect();
        // Comes after refreshCurSelect, which sends the list to the top, so that the glide to the
        // bought ball isn't undone.
        if (GlobalValue.buyBalltype != default)
            ShowBought();
        txt_Found.Text = $"{mContrl.MyBallCount}/{mContrl.BallCount}";
    }

    void UpdateItem(Node cell, int index)
    {
        // The divider's cell has no BallBagItem and needs no filling.
        if (index >= mContrl.ballList.Count || cell.Get<BallBagItem>() is not { } item)
            return;
        item.Buttons.Pressed = act =>
        {
            Report(act);
            // Only a press on use keeps the place; any other clears it, and the next ball drops in
            // from above.
            from = act == _click_use ? item.BallPlace : null;
        };
        item.UpdateItem(mContrl.ballList[index]);
    }

    void refreshCurSelect()
    {
        flexibleScrollView.ToTop();
        if (Manager.CurBallCfg is not { } used)
            return;
        txt_Rarity.Text = BallLook.Rarity(used);
        BallLook.SetInfoByRarity(used.rarity, txt_Rarity, txt_AimLine, txt_Additional);
        // Has to follow SetInfoByRarity, since it replaces the colours of a power that the ball
        // lacks.
        ShowPower(txt_Additional, used.exBallNum);
        ShowPower(txt_AimLine, used.exAimNum);
        // The ball on the stage stays as it is when only the lists have changed.
        if (used == curBallCfg)
            return;
        Wall.Show(BallAir.Of(used.Type), atOnce: curBallCfg is null);
        curBallCfg = used;
        ResourceLoadManager.Ins.LoadAssetAsync(BallLook.Model(used), mUIKey, OnLoadBallCallBack);
    }

    /// <summary>Only what the ball has is large and bright.</summary>
    static void ShowPower(Label label, int amount)
    {
        label.Text = amount > 0 ? "+" + amount : LanUtil.getValue("popup_ball-bag_text_none");
        label.Size = amount > 0 ? powerSize : noPowerSize;
        if (amount <= 0)
            (label.Color, label.Gradient) = (Color.Hex("#B9B6CC"), null);
    }

    void OnLoadBallCallBack(Node template)
    {
        if (!this.Alive())
            return;
        // The old ball leaves only when the new one is loaded, so the stage isn't empty meanwhile.
        ball?.Node.Destroy();
        ball = BallFigure.Stand(template, Wall.Ground, tall, largest);
        if (from is { } shelf)
            JumpFrom(shelf, ball.Node);
        else
            ball.Drop(700, 0.7f);
        from = null;
    }

    static void JumpFrom(Vector2 shelf, Node ball)
    {
        // The place on the shelf is in the world, while the jump runs in the coordinates of the
        // ball's parent.
        var (start, goal, zoom) = (ball.Parent!.ToLocal(shelf), ball.LocalPosition, ball.Zoom);
        Tween.Run(0, 1, 0.5f, way =>
        {
            // The arc is highest halfway, at 500 * 0.5 * 0.5 = 125 above the straight line, while
            // the ball grows from 45% to its full size.
            ball.LocalPosition = Vector2.Lerp(start, goal, way) + new Vector2(0, 500 * way * (1 - way));
            ball.Zoom = zoom * (0.45f + 0.55f * way);
        }, ball).With(Ease.OutSine);
    }

    /// <summary>Goes to the ball that was just bought, and then takes off its glass.</summary>
    void ShowBought()
    {
        flexibleScrollView.ToIndex(mContrl.ballList.FindIndex(static entry => entry.cfgdata?.Type == GlobalValue.buyBalltype), glideTime);
        // Waits until just after the glide, 0.54 in all, so that the ball's cell is in view when
        // the event comes.
        CallLater(nameof(showBuyBallFx), glideTime + 0.04f);
    }

    void showBuyBallFx()
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ShowBuyBallFx);
        // Cleared only after the event, because the cells compare their ball with it to know which
        // is meant.
        GlobalValue.buyBalltype = default;
    }

    /// <summary>
    /// Sends the time since Refresh, rounded to whole seconds.
    /// </summary>
    void Report(string act) => AnalyticsCtrl.Instance.G_ball_skin(act, (int)MathF.Round(Clock.Now - Entertime));
}
