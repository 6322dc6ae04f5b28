namespace BrickVolley;

/// <summary>
/// The tables of seasons, seasonal balls and Halloween tell one year, from December 2020 to November 2021. The game
/// repeats it: a date is looked up on the same day of that year.
/// </summary>
static class TableYear
{
    const int firstMonth = 12, year = 2021;

    /// <summary>The same day in the year of the tables; 29 February is there the 28th.</summary>
    internal static DateTime DayOf(DateTime now) => now.AddYears((now.Month >= firstMonth ? year - 1 : year) - now.Year);

    /// <summary>When a date of the tables comes in the round of seasons that runs now.</summary>
    internal static DateTime ThisTime(DateTime date, DateTime now) => date.AddYears(now.Year - DayOf(now).Year);
}
