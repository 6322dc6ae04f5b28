/*
 * Covers how texts are parsed, merged and looked up, and how a label follows the language. The
 * texts live in static LanUtil state, which the base class sets to English before each test, so a
 * test may change the language or merge texts without putting them back. Change and the base class
 * run step routines to their end, so the asserts that follow see the finished state.
 */
namespace BrickVolley.Tests.Ui;

public sealed class LanguageTests : ScreenTest
{
    const int English = 10, German = 15, Thai = 36;

    readonly Label label = new() { Size = 40, LineSpacing = 20 };

    void Change(int language) => Finish(LanUtil.ChangeLanguage(language));

    Label Show(string key, string value = "")
    {
        World.Scene.Add(new RectNode("Label", 300, 100, label, new CLabel { key = key, value = value }));
        return label;
    }

    [Fact]
    public void TextsAreReadLineByLine()
    {
        var texts = new Dictionary<string, string>();

        // Leading blanks go but a blank before '=' stays in the key, and the first '=' splits, so
        // "  a=b=c" gives a → b=c. A line without '=' is skipped, an empty key is kept, the first
        // "two" wins, a written \n becomes a line break and a lone \r ends no line.
        LanUtil.Read("  a=b=c\r\nb =x\n\n   \nremark\n=nothing\ntwo=up\\ndown\ntwo=late\nold=one\rline", texts);

        Assert.Equal(new Dictionary<string, string>
        {
            ["a"] = "b=c", ["b "] = "x", [""] = "nothing", ["two"] = "up\ndown", ["old"] = "one\rline",
        }, texts);
    }

    [Fact]
    public void ABrokenFileLeavesTheOtherTexts()
    {
        File.WriteAllText(Path.Combine(Folder, "a.txt"), "a=1");
        // 0xFF and 0xFE are not valid UTF-8, so this file yields one error and no text. The files
        // on either side of it still count, and the first "a" wins across files too.
        File.WriteAllBytes(Path.Combine(Folder, "b.txt"), [(byte)'b', (byte)'=', 0xFF, 0xFE]);
        File.WriteAllText(Path.Combine(Folder, "c.txt"), "a=2\nc=3");
        var texts = new Dictionary<string, string>();

        LanUtil.Read(LanguageFiles.Join(Folder), texts);

        Assert.Equal(new Dictionary<string, string> { ["a"] = "1", ["c"] = "3" }, texts);
        Assert.Contains("b.txt", Assert.Single(Errors));
    }

    [Fact]
    public void LabelsFollowTheLanguageWithTheirFont()
    {
        Show("countdown_days", "7");
        Assert.Equal("7d", label.Text);
        var (latin, spacing) = (label.Font, label.LineSpacing);

        Change(German);
        Assert.Equal("7T", label.Text);
        Assert.Equal((latin, spacing), (label.Font, label.LineSpacing));

        Change(Thai);
        Assert.NotEqual(latin, label.Font);
        Assert.NotEqual(spacing, label.LineSpacing);
        Assert.Equal(label.Font, Font.Default);

        Change(English);
        Assert.Equal((latin, spacing), (label.Font, label.LineSpacing));
    }

    [Fact]
    public void ServerTextsHoldUntilTheLanguageChanges()
    {
        // An empty text counts as none: looking up "server" gives the key itself.
        LanUtil.MergeLocalDic(new Dictionary<string, string> { ["countdown_days"] = "{0} sleeps", ["server"] = "" });
        Assert.Equal("3 sleeps", LanUtil.getValue("countdown_days", 3));
        Assert.Equal("server", LanUtil.getValue("server", 3));

        // The merged texts are gone after the change, so the German one is back; without an
        // argument its {0} stays as it is.
        Change(German);
        Assert.Equal("{0}T", LanUtil.getValue("countdown_days"));
        Assert.Equal("server", LanUtil.getValue("server"));
    }
}
