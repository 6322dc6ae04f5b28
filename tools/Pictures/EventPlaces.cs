/*
 * Stages the events page for players in different situations. A place describes the player's
 * events through Plan, in hours from now, and hands this to Home, which passes it to
 * HomePlaces.Visit and then closes the boxes that pop up. Open shows the page afterwards. Visit
 * joins these steps for the usual mix of events, whose dates and scores Prepare derives from a few
 * parameters. The state lives in the global PlayerInfoManager, so each preparation clears the old
 * event data before it plans new ones.
 */
using static BrickVolley.E_EventSign;

namespace BrickVolley.Pictures;

/// <summary>The events page as it changes from week to week.</summary>
static class EventPlaces
{
    const double hour = ConstValue.SecondsOfHour;

    /// <summary>All is new.</summary>
    [Place]
    static IEnumerator<Wait> EventsNew(Hand hand) => Visit(hand, isOld: false);

    [Place]
    static IEnumerator<Wait> Events(Hand hand) => Visit(hand);

    [Place]
    static IEnumerator<Wait> EventsEnd(Hand hand)
    {
        yield return hand.Run(Events(hand));
        yield return hand.Run(ScrollToEnd());
    }

    /// <summary>No tickets are left, the race hasn't begun, the cactus is grown up.</summary>
    [Place]
    static IEnumerator<Wait> EventsUsedUp(Hand hand) => Visit(hand, tickets: 5, wins: 4, cactus: 25, isRacing: false);

    [Place]
    static IEnumerator<Wait> EventsUsedUpEnd(Hand hand)
    {
        yield return hand.Run(EventsUsedUp(hand));
        yield return hand.Run(ScrollToEnd());
    }

    [Place]
    static IEnumerator<Wait> EventsAllWon(Hand hand) => Visit(hand, wins: 9);

    /// <summary>What a young player finds between two streaks.</summary>
    [Place]
    static IEnumerator<Wait> EventsNothingRuns(Hand hand)
    {
        // The one event left starts in 5 hours and ends in 53, so the page has something to
        // announce but nothing that runs. EventsTip needs this for its UpcomingItem.
        yield return hand.Run(Home(hand, 25, static player =>
        {
            player.CurPlayerInfo.EventDatas.Clear();
            Plan(WinRepeatedly, 5, 53);
        }));
        yield return hand.Run(Open());
    }

    [Place]
    static IEnumerator<Wait> EventsHalloween(Hand hand)
    {
        yield return hand.Run(Home(hand, 25, static player =>
        {
            player.CurPlayerInfo.EventDatas.Clear();
            Plan(WinRepeatedly, -5, 43, 2);
            // This event is given local time, unlike those of Plan, which use GetCurTimestamp.
            var now = GameHelper.GetNowLocalTimestamp();
            player.CurSettingInfo.CreateHalloWeenEvent(now, now + 90 * hour, 560, 20);
            // The player data must exist by now, so the event has to be created first.
            player.CurSettingInfo.halloweenPlayerData!.tokenCount = 3;
        }));
        yield return hand.Run(Open());
    }

    /// <summary>A race and a round whose results are owed, here and at home.</summary>
    [Place]
    static IEnumerator<Wait> EventsOver(Hand hand)
    {
        yield return hand.Run(Home(hand, 60, static player =>
        {
            // The race ended a second ago and is marked as won, and the medal round began 100
            // hours ago but still counts as Playing: both are over with their results not yet
            // shown.
            var now = GameHelper.GetCurTimestamp();
            player.CurPlayerInfo.EventDatas.Clear();
            Plan(MedalRank, -5, 43);
            (player.CurSettingInfo.RaceEndTime, player.CurPlayerInfo.ShowRaceRank) = (now - 1, RaceStage.Won);
            (player.CurSettingInfo.MedalRankStartTime, player.CurSettingInfo.MedalRank) = (now - 100 * hour, MedalStage.Playing);
        }));
        // The home page is filmed before Open covers it.
        yield return hand.Film("athome", 1, 0.1f);
        yield return hand.Run(Open());
    }

