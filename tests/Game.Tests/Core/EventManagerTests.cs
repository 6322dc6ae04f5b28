/*
 * Checks the event bus: order of handlers, repeated registration, changes during an event, errors
 * and the numbers of the event types. xUnit builds a new instance for each test, so bus and heard
 * start empty. Handlers write words to heard, and Raise returns what one event added.
 */
using static BrickVolley.OZKEvent;

namespace BrickVolley.Tests.Core;

public class EventManagerTests
{
    readonly EventManager bus = new();
    readonly List<string> heard = [];

    /// <summary>
    /// Clears the list first, so the result covers this event alone; it is an empty string if no
    /// handler ran.
    /// </summary>
    string Raise()
    {
        heard.Clear();
        bus.DispatchEvent(EventType.FocusOn);
        return string.Join(" ", heard);
    }

    [Fact]
    public void Handlers_run_in_order_with_the_same_payload()
    {
        var sent = new TEventArgs<int>(3);
        List<EventArgsBase?> got = [];
        void First(EventArgsBase? args) => got.Add(args);
        void Second(EventArgsBase? args) { got.Add(args); got.Add(null); }

        // Nobody is registered yet, so this event is lost and not delivered later. Of the other
        // two only the last has the right type: First adds one entry and Second two.
        bus.DispatchEvent(EventType.DATA_GET_STAR, sent);
        bus.RegistEvent(EventType.DATA_GET_STAR, First);
        bus.RegistEvent(EventType.DATA_GET_STAR, Second);
        bus.DispatchEvent(EventType.FocusOn, sent);
        bus.DispatchEvent(EventType.DATA_GET_STAR, sent);

        Assert.Equal([sent, sent, null], got);
    }

    [Fact]
    public void Each_removal_takes_back_one_registration()
    {
        void Handler(EventArgsBase? args) => heard.Add("a");
        // Removing a handler that is not registered does nothing and is not held against later
        // registrations.
        bus.RemoveEvent(EventType.FocusOn, Handler);
        bus.RegistEvent(EventType.FocusOn, Handler);
        bus.RegistEvent(EventType.FocusOn, Handler);
        Assert.Equal("a a", Raise());
        bus.RemoveEvent(EventType.FocusOn, Handler);
        Assert.Equal("a", Raise());
        bus.RemoveEvent(EventType.FocusOn, Handler);
        Assert.Equal("", Raise());
        bus.RegistEvent(EventType.FocusOn, Handler);
        Assert.Equal("a", Raise());
    }

    [Fact]
    public void Changes_during_an_event_count_from_the_next_one()
    {
        void Late(EventArgsBase? args) => heard.Add("late");
        void Gone(EventArgsBase? args) => heard.Add("gone");
        void Changes(EventArgsBase? args)
        {
            // Gone is removed before its turn but still runs in this event, and Late waits for the
            // next one.
            heard.Add("changes");
            bus.RemoveEvent(EventType.FocusOn, Changes);
            bus.RemoveEvent(EventType.FocusOn, Gone);
            bus.RegistEvent(EventType.FocusOn, Late);
        }

        bus.RegistEvent(EventType.FocusOn, Changes);
        bus.RegistEvent(EventType.FocusOn, Gone);

        Assert.Equal("changes gone", Raise());
        Assert.Equal("late", Raise());
    }

    [Fact]
    public void A_handlers_error_reaches_the_raiser_and_ends_the_event()
    {
        // The error stops the event, so the second handler is not called and heard stays empty.
        bus.RegistEvent(EventType.FocusOn, _ => throw new InvalidOperationException("broken"));
        bus.RegistEvent(EventType.FocusOn, _ => heard.Add("after"));

        Assert.Equal("broken", Assert.Throws<InvalidOperationException>(() => Raise()).Message);
        Assert.Empty(heard);
    }

    [Fact]
    public void Event_numbers_are_fixed()
    {
        var numbers = Enum.GetValues<EventType>().Select(static type => (int)type).ToList();
        // The numbers must run from 0 without gaps or repeats. A type inserted in the middle would
        // shift the later ones and break the three pinned below.
        Assert.Equal(Enumerable.Range(0, numbers.Count), numbers);
        Assert.Equal((59, 82, 105), ((int)EventType.BATTLE_START, (int)EventType.UI_PurchaseSuccess, (int)EventType.HalloWeenTokenChange));
    }
}
