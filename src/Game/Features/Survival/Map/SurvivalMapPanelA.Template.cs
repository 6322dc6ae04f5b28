/*
 * Builds the node tree of the old survival map and hands its parts to the panel's fields. Build
 * makes the panel with its buttons, key bar and guide parts, then Road, Top and KeyFlight lay
 * these out and fill further fields such as Scroll, Land, BoxMotion and obj_keyFx. OnCreate,
 * Refresh and the coroutines rely on those fields, which are declared with null!, so a part left
 * out here shows only when they touch it. The animation names must match the triggers that Excite
 * sets.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class SurvivalMapPanelA
{
    /// <summary>Of the bars at the upper and lower edge, and of the sky above the trail's end.</summary>
    const float topHeight = 276, tabBar = 190, footHeight = tabBar + 230, skyHeight = 1220;

    /// <summary>From the last level to the flag.</summary>
    const float untilFlag = 330;

    [Template(address)]
    static Node Build()
    {
        // These parts must exist before the calls below, since Top reads btn_OpenBox, sld_key,
        // giftbox and others while it lays out the bar.
        var panel = new SurvivalMapPanelA
        {
            btn_close = CloseButton(), btn_OpenBox = new Button(), sld_key = Progress(Tone.Blue, 560, 74), txt_keyPercent = Text(50, 300),
            txt_goldNum = Text(56, 150, Tone.Blue.Letters),
            giftbox = OneShotBoxOfGift.Build(UIKey.UI_SurvivalMapPanelA, 200), guideMask = new GuideMask { IsGuideUp = false },
            finger = (RectNode)TipGuideHand.Build(150), txt_guide_unlock = GuideBubble.Build(),
        };
        // ToRabbit hangs 276 + 30 = 306 below the upper edge. Play stands 190 + 30 = 220 above the
        // lower one, within the 420 of footHeight that the trail leaves free.
        return Page(panel, Road(panel), Top(panel),
            (panel.ToRabbit = OtherMap.Build(UIKey.UI_SurvivalMap, Picture("Bricks/rabbit", 132))).At(Align.UpperLeft, 30, -topHeight - 30),
            (panel.Play = MapPlayButton.Build()).At(Align.Lower, 0, tabBar + 30), KeyFlight(panel))
            // Over the tabs, which come into the page's content.
            .With(new RectNode("Guide", panel.guideMask).Filling().Hidden().With(panel.txt_guide_unlock, panel.finger));
    }

    /// <summary>The trail is as wide as the reference; its land goes on to the window's edges.</summary>
    static RectNode Road(SurvivalMapPanelA panel)
    {
        var area = new ScrollArea();
        var cell = SurvivalMapItemA.Build().RectNode;
        cell.Anchor(new(0, 1), new(0, 1));
        // The negative spacing lets neighbouring rows overlap by Overhang. ShowTrail starts its
        // points at footHeight and sets them one Step apart, so End, the cell's height and the
        // overlap must agree with that, or the levels leave the trail.
        panel.Scroll = new FlexibleScrollView
        {
            Offset = skyHeight, End = footHeight, CompareIndex = 1, Ahead = 1600,
            ItemLayoutDatas = [new() { Cell = cell, width = cell.Width, height = cell.Height, SpacingVerticl = -SurvivalMapItemA.Overhang }],
        };
        var road = new RectNode("Road", area, panel.Scroll, new TouchArea()).Filling();
        panel.Land = new MountainLandscape
        {
            TakesPointer = false, Window = road, Shadow = Art("Sparks/soft_shadow"), Way = Art("Survival/trail_dark"), LitWay = Art("Survival/trail_lit"),
            Peaks = Art("Survival/peaks"), Moon = Art("Scenes/moon"), Star = Art("Sparks/sparkle"), Flag = Art("Survival/summit_flag"),
            BarHeight = topHeight, Horizon = topHeight + 330,
        };
        panel.Pictures = new([.. Beside()]);
        // The f keeps 196 / 362 a float division, about 0.54; between two ints it would be 0.
        panel.Companion = TrailCompanion.Build(Art("Survival/cub_walk"), 460, new(196 / 362f, 0.07f));
        panel.Companion.Node.Add(new OnTrail(panel.Land));
        (panel.Walking, panel.Worried, panel.Cheering) = (Art("Survival/cub_walk"), Art("Survival/cub_worry"), Art("Survival/cub_cheer"));
        // The companion comes after the land and so lies over it. Rows would cover it as they are
        // filled, which is why UpdateItem moves it to the front again.
        var content = new RectNode("Content", 1080, 1920).With(
            panel.Land.Framed(1080, 0).At(Align.Lower), panel.Companion.At(Align.Lower));
        var window = new RectNode("Window", 1080, 1920);
        window.Anchor(new(0.5f, 0), new(0.5f, 1));
        // The anchors span the parent's full height and the delta is added to that: 0 keeps the
        // window as tall as the road, while the 1920 from its construction would make it that much
        // taller.
        window.SizeDelta = new(1080, 0);
        area.Content = content;
        return road.With(cell.Hidden(), window.With(content));
    }

    /// <summary>
    /// Themes count from 1 and stops from 0, as KeyOf gets them: theme 2, stop 1 is the snowman,
    /// 395 to the side because its stop is odd. ShowTrail finds the pictures by each row's showKey.
    /// </summary>
    static IEnumerable<LevelSpriteStruct> Beside()
    {
        string[][] pictures = [["pine_dusk", "hut_dusk", "pine_dusk", "toadstools_dusk"], ["pine_snow", "snowman", "pine_snow", "igloo"]];
        for (var theme = 1; theme <= pictures.Length; theme++)
            for (var stop = 0; stop < pictures[theme - 1].Length; stop++)
                yield return new(LevelRewardAsset.KeyOf(theme, stop), Art("Survival/" + pictures[theme - 1][stop]), new(stop % 2 == 0 ? 425 : 395, -30));
    }

    static RectNode Top(SurvivalMapPanelA panel)
    {
        // Both loops end on the values they start with, so they repeat without a jump. The calm
        // one rests for 2.4 of its 3 seconds before it shakes.
        panel.BoxMotion = new Animator(
            new Animation("normal", 3).Turn("", Ease.InOutSine, (0, 0), (2.4f, 0), (2.5f, 5), (2.6f, -5), (2.7f, 3), (2.8f, 0), (3, 0)).Loop(),
            new Animation("active", 0.7f).Zoom("", Ease.InOutSine, (0, 1), (0.35f, 1.14f), (0.7f, 1))
                .Turn("", Ease.InOutSine, (0, 0), (0.1f, 7), (0.25f, -7), (0.4f, 5), (0.55f, -3), (0.7f, 0)).Loop());
        // Hidden until OpenBox toggles it for a golden chest that still lacks keys. At 300 down it
        // hangs below the bar, which is 276 high.
        panel.obj_goldboxnum = Plate("Ui/tip", 290, 130)
            .With(Row(8, Picture("Ui/icon_diamond", 76), panel.txt_goldNum.Hugging()).At(Align.Center, 0, 4)).Hidden();
        panel.Glow = Picture("Sparks/glow", 420);
        panel.Glow.Color = Tone.Yellow.Light.WithAlpha(0.6f);
        // The glow is a sibling of the animated "Box" node, so it does not shake along.
        var box = panel.btn_OpenBox.Framed(230, 230, new TouchArea())
            .With(panel.Glow, new RectNode("Box", 200, 200, panel.BoxMotion).With(panel.giftbox));
        panel.Key = Picture("Bricks/survival_key", 150);
        var slide = new RectNode("Bar", 1080, topHeight).With(
            Words("popup_adventure_x3-value", 84, 540, Tone.InkLetters, upper: true).At(Align.Upper, -120, -20),
            panel.sld_key.With(panel.txt_keyPercent.At(Align.Center, 0, 3)).At(Align.UpperLeft, 130, -154),
            panel.Key.At(Align.UpperLeft, 64, -116),
            box.At(Align.UpperLeft, 680, -70), panel.obj_goldboxnum.At(Align.UpperLeft, 650, -300),
            panel.btn_close.At(Align.UpperRight, -28, -26));
        return TopBar(topHeight, slide.At(Align.Upper));
    }

    /// <summary>The keys won, before they fly into the bar.</summary>
    static Node KeyFlight(SurvivalMapPanelA panel)
    {
        panel.txt_KeysWon = Text(96, 220, Tone.Blue.Letters);
        // The pop scales the child "Picture", while ShowKeyAdd moves and scales the outer node, so
        // neither overwrites the other. Its 0.4 seconds fit into the 0.5 that ShowKeyAdd waits
        // before the flight.
        panel.obj_keyFx = new RectNode("Keys", 0, 0, new Animator(new Animation("pop", 0.4f).Zoom("Picture", Ease.OutBack, (0, 0), (0.4f, 1)))).With(
            Rays(560, Color.Hex("#BDF4FF").WithAlpha(0.7f), 12).Node, new RectNode("Picture", 0, 0).With(
                Picture("Bricks/survival_key", 260), panel.txt_KeysWon.At(Align.Center, 130, -90)));
        return new RectNode("KeyFlight", 0, 0).At(Align.Upper, 0, -620).With(panel.obj_keyFx.Hidden());
    }
}