    [Place]
    static IEnumerator<Wait> EventsOpen(Hand hand)
    {
        // Calls Prepare and Show itself instead of Visit, because Open would wait 1.6 seconds and
        // the opening would be over before filming starts. The values are the defaults of Visit,
        // except that the events are not old.
        yield return hand.Run(Prepare(hand, false, 1, 2, 12, true));
        UIManager.Ins.Show(UIKey.UI_Events);
        yield return hand.Film("eventsopen", 14, 0.07f);
    }

    /// <summary>A tap on what is only announced.</summary>
    [Place]
    static IEnumerator<Wait> EventsTip(Hand hand)
    {
        yield return hand.Run(EventsNothingRuns(hand));
        yield return hand.Click(World.Find<UpcomingItem>()!.Node);
        yield return Wait.Seconds(0.5f);
    }

    static IEnumerator<Wait> Visit(Hand hand, bool isOld = true, int tickets = 1, int wins = 2, int cactus = 12, bool isRacing = true)
    {
        yield return hand.Run(Prepare(hand, isOld, tickets, wins, cactus, isRacing));
        yield return hand.Run(Open());
    }

    /// <summary>
    /// Plans four events around the present. OneShot takes wins as its score and tickets as its
    /// entries, or -1 entries while the events are new. Without a race, MedalRank moves from the
    /// span of -20 to 52 hours to that of 40 to 112, so it keeps its 72 hours but lies in the
    /// future, and the race is Closed with end time 0.
    /// </summary>
    static IEnumerator<Wait> Prepare(Hand hand, bool isOld, int tickets, int wins, int cactus, bool isRacing) => Home(hand, 70, player =>
    {
        player.CurPlayerInfo.EventDatas.Clear();
        Plan(OneShot, -40, 32, wins, isOld ? tickets : -1, isOld);
        Plan(WinRepeatedly, -20, 28, 2, isOld: isOld);
        Plan(E_EventSign.Cactus, -8, 16, cactus, isOld: isOld);
        Plan(MedalRank, isRacing ? -20 : 40, isRacing ? 52 : 112, isOld: isOld);
        var now = GameHelper.GetCurTimestamp();
        player.CurPlayerInfo.RaceRankInWeekDays = [0, 1, 2, 3, 4, 5, 6];
        (player.CurSettingInfo.RaceEndTime, player.CurPlayerInfo.ShowRaceRank) = isRacing ? (now + 3.4 * hour, RaceStage.Shown) : (0, RaceStage.Closed);
    });

    /// <summary>Until all that opens by itself is closed.</summary>
    static IEnumerator<Wait> Home(Hand hand, int level, Action<PlayerInfoManager> prepare)
    {
        yield return hand.Run(HomePlaces.Visit(hand, level, prepare));
        // Boxes may follow one another, so the check is repeated after each step back, with half a
        // second for the box to go. The loop doesn't end while some box stays open.
        while (UIManager.Ins.HasBox)
        {
            UIManager.Ins.OnClickBack();
            yield return Wait.Seconds(0.5f);
        }
    }

    /// <summary>
    /// Start and end are hours relative to now, negative for the past: -8 and 16 make an event that
    /// began 8 hours ago and ends in 16. The mark for old is set after the data of the same event
    /// has been written.
    /// </summary>
    static void Plan(E_EventSign sign, double start, double end, int score = 0, int entries = 0, bool isOld = true)
    {
        var now = GameHelper.GetCurTimestamp();
        PlayerInfoManager.instance.SetEventData(sign, now + start * hour, entries, score, now + end * hour, 96 * hour, 0);
        PlayerInfoManager.instance.SetEventOld(sign, isOld);
    }

    static IEnumerator<Wait> Open()
    {
        UIManager.Ins.Show(UIKey.UI_Events);
        yield return Wait.Seconds(1.6f);
    }

    static IEnumerator<Wait> ScrollToEnd()
    {
        // Position 0 is the lower end of the page.
        World.Find<EventsPanel>()!.Scroll.VerticalPosition = 0;
        yield return Wait.Seconds(0.3f);
    }
}
