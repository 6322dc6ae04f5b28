using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SurvivalMapPanel
{
    const float topStrip = 1180, tabBar = 186, headerHeight = 276;

    /// <summary>The golden box, above the highest strip's lower edge.</summary>
    const float boxHeight = 210;

    [Template(address)]
    static Node Build()
    {
        var panel = new SurvivalMapPanel { themeBtnOffsetList = [Offsets(-230, 200, -110, 240, -60), Offsets(220, -190, 130, -240, 50)] };
        panel.m_vsr = new VerticalScrollRect
        {
            needReduceHeight = tabBar,
            m_pairList =
            [
                new("MapItemTop0", Top(0)), new("MapItemTop1", Top(0)),
                new("MapItem0", SurvivalMapItem.Build(panel.themeBtnOffsetList[0])), new("MapItem1", SurvivalMapItem.Build(panel.themeBtnOffsetList[1])),
            ],
        };
        var window = new RectNode("Window", 1080, 1920);
        window.Anchor(new(0.5f, 0), new(0.5f, 1));
        (window.OffsetMin, window.OffsetMax) = (new(-540, tabBar), new(540, 0));
        var road = new RectNode("Road", panel.m_vsr, new TouchArea()).Filling();
        panel.Land = new MeadowLandscape
        {
            TakesPointer = false, Window = road, Shadow = Art("Sparks/soft_shadow"), Way = Art("Scenes/way"), LitWay = Art("Road/way_gold"),
            Sun = Art("Scenes/sun"), Cloud = Art("Scenes/cloud"),
        };
        panel.Beside = [.. new[] { "scene1_thing1", "scene1_thing2", "scene1_thing4", "scene3_thing1" }.Select(static name => Art("Scenes/" + name))];
        panel.Rabbit = TrailCompanion.Build(Art("Bricks/rabbit"), 430, new(0.5f, 0.04f));
        panel.rect_rabbit = panel.Rabbit.RectNode;
        var content = new RectNode("Content", 1080, 1920) { Pivot = new(0.5f, 1) };
        content.Anchor(new(0.5f, 1), new(0.5f, 1));
        content.With(panel.Land.Framed(1080, 0).At(Align.Lower), panel.Rabbit.At(Align.Lower), Bubble(panel));
        panel.m_vsr.Content = content;
        foreach (var (_, strip) in panel.m_vsr.m_pairList)
            road.With(strip!.Hidden());
        return Page(panel, road.With(window.With(content)), Header(panel),
            (panel.ToPits = OtherMap.Build(UIKey.UI_SurvivalMapPanelA, Picture("Survival/cub_walk", 136))).At(Align.UpperLeft, 30, -headerHeight - 30),
            (panel.Play = MapPlayButton.Build()).At(Align.Lower, 0, tabBar + 34));

        static ThemeBtnOffset Offsets(params float[] sides) => new([.. sides.Select(static (x, slot) =>
            new Vector2(x, SurvivalMapItem.FirstLevel + slot * SurvivalMapItem.Step - SurvivalMapItem.StripHeight))]);

        static SurvivalMapTopItem Top(float side) => new SurvivalMapTopItem().Framed(1080, topStrip)
            .With(Frame(10, 10, Rays(760, Tone.Yellow.Light.WithAlpha(0.8f)), Picture("Bricks/gold_box", 230).At(Align.Center, 0, 60)).At(Align.Lower, side, boxHeight));
    }

    /// <summary>How far the rabbit has come on its way to the golden box.</summary>
    static RectNode Header(SurvivalMapPanel panel)
    {
        (panel.btn_close, panel.sld_way, panel.txt_way) = (CloseButton(), Progress(Tone.Green, 560, 74), Text(50, 300));
        var rays = Rays(330, Tone.Yellow.Light.WithAlpha(0.7f));
        return TopBar(headerHeight, new RectNode("Bar", 1080, headerHeight).At(Align.Upper).With(
            Words("popup_adventure_x3-value", 84, 540, Tone.InkLetters, upper: true).At(Align.Upper, -120, -20),
            panel.sld_way.With(panel.txt_way.At(Align.Center, 0, 3)).At(Align.UpperLeft, 130, -154),
            Picture("Bricks/carrot", 150).At(Align.UpperLeft, 56, -112),
            Frame(230, 230, rays, Picture("Bricks/gold_box", 190)).At(Align.UpperLeft, 680, -64),
            panel.btn_close.At(Align.UpperRight, -28, -26)));
    }

    /// <summary>Why a level can't be played, and the way to what opens it.</summary>
    static Node Bubble(SurvivalMapPanel panel)
    {
        panel.txt_lockInfo = Text(46, 480, TextStyle.Plain);
        panel.txt_lockInfo.Color = Tone.Ink;
        panel.btn_lockInfo = SmallButton(Tone.Blue, Row(12, Picture("Ui/sign_play", 44), Text(46, 240, Tone.Blue.Letters).Hugging()), 360, 112);
        panel.txt_lockBtn = panel.btn_lockInfo.Node.GetBelow<Label>()!;
        panel.txt_lockBtn.UpperCase = true;
        panel.obj_lockBtn = panel.btn_lockInfo.Node;
        panel.m_guideTargetRect = panel.btn_lockInfo.RectNode;
        panel.rect_layout = new RectNode("Layout", 560, 140, new Image(Art("Ui/tip"))) { Pivot = new(0.5f, 0) };
        panel.rect_layout.With(panel.txt_lockInfo.At(Align.Upper, 0, -34), panel.btn_lockInfo.At(Align.Lower, 0, 36));
        panel.rect_lockInfo = new RectNode("LockInfo", 0, 0, new Animator(new Animation("pop", 0.25f).Zoom("", Ease.OutBack, (0, 0.4f), (0.25f, 1))))
            .At(Align.Upper).Hidden();
        return panel.rect_lockInfo.With(panel.rect_layout.With(panel.Tail = Picture("Ui/tip_tail").RectNode.At(Align.Lower, 0, -tailDrop)));
    }
}
