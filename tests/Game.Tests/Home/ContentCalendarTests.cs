/*
 * Starts the program on chosen days and checks which day of its content calendar it shows, also
 * when save files are lost or the first clock was wrong.
 */
namespace BrickVolley.Tests.Home;

public sealed class ContentCalendarTests : StartTest
{
    void StartOn(string day, string lost = "")
    {
        Restart();
        // Writing has to be over before files are deleted, or a late save could bring them back.
        SaveFile.Finish();
        foreach (var file in lost.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            File.Delete(Path.Combine(Folder, file));
        // Set after Restart and before Open, which reads the day.
        Clock.UtcSource = () => DateTime.Parse(day + "T10:00Z").ToUniversalTime();
        GameStart.Open(new ProgramSettings());
        Assert.True(Host.RunUntil(() => Manager is { SpCheckLock: false }));
    }

    /// <summary>The first day lies in the start's week, and time goes on from there.</summary>
    [Theory]
    [InlineData("", "2021-05-08")]
    [InlineData("preferences.json", "2021-05-08")]
    [InlineData("setting.dat", "2021-05-08")]
    [InlineData("playerInfo.dat playerInfo.dat.older", "2021-05-08")]
    [InlineData("setting.dat playerInfo.dat playerInfo.dat.older", "2021-04-03")] // a new player
    public void EachPlayerHasACalendar(string lost, string then)
    {
        StartOn("2026-12-25");
        Assert.Equal(new DateTime(2021, 4, 2, 10, 0, 0), Clock.UtcNow);

        StartOn("2027-01-30", lost);
        // 30 January 2027 is 36 days after the first start, and so is 8 May after 2 April. A new
        // player gets 3 April instead, a Saturday like the real day.
        Assert.Equal(then, Clock.UtcNow.ToString("yyyy-MM-dd"));
    }

    [Theory]
    [InlineData("1970-01-01", "1970-01-01")]
    [InlineData("2028-12-25", "2021-04-05")]
    public void AFirstRunWithAWrongClockDecidesNothing(string wrong, string shown)
    {
        StartOn(wrong);
        Assert.Equal(shown, Clock.UtcNow.ToString("yyyy-MM-dd"));
        StartOn("2026-12-25");
        Assert.Equal("2021-04-02", Clock.UtcNow.ToString("yyyy-MM-dd"));
    }
}
