/*
 * Checks when live events start, end, get announced and reset, using the player data and
 * EventsControl without any screen. Open starts the game, sets the level and builds a fresh
 * control; the tests then move the clock and call RefreshData to bring the events up to date.
 * Times are compared as hours since the first Open, which is noon on a Thursday.
 */
using BrickVolley.Tests.Player;

namespace BrickVolley.Tests.Features;

/// <summary>The clock begins on a Thursday at noon.</summary>
public sealed class EventScheduleTests : PlayerGame
{
    const int hoursOfTest = 4 * 7 * 24;

    EventsControl events = null!;
    /// <summary>
    /// Timestamp of the first Open, the zero of all hours in the tests. Zero means that it isn't
    /// set yet.
    /// </summary>
    double firstHour;

    double Hour => (GameHelper.GetCurTimestamp() - firstHour) / 3600;

    [Fact]
    public void Four_weeks_of_events_lose_and_double_nothing_however_often_the_game_is_closed()
    {
        Open(level: 70);
        var windows = new Dictionary<E_EventSign, List<(int Start, int End)>>();
        var wins = new Dictionary<E_EventSign, int>();
        for (var hour = 0; hour < hoursOfTest; hour++)
        {
            foreach (var window in Running())
            {
                var sign = window.eventSign;
                // Rounding to whole hours removes the seconds that the test itself spends running,
                // so one window gives the same pair each time it is seen.
                var span = ((int)Math.Round((window.StartTime - firstHour) / 3600), (int)Math.Round((window.EndTime - firstHour) / 3600));
                if (!windows.TryGetValue(sign, out var known))
                    windows[sign] = known = [];
                // A span that differs from the last one is a new window. If an old window came
                // back, it would be listed twice and break the comparisons at the end.
                if (known.Count == 0 || known[^1] != span)
                {
                    known.Add(span);
                    wins[sign] = 0;
                    // A new window has to start unentered and without gifts, though the previous
                    // one was entered and written to each hour.
                    Assert.Equal((-1, 0), (window.EnterTimes, window.GettedGiftNum));
                }
                // The test counts wins beside the game: a win lost at a restart, or counted twice,
                // shows up in the next hour.
                Assert.Equal(wins[sign], window.Score);
                wins[sign]++;
                // The -1 for start and end leaves the window's times alone. Entering once makes
                // the reset to -1 in the next window visible.
                Manager.SetEventData(sign, -1, 1, window.Score + 1, -1, -1, 5);
            }
            Host.Run(0.2f);
            // Every fifth hour passes with the game closed, the others with it open, so both ways
            // of noticing a change are used.
            if (hour % 5 == 0)
                Host.Close();
            Host.Jump += TimeSpan.FromHours(1);
            if (hour % 5 == 0)
                Open(level: 70);
            else
                events.RefreshData();
        }
        // Runs 72 hours and rests 48, so a new window starts every 120 hours.
        Assert.Equal([(0, 72), (120, 192), (240, 312), (360, 432), (480, 552), (600, 672)], windows[E_EventSign.OneShot]);
        // Runs 48 hours and rests 24, which makes ten starts within the 672 hours.
        Assert.Equal([.. Enumerable.Range(0, 10).Select(static run => (72 * run, 72 * run + 48))], windows[E_EventSign.WinRepeatedly]);
        // Thursdays, and from Friday to Sunday, in UTC
        Assert.Equal([.. Enumerable.Range(0, 5).Select(static week => (168 * week - 12, 168 * week + 12))], windows[E_EventSign.Cactus]);
        // Friday begins at hour 12 and Sunday ends at 84.
        Assert.Equal([.. Enumerable.Range(0, 4).Select(static week => (168 * week + 12, 168 * week + 84))], windows[E_EventSign.MedalRank]);
        Assert.Empty(Warnings);
    }

    /// <param name="away">Hours.</param>
    /// <param name="start">Of the window after that.</param>
    [Theory]
    [InlineData(72, 0, "")] // neither running nor replaced in its last moment
    [InlineData(73, 120, "announced")]
    [InlineData(122, 120, "running")]
    [InlineData(202, 240, "announced")]
    [InlineData(5000, 5040, "announced")]
    public void A_player_who_comes_back_finds_the_present_window_or_the_next(double away, int start, string state)
    {
        Open(level: 40);
        (Player.OneShotBuy, Player.WithDrawnCount) = (true, 2);
        // The object is kept across the refresh, which moves it to the next window in place. With
        // 5000 hours away, the window from 4920 to 4992 is over, so the next is 42 * 120 = 5040.
        var window = Player.EventDatas.Find(static window => window.eventSign == E_EventSign.OneShot)!;
        Host.Jump += TimeSpan.FromHours(away);
        events.RefreshData();

        Assert.Equal(start, (window.StartTime - firstHour) / 3600, 1e-3);
        Assert.Equal(state, events.Oneshoot == window ? "running" : events.UpComDatas.Contains(window) ? "announced" : "");
        // What was bought and drawn belongs to one window: it stays while the first is kept and is
        // cleared once it is replaced.
        Assert.Equal(start == 0 ? (true, 2) : (false, 0), (Player.OneShotBuy, Player.WithDrawnCount));
    }

