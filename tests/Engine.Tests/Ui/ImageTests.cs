/*
 * Checks the shapes that images draw: repeated pictures, partly filled ones, pies and kept
 * aspects. Draw puts a graphic of a given size on the screen and lets it draw into a Recorder.
 * That keeps quads as areas with their picture coordinates and adds up the area of meshes, so the
 * tests compare geometry instead of pixels.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class ImageTests : UiTest
{
    sealed class Picture() : Sprite("picture", new(40, 20))
    {
        /// <summary>
        /// Stays empty because the tests use the picture's size of 40 by 20 and not its pixels.
        /// </summary>
        internal override void Fill(Span<byte> pixels, int width, int height) { }
    }

    /// <summary>Remembers the triangles, as (place, place in the picture).</summary>
    sealed class Recorder : Painter
    {
        internal readonly List<(Rect Area, Rect Uv)> Quads = [];
        internal float MeshSize;

        public override void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0) => Quads.Add((area, uv));

        public override void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> triangles, Color tint, float glow = 0)
        {
            for (var i = 0; i < triangles.Length; i += 3)
            {
                var (a, b, c) = (vertices[triangles[i]].Position, vertices[triangles[i + 1]].Position, vertices[triangles[i + 2]].Position);
                // Half the cross product of two sides is the triangle's area. Abs makes the
                // winding irrelevant, so pies turning either way add up alike.
                MeshSize += MathF.Abs((b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X)) / 2;
            }
        }
    }

    Recorder Draw(Graphic graphic, float width, float height)
    {
        Box(Screen, "Image", new(0, 0, width, height), graphic);
        var recorder = new Recorder();
        graphic.CallDraw(recorder, Color.White);
        return recorder;
    }

    [Fact]
    public void ARepeatedPictureIsCutAtTheEdges()
    {
        // One picture covers 40 by 20. Starting at 0.5, the width of 80 splits into 20, 40 and 20,
        // and the height of 30 into 20 and 10, which makes six quads.
        var drawn = Draw(new RawImage { Sprite = new Picture(), Uv = new Rect(0.5f, 0, 2, 1.5f) }, 80, 30).Quads;
        Assert.Equal(6, drawn.Count);
        Assert.Equal((new Rect(0, 0, 20, 20), new Rect(0.5f, 0, 0.5f, 1)), drawn[0]);
        Assert.Equal((new Rect(60, 20, 20, 10), new Rect(0, 0, 0.5f, 0.5f)), drawn[^1]);
        Assert.Equal(4, Draw(new Image(new Picture()) { Repeats = true }, 80, 40).Quads.Count);
    }

    [Theory]
    [InlineData(FillWay.Rightwards, 0, 0, 25, 100)]
    [InlineData(FillWay.Leftwards, 75, 0, 25, 100)]
    [InlineData(FillWay.Upwards, 0, 0, 100, 25)]
    [InlineData(FillWay.Downwards, 0, 75, 100, 25)]
    public void AnAmountUncoversAPart(FillWay way, float x, float y, float width, float height)
    {
        var (area, uv) = Assert.Single(Draw(new Image(new Picture()) { FillWay = way, Amount = 0.25f }, 100, 100).Quads);
        Assert.Equal(new Rect(x, y, width, height), area);
        // The picture is uncovered, not squeezed: a quarter of the area shows a quarter of the
        // picture.
        Assert.Equal(area.Size / 100, uv.Size);
    }

    [Theory]
    [InlineData(0.125f)]
    [InlineData(0.5f)]
    [InlineData(0.75f)]
    [InlineData(0.999f)]
    public void APieCoversItsShareOfASquare(float amount)
    {
        // A pie cut by angle has exactly its share of a square at multiples of an eighth. At 0.999
        // the missing sliver is about 8 of 10,000 instead of 10, which the tolerance of 30 allows.
        foreach (var way in (FillWay[])[FillWay.Clockwise, FillWay.CounterClockwise])
            Assert.Equal(amount * 10000, Draw(new Image(new Picture()) { FillWay = way, Amount = amount }, 100, 100).MeshSize, 30f);
    }

    [Fact]
    public void APictureKeepsItsAspect()
    {
        var image = new Image(new Picture()) { KeepsAspect = true };
        // At a width of 100 the picture is 50 high, which leaves 25 above and below.
        Assert.Equal(new Rect(0, 25, 100, 50), Draw(image, 100, 100).Quads[0].Area);
        image.FitHeight(200);
        Assert.Equal(new Vector2(400, 200), image.RectNode.Size);
        image.UseNativeSize();
        Assert.Equal(new Vector2(40, 20), image.RectNode.Size);
    }
}
