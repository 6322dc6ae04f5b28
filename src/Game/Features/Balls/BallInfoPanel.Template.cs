/*
 * Builds the node tree of the ball page in code and fills the fields that the other half of the
 * class works with. The clicks and the ball's own data come later, from OnCreate and Refresh, so
 * what is set here is only the resting state: attributes chosen, preview hidden.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BallInfoPanel
{
    const float width = 960, height = 1310;

    [Template(address)]
    static Node Build()
    {
        var panel = new BallInfoPanel
        {
            btn_Close = CloseButton(), Window = BallWindow.Framed(), Ribbon = Plate("Ui/title_blue", 760, 160), txt_BallName = Text(72, 560),
            txt_Rarity = Text(54, 420).Hugging(), txt_tick = Text(44, 200),
            obj_attributes = Frame(820, 290), PreviewParent = Frame(820, 290).Hidden(),
            txt_addball = BallPower.Balls(), txt_aimline = BallPower.AimLine(), Buttons = BallButtons.Build(430, 140, sellsLent: true),
        };
        panel.txt_BallName.UpperCase = true;
        // The text must sit directly in the pill, because refreshTick hides the whole pill through
        // the text's parent.
        var clock = BallLook.Pill("Ui/icon_clock", panel.txt_tick, 270, 72);
        var rarity = Row(16, Picture("Ui/icon_star", 54), panel.txt_Rarity, Picture("Ui/icon_star", 54), clock);
        var trough = Plate("Ui/panel_light", 820, 100);
        trough.Color = Color.Hex("#EBCB93");
        var tabs = trough.RectNode;
        var group = tabs.Add(new ToggleGroup());
        panel.tog_Attributes = Tab(group, "ui_ball_powers", out panel.txt_Attributes);
        panel.tog_Preview = Tab(group, "ui_ball_in_play", out panel.txt_Preview);
        // Label colours and the chosen tab are set by hand to agree with the pages: Turn does this
        // only once a toggle changes.
        panel.txt_Preview.Color = resting;
        panel.tog_Attributes.SetQuietly(true);
        tabs.With(panel.tog_Attributes.At(Align.Left, 4, 2), panel.tog_Preview.At(Align.Right, -4, 2));
        // Both pages lie at the same place, 908 below the top, and the tabs decide which one is
        // seen.
        var box = PlainBox(panel, BoxOrder.Gift + 2, new RectNode("Box", width, height, new Image(Art("Ui/box"))).With(
            panel.Window.At(Align.Upper, 0, -36),
            panel.Ribbon.With(panel.txt_BallName.At(Align.Center, 0, 8)).At(Align.Upper, 0, -524),
            rarity.At(Align.Upper, 0, -708),
            tabs.At(Align.Upper, 0, -794),
            panel.obj_attributes.With(panel.txt_addball.At(Align.Left), panel.txt_aimline.At(Align.Right)).At(Align.Upper, 0, -908),
            panel.PreviewParent.At(Align.Upper, 0, -908),
            panel.Buttons.At(Align.Lower, 0, -66),
            panel.btn_Close.At(Align.UpperRight, 20, 20)));
        // OnClickClose triggers the closing animation on this animator.
        panel.mAni = box.Need<Animator>();
        return box;
    }

    /// <summary>
    /// Both tabs share the group, so that choosing one releases the other; the blue mark shows
    /// which is on.
    /// </summary>
    static Toggle Tab(ToggleGroup group, string key, out Label label)
    {
        label = Words(key, 46, 370);
        var mark = Plate("Ui/button_small_blue", 404, 92);
        return new Toggle { OnMark = mark.Node, Group = group }.Framed(404, 92, new TouchArea())
            .With(mark.At(Align.Center), label.At(Align.Center, 0, 3));
    }
}
