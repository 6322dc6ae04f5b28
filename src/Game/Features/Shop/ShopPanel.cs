/*
 * Fills a scrolling column with the sections that are due and scrolls to one of them on request.
 * Build makes the page with an empty column. Refresh then starts the showUI routine, which adds,
 * keeps or removes the nodes under tran_Content and ends in GoWhereAsked. While the panel is
 * enabled, events can lead straight to GoTo or to another Refresh. Disabling destroys the nodes in
 * the column, so the next run of showUI copies the due sections afresh from their templates.
 */
using static BrickVolley.Kit;
using static BrickVolley.OZKEvent.EventType;

namespace BrickVolley;

/// <summary>The shop: a column of sections that slides under the cloth of a market stall. See <see cref="ShopPart"/>.</summary>
[Page(UIKey.UI_Shop, address, ShowPublicUI = true)]
public sealed class ShopPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Shop/ShopPanel.prefab";

    // Where one can be sent to
    const string diamonds = "DiamondsTitle", reviveCards = "ReviveCard", today = "DailyShopParent";

    const float topBar = 150, tabBar = 186, clothHeight = 124;

    /// <summary>Between two sections that appear.</summary>
    const float waitTime = 0.04f;

    const float jumpTime = 1;

    /// <summary>
    /// Asked only for Key, Address and IsDue. Refresh goes to the ShopPart on the copied node
    /// instead, because that one owns the visible labels and buttons.
    /// </summary>
    static readonly ShopPart[] sections = ScreenPart.All<ShopPart>();

    /// <summary>
    /// The last showUI that was started. Refresh stops it before it starts another, or two routines
    /// would place nodes in the same column.
    /// </summary>
    Routine? building;
    /// <summary>
    /// Set by each Refresh, so Hide reports the seconds since the latest one.
    /// </summary>
    float enterTime;

    public RectNode tran_Content = null!;
    public ScrollArea Scroll = null!;

    (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (UI_ToShopDiamond, _ => GoTo(diamonds)),
        (UI_ToShopRevive, _ => GoTo(reviveCards)),
        (UI_ToShopDaily, _ => GoTo(today)),
        (UI_RefreshShop, _ => Refresh()),
        (UI_ShowGoldNotEnough, _ => UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("shop_text_not-enough"))),
    ];

    [Template(address)]
    static Node Build()
    {
        var rays = Picture("Sparks/rays", 2600);
        rays.Color = Color.White.WithAlpha(0.16f);
        rays.Node.Add(new Animator(new Animation("turn", 60).Turn("", Ease.Linear, (0, 0), (60, 360)).Loop()));
        var panel = new ShopPanel { Scroll = new ScrollArea() };
        // The upper padding, 124 + 30, keeps the first section clear of the cloth. GoTo subtracts
        // the same sum, so change both together.
        var column = new ColumnLayout { Spacing = 40, Padding = new(0, clothHeight + 30, 0, 40) };
        // The pivot on the upper edge lets the column grow downwards as sections come, and GoTo
        // measures from there.
        panel.tran_Content = new RectNode("Content", new FitContent { Width = false }, column) { Pivot = new(0.5f, 1) };
        panel.tran_Content.Anchor(new(0, 1), Vector2.One);
        panel.Scroll.Content = panel.tran_Content;
        return Page(panel,
            new Image(Art("Shop/shop_sky")) { TakesPointer = false }.Framed(10, 10).Filling(-40, -40, -40, -40), rays.At(Align.Upper, 0, 900),
            new RectNode("View", panel.Scroll, new Clip(), new TouchArea()).Filling(top: topBar, bottom: tabBar).With(panel.tran_Content),
            Cloth());
    }

    /// <summary>Rolls down when the shop opens. Its pieces join without a seam, for wide windows.</summary>
    static RectNode Cloth()
    {
        var rolling = new Animation("roll", 0.4f).Scale("", Ease.OutBack, (0, new(1, 0)), (0.4f, Vector2.One));
        // With the pivot on its upper edge, scaling the height from 0 to 1 unrolls the cloth
        // downwards. The five pieces, centred from -2160 to 2160, cover a width of 5400.
        var cloth = new RectNode("Cloth", 1080, clothHeight, new Animator(rolling)) { Pivot = new(0.5f, 1) };
        for (var piece = -2; piece <= 2; piece++)
            cloth.With(new Image(Art("Shop/shop_awning")).Framed(1080, clothHeight).At(Align.Center, piece * 1080));
        return cloth.At(Align.Upper, 0, -topBar);
    }

    protected override void OnCreate() => CanvasAdapter();

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvents(Handlers);
        SDKManager.Instance.PayMgr.CheckGoogleLocalData();
    }

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvents(Handlers);
        // The loop ends only because DestroyNow takes the child out of the list at once.
        while (tran_Content.ChildCount > 0)
            tran_Content[0].DestroyNow();
    }

    public override void Refresh()
    {
        // Counted before Report, which sends this number along.
        Player.ShopEnterTimes++;
        Manager.SaveDataToDisk(0.1f);
        Report("0", G_shop_g_act._show);
        enterTime = Clock.Now;
        building?.Stop();
        building = Run(showUI());
    }

    public override void Hide(bool isDestroy = false)
    {
        // The invariant format writes a decimal point whatever the player's language is.
        Report(FormattableString.Invariant($"{Clock.Now - enterTime}"), G_shop_g_act._close);
        base.Hide(isDestroy);
    }

    static void Report(string stayed, string act) => AnalyticsCtrl.Instance.G_shop(Player.ShopEnterTimes.ToString(), stayed, act);

    /// <summary>What is there already stays in its place, so that the column doesn't jump after a purchase.</summary>
    IEnumerator<Wait> showUI()
    {
        // Counts only sections that are due: if the first isn't, the second gets index 0.
        var place = 0;
        foreach (var section in sections)
        {
            // Found by name, which works because the template of a part names its node after the
            // same Key.
            var shown = tran_Content.Child(section.Key);
            if (!section.IsDue())
            {
                shown?.DestroyNow();
                continue;
            }
            var isNew = shown is null;
            shown ??= Assets.Get<Node>(section.Address).Copy(tran_Content);
            shown.SiblingIndex = place++;
            shown.Need<ShopPart>().Refresh();
            // Sections that were there are refreshed without a pause; only new ones pop up, one
            // after the other.
            if (!isNew)
                continue;
            shown.Zoom = 0.7f;
            shown.ScaleTo(1, 0.36f).With(Ease.OutBack);
            yield return Wait.Seconds(waitTime);
        }
        // By then all have their places.
        yield return Wait.Frame;
        GoWhereAsked();
    }

    /// <summary>
    /// If several wishes are set, revive cards go before diamonds and diamonds before the daily
    /// shop. All are cleared afterwards, so a later Refresh doesn't scroll again.
    /// </summary>
    void GoWhereAsked()
    {
        var control = Control<ShopControl>();
        if (control.ToSpecialTitle)
            GoTo(reviveCards);
        else if (control.ToDiamond)
            GoTo(diamonds);
        else if (Settings.ShowShopSign)
            GoTo(today);
        control.ToSpecialTitle = control.ToDiamond = Settings.ShowShopSign = false;
    }

    /// <summary>
    /// Does nothing if the section isn't in the column, as with the revive cards when they aren't
    /// due.
    /// </summary>
    void GoTo(string section)
    {
        if (tran_Content.Child(section) is not RectNode target)
            return;
        // How far to scroll until the section's upper edge lies 30 below the cloth. For the first
        // section that edge is at -154, so the result is 154 - 124 - 30 = 0.
        var top = -target.LocalPosition.Y - target.Area.Max.Y - clothHeight - 30;
        // A column shorter than its view gives 0 here. A negative limit would make Math.Clamp
        // throw.
        var longest = Math.Max(0, tran_Content.Height - ((RectNode)tran_Content.Parent!).Height);
        Scroll.GlideTo(new(0, Math.Clamp(top, 0, longest)), jumpTime);
    }
}
