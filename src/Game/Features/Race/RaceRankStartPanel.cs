/*
 * Invites the player with a moving picture of three cars, a text on how long the race lasts and a
 * start button. Build makes the box and View its picture, which runs on looping animations alone.
 * Starting goes straight to RaceRankStartControl when the player has a name, and otherwise to the
 * box for entering one. Both ways hide the invitation.
 */
using static BrickVolley.G_active_racing_car_enter_scene_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Invites the player to a race.</summary>
[Box(UIKey.UI_RaceRankStart, address)]
public sealed class RaceRankStartPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/RaceRank/RaceRankStartPanel.prefab";

    const float width = 920, viewWidth = 820, viewHeight = 500;

    public Button btn_close = null!;
    public Button btn_Start = null!;
    public Label txt_info = null!;

    [Template(address)]
    static Node Build()
    {
        var panel = new RaceRankStartPanel
        {
            btn_close = CloseButton(),
            btn_Start = WideButton(Tone.Green, "event_race_start", 520, 176),
            txt_info = Text(52, 760).Dark(),
        };
        panel.txt_info.Wraps = true;
        return Box(panel, BoxOrder.Main, width, 1240, Tone.Red, Words("event_race_title", 84, 640, Tone.Red.Letters, upper: true),
            View().At(Align.Upper, 0, -76),
            panel.txt_info.Sized(780, 170).At(Align.Upper, 0, -596),
            Words("ui_race_to_the_end", 46, 760).Dark().Sized(780, 180).At(Align.Upper, 0, -776),
            panel.btn_Start.At(Align.Lower, 0, 46),
            panel.btn_close.At(Align.UpperRight, 14, 130));
    }

    /// <summary>The player's car ahead of two others, and the land flies by.</summary>
    static Node View()
    {
        // The numbers for Paint are places among the rivals; -1 is the player, who isn't in that
        // array.
        var (mine, second, third) = (RaceCar.Build(), RaceCar.Build(), RaceCar.Build());
        second.Paint(1);
        third.Paint(0);
        mine.Paint(-1);
        mine.RectNode.Zoom = 1.45f;
        // The clip cuts off what reaches beyond the view. Both rivals drift ahead by 50 and 60 and
        // are back where they began after 12 seconds, so the loop shows no jump.
        var view = new RectNode("View", viewWidth, viewHeight, new Clip(), new Animator(new Animation("race", 12)
            .Shift("Second", Ease.InOutSine, (0, default), (5, new(50, 0)), (12, default))
            .Shift("Third", Ease.InOutSine, (0, default), (7, new(60, 0)), (12, default)).Loop()));
        // The land takes 12 seconds to pass and the road 1.5, which makes the land look far away.
        return view.With(Strip("Prefabs/Sprites/RaceRank/race_car_promotional02", 500, 12).At(Align.UpperLeft, 0, 230),
            Strip("Art/Events/race_road", 1116, 1.5f).At(Align.UpperLeft, 0, -268),
            second.Named("Second").At(Align.Lower, -220, 170), third.Named("Third").At(Align.Lower, -60, 120), mine.At(Align.Lower, 150, 90));
    }

    /// <param name="seconds">Until the picture has passed.</param>
    static Image Strip(string art, float height, float seconds)
    {
        // The strip is two pictures wide and moves left by exactly one, so the end of a round
        // looks like its start. A picture of 1000 gives a strip of 2000, which at the end still
        // covers 0 to 1000. A picture narrower than the view would leave a gap at the right.
        var picture = Assets.Get<Sprite>($"Assets/{art}.png");
        var pass = new Animation("pass", seconds).Shift("", Ease.Linear, (0, default), (seconds, new(-picture.Size.X, 0))).Loop();
        return new Image(picture) { Repeats = true, TakesPointer = false }.Framed(2 * picture.Size.X, height, new Animator(pass));
    }

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_Start.Clicked = OnClickStart;
    }

    public override void Refresh()
    {
        Report(_show);
        // The number put into the text is the length of a race in hours.
        txt_info.Text = LanUtil.getValue("event_race_intro", GameSetting.mRaceRankTime);
    }

    public override void Hide(bool isDestroy = false)
    {
        // A repeated call on a destroyed box must not report the hiding twice.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        // The box is destroyed whatever the caller passes.
        base.Hide(true);
    }

    void OnClickStart()
    {
        Report(_click_start);
        GameSoundManager.instance.playSound("button");
        // Without a name no race begins here; the name box is told which box sent the player.
        if (Player.Name != "")
            RaceRankStartControl.Start();
        else
        {
            Control<EnterNameBoxControl>(UIKey.UI_EnterName).SourceUiKey = mUIKey;
            UIManager.Ins.Show(UIKey.UI_EnterName);
        }
        Hide(true);
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        // Unlike the start button, this doesn't call Hide but triggers the disappearing animation.
        Node.Need<Animator>().SetTrigger("disappear");
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_racing_car_enter_scene(act);
}
