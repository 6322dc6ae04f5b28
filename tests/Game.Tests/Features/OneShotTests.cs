/*
 * Plays the one-shot event from the invitation box through booth and battle and back, with
 * restarts at awkward moments. Helpers such as Join, Enter, Win, Lose and Reopen each carry the
 * game from one screen to the next and wait until it has arrived, so they have to be called in the
 * order a player would go. What a step has cost or brought is read from the event's record as
 * State: tickets used, wins and gifts taken. A win uses no ticket, while a loss, quitting or
 * closing the game in a level does.
 */
using System.Numerics;
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Features;

public sealed class OneShotTests : StartTest
{
    /// <summary>
    /// Looked up at each use, because a restart or a change of screen replaces the panel. Where it
    /// may not be there yet, callers ask with a question mark.
    /// </summary>
    static OneShotPanel Booth => World.Find<OneShotPanel>()!;

    static OneShotBattlePanel Hud => World.Find<OneShotBattlePanel>()!;

    static BattleManager Battle => BattleManager.Instance;

    static EventData Run => Player.EventDatas.Find(static data => data.eventSign == E_EventSign.OneShot)!;

    /// <summary>
    /// Used is -1 in a window that has not been joined yet and 0 right after joining.
    /// </summary>
    static (int Used, int Wins, int Gifts) State => (Run.EnterTimes, Run.Score, Run.GettedGiftNum);

    /// <summary>
    /// Each level gets a brick that breaks at one hit, so a single shot decides between victory and
    /// loss.
    /// </summary>
    public OneShotTests()
    {
        HasPlayed(45);
        foreach (var level in (int[])[.. Enumerable.Range(1, 17), .. Enumerable.Range(201, 7)])
            WriteLevel(level, hits: 1, tag: LevelMetrix.ONE_BALL_LEVEVEL);
    }

