/*
 * Follows a subscription's diamonds through simulated days, from the purchase in the subscribe box
 * to the rewards of later home visits. DiamondsOfNextDay moves the clock, visits home, closes the
 * rewards and returns how much Player.Diamond grew. Days add up within a test, because each jump
 * starts from the last one.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class SubscriptionTests : HomeTest
{
    void CloseRewards()
    {
        // Closing one panel can bring up the next, so it searches again until none is found.
        while (World.Find<RewardPanel>() is { } rewards)
        {
            rewards.OnClickClose();
            Host.Run(0.3f);
        }
    }

    /// <summary>What a day's first visit to the home screen brings.</summary>
    int DiamondsOfNextDay(int days = 1)
    {
        var before = Player.Diamond;
        Host.Jump += TimeSpan.FromDays(days);
        // With zero days this is a second visit on the same day, which no event announces.
        if (days > 0)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Time_TodayFirstSignIn);
        Visit(42);
        Host.Run(3);
        CloseRewards();
        // Hides home again, so the next call begins with a fresh visit.
        UIManager.Ins.Hide(UIKey.UI_Main, true);
        return Player.Diamond - before;
    }

    [Fact]
    public void TheClubPaysAtOnceEveryDayAndEveryWeek()
    {
        Player.Diamond = 0;
        var box = Show<SubscribePanelA>(UIKey.UI_Subscribe_A);
        // The purchase of another product must not mark the club as bought.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_PurchaseSuccess, new TEventArgs<string>("com.tarnwick.arcade_diamond1"));
        Assert.False(box.obj_bought.Active);

        Click(box.btn_week);
        Host.Run(0.5f);
        Assert.Equal(0, Player.Diamond);
        Click(World.Find<FreePurchasePanel>()!.btn_Take);
        Host.Run(2);
        Assert.Equal((2500, true, false), (Player.Diamond, box.obj_bought.Active, box.obj_not_buy.Active));
        CloseRewards();
        Assert.True(box.obj_bought.IsActive);
        Click(box.btn_close);

        Assert.Equal(500, DiamondsOfNextDay());
        Assert.Equal(0, DiamondsOfNextDay(0));
        Assert.Equal(500, DiamondsOfNextDay());
        // The jumps add up to 1 + 1 + 5 = 7 days, so the weekly share of 2000 is due again beside
        // the day's 500. The days skipped bring nothing.
        Assert.Equal(2500, DiamondsOfNextDay(5));
        Assert.Equal(SubscribeType.Week, PlayerInfoHelper.Instance.GetSubType());
    }

    /// <summary>Each week once, however often a clock that was ahead goes back to it.</summary>
    [Fact]
    public void NoWeekIsPaidTwice()
    {
        PlayerInfoManager.instance.CurPlayerInfo.AwardSubOrderId = "order.1_0";
        var paid = 0;
        // Week 0 is already awarded, so only the first 1, the first 2 and the 10 are paid. The 10
        // also shows that weeks compare as numbers: as text it would come before 2.
        foreach (var week in new[] { 0, 1, 0, 1, 2, 0, 2, 10 })
            if (PurchaseManager.IsUnpaid($"order.1_{week}"))
            {
                paid++;
                PurchaseManager.Instance.GetSubReward($"order.1_{week}");
            }
        Assert.Equal((3, true), (paid, PurchaseManager.IsUnpaid("order.2_0")));
    }

    [Fact]
    public void WhoIsAtHomeAtMidnightGetsTheNewDaysGoods()
    {
        Player.DailyActiveTime = double.MaxValue;
        var box = Show<SubscribePanelA>(UIKey.UI_Subscribe_A);
        Click(box.btn_week);
        Host.Run(0.5f);
        Click(World.Find<FreePurchasePanel>()!.btn_Take);
        Host.Run(2);
        CloseRewards();
        Visit(42);
        Host.Run(3);
        CloseRewards();
        UIManager.Ins.CloseBoxes();
        Host.Run(2);
        // Read only after all rewards of the purchase and the first visit are closed, so the
        // difference is midnight's alone.
        var before = Player.Diamond;

        Host.Jump += TimeSpan.FromDays(1);
        Manager.CheckTodayFirstLogin();
        Host.Run(3);

        Assert.Equal(before + 500, Player.Diamond);
    }

    [Fact]
    public void MembersSeeTheTimeUntilTheNextMidnight()
    {
        PlayerInfoHelper.Instance.SetSubInfo(SubscribeType.Month);
        // The first day began at noon.
        Host.Jump = TimeSpan.FromHours(12) - TimeSpan.FromSeconds(3);
        var box = Show<SubscribePanelA>(UIKey.UI_Subscribe_A);
        // Three seconds remain; after five more the countdown has passed midnight and begins again
        // just below 24 hours.
        Assert.Contains("00:0", box.txt_time.Text);
        Host.Run(5);
        Assert.Contains("23:59:5", box.txt_time.Text);
    }
}
