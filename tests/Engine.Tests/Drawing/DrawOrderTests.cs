/*
 * Tests what a DrawList paints, in which order and how strongly. Instead of drawing, a Mark writes
 * its name into the Recorder, which takes the place of a real painter, along with its place in
 * pixels. Paint uses a new Recorder for each picture, so a test compares just the names of that
 * picture. The constructor defines the layers that the marks name and adds one camera for the
 * world and one for canvases.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public sealed class DrawOrderTests : WorldTest
{
    /// <summary>Writes its name with the strength it is drawn with.</summary>
    sealed class Mark(string name) : Drawable
    {
        protected override Rect? Bounds => Rect.Around(Node.Position, new Vector2(1));

        protected override void Draw(Painter painter, Color tint)
        {
            // Thrown before anything is recorded, so a broken mark leaves no name.
            if (name == "broken")
                throw new InvalidOperationException("torn");
            ((Recorder)painter).Marks.Add(tint.A == 1 ? name : $"{name} {tint.A}");
            ((Recorder)painter).Places[name] = Vector2.Transform(Node.Position, ((Recorder)painter).ToPixels);
        }
    }

    sealed class Recorder : Painter
    {
        internal readonly List<string> Marks = [];
        internal readonly Dictionary<string, Vector2> Places = [];
        /// <summary>
        /// Holds the view set by the latest Look, so a mark's place in pixels tells which camera it
        /// was drawn with.
        /// </summary>
        internal Matrix3x2 ToPixels;

        internal override void Look(in Matrix3x2 worldToPixels, Rect visible) => ToPixels = worldToPixels;

        public override void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0) { }

        public override void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> triangles, Color tint, float glow = 0) { }
    }

    readonly DrawList list = new();
    readonly Camera main = new(), screen = new() { IsForCanvases = true };

    public DrawOrderTests()
    {
        // The first list is drawn through the main camera and the second through that for
        // canvases, as the test with the star shows. Later layers cover earlier ones.
        SortingLayers.Define(["default", "brick"], ["pages", "boxes"]);
        World.Scene.Add(new Node("Cameras", main, screen));
    }

    Recorder Paint()
    {
        var recorder = new Recorder();
        list.Paint(recorder);
        return recorder;
    }

    static Node Place(Node node, float x = 0, float y = 0)
    {
        node.LocalPosition = new Vector2(x, y);
        return World.Scene.Add(node);
    }

    /// <summary>What takes its place may stand there in the same frame.</summary>
    [Fact]
    public void WhatIsDestroyedIsGoneFromTheNextPicture()
    {
        var group = Place(new Node("", new Mark("parent")));
        var child = group.Add(new Node("", new Mark("child")));
        // No step follows, so the node must be left out as soon as Destroy is called.
        child.Destroy();
        Assert.Equal(["parent"], Paint().Marks);
        group.Destroy();
        Assert.Empty(Paint().Marks);
    }

    [Fact]
    public void LayersThenOrderThenTheTreeDecide()
    {
        // The layer counts before the order: "popup" comes after "high" in spite of -5 against
        // 10000. Within "brick", the order counts before the tree, so the child "low" comes before
        // its parent's marks.
        Place(new Node("", new Mark("popup") { SortingLayer = "boxes", Order = -5 }));
        Place(new Node("", new Mark("high") { SortingLayer = "brick", Order = 10000 }));
        Place(new Node("", new Mark("first") { SortingLayer = "brick" }, new Mark("second") { SortingLayer = "brick" }))
            .Add(new Node("", new Mark("low") { SortingLayer = "brick", Order = -1 }));
        Place(new Node("", new Mark("back")));
        // What lies on the canvas takes its layer, and there the tree decides: "on page" follows
        // "page" although that has order 7. "above all" names a layer of its own and leaves the
        // page for it.
        var canvas = new RectNode("", new Canvas { SortingLayer = "pages", Camera = screen }, new Mark("page") { Order = 7 });
        canvas.Add(new Node("", new Mark("on page")));
        canvas.Add(new Node("", new Mark("above all") { SortingLayer = "boxes" }));
        World.Scene.Add(canvas);
        string[] order = ["back", "low", "first", "second", "high", "page", "on page", "popup", "above all"];
        Assert.Equal(order, Paint().Marks);
        Assert.Equal(order, Paint().Marks);

        // The canvas is the last child, so this moves "back". Its layer still puts it first.
        World.Scene.Children[^2].MoveToFront();
        canvas.Active = false;
        Assert.Equal(order.Except(["page", "on page", "above all"]), Paint().Marks);
    }

    [Fact]
    public void FadersMultiplyAndNothingInvisibleIsDrawn()
    {
        // Strength is multiplied down the tree: 0.5 × 0.5 = 0.25. A strength of 0, a clear colour
        // and a disabled mark must each leave no name at all.
        var group = Place(new Node("", new Fader { Alpha = 0.5f }, new Mark("half")));
        group.Add(new Node("", new Fader { Alpha = 0.5f }, new Mark("quarter")));
        group.Add(new Node("", new Fader { Alpha = 0 }, new Mark("gone")));
        Place(new Node("", new Mark("clear") { Color = Color.Clear }, new Mark("off") { Enabled = false }));
        Assert.Equal(["half 0.5", "quarter 0.25"], Paint().Marks);
    }

    [Fact]
    public void RowsBeyondAClipAreLeftOut()
    {
        var canvas = new RectNode("", new Canvas { Camera = screen });
        World.Scene.Add(canvas);
        var window = new RectNode("", 300, 300, new Clip());
        canvas.Add(window);
        // The window reaches 150 up and down from its middle. Rows -1 to 1 lie within it, while
        // row 2 is at 200 and is left out.
        for (var row = -5; row <= 5; row++)
            window.Add(new RectNode("", 100, 100, new Mark($"{row}")) { AnchoredPosition = new Vector2(0, row * 100) });
        Assert.Equal(["-1", "0", "1"], Paint().Marks);
    }

    [Fact]
    public void EffectsOnScreenLayersAreSeenAsScreensAre()
    {
        // One unit is now 50 pixels for the main camera and 100 for the other. The star is on no
        // canvas, so its layer alone must choose the camera.
        main.HalfHeight = 19.2f;
        Place(new Node("", new Mark("brick") { SortingLayer = "brick" }), 1);
        Place(new Node("", new Mark("star") { SortingLayer = "pages" }), 1);
        var places = Paint().Places;
        Assert.Equal(View.Width / 2 + 50, places["brick"].X, 0.01f);
        Assert.Equal(View.Width / 2 + 100, places["star"].X, 0.01f);
    }

    [Fact]
    public void ABrokenPictureIsToldOnceAndTheOthersAreDrawn()
    {
        Place(new Node("Torn", new Mark("broken"), new Mark("whole")));
        // The first picture reports the error. The second must not report it again, and must still
        // draw the other mark of the same node.
        Paint();
        Assert.Equal(["whole"], Paint().Marks);
        Assert.Contains("Torn", Assert.Single(Errors));
    }
}
