/*
 * Tests two scrolling lists: VerticalScrollRect, which gives items only to the rows in view, and
 * FlexibleScrollView, which lays out cells of several kinds in rows. OpenRows and OpenCells build
 * a small template, and Open puts a copy of it on the screen. The tests then fill the copy, move
 * its content or drag on it, step the host and compare positions and visible indices. Content
 * moves up with a growing Y, while rows lie at negative Y below its top.
 */
using System.Numerics;
using static BrickVolley.Engine.Frames;

namespace BrickVolley.Tests;

/// <summary>Both lists on a canvas of 1080 × 1920, as screens build them: as copies of a template.</summary>
public class ListTests : GameTest
{
    readonly RectNode screen = new("Screen", new Canvas());
    readonly List<string> clicked = [];

    public ListTests() => World.Scene.Add(screen);

    /// <summary>
    /// Returns the component of the copy, not the one passed in. Callers have to go on with the
    /// result, since the argument stays outside the scene.
    /// </summary>
    T Open<T>(T list) where T : Component
    {
        var copy = list.Node.CopyDetached();
        screen.Add(copy);
        ((RectNode)copy).At(Align.Center);
        return copy.Need<T>();
    }

    sealed class Row : VerticalScrollRectItem
    {
        /// <summary>
        /// Static, because the list makes the rows itself and a test has no hold on them. Made
        /// rises for a new row and Filled for each refresh, so reuse shows as Filled rising alone.
        /// OpenRows sets both to zero.
        /// </summary>
        public static int Made, Filled;

        public string Text = "";

        protected override void OnInit() => Made++;

        protected override void OnRefresh(int index, object? data)
        {
            Filled++;
            Text = $"{index} {data}";
        }
    }

    /// <summary>
    /// The reduced height leaves a view of the given size out of the 1920 of the canvas. The small
    /// row states a height of 100, which counts instead of its frame of 80. The large one states
    /// none and takes the 200 of its frame. The third kind has no template at all, for the error
    /// case.
    /// </summary>
    VerticalScrollRect OpenRows(float view = 300)
    {
        Row.Made = Row.Filled = 0;
        var small = new Row { height = 100 }.Framed(400, 80);
        var large = new Row().Framed(400, 200);
        var list = Open(Scrolling(new VerticalScrollRect
        {
            needReduceHeight = 1920 - view,
            m_pairList = [new("small", small), new("large", large), new("empty", null)],
        }, 400, view, small, large));
        list.Init(1);
        return list;
    }

    static string Shown(VerticalScrollRect list) => string.Join(",", list.Content!.GetAllBelow<Row>()
        .OrderBy(row => row.m_data!.Index).Select(row => row.m_data!.Index));

    [Fact]
    public void RowsOfAllKindsLieBelowEachOther()
    {
        var list = OpenRows();
        foreach (var name in new[] { "small", "unknown", "large", "empty", "small" })
            list.AppendItem(name, name);
        // The unknown kind and the one without a template each log an error and add no row. Three
        // rows remain, 100 + 200 + 100 = 400 high, with their tops at 0, -100 and -300.
        Assert.Equal(["name<unknown> can not be find!", "搞锤子！你预制都不挂的？empty"], Errors);
        list.Refresh(VerticalScrollRect.RefreshMode.Max);
        Assert.Equal([0f, -100, -300], list.m_data.m_list.Select(row => row.AnchorPositionY));
        Assert.Equal((400, 400), (list.ContentHeight, list.Content!.Height));
        Assert.Equal(["0 small", "1 large", "2 small"], list.m_data.m_list.Select(row => ((Row)row.Item!).Text));
        Assert.Equal(-100, list.m_data.m_list[1].Item!.RectNode.BoundsIn(list.Content!).Max.Y, 0.01f);

        // Rows from elsewhere take the place of its own, half size.
        var other = OpenRows();
        other.Init(0.5f);
        other.AppendItem("large", "old");
        other.AppendItem("large", "old");
        var rows = new VerticalScrollRectTotalData();
        // These heights are already halved to suit the zoom of 0.5: 50 for the small row of 100
        // and 100 for the large one of 200.
        rows.m_list.AddRange([new("small", 50, ""), new("large", 100, ""), new("small", 50, "")]);
        other.SetData(rows);
        Assert.Equal("0,1,2", Shown(other));
        Assert.Equal(0.5f, other.m_data.m_list[0].Item!.Node.Zoom);
        Assert.Equal(0, other.m_data.m_list[0].AnchorPositionY);
    }

