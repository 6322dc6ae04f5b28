/*
 * Builds the node tree of the survival screen and stores its parts in the hud's fields, which
 * OnCreate later connects to their click handlers. Build expects WinPanel and LosePanel to be set
 * already, because it hides them and places them in the page beside the signs it makes itself. It
 * doesn't make the pause button: whoever puts together the top bar has to call PauseButton, or
 * btn_pause is still null when OnCreate needs it.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public abstract partial class SurvivalHud
{
    /// <param name="top">What the bar above the field shows.</param>
    /// <param name="opening">Lies over the field when a level begins.</param>
    protected static Node Build(SurvivalHud hud, RectNode top, params ReadOnlySpan<Node> opening)
    {
        // The volley bar has to exist before FieldBars.Build, which takes its node as the third
        // part.
        hud.Volley = VolleyBar.Build();
        (hud.Volley.LevelType, hud.Volley.UndoType) = (G_level_type._g_challenge_level, G_coin_use_g_use_type._survival_withdraw);
        // There are no boosters here.
        var basic = FieldBars.Band("BottomWiget", isAbove: false, new RectNode("Slide").Filling());
        hud.Bars = FieldBars.Build(top, basic, hud.Volley.RectNode);
        return Page(hud, hud.Bars, new RectNode("Opening").Filling().With(opening),
            hud.CompletePanel = Sign("Complete", completeTime, "yellow", Words("ui_battle_complete", 84, 640, Tone.Yellow.Letters, upper: true)),
            hud.LoseTipPanel = Sign("Lost", loseTipTime, "red", Words("ui_survival_lost", 84, 640, Tone.Red.Letters, upper: true)),
            hud.WinPanel.Hidden(), hud.LosePanel.Hidden(),
            Pause(hud), QuitQuestion(hud));
    }

    /// <summary>
    /// Fills btn_pause as well as returning it, so the caller only has to place the result in its
    /// bar.
    /// </summary>
    protected static Button PauseButton(SurvivalHud hud, Image ground)
    {
        hud.btn_pause = new Button().Framed(124, 124, new TouchArea());
        return hud.btn_pause.With(ground, Picture("Ui/sign_pause", 60).At(Align.Center, 0, 6));
    }

    protected static Image CounterGround(float width, float height, Color color)
    {
        var ground = Plate("Ui/panel_white", width, height);
        ground.Color = color;
        return ground;
    }

    /// <summary>Nothing below it answers any more.</summary>
    static RectNode Sign(string name, float time, string tone, Node words) => new RectNode(name, new TouchArea(),
            new Animator(new Animation("show", time).Zoom("Sign", Ease.OutBack, (0, 0.3f), (0.35f, 1), (time - 0.25f, 1), (time, 0.7f))
            .Fade("Sign", Ease.Linear, (0, 0), (0.12f, 1), (time - 0.2f, 1), (time, 0)))).Filling().Hidden()
        .With(new RectNode("Sign", 940, 260, new Fader()).At(Align.Center, 0, -310)
            .With(Plate("Ui/title_" + tone, 940, 220).With(words.At(Align.Center, 0, 10))));

    /// <summary>Its own way out, since none of the questions of the main road are asked here.</summary>
    static Node Pause(SurvivalHud hud)
    {
        hud.obj_setting = SettingUI.Build();
        // The button moves from the settings to the hud, where OnCreate gives it
        // OnClickSettingQuit. It has to be read before the field is cleared on the next line, or
        // the hud would be left with null.
        hud.btn_openQuit = hud.obj_setting.btn_openQuitBox!;
        hud.obj_setting.btn_openQuitBox = null;
        return hud.obj_setting.Hidden();
    }

    /// <summary>
    /// The message stays unset here, since OnClickSettingQuit writes it from QuitKey each time
    /// before it shows the panel.
    /// </summary>
    static Node QuitQuestion(SurvivalHud hud)
    {
        hud.txt_quit = Text(52, 700).Dark();
        hud.txt_quit.RectNode.Height = 160;
        var board = Board(860, 760, Tone.Red, Words("ui_survival_quit", 80, 600, Tone.Red.Letters, upper: true),
            hud.txt_quit.At(Align.Upper, 0, -140),
            (hud.btn_CloseQuitPanel = WideButton(Tone.Green, "ui_quit_level_continue", 640, 166)).At(Align.Lower, 0, 226),
            (hud.btn_Quit = WideButton(Tone.Red, "ui_quit_level_quit", 460, 130)).At(Align.Lower, 0, 72));
        return hud.QuitPanel = new RectNode("QuitPanel", BoxMotion("Box")).Filling().With(Veil(), board).Hidden();
    }

    static Node Veil() => new PlainFill(Color.Hex("#120C2E").WithAlpha(0.72f)).Framed(0, 0).Filling(-600, -600, -600, -600).Node;
}
