using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>
/// A card of the events page. Write one for an event, and the page lists it while the event runs; before that it takes its
/// name and its picture from here.
/// </summary>
public abstract class EventItem : ScreenPart
{
    public const float Width = 1000;

    /// <summary>After its card.</summary>
    const float pictureDelay = 0.1f;

    protected EventData Window { get; private set; } = new();

    public Button btn_Item = null!;
    public Label txt_name = null!;
    public Label txt_time = null!;

    /// <summary>What the event is about; it gives way to how far the player is, once he takes part.</summary>
    public Label txt_info = null!;

    public Node obj_new = null!;
    public Node obj_progress = null!;
    public RectNode Scene = null!;

    public abstract E_EventSign Sign { get; }

    /// <summary>As dark as the card's edge.</summary>
    protected abstract Color Edge { get; }

    public sealed override int Order => (int)Sign;

    /// <summary>Text keys.</summary>
    public virtual string Title => DataHelper.GetEventsVO(Sign)!.name;

    protected internal virtual string Info => LanUtil.getValue(DataHelper.GetEventsVO(Sign)!.info);

    protected internal virtual string Analytic => DataHelper.EventSignToAnalytic(Sign);

    protected virtual double TimeLeft => Window.EndTime - GameHelper.GetCurTimestamp();

    internal string Address => $"{ConstValue.UIEventsPath}{GetType().Name}.prefab";

    /// <summary>For the template: the card, made with <see cref="Card"/>.</summary>
    protected internal abstract RectNode Build();

    /// <summary>What stands for the event.</summary>
    /// <param name="height">As high as it appears.</param>
    protected internal abstract RectNode BuildPicture(float height);

    /// <summary>How far the player is in the running window.</summary>
    protected virtual void ShowProgress() { }

    protected abstract void Open();

    /// <summary>The window closes while the card is seen.</summary>
    protected virtual void End() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshEventsPanel);

    /// <param name="scene">What stands on the ground of the card, above its edges too.</param>
    protected RectNode Card(string ground, float height, RectNode scene, params ReadOnlySpan<Node> content)
    {
        obj_new = Picture("Events/burst_red", 150)
            .With(new RectNode("Tilt") { LocalAngle = -8 }.With(Words("event_list_new", 38, 124, Tone.Red.Letters, upper: true)));
        Scene = scene.Named("Scene");
        btn_Item = new Button();
        return new RectNode("Card", Width, height, btn_Item, new TouchArea())
            .With(Picture("Events/" + ground).At(Align.Upper), Scene).With(content).With(obj_new.At(Align.UpperRight, 30, 52));
    }

    /// <summary>The event's name. It shrinks before it breaks, and less where there is room for two lines.</summary>
    protected Label Heading(float width, float height = 90)
    {
        txt_name = Written(76, width, height);
        (txt_name.UpperCase, txt_name.SmallestSize) = (true, height > 90 ? 54 : 36);
        return txt_name;
    }

    /// <summary>In one place: what the event is about, and how far the player is.</summary>
    protected RectNode State(float width, float height, RectNode progress)
    {
        obj_progress = progress;
        progress.Pivot = new(0, 0.5f);
        txt_info = Written(38, width, height);
        txt_info.SmallestSize = 26;
        return Frame(width, height, txt_info.At(Align.Left), progress.At(Align.Left));
    }

    protected RectNode Clock()
    {
        txt_time = Text(46, 190);
        return Plate("Ui/counter_pill", 270, 66).With(Picture("Ui/icon_clock", 84).At(Align.Left, -24, 2), txt_time.At(Align.Center, 26, 1)).RectNode;
    }

    Label Written(float size, float width, float height)
    {
        var text = Text(size, width, Tone.InkLetters with { Name = "white_" + GetType().Name, OutlineColor = Edge }).Sized(width, height);
        text.Align = Align.Left;
        return text;
    }

    protected override void OnCreate() => btn_Item.Clicked = OnClickItem;

    protected override void OnDisable() => CancelCalls();

    public void SetData(EventData data)
    {
        Window = data;
        txt_name.Text = LanUtil.getValue(Title);
        txt_info.Text = Info;
        Show();
        CallEvery(nameof(Tick), 0, 1);
    }

    public virtual bool ShowNew() => !Window.IsOld;

    protected virtual bool TellsWhatItIs => ShowNew() || Window is { EnterTimes: < 0, Score: 0 };

    /// <summary>It is over, and the card leads to how it ended.</summary>
    protected virtual bool OwesResult => false;

    /// <summary>The page has just opened.</summary>
    internal void Appear(float after)
    {
        RectNode.Zoom = Scene.Zoom = 0;
        RectNode.ScaleTo(1, 0.34f).With(Ease.OutBack).After(after);
        Scene.ScaleTo(1, 0.4f).With(Ease.OutBack).After(after + pictureDelay);
    }

    void Tick()
    {
        if (TimeLeft < 0 && !OwesResult)
            End();
        else
            Show();
    }

    /// <summary>Boxes that lie over the page change more than the time.</summary>
    void Show()
    {
        txt_time.Text = OwesResult ? LanUtil.getValue("event_title_finished") : GameHelper.FormatTimeHMS(TimeLeft);
        obj_new.Active = ShowNew() && !OwesResult;
        txt_info.Node.Active = TellsWhatItIs && !OwesResult;
        obj_progress.Active = !txt_info.Node.Active;
        ShowProgress();
    }

    void OnClickItem()
    {
        AnalyticsCtrl.Instance.G_main_event_scene(G_main_event_scene_g_act._click_event, Analytic);
        GameSoundManager.instance.playSound("button");
        Open();
    }

    [TemplateList]
    static IEnumerable<Template> Templates() => All<EventItem>().Select(static item => new Template(item.Address, () =>
    {
        var card = item.Build();
        card.Add(item);
        return card;
    }));
}
