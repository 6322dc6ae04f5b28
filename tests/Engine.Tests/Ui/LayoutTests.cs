/*
 * Checks rows, columns, grids and fitting to content, with Words acting as a text whose size can
 * be worked out by hand. The tests build a tree under Screen, let a frame or Rebuild arrange it,
 * and compare areas measured from the parent's lower left corner. A change of letters is reported
 * to Layouts, and the next step has to carry it through the parents.
 */
using System.Numerics;
using static BrickVolley.Engine.Frames;

namespace BrickVolley.Tests;

public class LayoutTests : UiTest
{
    /// <summary>Like a text: ten wide a letter, twenty high a line, wrapped at the given width.</summary>
    sealed class Words : Component, ISized
    {
        int letters;

        public int Letters
        {
            get => letters;
            set
            {
                letters = value;
                // Reports that the preferred size has changed; the tests expect the new
                // arrangement after one step.
                if (IsActive)
                    Layouts.Changed(Node);
            }
        }

        /// <summary>
        /// For example, 25 letters need 250, so at width 100 they take three lines and the size is
        /// 100 by 60.
        /// </summary>
        public Vector2 PreferredSize(float width) =>
            letters * 10 <= width ? new(letters * 10, 20) : new(width, 20 * MathF.Ceiling(letters * 10 / width));
    }

    /// <summary>
    /// Subtracting the parent's lower corner makes the numbers independent of where its origin
    /// lies.
    /// </summary>
    static Rect AreaIn(RectNode parent, Node child) => ((RectNode)child).BoundsIn(parent) is var area
        ? new(area.Min - parent.Area.Min, area.Max - parent.Area.Min) : default;

    static void Same(Rect expected, Rect actual)
    {
        Assert.True(Vector2.Distance(expected.Min, actual.Min) + Vector2.Distance(expected.Max, actual.Max) < 0.1f,
            $"{expected} expected, not {actual}");
    }

    [Fact]
    public void ARowFollowsItsContent()
    {
        var words = new Words { Letters = 5 };
        Node icon = Frame(30, 60), text = new RectNode("Text", words, new FitContent()), back = Frame(1, 1);
        // Being left out, back adds neither its width nor a gap to the row.
        back.Add(new LayoutItem { IsLeftOut = true });
        var row = Row(10, back, icon, text);
        row.Need<RowLayout>().Padding = new Border(5, 6, 7, 8);
        Screen.Add(row);
        Host.Step();
        // The width is padding 5, icon 30, gap 10, five letters 50 and padding 7. The height is
        // the icon's, with 6 above and 8 below.
        Assert.Equal(new Vector2(5 + 30 + 10 + 50 + 7, 6 + 60 + 8), row.Size);
        Same(new(5, 8, 30, 60), AreaIn(row, icon));
        // The text is centred beside the icon: 8 plus half of the 40 by which the icon is taller.
        Same(new(45, 28, 50, 20), AreaIn(row, text));
        words.Letters = 8;
        Host.Step();
        Assert.Equal(132, row.Width);
        icon.Active = false;
        Host.Step();
        // The gap goes with the inactive icon, leaving 5 + 80 + 7.
        Assert.Equal(92, row.Width);
        Same(new(5, 8, 80, 20), AreaIn(row, text));
        text.Destroy();
        Host.Step(2);
        Assert.Equal(12, row.Width);
    }

    [Fact]
    public void AColumnWrapsTextsAndSharesWhatIsLeft()
    {
        var text = new RectNode("Text", new Words { Letters = 25 }, new FitContent { Width = false });
        Node small = Frame(50, 10), large = Frame(50, 10);
        small.Add(new LayoutItem { Grow = 1 });
        large.Add(new LayoutItem { Grow = 3 });
        var column = new RectNode("Column", 100, 220, new ColumnLayout { Stretches = true, Spacing = 10 }).With(text, small, large);
        Screen.Add(column);
        column.Rebuild();
        // The text's 60, two frames of 10 and two gaps of 10 use 100 of 220. The remaining 120 are
        // shared 1 to 3, so the frames become 40 and 100 high.
        Same(new(0, 160, 100, 60), AreaIn(column, text));
        Same(new(0, 110, 100, 40), AreaIn(column, small));
        Same(new(0, 0, 100, 100), AreaIn(column, large));
    }

    [Theory]
    [InlineData(Align.UpperLeft, 0, 160)]
    [InlineData(Align.Center, 25, 105)]
    [InlineData(Align.LowerRight, 50, 50)]
    public void AGridBreaksItsRowsWhereTheWidthEnds(Align align, float x, float y)
    {
        var grid = new RectNode("Grid", 200, 200,
            new GridLayout { CellSize = new(40, 40), Spacing = new(15, 10), Align = align })
            .With(Frame(1, 1), Frame(1, 1), Frame(1, 1), Frame(1, 1));
        Screen.Add(grid);
        Host.Step();
        // Three cells and two gaps take 150, and a fourth would need 205, so it starts a second
        // row. Centred, the block of 150 by 90 begins at x 25, and its top row stands at 55 + 50 =
        // 105.
        Same(new(x, y, 40, 40), AreaIn(grid, grid[0]));
        Same(new(x + 110, y, 40, 40), AreaIn(grid, grid[2]));
        Same(new(x, y - 50, 40, 40), AreaIn(grid, grid[3]));
    }

    [Fact]
    public void AChangedTextMovesWhatStandsAroundItInTheSameFrame()
    {
        var words = new Words { Letters = 1 };
        var bubble = Column(0, Row(0, new RectNode("Text", words, new FitContent())), Frame(20, 20));
        var beside = Frame(20, 20);
        Screen.Add(Row(0, bubble, beside));
        Host.Step();
        var before = beside.Position.X;
        words.Letters = 11;
        Host.Step();
        // The bubble grows from 20, the width of its frame, to 110. The outer row widens by 90
        // around its centre, so its right end moves by 45 units of 0.01.
        Assert.Equal(0.01f * 45, beside.Position.X - before, 1e-4f);
    }

    [Fact]
    public void AFrameAtRestAllocatesNothing()
    {
        for (var i = 0; i < 20; i++)
            Screen.Add(Row(5, AddButton(Screen, "b", new(0, 0, 10, 10)), Frame(10, 10)));
        // Lets the layouts settle before measuring; after that, ten frames without a change may
        // not allocate a byte on this thread.
        Host.Step(5);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Host.Step(10);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
