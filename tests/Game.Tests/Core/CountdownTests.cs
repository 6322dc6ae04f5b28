using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Core;

public class CountdownTests : ScreenTest
{
    [Theory]
    [InlineData(-5, "00:00")]
    [InlineData(61.9, "01:01")]
    [InlineData(3600, "01:00:00")]
    [InlineData(86400, "24:00:00")]
    [InlineData(90061, "25:01:01", "25:01:01", "1d 1h")]
    [InlineData(172861, "48:01:01", "2d", "2d")]
    [InlineData(259200, "72:00:00", "3d", "3d")]
    [InlineData(23 * 86400 + 3 * 3600, "23d 3h")]
    public void TheLastDaysAreCountedInHours(double seconds, string text, string? ofPack = null, string? inBattle = null)
    {
        Assert.Equal(text, GameHelper.FormatTimeHMS(seconds));
        Assert.Equal(ofPack ?? text, GameHelper.FormatChristmasTime(seconds));
        Assert.Equal(inBattle ?? text, GameHelper.FormatBattleTime(seconds));
        Assert.Equal(seconds <= 86400 ? $"<color=#e25400>{text}</color>" : text, GameHelper.FormatHallowTime(seconds));
    }

    [Fact]
    public void TimesSpeakTheChosenLanguage()
    {
        Finish(LanUtil.ChangeLanguage(GameLanguage.All.First(language => language.Folder == "ja").Number));
        Assert.Equal("4日4時間", GameHelper.FormatTimeHMS(4 * 86400 + 4 * 3600));
        Assert.Equal("1時間30分", GameHelper.FormatMinutes(90));
    }
}
