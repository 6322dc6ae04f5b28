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

    const int mostMarks = 8;

    /// <summary>The file of the leaps, if it was written in this run.</summary>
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
        marks.Add(new() { Time = last, Lived = CurPlayerInfo.LivedTime + Sure(now - last), Player = CurPlayerInfo, Settings = CurSettingInfo });
        if (marks.Count > mostMarks)
            marks.RemoveAt(0);
        Keep(marks);
    }

    /// <summary>The goods of the day look after themselves; see <see cref="PlayerInfo7.Day"/>.</summary>
    void FollowClock()
    {
        var (player, last, now) = (CurPlayerInfo, CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (now < last || now - last >= shortAbsence)
        {
            RememberClock();
            var home = HomeOf(last, now);
            if (home is not null || now < last)
            {
                var clock = new ClockReturn(last, now, home, player.LivedTime - (home?.Lived ?? 0), now < last || now - last >= longAbsence);
                player.Follow(clock);
                CurSettingInfo.Follow(clock, player);
                player.SeenTime = now;
                SaveData();
            }
        }
        player.LivedTime += Sure(now - last);
        player.SeenTime = now;
    }

    /// <summary>It goes on from the latest time that was seen before it; none if that is the last one, or close to it.</summary>
    ClockMark? HomeOf(double last, double now) => last == 0 || Math.Abs(now - last) < shortAbsence ? null : ReadMarks()
        .Where(mark => mark.Time <= now && (now < last || mark.Time > last + shortAbsence)).MaxBy(static mark => mark.Time);

    static double Sure(double absence) => absence is > 0 and < longAbsence ? absence : 0;

    /// <summary>Each time anew, so that nobody else changes them.</summary>
    List<ClockMark> ReadMarks() => (clockMarks is null ? Load<ClockMarks>(clockFile) : SaveReader.Read<ClockMarks>(clockMarks))?.Marks ?? [];

    void Keep(List<ClockMark> marks)
    {
        clockMarks = SaveWriter.Write(new ClockMarks { Marks = marks });
        SaveData();
    }
}
