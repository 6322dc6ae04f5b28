namespace BrickVolley;

/// <summary>
/// What becomes of times when the clock has gone back, or has come back to where it was. What there was at home is as it was
/// there; what was given since keeps what it had left.
/// </summary>
/// <param name="last">The time that was seen last.</param>
/// <param name="now">Earlier than that, or later than a time that was seen before it.</param>
/// <param name="home">How all was when the clock leapt; null if it never did.</param>
/// <param name="visit">How all was on a date that was visited since; null at first, while it is about home.</param>
/// <param name="played">What has surely passed since then.</param>
sealed class ClockReturn(double last, double now, ClockMark? home, ClockMark? visit, double played)
{
    /// <summary>Clocks are often some hours off, by a time zone at most.</summary>
    const double smallError = 15 * ConstValue.SecondsOfHour;

    readonly double passed = home is null || visit is not null ? played : Math.Max(now - home.Time, played);

    internal double Now => now;

    internal ClockMark? Mark => visit ?? home;

    internal ClockMark? Home => home;

    internal bool IsHome => visit is null;

    /// <summary>It has begun and isn't over, so it is no matter of another time.</summary>
    internal bool IsOn(double start, double end) => start <= now && now < end;

    /// <summary>What was running then still is.</summary>
    internal bool StillRuns(double before) => Mark is not null && before - Mark.Time > passed;

    /// <summary>When something ends that was to end at <paramref name="before"/> then.</summary>
    internal double EndOf(double before) => now + (before - Mark!.Time - passed);

    /// <summary>
    /// Home may be a date that a clock had shown too early, some hours before it came by itself. Then time has gone on as always.
    /// But a clock that leaps in the running game is being set right.
    /// </summary>
    internal static bool MayComeByItself(double last, double now, ClockMark? home) =>
        !GlobalValue.gameLoading && now > last && home?.Time < last + smallError;

    /// <summary>The same on this clock, with what it had left.</summary>
    internal double Move(double time) => MayComeByItself(last, now, home) ? time : time > last ? now + (time - last) : Math.Min(time, now);

    /// <summary>The same as it was then.</summary>
    internal double Restore(double before) => StillRuns(before) ? EndOf(before) : Math.Min(before, now);

    /// <summary>When a gift ends, and its number: the present one or that of then, whichever lasts longer.</summary>
    /// <param name="given">
    /// For how many seconds it was given since home; 0 if nobody knows. One that made another one longer on the way holds what
    /// that had left on a wrong date, and mustn't bring more of it home.
    /// </param>
    internal (double End, int Number) Longer((double End, int Number) gift, (double End, int Number) before, double given = 0)
    {
        var latest = home is null || given == 0 ? double.MaxValue : now + given;
        if (IsHome)
            gift.End = WasAtHome(gift.Number) ? Math.Min(gift.End, now) : Math.Min(Move(gift.End), latest);
        if (IsHome != WasAtHome(before.Number) || !StillRuns(before.End))
            return gift;
        var end = IsHome ? EndOf(before.End) : Math.Min(EndOf(before.End), latest);
        return end > gift.End ? (end, before.Number) : gift;
    }

    /// <summary>When something was done last.</summary>
    internal double Last(double time, double? before) => Math.Min(Math.Max(time, before ?? time), now);

    /// <summary>Nothing has begun later than now.</summary>
    internal double Begin(double start, double? before) => Math.Min(before ?? start, now);

    /// <summary>Those of older saves have no numbers, so several may seem the same one.</summary>
    internal List<LimitData> Grants(List<LimitData> grants, List<LimitData>? before)
    {
        before ??= [];
        var ended = before.Where(old => !grants.Exists(grant => grant.Number == old.Number))
            .Select(static old => new LimitData { num = old.num, Number = old.Number });
        List<LimitData> all = [.. grants, .. ended];
        foreach (var grant in all)
            grant.time = Longer((grant.time, grant.Number), (before.Find(old => old.Number == grant.Number)?.time ?? 0, grant.Number)).End;
        all.RemoveAll(grant => grant.time <= now);
        return all;
    }

    bool WasAtHome(int number) => home is not null && number <= home.Player.EventNumber;
}
