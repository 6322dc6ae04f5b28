using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BattlePanel
{
    const float barHeight = 241;

    static readonly Color shade = Color.Hex("#120C2E");

    [Template(address)]
    static Node Build()
    {
        var panel = new BattlePanel();
        var screen = Page(panel,
            panel.bottomBg = Band("bottomBg", 0, new RectNode("Shade", new PlainFill(shade.WithAlpha(0.45f)) { TakesPointer = false }).Filling(bottom: -400)).Hidden(),
            VolleyBar(panel),
            PropBar(panel),
            TopBar(panel),
            PropInfo(panel),
            Tip(panel),
            Opening(panel),
            Ends(panel),
            (panel.obj_setting = SettingUI.Build()).Hidden(),
            UndoLesson(panel));
        screen[0].Add(panel.UIAni = Bars());
        return screen;
    }

    /// <summary>The bar with the props and the one with the helpers of a volley take turns.</summary>
    static Animator Bars()
    {
        const string props = "BottomWiget/Slide", volley = "RecyleWiget/Slide";
        Vector2 below = new(0, -300);
        const float gone = 0.16f, back = 0.34f;
        return new Animator(
            new Animation(idleState, 0).Shift(props, Ease.Linear, (0, default)).Show(props, (0, true)).Show(volley, (0, false)),
            Change("recycle", props, volley), Change(bottomState, volley, props))
            .On("bottom", bottomState);

        // In a high window one would see what lies below the bar.
        Animation Change(string name, string from, string to) => new Animation(name, back)
            .Shift(from, Ease.InBack, (0, default), (gone, below)).Show(from, (0, true), (gone, false))
            .Shift(to, Ease.OutBack, (gone - 0.04f, below), (back, default)).Show(to, (0, false), (gone - 0.04f, true));
    }

    /// <summary>Lies along the field: above it (1) or below it (0).</summary>
    static RectNode Band(string name, float side, params ReadOnlySpan<Node> content) =>
        new RectNode(name, Canvas.Reference.X, barHeight) { Pivot = new(0.5f, 1 - side) }.With(content);

    static Node TopBar(BattlePanel panel)
    {
        panel.btn_pause = new Button().Framed(118, 118, new TouchArea());
        Add(panel, panel.btn_pause, tone => Plate("Ui/button_small_" + tone, 118, 118));
        panel.btn_pause.With(Picture("Ui/sign_pause", 58).At(Align.Center, 0, 4));
        var targets = BattleCollectAbleWatcher.Build();
        panel.TopWiget = Band("TopWiget", 1,
            Header(panel, targets).At(Align.Center, -10, 10),
            targets.At(Align.Right, -24, 10),
            Frame(238, 196, panel.btn_pause.At(Align.UpperLeft), Streak(panel).At(Align.UpperLeft, 130, 4), Diamonds(panel).At(Align.LowerLeft)).At(Align.Left, 26, 10));
        return panel.TopWiget;
    }

    /// <summary>The same part in the colours of normal and of hard levels.</summary>
    static void Add(BattlePanel panel, Button button, Func<string, Node> look)
    {
        Node normal = look("blue"), hard = look("purple").Hidden();
        panel.NormalLooks.Add(normal);
        panel.HardLooks.Add(hard);
        button.With(normal.At(Align.Center), hard.At(Align.Center));
    }

    static Node Diamonds(BattlePanel panel)
    {
        panel.txt_myDiamond = Text(40, 132);
        panel.txt_AddGold = Text(44, 110, Tone.Yellow.Letters);
        panel.fx_addGold = new Particles
        {
            Sprites = [Art("Sparks/star"), Art("Sparks/sparkle")], Burst = 14, FliesApart = true, Radius = 20, Speed = (140, 360), Speeds = [1, 0.1f],
            Size = (16, 40), Sizes = [1, 0.2f], Life = (0.3f, 0.6f), Colors = [Color.White], Palette = [Tone.Yellow.Light, Color.White, Tone.Blue.Light],
        }.Framed(0, 0);
        var diamond = Picture("Ui/icon_diamond", 72).At(Align.Left, -6).With(panel.fx_addGold);
        diamond.Node.Tag = CollectTrail.GoldCounter;
        return Plate("Ui/counter_pill", 228, 64).With(
            diamond,
            panel.txt_myDiamond.At(Align.Center, 26, 1),
            new RectNode("AddGold", 110, 60).With(panel.txt_AddGold).At(Align.Right, 96));
    }

    /// <summary>The badge of a winning streak, and the strip that it unfolds.</summary>
    static Node Streak(BattlePanel panel)
    {
        panel.txt_eventDiamond = Text(34, 50);
        panel.txt_eventBall = Text(34, 50);
        var aim = new Image(Assets.Get<Sprite>(ConstValue.UIPropIconPath + "item_icon_aim.png")) { TakesPointer = false, KeepsAspect = true };
        panel.obj_eventAim = new RectNode("Aim", 80, 66).With(aim.Framed(62, 54));
        panel.rectTra_RepeatBuff = new RectNode("Info", 287, 86, new Image(Art("Ui/panel_purple")) { TakesPointer = false }, new RowLayout { Padding = new(47, 6, 0, 0) })
            { Pivot = new(0, 0.5f) };
        panel.rectTra_RepeatBuff.With(Bonus("Ui/icon_diamond", panel.txt_eventDiamond), Bonus("Ui/icon_balls", panel.txt_eventBall), panel.obj_eventAim);
        panel.img_buff = new Image { KeepsAspect = true }.Framed(104, 104);
        panel.img_buff.With(Blank(44, 44, keepsAspect: true).At(Align.LowerRight, 2, 0));
        panel.btn_buff = panel.img_buff.Node.Add(new Button());
        return Frame(108, 108, panel.rectTra_RepeatBuff.At(Align.Left, 54), panel.btn_buff.At(Align.Center));

        static Node Bonus(string icon, Label number) =>
            new RectNode("Bonus", 80, 66).With(Picture(icon, 50).At(Align.Upper, -8), number.At(Align.LowerRight, 0, -6));
    }

    /// <summary>Level, score and stars, and below them how long the aim line stays longer.</summary>
    static Node Header(BattlePanel panel, BattleCollectAbleWatcher targets)
    {
        panel.txt_level = Text(54, 380);
        panel.txt_level.UpperCase = true;
        var hard = Picture("Ui/icon_warning", 54);
        panel.HardLooks.Add(hard);
        panel.txt_aimtime = Text(32, 130);
        panel.obj_aimtime = Plate("Ui/counter_pill", 176, 44).With(
            Picture("Ui/icon_crosshair", 46).At(Align.Left, -4), panel.txt_aimtime.At(Align.Center, 20, 1));
        return new RectNode("Header", 400, 210).With(
            Row(12, hard, panel.txt_level.Hugging()).At(Align.Center, 0, 44),
            targets.BuildStars(330).At(Align.Center, -14, -28),
            panel.obj_aimtime.At(Align.Center, 0, -88));
    }

    static Node PropBar(BattlePanel panel)
    {
        panel.btn_hammer = PropButton.Build(EPropType.Hammer, ConstantConfig.HAMMER_GUIDE_NAME, "item_icon_hammer.png");
        panel.btn_cleanLine = PropButton.Build(EPropType.CleanLine, ConstantConfig.CLEARLINE_GUIDE_NAME, "item_icon_eliminate.png");
        panel.btn_addBall = PropButton.Build(EPropType.DoubleBall, ConstantConfig.DOUBLEBALL_GUIDE_NAME, "item_icon_add_ball01.png");
        panel.btn_cleanFive = PropButton.Build(EPropType.CleanFive, ConstantConfig.CLEANFIVE_GUIDE_NAME, "item_icon_rocket.png");
        return panel.BottomWiget = Band("BottomWiget", 0, new RectNode("Slide", new RowLayout { Spacing = 34, Align = Align.Center }).Filling(top: 10)
            .With(panel.btn_hammer, panel.btn_cleanLine, panel.btn_addBall, panel.btn_cleanFive));
    }

    /// <summary>While the balls fly: take the volley back, or call them home.</summary>
    static Node VolleyBar(BattlePanel panel)
    {
        panel.btn_withdrawn = new Button().Framed(330, 176, new TouchArea(), panel.UndoFader = new Fader());
        Add(panel, panel.btn_withdrawn, static tone => Plate("Ui/button_" + tone, 330, 176));
        panel.txt_withdrawnCost = Text(54, 110, Tone.Blue.Letters);
        panel.btn_withdrawn.With(Row(18, Picture("Ui/sign_undo", 84),
            Row(8, Picture("Ui/icon_diamond", 60), panel.txt_withdrawnCost.Hugging()),
            panel.obj_withdrawnFree = Words("ui_battle_free", 54, 164, Tone.Blue.Letters).Hugging()).At(Align.Center, 0, 6));
        panel.btn_recyle = new Button().Framed(560, 176, new TouchArea());
        Add(panel, panel.btn_recyle, static tone => Plate(tone == "blue" ? "Ui/button_green" : "Ui/button_yellow", 560, 176));
        panel.btn_recyle.With(Row(20, Picture("Ui/sign_arrow_down", 62), Words("ui_battle_recall", 64, 380, upper: true).Hugging()).At(Align.Center, 0, 8));
        panel.obj_recyleGuide = TipGuideHand.Build(150).Hidden().At(Align.Center, 170, -10);
        return panel.RecyleWiget = Band("RecyleWiget", 0, new RectNode("Slide", new RowLayout { Spacing = 40, Align = Align.Center }).Filling(top: 10)
            .With(panel.btn_withdrawn, panel.btn_recyle.With(panel.obj_recyleGuide)));
    }

    /// <summary>Over the upper bar, where it hides no brick.</summary>
    static Node PropInfo(BattlePanel panel)
    {
        panel.img_prop = Blank(150, 150, keepsAspect: true);
        panel.txt_propName = Text(56, 560, Tone.Purple.Letters);
        panel.txt_propInfo = Text(40, 560);
        panel.txt_propInfo.RectNode.Height = 100;
        foreach (var text in (Label[])[panel.txt_propName, panel.txt_propInfo])
            text.Align = Align.Left;
        var plate = Plate("Ui/panel_purple", 780, 216).Named("Plate");
        plate.With(panel.img_prop.At(Align.Left, 24, 6), panel.txt_propName.At(Align.UpperLeft, 196, -18), panel.txt_propInfo.At(Align.UpperLeft, 196, -92));
        return panel.PropPanel = new RectNode("PropPanel", new Animator(new Animation("appear", 0.28f)
                .Shift("Plate", Ease.OutBack, (0, new(0, 260)), (0.28f, default)))).Filling()
            .With(plate.At(Align.Upper, 134, -6)).Hidden();
    }

    static Node Tip(BattlePanel panel) => new RectNode("Tip").Filling().With(
        panel.btn_CloseTip = new Button().Framed(0, 0, new TouchArea()).Filling(), (panel.tip = GuideBubble.Build()).Hidden());

    static Node UndoLesson(BattlePanel panel)
    {
        panel.withDrawnMask = new GuideMask();
        panel.txt_withDrawnGuide = GuideBubble.Build();
        panel.UndoHand = (RectNode)TipGuideHand.Build(150);
        return new RectNode("UndoLesson", panel.withDrawnMask).Filling().With(panel.txt_withDrawnGuide, panel.UndoHand);
    }
}
