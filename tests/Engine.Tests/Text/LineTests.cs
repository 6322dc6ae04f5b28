/*
 * Checks where lines may break in several scripts and how Thai marks join their letter. The helper
 * shapes a text, lays it out at a given width and cuts the string at the first letter of each
 * line, so the tests can compare plain strings. Widths are in units of the letter size.
 */
namespace BrickVolley.Tests;

public class LineTests : TextTest
{
    /// <summary>
    /// The "is var" pattern matches whatever it gets and just names the layout inside the
    /// expression. TrimEnd drops the space or newline at which a line ended.
    /// </summary>
    static string[] Lines(string text, float widest) =>
        [.. new TextLayout(new ShapedText(Font, text, TextOptions.None, 0), widest, 0) is var layout
            ? layout.Lines.Select((_, line) => text[layout.FirstLetterOf(line)..
                (line + 1 < layout.Lines.Length ? layout.FirstLetterOf(line + 1) : text.Length)].TrimEnd())
            : []];

    /// <summary>
    /// A word wider than the line is cut between letters, as in "unbelievab|le", and a newline at
    /// the end of the text gives one more, empty line.
    /// </summary>
    [Theory]
    [InlineData("Only twelve bricks left", 7, "Only twelve|bricks left")]
    [InlineData("one\n\nthree\n", 99, "one||three|")]
    [InlineData("An unbelievable", 5, "An|unbelievab|le")]
    [InlineData("a well-known shot", 5, "a well-|known|shot")]
    [InlineData("Ça va bien ? Oui !", 4.8f, "Ça va|bien ?|Oui !")]
    [InlineData("il dit « Élan » ici", 4.5f, "il dit|« Élan »|ici")]
    [InlineData("รางวัลประจำวันของคุณ", 5.5f, "รางวัลประจำ|วันของคุณ")]
    [InlineData("毎日ボーナスをゲットしよう！", 8, "毎日ボーナスを|ゲットしよう！")]
    [InlineData("每天都能領取免費獎勵。", 6.5f, "每天都能領取|免費獎勵。")]
    [InlineData("벽돌이 남았습니다", 5, "벽돌이|남았습니다")]
    public void LinesEndWhereReadersExpectIt(string text, float widest, string lines) =>
        Assert.Equal(lines.Split('|'), Lines(text, widest));

    [Theory]
    [InlineData("アイスクリームショップ、チョコレートケーキ。「プレゼント」をゲットしてください！")]
    [InlineData("太棒了！還剩 12 塊磚頭，繼續加油「每天」都能領取免費獎勵（最多10個）。")]
    [InlineData("ยิงได้เยี่ยมมาก! น้ำผึ้ง ที่นี่ ปั๊ม กตัญญู ผู้ใหญ่ เริ่มเกมใหม่")]
    public void NoWidthTearsWhatBelongsTogether(string text)
    {
        for (var widest = 1.5f; widest < 12; widest += 0.25f)
        {
            var lines = Lines(text, widest);
            // Spaces are taken out on both sides because the trimmed lines have lost theirs.
            Assert.Equal(text.Replace(" ", ""), string.Concat(lines).Replace(" ", ""));
            Assert.All(lines, line =>
            {
                // Closing marks, small kana and Thai marks may not begin a line. Opening brackets
                // and Thai vowels written before their consonant may not end one.
                Assert.DoesNotContain(line[0], "。、，！」）ーョッ่้๊ัิีืุูำา");
                Assert.DoesNotContain(line[^1], "「（เแโไใ");
            });
        }
    }

    [Fact]
    public void ThaiMarksStandOverTheirLetterAndNotOnEachOther()
    {
        var glyphs = new ShapedText(Font, "ที่ปี่", TextOptions.None, 0).Glyphs;
        // Each cluster of three characters reports its first index, 0 or 3, and two glyphs alone,
        // one for each consonant, have a width.
        Assert.Equal([0, 0, 0, 3, 3, 3], glyphs.Select(glyph => glyph.Letter));
        Assert.Equal(2, glyphs.Count(glyph => glyph.Advance > 0));
    }
}
