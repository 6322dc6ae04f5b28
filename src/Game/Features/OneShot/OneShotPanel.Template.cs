/*
 * Builds the node tree of the challenge's page and fills the fields that the rest of OneShotPanel
 * works with. Build makes the shared controls first, and then Target, Counter, Foot, Head and Info
 * each create their part and store in the panel what must change later. The animators find nodes
 * by name and are started by name, so names here, the triggers in OneShotPanel and the shared
 * hitTime must agree.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class OneShotPanel
{
    /// <summary>
    /// ShowGifts zooms the next gift and the taken ones by the first two; ShowWins takes the others
    /// as letter sizes, smaller for the word that replaces the number at the end.
    /// </summary>
    const float nextSize = 1.2f, takenSize = 0.7f, numberSize = 230, maxSize = 130;

    /// <summary>Until the ball hits the target.</summary>
    const float hitTime = 0.5f;

    const float counterHeight = 554;

    /// <summary>The booth goes on at both sides of wide windows.</summary>
    const float boothWidth = 2 * 960;

    [Template(address)]
    static Node Build()
    {
        var panel = new OneShotPanel
        {
            btn_close = CloseButton(), btn_info = SignButton(Tone.Blue, "info", 108), txt_time = Countdown.Text(), Buttons = new Fader(),
        };
        // As high as the window, but never wider than the pictures want.
        var column = new RectNode("Column", panel.Buttons);
        // Both anchors lie at the middle across and span the full height, so SizeDelta gives the
        // width itself, while its 0 for the height means exactly as high as the parent.
        column.Anchor(new(0.5f, 0), new(0.5f, 1));
        column.SizeDelta = new(Canvas.Reference.X, 0);
        // The head and the counter slide in from outside, and the foot grows while they arrive,
        // starting at 0.25 seconds.
        column.Add(new Animator(new Animation("appear", 0.5f)
            .Shift("Head", Ease.OutQuad, (0, new(0, 460)), (0.32f, default))
            .Shift("Counter", Ease.OutQuad, (0, new(0, -500)), (0.36f, default)).Zoom("Foot", Ease.OutBack, (0.25f, 0), (0.5f, 1))));
        // Info lies beside the column and not in it, so the Fader on the column, which
        // OneShotPanel uses to block the buttons, does not cover it.
        return Page(panel, Plate("Events/booth_wall", 10, 10).Filling(), Tiles("booth_planks", boothWidth, 3000).At(Align.Center),
            column.With(
                Rays(2700, Color.White.WithAlpha(0.07f), 90).At(Align.Center, 0, middle),
                Target(panel).At(Align.Center, 0, middle),
                Counter(panel).At(Align.Lower),
                new RectNode("Foot", 10, 10).With(Foot(panel)).At(Align.Lower, 0, 236),
                Head(panel)),
            panel.obj_Info = Info(panel).Hidden());
    }

    /// <summary>
    /// Shared by the rays and the target, so that the rays spread from the target's centre.
    /// </summary>
    const float middle = 52;

    static Image Tiles(string art, float width, float height)
    {
        var tiles = Plate("Events/" + art, width, height);
        // The art is repeated over the area instead of being stretched.
        tiles.Repeats = true;
        return tiles;
    }

    /// <summary>
    /// The name is what "appear" moves. The buttons and the countdown's text must already be in the
    /// panel.
    /// </summary>
    static RectNode Head(OneShotPanel panel) => new RectNode("Head").Filling().With(
        Tiles("awning", boothWidth, 214).At(Align.Upper, -60, 0),
        Plate("Ui/title_blue", 850, 186).At(Align.Upper, 0, -128)
            .With(Words("event_title_one-shot-challenge", 80, 690, Tone.Blue.Letters, upper: true).At(Align.Center, 0, 8)),
        Countdown.Build(panel.txt_time).At(Align.Upper, 0, -314),
        panel.btn_info.At(Align.UpperLeft, 24, -30),
        panel.btn_close.At(Align.UpperRight, -20, -28));

    static RectNode Target(OneShotPanel panel)
    {
        panel.sld_ScorePercent = OneShotRing.Build();
        // Three, as the "Gifts" frame below takes them by index; OneShotPanel puts them at their
        // places on the ring.
        panel.gifts = [.. Enumerable.Range(0, 3).Select(static _ => OneShotGift.Build(UIKey.UI_OneShot))];
        panel.txt_Level = Text(numberSize, 330, Tone.Red.Letters);
        panel.txt_Level.Wraps = false;
        panel.txt_win = Text(64, 300, Tone.Red.Letters);
        panel.txt_win.UpperCase = true;
        // Hidden until LevelUp switches it off and on, which makes it burst anew for each win.
        panel.Hit = BattleLook.StarBurst(0).Hidden();
        var ball = Picture("Balls/ball", 190).Named("Ball");
        // In the waiting state all is shrunk to nothing, and CloseLoading compares with that name
        // to learn whether "enter" still has to run. In "levelup" the ball lands at hitTime, for
        // which LevelUp waits too before it changes the number. The number is smallest, 0.5, at
        // that very moment, so the change is hidden in the bounce, which goes on to 1.35 and back
        // to 1.
        panel.LvAni = new Animator(
            new Animation(waiting, 0)
                .Zoom("Wheel", Ease.Linear, (0, 0)).Zoom("Disc", Ease.Linear, (0, 0)).Zoom("Gifts", Ease.Linear, (0, 0)).Show("Ball", (0, false)),
            new Animation("enter", 0.6f)
                .Turn("Wheel", Ease.OutQuad, (0, -140), (0.5f, 0)).Zoom("Wheel", Ease.OutQuad, (0, 0.5f), (0.4f, 1))
                .Zoom("Disc", Ease.OutBack, (0.08f, 0), (0.42f, 1)).Zoom("Gifts", Ease.OutBack, (0.25f, 0), (0.6f, 1)),
            new Animation("levelup", 1.1f)
                .Show("Ball", (0, true), (hitTime, false)).Shift("Ball", Ease.OutQuad, (0, new(-160, -1300)), (hitTime, default))
                .Zoom("Ball", Ease.OutQuad, (0, 1.5f), (hitTime, 0.6f)).Turn("Ball", Ease.Linear, (0, 0), (hitTime, 400))
                .Zoom("Disc", Ease.OutQuad, (0, 1), (hitTime, 1), (hitTime + 0.07f, 0.86f), (hitTime + 0.22f, 1.08f), (1, 1))
                .Zoom("Disc/Number", Ease.OutQuad, (0, 1), (hitTime - 0.04f, 1), (hitTime, 0.5f), (hitTime + 0.2f, 1.35f), (1, 1))
                .Glow("Disc/Plate", Ease.OutQuad, (0, 0), (hitTime, 0), (hitTime + 0.05f, 0.5f), (1, 0)));
        // The frames without size serve as centres to turn and zoom around. Their nesting gives
        // the paths: "Disc/Number" is the Number inside Disc, and it bounces on top of the disc's
        // own zoom.
        var target = Frame(0, 0,
            Frame(0, 0, panel.sld_ScorePercent).Named("Wheel"),
            Frame(0, 0, Picture("Events/target", 480).Named("Plate"),
                Frame(0, 0, panel.txt_Level.At(Align.Center, 0, 36), panel.txt_win.At(Align.Center, 0, -96)).Named("Number")).Named("Disc"),
            Frame(0, 0, panel.gifts[0], panel.gifts[1], panel.gifts[2]).Named("Gifts"),
            ball, panel.Hit);
        target.Add(panel.LvAni);
        return target;
    }

    static RectNode Counter(OneShotPanel panel)
    {
        // One tilt for each ticket, so the length of this list also sets how many tickets there
        // are. ShowTickets and TearTicket go by that length.
        float[] turns = [-3, 2, -2, 3, -2];
        panel.tickets = [.. turns.Select(OneShotTicket.Build)];
        return Frame(boothWidth, counterHeight, Tiles("booth_counter", boothWidth, counterHeight),
            Row(12, [.. panel.tickets.Select(static ticket => ticket.Node)]).At(Align.Upper, 0, -76)).Named("Counter");
    }

    static Node[] Foot(OneShotPanel panel)
    {
        // Needed before the paid button, whose content includes it.
        panel.txt_diamond = Text(86, 220, Tone.Green.Letters);
        // The three buttons lie on the same spot, and refreshUI shows one at most: this one while
        // tickets and wins are left, the others only without tickets, divided by whether a new run
        // is free.
        panel.btn_Join = Go(Picture("Events/ticket", 112), Words("ui_ready_play", 92, 340, Tone.Green.Letters, upper: true).Hugging());
        panel.btn_Continue = Go(Picture("Ui/sign_retry", 92), Picture("Ui/icon_diamond", 100), panel.txt_diamond.Hugging());
        panel.btn_GoldPassContinue = Go(Picture("Ui/sign_retry", 92), Words("ui_battle_free", 86, 340, Tone.Green.Letters, upper: true).Hugging());
        panel.obj_allCollected = Frame(0, 0, Rays(640, Tone.Yellow.Light.WithAlpha(0.4f)), Picture("Events/trophy_laurel", 330));
        panel.txt_restart = Text(44, 860);
        return [panel.txt_restart.Sized(860, 120).At(Align.Center, 0, -156), panel.btn_Join.Node, panel.btn_Continue.Node, panel.btn_GoldPassContinue.Node, panel.obj_allCollected];

        // Gives the three the same size and colour, so that one can stand in for another without
        // the page shifting.
        static Button Go(params ReadOnlySpan<Node> content) => WideButton(Tone.Green, Row(22, content), 620, 196);
    }

    /// <summary>The rules, until the player taps anywhere.</summary>
    static RectNode Info(OneShotPanel panel)
    {
        var rules = Words("event_one-shot_text_rule", 52, 700).Dark().Sized(720, 330);
        // Has no picture of its own, only a touch area stretched over the page; OnCreate lets it
        // hide the rules.
        panel.btn_CloseInfo = new Button { GivesWay = false }.Framed(0, 0, new TouchArea()).Filling();
        return new RectNode("Info", BoxMotion("Box")).Filling().With(
            new PlainFill(Color.Hex("#120C2E").WithAlpha(0.72f)).Framed(0, 0).Filling(), panel.btn_CloseInfo,
            Board(880, 900, Tone.Purple, Words("event_title_one-shot-challenge", 76, 640, Tone.Purple.Letters, upper: true),
                Picture("Events/target", 330).With(Picture("Balls/ball", 120)).At(Align.Upper, 0, -120),
                rules.At(Align.Lower, 0, 70)));
    }
}
