namespace BrickVolley;

/// <summary>
/// What a feature has on the home screen: something to look at and press, a box that opens by itself, or both. Override
/// what it needs. Those in the columns at the sides derive from <see cref="LeftIcon"/> and <see cref="RightIcon"/>.
/// </summary>
public abstract class HomePart : ScreenPart
{
    internal MainMenu Menu = null!;

    /// <summary>What <see cref="Build"/> gave.</summary>
    internal Node? Look;

    public override int Order => 0;

    /// <summary>Buttons that don't answer while the won stars fly.</summary>
    public virtual IEnumerable<Button> OffWhileStarsFly => [];

    /// <summary>What it hears while the home screen shows.</summary>
    protected virtual (OZKEvent.EventType, EventHandler)[] Handlers => [];

    protected static double Now => GameHelper.GetCurTimestamp();

    /// <summary>For the template: placed on the page with "At".</summary>
    protected internal virtual Node? Build() => null;

    /// <summary>The home screen shows, or its window got the focus back.</summary>
    public virtual void Refresh() { }

    /// <summary>The loading screen has gone.</summary>
    public virtual void Arrive() { }

    /// <summary>Once a second, and after each <see cref="Refresh"/>.</summary>
    public virtual void Tick() { }

    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
    }

    /// <param name="act">One of <see cref="G_scene_home_g_act"/>, for the statistics.</param>
    internal static void Bind(Button button, string? act, Action open) => button.Clicked = () => Press(act, open);

    internal static void Press(string? act, Action open)
    {
        if (act is not null)
            AnalyticsCtrl.Instance.G_scene_home(act);
        GameSoundManager.instance.playSound("button");
        open();
    }

    /// <summary>A step of <see cref="MainMenu.CheckShowBox"/>: the next one follows when there is no such box.</summary>
    protected static HomeStep Offer(string key, HomeStep opened = HomeStep.Opened) => UIManager.Ins.Show(key) ? opened : HomeStep.Nothing;

    protected static HomeStep OfferPack(string key, HomeStep opened = HomeStep.Opened) =>
        OpenPack(key, G_pop_type._popup_show) ? opened : HomeStep.Nothing;

    /// <param name="popType">Whether the player asked for it.</param>
    protected static bool OpenPack(string key, string popType = G_pop_type._click_show)
    {
        Control<PackControl>(key).SetAnalyticData(G_from._main, popType);
        return UIManager.Ins.Show(key);
    }
}
