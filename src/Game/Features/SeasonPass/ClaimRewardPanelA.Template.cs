/*
 * Builds the node tree of the star track page and hands its live parts to the panel's fields,
 * through which the panel drives them later. Build makes the panel with Touch and Rewards, then
 * the list, then the strip that needs the list's scroll area, and last the layers of the page,
 * mostly through one helper each. The header, the lane and the list are measured from the page's
 * upper edge, so aboveList and the column constants have to suit all of them. The ticket, the tip
 * and the help board start hidden.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class ClaimRewardPanelA
{
    /// <summary>Where the list begins; the season's landscape ends in clouds above it.</summary>
    const float aboveList = 590;

    /// <summary>From the middle of the page to the columns of rewards.</summary>
    const float freeX = -316, goldX = 302;

    static readonly Vector2 banner = new(1080, 560);

    [Template(address)]
    static Node Build()
    {
        // Resources hands its counters to Rewards, so Rewards has to exist before the page is put
        // together.
        var panel = new ClaimRewardPanelA { Touch = new Fader(), Rewards = new RewardFlight { HandleKey = UIKey.UI_ClaimRewardA } };
        var list = List(panel);
        panel.focusItem = FocusItem.Build(panel.m_scrollRect);
        var strip = panel.focusItem.RectNode;
        // The strip spans the page's lower edge. An anchored position of zero is the raised place
        // that FocusItem slides back to, which is why its isUp starts as true.
        strip.Pivot = new(0.5f, 0);
        strip.Anchor(Vector2.Zero, new(1, 0));
        (strip.SizeDelta, strip.AnchoredPosition) = (new(0, FocusItem.Height), default);
        panel.tip = GuideBubble.Build();
        // Later children lie over earlier ones: the strip covers the rows that scroll below it,
        // and the help board comes last to cover the rest.
        var page = Page(panel,
            new Image(Art("SeasonPass/sky")).Framed(10, 10).Filling(),
            Lane(), list, Header(panel), strip, Resources(panel),
            new RectNode("Rewards", panel.Rewards),
            panel.GetGoldPassAni = Ticket(),
            new RectNode("Tips").Filling().With(panel.tip.Hidden()),
            panel.m_guideObj = HowItWorks(panel));
        // TellHowItWorks makes this Fader non-interactable while a new player's first reward is in
        // flight.
        page[0].Add(panel.Touch);
        return page;
    }

    /// <summary>The golden side.</summary>
    static Node Lane()
    {
        var lane = new RectNode("Lane", new PlainFill(Color.Hex("#FFE9AE")) { TakesPointer = false });
        // The lane starts 84 right of the page's middle and runs to its right edge. Its top is 590
        // - 60 = 530 below the page's top, so it begins 60 above the list.
        lane.Anchor(new(0.5f, 0), Vector2.One);
        (lane.OffsetMin, lane.OffsetMax) = (new(84, 0), new(0, 60 - aboveList));
        var edge = new RectNode("Edge", new Image(Art("SeasonPass/lane_edge")) { Repeats = true, TakesPointer = false });
        lane.Add(edge);
        edge.Pivot = new(0, 0.5f);
        // Anchored to the lane's left side at full height, so the 40 wide edge grows with the
        // lane.
        edge.Anchor(Vector2.Zero, new(0, 1));
        (edge.SizeDelta, edge.AnchoredPosition) = (new(40, 0), default);
        return lane;
    }

    static Node List(ClaimRewardPanelA panel)
    {
        // The pattern for the list's rows, handed over as Cell below, so it stays hidden itself.
        var row = ClaimRewardItemA.Build().Hidden();
        panel.rope = StarString.Build();
        panel.m_scrollRect = Scrolling(new ScrollArea(), 1080, 1000, panel.rope, row);
        // FocusItem takes the same AboveFirst off the scroll position; if the two differ, it finds
        // the wrong rows.
        panel.Scroll = panel.m_scrollRect.Node.Add(new GridList { Cell = row.RectNode, Offset = ClaimRewardItemA.AboveFirst });
        var window = panel.m_scrollRect.RectNode;
        // Keeps the list 1080 wide around the middle, however wide the page is, and lets its
        // height follow the page from the lower edge up to 590 below the top.
        window.Anchor(new(0.5f, 0), new(0.5f, 1));
        (window.OffsetMin, window.OffsetMax) = (new(-540, 0), new(540, -aboveList));
        return window;
    }

    static Node Header(ClaimRewardPanelA panel)
    {
        // Pale, so that what stands before it is clear.
        var land = new RectNode("Landscape", new Fader { Alpha = 0.85f }).Filling();
        var header = new RectNode("Header").Filling().With(land);
        // Side by side with its mirror images, for wide windows.
        panel.img_theme = new Image[3];
        for (var i = 0; i < panel.img_theme.Length; i++)
        {
            var image = panel.img_theme[i] = Blank(banner.X, banner.Y);
            // The outer two are mirrored so that the edges that meet are alike. Their middles lie
            // at -1080, 0 and 1080.
            image.Node.LocalScale = new(i == 1 ? 1 : -1, 1);
            land.With(image.At(Align.Upper, (i - 1) * banner.X));
        }
        // Seven clouds, 232 apart, reach from x = -726 to x = 666.
        for (var i = -3; i <= 3; i++)
            header.With(Cloud(i));
        panel.txt_title = Text(92, 700, Tone.Blue.Letters);
        panel.txt_title.UpperCase = true;
        panel.txt_time = Text(44, 170);
        panel.btn_Event = SignButton(Tone.Blue, "question", 88);
        panel.sld_star = Progress(Tone.Yellow, 700, 72);
        panel.txt_starPercent = Text(48, 300);
        panel.txt_level = Text(56, 96, Tone.Yellow.Letters);
        return header.With(
            panel.txt_title.At(Align.Upper, 0, -148),
            Plate("Ui/counter_pill", 262, 66).At(Align.Upper, 0, -272)
                .With(Picture("Ui/icon_clock", 72).At(Align.Left, -12, 2), panel.txt_time.At(Align.Center, 22, 1)),
            panel.btn_Event.At(Align.Upper, 208, -261),
            panel.sld_star.With(panel.txt_starPercent.At(Align.Center, 0, 2)).At(Align.Upper, 0, -378),
            Picture("Ui/icon_star", 128).At(Align.Upper, -358, -348),
            Picture("SeasonPass/kite_level_current", 168).With(panel.txt_level.At(Align.Center, 0, 10)).At(Align.Upper, 358, -330),
            Words("ui_battle_free", 58, 300, Tone.Blue.Letters, upper: true).At(Align.Upper, freeX, -532),
            Pass(panel).At(Align.Upper, goldX, -494));
    }

    static Node Cloud(int place)
    {
        // The colour changes with the side: place 0 at x = -30 is the last white one, and place 1
        // at 202 the first gold one.
        var cloud = Picture("SeasonPass/cloud_" + (place < 1 ? "white" : "gold"), 190);
        // The square gives both sides the same time and varies it along the row: place 1 takes 3.4
        // seconds, and place 2 takes 3 + 4 * 0.4 = 4.6.
        var time = 3 + place * place % 5 * 0.4f;
        cloud.Node.Add(new Animator(new Animation("bob", time)
            .Shift("", Ease.InOutSine, (0, default), (time / 2, new(0, 9)), (time, default)).Loop()));
        // The square modulo 3 sets places 1 and 2 on either side 9 lower, at -483, and leaves 0
        // and 3 at -474.
        return cloud.At(Align.Upper, place * 232 - 30, -474 - place * place % 3 * 9);
    }

    /// <summary>The ticket above its track, with the button that gets it.</summary>
    static Button Pass(ClaimRewardPanelA panel)
    {
        var ticket = Picture("SeasonPass/gold_pass", 136);
        ticket.Node.LocalAngle = 7;
        panel.txt_btn_goldPass = Text(48, 226, Tone.Purple.Letters);
        panel.txt_btn_goldPass.UpperCase = true;
        // The label is not a child of this plate: ShowProgress hides the plate once the pass is
        // active, and the label then has to stay and say so.
        panel.obj_NotGoldPass = Plate("Ui/button_small_purple", 270, 108);
        panel.btn_openGoldPass = new Button().Framed(450, 150, new TouchArea());
        return panel.btn_openGoldPass.With(
            ticket.At(Align.Left, -8, 4), panel.obj_NotGoldPass.At(Align.Right), panel.txt_btn_goldPass.At(Align.Right, -22, 5));
    }

    /// <summary>Flies to its place above the track.</summary>
    static Animator Ticket()
    {
        // The animator itself stands goldX - 110 = 192 right of the middle, so a shift of -192
        // puts the ticket in the middle of the page, 430 below its final place.
        Vector2 middle = new(-goldX + 110, -430);
        // The ticket swells in the middle until 0.8 seconds and has shrunk into place at 1.25,
        // turned by 7 like the ticket in Pass. The tracks find it by the name "Ticket" given
        // below, and Unlock asks for the length of "fly", so both names have to stay in step.
        var animator = new Animator(new Animation("fly", 1.25f)
            .Zoom("Ticket", Ease.InOutQuad, (0, 0.4f), (0.3f, 2.3f), (0.8f, 2.1f), (1.25f, 0.48f))
            .Turn("Ticket", Ease.InOutQuad, (0, -30), (0.3f, 6), (0.8f, -4), (1.25f, 7))
            .Shift("Ticket", Ease.InOutQuad, (0, middle), (0.8f, middle), (1.25f, default)));
        return animator.Framed(456, 284).At(Align.Upper, goldX - 110, -420).Hidden()
            .With(Picture("SeasonPass/gold_pass").Named("Ticket").At(Align.Center));
    }

    static Node Resources(ClaimRewardPanelA panel)
    {
        Image stamina = ResourceBar.Pill(), diamonds = ResourceBar.Pill(), revives = ResourceBar.Pill();
        var lives = ResourceBar.Stamina(stamina);
        // Nothing is sold here.
        lives.obj_iconAddSp.Need<Image>().IsCulled = true;
        panel.Diamonds = ResourceBar.Counter(diamonds, "Diamond", "Ui/icon_diamond");
        panel.Diamonds.Target = panel.Diamonds.Icon;
        panel.Revives = ResourceBar.Counter(revives, "Revive", "Ui/icon_revive_card");
        (panel.Rewards.Diamonds, panel.Rewards.Revives, panel.Rewards.Stamina) = (panel.Diamonds, panel.Revives, lives.Rewards);
        panel.btn_Close = CloseButton();
        return Frame(1080, 182,
            stamina.Sized(256, ResourceBar.Height).At(Align.Left, 54), diamonds.Sized(256, ResourceBar.Height).At(Align.Left, 366),
            revives.Sized(256, ResourceBar.Height).At(Align.Left, 678), panel.btn_Close.At(Align.Right, -22)).At(Align.Upper);
    }

    static Node HowItWorks(ClaimRewardPanelA panel)
    {
        panel.btn_eventMask = new Button { GivesWay = false };
        var gift = Frame(190, 190, Picture("SeasonPass/cloud_white", 110).At(Align.Lower), Picture("Ui/icon_gift", 140).At(Align.Upper));
        var board = Board(900, 1130, Tone.Blue, Words("ui_season_how", 80, 640, Tone.Blue.Letters, upper: true),
            Line(Picture("Ui/icon_star", 190), "ui_season_how_stars").At(Align.Upper, 0, -130),
            Line(gift, "ui_season_how_rewards").At(Align.Upper, 0, -430),
            Line(Picture("SeasonPass/gold_pass", 140), "ui_season_how_pass").At(Align.Upper, 0, -730));
        // The button sits on the shade that fills the page, so a tap beside the board runs the
        // same toggle as btn_Event and closes it.
        var shade = new RectNode("HowItWorks", panel.btn_eventMask, new Animator(new Animation("appear", 0.32f)
            .Zoom("Box", Ease.OutBack, (0, 0.7f), (0.32f, 1)).Fade("Box", Ease.OutQuad, (0, 0), (0.14f, 1))));
        // The negative margins spread the dark fill 600 beyond the page on each side, so no bright
        // border is left in larger windows.
        return shade.Filling().With(
            new PlainFill(Color.Hex("#0E0826").WithAlpha(0.66f)).Framed(10, 10).Filling(-600, -600, -600, -600), board.At(Align.Center, 0, 20),
            Words("ui_item-received_text_tap-to-continue", 50, 800).At(Align.Center, 0, -640)).Hidden();

        // A line is 270 high and the three are set 300 apart, which leaves 30 between them.
        static Node Line(Node picture, string words) => Frame(800, 270,
            Frame(230, 230, picture.At(Align.Center)).At(Align.Left, 10), Words(words, 52, 510).Dark().Sized(510, 240).At(Align.Right, -20));
    }
}
