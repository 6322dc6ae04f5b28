/*
 * Offers a run of the one-shot challenge in a box, with its gifts and the one button that fits the
 * player. Build lays out the nodes, OnCreate wires the buttons, and Refresh fills them from
 * OneShotControl, which holds the run that this box shares with the challenge's page. A join or
 * continue button leads through Press to Begin, which closes the box and goes on to the page, or
 * to the shop when diamonds are lacking. A tap on a gift opens its contents through OneShotPanel.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_active_one_shoot_enter_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Invites the player to the one-shot challenge, and again when all tickets are used.</summary>
[Box(UIKey.UI_OneShotEventBox, address)]
public sealed class OneShotEventBox : UIBase
{
    const string address = "Assets/Prefabs/UI/Events/OneShotEventBox.prefab";

    public Button btn_Close = null!;
    public Button btn_JoinFree = null!;

    /// <summary>Anew, for diamonds.</summary>
    public Button btn_Continue = null!;

    public Button btn_join_goldPass = null!;
    public Label txt_ContinueCost = null!;
    public OneShotGift[] gifts = [];

    /// <summary>The challenge in a sentence, or what beginning anew means.</summary>
    public Label txt_info = null!;

    /// <summary>The tickets of a new run, or that all are used.</summary>
    public Node Tickets = null!;
    public Node UsedTickets = null!;

    /// <summary>
    /// Looked up by the page's key, because the control is registered under that one and not under
    /// this box's.
    /// </summary>
    static OneShotControl Challenge => Control<OneShotControl>(UIKey.UI_OneShot);

    [Template(address)]
    static Node Build()
    {
        var panel = new OneShotEventBox
        {
            btn_Close = CloseButton(), txt_ContinueCost = Text(80, 220, Tone.Green.Letters), txt_info = Text(52, 780),
            btn_JoinFree = WideButton(Tone.Green, "ui_ready_play", 540, 176), btn_join_goldPass = WideButton(Tone.Green, "ui_ready_play", 540, 176),
            gifts = [.. Enumerable.Range(0, 3).Select(static _ => OneShotGift.Build(UIKey.UI_OneShotEventBox))],
            Tickets = TicketRow("ticket"), UsedTickets = TicketRow("ticket_used"),
        };
        // The row is built before its button, which takes it as content.
        var price = Row(20, Picture("Ui/sign_retry", 84), Picture("Ui/icon_diamond", 92), panel.txt_ContinueCost.Hugging());
        panel.btn_Continue = WideButton(Tone.Green, price, 540, 176);
        // The three buttons share one place, and so do the two ticket rows; Refresh decides which
        // of them is seen.
        return Box(panel, BoxOrder.Main, 940, 1320, Tone.Purple, Words("event_title_one-shot-challenge", 80, 660, Tone.Purple.Letters, upper: true),
            View().At(Align.Upper, 0, -76),
            panel.Tickets.At(Align.Upper, 0, -516), panel.UsedTickets.At(Align.Upper, 0, -516),
            panel.txt_info.Dark().Sized(780, 130).At(Align.Lower, 0, 584),
            Row(0, [.. panel.gifts.Select(static gift => Frame(270, 260, gift))]).At(Align.Lower, 0, 440),
            Frame(10, 10, panel.btn_JoinFree, panel.btn_Continue, panel.btn_join_goldPass).At(Align.Lower, 0, 146),
            panel.btn_Close.At(Align.UpperRight, 14, 130));
    }

    static RectNode TicketRow(string art) => Row(-6, [.. Enumerable.Range(0, 5).Select(_ => Picture("Events/" + art, 108).Node)]);

    /// <summary>A ball flies into the target again and again.</summary>
    static Node View()
    {
        // The flight takes 0.5 of the 2.6 seconds, so the picture rests for a while before the
        // loop starts again.
        const float length = 2.6f, hit = 0.5f;
        // The ball starts 620 to the left and 330 below its resting place, beyond half of the 840
        // by 440 view, so Clip hides it at first. The target holds still until the hit, shrinks to
        // 0.9, swings to 1.05 and settles half a second after the hit.
        var view = new RectNode("View", 840, 440, new Clip(), new Animator(new Animation("shoot", length)
            .Shift("Ball", Ease.OutQuad, (0, new(-620, -330)), (hit, default)).Zoom("Ball", Ease.OutQuad, (0, 1.7f), (hit, 1))
            .Zoom("Target", Ease.OutQuad, (0, 1), (hit, 1), (hit + 0.07f, 0.9f), (hit + 0.25f, 1.05f), (hit + 0.5f, 1)).Loop()));
        // The animation finds its parts by these names, so both must change together.
        return view.With(Plate("Ui/panel_purple", 840, 440), Rays(900, Tone.Purple.Light.WithAlpha(0.5f)),
            Picture("Events/target", 380).Named("Target"), Picture("Balls/ball", 116).Named("Ball"));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_JoinFree.Clicked = btn_join_goldPass.Clicked = () => Press(_click_join, Begin);
        // Passes no act, so this click is not reported, unlike the joining ones.
        btn_Continue.Clicked = () => Press(null, Begin);
        btn_Close.Clicked = () => Press(_click_close, () => Node.Need<Animator>().SetTrigger("disappear"));
        for (var i = 0; i < gifts.Length; i++)
        {
            // The lambda needs its own copy: a for loop has one variable for all rounds, and after
            // three gifts every click would pass 3.
            var index = i;
            gifts[i].Button.Clicked = () => Press(_click_reward_info, () => OnClickGift(index));
        }
    }

    public override void Refresh()
    {
        Report(_show);
        var run = Challenge;
        // Reads the event's row, data and targets anew, so it must come before anything else is
        // asked of the run.
        run.Init();
        // Exactly one button remains: the pass makes IsFree true, so the paid one shows only
        // without it, and the free one only without the pass but with a free run.
        btn_join_goldPass.Node.Active = Player.IsGoldPass;
        btn_JoinFree.Node.Active = run.IsFree && !Player.IsGoldPass;
        btn_Continue.Node.Active = !run.IsFree;
        txt_ContinueCost.Text = GameSetting.mOneShotEventCost.ToString();
        // Before the first run EnterTimes is below 0 or the data is null, and the fresh tickets
        // show.
        UsedTickets.Active = run.myEventData is { EnterTimes: > 0 };
        Tickets.Active = !UsedTickets.Active;
        txt_info.Text = UsedTickets.Active ? run.RestartText : LanUtil.getValue("event_one-shot_intro");
        // Stops at the shorter of the two lists, since there may be fewer targets than gifts.
        for (var i = 0; i < gifts.Length && i < run.Targets.Count; i++)
            gifts[i].Show(run.GetGift(i), run.Targets[i]);
    }

    public override void Hide(bool isDestroy = false)
    {
        // A second call on a destroyed box neither reports nor hides again.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
    }

    /// <summary>An event that ended behind the open box takes nobody's diamonds.</summary>
    void Begin()
    {
        var isOver = Challenge.TimeLeft <= 0;
        // The time is checked first, so that an ended event never reaches the payment in the
        // control's Begin.
        var hasBegun = !isOver && Challenge.Begin();
        Hide(true);
        if (hasBegun)
            UIManager.Ins.Show(UIKey.UI_OneShot);
        else if (!isOver)
        {
            // Here Begin has returned false, which means that the diamonds did not suffice.
            // ToDiamond is set before the shop is shown.
            Control<ShopControl>(UIKey.UI_Shop).ToDiamond = true;
            UIManager.Ins.Show(UIKey.UI_Shop);
        }
    }

    static void OnClickGift(int index)
    {
        // Without a reward for this index nothing opens.
        if (Challenge.GetGift(index) is { } gift)
            OneShotPanel.OpenGift(gift, Challenge.Targets[index]);
    }

    static void Press(string? act, Action action)
    {
        if (act is not null)
            Report(act);
        GameSoundManager.instance.playSound("button");
        action();
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_one_shoot_enter_scene(act);
}
