/*
 * Checks how letters become pictures and get drawn: how many pictures a changing size needs,
 * whether drawing at rest allocates memory, and whether a picture holds its whole letter. The
 * first two tests draw into a Counter, which renders nothing and keeps a tally. The last one asks
 * the glyphs for their pixels directly.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class GlyphTests : TextTest
{
    /// <summary>Counts what is drawn at a scale.</summary>
    sealed class Counter : Painter
    {
        internal readonly HashSet<Sprite> Pictures = [];
        internal int Quads;
        internal float Scale = 100;

        public override void Quad(Sprite? sprite, in Matrix3x2 place, Rect area, Rect uv, Color color, float glow = 0)
        {
            Quads++;
            Pictures.Add(sprite!);
        }

        /// <summary>
        /// A mesh raises the count of quads but leaves Pictures alone.
        /// </summary>
        public override void Mesh(Sprite? sprite, in Matrix3x2 place, ReadOnlySpan<Vertex> vertices, ReadOnlySpan<ushort> triangles, Color tint, float glow = 0) =>
            Quads++;

        /// <summary>
        /// Takes the scale from the matrix, so zooming asks for finer letters: an M22 of 1.2 gives
        /// 120 pixels per unit.
        /// </summary>
        public override float PixelsPerUnit(in Matrix3x2 place) => place.M22 * Scale;
    }

    static readonly TextStyle outlined = new("Outlined") { OutlineWidth = 0.08f, Lip = 0.05f };

    static WorldText Number(string text)
    {
        var number = new WorldText { Text = text, Style = outlined };
        World.Scene.Add(new Node("Brick", number));
        return number;
    }

    [Fact]
    public void ASwellingNumberNeedsFewPictures()
    {
        var painter = new Counter();
        var number = Number("88");
        for (var zoom = 1f; zoom < 1.5f; zoom += 0.01f)
        {
            number.Node.Zoom = zoom;
            number.CallDraw(painter, Color.White);
        }
        // Adding 0.01 in floats leaves the number of rounds uncertain by one, and four quads a
        // round make 200 in 50 rounds. So few pictures mean that neighbouring zooms share them.
        Assert.InRange(painter.Quads, 196, 204);
        Assert.InRange(painter.Pictures.Count, 2, 6);
    }

    [Fact]
    public void AtRestNothingIsAllocated()
    {
        var painter = new Counter();
        var number = Number("127");
        var label = Show(new Label { Text = "Get <color=red>12</color> coins", Style = outlined, SmallestSize = 10 }, 200, 60);
        // An equal text in another string object, so comparing references is not enough to see
        // that nothing changed.
        var (text, same) = (label.Text, new string(label.Text.AsSpan()));
        // The first round makes what is created on demand, before the measuring starts.
        Draw();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++)
            Draw();
        Assert.Equal(before, GC.GetAllocatedBytesForCurrentThread());

        void Draw()
        {
            label.Text = same;
            number.CallDraw(painter, Color.White);
            label.CallDraw(painter, Color.White);
            label.CallBounds();
        }
    }

    [Fact]
    public void PicturesHoldTheWholeLetterWithAnEmptyRim()
    {
        var looks = new[] { new GlyphLook(0.08f, 0.05f, 0, 0), new GlyphLook(0.08f, 0.05f, 0.1f, 0), default };
        // Three looks at four sizes make twelve forms of each letter.
        foreach (var form in looks.SelectMany(look => new[] { 19, 38, 45, 54 }.Select(pixels => look with { Pixels = pixels })))
            foreach (var glyph in new ShapedText(Font, "Éjกฎ国", TextOptions.None, 0).Glyphs)
            {
                var picture = glyph.Glyph!.Picture(form)!;
                var (width, height) = picture.PixelsAt(1);
                var pixels = new byte[width * height * 4];
                picture.Fill(pixels, width, height);
                // A pixel has four bytes, the last being alpha. Reaching 255 shows that the letter
                // was drawn, and more than 3 on the rim would mean that it is cut off.
                var alphas = Enumerable.Range(0, width * height).Select(at => (X: at % width, Y: at / width, Alpha: pixels[at * 4 + 3])).ToList();
                Assert.Equal(255, alphas.Max(pixel => pixel.Alpha));
                Assert.All(alphas.Where(pixel => pixel.X == 0 || pixel.Y == 0 || pixel.X == width - 1 || pixel.Y == height - 1),
                    pixel => Assert.InRange(pixel.Alpha, 0, 3));
            }
    }
}
