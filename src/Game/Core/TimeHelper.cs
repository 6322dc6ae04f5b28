using System.Globalization;

namespace BrickVolley;

/// <summary>Reads the dates that tables hold, alike on every device whatever its calendar.</summary>
public static class TimeHelper
{
    static readonly string[] Forms = ["yyyy-MM-dd HH:mm:ss", "yyyy-MM-dd"];

    /// <summary>Seconds since 1970, 0 for a date that isn't set.</summary>
    public static int ConvertFormatDateToTimeStamp(string? formatTime) =>
        DataHelper.IsValidStrValue(formatTime) ? (int)GameHelper.ToTimestamp(Parse(formatTime)) : 0;

    public static DateTime Parse(string text) =>
        DateTime.ParseExact(text, Forms, CultureInfo.InvariantCulture, DateTimeStyles.None);
}
