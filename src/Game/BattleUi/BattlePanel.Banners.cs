/*
 * Builds the signs that open and close a level, and stores their parts in the panel's fields for
 * the code that runs them. Opening makes the two target banners and the medal board, Ends the
 * "complete" sign, the skip button and both result screens. Their movement lies in named
 * animations, and the running code waits for the length of a clip before it goes on. Changing a
 * clip's name or length therefore also changes the flow of the level.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The large signs over the field: at the beginning and the end of a level.</summary>
public sealed partial class BattlePanel
{
    /// <summary>
    /// The targets come first, because one number is made for each of them. Both banners share the
    /// one strip, which starts on the normal banner's board and is moved by ShowBanner when a hard
    /// level needs it.
    /// </summary>
    static Node Opening(BattlePanel panel)
    {
        panel.Targets = [.. Enumerable.Range(0, 3).Select(static _ => Blank(126, 126))];
        panel.TargetNums = [.. panel.Targets.Select(static _ => Text(60, 160))];
        panel.TargetParentTrans = Plate("Ui/panel_light", 700, 230);
        var row = new RectNode("Row", new RowLayout { Spacing = 60, Align = Align.Center }).Filling(bottom: 24);
        for (var i = 0; i < 3; i++)
            row.With(panel.Targets[i].With(panel.TargetNums[i].At(Align.Lower, 0, -40)));
        panel.TargetParentTrans.With(row);
        var opening = new RectNode("Opening").Filling().With(
            panel.NormalTagetPanel = Banner("Normal", Tone.Blue, Words("ui_ready_goal", 76, 460, Tone.Blue.Letters, upper: true)),
            panel.HardTargetPanel = Banner("Hard", Tone.Purple,
                Row(14, Picture("Ui/icon_warning", 84), Words("ui_ready_hard", 66, 400, Tone.Purple.Letters, upper: true))),
            Medal(panel));
        // What hangs outside would be one strip for all copies, gone with the first of them.
        BoardOf(panel.NormalTagetPanel).With(panel.TargetParentTrans);
        return opening;
    }

    /// <summary>
    /// The path has to match the node names given in Banner. Otherwise the strip has no board to
    /// hang on.
    /// </summary>
    static Node BoardOf(Animator banner) => banner.Node.Child("Flight/Board")!;

    /// <summary>Pops up, stays for a moment, and flies to where the targets stay in sight.</summary>
    static Animator Banner(string name, Tone tone, Node title)
    {
        // Pops up within 0.3, stands until 1.2, then shrinks to 0.22 on its way up and to the
        // right, and fades out during the last 0.1. The pop zooms the board and the departure
        // zooms the flight node around it, so the two zooms don't write to the same node.
        const float end = 1.55f, leave = 1.2f;
        var animator = new Animator(new Animation(targetAnimation, end)
            .Zoom("Flight/Board", Ease.OutBack, (0, 0.4f), (0.3f, 1))
            .Fade("Flight", Ease.Linear, (0, 0), (0.12f, 1), (end - 0.1f, 1), (end, 0))
            .Zoom("Flight", Ease.InQuad, (0, 1), (leave, 1), (end, 0.22f))
            .Shift("Flight", Ease.InQuad, (0, default), (leave, default), (end, new(400, 750))));
        var board = Plate("Ui/box", 820, 360).Named("Board").With(Plate("Ui/title_" + tone.Name, 720, 186).With(title.At(Align.Center, 0, 8)).At(Align.Upper, 0, 110));
        return new RectNode(name, animator).Filling().With(new RectNode("Flight", 820, 360, new Fader()).With(board).At(Align.Center, 0, 60)).Need<Animator>();
    }

    /// <summary>Comes instead of the targets while the medal rank runs, and again after a gold medal.</summary>
    static Node Medal(BattlePanel panel)
    {
        panel.img_medal_tar = Blank(300, 300, keepsAspect: true);
        panel.img_medal_star = Blank(110, 110, keepsAspect: true);
        panel.txt_medal_score = Text(80, 300, Tone.Yellow.Letters);
        panel.medalRankSld = MedalRankSld.Build(UIKey.UI_BattleTop, withButtons: false);
        var rays = Picture("Sparks/rays", 620);
        rays.Color = Tone.Yellow.Light;
        // Triggers and clips have different names: SetTrigger takes "goldTar", while GetClipLength
        // takes the clip's name. Both opening clips last 1.5, and ShowMedal waits for the length
        // of medalAnimation whichever of them plays, so they have to stay equally long.
        panel.medalAni = new Animator(
            new Animation("wait", 0).Fade("Board", Ease.Linear, (0, 0)),
            Show(medalAnimation, 1.5f, withBar: true),
            Show("UI_medal_battle_tar_plain_Anim", 1.5f, withBar: false),
            Show("UI_Medal_Complete_Anim", 2.6f, withBar: true),
            Show("UI_Medal_Complete02_Anim", 1.5f, withBar: false))
            .On("goldTar", medalAnimation).On("normalTar", "UI_medal_battle_tar_plain_Anim")
            .On("complete", "UI_Medal_Complete_Anim").On("complete02", "UI_Medal_Complete02_Anim");
        // Large and Small are two backgrounds for the same content: the large one leaves room for
        // the gift bar, the small one goes without it.
        return new RectNode("Medal", panel.medalAni).Filling().Hidden().With(new RectNode("Board", 900, 700, new Fader()).With(
            Plate("Ui/box", 900, 1000).Named("Large").At(Align.Center, 0, -90),
            Plate("Ui/box", 880, 560).Named("Small").At(Align.Center, 0, 90),
            rays.At(Align.Center, 0, 120),
            panel.img_medal_tar.With(panel.img_medal_star.At(Align.LowerRight, 20, 0)).At(Align.Center, 0, 130),
            panel.txt_medal_score.At(Align.Center, 0, -70),
            new RectNode("Bar").With(new RectNode("Small") { Zoom = 0.78f }.With(panel.medalRankSld)).At(Align.Center, 14, -340)).At(Align.Center, 0, 140));

        // The bar and its background are set once at time 0 and hold for the whole clip. The way
        // out is counted back from the end: with a length of 2.6 the board starts to shrink at
        // 2.35 and to fade at 2.4.
        static Animation Show(string name, float length, bool withBar) => new Animation(name, length)
            .Show("Board/Bar", (0, withBar)).Show("Board/Large", (0, withBar)).Show("Board/Small", (0, !withBar))
            .Zoom("Board", Ease.OutBack, (0, 0.4f), (0.3f, 1), (length - 0.25f, 1), (length, 0.6f))
            .Fade("Board", Ease.Linear, (0, 0), (0.12f, 1), (length - 0.2f, 1), (length, 0));
    }

    static Node Ends(BattlePanel panel)
    {
        // Has no picture of its own. The touch area, stretched over the screen, is what takes the
        // tap.
        panel.btn_TapToSkip = new Button { GivesWay = false }.Framed(0, 0, new TouchArea()).Filling();
        var hint = Words("ui_battle_skip", 50, 700);
        // Begins and ends at 0.4, so the loop has no visible jump.
        hint.Node.Add(new Animator(new Animation("blink", 1.2f).Fade("", Ease.InOutSine, (0, 0.4f), (0.6f, 1), (1.2f, 0.4f)).Loop()));
        panel.btn_TapToSkip.With(hint.At(Align.Lower, 0, 400)).Hidden();
        // The clip lasts as long as completeTime, after which ShowComplete hides the sign. A
        // longer clip would be cut off, and a shorter one would leave an empty wait.
        panel.CompletePanel = new RectNode("Complete", new Animator(new Animation("show", 1.7f)
                .Zoom("Sign", Ease.OutBack, (0, 0.3f), (0.35f, 1), (1.45f, 1), (1.7f, 0.7f))
                .Fade("Sign", Ease.Linear, (0, 0), (0.12f, 1), (1.5f, 1), (1.7f, 0)))).Filling().Hidden().With(
            // Below the victory's star, which may still be there.
            new RectNode("Sign", 940, 260, new Fader()).With(
                Plate("Ui/title_yellow", 940, 220).With(Words("ui_battle_complete", 84, 640, Tone.Yellow.Letters, upper: true).At(Align.Center, 0, 10)))
                .At(Align.Center, 0, -310));
        return new RectNode("Ends").Filling().With(panel.CompletePanel, panel.btn_TapToSkip,
            (panel.WinPanel = GameWinPanel.Build()).Hidden(), (panel.LosePanel = GameWinOrOverPanel.Build()).Hidden());
    }
}