    [Fact]
    public void A_run_from_the_invitation_to_the_next_window_however_often_the_game_is_closed()
    {
        StartToHome();
        Player.Diamond = 1000;
        Join();
        Assert.Equal((0, 0, 0), State);

        // The old count comes first, then the new one, and that only once.
        Win();
        Until("the booth", () => UIManager.Ins.CurUI == UIKey.UI_OneShot && !UIManager.Ins.HasBox);
        Assert.Equal(("0", (0, 1, 0)), (Booth.txt_Level.Text, State));
        Until("the new count", () => Booth.txt_Level.Text == "1");
        // The change from 0 to 1 has been shown, so after a restart the booth has to begin with 1.
        Reopen();
        Assert.Equal("1", Booth.txt_Level.Text);

        Lose();
        Assert.Equal((1, 1, 0), State);

        // Looking at levels until an easy one comes would be cheating.
        Enter();
        Reopen();
        // The ticket is gone although the level was neither won nor lost.
        Assert.Equal((2, 1, 0), State);

        // Closing on the victory, and before the gift is taken.
        Enter();
        Shoot(hits: true);
        // Closed as soon as the battle is won and before the booth is back: the win must be saved
        // by then, and the ticket must not be lost.
        Until("the victory", () => Battle.isWin);
        Reopen();
        Assert.Equal((2, 2, 0), State);
        Win();
        Until("the gift", () => UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
        var before = Belongings();
        Reopen();
        // The third win brings the gift. Until it is claimed, a restart neither pays it nor marks
        // it as taken.
        Assert.Equal(((2, 3, 0), before), (State, Belongings()));
        Press(static () => World.Find<GiftBoxPanel>()?.btn_Claim);
        Assert.Equal((2, 3, 1), State);
        var after = Belongings();
        Assert.NotEqual(before, after);
        Reopen();
        Host.Run(3);
        Assert.Equal(((2, 3, 1), after, false), (State, Belongings(), UIManager.Ins.HasBox));

        // Two tickets are used by now; three losses bring the count to five, and the booth then
        // sells a new run instead of a level.
        for (var ticket = 3; ticket <= 5; ticket++)
            Lose();
        Until("the end of the tickets", () => Booth.btn_Continue.IsActive && !Booth.btn_Join.IsActive);
        var diamonds = Player.Diamond;
        // With a double click.
        Press(static () => Booth.btn_Continue);
        Click(Booth.btn_Join.Node);
        // The price is taken once, and the second click has not begun a level, or Used would not
        // be 0.
        Assert.Equal((diamonds - GameSetting.mOneShotEventCost, (0, 0, 0)), (Player.Diamond, State));

        // The window ends while a gift waits; it is paid, and only then comes the next window.
        for (var win = 1; win <= 3; win++)
            Win();
        Until("the gift", () => UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox));
        before = Belongings();
        // Far enough ahead for the window to have ended with the gift still unclaimed.
        Restart(TimeSpan.FromHours(130));
        StartToHome();
        // CloseOffers returns false, so each check shuts one offer in the way and the waiting goes
        // on until the gift box is open.
        Until("the gift that is owed", () => UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox) || CloseOffers());
        Press(static () => World.Find<GiftBoxPanel>()?.btn_Claim);
        Assert.NotEqual(before, Belongings());
        UIManager.Ins.Control<EventsControl>(UIKey.UI_Events).RefreshData();
        // A window that nobody has joined, with nothing left over from the last run.
        Assert.Equal((-1, 0, 0), State);
        Assert.True(Run.EndTime > GameHelper.GetCurTimestamp());
        Assert.Empty(Faults);
    }

    [Fact]
    public void A_double_click_that_begins_a_level_fires_nothing()
    {
        StartToHome();
        Join();
        Press(static () => Booth?.btn_Join);
        Press(static () => World.Find<OneShotBattlePanel>()?.btn_closeTip);
        Host.Run(0.15f);
        // A drag from the middle of the view to the same point is the second click: a press
        // without a direction, just after the tip has closed.
        Host.Drag(View.Size / 2, View.Size / 2, 5);
        Host.Run(1.5f);
        Assert.Equal(States.Play, Battle.CurBattleState);
    }

    [Fact]
    public void Leaving_costs_a_ticket_also_before_the_level_has_begun()
    {
        StartToHome();
        Join();
        Press(static () => Booth?.btn_Join);
        // Stops while the tip is still open, which is before the first aim.
        Until("the level", static () => Hud is { btn_closeTip.IsActive: true } && !UIManager.Ins.HasBox);
        for (var times = 0; times < 3; times++)
        {
            UIManager.Ins.OnClickBack();
            // The first step back opens the settings and pauses, the second closes them and the
            // third opens them again, which leaves the quit button ready for the press below.
            Assert.Equal(times != 1, Hud.obj_setting.IsActive && Battle.IsPause);
        }
        Press(static () => Hud.btn_SettingQuit);
        Until("the booth", static () => UIManager.Ins.CurUI == UIKey.UI_OneShot);
        Assert.Equal((1, 0, 0), State);
        Assert.Empty(Faults);
    }

    [Fact]
    public void A_shot_taken_back_is_none_and_each_costs_more()
    {
        StartToHome();
        Player.Diamond = 1000;
        Join();
        Enter();
        for (var undo = 0; undo < 2; undo++)
        {
            Shoot(hits: false);
            var diamonds = Player.Diamond;
            Press(static () => Hud.Volley.btn_withdrawn);
            // The second click comes at once and must not be charged, or the difference below
            // would be too large.
            Click(Hud.Volley.btn_withdrawn);
            Until("the next aim", () => Battle.CurBattleState == States.Play);
            // The first undo costs the base price, the second the base price and one surcharge.
            Assert.Equal(GameSetting.mWithdrawnCost + undo * GameSetting.mWithDrawnAddCost, diamonds - Player.Diamond);
        }
        // The third shot is not taken back. The level is lost with it, and three shots have still
        // used only one ticket.
        Shoot(hits: false);
        Press(static () => Hud.Volley.btn_recyle);
        Until("the loss", () => Battle.isLose);
        Until("the booth", () => UIManager.Ins.CurUI == UIKey.UI_OneShot);
        Assert.Equal((1, 0, 0), State);
    }

    [Theory]
    [InlineData(2, 1, 17)]
    [InlineData(4, 201, 7)]
    [InlineData(8, 401, 6)]
    public void Each_gift_leads_to_harder_levels_that_come_again_only_after_all_others(int wins, int first, int count)
    {
        StartToHome();
        Run.Score = wins;
        var challenge = UIManager.Ins.Control<OneShotControl>(UIKey.UI_OneShot);
        // Init comes after the score is written, so that the control draws from the levels for
        // that number of wins.
        challenge.Init();
        // Sorted, as many draws as there are levels must give the whole range, so none came twice.
        // The second round shows that the pool fills again: twelve draws from 401 to 406 give each
        // level once in the first six and once in the last six.
        for (var round = 0; round < 2; round++)
            Assert.Equal(Enumerable.Range(first, count), Enumerable.Range(0, count).Select(_ => Draw()).Order());

        int Draw()
        {
            challenge.Enter();
            return LevelManager.LevelNumberToLoad;
        }
    }

    /// <summary>The pass gives another run for nothing, but no gift twice.</summary>
    [Theory]
    [InlineData(true, 0, 2)]
    [InlineData(false, 200, 0)]
    public void A_new_run_with_and_without_the_gold_pass(bool hasPass, int price, int gifts)
    {
        StartToHome();
        (Run.EnterTimes, Run.Score, Run.GettedGiftNum) = (5, 7, 2);
        (Player.IsGoldPass, Player.Diamond) = (hasPass, 200);
        Until("a free screen", () => !UIManager.Ins.HasBox || CloseOffers());
        UIManager.Ins.Show(UIKey.UI_OneShotEventBox);
        Press(() => World.Find<OneShotEventBox>() is { } box ? hasPass ? box.btn_join_goldPass : box.btn_Continue : null);
        // Both ways set tickets and wins back to 0. With the pass the two gifts stay marked as
        // taken; for 200 diamonds they can be earned afresh.
        Assert.Equal((200 - price, (0, 0, gifts)), (Player.Diamond, State));
        Until("the booth", () => Booth is { btn_Join.IsActive: true });
    }

    /// <summary>Offers of the day may come first.</summary>
    static bool CloseOffers()
    {
        // The result is false even when a box was closed, so that this can stand in a waiting
        // condition: every check closes one box, and a later check finds the screen free.
        if (UIManager.Ins.HasBox)
            UIManager.Ins.OnClickBack();
        return false;
    }

    void Join()
    {
        Until("a free screen", () => !UIManager.Ins.HasBox || CloseOffers());
        UIManager.Ins.Show(UIKey.UI_OneShotEventBox);
        Press(static () => World.Find<OneShotEventBox>()?.btn_JoinFree);
    }

    /// <summary>Closes the window, starts the game again and goes to the booth.</summary>
    void Reopen()
    {
        Restart(TimeSpan.FromSeconds(5));
        StartToHome();
        UIManager.Ins.Show(UIKey.UI_OneShot);
        Host.Run(1.5f);
    }

    /// <summary>
    /// A gift box that is open lies over the booth and is claimed first, so calling this can also
    /// change Belongings and the count of gifts.
    /// </summary>
    void Enter()
    {
        if (UIManager.Ins.BoxIsOpened(UIKey.UI_GiftBox))
            Press(static () => World.Find<GiftBoxPanel>()?.btn_Claim);
        Press(static () => Booth?.btn_Join);
        Press(static () => World.Find<OneShotBattlePanel>()?.btn_closeTip);
        Until("the aim", () => Battle.CurBattleState == States.Play);
    }

    void Win()
    {
        Enter();
        Shoot(hits: true);
        Until("the way back", () => UIManager.Ins.CurUI == UIKey.UI_OneShot);
    }

    /// <summary>
    /// The balls are called back after the miss, so the loss doesn't wait for them to come down.
    /// </summary>
    void Lose()
    {
        Enter();
        Shoot(hits: false);
        Press(static () => Hud.Volley.btn_recyle);
        Until("the way back", () => UIManager.Ins.CurUI == UIKey.UI_OneShot);
    }

    /// <summary>There is only one brick, at the left.</summary>
    void Shoot(bool hits)
    {
        var brick = LevelManager.Instance.battleLevelController.levelGrid.unitList[0];
        // A hit aims from the start point at the brick's centre. A miss goes straight up, past the
        // brick at the left.
        var way = hits ? Vector2.Normalize(brick.CenterPos() - Battle.startPos) : Vector2.UnitY;
        Host.Drag(Battle.BattleCamera.ToScreen(Battle.startPos + way), Battle.BattleCamera.ToScreen(Battle.startPos + way * 2), 20);
        // Waits only until the shot is on its way; the caller waits for its outcome.
        Until("the shot", () => Battle.CurBattleState != States.Play);
    }

    /// <summary>The first gift is time without counting lives.</summary>
    static double Belongings() => Player.UnlimitSpTime;
}
