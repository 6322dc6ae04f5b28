namespace BrickVolley;

/// <summary>
/// What becomes of times when the clock has gone back, or has come back to where it was. What was there before the leap
/// ends when its own time has passed; what was given since keeps what it had left.
/// </summary>
/// <param name="last">The time that was seen last.</param>
/// <param name="now">Earlier than that, or much later.</param>
/// <param name="home">How all was when such a time was last seen; null if it never was.</param>
/// <param name="lived">What has passed since that leap.</param>
/// <param name="wasWrong">The clock can't have been right until now.</param>
sealed class ClockReturn(double last, double now, ClockMark? home, double lived, bool wasWrong)
{
    readonly double passed = home is null ? 0 : Math.Max(now - home.Time, lived);

    internal double Now => now;

    internal ClockMark? Home => home;

    /// <summary>It has begun and isn't over, so it is no matter of another time.</summary>
    internal bool IsOn(double start, double end) => start <= now && now < end;

    /// <summary>What was running then still is.</summary>
    internal bool StillRuns(double before) => home is not null && before - home.Time > passed;

    /// <summary>When something ends that was to end at <paramref name="before"/> then.</summary>
    internal double EndOf(double before) => now + before - home!.Time - passed;

    /// <param name="end">As it is on the clock that was seen last.</param>
    /// <param name="before">As it was before the leap; 0 if it wasn't there.</param>
    internal double End(double end, double before)
    {
        var left = end - last;
        var isOld = home is not null && (left <= before - home.Time || IsSame(end, before));
        var own = isOld || left <= 0 ? Math.Min(end, now) : wasWrong ? now + left : end;
        return StillRuns(before) ? Math.Max(own, EndOf(before)) : own;
    }

    /// <summary>Nothing has begun later than now.</summary>
    internal double Begin(double start, double? before) => Math.Min(before ?? start, now);

    internal List<LimitData> Grants(List<LimitData> grants, List<LimitData>? before)
    {
        var old = before ?? [];
        var longest = old.Select(grant => grant.time - home!.Time).DefaultIfEmpty().Max();
        return
        [
            .. old.Where(grant => StillRuns(grant.time)).Select(grant => new LimitData { num = grant.num, time = EndOf(grant.time) }),
            .. grants.Where(grant => grant.time - last > longest && !old.Exists(same => IsSame(same.time, grant.time)))
                .Select(grant => new LimitData { num = grant.num, time = End(grant.time, 0) }),
        ];
    }

    static bool IsSame(double one, double other) => Math.Abs(one - other) < 1;
}
