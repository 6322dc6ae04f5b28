/*
 * Scrolls a list by drag, flick, wheel and direct placement, and reads the result from the
 * anchored position of its content. The constructor builds the same list for each test: a view
 * 1000 high over content 3000 high, so Y runs from 0 at the top to 2000 at the end. Several tests
 * step frame by frame to check the whole movement and not only where it stops. AddList also builds
 * the sideways strip within the page, and the last test puts a GridList on the same list.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class ScrollAreaTests : UiTest
{
    readonly ScrollArea list;
    readonly RectNode content;

    public ScrollAreaTests() => (list, content) = AddList(Screen, new(100, 100, 400, 1000), 3000);

    static (ScrollArea, RectNode) AddList(Node under, Rect area, float length, bool horizontal = false)
    {
        var list = new ScrollArea { Horizontal = horizontal, Vertical = !horizontal };
        var view = Box(under, "List", area, list, new Clip(), new TouchArea());
        // Pivot and anchors are in the upper left corner, so a position of zero shows the start. Y
        // then grows on the way down a list, while X falls below zero on the way along a strip.
        var content = new RectNode("Content") { Pivot = new(0, 1) };
        view.Add(content);
        content.Anchor(new(0, 1), new(0, 1));
        content.Size = horizontal ? new(length, area.Height) : new(area.Width, length);
        content.AnchoredPosition = default;
        list.Content = content;
        return (list, content);
    }

    float Y => content.AnchoredPosition.Y;

    [Fact]
    public void ADragOverAButtonScrollsAndDoesNotClick()
    {
        // The view's top is at 1100, so content 3000 high reaches down to -1900, and this row lies
        // from 600 to 800 on the screen, around the pointer at 700.
        AddButton(content, "row", new(0, 2500, 400, 200));
        Host.Drag(new(200, 700), new(200, 900));
        Assert.Equal("", Told());
        Assert.InRange(Y, 160, 400);
        // Stops the glide and returns to the top (1 is the start, 0 the end), or the row would not
        // be under the next click.
        list.StopMovement();
        list.VerticalPosition = 1;
        Host.Click(new(200, 700));
        Assert.Equal("row", Told());
        Host.Press(new(200, 700));
        // A slip of 5 by 6 is too small to become a drag, so the click still counts.
        Host.Move(new(205, 706));
        Host.Release();
        Assert.Equal("row", Told());
    }

    [Fact]
    public void AFlickGlidesEverSlowerAndStaysInside()
    {
        Host.Drag(new(200, 300), new(200, 600), 6);
        var before = Y;
        var steps = new List<float>();
        // Ends only once the velocity is exactly zero, so the glide has to come to a real stop.
        while (list.Velocity != default)
        {
            Host.Step();
            steps.Add(Y - before);
            before = Y;
        }
        Assert.True(steps.Count > 60);
        Assert.InRange(Y, 900, 1999);
        // No step goes back, and none is longer than the one before, apart from rounding.
        for (var i = 1; i < steps.Count; i++)
            Assert.InRange(steps[i], 0, steps[i - 1] + 0.01f);
    }

    [Fact]
    public void BeyondTheEdgeItResistsAndComesBackWithoutSwinging()
    {
        // Pulls the list 500 down from its top in steps of 20. It follows only 150 to 300 of that
        // and stays there while held.
        Host.Press(new(200, 900));
        for (var y = 880; y >= 400; y -= 20)
            Host.Move(new(200, y));
        Host.Step(20);
        Assert.InRange(Y, -300, -150);
        var held = Y;
        Host.Release();
        Host.Step(3);
        // Catches the list on its way back. The drag must go on from where it was caught: a jump
        // to another offset would leave the range of 10.
        Host.Press(new(200, 700));
        var caught = Y;
        Host.Move(new(200, 680));
        Host.Move(new(200, 675));
        Assert.InRange(Y, caught - 10, caught + 10);
        held = Y;
        Host.Release();
        for (var frame = 0; frame < 60; frame++)
        {
            Host.Step();
            // Y may only rise towards 0 and not pass it, which rules out swinging.
            Assert.InRange(Y, held - 0.01f, 0.01f);
            held = Y;
        }
        Assert.Equal(0, Y, 0.01f);
        Assert.Equal(Vector2.Zero, list.Velocity);
    }

    [Fact]
    public void AHardFlickBouncesOffTheEnd()
    {
        // Gives Y = 1800, 200 before the end, so the flick runs past 2000. It must overshoot by at
        // least 20 and then settle on 2000.
        list.VerticalPosition = 0.1f;
        Host.Drag(new(200, 300), new(200, 1000), 5);
        var furthest = 0f;
        for (var frame = 0; frame < 120; frame++)
        {
            Host.Step();
            furthest = Math.Max(furthest, Y);
        }
        Assert.InRange(furthest, 2020, 2500);
        Assert.Equal(2000, Y, 0.001f);
    }

    [Fact]
    public void ATouchThatStopsAListClicksNothing()
    {
        // Fifteen rows of 200 fill all 3000, so wherever the list stops there is a row under the
        // pointer; silence then means that the click was swallowed, not that it missed.
        for (var row = 0; row < 15; row++)
            AddButton(content, "row", new(0, row * 200, 400, 200));
        Host.Drag(new(200, 300), new(200, 700), 6);
        Host.Click(new(200, 500));
        Assert.Equal("", Told());
        Assert.Equal(Vector2.Zero, list.Velocity);
        Host.Click(new(200, 500));
        Assert.Equal("row", Told());
    }

    [Fact]
    public void TheWheelScrollsSmoothlyAndStopsAtTheEdge()
    {
        Host.Move(new(200, 500));
        Input.FeedWheel(-1);
        Host.Step();
        // The first frame covers just part of the step; the rest follows over the next frames.
        Assert.InRange(Y, 10, 100);
        Host.Step(40);
        Assert.Equal(list.WheelStep, Y, 0.01f);
        // Far more than the way back to the top, yet Y must not pass 0 even for one frame.
        Input.FeedWheel(50);
        for (var frame = 0; frame < 60; frame++)
        {
            Host.Step();
            Assert.InRange(Y, 0, list.WheelStep);
        }
        Assert.Equal(0, Y);
    }

    [Fact]
    public void ListenersHearOfEveryMoveOnceWhoeverMadeIt()
    {
        Host.Step();
        var heard = new List<float>();
        // Set after a first frame, so that nothing told in that frame is counted.
        list.Scrolled = position => heard.Add(position.Y);
        Host.Step(3);
        Assert.Empty(heard);
        // Moved past the ScrollArea, straight on the content: 1000 of 2000 is told as 0.5, and
        // once, although three frames pass.
        content.AnchoredPosition = new(0, 1000);
        Host.Step(3);
        Assert.Equal([0.5f], heard);
        content.MoveAnchoredTo(new(0, 2000), 0.1f);
        Host.Step(20);
        // The 0.5 from before is still in the list, so the move itself is told 5 to 7 times.
        Assert.InRange(heard.Count, 6, 8);
        Assert.Equal(0, heard[^1]);
    }

    [Theory]
    [InlineData(-200, 10, true)]
    [InlineData(10, 200, false)]
    public void AnInnerStripLeavesTheOtherDirectionToThePage(float x, float y, bool movesStrip)
    {
        // Lies from 300 to 600 on the screen while the page is at its top, so the drag starts on
        // the strip in both cases.
        var (_, strip) = AddList(content, new(0, 2200, 400, 300), 2000, horizontal: true);
        Host.Drag(new(300, 500), new(300 + x, 500 + y));
        Assert.Equal(movesStrip, strip.AnchoredPosition.X < -100);
        Assert.Equal(!movesStrip, Y > 100);
        // Back at the top the strip is under the pointer again, and the wheel must pass through it
        // to the page.
        Host.Move(new(300, 500));
        list.VerticalPosition = 1;
        Input.FeedWheel(-1);
        Host.Step(30);
        Assert.Equal(list.WheelStep, Y, 0.01f);
    }

    [Fact]
    public void SwitchedOffItStaysWhereItIs()
    {
        list.Enabled = false;
        Host.Drag(new(200, 300), new(200, 700));
        Host.Step(10);
        Assert.Equal(0, Y);
    }

    [Fact]
    public void ALongListOnlyMakesTheCellsInView()
    {
        var cell = new RectNode("Cell", 190, 90);
        content.Add(cell);
        var fills = 0;
        var grid = new GridList
        {
            Cell = cell, Across = 2, Spacing = new(10, 10), Offset = 50,
            Fill = (node, index) =>
            {
                fills++;
                node.Tag = "entry " + index;
            },
        };
        list.Node.Add(grid);
        grid.Show(1001);
        // 1001 entries, two across, need 501 rows of 90 + 10, below an offset of 50.
        Assert.Equal(50 + 501 * 100, content.Height);
        Host.Step();
        var made = content.ChildCount;
        Assert.InRange(made, 20, 25);
        grid.ToIndex(600, 0.5f);
        // Entry 600 is in row 300, whose top is at 30050; less 500 it stands halfway down the
        // view. From far away the list first jumps to 2000 before that goal, and only the rest is
        // a glide.
        Assert.InRange(Y, 50 + 300 * 100 - 500 - 2001, 50 + 300 * 100 - 500 - 1999);
        Host.Run(0.6f);
        Assert.Equal(50 + 300 * 100 - 500, Y, 0.1f);
        var shown = (RectNode)grid.GetItemObjByIndex(601)!;
        Assert.Equal("entry 601", shown.Tag);
        // Entry 601 is in the second column, at x = 200. Adding the cell height of 90 turns the
        // lower left corner into the upper left one.
        Assert.Equal(new Vector2(200, 500), Vector2.Round(shown.BoundsIn(content.Parent!).Min + new Vector2(0, 90)));
        Assert.Null(grid.GetItemObjByIndex(0));
        Assert.Null(grid.GetItemObjByIndex(-1));
        // Cells that left the view are used again, so even this long way adds four nodes at most.
        Assert.InRange(content.ChildCount, made, made + 4);
        fills = 0;
        grid.Refresh();
        Assert.InRange(fills, 20, 24);
        grid.ToIndex(1000, 0);
        // The last row cannot stand halfway down, so the list stops at its end.
        Assert.Equal(content.Height - 1000, Y);
        // One row fewer: it stays there as far as it can.
        grid.Show(999);
        Assert.Equal(content.Height - 1000, Y);
        grid.ToIndex(600, 0);
        var middle = Y;
        // 998 entries make 499 rows, one fewer again, but from the middle of the list nothing has
        // to move.
        grid.Show(998);
        Assert.Equal(middle, Y);
        grid.Show(3);
        // Three entries fit in the view, so there is nothing left to scroll.
        Assert.Equal(0, Y);
        Assert.NotNull(grid.GetItemObjByIndex(2));
        Assert.Equal(3, content.Children.Count(node => node.Active));
    }
}
