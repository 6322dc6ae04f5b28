/*
 * Builds the win screen as a tree of nodes and fills the panel's fields on the way. Build creates
 * the component with its animator and reward flight, lets each WinPart add its strip and scene,
 * then joins the pieces that Rays, Result and Goods return. Result in turn calls Score, Amount and
 * Choices for the inside of the box. The animations find their nodes by name and path, so
 * "Result", "Box", "Buttons", "Double", "Shade", "Rays" and "Pills" must match on both sides.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const float boxWidth = 980, boxHeight = 800;

    /// <summary>For the screen around the field: covers it when shown.</summary>
    public static GameWinPanel Build()
    {
        var panel = new GameWinPanel { mAni = Opening(), Rewards = new RewardFlight { HandleKey = UIKey.UI_BattleTop } };
        var screen = new RectNode("WinPanel", panel.mAni, panel, panel.Rewards).Filling();
        // Made before the loop, which fills it, and before Result, which gives it its place under
        // the box.
        panel.Strips = new RectNode("Strips", 900, 400, new ColumnLayout { Spacing = 8, Align = Align.Upper });
        var scenes = new RectNode("Scenes").Filling();
        foreach (var part in panel.Parts = ScreenPart.All<WinPart>())
        {
            screen.Add(part);
            // Set before BuildStrip and BuildScene, so that a part can already reach the panel
            // while it builds.
            part.Screen = panel;
            // A part may return null for its strip, its scene or both. What it does build starts
            // hidden: ShowResult wakes the strips, Leave the scenes.
            if ((part.Strip = part.BuildStrip()) is { } strip)
                panel.Strips.With(strip.Hidden());
            if ((part.Scene = part.BuildScene()) is { } scene)
                scenes.With(scene.Hidden().At(Align.Center));
        }
        return screen.With(
            new RectNode("Shade", new Fader(), new PlainFill(Color.Hex("#1B1140").WithAlpha(0.9f))).Filling(-600, -600, -600, -600),
            Rays(),
            panel.Confetti = BattleLook.Confetti(),
            Result(panel),
            scenes,
            Goods(panel),
            panel.obj_saveParent = Frame(500, 96, panel.btn_save = SmallButton(Tone.Blue,
                Row(14, Picture("Ui/sign_person", 46), Words("ui_win_save", 40, 380, Tone.Blue.Letters)), 500, 96)).At(Align.Lower, 0, 24))
            .Need<GameWinPanel>();
    }

    /// <summary>The more stars, the brighter it shines.</summary>
    static Animator Opening()
    {
        // OnEnable sets the number "star", which leads from "hidden" to one of "open0" to "open3",
        // and each of these runs on into "rest". Another star count would need its own animation
        // and its own turn in the loop below.
        var animator = new Animator(
            [
                new Animation("hidden", 0).Zoom("Result", Ease.Linear, (0, 0.6f)).Fade("Result", Ease.Linear, (0, 0))
                    .Fade("Shade", Ease.Linear, (0, 0)).Fade("Rays", Ease.Linear, (0, 0)),
                .. Enumerable.Range(0, 4).Select(Open),
                new Animation("rest", 1.6f).Zoom("Result", Ease.Linear, (0, 1)).Fade("Result", Ease.Linear, (0, 1))
                    .Zoom("Result/Box/Buttons/Double", Ease.InOutSine, (0, 1), (0.2f, 1.05f), (0.4f, 1), (1.6f, 1)).Loop(),
            ]);
        for (var stars = 0; stars < 4; stars++)
            animator.OnNumber("star", stars, "open" + stars, from: "hidden");
        return animator;

        // The rays end at 0.12 for each star: unseen with none, 0.36 with three.
        static Animation Open(int stars) => new Animation("open" + stars, 0.5f)
            .Zoom("Result", Ease.OutBack, (0, 0.6f), (0.4f, 1))
            .Fade("Result", Ease.OutQuad, (0, 0), (0.15f, 1))
            .Fade("Shade", Ease.OutQuad, (0, 0), (0.25f, 1))
            .Fade("Rays", Ease.OutQuad, (0, 0), (0.5f, 0.12f * stars))
            .Then("rest");
    }

    static Node Rays()
    {
        // Named with its class, because plain Rays means this method here. The Fader sits on the
        // node around the picture, the one that Opening fades.
        var rays = Kit.Rays(1900, Tone.Yellow.Light);
        return new RectNode("Rays", new Fader()).With(rays).At(Align.Center, 0, 480);
    }

    static Node Result(GameWinPanel panel)
    {
        panel.img_closeBg = Blank(136, 140);
        panel.btn_close = CloseButton();
        panel.img_title = Plate("Ui/title_blue", boxWidth - 110, 186);
        panel.txt_lv_title = Text(88, 640, Tone.Blue.Letters).Named("txt_lv_title");
        panel.txt_lv_title.UpperCase = true;
        panel.img_bg = Blank(boxWidth, boxHeight).Named("Box").With(
            panel.img_title.With(panel.txt_lv_title.At(Align.Center, 0, 8)).At(Align.Upper, 0, 60),
            panel.img_closeBg.With(panel.btn_close.At(Align.Center, 0, 3)).At(Align.UpperRight, 26, 50),
            Score(panel).At(Align.Upper, 0, -168),
            Amount(panel).At(Align.Upper, 0, -300),
            Choices(panel));
        // Box, stars and strips hang under this one node, so the opening and the exit in Leave
        // move them together.
        panel.obj_normalwin = new RectNode("Result", new Fader()).At(Align.Center, 0, -70).With(
            panel.img_bg.At(Align.Center, 0, 20),
            (panel.Stars = WinStars.Build()).At(Align.Center, 0, 600),
            panel.Strips.At(Align.Center, 0, -600));
        return panel.obj_normalwin;
    }

    static Node Score(GameWinPanel panel) => Row(28,
        Snug(Words("ui_win_score", 54, 360).Dark()),
        Snug(panel.txt_score = Text(88, 360).Named("txt_score")));

    /// <summary>As wide as its letters.</summary>
    static Label Snug(Label label)
    {
        label.Wraps = false;
        label.Node.Add(new FitContent { Height = false });
        return label;
    }

    static Node Amount(GameWinPanel panel)
    {
        // Mind the capital: txt_Reward is the amount and txt_reward the heading. The animator goes
        // on the amount, where OnAdCallBack fires "active" after a video.
        panel.txt_Reward = Text(104, 420).Named("txt_Reward");
        panel.obj_doublefx = new Animator(new Animation("rest", 0).Zoom("", Ease.Linear, (0, 1)),
            new Animation("active", 0.5f).Zoom("", Ease.OutBack, (0, 1), (0.1f, 1.5f), (0.5f, 1)).Glow("", Ease.OutQuad, (0, 0), (0.1f, 0.8f), (0.5f, 0)));
        panel.txt_Reward.Node.Add(panel.obj_doublefx);
        panel.txt_reward = Words("ui_win_reward", 44, 600);
        panel.txt_reward.Style = TextStyle.Plain;
        return panel.img_rewardBg = Blank(760, 226).With(
            panel.txt_reward.At(Align.Upper, 0, -12),
            Row(12, Picture("Ui/icon_diamond", 128), Snug(panel.txt_Reward)).At(Align.Center, 0, -26));
    }

    static Node Choices(GameWinPanel panel)
    {
        panel.btn_ok = WideButton(Tone.Green, "ui_win_claim", 400, 160);
        panel.btn_double = WideButton(Tone.Blue, Row(14, Picture("Ui/icon_video", 82), Text(86, 140, Tone.Blue.Letters, "x2")), 400, 160);
        // The double button stands 214 to the right, and OfferDouble moves btn_ok 214 to the left
        // when both show. At a width of 400 each, that leaves a gap of 28. The pulse in "rest"
        // works on the frame named "Double", not on the button inside it.
        return panel.Buttons = new RectNode("Buttons", 10, 10, new Animator(new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.2f), (0.3f, 1)))).With(
            panel.btn_ok, Frame(0, 0, panel.btn_double).Named("Double").At(Align.Center, -besideDouble)).At(Align.Lower, 0, 142);
    }

    /// <summary>
    /// Makes the three counters at the top and hands them to Rewards as goals for what flies, so
    /// Rewards must exist before this runs. topAni and Rewards.Bar are the same animator: "come"
    /// drops the pills in from 240 above, "in" swells them briefly to 1.04.
    /// </summary>
    static Node Goods(GameWinPanel panel)
    {
        Image stamina = ResourceBar.Pill(), diamonds = ResourceBar.Pill(), revives = ResourceBar.Pill();
        panel.Stamina = ResourceBar.Stamina(stamina);
        panel.Diamonds = ResourceBar.Counter(diamonds, "Diamond", "Ui/icon_diamond");
        panel.Diamonds.Target = panel.Diamonds.Icon;
        panel.Revives = ResourceBar.Counter(revives, "Revive", "Ui/icon_revive_card");
        (panel.Rewards.Diamonds, panel.Rewards.Revives, panel.Rewards.Stamina) = (panel.Diamonds, panel.Revives, panel.Stamina.Rewards);
        panel.topAni = panel.Rewards.Bar = new Animator(
            new Animation("come", 0.35f).Shift("Pills", Ease.OutBack, (0, new(0, 240)), (0.35f, default)),
            new Animation("in", 0.25f).Zoom("Pills", Ease.OutQuad, (0, 1), (0.08f, 1.04f), (0.25f, 1)));
        var bar = new RectNode("Goods", 1080, 130, panel.topAni) { Pivot = new(0.5f, 1) };
        return bar.At(Align.Upper).With(new RectNode("Pills").Filling().With(
            stamina.At(Align.Left, 48), diamonds.At(Align.Center, -4), revives.At(Align.Right, -56)));
    }
}
