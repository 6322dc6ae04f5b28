namespace BrickVolley.Tests.Home;

public sealed class ContentCalendarTests : GameTest
{
    static void SetDeviceTo(string day) => Clock.UtcSource = () => DateTime.Parse(day + "T10:00Z").ToUniversalTime();

    [Fact]
    public void TheFirstDayLiesInTheStartsWeekAndTimeGoesOnFromThere()
    {
        SetDeviceTo("2026-12-25");
        ContentCalendar.Begin("2021-04-01");
        Assert.Equal(new DateTime(2021, 4, 2, 10, 0, 0), Clock.UtcNow);
        Assert.Equal(DayOfWeek.Friday, Clock.UtcNow.DayOfWeek);

        Restart();
        SetDeviceTo("2027-01-30");
        ContentCalendar.Begin("2021-04-01");
        Assert.Equal(new DateTime(2021, 5, 8, 10, 0, 0), Clock.UtcNow);

        ContentCalendar.Begin("");
        Assert.Equal(2027, Clock.UtcNow.Year);
    }

    /// <summary>What is kept must hold when the clock is right again.</summary>
    [Fact]
    public void AWrongClockOrABrokenFileDecidesNothing()
    {
        SetDeviceTo("1970-01-01");
        ContentCalendar.Begin("2021-04-01");
        Assert.Equal(1970, Clock.UtcNow.Year);

        SetDeviceTo("2026-12-25");
        Preferences.Set("calendarWeeksBack", int.MaxValue);
        ContentCalendar.Begin("2021-04-01");
        Assert.Equal(new DateTime(2021, 4, 2, 10, 0, 0), Clock.UtcNow);
    }
}
