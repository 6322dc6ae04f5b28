/*
 * Checks labels from the text they are given to the places found in them: which tags are read, how
 * large a text is, how it shrinks and is cut, and how points map to links and letters. Most tests
 * put a label into the world with Show and question it at once. No frame is stepped, so shaping
 * and layout have to happen on demand.
 */
using System.Numerics;

namespace BrickVolley.Tests;

public class LabelTests : TextTest
{
    /// <summary>
    /// A tag with an unknown name or an unusable value stays as text, such as a negative, huge or
    /// NaN size, yet its closing tag still disappears. Names may be in capitals, and an open tag
    /// needs no end.
    /// </summary>
    [Theory]
    [InlineData("<color=#73FF00>+5</color> coins", "+5 coins")]
    [InlineData("<b>Bold</b> <i>and</i> <SIZE=50%>small</SIZE>", "Bold and small")]
    [InlineData("3 < 4 > 2", "3 < 4 > 2")]
    [InlineData("<smile> <color=nothing>x</color>", "<smile> <color=nothing>x")]
    [InlineData("<size=-3>a</size><size=1e9>b<size=NaN>c", "<size=-3>a<size=1e9>b<size=NaN>c")]
    [InlineData("open <color=red>end <", "open end <")]
    [InlineData("</u></link></color>nothing open", "nothing open")]
    [InlineData("", "")]
    public void OnlyKnownTagsDisappear(string text, string shown)
    {
        Assert.Equal(shown, Show(new Label { Text = text }).PlainText);
        Assert.Equal(text, Show(new Label { Text = text, ReadsTags = false }).PlainText);
    }

    [Fact]
    public void TagsNestAndOverlap()
    {
        // The underline closes while the blue inside it is still open, so d is blue without a
        // line. The f comes after the last closing tag and has no colour of its own, hence null.
        var text = new ShapedText(Font, "<color=red>a<u>b<color=#0000ff80>c</u>d</color>e</color>f", TextOptions.ReadsTags, 0);
        var red = new Color(1, 0, 0);
        var blue = new Color(0, 0, 1, 128 / 255f);
        Assert.Equal(
            [(red, false), (red, true), (blue, true), (blue, false), (red, false), ((Color?)null, false)],
            text.Glyphs.Select(glyph => (text.Tags[glyph.Tag].Color, text.Tags[glyph.Tag].IsUnderlined)));
    }

    [Fact]
    public void TheSizeIsKnownAtOnceAndFollowsTheText()
    {
        var label = Show(new Label { Text = "Level 12", Size = 50 });
        var small = label.PreferredSize(float.PositiveInfinity);
        Assert.Equal(50 * Fredoka.LineHeight / 100, small.Y, 2);
        label.Text = "Level 12 of 3000";
        var large = label.PreferredSize(float.PositiveInfinity);
        Assert.True(large.X > small.X * 1.5f);
        // At the width of "Level 12" the longer text needs two lines, so its height doubles.
        var wrapped = label.PreferredSize(small.X);
        Assert.True(wrapped.X <= small.X);
        Assert.Equal(large.Y * 2, wrapped.Y, 2);
        label.LineSpacing = 30;
        // A spacing of 30 percent at size 50 is 15, added once between the two lines.
        Assert.Equal(wrapped.Y + 15, label.PreferredSize(small.X).Y, 2);
    }

    [Theory]
    [InlineData("E V")]
    [InlineData("V E")]
    [InlineData("E T")]
    [InlineData("T\u00a0V")]
    public void ASpaceIsAsWideWhateverFollows(string text)
    {
        // Taking the first and last letter from the text leaves the space and any kerning against
        // it. Two letters H give the plain space to compare with, so kerning around a space would
        // fail here.
        Assert.Equal(Width("H H") - Width("HH"), Width(text) - Width(text[..1]) - Width(text[2..]), 2);

        static float Width(string text) => Show(new Label { Text = text, Size = 100 }).PreferredSize(float.PositiveInfinity).X;
    }

    [Theory]
    [InlineData("Play", 50, false)]
    [InlineData("Play the next level", 35, false)]
    [InlineData("Jetzt das nächste schwierige Level spielen", 20, true)]
    public void TextShrinksToItsRectangleAndIsCutWhenThatIsntEnough(string text, float atMost, bool isCut)
    {
        var label = Show(new Label { Text = text, Size = 50, SmallestSize = 20, Wraps = false, CutsOff = true }, 300, 60);
        Assert.InRange(label.ShownSize, 20, atMost);
        Assert.Equal(isCut, label.Layout!.IsCut);
        // The layout measures in units of the letter size, so its width is multiplied by the size
        // shown.
        Assert.InRange(label.Layout.Size.X * label.ShownSize, 0, 300);
        // Once there is room, the size must return to 50 instead of staying shrunk.
        label.RectNode.Width = 3000;
        Assert.Equal(50, label.ShownSize);
        Assert.False(label.Layout.IsCut);
    }

