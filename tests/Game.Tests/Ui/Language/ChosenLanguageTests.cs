/*
 * Checks where the language comes from: the number stored in language.txt if it is valid,
 * otherwise the default, and the device's culture for a first choice. The setter must write the
 * file only when the value really changes.
 */
using System.Globalization;

namespace BrickVolley.Tests.Ui;

public sealed class ChosenLanguageTests : GameTest
{
    [Theory]
    [InlineData("22", "ja")]
    [InlineData("40", "en")]
    [InlineData("22 ", "en")]
    [InlineData("", "en")]
    [InlineData(null, "en")]
    public void TheChosenLanguageIsRemembered(string? stored, string folder)
    {
        // Null means that there is no file at all, while "" writes an empty one; both must end in
        // English.
        if (stored is not null)
            File.WriteAllText(Path.Combine(Folder, "language.txt"), stored);

        Assert.Equal(folder, LanUtil.getLangFolder());
    }

    [Fact]
    public void OnlyAChangeIsWritten()
    {
        var file = Path.Combine(Folder, "language.txt");
        GameStart.Language = GameStart.Language;
        Assert.False(File.Exists(file));

        GameStart.Language = 22;
        Assert.Equal("22", File.ReadAllText(file));
    }

    [Theory]
    [InlineData("fr-CA", "fr")]
    [InlineData("zh-HK", "tw")]
    [InlineData("zh-CN", "en")]
    [InlineData("nl-NL", "en")]
    public void TheDeviceChoosesFirst(string device, string folder) =>
        Assert.Equal(folder, GameLanguage.Of(new CultureInfo(device)).Folder);
}
