using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Core;

public class CountdownTests : ScreenTest
{
    [Theory]
    [InlineData(-5, "00:00")]
    [InlineData(61.9, "01:01")]
    [InlineData(3600, "01:00:00")]
    [InlineData(86399, "23:59:59")]
    [InlineData(86400, "1d")]
    [InlineData(90061, "1d 1h")]
    [InlineData(23 * 86400 + 3 * 3600, "23d 3h")]
    public void TimeLeftLooksTheSameEverywhere(double seconds, string text)
    {
        Assert.Equal(text, GameHelper.FormatTimeHMS(seconds));
        Assert.Equal(text, GameHelper.FormatChristmasTime(seconds));
        Assert.Equal(text, GameHelper.FormatBattleTime(seconds));
        Assert.Equal(seconds < 86400 ? $"<color=#e25400>{text}</color>" : text, GameHelper.FormatHallowTime(seconds));
    }

    [Fact]
    public void TimesSpeakTheChosenLanguage()
    {
        Finish(LanUtil.ChangeLanguage(GameLanguage.All.First(language => language.Folder == "ja").Number));
        Assert.Equal("2日4時間", GameHelper.FormatTimeHMS(2 * 86400 + 4 * 3600));
        Assert.Equal("1時間30分", GameHelper.FormatMinutes(90));
    }
}
