/*
 * Builds the page of the new survival map: the scrolling road with its landscape, the header, and
 * the bubble that explains a closed level. Build creates the panel and hands it to Header and
 * Bubble, which fill in its remaining fields before the panel's other half uses them. The
 * landscape is shared: every strip, the rabbit and the golden box hold the same one to find their
 * place on the screen, so it has to exist before they are built.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SurvivalMapPanel
{
    /// <summary>Of the strips above the last level and below the first one.</summary>
    const float topStrip = 1250, startStrip = 380;

    /// <summary>
    /// Several places must agree on these: the tab bar's height shortens the list, lifts the window
    /// and carries the play button, and the header's sets the horizon and decides when a bubble
    /// hangs below its level.
    /// </summary>
    const float tabBar = 186, headerHeight = 276;

    /// <summary>Where the way ends, above the highest strip's lower edge.</summary>
    const float doorHeight = 210;

    [Template(address)]
    static Node Build()
    {
        // Each row is the layout of one strip, from its lowest level to its highest. The strips
        // take the rows in turn from the bottom, so the sixth strip winds like the first.
        var panel = new SurvivalMapPanel
        {
            themeBtnOffsetList =
            [
                Offsets(-230, -20, 195, -185, 10), Offsets(205, -185, 40, 240, -125), Offsets(115, -240, -45, 150, -180),
                Offsets(35, 230, -115, 110, -245), Offsets(-40, 180, -200, 5, 225),
            ],
            Land = Way(),
        };
        // The panel asks for strips by these names in AppendItem, so both sides must use the same
        // ones.
        panel.m_vsr = new VerticalScrollRect
        {
            needReduceHeight = tabBar, Ahead = 500,
            m_pairList = [new("MapTop", Edge(topStrip)), new("MapItem", SurvivalMapItem.Build(panel.Land)), new("MapStart", Edge(startStrip))],
        };
        // The window keeps its width of 1080 in the middle and stretches with the screen's height,
        // leaving the lowest 186 to the tab bar.
        var window = new RectNode("Window", 1080, 1920);
        window.Anchor(new(0.5f, 0), new(0.5f, 1));
        (window.OffsetMin, window.OffsetMax) = (new(-540, tabBar), new(540, 0));
        // The road fills the whole page, unlike the window, so the land can go on at both sides of
        // a wide screen.
        var road = new RectNode("Road", panel.m_vsr, new TouchArea()).Filling();
        panel.Land.Window = road;
        panel.Rabbit = TrailCompanion.Build(Art("Bricks/rabbit"), 430, new(0.5f, 0.04f));
        // OnTrail moves the companion's first child, and fades it through the fader that is added
        // to that child below.
        panel.Rabbit.Node.Add(new OnTrail(panel.Land));
        panel.Rabbit.Node[0].Add(new Fader());
        (panel.Walking, panel.Cheering) = (Art("Bricks/rabbit"), Art("Bricks/rabbit_cheer"));
        panel.rect_rabbit = panel.Rabbit.RectNode;
        // The content hangs from its upper edge, so heights of levels are negative there. The
        // land, the box and the rabbit are placed from the lower edge instead, which is why
        // LayTrail adds the content's height.
        var content = new RectNode("Content", 1080, 1920) { Pivot = new(0.5f, 1) };
        content.Anchor(new(0.5f, 1), new(0.5f, 1));
        content.With(panel.Land.Framed(1080, 0).At(Align.Lower), (panel.GoldBox = GoldenBox(panel.Land)).At(Align.Lower),
            panel.Rabbit.At(Align.Lower), Bubble(panel));
        panel.m_vsr.Content = content;
        // The models of the strips are kept hidden on the road.
        foreach (var (_, strip) in panel.m_vsr.m_pairList)
            road.With(strip!.Hidden());
        // The header follows the road and so covers what scrolls beneath it. The way to the other
        // map starts 276 + 30 = 306 below the top, and the play button 186 + 34 = 220 above the
        // bottom.
        return Page(panel, road.With(window.With(content)), Header(panel),
            (panel.ToPits = OtherMap.Build(UIKey.UI_SurvivalMapPanelA, Picture("Survival/cub_walk", 136))).At(Align.UpperLeft, 30, -headerHeight - 30),
            (panel.Play = MapPlayButton.Build()).At(Align.Lower, 0, tabBar + 34));

        // Turns sideways offsets into points measured from the strip's upper edge. With a strip of
        // 1250, the first level lies at 120 - 1250 = -1130 and the fifth at 120 + 1000 - 1250 =
        // -130. There must be a value for each of the five levels: GetBtnContentAnchorPos puts one
        // without a point at the strip's upper edge.
        static ThemeBtnOffset Offsets(params float[] sides) => new([.. sides.Select(static (x, slot) =>
            new Vector2(x, SurvivalMapItem.FirstLevel + slot * SurvivalMapItem.Step - SurvivalMapItem.StripHeight))]);

        // Holds no levels. The upper one's height also counts in LayTrail, which measures the end
        // of the way from that strip's lower edge.
        static SurvivalMapTopItem Edge(float height) => new SurvivalMapTopItem().Framed(1080, height);
    }

    /// <summary>
    /// The horizon lies 276 + 330 = 606 down, and moves along when the header's height changes.
    /// </summary>
    static HomewardLandscape Way() => new()
    {
        TakesPointer = false, BarHeight = headerHeight, Horizon = headerHeight + 330,
        Shadow = Art("Sparks/soft_shadow"), Way = Art("Scenes/way"), LitWay = Art("Road/way_gold"),
        Stretches =
        [
            new(new("#BDEB9A", "#6CC27A", "#37907A"), new("#A6E294", "#57B175", "#2C8076"),
                Several("birch", "fir"), Several("mushrooms", "log"), One("fern"), 2, 470),
            new(new("#DDF58F", "#9BDA5E", "#5DB04E"), new("#CDEE80", "#88CE55", "#4FA34C"),
                Several("sunflowers", "apples"), Several("garden", "hive"), One("cabbages"), 2, 420),
            new(new("#F0BE84", "#CF945C", "#A56A48"), new("#E5AE74", "#C28450", "#985E40"),
                Several("apples", "sunflowers"), Several("scarecrow", "barrow"), One("carrots"), 4, 250, IsField: true),
            new(new("#FFEBA0", "#F3CB62", "#D39B45"), new("#FBDF8C", "#E8BA52", "#C58C3D"),
                Several("poppies", "birch"), Several("mill", "hay", "barn"), One("corn"), 3, 300, IsField: true),
            new(new("#D6F5A6", "#74CC8C", "#2F8D86"), new("#C0E99C", "#5FBA84", "#2A7E7E"),
                Several("blossoms"), Several("hut", "lamp", "laundry"), One("clover"), 2, 380),
        ],
        Burrow = One("burrow"), LitBurrow = One("burrow_lit"), Hole = One("hole"), Home = One("home"), Friend = Art("Bricks/rabbit_cheer"),
        Butterfly = One("butterfly"), Mill = One("mill"), Sails = Art("Scenes/sails"),
        Sun = Art("Scenes/sun"), Cloud = Art("Scenes/cloud"), Star = Art("Sparks/sparkle"), Gleam = Art("Sparks/glow"), Smoke = Art("Sparks/smoke"),
    };

    static Sprite One(string name) => Art("Rabbit/" + name);

    static Sprite[] Several(params string[] names) => [.. names.Select(One)];

    /// <summary>What the rabbit is looking for: it waits on a table before the door.</summary>
    static RectNode GoldenBox(TrailLandscape land) => new RectNode("GoldBox", 0, 0, new OnTrail(land)).With(
        new RectNode("Seen", 0, 0, new Fader()).With(Rays(620, Tone.Yellow.Light.WithAlpha(0.7f)).At(Align.Center, 0, 110),
            Picture("Rabbit/feast", 170).At(Align.Lower, 0, -14), Picture("Bricks/gold_box", 220).At(Align.Lower, 0, 16)));

    /// <summary>How far the rabbit has come on its way to the golden box.</summary>
    static RectNode Header(SurvivalMapPanel panel)
    {
        (panel.btn_close, panel.sld_way, panel.txt_way) = (CloseButton(), Progress(Tone.Green, 560, 74), Text(50, 300));
        var rays = Rays(330, Tone.Yellow.Light.WithAlpha(0.7f));
        // The carrot and the golden box are added after the bar, so they are drawn over its two
        // ends. ShowPlay fills the bar and its text.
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
        // The label was made inside the row, so it is fetched from there; DisplayInfo writes the
        // level's number into it.
        panel.txt_lockBtn = panel.btn_lockInfo.Node.GetBelow<Label>()!;
        panel.txt_lockBtn.UpperCase = true;
        panel.obj_lockBtn = panel.btn_lockInfo.Node;
        // The guide points at this very button, and takes an inactive one as a sign to close.
        panel.m_guideTargetRect = panel.btn_lockInfo.RectNode;
        // The size is a start, as DisplayInfo fits it to the words. The pivot at the lower edge
        // lets the bubble grow upwards; DisplayInfo turns it over when the header is in the way.
        panel.rect_layout = new RectNode("Layout", 560, 140, new Image(Art("Ui/tip"))) { Pivot = new(0.5f, 0) };
        panel.rect_layout.With(panel.txt_lockInfo, panel.btn_lockInfo.At(Align.Lower, 0, 36));
        // A point without size that DisplayInfo puts just above or below the level; the bubble
        // hangs on it.
        panel.rect_lockInfo = new RectNode("LockInfo", 0, 0, new Animator(new Animation("pop", 0.25f).Zoom("", Ease.OutBack, (0, 0.4f), (0.25f, 1))))
            .At(Align.Upper).Hidden();
        // The tail is a child of the layout, so when the layout is pushed 60 to the left at the
        // screen's edge, DisplayInfo moves the tail 60 to the right to keep it on the level.
        return panel.rect_lockInfo.With(panel.rect_layout.With(panel.Tail = Picture("Ui/tip_tail").RectNode));
    }
}
