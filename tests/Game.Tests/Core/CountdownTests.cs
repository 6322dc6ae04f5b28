/*
 * Compares the formatters for remaining time at the borders where each changes its style.
 * ScreenTest supplies the game around them, which the season pass and the language change need.
 */
using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Core;

public class CountdownTests : ScreenTest
{
    /// <summary>
    /// Fractions are cut off, so 61.9 shows 61 seconds, and negative times show zero. The borders
    /// differ: 172801 seconds are 2d for the pack but still 48:00:01 for the plain format, and in
    /// battle 3600 is 60:00 while 3659 is 1h.
    /// </summary>
    [Theory]
    [InlineData(-5, "00:00:00", "00:00:00", "00:00", "<00:00>")]
    [InlineData(61.9, "00:01:01", "00:01:01", "01:01", "<01:01>")]
    [InlineData(3600, "01:00:00", "01:00:00", "60:00", "<60:00>")]
    [InlineData(3659, "01:00:59", "01:00:59", "1h", "<01:00:59>")]
    [InlineData(3661, "01:01:01", "01:01:01", "1h1m", "<01:01:01>")]
    [InlineData(86400, "24:00:00", "24:00:00", "24h", "<24:00:00>")]
    [InlineData(90061, "25:01:01", "25:01:01", "1d1h", "25:01:01")]
    [InlineData(172801, "48:00:01", "2d", "2d", "48:00:01")]
    [InlineData(259200, "72:00:00", "3d", "3d", "72:00:00")]
    [InlineData(23 * 86400 + 3 * 3600 + 1, "23d", "23d", "23d3h", "23d3h")]
    public void TheLastDaysAreCountedInHours(double seconds, string text, string ofPack, string inBattle, string atHalloween)
    {
        Assert.Equal(text, GameHelper.FormatTimeHMS(seconds));
        Assert.Equal(ofPack, GameHelper.FormatChristmasTime(seconds));
        Assert.Equal(inBattle, GameHelper.FormatBattleTime(seconds));
        // The colour tags are shortened to angle brackets, so brackets in the expected text mean
        // coloured; 90061 seconds are shown without colour.
        Assert.Equal(atHalloween, GameHelper.FormatHallowTime(seconds).Replace("<color=#e25400>", "<").Replace("</color>", ">"));
    }

    [Theory]
    [InlineData(-60, "0h0m")]
    [InlineData(3600, "1h0m")]
    [InlineData(90000, "1d1h")]
    public void TheSeasonPassShowsItsTimeLeft(int seconds, string text)
    {
        // GoldPassTime is a moment, not a duration, so the wanted rest is added to the current
        // time.
        PlayerInfoManager.instance.CurPlayerInfo.GoldPassTime = GameHelper.GetCurTimestamp() + seconds;
        Assert.Equal(text, GameHelper.GetTime());
    }

    [Fact]
    public void TimesSpeakTheChosenLanguage()
    {
        // The change has to be finished before formatting, because the units come from the chosen
        // language.
        Finish(LanUtil.ChangeLanguage(GameLanguage.All.First(language => language.Folder == "ja").Number));
        Assert.Equal("4日4時間", GameHelper.FormatBattleTime(4 * 86400 + 4 * 3600));
        Assert.Equal("1時間30分", GameHelper.FormatMinutes(90));
    }
}
