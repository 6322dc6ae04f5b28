/*
 * Follows levels from the ready box through the battle to its result, and checks what that does to
 * lives, win counts, bonus balls and event streaks. OpenBox stores a level and shows the box over
 * the home screen; a test then clicks its play button, waits for the battle panel and runs to
 * Play. Results come either from real volleys or from calling doWin and doLose directly. Player
 * data and event scores are shared through the managers, so each test sets the values it later
 * compares before it enters the level.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

/// <summary>Levels from the box before them to the home screen after them.</summary>
public sealed class LevelTests : HudTest
{
    /// <summary>
    /// The level is stored under its number and loaded to the end before the box opens, so the box
    /// finds its targets at hand. The home screen comes up first and gets a moment to run, since
    /// the box is shown on top of it.
    /// </summary>
    BattleReadyPanel OpenBox(int number, string drawing = FewBricks, params (WinConditonType, int)[] targets)
    {
        Player.CurrentLevelNum = number;
        Store(Numbered(number, drawing, targets));
        Finish(LevelDatabase.LoadLevelData(number));
        UIManager.Ins.Show(UIKey.UI_Main);
        Host.Run(1);
        return Show<BattleReadyPanel>(UIKey.UI_BattleReady);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void ALevelIsPlayedFromPlayToHome(int number)
    {
        // Starts with full lives. Entering takes one, it stays spent during the volleys, and the
        // win gives it back, so the count ends where it began.
        var lives = Player.Sp = Player.SpMax;
        Click(OpenBox(number).btn_EnterGame);
        // The battle can be alive before its panel exists, and Hud throws without the panel, so
        // both are awaited.
        Host.RunUntil(() => Battle.Alive() && World.Find<BattlePanel>() is not null);
        Assert.False(Hud.Props.btn_hammer.IsInteractable);
        RunTo(States.Play);
        Assert.True(Hud.btn_pause.IsInteractable && Hud.Props.btn_hammer.IsInteractable);

        // RunTo ends a volley in Play or in Win, and the loop goes on until it is Win. The limit
        // of eight keeps an unwinnable level from looping forever.
        for (var volley = 0; Battle.CurBattleState != States.Win; volley++)
        {
            Assert.True(volley < 8, "The level can't be won");
            // The first touch of the first level only ends its lesson.
            if (Battle.aimlineController.IsInToturail)
                Host.Click(OnField(0, 0));
            Assert.Equal(lives - 1, Player.Sp);
            AimAndShoot(0.3f);
            // The recall button counts as offered once its y position is above -9, which has to
            // happen soon after the shot.
            Assert.True(Host.RunUntil(() => Hud.Volley.btn_recyle.Node.Position.Y > -9, 1), "No button to call the balls home");
            RunTo(States.Play, States.Win);
        }
        Assert.True(Host.RunUntil(() => Hud.WinPanel.IsActive, 30));
        Host.Run(4);
        Assert.Equal(number + 1, Player.CurrentLevelNum);
        Assert.Equal(lives, Player.Sp);
        Click(Hud.WinPanel.btn_ok);

        Assert.True(Host.RunUntil(() => UIManager.Ins.curUI == UIKey.UI_Main, 20));
        Assert.Null(World.Find<BattlePanel>());
        Assert.Empty(Faults);
    }

    [Fact]
    public void WinsAndLossesInARowAreCounted()
    {
        // The counter is signed and turns over at a change of result instead of passing through
        // zero: two wins give 1 and 2, the loss after them gives -1 and not 1, the next -2, and a
        // win then starts again at 1.
        var counts = new List<int>();
        foreach (var isWon in (bool[])[true, true, false, false, true])
        {
            Begin();
            if (isWon)
                Battle.doWin();
            else
                Battle.doLose();
            Host.Run(0.5f);
            counts.Add(GlobalValue.continueWinNum);
        }
        Assert.Equal([1, 2, -1, -2, 1], counts);
    }

    [Fact]
    public void WhoHasNoLivesIsSentToTheirBox()
    {
        Player.Sp = 0;
        Click(OpenBox(5).btn_EnterGame);

        Assert.Null(World.Find<BattleReadyPanel>());
        Assert.True(UIManager.Ins.BoxIsOpened(UIKey.UI_SpBox));
        // Refusing entry must also leave the level to load untouched. The word "entered" is there
        // to make a failure readable.
        Assert.Equal("", LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL && LevelManager.LevelNumberToLoad == 5 ? "entered" : "");
    }

    [Theory]
    [InlineData(new[] { 1 }, true, 0)]
    [InlineData(new[] { 5, 1 }, true, 1)]
    [InlineData(new[] { 1, 5 }, true, 1)]
    [InlineData(new[] { 5, 11, 12 }, false, 3)]
    public void TheBoxShowsWhatTheLevelAsksFor(int[] types, bool saysAll, int pictures)
    {
        // Type 1 is shown by its own line and gets no picture, wherever it stands in the list: 5
        // and 1 give one picture in either order, while 5, 11 and 12 give three. A third target
        // also narrows the spacing from 100 to 66.
        var box = OpenBox(12, FewBricks, [.. types.Select(static type => ((WinConditonType)type, 7))]);

        Assert.Equal("Level 12", box.txt_Title.Text);
        Assert.Equal(saysAll, box.obj_tarAllBrick.Active);
        Assert.Equal(pictures, box.img_targets.Count(static image => image.IsActive));
        Assert.Equal(types.Length > 2 ? 66 : 100, box.HLG.Spacing);
    }

    [Fact]
    public void AVideoBringsBallsIntoTheNextLevel()
    {
        var box = OpenBox(GameSetting.mAdAddBallLevel);
        Assert.True(box.btn_Ad.IsActive);
        // A video that was watched for another box reports success through the same event. It must
        // not bring balls here.
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.AD_Success, new TEventArgs<EAdType>(EAdType.EAdType_SpBox));
        Assert.Equal(0, Player.RoundAddBallNum);

        Click(box.btn_Ad);
        Assert.False(box.btn_Ad.IsActive);
        // With the video button gone, the play button stands in the middle, at x 0.
        Assert.Equal(0, box.btn_EnterGame.RectNode.LocalPosition.X);
        Click(box.btn_EnterGame);
        Host.RunUntil(() => World.Find<BattlePanel>() is not null);
        RunTo(States.Play);

        // The bonus comes on top of the level's 20 balls. Once it is in the battle, the player's
        // stored number has to be 0, or the next level would get it again.
        Assert.Equal(20 + ConstValue.RoundAddBallNum, Battle.BallCount);
        // Also for who kills the program now.
        SaveFile.Finish();
        Assert.Equal(0, SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(Path.Combine(Folder, "playerInfo.dat")))!.RoundAddBallNum);
    }

    [Theory]
    [InlineData(true, true, 4, 2)]
    [InlineData(true, false, 3, 1)]
    [InlineData(false, true, 0, 1)]
    public void AStreakIsAtStakeUntilTheLevelIsWon(bool isWon, bool hasNetwork, int after, int cactus)
    {
        var now = GameHelper.GetCurTimestamp();
        // Both events run from ten seconds ago until far ahead. The streak starts with a score of
        // 3 and the cactus with 1.
        Manager.SetEventData(E_EventSign.WinRepeatedly, now - 10, 1, 3, now + 9000, now - 20, 0);
        Manager.SetEventData(E_EventSign.Cactus, now - 10, 1, 1, now + 9000, now - 20, 0);
        EventData Running(E_EventSign sign) => Player.EventDatas.Find(data => data.eventSign == sign)!;
        EventData Streak() => Running(E_EventSign.WinRepeatedly);
        var box = OpenBox(20);
        // The box was opened before the control knew of the streak, so it has to be refreshed to
        // show the button.
        Events.repeatedWin = Streak();
        box.Refresh();
        Assert.True(box.btn_wins.IsActive);

        Click(box.btn_EnterGame);
        Host.RunUntil(() => World.Find<BattlePanel>() is not null);
        RunTo(States.Play);
        Assert.True(Hud.Streak.btn_buff.IsActive);
        Assert.Equal(287, Hud.Streak.rectTra_RepeatBuff.Width);
        Assert.Equal(25, Battle.BallCount);
        // On entry the three wins move out of the saved score into the temporary count. Whoever
        // leaves in the middle has therefore lost them already; a win has to put them back.
        Assert.Equal((0, 3), (Streak().Score, Events.TempRepeatedWinCount));

        // The network goes only after the battle has begun, so that the result alone depends on
        // it. A win with it gives 3 + 1 = 4 and a cactus score of 2; a win without it restores the
        // 3 and adds nothing; a loss leaves 0.
        WebRequest.HasNetwork = hasNetwork;
        if (isWon)
            Battle.doWin();
        else
            Battle.doLose();
        Host.Run(1);
        Assert.Equal((after, cactus), (Streak().Score, Running(E_EventSign.Cactus).Score));
    }
}
