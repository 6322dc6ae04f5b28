/*
 * Builds the lives box as a tree of nodes. Build makes the panel first, and the helpers store the
 * labels, buttons and forms they create in its public fields, which the panel's other half fills
 * and wires up later. The three forms share the title, the close button and the no-need text, and
 * ShowForm decides which of them is active.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SpBoxPanel
{
    const float width = 860, height = 900;

    [Template(address)]
    static Node Build()
    {
        var panel = new SpBoxPanel();
        panel.btn_Close = CloseButton();
        // Has to be filled before the call of Box, whose arguments pick from it by index: 0 for
        // the normal form, 1 for full, 2 for unlimited. ShowForm walks the whole array, so a foot
        // left out of it would stay visible after the last level.
        panel.Feet =
        [
            Offers(panel), Words("ui_lives_full_text", 46, 700).Dark().At(Align.Center, 0, -225),
            Words("item_infinite-lives_description", 46, 680).Dark().Sized(680, 124).At(Align.Center, 0, -250),
        ];
        var box = Box(panel, BoxOrder.FromBox, width, height, Tone.Red, Words("ui_lives_title", 88, 620, Tone.Red.Letters, upper: true),
            Form(out panel.obj_normal, Heart(panel.txt_normal_sp = Count()), Next(panel), panel.Feet[0]),
            Form(out panel.obj_full, Heart(panel.txt_full_sp = Count()),
                Words("ui_lives_full", 66, 740).Dark().At(Align.Center, 0, -130),
                panel.Feet[1]),
            Form(out panel.obj_unlimit, Beating(Picture("Ui/icon_heart_unlimited", 340)).At(Align.Center, 0, 150),
                (panel.txt_Unlimit_time = Text(92, 700, Tone.Red.Letters)).At(Align.Center, 0, -110),
                panel.Feet[2]),
            panel.NoNeed = Words("ui_lives_no_need", 46, 720).Dark().Sized(720, 140).At(Align.Center, 0, -262),
            panel.btn_Close.At(Align.UpperRight, 14, 130));
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <summary>
    /// Gives the same node back twice, as the result for nesting and through the out parameter for
    /// the panel's field, so that the tree can be written as one expression.
    /// </summary>
    static Node Form(out Node form, params ReadOnlySpan<Node> content) => form = new RectNode("Form").Filling().With(content);

    static Label Count() => Text(150, 260, Tone.Red.Letters);

    static Node Heart(Label count) => Beating(Picture("Ui/icon_heart", 320)).With(count.At(Align.Center, 0, 14)).At(Align.Center, 0, 170);

    /// <summary>Two quick beats and a rest.</summary>
    static Image Beating(Image heart)
    {
        // Pairs of time and scale: peaks at 0.12 and 0.38, then 1 from 0.55 to 1.5. The first and
        // last scale are equal, so the loop doesn't jump.
        heart.Node.Add(new Animator(new Animation("beat", 1.5f)
            .Zoom("", Ease.InOutSine, (0, 1), (0.12f, 1.07f), (0.26f, 1), (0.38f, 1.05f), (0.55f, 1), (1.5f, 1)).Loop()));
        return heart;
    }

    /// <summary>How long until the next life.</summary>
    static Node Next(SpBoxPanel panel)
    {
        panel.sld_next = Progress(Tone.Red, 560, 72);
        panel.txt_normal_time = Text(52, 300);
        return Column(6, Words("ui_lives_next", 46, 680).Dark(), panel.sld_next.With(panel.txt_normal_time.At(Align.Center, 0, 2)))
            .At(Align.Center, 0, -82);
    }

    static Node Offers(SpBoxPanel panel)
    {
        panel.txt_buySpCost = Text(56, 130, Tone.Green.Letters);
        panel.btn_AdFull = WideButton(Tone.Blue, Row(14, Picture("Ui/icon_video", 76), Words("ui_lives_one_more", 50, 210, Tone.Blue.Letters)), 360, 160);
        panel.btn_BuySp = WideButton(Tone.Green, Column(-8, Words("ui_lives_refill", 44, 290, Tone.Green.Letters),
            Row(8, Picture("Ui/icon_diamond", 54), panel.txt_buySpCost)), 360, 160);
        // Two buttons of 360 in a frame of 746 leave a gap of 26.
        return Frame(746, 160, panel.btn_AdFull.At(Align.Left), panel.btn_BuySp.At(Align.Right)).At(Align.Lower, 0, 92);
    }
}
