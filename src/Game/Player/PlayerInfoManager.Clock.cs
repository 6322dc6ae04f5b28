namespace BrickVolley;

/// <summary>
/// Keeps what the records say of time sound when the device's clock is wrong. Whether a leap of the clock was right shows
/// only later, so each is marked: when the clock comes back, so does what the leap has taken.
/// </summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>Shorter absences take nothing that would be missed.</summary>
    const double shortAbsence = 10 * ConstValue.SecondsOfMin;

    /// <summary>Longer ones don't count as time that has surely passed.</summary>
    const double longAbsence = 20 * ConstValue.SecondsOfDay;

    /// <summary>Who sets a clock by hand may be that far off.</summary>
    const double clockError = 3 * ConstValue.SecondsOfHour;

    const int mostMarks = 8;

    /// <summary>The file of the leaps.</summary>
    byte[]? clockMarks;

    /// <summary>Before anything looks at the time and finds itself over.</summary>
    void RememberClock()
    {
        var (last, now) = (CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (last == 0 || Math.Abs(now - last) < shortAbsence)
            return;
        var marks = ReadMarks();
        if (marks.Exists(mark => mark.Time == last))
            return;
        var lived = LivedUntil(now, HomeOf(last, now));
        marks.Add(new() { Time = last, Lived = lived, Player = CurPlayerInfo, Settings = CurSettingInfo });
        if (marks.Count > mostMarks)
            marks.Remove(LeastMissed(marks, lived));
        Keep(marks);
    }

    /// <summary>
    /// A date that was only visited on the way is missed least. Of others, the clock can come back to one only until it has
    /// reached the next in the calendar. So the last mark before a leap stays, however often the game is started on wrong dates.
    /// </summary>
    static ClockMark LeastMissed(List<ClockMark> marks, double lived)
    {
        var ordered = marks.OrderBy(static mark => mark.Time).ToList();
        return ordered.Zip(ordered.Skip(1))
            .MinBy(pair => (!pair.First.Player.HasLeapt, pair.Second.Time - pair.First.Time - (lived - pair.First.Lived))).First;
    }

    /// <summary>The goods of the day look after themselves; see <see cref="PlayerInfo7.Day"/>.</summary>
    void FollowClock()
    {
        var (player, last, now) = (CurPlayerInfo, CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (now < last || now - last >= shortAbsence)
            FollowLeap(last, now);
        else
            player.LivedTime += now - last;
        player.SeenTime = now;
    }

    void FollowLeap(double last, double now)
    {
        RememberClock();
        var (player, home) = (CurPlayerInfo, HomeOf(last, now));
        var lived = LivedUntil(now, home);
        if (home is not null || now < last)
        {
            var clock = new ClockReturn(last, now, home, home is null ? 0 : LivedSince(home, now), now < last || now - last >= longAbsence);
            player.Follow(clock);
            CurSettingInfo.Follow(clock, player);
            SaveData();
        }
        player.LivedTime = lived;
        if (last > 0 && Math.Abs(now - last) >= shortAbsence)
            player.HasLeapt = IsLeap(now - last, home);
    }

    /// <summary>It goes on from the latest time that was seen before it; none if that is the last one, or close to it.</summary>
    ClockMark? HomeOf(double last, double now) => last == 0 || Math.Abs(now - last) < shortAbsence ? null : ReadMarks()
        .Where(mark => mark.Time <= now && (now < last || mark.Time > last + shortAbsence)).MaxBy(static mark => mark.Time);

    /// <summary>An absence counts if neither it nor the one before was a leap.</summary>
    double LivedUntil(double now, ClockMark? home)
    {
        var (player, absence) = (CurPlayerInfo, now - CurPlayerInfo.SeenTime);
        return player.HasLeapt || IsLeap(absence, home) ? player.LivedTime : player.LivedTime + absence;
    }

    /// <summary>
    /// The absence after that time may have been a leap of its own. It was none if the clock now shows less time than was
    /// played since, for then this isn't the date to come back to.
    /// </summary>
    double LivedSince(ClockMark home, double now)
    {
        var played = CurPlayerInfo.LivedTime - home.Lived;
        return now - home.Time < played - clockError ? CurPlayerInfo.LivedTime - home.Player.LivedTime : played;
    }

    static bool IsLeap(double absence, ClockMark? home) => home is not null || absence is < 0 or >= longAbsence;

    /// <summary>Each time anew, so that nobody else changes them.</summary>
    List<ClockMark> ReadMarks() => clockMarks is null ? [] : SaveReader.Read<ClockMarks>(clockMarks)!.Marks;

    void Keep(List<ClockMark> marks)
    {
        clockMarks = SaveWriter.Write(new ClockMarks { Marks = marks });
        SaveData();
    }
}
