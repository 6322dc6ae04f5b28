/*
 * Builds the node tree of the panel and fills the fields that its other methods work on. Build
 * lays two shades, the box and the diamond pill into one fading content node. Missing, Offers and
 * Pack make the parts inside the box, so they move with it when Refresh lifts it. Many pictures
 * and texts stay empty here, because Dress, ShowOffers, ShowPack and ShowTarget set them later.
 * Several of those methods reach a node through its parent, so the nesting is part of what they
 * rely on.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class GameWinOrOverPanel
{
    const float width = 1006, offerWidth = 820, targetHeight = 150;
    const float topBar = 241;
    const int mostTargets = 3;
    const float besideBoard = 510;

    static readonly Color shade = Color.Hex("#1B1140");

    public Label txt_Title = null!;

    /// <summary>For the screen around the field: covers it when shown.</summary>
    public static GameWinOrOverPanel Build()
    {
        var panel = new GameWinOrOverPanel();
        // The path names the nodes "Content" and "Box" made below, so renaming one of them means
        // changing it here too. The motion's delay depends on the same moment of loss as the fade
        // in OnEnable.
        var screen = new RectNode("LosePanel", BoxMotion("Content/Box", momentOfLoss - 0.08f), panel).Filling();
        panel.content = new Fader();
        // Starts at the lower height; ShowOffers switches to the tall one when the paid offers are
        // shown.
        panel.bg = new Image { TakesPointer = false }.Framed(width, height, new Fader()).Named("Box");
        panel.img_title = Plate("Ui/title_blue", width - 130, 186);
        panel.txt_Title = Words("ui_lose_title", 84, 640, Tone.Blue.Letters, upper: true);
        // Left blank, like the board behind the targets, until Dress gives both a look that fits
        // the level.
        panel.img_closeBg = Blank(136, 140);
        panel.btn_OpenRetry = CloseButton();
        return screen.With(new RectNode("Content", panel.content).Filling().With(
            // One sees the board that is at stake, but not what the diamonds cover.
            new PlainFill(shade.WithAlpha(0.5f)).Framed(10, 10).Filling(-600, -600, -600, -600),
            new PlainFill(shade.WithAlpha(0.8f)).Framed(2400, 600 + topBar).At(Align.Upper, 0, 600),
            panel.bg.With(
                panel.img_title.With(panel.txt_Title.At(Align.Center, 0, 8)).At(Align.Upper, 0, 72),
                panel.img_closeBg.With(panel.btn_OpenRetry.At(Align.Center, 0, 3)).At(Align.UpperRight, 26, 60),
                Missing(panel).At(Align.Upper, 0, -126),
                Words("ui_lose_text", 52, 840).Dark().At(Align.Upper, 0, -612),
                Offers(panel),
                Pack(panel)),
            Diamonds(panel)))
            .Need<GameWinOrOverPanel>();
    }

    /// <summary>What is still to do; in its place, what giving up costs.</summary>
    static Node Missing(GameWinOrOverPanel panel)
    {
        // The three arrays run in step: index i of each belongs to the same target, and ShowTarget
        // fills them by that index.
        panel.img_targets = Make(() => Blank(targetHeight, targetHeight));
        panel.txt = Make(() => Text(76, 190));
        panel.targetComplete = Make(() => (Node)Picture("Ui/icon_badge_check", 96));
        var targets = new RectNode("Targets", besideBoard, 250, new RowLayout { Spacing = 4, Align = Align.Center });
        // Each picture has to be a direct child of its frame, because ShowTarget hides an unused
        // slot by switching off the picture's parent.
        for (var i = 0; i < mostTargets; i++)
            targets.With(Frame(166, 230, panel.img_targets[i].At(Align.Upper), panel.txt[i].At(Align.Lower, 0, 14), panel.targetComplete[i].At(Align.Lower, 40, 30)));
        panel.txt_tarTitle = Plain(Words("ui_lose_targets", 48, besideBoard));

        panel.txt_easterCoin = Text(76, 160);
        // The three pages lie in the same place and ShowPage leaves one of them active. A new page
        // has to be added to its list as well.
        return panel.tarbg = Blank(868, 460).With(
            panel.targetContain = Page(
                Plate("Ui/panel_white", 322, 420).With(
                    new PlainFill(shade).Framed(294, 392, new Clip()).With(new BoardPicture().Framed(294, 392).At(Align.Center)).At(Align.Center)).At(Align.Left, 24),
                panel.txt_tarTitle.At(Align.UpperRight, -10, -66), targets.At(Align.LowerRight, -10, 70)),
            (panel.obj_EventReward_Loss = EventsLoss.Build()).At(Align.Center),
            panel.obj_easter = Page(Plain(Words("ui_lose_carrots", 46, 780)).At(Align.Upper, 0, -40),
                Row(24, Picture("Bricks/carrot", 190), panel.txt_easterCoin).At(Align.Lower, 0, 60)));

        // Calls the factory once per slot, so that each slot owns its node instead of sharing one.
        static T[] Make<T>(Func<T> make) => [.. Enumerable.Range(0, mostTargets).Select(_ => make())];
    }

    static Node Page(params ReadOnlySpan<Node> content) => new RectNode("Page").Filling().With(content);

    /// <summary>
    /// Changes the label it is given and returns it, so the call can stand inside a layout
    /// expression.
    /// </summary>
    static Label Plain(Label label)
    {
        label.Style = TextStyle.Plain;
        return label;
    }

    /// <summary>One below the other; those that aren't offered leave no gap.</summary>
    static Node Offers(GameWinOrOverPanel panel)
    {
        panel.btn_FreeRelive = Offer(Tone.Green, Picture("Ui/icon_heart", 110), Words("ui_lose_free", 62, 560, Tone.Green.Letters, upper: true).Sized(560, 150));
        // Gets no words here, because ShowOffers picks them by whether the player has a card left.
        panel.txt_ReliveCard = Text(62, 560, Tone.Green.Letters);
        (panel.txt_ReliveCard.UpperCase, panel.txt_ReliveCard.Wraps) = (true, false);
        panel.txt_ReliveCardNum = Text(42, 560, Tone.Green.Letters);
        panel.btn_ReliveCard = Offer(Tone.Green, Picture("Ui/icon_revive_card", 116), Column(-8, panel.txt_ReliveCard, panel.txt_ReliveCardNum));
        // The video and the diamond button share the same words, as both revive with oneLine; only
        // the diamond button adds its cost.
        panel.btn_Ad = Offer(Tone.Blue, Picture("Ui/icon_video", 104), Words("ui_lose_one_row", 62, 560, Tone.Blue.Letters, upper: true));
        panel.txt_GoldReviveCost = Text(60, 130, Tone.Yellow.Letters);
        panel.btn_GoldRevive = Offer(Tone.Yellow, Picture("Ui/icon_diamond", 104),
            Row(10, Words("ui_lose_one_row", 60, 410, Tone.Yellow.Letters, upper: true), panel.txt_GoldReviveCost));
        // The height of 430 is two buttons of 204 with one gap of 22 between them.
        var list = new RectNode("Offers", offerWidth, 430, new ColumnLayout { Spacing = 22, Align = Align.Upper });
        return list.With(panel.btn_FreeRelive, panel.btn_ReliveCard, panel.btn_Ad, panel.btn_GoldRevive).At(Align.Upper, 0, -716);
    }

    /// <summary>
    /// The content is 780 by 180 inside a button of 820 by 204. The words sit 66 to the right of
    /// the middle to leave room for the icon.
    /// </summary>
    static Button Offer(Tone tone, Node icon, Node words) =>
        WideButton(tone, Frame(offerWidth - 40, 180, icon.At(Align.Left, 30), words.At(Align.Center, 66)), offerWidth, 204);

    /// <summary>Hangs below the box.</summary>
    static Node Pack(GameWinOrOverPanel panel)
    {
        // Only a pattern: it stays hidden, and ShowPack copies it into the same parent. That
        // parent must carry the GridLayout, which ShowPack looks up there to set columns and
        // spacing.
        panel.itemDemo = ReviveGiftItem.Build().Hidden();
        panel.txt_discount = Text(48, 240, Tone.Red.Letters);
        panel.txt_reviveCost = Text(64, 230, Tone.Green.Letters);
        panel.btn_buyReviveGift = WideButton(Tone.Green, panel.txt_reviveCost, 290, 150);
        // Two columns of 230 with ShowPack's gap of 30 take 490 of the 520, and three rows of 104
        // take 312 of the 330, so six items fit.
        var goods = new RectNode("Goods", 520, 330, new GridLayout { CellSize = new(230, 104), Columns = 2, Align = Align.Center }).With(panel.itemDemo);
        return panel.obj_revive = Plate("Ui/card_gold", width - 60, 370).With(
            goods.At(Align.Left, 50),
            panel.btn_buyReviveGift.At(Align.Right, -50, -36),
            new RectNode("Discount", 270, 90, new Image(Art("Ui/button_small_red")) { TakesPointer = false }) { LocalAngle = -5 }
                .With(panel.txt_discount.At(Align.Center, 0, 4)).At(Align.UpperRight, -50, -30)).At(Align.Lower, 0, -376);
    }

    /// <summary>
    /// Lies beside the box and not in it, so lifting the box or changing its height leaves the pill
    /// where it is. The button's image gets its picture in Dress.
    /// </summary>
    static Node Diamonds(GameWinOrOverPanel panel)
    {
        panel.txt_diamond = Text(50, 138);
        var pill = ResourceBar.Pill();
        panel.btn_BuyDiamond = new Button().Framed(92, 84, new Image()).With(Picture("Ui/sign_plus", 44).At(Align.Center, 0, 3));
        return pill.With(Picture("Ui/icon_diamond", 96).At(Align.Left, -8), panel.txt_diamond.At(Align.Center, 18, 1), panel.btn_BuyDiamond.At(Align.Right, 40))
            .At(Align.UpperLeft, 48, -49);
    }
}
