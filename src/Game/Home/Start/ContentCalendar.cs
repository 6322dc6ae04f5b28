using System.Globalization;

namespace BrickVolley;

/// <summary>
/// Every player lives through the same seasons: the game's calendar begins on a set day when the player first plays,
/// and goes on from there. It lies whole weeks behind the real one, so that the days of the week agree.
/// </summary>
static class ContentCalendar
{
    const string preference = "calendarWeeksBack";
    const int mostWeeks = 5000;

    /// <param name="start">Year-month-day; empty means the real date.</param>
    internal static void Begin(string start)
    {
        Clock.SetBack = TimeSpan.Zero;
        if (start == "")
            return;
        var weeks = Preferences.GetInt(preference, -1);
        if (weeks is < 0 or > mostWeeks)
        {
            var firstDay = DateTime.ParseExact(start, "yyyy-MM-dd", CultureInfo.InvariantCulture);
            weeks = (int)Math.Floor((Clock.UtcNow - firstDay).TotalDays / 7);
            // The device's clock is wrong. Once it is right, there is a distance to keep.
            if (weeks < 0)
                return;
            Preferences.Set(preference, weeks);
        }
        Clock.SetBack = TimeSpan.FromDays(weeks * 7);
    }
}
