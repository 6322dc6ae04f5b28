/*
 * The tabs, their markers and the look of the resource bar are kept in step with the current page
 * here. CreateTabs must run first, since it sets lastSelect, the one tab that is raised.
 * RefreshByUIKey then runs for each page that the bar comes to: it releases the click lock,
 * selects the tab whose Pages hold the key and applies that tab's settings to the resource bar.
 * Event handlers set the markers for new balls, shop offers and events in between.
 */
namespace BrickVolley;

public sealed partial class PublicUI
{
    const string pill = "Assets/Prefabs/Sprites/MainMenu/resources_bg.png";
    const string pillOnBar = "Assets/Prefabs/Sprites/MainMenu/resources_bg_01.png";

    ShellTab lastSelect = null!;

    public ShellTab btn_Home = null!;
    public ShellTab btn_Shop = null!;
    public ShellTab btn_BallBag = null!;
    public ShellTab btn_Active = null!;
    public ShellTab btn_Survival = null!;

    /// <summary>Behind the counters; its parent is the whole resource bar.</summary>
    public Image topbg = null!;

    public List<Image> Pills = [];
    public Image img_AddDiamond = null!;
    public Image img_AddRevive = null!;

    // On the tabs
    public BallShowcase Showcase = null!;
    public Label txt_newBallNum = null!;
    public Node obj_newEvent = null!;
    public Animator newActiveAni = null!;
    public Node obj_newActiveFx = null!;
    public Node obj_lockedEvents = null!;
    public Node obj_ActiveMoveLight = null!;
    public Node obj_freeShop = null!;
    public Label txt_freeShop = null!;
    public Node obj_ShopMoveLight = null!;

    /// <summary>
    /// A new array on each read, taken from the fields, so these must have been filled by the
    /// template.
    /// </summary>
    ShellTab[] Tabs => [btn_Home, btn_Shop, btn_BallBag, btn_Active, btn_Survival];

    /// <summary>The bar came to another page.</summary>
    public void RefreshByUIKey(string uikey)
    {
        _lockClickBtn = false;
        obj_newActiveFx.Active = false;
        obj_lockedEvents.Active = AreLocked(Control<EventsControl>(UIKey.UI_Events));
        // A page that no tab lists changes neither the selection nor the resource bar.
        if (Array.Find(Tabs, tab => tab.Pages.Contains(uikey)) is { } selected)
        {
            if (selected != lastSelect)
                Select(selected);
            // Applied even if the tab stays the same, which undoes whatever another call of
            // SetUIDefault has set.
            SetUIDefault(selected.showAddRevive, selected.showTopBg, selected.showTop, selected.showAddDiamond);
        }
        // Comes after the selection, because ShowFreeShop goes by lastSelect.
        ShowFreeShop();
    }

    /// <summary>The page that a tab asked for can't be made.</summary>
    public void PageFailed(string uikey) => _lockClickBtn = false;

    public void SetUIDefault(bool showAddRevive, bool showTopBg, bool showTop, bool showAddDiamond)
    {
        // The plate and the whole bar are switched separately: showTop false hides the counters
        // too, showTopBg false only the plate behind them.
        topbg.Node.Active = showTopBg;
        topbg.Node.Parent!.Active = showTop;
        foreach (var image in Pills)
            SpriteHelper.SetImage(image, showTopBg ? pillOnBar : pill, ConstValue.PublicUIKey, false);
        img_AddDiamond.IsCulled = !showAddDiamond;
        // After the last level none are sold.
        img_AddRevive.IsCulled = !showAddRevive || !NextLevel.Exists;
    }

    protected override void OnResize() => FitTabs();

    void CreateTabs()
    {
        lastSelect = btn_Home;
        // The tabs take their places without a tween, with home as the selected one.
        foreach (var tab in Tabs)
            tab.Select(tab == btn_Home, atOnce: true);
        FitTabs();
        // Each change of the showcase, so about every four seconds, also serves as the moment to
        // look for balls whose time has ended.
        Showcase.Changed = () =>
        {
            if (Control<BallBagControl>(UIKey.UI_BallBag).checkAllBallTimeEnd())
                EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
        };
    }

    void FitTabs()
    {
        // The factor scales widths only. At 1, four resting tabs and the selected one take 4 × 196
        // + 296 = 1080.
        foreach (var tab in Tabs)
            tab.Fit(RectNode.Width / Canvas.Reference.X);
    }

    void Select(ShellTab tab)
    {
        // This must precede tab.Select: EndHint puts the resting picture on both tabs, and one of
        // them may be the tab that is about to get the selected picture.
        if (lastSelect == btn_Home)
            foreach (var hinting in new[] { btn_Active, btn_Shop })
                hinting.EndHint();
        tab.Select(true);
        lastSelect.Select(false);
        lastSelect = tab;
    }

    void ResetMarkers()
    {
        // The animator is stopped as well, and ShowNewEvent turns it on again. obj_newActiveFx
        // isn't in the list; RefreshByUIKey switches it off.
        newActiveAni.Enabled = false;
        foreach (var marker in new[] { obj_newEvent, obj_freeShop, obj_ActiveMoveLight, obj_ShopMoveLight })
            marker.Active = false;
    }

    void UpdateBallData(EventArgsBase? args = null)
    {
        // A ball that is both new and due for its renewal tip counts twice.
        var count = Player.MyBalls.Count(ball => ball.isNew) + Player.MyBalls.Count(ball => ball.showRenewTip);
        txt_newBallNum.Node.Parent!.Active = count > 0;
        txt_newBallNum.Text = count.ToString();
    }

    void ShowFreeShop(EventArgsBase? args = null)
    {
        if (lastSelect == btn_Shop)
            return;
        // While there is no manager, the comparison with null is false and the text is "0". The
        // number doesn't decide whether the badge shows; ShowShopSign does.
        txt_freeShop.Text = DataCenter.Ins.dailyShopDataMgr?.GetPushLeft() > 0 ? "1" : "0";
        obj_freeShop.Active = obj_ShopMoveLight.Active = PlayerInfoManager.instance.CurSettingInfo.ShowShopSign;
    }

    void ShowNewEvent(EventArgsBase? args)
    {
        foreach (var marker in new[] { obj_newEvent, obj_newActiveFx, obj_ActiveMoveLight })
            marker.Active = true;
        // The trigger needs a running animator, and ResetMarkers has switched it off.
        newActiveAni.Enabled = true;
        newActiveAni.SetTrigger("shownew");
        btn_Active.Hint();
    }
}
