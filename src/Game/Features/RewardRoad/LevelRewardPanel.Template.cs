/*
 * Builds the page of the level road: the scrolling road, the bar with the player's goods, and the
 * layer for the tip. Road makes the list with its three kinds of cells, the land, the marker and
 * the flight of rewards, all stored in the panel's fields for the other half of the class. Goods
 * then ties its counters to that flight, so Road has to run first. Hidden cells of each kind hang
 * beside the scrolled window.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class LevelRewardPanel
{
    [Template(address)]
    static Node Build()
    {
        var panel = new LevelRewardPanel
        {
            Tip = GuideBubble.Build(), btn_Close = PictureButton("Ui/icon_close", 104), Marker = Picture("Road/pin"), txt_curLv = Red(Text(60, 94)),
        };
        // The pivot lies 26/230, about 0.11, of the height above the lower edge. ShowPlayer puts
        // that point of the pin on the road, not the picture's middle.
        panel.Marker.RectNode.Pivot = new(0.5f, 26 / 230f);
        panel.Marker.With(Red(Words("save_level", 28, 94)).At(Align.Upper, 0, -38), panel.txt_curLv.At(Align.Upper, 0, -60));
        // Arguments are evaluated from left to right, and Goods uses panel.Rewards, which Road
        // creates. With the two swapped, Goods would meet null.
        return Page(panel, Road(panel), Goods(panel), new RectNode("Tips").Filling(top: 150).With(panel.Tip.Hidden()));

        static Label Red(Label label)
        {
            label.Style = TextStyle.Plain;
            label.Color = Tone.Red.Dark;
            return label;
        }
    }

    /// <summary>The road is as wide as the reference; its land goes on to the window's edges.</summary>
    static RectNode Road(LevelRewardPanel panel)
    {
        var area = new ScrollArea();
        // The order of these kinds must match the kinds array of the panel, 0 reward, 1 landscape,
        // 2 end, because Refresh hands the list those indexes.
        panel.Lrsv = new FlexibleScrollView
        {
            ItemLayoutDatas =
            [
                Kind(LevelRewardItem.Build().RectNode, LevelRewardItem.Overhang),
                Kind(RoadRibbon.Build().RectNode, 0),
                Kind(new RectNode("End", 1080, RoadMap.EndHeight).With(Trophy()), 0),
            ],
            CompareIndex = 1,
        };
        var road = new RectNode("Road", area, panel.Lrsv, new TouchArea()).Filling();
        panel.Land = new RoadLandscape
        {
            TakesPointer = false, Window = road, Way = Art("Scenes/way"), GoldenWay = Art("Road/way_gold"), Shadow = Art("Sparks/soft_shadow"),
            Tuft = Art("Road/tuft"), Boat = Art("Road/boat"),
            Cloud = Art("Scenes/cloud"), Sun = Art("Scenes/sun"), Sails = Art("Scenes/sails"), Pictures = LevelRewardAsset.Load(),
        };
        panel.Rewards = new RewardFlight { HandleKey = UIKey.UI_LevelReward };
        var content = new RectNode("Content", 1080, 1920).With(
            panel.Land.Framed(1080, 0).At(Align.Lower), panel.Marker.At(Align.Lower), new RectNode("Flight", 0, 0, panel.Rewards));
        var window = new RectNode("Window", 1080, 1920);
        // The anchors meet in X and span the parent in Y. A SizeDelta of (1080, 0) therefore means
        // 1080 wide and exactly as high as the parent.
        window.Anchor(new(0.5f, 0), new(0.5f, 1));
        window.SizeDelta = new(1080, 0);
        area.Content = content;
        foreach (var kind in panel.Lrsv.ItemLayoutDatas)
            road.With(kind.Cell.Hidden());
        return road.With(window.With(content));

        static FiexibleData Kind(RectNode cell, float overhang)
        {
            // It keeps its width in a wider window.
            cell.Anchor(new(0, 1), new(0, 1));
            // The negative spacing takes back the overhang: a station is Step + 240 high with a
            // spacing of -240, so it takes up one Step and its button and rays reach over the cell
            // below.
            return new() { Cell = cell, width = cell.Width, height = cell.Height, SpacingVerticl = -overhang };
        }
    }

    static RectNode Trophy()
    {
        var rays = Picture("Sparks/rays", 900);
        rays.Color = Tone.Yellow.Light;
        // 0 and 360 degrees look alike, so the loop has no visible seam.
        rays.Node.Add(new Animator(new Animation("turn", 20).Turn("", Ease.Linear, (0, 0), (20, 360)).Loop()));
        return new RectNode("Trophy", 0, 0).With(
                rays.At(Align.Center, 0, 170), Picture("Road/stand_ready", 230), Picture("Road/trophy_laurel").At(Align.Center, 0, 200))
            .At(Align.Lower, 0, RoadMap.TrophyHeight);
    }

    /// <summary>The player's goods, and the way back.</summary>
    static RectNode Goods(LevelRewardPanel panel)
    {
        Image stamina = ResourceBar.Pill(), diamonds = ResourceBar.Pill(), revives = ResourceBar.Pill();
        panel.Stamina = ResourceBar.Stamina(stamina);
        panel.Diamonds = ResourceBar.Counter(diamonds, "Diamond", "Ui/icon_diamond");
        panel.Diamonds.Target = panel.Diamonds.Icon;
        panel.Revives = ResourceBar.Counter(revives, "Revive", "Ui/icon_revive_card");
        (panel.Rewards.Diamonds, panel.Rewards.Revives, panel.Rewards.Stamina) = (panel.Diamonds, panel.Revives, panel.Stamina.Rewards);
        // One animator serves both the page and the flight. It moves only the child "Pills", so
        // its own node stays in place, and OnCreate can use that node's position as the goal for
        // rewards without a counter.
        panel.topAni = panel.Rewards.Bar = new Animator(
            new Animation("come", 0.4f).Shift("Pills", Ease.OutBack, (0, new(0, 240)), (0.4f, default)),
            new Animation("in", 0.25f).Zoom("Pills", Ease.OutQuad, (0, 1), (0.08f, 1.04f), (0.25f, 1)));
        var bar = new RectNode("Goods", 1080, 130, panel.topAni).At(Align.Upper, 0, -18);
        // The zoom of 0.92 brings the 952 wide counters to about 876, which leaves room for the
        // close button on the right.
        return TopBar(164, bar.With(new RectNode("Pills").Filling().With(
            new RectNode("Counters", 952, 130) { Zoom = 0.92f }.At(Align.Left, -14).With(
                stamina.At(Align.Left, 40), diamonds.At(Align.Center, 26), revives.At(Align.Right, 0)),
            panel.btn_Close.At(Align.Right, -28))));
    }
}
