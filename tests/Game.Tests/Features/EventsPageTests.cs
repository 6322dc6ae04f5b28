/*
 * Checks the cards of the events page: where each leads, when it comes and goes, and how it looks
 * once its event is over. Most tests first write event data into the player and the settings, then
 * call Open, since the page builds its rows from that data. Running and Announced read the rows of
 * the live page anew at each call, so they show what a player would see at that moment.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class EventsPageTests : HomeTest
{
    const double hour = ConstValue.SecondsOfHour;

    static EventsPanel Page => World.Find<EventsPanel>()!;

    /// <summary>
    /// Rows without an EventItem, such as announcements, give null and are dropped by OfType.
    /// </summary>
    static IEnumerable<E_EventSign> Running => Page.tran_Content.Children.Select(static row => row.Get<EventItem>()).OfType<EventItem>().Select(static item => item.Sign);

    static int Announced => Page.tran_Content.Children.Count(static row => row.Get<UpcomingItem>() is not null);

    [Theory]
    [InlineData(E_EventSign.OneShot, -1, UIKey.UI_OneShotEventBox)]
    [InlineData(E_EventSign.OneShot, 3, UIKey.UI_OneShot)]
    [InlineData(E_EventSign.OneShot, 5, UIKey.UI_OneShotEventBox)] // all tickets are used
    [InlineData(E_EventSign.WinRepeatedly, 0, UIKey.UI_RepeatedWin)]
    [InlineData(E_EventSign.Cactus, 0, UIKey.UI_CactusBox)]
    [InlineData(E_EventSign.MedalRank, 0, UIKey.UI_MedalRankOpen)]
    [InlineData(E_EventSign.RaceRank, 0, UIKey.UI_RaceRankStart)]
    [InlineData(E_EventSign.RaceRank, 1, UIKey.UI_RaceRank)]
    [InlineData(E_EventSign.Halloween, 0, UIKey.UI_HalloWeenRewardPanel)]
    public void A_card_leads_to_its_event(E_EventSign sign, int entries, string screen)
    {
        // A Friday, so that the medal round has opened
        Host.Jump += TimeSpan.FromDays(1);
        Player.EventDatas.Clear();
        // 5 is Friday, the day the clock was just moved to, so a race is offered.
        Player.RaceRankInWeekDays = [5];
        var now = GameHelper.GetCurTimestamp();
        // Events 1 to 4 get a window from an hour ago to an hour ahead, all with the entry count
        // of the case.
        foreach (var running in Enumerable.Range(1, 4))
            Manager.SetEventData((E_EventSign)running, now - hour, entries, 0, now + hour, 0, 0);
        // An end time marks a race that was joined: with 0 entries the card leads to the start
        // screen, with 1 to the race itself.
        Settings.RaceEndTime = entries > 0 ? now + hour : 0;
        Settings.CreateHalloWeenEvent(now, now + hour, 560, 20);
        Open();

        // Each sign after the first value of the enum must have exactly one card; the order on the
        // page is free.
        Assert.Equal(Enum.GetValues<E_EventSign>().Skip(1).Order(), Running.Order());
        // Opening the page has shown screens too; only those that the card opens may count.
        Shown.Clear();
        var card = Page.tran_Content.Children.First(row => row.Get<EventItem>()?.Sign == sign);
        card.Get<EventItem>()!.btn_Item.Clicked!();
        Assert.Contains(screen, Shown);
    }

    [Fact]
    public void Cards_come_and_go_with_the_clock_while_one_looks_at_them()
    {
        Player.EventDatas.Clear();
        Open(level: 18);
        // At level 18 only this event is unlocked, and its first window lasts 48 hours.
        Assert.Equal([E_EventSign.WinRepeatedly], Running);
        Assert.True(Page.Node.GetAllBelow<EventItem>().Single().ShowNew());

        Host.Jump += TimeSpan.FromHours(48.1);
        // The page stays open and has to swap the card for an announcement by itself within about
        // two seconds.
        Host.Run(2.1f);
        Assert.Equal((0, 1), (Running.Count(), Announced));
        // Now at 72.1 hours, just inside the next window, which starts at 72.
        Host.Jump += TimeSpan.FromHours(24);
        Host.Run(2.1f);
        Assert.Equal((1, 0), (Running.Count(), Announced));

        UIManager.Ins.Show(UIKey.UI_Main);
        Host.Run(0.5f);
        UIManager.Ins.Show(UIKey.UI_Events);
        Host.Run(0.5f);
        // Leaving the page counts as having seen its cards, so the seal is gone on return.
        Assert.False(Page.Node.GetAllBelow<EventItem>().Single().ShowNew());
        Assert.Empty(Errors);
    }

    [Fact]
    public void What_is_over_stays_until_its_result_was_seen()
    {
        Host.Jump += TimeSpan.FromDays(1);
        var now = GameHelper.GetCurTimestamp();
        Player.EventDatas.Clear();
        // The next round runs already, but the card leads to the last one.
        Manager.SetEventData(E_EventSign.MedalRank, now - hour, -1, 0, now + hour, 0, 0);
        (Settings.MedalRankStartTime, Settings.MedalRank) = (now - 100 * hour, MedalStage.Playing);
        (Settings.RaceEndTime, Player.ShowRaceRank, Player.RaceRankInWeekDays) = (now - 1, RaceStage.Won, []);
        // The medal round of 100 hours ago is over but still has the stage Playing, and the race
        // ended a second ago with no further race day set. Both cards therefore wait for the
        // player to look at the result.
        Open();
        Host.Run(2.1f);
        var cards = Page.Node.GetAllBelow<EventItem>().Where(static card => card.Sign is E_EventSign.MedalRank or E_EventSign.RaceRank).ToList();
        // Neither may carry the seal of a new event, even though a new medal window is running.
        Assert.Equal([("Finished", false), ("Finished", false)], cards.Select(static card => (card.txt_time.Text, card.obj_new.Active)));
    }

    /// <summary>A title may be as long as its place.</summary>
    [Fact]
    public void No_seal_covers_a_title()
    {
        // Only kinds of card that can show the seal matter here.
        foreach (var kind in ScreenPart.All<EventItem>().Where(static kind => kind.ShowNew()))
        {
            var card = Assets.Get<Node>(kind.Address).Copy(UIManager.Ins.UIRoot!);
            var item = card.Need<EventItem>();
            // Both bounds are taken in the card's own space, so its place or scale on the screen
            // has no influence.
            Assert.False(item.txt_name.RectNode.BoundsIn(card).Overlaps(((RectNode)item.obj_new).BoundsIn(card)), kind.Address);
        }
    }

    /// <summary>
    /// The level has to be set before the page is shown, because it decides which events are
    /// listed. The default of 70 unlocks the events that these tests use.
    /// </summary>
    void Open(int level = 70)
    {
        Player.CurrentLevelNum = level;
        UIManager.Ins.Show(UIKey.UI_Events);
        Host.Run(0.5f);
    }
}
