/*
 * Plays the Halloween collection by moving the clock into its week and then visiting the home
 * screen. GoTo sets the date and Begin builds a running event with chosen tokens and gifts taken,
 * after which the reward box is read and clicked. Progress lives in Settings.halloweenPlayerData,
 * which Collection exposes, so that record has to exist before a test touches it. The tests follow
 * the event from its start through collecting to its end, by the last gift or by time.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class HalloweenTests : HomeTest
{
    static HalloweenPlayerData Collection => Settings.halloweenPlayerData!;

    static HalloWeenRewardPanel? Box => World.Find<HalloWeenRewardPanel>();

    void GoTo(string date)
    {
        // The jump is the distance from the present game time, so it works from whatever date the
        // clock shows.
        Host.Jump += TimeHelper.Parse(date) - GameHelper.GetNowLocalDateTime();
        GameHelper.HaveReceiveTimeResult = true;
        // Nothing else is offered.
        (Player.DailyActiveTime, Player.CurSurvivalLevelNum, Settings.NoviceOpenTime) = (double.MaxValue, 1, 1);
    }

    /// <summary>In the middle of the collection.</summary>
    void Begin(int tokens, int taken)
    {
        GoTo("2021-11-02 12:00:00");
        var now = GameHelper.GetNowLocalTimestamp();
        // The event keeps its own end as a timestamp, so the seconds left until the configured end
        // date are added to now.
        var left = (DataHelper.GetHalloweenEndDate_DT() - GameHelper.GetNowLocalDateTime()).TotalSeconds;
        // The record is made first; its tokens and gifts are overwritten afterwards, and the visit
        // then finds an event already under way.
        Settings.CreateHalloWeenEvent(now, now + left, DataHelper.GetHalloweenMaxTokenCount(), DataHelper.GetHalloweenMaxRewardLevelCount());
        (Collection.tokenCount, Collection.rewardGotRecord) = (tokens, taken);
        Visit(60);
        Host.Run(2);
    }

    /// <param name="level">Below zero it counts back from the last.</param>
    [Theory]
    [InlineData("2021-10-31 00:00:00", 50, true)]
    [InlineData("2021-11-06 23:59:00", -150, true)]
    [InlineData("2021-10-30 23:59:00", 60, false)]
    [InlineData("2021-11-07 00:00:00", 60, false)]
    [InlineData("2021-11-02 12:00:00", 49, false)]
    [InlineData("2021-11-02 12:00:00", -149, false)]
    public void It_begins_in_its_week_for_who_has_enough_levels_ahead(string date, int level, bool begins)
    {
        GoTo(date);
        // Minus 150 leaves just enough levels ahead and minus 149 is one short; likewise level 50
        // gets in and 49 does not.
        Visit(level > 0 ? level : GameSetting.MaxLevelCount + level);
        Host.Run(2);
        Assert.Equal(begins, World.Find<HalloWeenWelcomePanel>() is not null);
        Assert.Equal(begins, DataHelper.IsHalloweenEventOn());
        if (!begins)
            return;
        // Leaving the welcome panel leads on to the reward box, still empty at 0 of 5.
        UIManager.Ins.OnClickBack();
        Host.Run(1.5f);
        Assert.Equal(("0/5", true, false), (Box!.m_sliderTxt.Text, Box.m_continueBtn.IsActive, Box.m_collectBtn.IsActive));
    }

    /// <summary>Six pumpkins for three stars and one for the streak; nine gifts, of which three are time without counting lives.</summary>
    [Fact]
    public void All_gifts_that_are_reached_come_at_once_and_only_once()
    {
        Begin(tokens: 139, taken: 0);
        DataHelper.AddHalloweenTokens(stars: 3);
        // Both are noted before the click, since the gifts are measured as a difference.
        var (diamonds, time) = (Player.Diamond, GameHelper.GetCurTimestamp());
        // The bar stops at the price of the next gift, however many tokens are held.
        Assert.Equal("5/5", Box!.m_sliderTxt.Text);
        Click(Box.m_collectBtn);
        Host.Run(0.5f);
        Assert.Equal((9, diamonds + 200), (Collection.rewardGotRecord, Player.Diamond));
        // The unlimited time of the three gifts adds up to 150 minutes.
        Assert.Equal(150, (Player.UnlimitSpTime - time) / 60, 0.1);
        Assert.True(PlayerInfoHelper.Instance.IsMyBallForeverByType(BallType.PumpkinmanBall));
        // The ball has a page of its own after the other things.
        Assert.True(World.Find<RewardPanel>()!.normalReward.IsActive);
        UIManager.Ins.Hide(UIKey.UI_Reward, true);

        var box = Show<HalloWeenRewardPanel>(UIKey.UI_HalloWeenRewardPanel);
        Host.Run(1);
        // The bar now counts towards the tenth gift only: 6 of 25 is 0.24.
        Assert.Equal(("6/25", 0.24f, "x300"), (box.m_sliderTxt.Text, box.m_slider.Value, box.m_rewardCountTxt.Text));
    }

    /// <summary>Who has its balls from last year.</summary>
    [Theory]
    [InlineData(BallType.PumpkinmanBall, 3000)]
    [InlineData(BallType.GhostBall, 8000)]
    public void Its_balls_are_worth_something_each_year(BallType ball, int diamonds)
    {
        for (var year = 0; year < 2; year++)
            PlayerInfoHelper.Instance.RewardData([ResId.Ball(ball), 1], "");
        // The same ball was given twice, so this is the balance after both grants.
        Assert.Equal(diamonds, Player.Diamond);
    }

    [Fact]
    public void Look_ups_answer_for_the_year_that_runs()
    {
        GoTo("2023-11-06 23:00:00");
        Visit(60);
        Assert.Equal((20231031, 20231107), (DataHelper.GetHalloweenStartDate_Int(), DataHelper.GetHalloweenEndDate_Int()));
        // From 23:00 on 6 November to midnight is one hour, 3600 seconds.
        Assert.Equal(3600, DataHelper.GetHalloweenLeftTime_Double(), 10);
        // An id one past the last level still gives a reward, 500 diamonds, and id 0 gives the
        // pumpkin ball.
        Assert.Equal([ResId.Diamond, 500], DataHelper.GetHalloweenRewardArrayById(DataHelper.HalloweenMaxRewardLevel() + 1));
        Assert.Equal([ResId.Ball(BallType.PumpkinmanBall), 1], DataHelper.GetHalloweenRewardListById(0));
    }

    [Fact]
    public void The_last_gift_ends_it()
    {
        // Nineteen gifts are taken, so the one collected here is the twentieth and closes the
        // event.
        Begin(tokens: 560, taken: 19);
        Click(Box!.m_collectBtn);
        Host.Run(0.5f);
        Assert.Equal(HalloweenStageEnum.End, Collection.eventStage);
        DataHelper.AddHalloweenTokens(stars: 3);
        // Stars won after the end add no tokens.
        Assert.Equal(560, Collection.tokenCount);
    }

    /// <summary>With the time the box closes, but not over a gift that was earned until then.</summary>
    [Theory]
    [InlineData(17, 2, false)]
    [InlineData(17, 1, true)]
    public void Time_runs_out_on_the_open_box(int tokens, int taken, bool hasGift)
    {
        Begin(tokens, taken);
        // With a gift waiting the visit opens the box by itself; otherwise it has to be shown
        // here.
        if (!hasGift)
            Show<HalloWeenRewardPanel>(UIKey.UI_HalloWeenRewardPanel);
        // Counts the call for the next home box, which is expected once when this box closes and
        // not while it stays.
        var calls = 0;
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox, _ => calls++);
        // From noon on 2 November, five days lead to noon on the 7th, half a day past the end.
        Host.Jump += TimeSpan.FromDays(5);
        Host.Run(2);
        Assert.Equal((HalloweenStageEnum.End, hasGift, hasGift ? 0 : 1), (Collection.eventStage, Box is not null, calls));
        var home = Menu.Part<HalloweenHome>();
        Assert.Equal(hasGift, home.IsDue());
        if (!hasGift)
            return;

        // Also to who comes back only then.
        Menu.showBoxNum = 2;
        Box!.Hide(true);
        // The gift outlives the event: the home step opens the box again, now with the finished
        // title in place of the time.
        Assert.Equal(HomeStep.Opened, home.Reward());
        Host.Run(1);
        Assert.Equal(LanUtil.getValue("event_title_finished"), Box!.m_leftTimeTxt.Text);
        Click(Box.m_collectBtn);
        Host.Run(0.5f);
        // The gift was unlimited lives; once it is taken, the home step has nothing more to do.
        Assert.Equal((true, false, HomeStep.Nothing), (Player.IsUnlimitSp, home.IsDue(), home.Reward()));
    }
}
