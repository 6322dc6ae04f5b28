/*
 * Builds the gift popup with two faces on one board: a gift in a window with its things below, and
 * a chest on a stage with balls around it. Both are made once, and the other part of the class
 * switches one on, fills its slots and sets the board's height. It also calls Spread to place the
 * balls and WindowOf to pick a background by the first six letters of a picture's name, which must
 * be at least that long.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class GiftBoxPanel
{
    /// <summary>
    /// SetData chooses among the three heights; the smallest is for a gift with neither a claim
    /// button nor a line about what is missing.
    /// </summary>
    const float width = 940, height = 1180, chestHeight = 1290, heightWithoutFoot = 1010;
    const float slotWidth = 220;

    /// <summary>How far from the chest its balls fly.</summary>
    const float ballsAway = 325;

    [Template(address)]
    static Node Build()
    {
        var panel = new GiftBoxPanel
        {
            txt_giftboxname = Text(78, 670, Tone.Purple.Letters), txt_canGetInfo = Text(46, 650), btn_Close = CloseButton(),
            btn_Claim = WideButton(Tone.Green, "ui_win_claim", 520, 164),
        };
        panel.txt_giftboxname.UpperCase = true;
        panel.txt_canGetInfo.RectNode.Height = 112;
        panel.Board = Frame(width, height);
        // Later children lie over earlier ones, so title, foot and buttons come after the faces.
        // The text on what is missing must stay a direct child of its plate, since SetData hides
        // the plate as the text's parent. That plate and the claim button share the foot and are
        // never shown together.
        return PlainBox(panel, BoxOrder.Gift, panel.Board.With(
            panel.goodBox = GiftFace(panel), panel.ballBox = ChestFace(panel),
            Plate("Ui/title_purple", width - 110, 186).With(panel.txt_giftboxname.At(Align.Center, 0, 8)).At(Align.Upper, 0, 96),
            Plate("Ui/panel_purple", 800, 140)
                .With(Picture("Ui/icon_lock", 92).At(Align.Left, 30, 4), panel.txt_canGetInfo.At(Align.Center, 52, 4)).At(Align.Lower, 0, 74),
            panel.btn_Claim.At(Align.Lower, 0, 62),
            panel.btn_Close.At(Align.UpperRight, 14, 130)));
    }

    /// <summary>The gift stands in its window, what it holds lies below.</summary>
    static RectNode GiftFace(GiftBoxPanel panel)
    {
        panel.Gift = GiftPicture.Build(UIKey.UI_GiftBox);
        panel.Window = Plate("Ui/panel_blue", 800, 470);
        // Five is the most that a gift can show; ShowGift leaves out further things.
        panel.Goods = [.. Enumerable.Range(0, 5).Select(static _ => RewardItem.Build(UIKey.UI_GiftBox))];
        // Each item sits in a frame of its own. The row arranges the frames, so JumpOut can move
        // an item inside its frame, and ShowGift hides an empty slot by switching off the frame.
        panel.Group = Row(0, [.. panel.Goods.Select(static item => Frame(slotWidth, 300, Awake(item).At(Align.Center)))]);
        return new RectNode("Gift", new Image(Art("Ui/box"))).Filling().With(
            panel.Window.With(new RectNode("Clip", new Clip()).Filling(14, 22, 14, 14)
                .With(Rays(1000, Color.White.WithAlpha(0.75f)).At(Align.Center, 0, -40))).At(Align.Upper, 0, -84),
            new RectNode("Place") { Zoom = 2.05f }.With(panel.Gift).At(Align.Upper, 0, -360),
            Frame(0, 0, panel.Group.At(Align.Center)).At(Align.Upper, 0, -755));
    }

    static RewardItem Awake(RewardItem item)
    {
        // ShowGift switches only the frame around the item, so the item itself has to be on from
        // the start.
        item.Node.Active = true;
        return item;
    }

    /// <summary>The chest stands on a stage, and its balls fly around it.</summary>
    static RectNode ChestFace(GiftBoxPanel panel)
    {
        panel.Chest = GiftPicture.Build(UIKey.UI_GiftBox);
        panel.txt_ballTitle = Text(52, 800, Tone.Purple.Letters);
        panel.txt_ballTitle.RectNode.Height = 130;
        // The number gives each ball its own floating time.
        panel.items = [.. Enumerable.Range(0, 5).Select(static number => ChestBall.Build(number))];
        var balls = new RectNode("Balls").At(Align.Center, 0, 10);
        foreach (var ball in panel.items)
            balls.With(ball);
        return new RectNode("Chest", new Image(Art("Ui/box_purple"))).Filling().With(
            new RectNode("Clip", new Clip()).Filling(70, 70, 70, 70).With(Rays(1300, Tone.Purple.Light.WithAlpha(0.5f)).At(Align.Center, 0, 60)),
            Frame(width, height, Picture("Balls/ball_stage", 190).At(Align.Center, 0, -190),
                new RectNode("Place") { Zoom = 1.75f }.With(panel.Chest).At(Align.Center, 0, -25),
                balls, panel.txt_ballTitle.At(Align.Center, 0, -365)).At(Align.Upper));
    }

    /// <summary>Evenly on a bow over the chest.</summary>
    static void Spread(IEnumerable<ChestBall> balls)
    {
        // Needs at least two balls, as the bow is divided by their count less one; the caller
        // passes four or five.
        var row = balls.ToList();
        for (var i = 0; i < row.Count; i++)
        {
            // From 172 degrees on the left to 8 on the right. Five balls stand 41 degrees apart
            // with the third at 90, straight above; four stand about 54.7 apart.
            var angle = float.DegreesToRadians(172 - 164f * i / (row.Count - 1));
            // The first ball lands at about (-322, 45) from the middle.
            row[i].RectNode.AnchoredPosition = new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * ballsAway;
        }
    }

    /// <summary>A window in which the gift's own colours stand out.</summary>
    static string WindowOf(string gift) => gift[..6] switch
    {
        "gift01" => "Ui/panel_blue",
        "gift02" => "Ui/card_pink",
        "gift03" => "Ui/card_gold",
        _ => "Ui/card_purple",
    };
}
