/*
 * Plays the daily challenge across days, restarts and clock changes, and checks that a finished
 * task pays its 50 diamonds once. A test visits the home screen, adds progress with Work, opens
 * the panel and takes the prize, while Reopen closes the game and lets hours pass. Today and Done
 * are computed from the current clock and player data at each call, so after a jump they speak of
 * the new day.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class DailyChallengeTests : HomeTest
{
    static DailyEventsVO Today => DataHelper.GetDailyEventsVO(GameHelper.GetToDayInWeek())!;

    /// <summary>
    /// Progress is stored by the number of the task type; a type without an entry counts as zero.
    /// </summary>
    static int Done => Player.DailyActiveTarDatas[(int)Today.dailyEventType]?.num ?? 0;

    /// <summary>
    /// Sets the two player values before the home screen is built, then visits at level 33, so that
    /// a task about hard levels can also be offered.
    /// </summary>
    DailyChallengeHome Visit()
    {
        (Player.CurSurvivalLevelNum, Player.DailyActiveFirstShowBoxed) = (1, true);
        // A hard one.
        return Visit(33).Part<DailyChallengeHome>();
    }

    /// <summary>
    /// Hides a panel that is still open and gives it time to go, so the one returned was shown with
    /// the present progress. The last second lets it settle before its buttons are read.
    /// </summary>
    DailyActivePanel Open()
    {
        World.Find<DailyActivePanel>()?.Hide(true);
        Host.Run(0.2f);
        var leaf = Show<DailyActivePanel>(UIKey.UI_DailyActive);
        Host.Run(1);
        return leaf;
    }

    /// <summary>
    /// Progress is stored together with the next midnight, the end of the day it belongs to.
    /// </summary>
    static void Work(int amount) => Player.AddDailyActiveTar(Today.dailyEventType, GameHelper.GetTomEarlyMorningTimeStamp(), amount);

    [Fact]
    public void Each_day_of_ten_pays_its_own_challenge_once_whenever_the_game_is_closed()
    {
        var tasks = new List<EDailyActive>();
        for (var day = 0; day < 10; day++)
        {
            Assert.True(Visit().IsDue());
            tasks.Add(Today.dailyEventType);
            Assert.Equal(0, Done);
            // One short of the goal the panel can only be closed; the next step of work has to
            // swap the two buttons.
            Work(Today.goalNum - 1);
            Assert.Equal((true, false), (Open().btn_Close.IsActive, World.Find<DailyActivePanel>()!.btn_GetReward.IsActive));
            Work(1);
            Reopen(1);
            Assert.Equal(HomeStep.Opened, Menu.Part<DailyChallengeHome>().Offer());
            Host.Run(1.2f);

            var diamonds = Player.Diamond;
            var leaf = World.Find<DailyActivePanel>()!;
            Assert.Equal((false, true), (leaf.btn_Close.IsActive, leaf.btn_GetReward.IsActive));
            Click(leaf.btn_GetReward);
            // The second click and the restart after it both try to get the prize again; the
            // balance may rise by 50 only.
            Click(leaf.btn_GetReward);
            Reopen(1);
            Assert.Equal(diamonds + 50, Player.Diamond);
            Assert.Equal((false, HomeStep.Nothing), (Menu.Part<DailyChallengeHome>().IsDue(), Menu.Part<DailyChallengeHome>().Offer()));
            // With the two restarts of one hour above, this makes 24 hours, so each round of the
            // loop lands on the next day at about the same time.
            Reopen(22);
        }
        // Tasks go by the day of the week, so ten days show seven different ones and repeat three.
        Assert.Equal(7, tasks.Distinct().Count());
        Assert.Empty(Errors);
    }

    /// <summary>
    /// Stands for closing the game and coming back after some hours. CheckDailyActiveData has to
    /// run before the visit, because the home screen should find the old day already settled.
    /// </summary>
    void Reopen(double hours)
    {
        Host.Run(0.2f);
        Restart(TimeSpan.FromHours(hours));
        StartScreens();
        StartServices();
        GameStart.CheckDailyActiveData();
        Visit();
    }

    [Fact]
    public void Nobody_is_asked_for_what_no_level_can_bring()
    {
        for (var day = 0; day < 7; day++)
        {
            var task = Today.dailyEventType;
            Assert.True(Visit(34).Part<DailyChallengeHome>().IsDue());
            // Past the last level there is nothing left to win, so only the gold task can still be
            // offered.
            Assert.Equal(task == EDailyActive.GetGold, Visit(GameSetting.MaxLevelCount + 1).Part<DailyChallengeHome>().IsDue());
            // Once the goal is reached the challenge is due even here, since its prize can still
            // be taken.
            Work(Today.goalNum);
            Assert.True(Menu.Part<DailyChallengeHome>().IsDue());
            Host.Jump += TimeSpan.FromDays(1);
            Host.Run(1.5f);
        }
    }

    [Fact]
    public void A_new_day_brings_its_task_to_who_stayed_home_without_one()
    {
        while (Today.dailyEventType != EDailyActive.HardPass)
            Host.Jump += TimeSpan.FromDays(1);
        // Beyond the last hard level the HardPass task can't be done, so the challenge must not be
        // due.
        var lastHard = Enumerable.Range(1, GameSetting.MaxLevelCount).Last(LevelDatabase.IsLevelHard);
        var home = Visit(lastHard + 1).Part<DailyChallengeHome>();
        Assert.False(home.IsDue());
        // That takes no level.
        while (Today.dailyEventType != EDailyActive.GetGold)
            Host.Jump += TimeSpan.FromDays(1);
        // There is no new visit: the same home part has to notice the new day while time runs.
        Host.Run(2.5f);
        Assert.True(home.IsDue());
    }

    [Fact]
    public void At_midnight_the_leaf_turns()
    {
        Visit();
        Work(1);
        var leaf = Open();
        var title = leaf.txt_Title.Text;
        // Jumps by exactly the seconds left until midnight. The progress of 1 made before must
        // then read 0.
        Host.Jump += TimeSpan.FromSeconds(GameHelper.GetTomEarlyMorningTimeStamp() - GameHelper.GetCurTimestamp());
        Host.Run(2.5f);
        Assert.NotEqual(title, leaf.txt_Title.Text);
        Assert.Equal($"0/{Today.goalNum}", leaf.txt_tarPercent.Text);
    }

    /// <param name="wins">A level is won before the game has looked at the new day.</param>
    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(7, true)]
    public void A_prize_that_was_left_is_paid_later_and_only_once(int days, bool wins)
    {
        Visit();
        Work(Today.goalNum);
        var diamonds = Player.Diamond;
        Host.Jump += TimeSpan.FromDays(days);
        if (wins)
            foreach (var task in Enum.GetValues<EDailyActive>())
                Player.AddDailyActiveTar(task, GameHelper.GetTomEarlyMorningTimeStamp(), 1);
        // The first return pays and shows the reward panel; the second must find the same balance
        // and no panel.
        for (var visit = 0; visit < 2; visit++)
        {
            Reopen(0);
            Host.Run(2);
            Assert.Equal((diamonds + 50, visit == 0), (Player.Diamond, World.Find<RewardPanel>() is not null));
        }
        // With seven days the weekday, and so the task, is the same again. The early win must
        // count as 1 for the new day and not be added to the finished goal.
        Assert.Equal(wins ? 1 : 0, Done);
    }

    [Theory]
    [InlineData(-30)]
    [InlineData(-1)]
    [InlineData(30)]
    public void A_prize_that_was_taken_is_not_paid_again_on_a_wrong_date(int days)
    {
        Visit();
        Work(Today.goalNum);
        Click(Open().btn_GetReward);
        var diamonds = Player.Diamond;
        // Goes out and back, for instance 30 days ahead and then 30 back to the day of the prize,
        // and neither date may pay.
        foreach (var leap in (int[])[days, -days])
        {
            Reopen(24 * leap);
            Host.Run(2);
            Assert.Equal(diamonds, Player.Diamond);
        }
    }

    [Fact]
    public void A_prize_taken_after_midnight_leaves_the_new_day_its_own()
    {
        Visit();
        Work(Today.goalNum);
        var (leaf, diamonds) = (Open(), Player.Diamond);
        Host.Jump += TimeSpan.FromSeconds(GameHelper.GetTomEarlyMorningTimeStamp() - GameHelper.GetCurTimestamp());
        Host.Run(1.5f);
        // The panel was opened before midnight and still holds yesterday's prize. Taking it pays
        // 50 but must leave today's task due, with no progress.
        Click(leaf.btn_GetReward);
        Reopen(0);
        Host.Run(2);
        Assert.Equal((diamonds + 50, true, 0), (Player.Diamond, Menu.Part<DailyChallengeHome>().IsDue(), Done));
    }
}
