/*
 * Builds the node tree of the reward panel: a dimmed background, turning to five hidden views laid
 * over rays and a close button. Each builder creates its view, fills the view's fields with labels
 * and images, and hangs an Animator on the view's node where one is needed. Two kinds of strings
 * tie this to other code: animation names are the triggers that the views set, and node names such
 * as "Good", "News" and "Ball" are the paths that animations look up.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class RewardPanel
{
    [Template(address)]
    static Node Build()
    {
        var panel = new RewardPanel();
        var rays = Rays(2000, Tone.Yellow.Light.WithAlpha(0.2f));
        // Later nodes lie on top. btn_Close is therefore under the views, and the btn_Continue of
        // the gift and gold views covers it while they are shown; the other three have no such
        // button of their own.
        return Cover(panel, BoxOrder.Reward,
            new PlainFill(Color.Hex("#1B1140").WithAlpha(0.6f)).Framed(10, 10).Filling(-600, -600, -600, -600),
            rays.At(Align.Center, 0, 100),
            panel.btn_Close = Everywhere(),
            panel.normalReward = Normal(), panel.giftReward = Gift(), panel.boxReward = Chest(), panel.ballReward = Ball(), panel.goldReward = GoldBox());
    }

    /// <summary>A tap anywhere will do.</summary>
    static Button Everywhere() => new Button { GivesWay = false }.Framed(10, 10, new TouchArea()).Filling(-600, -600, -600, -600);

    /// <summary>
    /// Stretches a view over the panel and hides it, so it has to be activated before anything in
    /// it appears.
    /// </summary>
    static T View<T>(T view, params ReadOnlySpan<Node> content) where T : Component =>
        view.Framed(10, 10).Filling().Hidden().With(content);

    static NormalReward Normal()
    {
        var view = new NormalReward { demoItem = RewardItem.Build(UIKey.UI_Reward), txt_Tip = Tip("ui_item-received_text_tap-to-continue"), Total = Total() };
        // Three columns of 300 take 900 of the 960, and three rows of 310 take 930, so nine items
        // fit. An item measures 280 by 300, which leaves gaps of 20 and 10.
        view.Items = new RectNode("Items", 960, 960, new GridLayout { CellSize = new(300, 310), Columns = 3, Align = Align.Center });
        // The template goes inside Items because NormalReward puts its copies under the template's
        // parent, where the grid arranges them.
        return View(view, Title(out view.txt_title), view.Items.With(view.demoItem).At(Align.Center, 0, 100),
            view.Total.At(Align.Center, 0, -520), view.txt_Tip.At(Align.Center, 0, -760));
    }

    static GiftReward Gift()
    {
        var view = new GiftReward
        {
            txt_name = Text(84, 960), txt_num = Text(96, 400), txt_goodCount = Text(46, 60, Tone.Red.Letters), txt_tip = Tip("reward_text_tap-to-open"),
            img_good = Blank(300, 300), img_case = Unpacking.Part("Case"), img_lid = Unpacking.Part("Lid"),
            Total = Total(), btn_Continue = Everywhere(),
        };
        view.txt_name.UpperCase = true;
        var box = Unpacking.Box(view.img_case, view.img_lid);
        // GiftReward sets "open" and "again" by name, and its button stays locked for the same 2.4
        // and 1.6 s.
        view.giftani = new Animator(Unpacking.Closed("closed"), Unpacking.Open("open", 2.4f, 0.85f), Unpacking.Again("again", 1.6f));
        // The badge must be the direct parent of txt_goodCount, since GiftReward hides that parent
        // when nothing is left. The inner node "Large" carries the zoom of 1.5, so an animation
        // that zooms "Good" doesn't overwrite it.
        View(view, Title(out view.txt_title), box.At(Align.Center, 0, -450),
            Picture("Ui/icon_badge_red", 96).With(view.txt_goodCount.At(Align.Center, 0, 3)).At(Align.Center, 210, -210),
            Unpacking.Burst().At(Align.Center, 0, -200), Good(new RectNode("Large") { Zoom = 1.5f }.With(view.img_good)),
            News(view.txt_name.At(Align.Center, 0, 450), view.txt_num.At(Align.Center, 0, -90), view.Total.At(Align.Center, 0, -630)),
            view.txt_tip.At(Align.Center, 0, -800), view.btn_Continue).Node.Add(view.giftani);
        return view;
    }

    static GoldBoxReward GoldBox()
    {
        const string pictures = "Assets/Prefabs/Sprites/GiftBox/box04_";
        var view = new GoldBoxReward { txt_goldnum = Text(150, 500), txt_tip = Tip("ui_item-received_text_tap-to-continue"), btn_Continue = Everywhere() };
        // GoldBoxReward sets "goldbox" and lets taps through after the same 2.4 s.
        view.ani = new Animator(Unpacking.Closed("closed"), Unpacking.Open("goldbox", 2.4f, 1));
        // The pictures are set here, once, because GoldBoxReward doesn't load any itself.
        Image chest = Unpacking.Part("Case"), lid = Unpacking.Part("Lid");
        (chest.Sprite, lid.Sprite) = (Assets.Get<Sprite>(pictures + "case.png"), Assets.Get<Sprite>(pictures + "lid01.png"));
        View(view, Unpacking.Box(chest, lid).At(Align.Center, 0, -450), Unpacking.Burst().At(Align.Center, 0, -200),
            Good(Picture("Ui/icon_diamond", 360)), News(view.txt_goldnum.At(Align.Center, 0, -90)),
            view.txt_tip.At(Align.Center, 0, -760), view.btn_Continue).Node.Add(view.ani);
        return view;
    }

    static BoxReward Chest()
    {
        // Three lids, to match the allLids of 3 in the animations; each animation says how many of
        // them it uses, from 1 for "nopen" to 3 for "lopen".
        var view = new BoxReward
        {
            txt_num = Text(150, 500), txt_DiamondTip = Text(52, 860), txt_tip = Tip("ui_item-received_text_tap-to-continue"),
            img_case = Unpacking.Part("Case"), img_lid = [Unpacking.Part("Lid"), Unpacking.Part("Lid"), Unpacking.Part("Lid")],
        };
        view.txt_DiamondTip.RectNode.Height = 160;
        // With isBall an animation shows the "Ball" nodes and hides the "Diamonds" ones, and
        // without it the reverse. In both cases "Place" shrinks to nothing between 2.1 and 2.45 s.
        view.ani = new Animator(Unpacking.Closed("closed"),
            Chest("nopen", 1, isBall: true), Chest("dopen", 2, isBall: true), Chest("lopen", 3, isBall: true),
            Chest("diamond_d", 2, isBall: false), Chest("diamond_l", 3, isBall: false));
        var (ball, texts) = Ball(view);
        // "Ball" and "Diamonds" each occur under both "Good" and "News", so that one animation can
        // switch picture and texts together. The texts come from Ball as "Texts" and are renamed,
        // or "News/Ball" would not find them.
        View(view, Unpacking.Box(view.img_case, view.img_lid).At(Align.Center, 0, -450), Unpacking.Burst().At(Align.Center, 0, -200),
            Good(ball.Named("Ball"), Picture("Ui/icon_diamond", 360).Named("Diamonds")),
            News(texts.Named("Ball"), new RectNode("Diamonds").With(view.txt_num.At(Align.Center, 0, -110), view.txt_DiamondTip.At(Align.Center, 0, -330))),
            view.txt_tip.At(Align.Center, 0, -760)).Node.Add(view.ani);
        return view;
    }

    /// <summary>The chest makes room for what is told about the ball.</summary>
    static Animation Chest(string name, int lids, bool isBall) => Unpacking.Open(name, 3.5f, 1.9f, lids, allLids: 3)
        .Zoom("Place", Ease.InBack, (2.1f, 1.9f), (2.45f, 0))
        .Show("Good/Ball", (0, isBall)).Show("News/Ball", (0, isBall)).Show("Good/Diamonds", (0, !isBall)).Show("News/Diamonds", (0, !isBall));

    static BallReward Ball()
    {
        var view = new BallReward { txt_tick = Text(56, 300) };
        var (ball, texts) = Ball(view);
        var tick = Plate("Ui/counter_pill", 420, 96).With(Picture("Ui/icon_clock", 100).At(Align.Left, -16), view.txt_tick.At(Align.Center, 24, 2));
        // The ball spins in and reaches full size at 0.45 s; the texts start growing at 0.3 s, so
        // the two overlap.
        View(view, Good(ball), News(texts, tick.At(Align.Center, 0, -560)), Tip("ui_item-received_text_tap-to-continue").At(Align.Center, 0, -760))
            .Node.Add(new Animator(new Animation("come", 0.9f)
                .Zoom("Good", Ease.OutBack, (0, 0), (0.45f, 1)).Turn("Good", Ease.OutBack, (0, -60), (0.5f, 0))
                .Zoom("News", Ease.OutBack, (0.3f, 0), (0.6f, 1))));
        return view;
    }

    /// <summary>The ball on its ground, and what is told about it.</summary>
    static (RectNode Ball, RectNode Texts) Ball(BallView view)
    {
        view.img_rarity = Blank(440, 440);
        // Has the size of img_rarity and comes after it, so it covers that picture while active.
        view.legendbg = Plate("Ui/card_gold", 440, 440).With(new Particles
        {
            Sprites = [Art("Sparks/sparkle"), Art("Sparks/star")], Rate = 16, IsLooping = true, Radius = 260, Speed = (10, 50), Size = (24, 70), Sizes = [0, 1, 0],
            Life = (0.6f, 1.2f), Colors = [Color.White], Palette = [Tone.Yellow.Light, Color.White],
        }.Framed(0, 0));
        // Whatever is put under this node appears 2.3 times as large.
        view.tran_ballParent = new RectNode("tran_ballParent") { Zoom = 2.3f };
        view.txt_name = Text(96, 960);
        view.txt_rarity = Text(58, 700);
        view.txt_ballPower = Text(64, 160);
        view.txt_ballPower2 = Text(64, 160);
        view.txt_ballPowerTitle = Text(52, 480);
        view.txt_ballPowerTitle2 = Text(52, 480);
        // Ball and texts are returned apart because the callers put them under "Good" and "News",
        // which are animated separately.
        return (new RectNode("Ball").With(view.img_rarity, view.legendbg, view.tran_ballParent),
            new RectNode("Texts").With(view.txt_name.At(Align.Center, 0, 505), view.txt_rarity.At(Align.Center, 0, 396),
                Column(14, Power(view.txt_ballPowerTitle, view.txt_ballPower), Power(view.txt_ballPowerTitle2, view.txt_ballPower2)).At(Align.Center, 0, -340)));

        static Node Power(Label title, Label value)
        {
            title.Align = Align.Left;
            return Plate("Ui/counter_pill", 700, 104).With(title.At(Align.Left, 40, 2), value.At(Align.Right, -24, 2));
        }
    }

    /// <summary>
    /// The name is a path used by animations, as is "News" below; renaming either one breaks them.
    /// </summary>
    static RectNode Good(params ReadOnlySpan<Node> things) => new RectNode("Good").With(things).At(Align.Center, 0, 120);

    static RectNode News(params ReadOnlySpan<Node> content) => new RectNode("News").With(content).At(Align.Center);

    /// <summary>The ribbon above is only there when there is something to say.</summary>
    static Node Title(out Label text)
    {
        text = Text(76, 700, Tone.Yellow.Letters);
        text.UpperCase = true;
        // The plate must stay the direct parent of the label: NormalReward and GiftReward hide the
        // ribbon through txt_title.Node.Parent when the title is empty.
        return Plate("Ui/title_yellow", 940, 186).With(text.At(Align.Center, 0, 8)).At(Align.Center, 0, 720);
    }

    static Label Tip(string key)
    {
        var tip = Words(key, 54, 900);
        // Fades from 1 to 0.45 and back within 1.4 s, ending where it began so that the loop runs
        // smoothly.
        tip.Node.Add(new Animator(new Animation("blink", 1.4f).Fade("", Ease.InOutSine, (0, 1), (0.7f, 0.45f), (1.4f, 1)).Loop()));
        return tip;
    }

    static RewardTotal Total()
    {
        // "add" ends at zoom 1 and glow 0, the state it starts from, so it can be played again
        // without leaving a trace.
        var total = new RewardTotal
        {
            txt_All = Text(72, 330), img_icon = Blank(110, 110),
            youhaveAni = new Animator(
                new Animation("come", 0.3f).Zoom("", Ease.OutBack, (0, 0.4f), (0.3f, 1)),
                new Animation("add", 0.4f).Zoom("", Ease.OutQuad, (0, 1), (0.08f, 1.18f), (0.4f, 1)).Glow("", Ease.OutQuad, (0, 0), (0.08f, 0.6f), (0.4f, 0))),
        };
        return total.Framed(760, 124, new Image(Art("Ui/counter_pill")) { TakesPointer = false }, total.youhaveAni).With(
            Words("ui_reward_you_have", 44, 220).At(Align.Left, 28, 2), Frame(10, 10, total.img_icon).At(Align.Center, -40), total.txt_All.At(Align.Right, -30, 2));
    }
}
