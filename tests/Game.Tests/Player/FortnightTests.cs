/*
 * Lives through days of play on a stepped clock and checks what a new day gives back: stamina,
 * revives and shop purchases. Two counters follow the events for the first sign-in of a day, local
 * and UTC, across all runs of a test. UseUpTheDay spends and borrows everything, Hours lets time
 * pass in the game, and Host.Jump moves the clock, with the game closed or open. Start has to come
 * first, as the helpers need a loaded player.
 */
namespace BrickVolley.Tests.Player;

public class FortnightTests : PlayerGame
{
    int localDays, utcDays;

    public FortnightTests()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Time_TodayFirstSignIn, CountLocal);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC, CountUtc);
    }

    public override void Dispose()
    {
        // The handlers must go with the test, or the shared event manager would go on calling
        // them.
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Time_TodayFirstSignIn, CountLocal);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Time_TodayFirstSignIn_UTC, CountUtc);
        base.Dispose();
    }

    [Fact]
    public void Every_day_brings_what_it_should()
    {
        // The first run begins at noon.
        for (var day = 1; day <= 14; day++)
        {
            Start();
            Assert.Equal((day, day), (localDays, utcDays));
            // A new player begins with 10 points; on later days the refill has stopped at 5.
            Assert.Equal(day == 1 ? 10 : 5, Player.Sp);
            Assert.Equal((0, 0), (Player.AdReviveData.num, Player.DailyShopAdNum));
            Assert.Equal([0, 0, 0], Manager.CurSettingInfo.DailyShopBuyNRecords.Select(record => record.BuyTimes));
            Assert.True(Manager.CurSettingInfo.DailyShopNIds.All(id => DataHelper.GetDailyShopVO(id) is not null));

            UseUpTheDay();
            Hours(1);
            // A point comes back every 20 minutes, so an hour gives 3. The two revives stay used
            // until the next day, while the half-hour loans have run out.
            Assert.Equal((3, 2), (Player.Sp, Player.AdReviveData.num));
            Assert.Equal((BallType.NormalBall, 0, 0, false), (Player.CurBall.ballType, Player.AddBallNum, Player.AddAimNum, Player.IsUnlimitSp));

            // Away with the game closed: two more points, 10 minutes towards the next.
            Host.Close();
            Host.Jump += TimeSpan.FromMinutes(50);
            Start();
            Assert.Equal((5, 2, day), (Player.Sp, Player.AdReviveData.num, localDays));
            Host.Close();
            // With the hour played and the 50 minutes away this makes 24 hours, so each round
            // begins at noon again.
            Host.Jump += TimeSpan.FromHours(22) + TimeSpan.FromMinutes(10);
        }
        Assert.Equal(E_UserType.Free, Player.UserType);
        Assert.Empty(Warnings);
    }

    /// <summary>
    /// One day back, the day already given still holds, so nothing is renewed and the revives stay
    /// used. After 400 days back the stored day is too far ahead to be believed, and one new day is
    /// given.
    /// </summary>
    [Theory]
    [InlineData(1, 0)] // a day that was used up is not given twice
    [InlineData(400, 1)] // the clock had been far ahead
    public void A_clock_set_back_neither_gives_nor_takes(int daysBack, int newDays)
    {
        Start();
        UseUpTheDay();
        Host.Close();
        Host.Jump -= TimeSpan.FromDays(daysBack);
        Start();

        Assert.Equal((1 + newDays, 1 + newDays), (localDays, utcDays));
        // Stamina stays at 0 in both cases: the jump itself must not refill it.
        Assert.Equal((0, newDays == 1 ? 0 : 2), (Player.Sp, Player.AdReviveData.num));
        Hours(1);
        // Recovery goes on at its usual pace although the last stored time lies in the future.
        Assert.Equal(3, Player.Sp);

        Host.Close();
        Host.Jump += TimeSpan.FromDays(2);
        Start();
        // Two days on it is later than the first run by the calendar, or by the new count after
        // the long jump, so one more day is due.
        Assert.Equal((2 + newDays, 0, 5), (localDays, Player.AdReviveData.num, Player.Sp));
    }

    [Theory]
    [InlineData(365)]
    [InlineData(3)]
    public void What_was_given_while_the_clock_was_ahead_keeps_its_length(int days)
    {
        Start();
        Host.Close();
        Host.Jump += TimeSpan.FromDays(days);
        Start();
        UseUpTheDay();
        Manager.SetUnlimitSpTime(1800);
        Manager.SetDailyActiveTime(GameHelper.GetTomEarlyMorningTimeStamp(), false);
        var settings = Manager.CurSettingInfo;
        (Player.CurrentLevelNum, settings.NoviceOpenTime) = (GameSetting.mWeekPackUnlockLevel, 1);
        Assert.True(DataCenter.Ins.weekPackDataMgr.WeekPacking());
        // Taken from the clock that is ahead, so after the jump back this time lies days in the
        // future.
        settings.NoviceOpenTime = GameHelper.GetCurTimestamp();
        Host.Jump -= TimeSpan.FromDays(days);
        Hours(1);
        // The ends of the loans were stored days ahead, yet they are over after one hour and not
        // after all those days.
        Assert.Equal((BallType.NormalBall, 0, 0, false), (Player.CurBall.ballType, Player.AddBallNum, Player.AddAimNum, Player.IsUnlimitSp));

        // What comes with the calendar is there from the next day on, and the starter pack not for longer.
        Host.Jump += TimeSpan.FromDays(1);
        var now = GameHelper.GetCurTimestamp();
        Manager.CheckTodayFirstLogin();
        // The check for a new day has pulled both times back, so neither lies in the future any
        // more.
        Assert.True(Player.DailyActiveTime <= now && settings.NoviceOpenTime <= now);
        settings.NoviceOpenTime = 1;
        Assert.True(DataCenter.Ins.weekPackDataMgr.WeekPacking());
    }

    [Fact]
    public void Moving_the_clock_to_and_fro_brings_goods_once_more_but_not_without_end()
    {
        Start();
        // The clock swings three days ahead and back ten times, and ends where it began. The
        // revives are used up after each check, so a renewal would show.
        for (var round = 0; round < 20; round++)
        {
            Host.Jump += TimeSpan.FromDays(round % 2 == 0 ? 3 : -3);
            Manager.CheckTodayFirstLogin();
            Player.AdReviveData.num = 2;
        }
        // Twenty jumps may bring a few new days, but not one each.
        Assert.InRange(localDays, 2, 4);
        for (var day = 0; day < 5; day++)
        {
            Host.Jump += TimeSpan.FromDays(1);
            Manager.CheckTodayFirstLogin();
        }
        // The first run, the five real days and one day gained by the swinging.
        Assert.Equal((0, 1 + 5 + 1), (Player.AdReviveData.num, localDays));
    }

    /// <summary>Spends all stamina, takes two revives by video and borrows everything for half an hour.</summary>
    void UseUpTheDay()
    {
        Player.Deeds++;
        Manager.AddSp(-Player.Sp);
        Player.AdReviveData.num = 2;
        Player.DailyShopAdNum = 1;
        Manager.CurSettingInfo.DailyShopBuyNRecords[0] = new DailyShopBuyRecord { dailyShopType = EDailyShopType.Push, BuyTimes = 1 };
        // Pairs of an id and an amount in minutes.
        PlayerInfoHelper.Instance.RewardData([ResId.Ball(BallType.LavaBall), 30, ResId.AimLine, 30, ResId.TimedDoubleBall, 30], "test");
        PlayerInfoHelper.Instance.UseBall(ResId.Ball(BallType.LavaBall));
        Assert.Equal((BallType.LavaBall, 5, 1), (Player.CurBall.ballType, Player.AddBallNum, Player.AddAimNum));
    }

    void Hours(int hours)
    {
        // One frame is a second, so an hour takes 3600 frames. The setting ends with this host, as
        // Start makes a new one.
        Host.FrameTime = 1;
        Host.Run(hours * 3600);
    }

    void CountLocal(EventArgsBase? args) => localDays++;

    void CountUtc(EventArgsBase? args) => utcDays++;
}