    [Fact]
    public void CuttingKeepsTheLinesThatHaveRoom()
    {
        var label = Show(new Label { Text = "one two three four five six seven eight nine ten", Size = 40, CutsOff = true }, 200, 100);
        Assert.Equal(2, label.Layout!.Lines.Length);
        Assert.True(label.Layout.IsCut);
        Assert.True(label.Layout.Size.X * 40 <= 200);
    }

    [Fact]
    public void LinksAreCountedAndFoundUnderThePointer()
    {
        World.Scene.Add(new Node("Eye", new Camera()));
        var label = new Label { Text = "See <link=a>terms</link> and <u><link=b>privacy</link></u>!", Size = 40 };
        World.Scene.Add(new RectNode("Canvas", new Canvas()));
        World.Find("Canvas")!.Add(new RectNode("Sign", label) { Size = new(200, 200) });
        Assert.Equal([0, -1, 1, -1], new[] { "terms", "and", "privacy", "!" }.Select(word =>
        {
            var caret = label.CaretAt(label.PlainText.IndexOf(word, StringComparison.Ordinal));
            // The caret stands at the left edge of its letter, so five units to the right lie
            // inside the word. LinkAt takes a screen point, hence the way through world and
            // camera. It answers with the link's place in the text, counted from 0, or -1 for
            // none.
            return label.LinkAt(Camera.Main!.ToScreen(label.Node.ToWorld(caret.Center + new Vector2(5, 0))));
        }));
        Assert.Equal(-1, label.LinkAt(default));
    }

    [Fact]
    public void ACaretStandsBeforeEachLetterAndIsFoundAgain()
    {
        var label = Show(new Label { Text = "ab c\nที่ d ", ReadsTags = false, Size = 40 }, 300, 200);
        // Indexes 6 and 7 are left out because they are the vowel and tone mark over the Thai
        // letter at 5 and form one cluster with it.
        foreach (var index in new[] { 0, 1, 2, 3, 4, 5, 8, 9, 10 })
            Assert.Equal(index, label.IndexAt(label.CaretAt(index).Center));
        // Y points upwards, so the end of the first line at 4 lies above the start of the second
        // at 5.
        Assert.True(label.CaretAt(4).Min.Y > label.CaretAt(5).Max.Y);
        Assert.Equal(0, Show(new Label()).IndexAt(new(50, 50)));
    }

    [Fact]
    public void ALetterThatNoFontHasIsToldOnceWithItsText()
    {
        Show(new Label { Text = "\U0001F9F1 a" }).PreferredSize(100);
        // Repeats the missing letter, which must not be told again, and adds half a surrogate
        // pair, which must not raise an error.
        Show(new Label { Text = "b \U0001F9F1 \ud83e" }).PreferredSize(100);
        Assert.Contains("U+1F9F1", Assert.Single(Warnings, warning => warning.Contains("Sign") && warning.Contains("1F9F1")));
        Assert.Empty(Errors);
    }

    [Fact]
    public void WithoutAFontThereIsNoTextButTheGameGoesOn()
    {
        Font.Default = null;
        var label = Show(new Label { Text = "<link=a>hello</link>" }, 100, 100);
        Assert.Equal(default, label.PreferredSize(100));
        // The answers are empty rather than exceptions: no link, index 0 and an empty caret.
        Assert.Equal((-1, 0, default), (label.LinkAt(default), label.IndexAt(default), label.CaretAt(3)));
    }

    [Fact]
    public void AFileThatIsNoFontIsNamed()
    {
        // The asset "Assets/Broken.ttf" is looked up as Broken.ttf in this folder.
        App.AssetFolder = Directory.CreateTempSubdirectory("fonts").FullName;
        File.WriteAllText(Path.Combine(App.AssetFolder, "Broken.ttf"), "no font");
        Assert.Contains("Assets/Broken.ttf", Assert.Throws<AssetException>(() => Assets.Get<Font>("Assets/Broken.ttf")).Message);
        // Find answers a missing file with null, whereas Get throws on a broken one.
        Assert.Null(Assets.Find<Font>("Assets/Missing.ttf"));
        Directory.Delete(App.AssetFolder, true);
    }
}
