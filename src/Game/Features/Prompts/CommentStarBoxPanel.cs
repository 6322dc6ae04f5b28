/*
 * Takes a star rating and leads on to the store or to the feedback panel. The button pressed
 * decides where, not the number of stars. Light keeps the number in mstarnum for the reports here
 * and in GlobalValue.selectStarCount for CommentInfoPanel. Both answers run through Answer, which
 * marks the player as having commented; closing doesn't, so RatingHome can offer the panel again.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.G_comment_feedback_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Asks how many stars the game is worth, and leads to the store or to the question what should get better.</summary>
[Box(UIKey.UI_CommentStar, address)]
public sealed class CommentStarBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Comment/CommentStarBoxPanel.prefab";
    const int stars = 5;
    /// <summary>
    /// The 130 between them is the room the feedback button takes at the bottom.
    /// </summary>
    const float height = 1180, heightWithoutFeedback = 1050;

    int mstarnum;

    public Button btn_close = null!;
    public Button[] btn_stars = [];

    /// <summary>The lit ones.</summary>
    public Image[] selecteds = [];

    public Button btn_submit = null!;
    public Button btn_feedback = null!;
    public RectNode Board = null!;
    public RectNode Face = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new CommentStarBoxPanel
        {
            btn_close = CloseButton(), btn_submit = WideButton(Tone.Green, "ui_rating_submit", 520, 164),
            btn_feedback = SmallButton(Tone.Blue, Words("ui_rating_feedback", 44, 460, Tone.Blue.Letters), 520, 104),
            selecteds = [.. Enumerable.Range(0, stars).Select(static _ => Picture("Ui/icon_star", 150))],
        };
        // Each lit star lies on its slot inside the button, so btn_stars and selecteds share their
        // index.
        panel.btn_stars = [.. panel.selecteds.Select(static star => new Button().Framed(156, 170, new TouchArea())
            .With(Picture("Ui/icon_star_slot", 142), star))];
        // The window clips the rays to 820 by 400. The face is put on the board beside it, so it
        // can grow without being cut.
        var rays = Rays(1000, Tone.Yellow.Light.WithAlpha(0.7f));
        var ball = new RectNode("Hop", new Animator(new Animation("hop", 1.3f)
            .Shift("", Ease.InOutSine, (0, default), (0.3f, default), (0.6f, new(0, 46)), (0.9f, default), (1.3f, default))
            .Scale("", Ease.InOutSine, (0, Vector2.One), (0.25f, new(1.07f, 0.9f)), (0.45f, new(0.95f, 1.07f)),
                (0.85f, new(0.97f, 1.04f)), (0.97f, new(1.08f, 0.9f)), (1.15f, Vector2.One), (1.3f, Vector2.One)).Loop()));
        // Two nodes, because the hop keeps scaling the inner one while Light scales the outer; on
        // a single node they would overwrite each other.
        panel.Face = new RectNode("Face").With(ball.With(Picture("Balls/smiley", 250)));
        var screen = Box(panel, BoxOrder.Main, 920, height, Tone.Blue, Words("ui_rating_title", 88, 640, Tone.Blue.Letters, upper: true),
            new RectNode("Window", 820, 400, new Clip()).With(rays).At(Align.Upper, 0, -76),
            panel.Face.At(Align.Upper, 0, -280),
            Words("ui_rating_text", 50, 780).Dark().Sized(780, 130).At(Align.Upper, 0, -480),
            Frame(800, 170, Row(4, [.. panel.btn_stars.Select(static button => button.Node)]).At(Align.Center)).At(Align.Upper, 0, -620),
            panel.btn_submit.At(Align.Upper, 0, -822),
            panel.btn_feedback.At(Align.Upper, 0, -1010),
            panel.btn_close.At(Align.UpperRight, 14, 130));
        // Box returns the whole screen, so the board is reached as the parent of a part that was
        // laid on it. The cast needs the close button to stay a direct child of a RectNode.
        panel.Board = (RectNode)panel.btn_close.Node.Parent!;
        return screen;
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        // Reported with 0, as nothing is chosen yet, and not with the five stars that Refresh
        // lights.
        Report(_show, 0);
        // The index starts at 0 and the rating at 1. Each handler keeps its own number.
        foreach (var (number, star) in btn_stars.Index())
            star.Clicked = () => OnClickStar(number + 1);
        btn_submit.Clicked = () => Answer(_click_submit, SDKManager.Instance.NativeMgr.JumpToGooglePlayMarket);
        btn_feedback.Clicked = () => Answer(_click_feedback, static () => UIManager.Ins.Show(UIKey.UI_CommentInfo));
        btn_close.Clicked = OnClickClose;
    }

    protected override void OnDestroy() => Report(_hide, mstarnum);

    public override void Refresh()
    {
        // Without a support mail there is nobody to write to, so the button goes and the board
        // becomes shorter.
        btn_feedback.Node.Active = ConstValue.SupportMail != "";
        Board.Height = btn_feedback.Node.Active ? height : heightWithoutFeedback;
        // Five stars are set from the start, so submitting without touching any reports five.
        Light(stars);
    }

    void OnClickStar(int starnum)
    {
        GameSoundManager.instance.playSound("button");
        Light(starnum);
        Report(_click_star, starnum);
    }

    /// <summary>One after the other, and the more there are, the larger the ball grows.</summary>
    void Light(int starnum)
    {
        mstarnum = GlobalValue.selectStarCount = starnum;
        foreach (var (number, star) in selecteds.Index())
        {
            star.Node.Active = number < starnum;
            star.Node.Zoom = 0.4f;
            // All stars start again from 0.4 on each tap, also those already lit. Each waits 0.05
            // s longer than the one before, so the fifth begins after 0.2 s.
            star.Node.ScaleTo(1, 0.3f).With(Ease.OutBack).After(number * 0.05f);
        }
        // From 0.78 for one star to 1.1 for five.
        Face.ScaleTo(0.7f + 0.08f * starnum, 0.35f).With(Ease.OutBack);
    }

    /// <summary>Whoever has answered is never asked again.</summary>
    void Answer(string act, Action leadOn)
    {
        Report(act, mstarnum);
        GameSoundManager.instance.playSound("button");
        // Set and saved before leading on, since the store takes the player out of the game.
        Player.Commented = true;
        Manager.SaveDataToDisk(0.1f);
        Hide(true);
        leadOn();
    }

    void OnClickClose()
    {
        Report(_click_close, mstarnum);
        GameSoundManager.instance.playSound("button");
        Node.Need<Animator>().SetTrigger("disappear");
    }

    static void Report(string act, int starnum) => AnalyticsCtrl.Instance.G_comment_feedback_scene(act, starnum);
}
