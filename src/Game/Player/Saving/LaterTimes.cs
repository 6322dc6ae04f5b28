namespace BrickVolley;

/// <summary>
/// Older saves lived on a calendar of their own, whole weeks behind the real one. This moves all times of such a record
/// to the real date, once, so that whatever runs has as long to go as before.
/// </summary>
sealed class LaterTimes : SaveMembers
{
    /// <summary>Smaller numbers only say that something has never been, or long ago.</summary>
    const double firstTime = 1e9;

    readonly TimeSpan distance;
    readonly HashSet<object> moved = new(ReferenceEqualityComparer.Instance);

    LaterTimes(TimeSpan distance) => this.distance = distance;

    /// <param name="weeks">The week from which the record's calendar counts; 0 for the real one.</param>
    internal static void Move(ISaved record, int weeks)
    {
        if (weeks > 0)
            record.Members(new LaterTimes(TimeSpan.FromDays((weeks - 1) * 7)));
    }

    public override T Of<T>(string name, T value)
    {
        switch (value)
        {
            case double seconds:
                return (T)(object)Later(seconds);
            case int number:
                return (T)(object)Later(name, number);
            case long minute when name == "mReviveLastUpTime":
                return (T)(object)(minute == 0 ? 0 : GameHelper.DateTimeToYMDHM(GameHelper.YMDHMToDateTime(minute) + distance));
            case long seconds when name is "InterAdLevelEndTimeStamp" or "InterAdLevelQuitTimeStamp":
                return (T)(object)(long)Later(seconds);
            case ISaved record:
                Move(record);
                break;
            case System.Collections.IEnumerable records:
                foreach (var record in records.OfType<ISaved>().Where(static record => record is not ValueType))
                    Move(record);
                break;
        }
        return value;
    }

    /// <summary>Some are shared.</summary>
    void Move(ISaved record)
    {
        if (moved.Add(record))
            record.Members(this);
    }

    double Later(double seconds) => seconds is > firstTime and < double.MaxValue ? seconds + distance.TotalSeconds : seconds;

    int Later(string name, int number) => name switch
    {
        "calendarWeeks" => 0,
        "WeekPackStartTime" or "WeekPackEndTime" or "LastShowConflictTime" => (int)Later((double)number),
        "day" or "<firstLoginTime>k__BackingField" or "LastSignInTime" or "UtcLastSignInTime" or "LocalLastSignInTime" when number > 0 =>
            GameHelper.ToYMD(GameHelper.YMDHMToDateTime(number * 10000L) + distance),
        _ => number,
    };
}