    [Fact]
    public void OnlyRowsInViewHaveItems()
    {
        var list = OpenRows();
        for (var i = 0; i < 5000; i++)
            list.AppendItem("small", "");
        list.Refresh(VerticalScrollRect.RefreshMode.Max);
        // A row that only touches the edge of the view counts as visible. At 250 the view spans
        // 250 to 550 and shows rows 2 to 5; at 200 it spans 200 to 500, so row 1, which ends at
        // 200, and row 5, which starts at 500, are both in.
        foreach (var (y, shown) in new[] { (250, "2,3,4,5"), (200, "1,2,3,4,5"), (400_050, "4000,4001,4002,4003"), (0, "0,1,2,3"), (499_700, "4996,4997,4998,4999") })
        {
            list.Content!.AnchoredPosition = new(0, y);
            Host.Step();
            Assert.Equal(shown, Shown(list));
        }
        // At most five rows are visible at once, so 5000 entries need no more than five or six row
        // objects.
        Assert.InRange(Row.Made, 5, 6);
        var filled = Row.Filled;
        list.Content!.AnchoredPosition = new(0, 499_600);
        Host.Step();
        // Moving up by one row brings in 4995 alone, so one row is filled and the other four keep
        // their content. The full refresh then fills all five again, which makes six.
        Assert.Equal(filled + 1, Row.Filled);
        list.Refresh(VerticalScrollRect.RefreshMode.Max);
        Assert.Equal(filled + 6, Row.Filled);

        list.ClearAll();
        Assert.Equal("", Shown(list));
        list.AppendItem("small", "");
        list.Refresh(VerticalScrollRect.RefreshMode.Max);
        Host.Run(2);
        // The content stood at 499,600 before the clearing; with a single row there is nothing to
        // scroll, so it has to be back at 0.
        Assert.Equal((0, "0"), (list.Content!.AnchoredPosition.Y, Shown(list)));
        Assert.Empty(Errors);
    }

    [Fact]
    public void CodeScrollsToARowAndThePlayersHandStopsIt()
    {
        var list = OpenRows();
        for (var i = 0; i < 10; i++)
            list.AppendItem("small", "");
        list.Refresh(VerticalScrollRect.RefreshMode.Max);
        // The view is 300 high, so its middle is 150 below the offset. Value 4.5 brings the middle
        // of row 4 there: 450 - 150 = 300. Index 4 aims at 425, a little below the row's top,
        // which gives 275. Row 9 is held at the end of the content: 1000 - 300 = 700.
        Assert.Equal(new Vector2(0, 275), list.CalcContentAnchorPosByIndex(4));
        Assert.Equal(new Vector2(0, 300), list.CalcContentAnchorPosByValue(4.5f));
        Assert.Equal(new Vector2(0, 700), list.CalcContentAnchorPosByIndex(9));
        list.ScrollToValueImmediately(4.5f);
        Assert.Equal("2,3,4,5,6", Shown(list));
        // Ten rows have the indices 0 to 9, so both calls are ignored and the content stays at
        // 300.
        list.ScrollToIndex(10, 1);
        list.ScrollToIndex(-1, 1);
        Host.Run(1);
        Assert.Equal(300, list.Content!.AnchoredPosition.Y);

        list.ScrollToIndex(9, 1);
        Host.Run(0.5f);
        Assert.InRange(list.Content!.AnchoredPosition.Y, 400, 690);
        // With the player's hand switched off, the drag doesn't stop the scroll, which still
        // arrives at 700. Switched on again, the next drag ends the scroll to row 0.
        list.m_switchPlayerOperate = false;
        Host.Drag(new(540, 1000), new(540, 900));
        Host.Run(1);
        Assert.Equal(700, list.Content!.AnchoredPosition.Y);
        list.m_switchPlayerOperate = true;
        list.ScrollToIndex(0, 1);
        Host.Drag(new(540, 900), new(540, 930));
        // Ends what movement the drag itself may have left, so a change in the next second could
        // only come from the scroll by code.
        list.StopMovement();
        var held = list.Content!.AnchoredPosition.Y;
        Host.Run(1);
        Assert.Equal(held, list.Content!.AnchoredPosition.Y);
    }

    /// <summary>
    /// With the spacing of 10, a cell takes 200 across, and 100 down for kind 0 or 200 for kind 1.
    /// The offset of 20 lies above the first row. The numbers passed to ShowList are indices into
    /// these kinds.
    /// </summary>
    FlexibleScrollView OpenCells(int acrossOfFirst = 2, bool clear = false)
    {
        FiexibleData Kind(float height, int across)
        {
            var cell = new RectNode("Cell", 190, height, new Label(), new TouchArea(), new Button());
            return new() { width = 190, height = height, RowOrColumn = across, SpacingVerticl = 10, SpacingHorizontal = 10, Cell = cell };
        }
        var kinds = new[] { Kind(90, acrossOfFirst), Kind(190, 1) };
        var area = Scrolling(new ScrollArea(), 400, 1000, kinds[0].Cell, kinds[1].Cell);
        var list = Open(area.Node.Add(new FlexibleScrollView { ItemLayoutDatas = kinds, m_IsClearList = clear, Offset = 20 }));
        list.Init((cell, index) =>
        {
            cell.Need<Label>().Text = $"{index}";
            cell.Need<Button>().Clicked = () => clicked.Add(cell.Name);
        });
        return list;
    }

