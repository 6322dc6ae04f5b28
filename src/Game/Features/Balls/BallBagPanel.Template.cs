/*
 * Builds the ball bag's page and places the shelf boards behind its list. Build makes the stage
 * with the two power signs, and List makes the scrolling part with one pattern cell for balls and
 * one for the divider. The boards are no cells of the list: a fixed number is made once, and
 * PlaceShelves moves and hides them to match the rows, so its sums must agree with the sizes given
 * to the list.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed partial class BallBagPanel
{
    const float stageHeight = 712, tabBar = 186, firstShelf = 34, dividerHeight = 48;

    /// <summary>The boards reach from side to side in every window.</summary>
    const float widest = 1480;

    /// <summary>
    /// Eleven rows are enough for the 29 balls in BallAir's table: at worst, as with 1 owned and 28
    /// lacking, they take 1 + 10. Rows beyond this number get no board.
    /// </summary>
    const int columns = 3, mostShelves = 11;

    public Image[] Shelves = [];

    [Template(address)]
    static Node Build()
    {
        var panel = new BallBagPanel
        {
            Wall = BallWindow.Wall(), txt_Rarity = Text(56, 330), txt_Found = Text(48, 160),
            txt_Additional = Text(powerSize, 250), txt_AimLine = Text(powerSize, 250),
            Shelves = [.. Enumerable.Range(0, mostShelves).Select(static _ => Plate("Balls/ball_shelf", widest, 84))],
        };
        var ribbon = Plate("Ui/title_purple", 600, 160).With(panel.txt_Rarity.At(Align.Center, 0, 8));
        ribbon.Node.Zoom = 0.72f;
        var wall = panel.Wall.RectNode;
        // Anchored to both upper corners, so the wall is as wide as the window and stageHeight
        // high.
        wall.Anchor(new(0, 1), new(1, 1));
        (wall.OffsetMin, wall.OffsetMax) = (new(0, -stageHeight), default);
        var stage = new RectNode("Stage", 1080, stageHeight).With(
            Picture("Balls/ball_stage", 146).At(Align.Upper, 0, -552),
            ribbon.At(Align.Upper, 0, -600),
            Power(BallPower.Cluster(), panel.txt_Additional, "ui_ball-bag_title_additional").At(Align.UpperLeft, 20, -230),
            Power(BallPower.Bounce(), panel.txt_AimLine, "ui_ball-bag_title_aim-line").At(Align.UpperRight, -20, -230),
            BallLook.Pill("Ui/icon_balls", panel.txt_Found, 210, 72).At(Align.UpperRight, -32, -630));
        // The list's window begins at 652, so it overlaps the lowest 60 of the wall, which is
        // added after it.
        return Page(panel,
            new PlainFill(Color.Hex("#4C3DAF")).Framed(10, 10).Filling(),
            new RectNode("Window", new Clip()).Filling(top: stageHeight - 60, bottom: tabBar).With(List(panel)),
            wall, stage.At(Align.Upper), panel.Wall.Ground.At(Align.Upper, 0, -576));
    }

    static RectNode Power(RectNode sign, Label value, string title) =>
        Frame(270, 260, sign.At(Align.Upper, 0, -55), value.At(Align.Upper, 0, -104), Words(title, 40, 264).At(Align.Upper, 0, -196));

    static RectNode List(BallBagPanel panel)
    {
        // The boards lie in the content, so they scroll along with the balls.
        var content = new RectNode("Content", 1080, 1000).With([.. panel.Shelves]);
        var area = new ScrollArea();
        RectNode balls = BallBagItem.Build().RectNode.At(Align.UpperLeft), divider = Divider().At(Align.UpperLeft);
        // The order of the layouts follows the numbers in BallBagControl.types: 0 is a ball, 1 the
        // divider.
        panel.flexibleScrollView = new FlexibleScrollView
        {
            m_IsClearList = true, CompareIndex = mostShelves, Offset = firstShelf,
            ItemLayoutDatas =
            [
                new() { width = BallBagItem.Width, height = BallBagItem.Height, RowOrColumn = columns, Cell = balls },
                new() { width = 1080, height = dividerHeight, Cell = divider },
            ],
        };
        var list = new RectNode("List", 1080, 1000, area, panel.flexibleScrollView, new TouchArea()) { Pivot = new(0.5f, 1) };
        list.Add(content);
        foreach (var kind in panel.flexibleScrollView.ItemLayoutDatas)
            list.With(kind.Cell.Hidden());
        area.Content = content;
        list.Anchor(new(0.5f, 0), new(0.5f, 1));
        (list.OffsetMin, list.OffsetMax) = (new(-540, 0), new(540, 0));
        return list;
    }

    static RectNode Divider()
    {
        var line = new PlainFill(Color.White.WithAlpha(0.35f)).Framed(10, 5);
        return Frame(1080, dividerHeight, line.Filling(60, 22, 60, 21),
            Row(4, Picture("Ui/icon_star", 44), Picture("Ui/icon_star", 54), Picture("Ui/icon_star", 44)).At(Align.Center));
    }

    /// <summary>A board below each row; the player's own balls begin rows of their own.</summary>
    void PlaceShelves(List<int> types)
    {
        // Entries before the divider are the player's; without a divider all of them are.
        var mine = types.IndexOf(1) is >= 0 and var divider ? divider : types.Count;
        var rowsOfMine = RowsFor(mine);
        // With 4 owned, the divider and 7 others there are 12 entries, so 2 rows and 3 rows.
        // Without a divider the count here is -1, which gives no row.
        var rows = rowsOfMine + RowsFor(types.Count - mine - 1);
        for (var row = 0; row < Shelves.Length; row++)
        {
            Shelves[row].Node.Active = row < rows;
            // Rows after the divider move down by its height. In the same example row 2 starts at
            // 34 + 1000 + 48 = 1082, and its board lies 326 lower.
            var top = firstShelf + row * BallBagItem.Height + (row >= rowsOfMine ? dividerHeight : 0);
            Shelves[row].At(Align.Upper, 0, -top - BallBagItem.Board);
        }

        // Rounds up, as a row begun takes a whole board: 4 balls give 6 / 3 = 2.
        static int RowsFor(int balls) => Math.Max(balls + columns - 1, 0) / columns;
    }
}
