namespace BrickVolley.Tests.Core;

public class CountdownTests
{
    static readonly Dictionary<string, Func<double, string>> Forms = new()
    {
        ["hms"] = GameHelper.FormatTimeHMS,
        ["christmas"] = GameHelper.FormatChristmasTime,
        ["halloween"] = GameHelper.FormatHallowTime,
        ["battle"] = GameHelper.FormatBattleTime,
    };

    [Theory]
    [InlineData("hms", 0, "00:00:00")]
    [InlineData("hms", 259200, "72:00:00")]
    [InlineData("hms", 259201, "3 days")]
    [InlineData("christmas", 172800, "48:00:00")]
    [InlineData("christmas", 172801, "2 days")]
    [InlineData("halloween", 259201, "3d0h")]
    [InlineData("halloween", 259200, "72:00:00")]
    [InlineData("halloween", 86400, "<color=#e25400>24:00:00</color>")]
    [InlineData("halloween", 3600, "<color=#e25400>60:00</color>")]
    [InlineData("halloween", 59, "<color=#e25400>00:59</color>")]
    [InlineData("battle", 172800, "2d")]
    [InlineData("battle", 90061, "1d1h")]
    [InlineData("battle", 90000, "1d")]
    [InlineData("battle", 86400, "24h")]
    [InlineData("battle", 3661, "1h1m")]
    [InlineData("battle", 3659, "1h")]
    [InlineData("battle", 3600, "60:00")]
    [InlineData("battle", 61.9, "01:01")]
    [InlineData("battle", 0, "00:00")]
    [InlineData("battle", -5, "00:00")]
    public void Time_left_is_shown(string form, double seconds, string text)
    {
        LanUtil.MergeLocalDic(new Dictionary<string, string> { ["countdown_days"] = "{0} days" });
        Assert.Equal(text, Forms[form](seconds));
    }
}