    /// <summary>
    /// Cells are named by their index. Sorting by that name makes the asserts independent of the
    /// order in which the children were added or reused.
    /// </summary>
    static IEnumerable<RectNode> Cells(FlexibleScrollView list) =>
        list.Content.Children.Cast<RectNode>().OrderBy(cell => int.Parse(cell.Name));

    /// <summary>
    /// With two across, the third cell stands alone at -120, and the first large one starts a new
    /// row at -220 although the place beside it is free. The length is 20 + 2 × 100 + 2 × 200 =
    /// 620. With 0 across, the three small cells share one row, even past the view's width of 400.
    /// </summary>
    [Theory]
    [InlineData(2, "0 -20, 200 -20, 0 -120, 0 -220, 0 -420", 620)]
    [InlineData(1, "0 -20, 0 -120, 0 -220, 0 -320, 0 -520", 720)]
    [InlineData(0, "0 -20, 200 -20, 400 -20, 0 -120, 0 -320", 520)]
    public void AChangeOfKindStartsANewRow(int across, string places, float length)
    {
        var list = OpenCells(across);
        list.ShowList([0, 0, 0, 1, 1]);
        Assert.Equal(places, string.Join(", ", Cells(list).Select(cell => $"{cell.AnchoredPosition.X} {cell.AnchoredPosition.Y}")));
        Assert.Equal(["0", "1", "2", "3", "4"], Cells(list).Select(cell => cell.Need<Label>().Text));
        Assert.Equal(190, Cells(list).Last().Width);
        // Content shorter than the view is stretched to the view's 1000. Only with the ten large
        // cells below, 2000 more, does the computed length show.
        Assert.Equal(1000, list.Content.Height);
        list.ShowList([0, 0, 0, 1, 1, .. Enumerable.Repeat(1, 10)]);
        Assert.Equal(length + 2000, list.Content.Height);
        list.ShowList([]);
        Assert.Empty(list.Content.Children);
        Assert.Equal(0, list.ContentMaxY);
    }

    [Fact]
    public void ALongListGlidesItsLastPart()
    {
        var list = OpenCells(1);
        list.ShowList(new int[1000]);
        var content = list.Content;
        list.ToIndex(600, 0.5f);
        // Cell 600 starts at 20 + 600 × 100 = 60020, and 500 less brings it to the middle of the
        // view. A far target is approached by a jump to 2000 before it, and only that rest glides.
        Assert.Equal(60020 - 500 - 2000, content.AnchoredPosition.Y, 1f);
        Host.Run(0.6f);
        Assert.Equal(60020 - 500, content.AnchoredPosition.Y, 0.1f);
        Assert.Contains(Cells(list), cell => cell.Name == "600");
        Assert.InRange(content.ChildCount, 10, 13);
        // The same number of entries keeps the place; the list of 999 further down starts at the
        // top again.
        list.ShowList(new int[1000]);
        Assert.Equal(60020 - 500, content.AnchoredPosition.Y, 0.1f);
        list.ToIndex(999, 0);
        Assert.Equal(list.ContentMaxY, content.AnchoredPosition.Y);
        list.ToTop();
        Assert.Equal("0", Cells(list).First().Need<Label>().Text);
        list.ToIndex(500, 0);
        list.ShowList(new int[999]);
        Assert.Equal(0, content.AnchoredPosition.Y);
    }

    [Fact]
    public void CellsOfOtherKindsAreMadeAnewWhenAskedFor()
    {
        var list = OpenCells(1, clear: true);
        list.ShowList([0, 1, 0]);
        // The kinds swap at each index, so a cell kept from the first list would show the wrong
        // height.
        list.ShowList([1, 0, 1]);
        Assert.Equal([190f, 90, 190], Cells(list).Select(cell => cell.Height));
    }

    [Fact]
    public void ADragOnAButtonScrollsWithoutAClick()
    {
        var list = OpenCells(1);
        list.ShowList(new int[100]);
        var tips = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_DragScroll, _ => tips++);
        // The list spans 460 to 1460 on the canvas, counted from below, so this point is 160 under
        // its top and hits cell 1, which covers 120 to 210. The drag starts on the same button and
        // must add no second click.
        var at = new Vector2(400, 1300);
        Host.Click(at);
        Assert.Equal(["1"], clicked);
        Host.Drag(at, at + new Vector2(0, 300), 20);
        Assert.Equal((1, 1), (clicked.Count, tips));
        Assert.InRange(list.Content.AnchoredPosition.Y, 250, 400);
    }
}
