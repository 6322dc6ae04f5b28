namespace BrickVolley;

/// <summary>
/// Keeps what the records say of time sound when the device's clock is wrong. Whether a leap of the clock was right shows
/// only later, so each is marked: when the clock comes back, so does what the leap has taken.
/// </summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>Shorter absences take nothing that would be missed.</summary>
    const double shortAbsence = 10 * ConstValue.SecondsOfMin;

    /// <summary>Who is away for longer may as well come from a wrong date.</summary>
    const double longAbsence = 3 * ConstValue.SecondsOfDay;

    const int mostMarks = 16;

    /// <summary>The file of the leaps.</summary>
    byte[]? clockMarks;

    /// <summary>Before anything looks at the time and finds itself over.</summary>
    void RememberClock()
    {
        var (last, now) = (CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (last == 0 || Math.Abs(now - last) < shortAbsence)
            return;
        var marks = ReadMarks();
        if (marks.Exists(mark => mark.Time == last && mark.Player.PlayedTime == CurPlayerInfo.PlayedTime))
            return;
        marks.Add(new() { Time = last, Player = CurPlayerInfo, Settings = CurSettingInfo });
        if (marks.Count > mostMarks)
            marks.Remove(LeastMissed(marks));
        Keep(marks);
    }

    /// <summary>
    /// The mark whose successor knows nearly the same: the fewest gifts have ended between them, and the least time lies there.
    /// So the last mark in which a gift still ran stays, however often the game is started on wrong dates.
    /// </summary>
    static ClockMark LeastMissed(List<ClockMark> marks) => marks.Zip(marks.Skip(1)).MinBy(static pair =>
        (pair.First.Running.Except(pair.Second.Running).Count(), Math.Abs(pair.Second.Time - pair.First.Time))).First;

    /// <summary>The goods of the day look after themselves; see <see cref="PlayerInfo7.Day"/>.</summary>
    void FollowClock()
    {
        var (player, last, now) = (CurPlayerInfo, CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (Math.Abs(now - last) >= shortAbsence)
            FollowLeap(last, now);
        else if (now < last)
            Follow(new(last, now, null, null, 0));
        else
            player.PlayedTime += now - last;
        if (now - last is < -shortAbsence or > longAbsence)
            player.SteadySince = now;
        player.SeenTime = now;
    }

    /// <summary>
    /// Home is the latest date before this one; a clock may return some minutes early. All that was visited since may have been
    /// wrong, and have ended what was given on the way.
    /// </summary>
    void FollowLeap(double last, double now)
    {
        RememberClock();
        var marks = ReadMarks();
        if (now - last is > 0 and <= longAbsence && last - CurPlayerInfo.SteadySince >= ConstValue.SecondsOfDay)
        {
            // These days come by themselves. What a wrong clock has once shown of them counts no more.
            if (marks.RemoveAll(mark => mark.Time > last && mark.Time < now + shortAbsence) > 0)
                Keep(marks);
            return;
        }
        var home = marks.Where(mark => mark.Time < now + shortAbsence && (now < last || mark.Time > last)).MaxBy(static mark => mark.Time);
        if (home is null && now >= last)
            return;
        Follow(new(last, now, home, null, PlayedSince(home)));
        foreach (var visit in home is null ? marks : marks.Skip(marks.IndexOf(home) + 1))
            Follow(new(now, now, home, visit, PlayedSince(visit)));
    }

    double PlayedSince(ClockMark? mark) => mark is null ? 0 : CurPlayerInfo.PlayedTime - mark.Player.PlayedTime;

    void Follow(ClockReturn clock)
    {
        CurPlayerInfo.Follow(clock);
        CurSettingInfo.Follow(clock, CurPlayerInfo);
        SaveData();
    }

    /// <summary>Each time anew, so that nobody else changes them.</summary>
    List<ClockMark> ReadMarks() => clockMarks is null ? [] : SaveReader.Read<ClockMarks>(clockMarks)!.Marks;

    void Keep(List<ClockMark> marks)
    {
        clockMarks = SaveWriter.Write(new ClockMarks { Marks = marks });
        SaveData();
    }
}
