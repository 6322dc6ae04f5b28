/*
 * Plays the win streak event through real battles and restarts, and checks its panel. Come starts
 * the program up to the home screen, Enter begins the level and reports balls and aim line, and
 * Win ends it and reopens the game, returning the diamonds gained. The order is fixed: Come or
 * Reopen before Enter, and Enter before Win. Progress lies in Player's event data, which has to
 * outlast each restart.
 */
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Features;

public sealed class WinStreakTests : StartTest
{
    static BattleManager Battle => BattleManager.Instance;

    /// <summary>
    /// Searched for at each use, because a restart loads the player's data anew.
    /// </summary>
    static EventData Streak => Player.EventDatas.Find(static data => data.eventSign == E_EventSign.WinRepeatedly)!;

    public WinStreakTests() => HasPlayed(20);

    /// <summary>Closes the game and opens it again before the same level, without any box.</summary>
    void Reopen(double hours = 0)
    {
        Host.Run(0.2f);
        Restart(TimeSpan.FromHours(hours));
        Come();
    }

    void Come()
    {
        StartToHome();
        // Set again at each start, so that balls, aim and diamonds are always compared on the same
        // level.
        Player.CurrentLevelNum = 20;
        (Player.GuideId, Player.NewBrickGuideLevel, Player.Withdrawned, Player.Sp) = (1000, 1000, true, 5);
        Host.Run(3);
        // Boxes that came by themselves would lie over the button that Enter clicks.
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>().Where(static box => UIManager.Ins.BoxIsOpened(box.mUIKey)))
            box.Hide(true);
    }

    /// <summary>The balls and the length of the aim line that the level begins with.</summary>
    (int Balls, int Aim) Enter()
    {
        WriteLevel(Player.CurrentLevelNum);
        LevelDatabase.DeleteLevelData(Player.CurrentLevelNum);
        Click(Box<BattleReadyPanel>(UIKey.UI_BattleReady).btn_EnterGame.Node);
        // Waits until the battle can be played, as the bonuses are read from it next; the logged
        // errors explain a start that failed.
        Assert.True(Host.RunUntil(static () => Battle.Alive() && Battle.CurBattleState == States.Play), string.Join("\n", Errors));
        return (Battle.BallCount, Player.mEventAddAim);
    }

    /// <returns>The diamonds that it brings.</returns>
    int Win()
    {
        var diamonds = Player.Diamond;
        Battle.doWin();
        Host.Run(0.5f);
        Reopen();
        return Player.Diamond - diamonds;
    }

    [Fact]
    public void Three_windows_of_streaks_bring_their_bonuses_and_end_with_the_level_that_was_not_won()
    {
        Come();
        var plain = Enter();
        var reward = Win();
        for (var window = 0; window < 3; window++)
        {
            // The first window already holds the win that measured the plain reward. The later
            // ones begin at 0 and need a plain win of their own to get to 1.
            Assert.Equal(window == 0 ? 1 : 0, Streak.Score);
            if (window > 0)
            {
                Assert.Equal(plain, Enter());
                Assert.Equal(reward, Win());
            }
            Assert.Equal(plain, Enter());
            // The second win in a row is the first to pay two diamonds more. The third level then
            // begins with five more balls, and the fourth also with a longer aim line.
            Assert.Equal(reward + 2, Win());
            Assert.Equal((plain.Balls + 5, plain.Aim), Enter());
            Assert.Equal(reward + 2, Win());
            Assert.Equal((plain.Balls + 5, plain.Aim + 1), Enter());
            // The tuple is filled from left to right: during the level the score reads 0, then Win
            // plays it to the end, and then the score is 4. Entering thus puts the streak at stake
            // and winning gives it back with one more.
            Assert.Equal((0, reward + 2, 4), (Streak.Score, Win(), Streak.Score));

            // Whoever leaves a level has left the streak there.
            Enter();
            Reopen();
            Assert.Equal(0, Streak.Score);
            Assert.Equal(plain, Enter());
            Win();
            // Three days are enough for the window to end, so the win just made must not count in
            // the next one.
            Reopen(72);
        }
        Assert.Empty(Faults);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(1, 1, 0.26)]
    [InlineData(2, 2, 0.6)]
    [InlineData(7, 3, 1)]
    public void Only_the_step_reached_burns(int wins, int step, double place)
    {
        Come();
        Manager.SetEventData(E_EventSign.WinRepeatedly, -1, -1, wins, -1, -1, -1);
        var panel = Box<RepeatWinPanel>(UIKey.UI_RepeatedWin);
        Host.Run(1.5f);
        // At most one light burns: two wins give false, true, false, and seven wins stay on the
        // third step.
        bool[] burns = [step == 1, step == 2, step == 3];
        Assert.Equal(burns, panel.lightwins.Select(static light => light.Active));
        Assert.Equal(burns, new[] { panel.imgs1, panel.imgs2, panel.imgs3 }.Select(static images => images.All(static image => !image.IsGrey)));
        Assert.Equal((step > 0, (float)place), (panel.sld_win.Handle!.Active, panel.sld_win.Value));
        Assert.Equal(["1 win!", "2 wins in a row!", "3 wins in a row!"], panel.txt_wins.Select(static label => label.Text));
        Assert.True(Streak.IsOld);
    }

    [Fact]
    public void When_its_time_is_over_the_open_box_says_so()
    {
        Come();
        Manager.SetEventData(E_EventSign.WinRepeatedly, -1, -1, 2, -1, -1, -1);
        var panel = Box<RepeatWinPanel>(UIKey.UI_RepeatedWin);
        // Moves only the clock, past the end of the event, while the box stays open. The run after
        // it gives the panel time to notice.
        Host.Jump += TimeSpan.FromHours(49);
        Host.Run(1.5f);
        Assert.Equal(LanUtil.getValue("event_title_finished"), panel.txt_time.Text);
        Assert.DoesNotContain(panel.lightwins, static light => light.Active);
    }
}
