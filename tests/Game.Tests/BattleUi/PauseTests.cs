/*
 * Checks when a battle can be paused, what stands still meanwhile, and how the player gets out of
 * the pause again: back to the level, to the home screen, into a new try or by a win. The pause
 * comes from the button, the back key or the FocusOn event, and leads on to the question about
 * quitting or retrying and, for a retry, to a last box. AskForRetry walks that whole path.
 * Battle.IsPause has to agree with what is on the screen, so the tests mostly check the two
 * together.
 */
using System.Numerics;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class PauseTests : HudTest
{
    [Fact]
    public void ThePauseStopsTheBallsUntilItEnds()
    {
        Begin();
        AimAndShoot(0.5f);
        Host.Run(0.5f);
        Click(Hud.btn_pause);
        Host.Run(0.5f);
        // The positions are copied into an array now. Left as a query they would be read again
        // later and equal themselves.
        var places = Battle.BallShootPosT.Children.Select(static ball => ball.Position).ToArray();
        Host.Run(1);
        Assert.Equal(places, Battle.BallShootPosT.Children.Select(static ball => ball.Position));

        Click(Hud.obj_setting.btn_Close);
        Assert.False(Battle.IsPause || Hud.obj_setting.IsActive);
        // Reaching Play shows that the balls fly on and the volley ends.
        RunTo(States.Play);
    }

    /// <summary>They flew on, and hit only after the pause, when nothing was to be seen any more.</summary>
    [Fact]
    public void RocketsOnTheirWayWaitToo()
    {
        Begin("""
            60 60 60 60 60 60 60 60 60 60
            . . . Missile:1 Missile:1 Missile:1 Missile:1 . . .
            """);
        AimAndShoot(0);
        // Several rockets have to be in the air at once before the pause begins.
        Assert.True(Host.RunUntil(static () => Rockets().Count > 2, 20));
        UIManager.Ins.OnClickBack();
        var places = Places();
        Host.Run(3);
        Assert.Equal(places, Places());

        UIManager.Ins.OnClickBack();
        // Once the pause is over, the rockets must fly on and disappear.
        Assert.True(Host.RunUntil(static () => Rockets().Count == 0, 20));

        static IReadOnlyList<RocketBullet> Rockets() => World.Root.GetAllBelow<RocketBullet>();

        static Vector2[] Places() => [.. Rockets().Select(static rocket => rocket.Node.Position)];
    }

    [Fact]
    public void TheBackKeyOpensAndClosesIt()
    {
        Begin();
        // What the player holds stays in his hand.
        Click(Hud.Props.btn_hammer);
        // The back key opens the pause, closes it and opens it again. The last closing is by the
        // button, which lies over the field.
        UIManager.Ins.OnClickBack();
        Assert.True(Battle.IsPause && Hud.obj_setting.IsActive);
        UIManager.Ins.OnClickBack();
        Assert.False(Battle.IsPause || Hud.obj_setting.IsActive);
        UIManager.Ins.OnClickBack();
        Host.Run(0.5f);
        // There are bricks behind it.
        Click(Hud.obj_setting.btn_Close);
        Host.Run(0.5f);
        // The hammer is still in hand and all five are left, so the click on the button didn't
        // reach a brick behind it.
        Assert.Equal((States.Insert, true, 5), (Battle.CurBattleState, Hud.Props.btn_hammer.IsAimed, Player.PropNums[(int)EPropType.Hammer]));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ThereIsNoPauseInTheVeryFirstLesson(bool byKey)
    {
        Begin(number: 1);
        if (byKey)
            UIManager.Ins.OnClickBack();
        else
            Click(Hud.btn_pause);
        Host.Run(0.5f);
        // Neither the key nor the button pauses here. They differ in the next check: the key
        // leaves the lesson with its tip standing, while the press on the button ends it.
        Assert.False(Battle.IsPause);
        // A press anywhere ends the lesson; else the button would never answer whoever doesn't touch the field.
        Assert.Equal(byKey, Battle.aimlineController.IsInToturail && Battle.aimlineController.TipText.IsActive);
        if (byKey)
            Host.Click(OnField(0, 0));
        Host.Run(0.5f);
        Assert.False(Battle.aimlineController.IsInToturail);
        // Once the lesson is over, the same button does pause.
        Click(Hud.btn_pause);
        Assert.True(Battle.IsPause);
    }

    [Theory]
    [InlineData(States.Wait, true)]
    [InlineData(States.Play, false)]
    [InlineData(States.Fall, false)]
    public void WhoComesBackDuringAVolleyFindsItWaiting(States state, bool isPaused)
    {
        Begin();
        // Begin already ends in Play. The other two states need a shot first.
        if (state != States.Play)
            AimAndShoot(0.5f);
        RunTo(state);
        // Coming back to the program pauses while the balls fly. While the player can aim, or the
        // balls are in Fall, there is nothing to hold up.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
        Assert.Equal(isPaused, Battle.IsPause);
    }

    /// <summary>There one would be told of a loss, or begin anew what is as good as won.</summary>
    [Fact]
    public void WhoIsAboutToWinCannotLeave()
    {
        Begin(FewBricks);
        AimAndShoot(0);
        Host.RunUntil(static () => Battle.IsAboutToWin, 20);
        // The win is certain here but not yet declared, and it is this gap that is tested. Neither
        // the key nor the return to the program may open the pause in it.
        Assert.False(Battle.isWin);
        UIManager.Ins.OnClickBack();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FocusOn);
        Assert.False(Battle.IsPause || Hud.obj_setting.IsActive);
        RunTo(States.Win);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void QuittingWarnsOfALostStreakFirst(int wins, bool isWarned)
    {
        Begin();
        (Events.repeatedWin, Events.TempRepeatedWinCount) = (new EventData { Score = 0, EndTime = GameHelper.GetCurTimestamp() + 1000 }, wins);
        // The saved score is 0 in both cases, so the warning has to come from the temporary count
        // of wins.
        Click(Hud.btn_pause);
        Host.Run(0.5f);
        Click(Hud.obj_setting.btn_openQuitBox!);
        Host.Run(0.5f);
        var box = World.Find<QuitRetryBoxPanel>()!;
        Assert.Equal(isWarned, box.obj_EventReward_Loss.IsActive);
        Assert.True(Battle.IsPause);
        // It wants an answer; the X is one.
        UIManager.Ins.OnClickBack();
        Assert.True(Battle.IsPause);
        Click(box.btn_close);
        Host.Run(0.5f);
        // The X closes the question and the pause together, so both have to be opened again below.
        Assert.False(Battle.IsPause || UIManager.Ins.HasBox);
        Click(Hud.btn_pause);
        Host.Run(0.5f);
        Click(Hud.obj_setting.btn_openQuitBox!);
        Host.Run(0.5f);
        // Looked up again, as the question was opened a second time.
        box = World.Find<QuitRetryBoxPanel>()!;

        if (isWarned)
            Click(box.btn_Quit);
        // With a streak at stake the first click on quit only confirms the warning, and nothing
        // loads yet. Without one no click has been made so far.
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_Loading));
        Click(box.btn_Quit);
        // On its way out it hears nothing more.
        Click(box.btn_ContinueGame);

        // Leaving is counted once, and the click on continue didn't call it off.
        Assert.Equal(1, PlayerInfoManager.PassLevelCounter);
        Assert.True(Host.RunUntil(() => UIManager.Ins.curUI == UIKey.UI_Main, 20));
        Assert.Empty(Faults);
    }

    /// <summary>From the pause to the last question before the level begins anew.</summary>
    LoseRetryPanel AskForRetry()
    {
        // The wait after each click gives the next box time to appear before it is searched for.
        Click(Hud.btn_pause);
        Host.Run(0.5f);
        Click(Hud.obj_setting.btn_openRetryBox!);
        Host.Run(0.5f);
        Click(World.Find<QuitRetryBoxPanel>()!.btn_Retry);
        Host.Run(0.5f);
        return World.Find<LoseRetryPanel>()!;
    }

    /// <summary>Wherever the player begins anew, the level opens as it did the first time.</summary>
    [Theory]
    [InlineData(States.Play)]
    [InlineData(States.Wait)]
    [InlineData(States.Insert)]
    public void ALevelCanBeginAnewAtAnyMoment(States state)
    {
        Begin();
        // Doubles the balls first, so that 20 balls at the end prove that the battle was reset.
        Click(Hud.Props.btn_addBall);
        if (state == States.Wait)
        {
            AimAndShoot(0.5f);
            Host.Run(1.5f);
        }
        else if (state == States.Insert)
            Click(Hud.Props.btn_hammer);
        Click(AskForRetry().btn_retry);
        // Init has to be seen first. The old battle may itself be in Play, and RunTo would then
        // return before anything had begun anew.
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Init, 5));
        RunTo(States.Play);

        // The 20 bricks are the whole of the drawing, so hits from before are undone as well.
        Assert.Equal((20, 0, 20), (Battle.BallCount, Battle.score, Grid.GetLeftBrickCount()));
        Assert.False(Battle.IsPause || Hud.Props.PropPanel.Active || Hud.Props.btn_hammer.IsAimed);
        // Takes the hammer up and puts it away, then shoots, to show that the new try answers to
        // touch.
        Click(Hud.Props.btn_hammer);
        Assert.Equal(States.Insert, Battle.CurBattleState);
        Click(Hud.Props.btn_hammer);
        AimAndShoot(0);
        Assert.Empty(Faults);
    }

    /// <summary>Who nearly began anew and thinks better of it has lost nothing.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FromTheLastQuestionOneComesBackToThePausedLevel(bool byKey)
    {
        Begin();
        AimAndShoot(0.5f);
        Player.Sp = 3;
        Host.Run(0.5f);
        var question = AskForRetry();
        if (byKey)
            UIManager.Ins.OnClickBack();
        else
            Click(question.btn_Close);
        Host.Run(0.5f);
        // The last box is gone, but the pause and its panel remain, and no life was taken from the
        // three.
        Assert.Equal((true, true, false, 3), (Battle.IsPause, Hud.obj_setting.IsActive, UIManager.Ins.HasBox, Player.Sp));

        Click(Hud.obj_setting.btn_Close);
        RunTo(States.Play);
        // The volley begun before the pause is the one step counted.
        Assert.Equal(1, Battle.mstep);
        Assert.Empty(Faults);
    }

    [Fact]
    public void BallsForAnotherTryAreStillThereForWhoGoesOnFirst()
    {
        Begin();
        var question = AskForRetry();
        Click(question.btn_ad);
        Click(question.btn_Close);
        Host.Run(0.5f);
        Click(Hud.obj_setting.btn_Close);
        AimAndShoot(0.5f);
        // The balls from the video are kept with the player for the next try. The running one
        // still has its 20.
        Assert.Equal((20, ConstValue.RoundAddBallNum), (Battle.BallCount, Player.RoundAddBallNum));

        // A second video would bring nothing more.
        RunTo(States.Play);
        question = AskForRetry();
        // The balls are still waiting unused, so the box shows the note about them in place of the
        // video button.
        Assert.Equal((false, true), (question.btn_ad.IsActive, question.tipAddBall.IsActive));
    }

    /// <summary>What was still on its way when the player paused can take the last brick.</summary>
    [Theory]
    [InlineData("")]
    [InlineData(UIKey.UI_QuitRetryBox)]
    [InlineData(UIKey.UI_LoseRetry)]
    public void AVictoryEndsThePause(string question)
    {
        Begin();
        Click(Hud.btn_pause);
        // The empty string stands for the pause alone. The other cases put a question on top of
        // it.
        if (question != "")
            UIManager.Ins.Show(question);
        Host.Run(0.5f);
        Battle.doWin();
        Host.Run(0.5f);

        // The win has to clear the pause and the question, or the win panel would never get its
        // turn.
        Assert.False(Battle.IsPause || Hud.obj_setting.IsActive || UIManager.Ins.HasBox);
        Assert.True(Host.RunUntil(() => Hud.WinPanel.IsActive, 20));
    }

    /// <summary>Pressed in the moment of the loss, it means the pause, not the end.</summary>
    [Fact]
    public void TheBackKeyLeavesTheReviveOnOffer()
    {
        Begin();
        Battle.doLose();
        // So soon after the loss the key must neither close the offer nor open the next box. A
        // second later the same key gives up the level.
        Host.Run(0.15f);
        UIManager.Ins.OnClickBack();
        Assert.True(Hud.LosePanel.IsActive);
        Assert.False(UIManager.Ins.HasBox);

        Host.Run(1);
        UIManager.Ins.OnClickBack();
        // A box that shows for the first time takes some frames.
        Assert.True(Host.RunUntil(static () => UIManager.Ins.BoxIsOpened(UIKey.UI_LoseRetry), 1));
    }

    /// <summary>Who leaves loses what this try has cost; who begins anew pays for the next one.</summary>
    [Theory]
    [InlineData(false, false, false, true)]
    [InlineData(false, true, false, false)]
    [InlineData(true, true, false, true)]
    [InlineData(true, false, true, false)]
    public void OnlyWhoPaysALifeIsToldOfIt(bool isRetry, bool wasFree, bool isFreeNow, bool pays)
    {
        Begin();
        // Quitting looks at how this try was entered, retrying at whether lives are unlimited now.
        // A retry after a free entry therefore still pays, and a quit after a free entry doesn't.
        LevelManager.Entry = LevelManager.Entry with { IsFree = wasFree };
        Player.UnlimitSpTime = isFreeNow ? GameHelper.GetCurTimestamp() + 100 : 0;
        UIManager.Ins.Control<QuitRetryControl>(UIKey.UI_QuitRetryBox).SetRetry(isRetry);
        UIManager.Ins.Show(UIKey.UI_QuitRetryBox);
        Host.Run(0.5f);
        var box = World.Find<QuitRetryBoxPanel>()!;
        Assert.Equal((pays, !pays), (box.LostLife.IsActive, box.NoLostLife.IsActive));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void TheMedalOfThisTryIsAtStake(int tries)
    {
        // The first try plays for gold, the second for silver, the third for bronze. The box has
        // to show the number that belongs to this try.
        var medal = new[] { GameSetting.mMedalGold, GameSetting.mMedalSilver, GameSetting.mMedalBronze }[tries - 1];
        Begin();
        (Settings.MedalRank, Settings.MedalRankStartTime, Settings.MedalLevelEnterTimes) = (MedalStage.Playing, GameHelper.GetCurTimestamp(), tries);
        UIManager.Ins.Show(UIKey.UI_QuitRetryBox);
        Host.Run(0.5f);
        var loss = World.Find<QuitRetryBoxPanel>()!.obj_EventReward_Loss;
        Assert.True(loss.Node.IsActive);
        Assert.Equal(medal.ToString(), loss.Node.GetBelow<MedalLoss>()!.txt_MedalNum.Text);
    }
}
