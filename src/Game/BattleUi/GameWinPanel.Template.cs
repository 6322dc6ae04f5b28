using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class GameWinPanel
{
    const float boxWidth = 980, boxHeight = 800;

    /// <summary>For the screen around the field: covers it when shown.</summary>
    public static GameWinPanel Build()
    {
        var panel = new GameWinPanel { btn_skip = new Button { GivesWay = false }, mAni = Opening(), Rewards = new RewardFlight { HandleKey = UIKey.UI_BattleTop } };
        var screen = new RectNode("WinPanel", panel.mAni, panel, panel.Rewards).Filling();
        return screen.With(
            new RectNode("Shade", new PlainFill(Color.Hex("#1B1140").WithAlpha(0.9f)), panel.btn_skip).Filling(-600, -600, -600, -600),
            Rays(),
            Result(panel),
            PigBank(panel),
            panel.Confetti = BattleLook.Confetti(),
            Goods(panel),
            panel.obj_saveParent = Frame(500, 96, panel.btn_save = SmallButton(Tone.Blue,
                Row(14, Picture("Ui/sign_person", 46), Words("ui_win_save", 40, 380, Tone.Blue.Letters)), 500, 96)).At(Align.Lower, 0, 24))
            .Need<GameWinPanel>();
    }

    /// <summary>The more stars, the brighter it shines.</summary>
    static Animator Opening()
    {
        var animator = new Animator(
            [
                new Animation("hidden", 0).Zoom("Result", Ease.Linear, (0, 0.6f)).Fade("Result", Ease.Linear, (0, 0)).Fade("Rays", Ease.Linear, (0, 0)),
                .. Enumerable.Range(0, 4).Select(Open),
                new Animation("rest", 1.6f).Zoom("Result", Ease.Linear, (0, 1)).Fade("Result", Ease.Linear, (0, 1))
                    .Zoom("Result/Box/Buttons/Double", Ease.InOutSine, (0, 1), (0.2f, 1.05f), (0.4f, 1), (1.6f, 1)).Loop(),
            ]);
        for (var stars = 0; stars < 4; stars++)
            animator.OnNumber("star", stars, "open" + stars, from: "hidden");
        return animator;

        static Animation Open(int stars) => new Animation("open" + stars, 0.5f)
            .Zoom("Result", Ease.OutBack, (0, 0.6f), (0.4f, 1))
            .Fade("Result", Ease.OutQuad, (0, 0), (0.15f, 1))
            .Fade("Rays", Ease.OutQuad, (0, 0), (0.5f, 0.12f * stars))
            .Then("rest");
    }

    static Node Rays()
    {
        var rays = Picture("Sparks/rays", 1900);
        rays.Color = Tone.Yellow.Light;
        rays.Node.Add(new Animator(new Animation("turn", 40).Turn("", Ease.Linear, (0, 0), (40, -360)).Loop()));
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
        panel.obj_normalwin = new RectNode("Result", new Fader()).At(Align.Center, 0, -70).With(
            panel.img_bg.At(Align.Center, 0, 20),
            panel.StarRow = Stars(panel).At(Align.Center, 0, 600),
            Events(panel).At(Align.Center, 0, -600));
        return panel.obj_normalwin;
    }

    static Node Stars(GameWinPanel panel)
    {
        var row = Frame(800, 300);
        var places = new (float X, float Y, float Size, float Turn)[] { (-262, -30, 250, 14), (0, 30, 310, 0), (262, -30, 250, -14) };
        panel.img_stars_bg = [.. places.Select(place => Blank(place.Size, place.Size, keepsAspect: true))];
        panel.oldstars = [.. places.Select(place => (Node)BattleLook.StarBurst(impact).Hidden())];
        panel.stars = [.. places.Select(place => (Node)Landing(Picture("Ui/icon_star", place.Size)).Hidden())];
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, _, turn) = places[i];
            panel.img_stars_bg[i].Node.LocalAngle = turn;
            row.With(new RectNode("Slot", new Fader { Alpha = 0.4f }).With(panel.img_stars_bg[i]).At(Align.Center, x, y));
        }
        for (var i = 0; i < places.Length; i++)
            row.With(panel.oldstars[i].At(Align.Center, places[i].X, places[i].Y),
                new RectNode("Star") { LocalAngle = places[i].Turn }.With(panel.stars[i]).At(Align.Center, places[i].X, places[i].Y));
        return row;
    }

    /// <summary>Comes from the player's side and hits the box.</summary>
    static Image Landing(Image star)
    {
        star.Node.Add(new Animator(new Animation("land", 0.42f)
            .Scale("", Ease.InQuad, (0, new(2.6f)), (impact, new(0.94f, 0.88f)), (0.2f, new(1.12f, 1.16f)), (0.3f, new(0.97f)), (0.42f, new(1)))
            .Turn("", Ease.OutQuad, (0, -40), (0.2f, 4), (0.42f, 0))
            .Glow("", Ease.Linear, (0, 0), (impact, 0.9f), (0.4f, 0))
            .Fade("", Ease.Linear, (0, 0), (0.06f, 1))));
        return star;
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
        return panel.Buttons = new RectNode("Buttons", 10, 10, new Animator(new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.2f), (0.3f, 1)))).With(
            panel.btn_ok, Frame(0, 0, panel.btn_double).Named("Double").At(Align.Center, -besideDouble)).At(Align.Lower, 0, 142);
    }

    /// <summary>One strip for each event that this win brought forward.</summary>
    static Node Events(GameWinPanel panel)
    {
        panel.img_wins = Badge(120);
        panel.img_winStar = Badge(54);
        panel.txt_wins = Text(52, 560);
        panel.obj_repeatWin = Strip(panel.img_wins.With(panel.img_winStar.At(Align.Center)), panel.txt_wins);

        panel.sld_halloween = Progress(Tone.Yellow, 480, 50);
        panel.txt_halloween = Text(38, 400);
        panel.obj_halloweenComplete = Done();
        panel.obj_halloween = Strip(Picture("Balls/pumpkinman", 110),
            panel.sld_halloween.With(panel.txt_halloween.At(Align.Center, 0, 2)), panel.obj_halloweenComplete);

        panel.sld_Cactus = Progress(Tone.Green, 480, 50);
        panel.txt_CactusPercent = Text(38, 400);
        panel.CactusReward = OneShotBoxOfGift.Build(UIKey.UI_BattleTop, 110);
        var cactus = Strip(Picture("Events/cactus_2", 110), panel.sld_Cactus.With(panel.txt_CactusPercent.At(Align.Center, 0, 2)), panel.CactusReward);
        cactus.Need<Image>().TakesPointer = true;
        panel.btn_cactus = cactus.Add(new Button());

        panel.img_dailyIcon = Badge(110);
        panel.txt_dailyActiveName = Text(34, 540);
        panel.txt_dailyActive = Text(34, 400);
        panel.obj_dailyActiveComplete = Done();
        panel.sld_dailyActive = Progress(Tone.Blue, 480, 44);
        panel.obj_dailyActive = Strip(panel.img_dailyIcon,
            Column(0, panel.txt_dailyActiveName, panel.sld_dailyActive.With(panel.txt_dailyActive.At(Align.Center, 0, 2))), panel.obj_dailyActiveComplete);

        var list = new RectNode("Events", 900, 400, new ColumnLayout { Spacing = 8, Align = Align.Upper });
        return list.With(Column(0, panel.obj_repeatWin), panel.btn_cactus, panel.obj_halloween, panel.obj_dailyActive);
    }

    static Image Badge(float size) => Blank(size, size, keepsAspect: true);

    static Node Done() => Picture("Ui/icon_badge_check", 92);

    static Node Strip(Node icon, Node content, Node? end = null)
    {
        var strip = Plate("Ui/panel_purple", 820, 112).Node;
        strip.Add(new Animator(new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.5f), (0.3f, 1))));
        strip.With(icon.At(Align.Left, 22), content.At(Align.Center, 6));
        return end is null ? strip : strip.With(end.At(Align.Right, -18));
    }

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
