/*
 * Shows an announced event with its name, picture and the time until it starts. Make copies the
 * template, fills it from the window and its kind, and starts a tick each second. When the start
 * has passed, the tick asks the events page to refresh, which replaces this card. A click opens no
 * event; it only shows a tip.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>A pale card for an event that is announced.</summary>
public sealed class UpcomingItem : Component
{
    const string address = ConstValue.UIEventsPath + "UpcomingItem.prefab";

    EventData window = new();
    /// <summary>
    /// Null until Make sets it; the click handler counts on that.
    /// </summary>
    EventItem? kind;

    public Button btn_Item = null!;
    public Label txt_name = null!;

    /// <summary>What it is about.</summary>
    public Label txt_info = null!;

    public Label txt_ucTime = null!;
    public RectNode Place = null!;

    [Template(address)]
    static Node Build()
    {
        var item = new UpcomingItem
        {
            btn_Item = new Button(), txt_name = Text(54, 420, Tone.Green.Letters).Sized(420, 64), txt_info = Text(32, 420, Tone.Green.Letters).Sized(420, 96),
            txt_ucTime = Countdown.Text(), Place = Frame(150, 150),
        };
        (item.txt_name.UpperCase, item.txt_name.SmallestSize, item.txt_info.SmallestSize) = (true, 30, 22);
        return item.Framed(EventItem.Width, 184, item.btn_Item, new TouchArea()).With(Picture("Events/event_announced"), item.Place.At(Align.Left, 30),
            item.txt_name.At(Align.Left, 180, 50), item.txt_info.At(Align.Left, 180, -30), Countdown.Build(item.txt_ucTime).At(Align.Right, -26)).Node;
    }

    /// <summary>
    /// The kind is the page's shared instance, used for texts and picture only. Window and kind are
    /// set before the ticks begin, because Tick reads the start time from the window.
    /// </summary>
    internal static UpcomingItem Make(Node parent, EventData data, EventItem kind)
    {
        var item = Assets.Get<Node>(address).Copy(parent).Need<UpcomingItem>();
        (item.window, item.kind) = (data, kind);
        (item.txt_name.Text, item.txt_info.Text) = (LanUtil.getValue(kind.Title), kind.Info);
        // The picture is 130 high in a place of 150, which leaves 10 above and below if centred.
        item.Place.With(kind.BuildPicture(130));
        item.CallEvery(nameof(Tick), 0, 1);
        return item;
    }

    protected override void OnCreate() => btn_Item.Clicked = OnClickItem;

    void Tick()
    {
        var left = window.StartTime - GameHelper.GetCurTimestamp();
        // At exactly 0 the card still shows the time. Below 0 the control no longer counts the
        // window as announced, so the refresh drops this card.
        if (left < 0)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshEventsPanel);
        else
            txt_ucTime.Text = LanUtil.getValue("event_list_button_time", GameHelper.FormatTimeHMS(left));
    }

    void OnClickItem()
    {
        AnalyticsCtrl.Instance.G_main_event_scene(G_main_event_scene_g_act._click_event, kind!.Analytic);
        GameSoundManager.instance.playSound("button");
        UIManager.Ins.ShowUpTip(Node, LanUtil.getValue("ui_home_reward_coming_soon"));
    }
}
