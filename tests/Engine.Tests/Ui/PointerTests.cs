/*
 * Drives a simulated pointer over boxes placed on Screen and checks which elements hear of it, and
 * in what order. A button from AddButton adds its name to Heard, and the nested components Hole,
 * Warm, Source and Slot write to that same list, so one string shows how callbacks of different
 * kinds follow each other. Told() joins the list and empties it, so an assertion covers just what
 * happened since the last Told() or Clear().
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class PointerTests : UiTest
{
    /// <summary>
    /// Spans x 100 to 300 and y 100 to 200, so (200, 150) is its middle and (600, 600) lies well
    /// clear of it.
    /// </summary>
    static readonly Rect area = new(100, 100, 200, 100);
    static readonly Vector2 inside = new(200, 150), outside = new(600, 600);

    [Fact]
    public void AClickIsAPressAndAReleaseOnTheSameElement()
    {
        AddButton(Screen, "a", area);
        Host.Click(inside);
        Assert.Equal("a", Told());
        // Two halves of a click: pressed on the button but released elsewhere, then the other way
        // round. Neither may count.
        Host.Press(inside);
        Host.Move(outside);
        Host.Release();
        Host.Press(outside);
        Host.Move(inside);
        Host.Release();
        Assert.Equal("", Told());
        // Just within the lower left corner, and held for 30 steps: neither the edge nor the
        // waiting spoils a click.
        Host.Press(new(101, 101));
        Host.Step(30);
        Host.Release();
        Assert.Equal("a", Told());
    }

    [Theory]
    [InlineData("above in the tree", "b")]
    [InlineData("canvas order", "a")]
    [InlineData("sorting layer", "a")]
    [InlineData("own canvas inside", "a")]
    [InlineData("lets through", "a")]
    [InlineData("faded group lets through", "a")]
    [InlineData("asleep", "a")]
    [InlineData("culled", "b")]
    [InlineData("scaled to nothing", "a")]
    public void TheUppermostElementGetsTheClick(string what, string expected)
    {
        SortingLayers.Define("default", "front");
        var a = AddButton(Screen, "a", area);
        var other = new RectNode("Other", new Canvas());
        World.Scene.Add(other);
        // Both buttons cover the same area. With nothing else changed b wins, as its canvas joined
        // the scene after Screen; the cases below each change one thing that may turn this round.
        var b = AddButton(other, "b", area);
        switch (what)
        {
            case "canvas order": Screen.Need<Canvas>().Order = 1; break;
            // The layer counts before the order: a wins by "front" although the other canvas has
            // the higher Order of 5.
            case "sorting layer":
                Screen.Need<Canvas>().SortingLayer = "front";
                other.Need<Canvas>().Order = 5;
                break;
            case "own canvas inside": a.Node.Add(new Canvas { Order = 1 }); break;
            case "lets through": b.Get<Graphic>()!.TakesPointer = false; break;
            // The Fader sits on the canvas above b in the tree, so this shows that it works on
            // what is below it.
            case "faded group lets through": other.Add(new Fader { TakesPointer = false }); break;
            case "asleep": b.Node.Active = false; break;
            // Unlike a sleeping or zero-sized element, a culled one still takes the click.
            case "culled": b.Get<Graphic>()!.IsCulled = true; break;
            case "scaled to nothing": b.Node.Zoom = 0; break;
        }
        Host.Click(inside);
        Assert.Equal(expected, Told());
        // The layers are static and outlive this test, so the plain set is put back for the
        // others.
        SortingLayers.Define("default");
    }

    [Fact]
    public void NothingOutsideAClipTakesThePointer()
    {
        // The clip ends at x = 150 and leaves just the strip from 100 to 150 of the button: (200,
        // 150) misses it, (120, 150) hits it.
        var clip = Box(Screen, "Clip", new(0, 0, 150, 500), new Clip());
        AddButton(clip, "a", area);
        Host.Click(inside);
        Assert.False(Input.IsOverUi);
        Host.Click(new(120, 150));
        Assert.True(Input.IsOverUi);
        Assert.Equal("a", Told());
    }

    [Fact]
    public void SwitchedOffButtonsAndClosedGroupsIgnoreClicks()
    {
        var button = AddButton(Screen, "a", area);
        // Each of the three locks is opened again before the next is closed, so each click meets
        // exactly one: the button's own, the group's, and Enabled.
        button.IsInteractable = false;
        Host.Click(inside);
        button.IsInteractable = true;
        Screen.Add(new Fader { IsInteractable = false });
        Host.Click(inside);
        Screen.Need<Fader>().IsInteractable = true;
        button.Enabled = false;
        Host.Click(inside);
        Assert.Equal("", Told());
        button.Enabled = true;
        Host.Click(inside);
        Assert.Equal("a", Told());
    }

    /// <summary>
    /// Covers the whole screen but refuses points within Open, so the pointer falls through to what
    /// lies below. Each question is noted, with "let go" if it came in the frame of the release.
    /// </summary>
    sealed class Hole(List<string> heard, string name) : TouchArea, IPointerFilter
    {
        public Rect Open;

        public bool Takes(Vector2 screenPoint, Camera? camera)
        {
            heard.Add(name + (Input.WasReleased ? " let go" : ""));
            return !Open.Contains(screenPoint);
        }
    }

    [Fact]
    public void EachFilterIsAskedOnceAFrameBeforeTheClickIsTold()
    {
        AddButton(Screen, "button", area);
        var lower = Box(Screen, "Lower", new(0, 0, 1080, 1920), new Hole(Heard, "lower") { Open = area });
        Box(Screen, "Upper", new(0, 0, 1080, 1920), new Hole(Heard, "upper") { Open = area });
        Host.Move(inside);
        // Reading this must not ask the filters again: the list still holds one question for each,
        // the uppermost first.
        _ = Input.IsOverUi;
        Assert.Equal("upper, lower", Told());
        // A resting pointer is asked about anew in the next frame.
        Host.Step();
        Assert.Equal("upper, lower", Told());
        Host.Press(inside);
        // Drops the questions asked during the press, so that those of the release stand alone.
        Heard.Clear();
        Host.Release();
        Assert.Equal("upper let go, lower let go, button", Told());
        // This point is not in Open, so the upper area keeps the pointer for itself.
        Host.Click(outside);
        Assert.DoesNotContain("button", Told());
        lower.Active = false;
        Host.Step();
        Assert.Equal("upper", Told());
    }

    sealed class Warm(List<string> heard) : Component, IHoverTarget
    {
        public void OnPointerEnter(Pointer pointer) => heard.Add("into " + Node.Name);
        public void OnPointerLeave(Pointer pointer) => heard.Add("out of " + Node.Name);
    }

    [Fact]
    public void EnteringAndLeavingIsToldOnTheWayBetweenTwoElements()
    {
        var group = Box(Screen, "group", new(0, 0, 500, 500), new Warm(Heard), new TouchArea());
        Box(group, "a", new(0, 0, 100, 100), new Warm(Heard), new TouchArea());
        Box(group, "b", new(100, 0, 100, 100), new Warm(Heard), new TouchArea());
        Host.Move(new(50, 50));
        Assert.Equal("into a, into group", Told());
        // Both boxes are children of the group, so on the way from a to b the pointer never leaves
        // the group, and the group hears nothing.
        Host.Move(new(150, 50));
        Assert.Equal("out of a, into b", Told());
        // (400, 400) is still in the group but in neither child, so b is left here and the group
        // only with the next move.
        Host.Move(new(400, 400));
        Host.Move(outside);
        Assert.Equal("out of b, out of group", Told());
    }

    sealed class Source(List<string> heard) : Component, IDragTarget
    {
        public void OnDragStart(Pointer pointer) => heard.Add("start");
        /// <summary>
        /// Keeps the node under the pointer for as long as the drag lasts.
        /// </summary>
        public void OnDrag(Pointer pointer) => Node.Position = Node.ToWorld(pointer.In(Node));
        public void OnDragEnd(Pointer pointer) => heard.Add("end");
    }

    sealed class Slot(List<string> heard) : Component, IDropTarget
    {
        public void OnDrop(Pointer pointer) => heard.Add("drop of " + pointer.Dragged?.Name);
    }

    [Fact]
    public void ADropIsToldBeforeTheEndOfTheDrag()
    {
        Box(Screen, "Slot", new(500, 500, 200, 200), new TouchArea(), new Slot(Heard));
        var unit = AddButton(Screen, "unit", area);
        unit.Node.Add(new Source(Heard));
        unit.Node.Add(new Fader());
        Host.Press(inside);
        Host.Move(new(250, 150));
        // The unit travels with the pointer and lies above the slot, so it must let the pointer
        // through before the move that brings it there.
        unit.Get<Fader>()!.TakesPointer = false;
        Host.Move(outside);
        Host.Release();
        Assert.Equal("start, drop of unit, end", Told());
    }

    [Fact]
    public void AHandlerMayEndOrReuseItsOwnScreen()
    {
        var a = AddButton(Screen, "a", area);
        a.Clicked += () => Screen.DestroyNow();
        var second = new RectNode("Second", new Canvas());
        World.Scene.Add(second);
        // Puts the second canvas behind Screen, so the first click reaches a; b gets its turn once
        // a has destroyed its own screen.
        second.MoveToBack();
        var b = AddButton(second, "b", area);
        b.Clicked += () =>
        {
            // b goes to sleep and changes its parent while its own click is being told, so the
            // third click finds nothing.
            b.Node.Active = false;
            b.Node.Parent = World.Scene;
        };
        Host.Click(inside);
        Host.Click(inside);
        Host.Click(inside);
        Assert.Equal("a, b", Told());
        Assert.Empty(Errors);
    }

    [Fact]
    public void ARowThatWentThroughAPoolGetsNoHalfOfAClick()
    {
        var row = AddButton(Screen, "row", area).Node;
        Host.Press(inside);
        // Switching the row off forgets the press, so the release after waking it completes no
        // click.
        row.Active = false;
        row.Active = true;
        Host.Release();
        Assert.Equal("", Told());
    }

    [Fact]
    public void AFailingHandlerIsLoggedAndTheNextClickWorks()
    {
        var button = AddButton(Screen, "a", area);
        // Assigning replaces the handler from AddButton, so "a" is not heard. The exception must
        // end up in Errors, with the path of the node.
        button.Clicked = () => throw new FormatException("no number");
        Host.Click(inside);
        Assert.Contains("\"Scene/Screen/a\": FormatException: no number", Assert.Single(Errors));
        button.Clicked = () => Heard.Add("again");
        Host.Click(inside);
        Assert.Equal("again", Told());
    }
}
