/*
 * Shows the one-shot challenge as a card on the events page: a target with the wins on its ball, a
 * row of tickets, and a plate for a free entry or a retry. Build makes all variants at once, and
 * ShowProgress then only switches nodes on and off by the score, the entries used and the pass.
 * The picture's parts are found by name, both by the animation in Shot and by Build, so the names
 * in BuildPicture must stay in step with them.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The one-shot challenge on the events page: the ball in the target carries the number of wins.</summary>
public sealed class ETItem : EventItem
{
    const float ticketHeight = 62;

    public Node[] tickeds = [];
    public Label txt_score = null!;

    // What the card offers or has come to; golden for who has the pass
    public Node obj_normalFreeEntry = null!, obj_goldPassFreeEntry = null!;
    public Node obj_normalRetry = null!, obj_goldPassRetry = null!;
    public Node obj_allCollected = null!, obj_allCollectedGoldPass = null!;

    public Node obj_TicketProgress = null!;

    public override E_EventSign Sign => E_EventSign.OneShot;

    protected override Color Edge => Tone.Purple.Dark;

    protected internal override RectNode Build()
    {
        // The row's enterTimes decides how many tickets there are, so the card has to be built
        // again to show another number.
        var tickets = Enumerable.Range(0, DataHelper.GetEventsVO(Sign)!.enterTimes).Select(static _ => Picture("Events/ticket", ticketHeight)).ToArray();
        tickeds = [.. tickets.Select(static ticket => (Node)Picture("Events/ticket_used", ticketHeight))];
        foreach (var (ticket, used) in tickets.Zip(tickeds))
            ticket.With(used.At(Align.Center));
        obj_TicketProgress = Row(2, [.. tickets.Select(static ticket => ticket.Node)]);
        (obj_allCollected, obj_allCollectedGoldPass) = (Picture("Ui/icon_badge_check", 170), Picture("Ui/icon_badge_check_gold", 170));
        txt_score = Text(58, 90, TextStyle.Plain);
        txt_score.Color = Tone.Ink;
        var target = BuildPicture(410);
        // The label becomes a child of the ball, so it flies and shrinks with it.
        target.Child("Ball")!.With(txt_score);
        return Card("event_one_shot", 392, target.With(obj_allCollected.At(Align.LowerRight, 10, -10), obj_allCollectedGoldPass.At(Align.LowerRight, 10, -10)).At(Align.Center, 276, 36),
            Heading(500, 170).At(Align.UpperLeft, 44, -20),
            State(500, 92, Row(0, obj_TicketProgress)).At(Align.UpperLeft, 44, -194),
            Clock().At(Align.UpperLeft, 60, -298),
            (obj_normalFreeEntry = FreeEntry(Tone.Green)).At(Align.UpperLeft, 350, -292),
            (obj_goldPassFreeEntry = FreeEntry(Tone.Yellow)).At(Align.UpperLeft, 350, -292),
            (obj_normalRetry = Retry(Tone.Green)).At(Align.UpperLeft, 350, -292),
            (obj_goldPassRetry = Retry(Tone.Yellow)).At(Align.UpperLeft, 350, -292));
    }

    static Node FreeEntry(Tone tone) => Entry(tone, "Events/ticket", Words("ui_battle_free", 40, 130, tone.Letters));

    static Node Retry(Tone tone) => Entry(tone, "Ui/sign_retry", Words("ui_pause_retry", 38, 156, tone.Letters));

    static Node Entry(Tone tone, string picture, Label words) => Plate("Ui/button_small_" + tone.Name, 248, 78)
        .With(Picture(picture, 50).At(Align.Left, 14, 3), words.At(Align.Right, -20, 4)).Node;

    protected internal override RectNode BuildPicture(float height) => new RectNode("Picture", height, height, Shot(height)).With(
        Picture("Events/target", height).Named("Target"),
        Picture("Events/shot_trail", height * 0.62f).Named("Trail").At(Align.Center, -height * 0.42f, -height * 0.22f),
        Picture("Balls/ball", height * 0.3f).Named("Ball"));

    /// <summary>Now and then a ball flies into the middle.</summary>
    static Animator Shot(float height)
    {
        // Left of the target and below its middle: at a height of 410 the ball starts from (-451,
        // -205).
        var start = new Vector2(-1.1f, -0.5f) * height;
        // The ball rests for most of the loop and has shrunk to nothing at 5 s. Unseen, it jumps
        // to the start by 5.01, grows again from 5.2 and reaches the middle at 5.45. The target
        // gives way just then, smallest at 5.52, and the trail is brightest at the hit. All parts
        // end as they began, so the loop has no jump.
        return new(new Animation("shoot", 6)
            .Shift("Ball", Ease.InQuad, (0, default), (5, default), (5.01f, start), (5.2f, start), (5.45f, default))
            .Zoom("Ball", Ease.Linear, (0, 1), (4.85f, 1), (5, 0), (5.2f, 0), (5.25f, 1))
            .Zoom("Target", Ease.OutQuad, (0, 1), (5.44f, 1), (5.52f, 0.93f), (5.75f, 1.03f), (6, 1))
            .Fade("Trail", Ease.Linear, (0, 0), (5.25f, 0), (5.45f, 1), (6, 0)).Loop());
    }

    protected override void ShowProgress()
    {
        var row = DataHelper.GetEventsVO(Sign)!;
        // The last target stands for the whole challenge, so the targets must rise.
        var isDone = Window.Score >= row.giftTargets[^1];
        var isOut = Window.EnterTimes == row.enterTimes;
        // The four plates lie on the same spot of the card, so what is active here decides which
        // of them is seen.
        Show(ShowNew(), obj_normalFreeEntry, obj_goldPassFreeEntry);
        Show(!isDone && isOut, obj_normalRetry, obj_goldPassRetry);
        Show(isDone, obj_allCollected, obj_allCollectedGoldPass);
        obj_TicketProgress.Active = !isDone;
        // Used tickets are covered from the left: after 2 entries the first two are.
        for (var i = 0; i < tickeds.Length; i++)
            tickeds[i].Active = i < Window.EnterTimes;
        txt_score.Text = Window.Score > 0 ? $"{Window.Score}" : "";

        static void Show(bool isDue, Node normal, Node golden) =>
            (normal.Active, golden.Active) = (isDue && !Player.IsGoldPass, isDue && Player.IsGoldPass);
    }

    protected override void Open() => OneShotHome.Enter();
}
