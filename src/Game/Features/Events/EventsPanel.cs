/*
 * Lists the live events as a scrolling column under a fairground and keeps it in step with the
 * events control. Refresh and the two events registered while the page is enabled lead to showUI,
 * which throws the rows away and builds them anew from the control's lists. Running windows become
 * copies of the card template of their kind, and announced ones become an UpcomingItem. Only the
 * first showUI after enabling starts Open, which lets the rows grow in turn and then scrolls to
 * the first new card.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The events page: a card for everything that runs or is announced, on a fairground. See <see cref="EventItem"/>.</summary>
[Page(UIKey.UI_Events, address, ShowPublicUI = true)]
public sealed class EventsPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Events/EventsPanel.prefab";

    /// <summary>
    /// The meadow limit counts the fairground too: 530 high plus 30 spacing makes 560, so the rows
    /// below have 800 to stay under.
    /// </summary>
    const float topBar = 150, tabBar = 186, ground = 560, spacing = 30, mostOverMeadow = 1360;

    const float betweenCards = 0.06f, beforeScroll = 0.1f, scrollTime = 0.5f;

    /// <summary>
    /// One instance of each kind, asked for its sign, address, texts and picture. The cards on the
    /// page are copies of the templates, not these.
    /// </summary>
    static readonly EventItem[] kinds = ScreenPart.All<EventItem>();

    bool isOpen;

    public ScrollArea Scroll = null!;
    public RectNode tran_Content = null!;
    public Fairground Fair = null!;

    /// <summary>Where few cards stand.</summary>
    public Node Meadow = null!;

    EventsControl mControl => Control<EventsControl>();

    [Template(address)]
    static Node Build()
    {
        var panel = new EventsPanel { Scroll = new ScrollArea(), Fair = Fairground.Build() };
        var column = new ColumnLayout { Spacing = spacing, Padding = new(0, 0, 0, 50) };
        panel.tran_Content = new RectNode("Content", new FitContent { Width = false }, column) { Pivot = new(0.5f, 1) };
        panel.tran_Content.Anchor(new(0, 1), Vector2.One);
        // The fairground hangs 30 below its frame, into the column's spacing, so its ground meets
        // the first row without a gap.
        panel.Scroll.Content = panel.tran_Content.With(Frame(1080, ground - spacing, panel.Fair.At(Align.Lower, 0, -spacing)).Named("Fair"));
        return Page(panel,
            new Image(Art("Events/fair_grass")) { TakesPointer = false }.Framed(10, 10).Filling(top: 690), Sky(),
            Cloud(300, 12, -370, -250), Cloud(220, 17, 400, -230),
            panel.Meadow = Trees().At(Align.Lower, 0, tabBar),
            new RectNode("View", panel.Scroll, new Clip(), new TouchArea()).Filling(bottom: tabBar).With(panel.tran_Content));
    }

    /// <summary>At the top, from side to side.</summary>
    static RectNode Sky()
    {
        const float height = 700;
        var sky = new Image(Art("Events/fair_sky")) { TakesPointer = false }.Framed(10, height).RectNode;
        sky.Anchor(new(0, 1), Vector2.One);
        (sky.OffsetMin, sky.OffsetMax) = (new(0, -height), default);
        return sky;
    }

    static Node Trees() => Frame(
        1080, 500, Thing(1, 390, -400, 150), Thing(1, 300, 430, 260), Thing(2, 330, 220, 170), Thing(4, 170, -160, 70), Thing(4, 130, 440, 60));

    static Node Thing(int number, float height, float x, float y) => Picture($"Scenes/scene1_thing{number}", height).At(Align.Lower, x, y).Node;

    static Node Cloud(float width, float time, float x, float y)
    {
        // Zooming by wanted width over own width makes the cloud appear as wide as asked. It
        // drifts 50 aside and back, ending where it began, so the loop shows no jump; a time of 12
        // gives a round of 24 seconds.
        var cloud = Picture("Scenes/cloud");
        cloud.Node.Zoom = width / cloud.RectNode.Width;
        return new RectNode("Drift", 0, 0, new Animator(new Animation("drift", 2 * time)
            .Shift("", Ease.InOutSine, (0, default), (time, new(50, 0)), (2 * time, default)).Loop())).With(cloud).At(Align.Upper, x, y);
    }

    protected override void OnCreate() => CanvasAdapter();

    protected override void OnEnable()
    {
        // Lets the next showUI play the entrance. Later refreshes find the flag set and swap the
        // rows without moving or scrolling the page.
        isOpen = false;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_RefreshEventsPanel, doRefresh);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.HalloWeenEventEnd, doRefresh);
    }

    protected override void OnDisable()
    {
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_RefreshEventsPanel, doRefresh);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.HalloWeenEventEnd, doRefresh);
    }

    public override void Refresh()
    {
        AnalyticsCtrl.Instance.G_main_event_scene(G_main_event_scene_g_act._show, "");
        showUI();
    }

    public override void Hide(bool isDestroy = false)
    {
        AnalyticsCtrl.Instance.G_main_event_scene(G_main_event_scene_g_act._hide, "");
        base.Hide(isDestroy);
    }

    /// <summary>Something has begun or ended.</summary>
    void doRefresh(EventArgsBase? args)
    {
        // The control has to look first, since showUI only reads the lists it finds there.
        mControl.RefreshData();
        showUI();
    }

    void showUI()
    {
        // Child 0 is the fairground from the template and stays. Each removal has to lower
        // ChildCount at once, or the loop would not end.
        while (tran_Content.ChildCount > 1)
            tran_Content[1].DestroyNow();
        if (mControl.ETDatas.Count > 0)
            ShowTitle("event_list_by_ticket");
        ShowAll(mControl.ETDatas);
        if (mControl.BLDatas.Count > 0)
            ShowTitle("event_list_by_level");
        ShowAll(mControl.BLDatas);
        // OfType drops whichever of the two is null.
        ShowAll(new[] { mControl.RaceRank, mControl.Halloween }.OfType<EventData>());
        ShowAll(mControl.RDatas);
        if (mControl.UpComDatas.Count > 0)
            ShowTitle("event_list_upcoming");
        foreach (var window in mControl.UpComDatas)
            UpcomingItem.Make(tran_Content, window, KindOf(window));
        // Three announced cards of 184 add 3 × 214 = 642 to the fairground's 560; 1202 is below
        // the limit, so the meadow shows. A fourth makes 1416 and hides it.
        Meadow.Active = tran_Content.Children.OfType<RectNode>().Sum(static row => row.Height + spacing) < mostOverMeadow;
        if (isOpen)
            return;
        isOpen = true;
        Run(Open());
    }

    void ShowAll(IEnumerable<EventData> windows)
    {
        foreach (var window in windows)
            Assets.Get<Node>(KindOf(window).Address).Copy(tran_Content).Need<EventItem>().SetData(window);
    }

    /// <summary>
    /// Expects a kind for the sign of each listed window; a new sign needs its own EventItem.
    /// </summary>
    static EventItem KindOf(EventData window) => Array.Find(kinds, kind => kind.Sign == window.eventSign)!;

    void ShowTitle(string key)
    {
        var title = Words(key, 50, 460, Tone.Green.Letters).Hugging();
        tran_Content.With(Row(34, Line(), title.Node, Line()));

        static Node Line() => new PlainFill(Color.White.WithAlpha(0.6f)) { TakesPointer = false }.Framed(250, 6);
    }

    IEnumerator<Wait> Open()
    {
        Fair.Rise();
        // The fairground is skipped because it rises by itself. The list is a copy, and the row at
        // index 2 starts after 0.12 seconds. Event cards bring their own entrance; titles and
        // announced cards get a plain one here.
        var rows = tran_Content.Children.Skip(1).ToList();
        for (var i = 0; i < rows.Count; i++)
            if (rows[i].Get<EventItem>() is { } item)
                item.Appear(betweenCards * i);
            else
            {
                rows[i].Zoom = 0;
                rows[i].ScaleTo(1, 0.34f).With(Ease.OutBack).After(betweenCards * i);
            }
        yield return Wait.Seconds(beforeScroll);
        GoToFirstNew();
    }

    /// <summary>Unless it is seen anyway.</summary>
    void GoToFirstNew()
    {
        if (tran_Content.Children.FirstOrDefault(static row => row.Get<EventItem>()?.ShowNew() == true) is not RectNode card)
            return;
        // Content hangs from its upper edge, so positions run negative downwards, and the card's
        // lower edge is half its height below its middle. A card 300 high at -1500 ends at 1650.
        // In a view of 1400 the target is 1650 - 300 - 150 - 60 = 1140, which leaves the card's
        // top 60 below the top bar, but content 2000 high holds it to 600.
        var view = ((RectNode)tran_Content.Parent!).Height;
        var bottom = -card.LocalPosition.Y + card.Height / 2;
        if (bottom > view)
            Scroll.GlideTo(new(0, Math.Clamp(bottom - card.Height - topBar - 60, 0, tran_Content.Height - view)), scrollTime);
    }
}
