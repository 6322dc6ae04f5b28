using System.Globalization;

namespace BrickVolley;

/// <summary>
/// Every player lives through the same seasons: the game's calendar begins on a set day when the player first plays,
/// and goes on from there. It lies whole weeks behind the real one, so that the days of the week agree.
/// The distance is kept in the save, whose times depend on it.
/// </summary>
static class ContentCalendar
{
    static DateTime? firstDay;

    /// <summary>As for a new player, until a save is read.</summary>
    /// <param name="start">Year-month-day; empty means the real date.</param>
    internal static void Begin(string start)
    {
        firstDay = start == "" ? null : DateTime.ParseExact(start, "yyyy-MM-dd", CultureInfo.InvariantCulture);
        Clock.SetBack = TimeSpan.Zero;
        Continue(0);
    }

    /// <summary>Sets the clock back as the save wants it, and returns what the save is to keep.</summary>
    /// <param name="kept">The number of the calendar's first week; 0 while there is none.</param>
    internal static int Continue(int kept)
    {
        if (firstDay is not { } first)
            return kept;
        var week = (int)Math.Floor((Clock.UtcNow + Clock.SetBack - first).TotalDays / 7) + 1;
        // The device's clock is wrong. Once it is right, there is a distance to keep.
        if (week <= 0)
            return kept;
        // A later week was kept while the clock was ahead: today would lie before the first day.
        if (kept <= 0 || kept > week)
            kept = week;
        Clock.SetBack = TimeSpan.FromDays((kept - 1) * 7);
        return kept;
    }
}
