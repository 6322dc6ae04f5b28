/*
 * Builds the screen around the field of a one-shot level. Build puts together the bars above and
 * below the field, the cover that waits for a tap, the signs for a win and a loss, and the
 * settings box, and stores in the panel what its other half switches later. Opening and Sign share
 * Board, and their animations reach its parts by the names Board, Target and Ball, so a renamed
 * node would no longer be moved.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class OneShotBattlePanel
{
    [Template(address)]
    static Node Build()
    {
        var panel = new OneShotBattlePanel { Volley = VolleyBar.Build(new LevelLooks()), obj_setting = SettingUI.Build() };
        panel.Volley.GetsDearer = true;
        (panel.Volley.LevelType, panel.Volley.UndoType) = (G_level_type._g_one_shot, G_coin_use_g_use_type._one_ball_withdraw);
        panel.Bars = FieldBars.Build(TopBar(panel), Reminder(), panel.Volley.RectNode);
        // There is no second try, and nobody asks twice: the price stands beside the way out.
        panel.obj_setting.btn_openRetryBox!.Hidden();
        // The panel takes the button over from the settings box, and OnCreate gives it
        // OnClickQuit. Build must run first, as it does for a template, or there would be no
        // button to wire.
        panel.btn_SettingQuit = panel.obj_setting.btn_openQuitBox!;
        panel.obj_setting.btn_openQuitBox = null;
        var price = Words("ui_one-shot_quit_text", 46, 310).Dark();
        price.RectNode.Height = 200;
        // Added to the button's parent and not to the button, so the text stands next to it.
        panel.btn_SettingQuit.RectNode.Parent!.With(price.At(Align.Lower, -165, 96));
        return Page(panel, panel.Bars, Cover(panel), Won(panel), Lost(panel), panel.obj_setting.Hidden());
    }

    static RectNode TopBar(OneShotBattlePanel panel)
    {
        panel.btn_pause = SignButton(Tone.Blue, "pause", 118);
        panel.Diamonds = DiamondCounter.Build();
        panel.AimClock = AimClock.Build();
        panel.AimClock.ShowsSeconds = true;
        panel.txt_level = Text(92, 130, Tone.Red.Letters);
        return FieldBars.Band("TopWiget", isAbove: true,
            Picture("Events/target", 196).With(panel.txt_level.At(Align.Center, 0, 2)).At(Align.Center, 0, 12),
            panel.AimClock.At(Align.Center, 204, -70),
            BattleCollectAbleWatcher.Build().At(Align.Right, -24, 10),
            Frame(238, 196, panel.btn_pause.At(Align.UpperLeft), panel.Diamonds.At(Align.LowerLeft)).At(Align.Left, 26, 10));
    }

    /// <summary>While the player aims there is nothing to press, only one thing to remember.</summary>
    static RectNode Reminder() => FieldBars.Band("BottomWiget", isAbove: false, new RectNode("Slide").Filling(top: 10).With(
        Plate("Ui/panel_purple", 900, 150).With(
            Picture("Balls/ball", 96).At(Align.Left, 36, 4),
            Words("event_one-shot_intro", 45, 730).Sized(730, 120).At(Align.Center, 52, 4)).At(Align.Center)));

    static Button Cover(OneShotBattlePanel panel)
    {
        // It lies on bricks.
        var hint = Plate("Ui/panel_purple", 640, 130).With(Words("ui_one-shot_start", 58, 580).At(Align.Center, 0, 4));
        hint.Node.Add(new Animator(new Animation("blink", 1.2f).Fade("", Ease.InOutSine, (0, 0.75f), (0.6f, 1), (1.2f, 0.75f)).Loop()));
        // The size of 0 does not matter, since the button fills its parent: a tap anywhere begins
        // the level.
        panel.btn_closeTip = new Button { GivesWay = false }.Framed(0, 0, new TouchArea()).Filling();
        // The opening is a child of the cover, so a tap before its 1.35 s are over takes it away
        // as well.
        return panel.btn_closeTip.With(Opening(), hint.At(Align.Center, 0, -500));
    }

    /// <summary>The target flies to its place in the bar, and leaves the field to look at.</summary>
    static RectNode Opening()
    {
        const float leave = 1, end = 1.35f;
        // The board grows for 0.3 s, stands until 1 s, then moves 740 up while it shrinks to 0.4.
        // It fades only in the last 0.08 s, from 1.27 on, so that the flight is seen.
        return new RectNode("Opening", new Animator(new Animation("show", end)
            .Zoom("Board", Ease.OutBack, (0, 0.4f), (0.3f, 1), (leave, 1), (end, 0.4f))
            .Shift("Board", Ease.InQuad, (0, default), (leave, default), (end, new(0, 740)))
            .Fade("Board", Ease.Linear, (0, 0), (0.12f, 1), (end - 0.08f, 1), (end, 0)))).Filling()
            .With(Board(Tone.Purple, "event_title_one-shot-challenge"));
    }

    static RectNode Won(OneShotBattlePanel panel)
    {
        // Confetti is kept apart from the sign because ShowWin starts it sooner.
        panel.Confetti = BattleLook.Confetti().Hidden();
        panel.CompletePanel = Sign("Complete", Tone.Yellow, "ui_battle_complete", hits: true).Hidden();
        return new RectNode("Won").Filling().With(panel.Confetti, panel.CompletePanel);
    }

    static Node Lost(OneShotBattlePanel panel) => panel.LosePanel = Sign("Lost", Tone.Red, "ui_one-shot_lost", hits: false).Hidden();

    /// <summary>A ball hits the target, or flies past.</summary>
    static RectNode Sign(string name, Tone tone, string key, bool hits)
    {
        const float hit = 0.34f;
        // Both signs start alike, and the calls below add the ball's flight to this same
        // animation. On a hit it lands at 0.34 s; the target is pressed to 0.86 at 0.41, swells to
        // 1.08 at 0.59 and rests at 0.84, within the 0.9 s. On a miss the ball flies on to the
        // upper right and fades from 0.6 s.
        var motion = new Animation("show", 0.9f)
            .Zoom("Board", Ease.OutBack, (0, 0.4f), (0.3f, 1)).Fade("Board", Ease.Linear, (0, 0), (0.12f, 1));
        if (hits)
            motion.Shift("Board/Ball", Ease.OutQuad, (0, new(-300, -900)), (hit, default))
                .Zoom("Board/Ball", Ease.OutQuad, (0, 2.2f), (hit, 1))
                .Zoom("Board/Target", Ease.OutQuad, (0, 1), (hit, 1), (hit + 0.07f, 0.86f), (hit + 0.25f, 1.08f), (hit + 0.5f, 1));
        else
            motion.Shift("Board/Ball", Ease.OutQuad, (0, new(-300, -900)), (0.9f, new(560, 420)))
                .Zoom("Board/Ball", Ease.OutQuad, (0, 2.2f), (0.9f, 0.5f))
                .Fade("Board/Ball", Ease.Linear, (0, 1), (0.6f, 1), (0.9f, 0));
        // The same place as the target's on the board, so a shift of zero puts the ball in its
        // middle.
        var ball = Picture("Balls/ball", 130).Named("Ball").At(Align.Center, 0, 130);
        return new RectNode(name, new Animator(motion)).Filling().With(Board(tone, key, ball));
    }

    /// <summary>The target over a ribbon.</summary>
    static RectNode Board(Tone tone, string key, params ReadOnlySpan<Node> ball) => new RectNode("Board", 940, 600, new Fader()).With(
        Picture("Events/target", 430).Named("Target").At(Align.Center, 0, 130)).With(ball).With(
        Plate("Ui/title_" + tone.Name, 920, 210).At(Align.Center, 0, -170)
            .With(Words(key, 80, 720, tone.Letters, upper: true).At(Align.Center, 0, 9)))
        .At(Align.Center, 0, 60);
}
