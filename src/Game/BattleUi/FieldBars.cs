namespace BrickVolley;

/// <summary>
/// The bars along the field, whatever the shape of the window: one above it, and below it two that take turns, one for
/// while the player aims and one for while the balls fly.
/// </summary>
public sealed class FieldBars : HudPart
{
    /// <summary>In a window of the usual form.</summary>
    public const float Height = 241;

    const string idleState = "Idle";
    const string bottomState = "UI_BattlePage_Container_bottom_Anim";

    static readonly Color shade = Color.Hex("#120C2E");

    public RectNode TopWiget = null!;

    /// <summary>While the player aims.</summary>
    public RectNode BottomWiget = null!;

    /// <summary>What helps during a volley.</summary>
    public RectNode RecyleWiget = null!;

    /// <summary>Darkens what lies below the field.</summary>
    public RectNode bottomBg = null!;

    /// <summary>Changes between the lower bars, by the triggers "bottom" and "recycle".</summary>
    public Animator UIAni = null!;

    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
        [(OZKEvent.EventType.BATTLE_SHOW_RECYLE, ShowVolley), (OZKEvent.EventType.BATTLE_SHOW_BASIC, ShowBasic)];

    /// <summary>The bar for aiming is there, or on its way.</summary>
    public bool IsBasic => UIAni.State is idleState or bottomState;

    /// <param name="basic">The lower bars' content lies in a child named "Slide".</param>
    public static FieldBars Build(RectNode top, RectNode basic, RectNode volley)
    {
        var dark = new PlainFill(shade.WithAlpha(0.45f)) { TakesPointer = false };
        var bars = new FieldBars
        {
            TopWiget = top, BottomWiget = basic, RecyleWiget = volley, UIAni = Turns(basic.Name + "/Slide", volley.Name + "/Slide"),
            bottomBg = Band("bottomBg", isAbove: false, new RectNode("Shade", dark).Filling(bottom: -400)),
        };
        new RectNode("Bars", bars, bars.UIAni).Filling().With(bars.bottomBg.Hidden(), volley, basic, top);
        return bars;
    }

    public static RectNode Band(string name, bool isAbove, params ReadOnlySpan<Node> content) =>
        new RectNode(name, Canvas.Reference.X, Height) { Pivot = new(0.5f, isAbove ? 0 : 1) }.With(content);

    static Animator Turns(string basic, string volley)
    {
        Vector2 below = new(0, -300);
        const float gone = 0.16f, back = 0.34f;
        return new Animator(
            new Animation(idleState, 0).Shift(basic, Ease.Linear, (0, default)).Show(basic, (0, true)).Show(volley, (0, false)),
            Change("recycle", basic, volley), Change(bottomState, volley, basic))
            .On("bottom", bottomState);

        // In a high window one would see what lies below the bar.
        Animation Change(string name, string from, string to) => new Animation(name, back)
            .Shift(from, Ease.InBack, (0, default), (gone, below)).Show(from, (0, true), (gone, false))
            .Shift(to, Ease.OutBack, (gone - 0.04f, below), (back, default)).Show(to, (0, false), (gone - 0.04f, true));
    }

    protected override void OnCreate() => FitToField();

    /// <summary>Aiming asks whether the touch belongs to a screen, which it may do since a pause.</summary>
    protected override void OnFrame() => InputHelper.CheckIsUI();

    protected override void OnResize() => FitToField();

    void FitToField()
    {
        var scale = GameHelper.GetGameAdaptateValue();
        var field = new Vector2(Canvas.Reference.X, ConstValue.GameCenterRectH) / GameHelper.FieldShare;
        foreach (var bar in (RectNode[])[TopWiget, BottomWiget, RecyleWiget, bottomBg])
        {
            bar.Zoom = scale;
            bar.Width = field.X / scale;
            bar.AnchoredPosition = new(0, field.Y / (bar == TopWiget ? 2 : -2));
        }
    }

    void ShowVolley(EventArgsBase? args)
    {
        UIAni.SetTrigger("recycle");
        bottomBg.Active = false;
    }

    void ShowBasic(EventArgsBase? args)
    {
        if (UIAni.State != bottomState)
            UIAni.SetTrigger("bottom");
    }
}
