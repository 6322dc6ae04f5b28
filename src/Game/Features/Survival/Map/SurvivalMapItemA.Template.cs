/*
 * Builds the nodes and the animations of one level on the old survival map, and fills the fields
 * that UpdateItem and Place work on later. The cell itself stays put in the list with its two
 * anchors, while the stone with all that belongs to it is moved and zoomed by Place. Moves finds
 * its targets by path, so the names given in Build and the paths there must change together.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SurvivalMapItemA
{
    /// <summary>From one level to the next, and from a cell's lower edge to the middle of its stone.</summary>
    internal const float Step = 290, StoneHeight = 130;

    /// <summary>How far a cell reaches into the next one.</summary>
    internal const float Overhang = 90;

    /// <summary>From the middle to the stones on both sides.</summary>
    internal const float Side = 215;

    /// <summary>
    /// The stone and the lantern start blank, since UpdateItem chooses their sprites by the level's
    /// state.
    /// </summary>
    internal static SurvivalMapItemA Build()
    {
        var item = new SurvivalMapItemA
        {
            Done = Art("Survival/trail_stone_done"), Current = Art("Survival/trail_stone_current"), ToCome = Art("Survival/trail_stone_locked"),
            Lit = Art("Survival/lantern_lit"), Out = Art("Survival/lantern_out"),
            btn_item = new Button(), img_stone = Blank(200, 120), txt_level = Text(64, 130), obj_ok = Picture("Ui/icon_badge_check", 84),
            txt_unlockLv = Text(40, 130), txt_normalLevel = Text(58, 320, Tone.Blue.Letters),
            img_lantern = Blank(112, 157), Light = Picture("Sparks/glow", 560),
            achor1 = Anchor(-Side), achor2 = Anchor(Side), Motion = Moves(),
        };
        item.txt_normalLevel.UpperCase = true;
        item.btn_EnterNormalBattle = SmallButton(Tone.Blue, Row(10, Picture("Ui/sign_play", 50), item.txt_normalLevel.Hugging()), 420, 130);
        item.Light.Color = Color.Hex("#FFD25E").WithAlpha(0.6f);
        item.Lock = Plate("Ui/counter_pill", 210, 62).With(Picture("Ui/icon_lock", 78).At(Align.Left, -26, 6), item.txt_unlockLv.At(Align.Center, 24, 2));
        // Later children cover earlier ones: the glow lies behind the plate, and the button in
        // front. The fader here lets Place pale the whole group at once.
        item.Stone = new RectNode("Stone", 0, 0, item.Far = new Fader()).With(
            item.Light.Named("Light"),
            item.btn_item.Framed(260, 190, new TouchArea()).With(item.img_stone, item.txt_level, item.obj_ok.Named("Check")).Named("Plate"),
            item.img_lantern.Named("Lantern"), item.Lock.At(Align.Center, 24, 104), item.btn_EnterNormalBattle);
        // A cell is 290 + 90 = 380 high, so that it reaches into its neighbour by the overhang.
        return item.Framed(1080, Step + Overhang, item.Motion).With(item.achor1, item.achor2, item.Stone);

        // Both anchors lie 90 + 130 = 220 above the cell's lower edge, the first 215 to the left
        // for odd levels, the second as far to the right for even ones.
        static RectNode Anchor(float side) => new RectNode("Anchor", 0, 0).At(Align.Lower, side, Overhang + StoneHeight);
    }

    static Animator Moves()
    {
        const string plate = "Stone/Plate", check = plate + "/Check", lantern = "Stone/Lantern", light = "Stone/Light";
        // "rest" takes no time and sets the four zooms back to 1, clearing what another animation
        // left behind. "done" starts the plate at 1.22, the size at which "current" begins and
        // ends its loop, and passes into "rest" when it is over.
        return new(
            new Animation("rest", 0).Zoom(plate, Ease.Linear, (0, 1)).Zoom(check, Ease.Linear, (0, 1)).Zoom(lantern, Ease.Linear, (0, 1))
                .Zoom(light, Ease.Linear, (0, 1)),
            new Animation("current", 1.8f).Zoom(plate, Ease.InOutSine, (0, 1.22f), (0.9f, 1.28f), (1.8f, 1.22f))
                .Zoom(light, Ease.InOutSine, (0, 1.25f), (0.9f, 1.4f), (1.8f, 1.25f)).Loop(),
            new Animation("done", 0.6f).Zoom(plate, Ease.OutBack, (0, 1.22f), (0.35f, 1)).Zoom(check, Ease.OutBack, (0, 0), (0.3f, 1))
                .Zoom(lantern, Ease.OutBack, (0, 1), (0.2f, 0.8f), (0.5f, 1)).Zoom(light, Ease.OutBack, (0, 0), (0.2f, 0), (0.6f, 1)).Then("rest"));
    }
}
