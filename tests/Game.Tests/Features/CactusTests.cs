/*
 * Follows the weekly cactus event from the first win to the last gift. The constructor moves the
 * clock to a Thursday noon; wins are counted without playing, and the box is opened, read and
 * claimed from as a player would. Restarts and jumps of the clock in between show that gifts are
 * neither lost nor paid twice, and that the event begins anew a week later.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class CactusTests : HomeTest
{
    /// <summary>
    /// Total scores at which the gifts are due, not steps: the second gift needs 5 wins in all,
    /// three more than the first.
    /// </summary>
    static readonly int[] targets = [2, 5, 10, 15, 25];

    /// <summary>On a Thursday, the day of the cactus.</summary>
    public CactusTests() => Host.Jump += TimeHelper.Parse("2021-04-08 12:00:00") - GameHelper.GetNowUtcDateTime();

    static EventData? Cactus => Player.EventDatas.Find(static data => data.eventSign == E_EventSign.Cactus);

    static CactusBoxPanel? Box => World.Find<CactusBoxPanel>();

    /// <summary>Closes the game and starts it again, later.</summary>
    void Reopen(double hours = 0)
    {
        Host.Run(0.2f);
        Restart(TimeSpan.FromHours(hours));
        StartScreens();
        StartServices();
        Visit();
    }

    /// <summary>Nothing else is offered.</summary>
    CactusHome Visit()
    {
        Player.SetPigBankLv(1);
        (Player.CurSurvivalLevelNum, Player.DailyActiveTime, Settings.NoviceOpenTime) = (1, double.MaxValue, 1);
        return Visit(60).Part<CactusHome>();
    }

    /// <summary>
    /// Each turn raises the score by one.
    /// </summary>
    static void Win(int times)
    {
        for (var win = 0; win < times; win++)
            new CactusWin().Count(3);
    }

    CactusBoxPanel Open()
    {
        // A box that is still open goes first, so the one returned is new. The two seconds let the
        // bar finish rising, as the claim button appears after that.
        Box?.Hide(true);
        Host.Run(0.2f);
        var box = Show<CactusBoxPanel>(UIKey.UI_CactusBox);
        Host.Run(2);
        return box;
    }

    /// <summary>
    /// Claims one gift and closes the reward box. Returns the wealth afterwards, so that callers
    /// can compare it after a restart.
    /// </summary>
    string Take(CactusBoxPanel box)
    {
        var before = Wealth();
        Click(box.btn_Claim);
        Host.Run(0.2f);
        UIManager.Ins.Hide(UIKey.UI_Reward, true);
        Host.Run(0.2f);
        Assert.NotEqual(before, Wealth());
        return Wealth();
    }

    /// <summary>
    /// A gift may be diamonds, props or time, so all of it goes into one text; whichever part
    /// changes, the text differs.
    /// </summary>
    static string Wealth() =>
        $"{Player.Diamond} {string.Join(" ", Player.PropNums)} {Player.UnlimitSpTime:F0} {Player.LimitAddAim?.time:F0}";

    [Fact]
    public void Three_weeks_bring_each_gift_once_whenever_the_game_is_closed()
    {
        for (var week = 0; week < 3; week++)
        {
            Visit();
            Host.Run(1);
            Assert.NotNull(Box);
            Assert.Equal((0, 0, 0), (Cactus!.EnterTimes, Cactus.Score, Cactus.GettedGiftNum));
            for (var gift = 0; gift < targets.Length; gift++)
            {
                // Stops one short: from a score of 2 towards 5 it wins 5 - 2 - 1 = 2 times. The
                // next win makes the gift due.
                Win(targets[gift] - Cactus.Score - 1);
                Assert.Equal((true, false), (Open().btn_Continue.IsActive, Box!.btn_Claim.IsActive));
                Win(1);
                // Closed once between earning and claiming, and once more after claiming: the gift
                // must survive the first and not come back after the second.
                Reopen();
                var wealth = Take(Open());
                Reopen();
                Assert.Equal((gift + 1, wealth), (Cactus.GettedGiftNum, Wealth()));
                Assert.False(Open().btn_Claim.IsActive);
            }
            Assert.Equal((true, false), (Box!.btn_Ok.IsActive, Box.btn_Continue.IsActive));
            Reopen(7 * 24);
        }
        Assert.Empty(Errors);
    }

    [Fact]
    public void A_gift_that_was_earned_in_time_waits_for_the_player()
    {
        Visit();
        Open();
        Win(5);
        // Nine days later the event's day is over, but a score of 5 has earned the gifts at 2 and
        // at 5. The score stays until both are taken, then the box closes and it returns to 0.
        Reopen(9 * 24);
        var home = Menu.Part<CactusHome>();
        Host.Run(1.5f);
        Assert.Equal((true, 5), (home.IsDue(), Cactus!.Score));
        Take(Box!);
        Take(Box!);
        Host.Run(1.5f);
        Assert.Null(Box);
        Assert.Equal((false, 0), (home.IsDue(), Cactus.Score));
    }

    [Fact]
    public void Gifts_that_wait_are_paid_one_after_the_other()
    {
        Visit();
        Open();
        Win(5);
        var (diamonds, lives) = (Player.Diamond, Player.UnlimitSpTime);
        Take(Open());
        // The first gift is time and leaves the diamonds alone; the second brings 50 diamonds.
        Assert.Equal((diamonds, true), (Player.Diamond, Player.UnlimitSpTime > lives));
        Take(Open());
        Assert.Equal((diamonds + 50, 2), (Player.Diamond, Cactus!.GettedGiftNum));
    }

    /// <summary>The player last saw the bar at the start; two wins later it rises from there, once.</summary>
    [Fact]
    public void The_bar_rises_once_from_where_it_was_seen()
    {
        Visit();
        Open().Hide(true);
        Win(2);
        var box = Show<CactusBoxPanel>(UIKey.UI_CactusBox);
        Assert.Equal((0f, false), (MathF.Round(box.sld_reward.Value, 2), box.btn_Claim.IsActive));
        Host.Run(1.5f);
        Assert.Equal((0.2f, true), (box.sld_reward.Value, box.btn_Claim.IsActive));
        box.Hide(true);
        Host.Step(2);
        // Opened again, the bar stands at 0.2 at once, as this height has been seen.
        Assert.Equal(0.2f, Show<CactusBoxPanel>(UIKey.UI_CactusBox).sld_reward.Value);
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 0.1)]
    [InlineData(3, 0.26)]
    [InlineData(10, 0.57)]
    [InlineData(40, 1)]
    public void Later_gifts_lie_further_apart(int score, double fill)
    {
        Visit();
        // The bar gains 0.1 a win up to the first gift, but 0.06 for the third win. A score of 40
        // lies beyond the last target of 25 and fills it to 1, no further.
        Manager.SetEventData(E_EventSign.Cactus, -1, 0, score, -1, -1, 5);
        Assert.Equal((float)fill, Open().sld_reward.Value, 1e-4f);
    }

    [Fact]
    public void With_the_window_the_box_closes_and_home_goes_on()
    {
        Visit();
        Open();
        var calls = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox, _ => calls++);
        // From noon this leads to one o'clock on the next day. The handler was added after the box
        // had opened, so it counts what its closing sends.
        Host.Jump += TimeSpan.FromHours(13);
        Host.Run(2.5f);
        Assert.Equal((null, 1), (Box, calls));
    }
}