    [Fact]
    public void Events_appear_with_the_players_level_and_are_new_until_the_page_closes()
    {
        Open(level: 17);
        Assert.Equal((0, 18), (events.EventCount, events.mUnlockLevel));
        Player.CurrentLevelNum = 18;
        events.RefreshData();
        Assert.True(events is { EventCount: 1, OpenRepeatedWin: true, OpenOneshoot: false } && events.showNewObj());
        // Closing the page marks the listed events as seen.
        events.Release();
        Assert.False(events.showNewObj());

        Host.Jump += TimeSpan.FromHours(49);
        // The window of 48 hours is over and nothing was refreshed, so reading these properties
        // has to retire it. The second read must not disturb what the first did.
        Assert.Equal("00:00:00", events.RepeatedTime);
        Assert.Equal("00:00:00", events.RepeatedTime);
        Assert.Equal((false, 1), (events.OpenRepeatedWin, events.UpComDatas.Count));
        Host.Jump += TimeSpan.FromHours(24);
        events.RefreshData();
        // At hour 73 the next window has opened, and it counts as new although the last one was
        // seen.
        Assert.True(events.showNewObj());
    }

    [Fact]
    public void A_race_is_listed_with_its_end_until_the_player_has_seen_how_it_ended()
    {
        Open(level: GameSetting.mRaceRankUnlockLV);
        // 4 is Thursday, the day on which the clock begins.
        Player.RaceRankInWeekDays = [4];
        Manager.CurSettingInfo.RaceEndTime = 0;
        events.RefreshData();
        var race = events.RaceRank;
        Assert.Equal(0, race?.EndTime);
        Manager.CurSettingInfo.RaceEndTime = GameHelper.GetCurTimestamp() + 3600;
        events.RefreshData();
        // The entry from the first refresh is updated, not replaced, so the reference held here
        // shows the new end.
        Assert.Equal(Manager.CurSettingInfo.RaceEndTime, race!.EndTime);
        Host.Jump += TimeSpan.FromHours(2);
        events.RefreshData();
        Assert.NotNull(events.RaceRank);
        // It is still Thursday, so only the closed stage can take the race off the list.
        Player.ShowRaceRank = RaceStage.Closed;
        events.RefreshData();
        Assert.Null(events.RaceRank);
    }

    /// <summary>Windows keep what they had left, and none that is over runs again.</summary>
    [Fact]
    public void Setting_the_clock_back_prolongs_no_window()
    {
        Open(level: 40);
        Host.Jump += TimeSpan.FromHours(49);
        events.RefreshData();
        Host.Run(2);
        var lengths = Lengths();
        Host.Jump -= TimeSpan.FromDays(300);
        Host.Run(2);
        Assert.Equal(lengths, Lengths());

        // Writes the hours that each window has left with one decimal, so the two seconds run in
        // between hardly matter. Equal texts after the jump mean that the windows moved with the
        // clock.
        string[] Lengths() =>
        [
            .. Player.EventDatas.Select(static window => (window.eventSign, window.EndTime - GameHelper.GetCurTimestamp()))
                .Select(static window => $"{window.eventSign} {window.Item2 / 3600:F1}"),
        ];
    }

    /// <summary>
    /// Joins the lists of events that run now; the announced ones in UpComDatas are left out.
    /// </summary>
    List<EventData> Running() => [.. events.ETDatas, .. events.BLDatas, .. events.RDatas];

    /// <summary>
    /// The level has to be set before the refresh, which picks the events by it. Later calls keep
    /// firstHour, so hours stay comparable across restarts.
    /// </summary>
    void Open(int level)
    {
        Start();
        Player.CurrentLevelNum = level;
        events = new EventsControl(UIKey.UI_Events);
        events.RefreshData();
        if (firstHour == 0)
            firstHour = GameHelper.GetCurTimestamp();
    }
}
