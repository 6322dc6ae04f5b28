namespace BrickVolley;

/// <summary>
/// Keeps what the records say of time sound when the device's clock is wrong. Whether a leap of the clock was right shows
/// only later, so each is marked: when the clock comes back, so does what the leap has taken.
/// </summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>Shorter absences take nothing that would be missed.</summary>
    const double shortAbsence = 10 * ConstValue.SecondsOfMin;

    const int mostMarks = 16;

    /// <summary>The file of the leaps.</summary>
    byte[]? clockMarks;

    /// <summary>Before anything looks at the time and finds itself over.</summary>
    /// <returns>All marks, to look at only: the new one holds the running records.</returns>
    List<ClockMark> RememberClock()
    {
        var (last, now) = (CurPlayerInfo.SeenTime, GameHelper.GetCurTimestamp());
        if (last == 0 || !IsLeap(now))
            return [];
        var marks = ReadMarks();
        // Who first came on a later date, and has done nothing there, has nothing to find again.
        if (marks.Exists(IsHere) || marks.Count == 0 && now < last && CurPlayerInfo.Deeds == 1)
            return marks;
        marks.Add(new() { Time = last, Player = CurPlayerInfo, Settings = CurSettingInfo });
        if (marks.Count > mostMarks)
            marks.Remove(LeastMissed(marks));
        Keep(marks);
        return marks;
    }

    /// <summary>
    /// The mark whose successor knows nearly the same: the fewest gifts have ended between them, and the least time lies there.
    /// So the last mark in which a gift still ran stays, however often the game is started on wrong dates.
    /// </summary>
    static ClockMark LeastMissed(List<ClockMark> marks) => marks.Zip(marks.Skip(1)).SkipLast(1).MinBy(static pair =>
        (pair.First.Running.Except(pair.Second.Running).Count(), Math.Abs(pair.Second.Time - pair.First.Time))).First;

    /// <summary>The goods of the day look after themselves; see <see cref="PlayerInfo7.Day"/>.</summary>
    internal void FollowClock()
    {
        var now = GameHelper.GetCurTimestamp();
        var isAsBefore = false;
        // Most leaps are absences: then there is nothing to come back to.
        if (IsLeap(now) && (HomeOf(RememberClock(), now) is not null || now < CurPlayerInfo.SeenTime))
        {
            isAsBefore = ForgetLook(now);
            if (!isAsBefore)
                FollowLeap(now);
        }
        var last = CurPlayerInfo.SeenTime;
        if (!IsLeap(now) && now < last)
            Follow(new(last, now, null, null, 0));
        else if (!IsLeap(now))
            CurPlayerInfo.PlayedTime += now - last;
        CurPlayerInfo.SeenTime = now;
        if (isAsBefore && GlobalValue.gameLoading)
            BeginAnew();
    }

    bool IsLeap(double now) => Math.Abs(now - CurPlayerInfo.SeenTime) >= shortAbsence;

    /// <summary>
    /// Who has only looked at the game on another date finds everything as it was before: nothing is lost by it, and nothing
    /// can be had.
    /// </summary>
    bool ForgetLook(double now)
    {
        var marks = ReadMarks();
        var look = marks.FindLastIndex(IsHere);
        if (look < 1 || marks[look - 1] is not { } home || home != HomeOf(marks, now) || CurPlayerInfo.Deeds != home.Player.Deeds)
            return false;
        // Or home was the wrong date, and has come by itself: on the right one the player stays longer.
        var playedAtHome = home.Player.PlayedTime - (look > 1 ? marks[look - 2].Player.PlayedTime : 0);
        if (ClockReturn.MayComeByItself(CurPlayerInfo.SeenTime, now, home) && PlayedSince(home) > 2 * playedAtHome)
            return false;
        (CurPlayerInfo, CurSettingInfo) = (home.Player, home.Settings);
        RaisePlayerVersion();
        CurPlayerInfo.Mend();
        RaiseSettingVersion();
        CurSettingInfo.Mend();
        Keep(marks[..look]);
        return true;
    }

    bool IsHere(ClockMark mark) => (mark.Time, mark.Player.PlayedTime) == (CurPlayerInfo.SeenTime, CurPlayerInfo.PlayedTime);

    /// <summary>The latest date before this one, if the clock has come back to it. It may do so some minutes early.</summary>
    ClockMark? HomeOf(List<ClockMark> marks, double now)
    {
        var last = CurPlayerInfo.SeenTime;
        return marks.Where(mark => mark.Time < now + shortAbsence && (now < last || mark.Time > last)).MaxBy(static mark => mark.Time);
    }

    /// <summary>As with a start, but for the loading screen.</summary>
    static void BeginAnew()
    {
        var screens = UIManager.Ins;
        // The other date's season has never begun.
        if (screens.GetUIControl(UIKey.UI_ClaimRewardA) is ClaimRewardControlA season)
            season.ShowOpenBox = false;
        World.Find<SystemTimeChecker>()?.checkData();
        if (Scenes.Name != "MainMenu" || screens.BoxIsOpened(UIKey.UI_Loading))
            return;
        // Before its boxes: it would open the next one.
        screens.Hide(screens.CurUI!, false);
        screens.CloseBoxes();
        screens.Hide(UIKey.UI_Reward, true);
        screens.Show(UIKey.UI_Main);
    }

    /// <summary>All that was visited since home may have been wrong, and have ended what was given on the way.</summary>
    void FollowLeap(double now)
    {
        var marks = ReadMarks();
        var home = HomeOf(marks, now);
        Follow(new(CurPlayerInfo.SeenTime, now, home, null, PlayedSince(home)));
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
