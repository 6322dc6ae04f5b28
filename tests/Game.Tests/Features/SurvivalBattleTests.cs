/*
 * Plays survival levels in both of their kinds, the pit with a cub that pays keys and the rabbit's
 * burrow that pays diamonds, and checks what the player owns afterwards. The constructor registers
 * the screens and saves settings in which the guides are done. Open then picks the kind and loads
 * a level, Begin also waits until it can be played, and tests shoot, break bricks or force an end
 * before RunTo waits for the next state or panel. Time passes only while the host runs, so results
 * are read after such a wait.
 */
using System.Numerics;
using BrickVolley.Tests.Battle;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Features;

/// <summary>Survival levels with the real screens around them, from the opening to the way home.</summary>
public class SurvivalBattleTests : BattleTest
{
    /// <summary>
    /// Breaking the valve during a shot wins this level, and on the first try it is worth two keys.
    /// </summary>
    const string pit = """
        900 900 900 900 900 900 900 900 900 900
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . WaterTrap4x4:3 . . . . WaterValve2X1:5 . SurivalRewardKey .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    /// <summary>
    /// The rocks close eight of the ten columns beneath the rabbit.
    /// </summary>
    const string burrow = """
        . . . . . . . . . .
        . Rabbit . 9 . GoldBox . . . .
        Rock Rock Rock Rock Rock Rock Rock Rock . .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    public SurvivalBattleTests()
    {
        StartServices();
        Show(UIKey.UI_SURIVAL_BATTLEPAGE, "Assets/Prefabs/UI/Survival/SurivalBattlePage.prefab");
        Show(UIKey.UI_SurivalBattlePageA, "Assets/Prefabs/UI/Survival/SurivalBattlePageA.prefab");
        // The maps get a plain test frame in place of a prefab of their own.
        foreach (var map in (string[])[UIKey.UI_SurvivalMap, UIKey.UI_SurvivalMapPanelA])
            Show(map, "Test/Frame.prefab");
        PlayerInfoManager.instance.SetCompaign(E_Compaign.Normal);
        (Settings.SurvivalGuideStep, Settings.SurvivalGuides) = (2, [.. GameSetting.mSurvivalGuideLvs]);
        Player.Diamond = 1000;
        // The first way home runs the program's start, which reads all this from the disk: without it, guides would open.
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        // The write has to be complete before a test goes home and reads the files back.
        Host.Step();
        SaveFile.Finish();

        // Only registers a page with UIManager; nothing is shown yet.
        static void Show(string page, string address) => UIManager.Ins.Add(new UIData(page, address, UIType.Normal, false, false));
    }

    /// <summary>
    /// Hides the inherited member of the same name, and may only be used while a battle is running.
    /// </summary>
    static new BattleBase Battle => BattleBase.Running!;

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    static SurvivalHud Hud => World.Find<SurvivalHud>() ?? throw new InvalidOperationException("There is no battle");

    /// <summary>Without what these tests do without: other levels and screens.</summary>
    IEnumerable<string> Faults => Errors.Where(static error => !error.StartsWith("No Byte[]"));

    /// <summary>
    /// A level without a record counts as never played.
    /// </summary>
    static int Plays(int level) => PlayerInfoManager.instance.findSuirvalLevelData(level)?.PlayTimes ?? 0;

    /// <summary>
    /// Takes a brick away at once, whatever its strength. One with a T must be in the level, and
    /// the T must sit on the brick's own node.
    /// </summary>
    static void Break<T>() where T : Component => World.Find<T>()!.Node.Need<BrickBase>().ReduceHp(BrickBase.SureKill, HarmType.Bomb, true);

    /// <param name="isNew">The rabbit's levels, of players of long ago.</param>
    void Open(int number, bool isNew = false, string? drawing = null)
    {
        // The method returns a reference, hence the assignment to a call. Zero gives the pit, a
        // number above it the rabbit's kind, and it has to be set before the level is loaded.
        NewSurvivalLevel(Player) = isNew ? number : 0;
        Player.CurSurvivalLevelNum = number;
        // A drawing that is passed in wins over the default of the kind. Each level gets four
        // rounds, which the test of the last round counts down.
        var level = Level(drawing ?? (isNew ? burrow : pit));
        (level.levelConfig.Number, level.levelConfig.RoundCounter) = (number, 4);
        Load(level, LevelMetrix.SURVIVAL);
    }

    void Begin(int number, bool isNew = false)
    {
        Open(number, isNew);
        RunTo(States.Play);
    }

    /// <summary>
    /// On failure the message names the state it hangs in and the errors logged, since a timeout
    /// alone would explain nothing.
    /// </summary>
    void RunTo(States state) =>
        Assert.True(Host.RunUntil(() => Battle.CurBattleState == state, 30), $"It stays in {Battle.CurBattleState}\n{string.Join("\n", Errors)}");

    void RunTo(Component panel) => Assert.True(Host.RunUntil(() => panel.IsActive, 20), string.Join("\n", Errors));

    /// <summary>
    /// Waits before the click so that a panel just opened can settle, and after it so that the
    /// click can take effect.
    /// </summary>
    void Press(Node button)
    {
        Host.Run(0.6f);
        Click(button);
        Host.Run(0.1f);
    }

    /// <summary>Also whom it has bitten.</summary>
    [Fact]
    public void TheSharkIsExplainedOnce()
    {
        PlayerInfoManager.instance.CurSettingInfo.SurvivalGuideStep = 2;
        // Other than in the pit, breaking the valve of this drawing loses the level.
        Open(2, drawing: """
            . . . . . . . . . .
            . . . . . TreeStone3x1:5 . . . .
            . StoneTrap4x4:1 . . . . WaterValve3X1:5 . . .
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . .
            """);
        RunTo(States.Play);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        Break<WaterValve>();
        RunTo(Hud.LosePanel);
        Assert.Equal(LanUtil.getValue("ui_survival_why_shark"), ((SurvivalOverA)Hud.LosePanel).txt_why.Text);
        Assert.True(SurvivalHud.PlayAgain(isSameTry: true));
        RunTo(States.Play);
        // The level has been lost to the shark and opened again, and still no guide may appear.
        Assert.Null(World.Find<GuideSurvivalPanelA>());
    }

    [Fact]
    public void AFreedCubPaysItsKeysAndLeadsOn()
    {
        Begin(8);
        // The shot takes the battle out of Play, so the bricks below break in the middle of a
        // round.
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        Break<WaterValve>();
        Break<SurivalKey>();
        Host.Run(1);
        // One watches, and nobody can leave.
        UIManager.Ins.OnClickBack();
        Assert.False(Battle.IsPause);
        RunTo(Hud.WinPanel);
        // Level and keys are already booked when the panel appears, not only when they are
        // claimed.
        Assert.Equal((9, 2, "2"), (Player.CurSurvivalLevelNum, Player.KeyNum, Hud.WinPanel.txt_Reward.Text));

        Press(Hud.WinPanel.btn_Ad);
        // The video doubles the reward at once: two more keys make four.
        Assert.Equal((4, 4, "4"), (Player.KeyNum, GlobalValue.SurvivalKeyAdd, Hud.WinPanel.txt_Reward.Text));
        Press(Hud.WinPanel.btn_Claim);
        // The back key on the way out must not pay again or undo anything, so the same level and
        // keys are expected below.
        UIManager.Ins.OnClickBack();
        Assert.True(Host.RunUntil(() => UIManager.Ins.curUI is not UIKey.UI_SurivalBattlePageA, 20));
        Assert.Equal((9, 4), (Player.CurSurvivalLevelNum, Player.KeyNum));
        Assert.Empty(Faults);
    }

    /// <summary>From the moment in which one sees that it is won.</summary>
    [Theory]
    [InlineData(0.05f, false)]
    [InlineData(2, false)]
    [InlineData(3.8f, false)]
    [InlineData(6, false)]
    [InlineData(10, false)]
    [InlineData(0.05f, true)]
    [InlineData(0.9f, true)]
    [InlineData(3, true)]
    [InlineData(8, true)]
    public void WhoeverClosesTheWindowAfterAWinHasWon(float moment, bool isNew)
    {
        Begin(8, isNew);
        Battle.doFire(new(1, 0.3f));
        Host.Run(0.2f);
        if (isNew)
        {
            // The way is free; once the balls are home, the rabbit runs.
            UnitAt(3, 5).Get<BrickBase>()!.ReduceHp(BrickBase.SureKill, HarmType.Bomb, true);
            // Calls the balls back early, because the rabbit waits for them.
            Battle.ReycleAllBalls(true, 0.02f);
            Assert.True(Host.RunUntil(() => Battle.isWin, 10));
        }
        else
            Break<WaterValve>();
        Host.Run(moment);
        // From three seconds on, the win must be on the disk before the program is closed in an
        // orderly way; for shorter moments only the state after the restart counts.
        if (moment >= 3)
        {
            // A killed process saves nothing more.
            SaveFile.Finish();
            var saved = SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(Path.Combine(Folder, "playerInfo.dat")))!;
            Assert.Equal((9, isNew ? 1020 : 1000), (saved.CurSurvivalLevelNum, saved.Diamond));
        }
        Restart();
        StartScreens();
        Assert.Equal(9, Player.CurSurvivalLevelNum);
        // A pit pays two keys and no diamonds, a burrow 20 diamonds and no key, whatever the
        // moment of closing.
        Assert.Equal(isNew ? (0, 1020) : (2, 1000), (Player.KeyNum, Player.Diamond));
    }

    /// <summary>
    /// With the video the same try goes on, so it stays one play worth two keys. Giving up and
    /// retrying counts a second play, which is worth only one.
    /// </summary>
    [Theory]
    [InlineData(true, 2, 1)]
    [InlineData(false, 1, 2)]
    public void AVideoKeepsTheKeysOfALostLevel(bool withVideo, int keys, int plays)
    {
        Begin(8);
        Battle.doFire(Vector2.UnitY);
        Host.Run(0.2f);
        Battle.doLose();
        RunTo(Hud.LosePanel);
        var panel = (SurvivalOverA)Hud.LosePanel;
        if (withVideo)
            Press(panel.btn_ad);
        else
        {
            Press(panel.btn_giveUp);
            Press(World.Find<SurivalLoseRetryPanelA>()!.btn_retry);
        }
        RunTo(States.Play);
        Assert.Equal((keys, plays, false), (BattleManagerA.Instance.surivalLevelKeyNum, Plays(8), UIManager.Ins.HasBox));
        Assert.False(Hud.LosePanel.IsActive || Battle.IsPause);
        Assert.Empty(Faults);
    }

    /// <summary>The last key stays in any case.</summary>
    [Theory]
    [InlineData(0, "ui_survival_same_keys")]
    [InlineData(1, "ui_retry_text")]
    public void AVideoPromisesOnlyWhatItBrings(int plays, string words)
    {
        // Earlier plays must be recorded before the level opens. With none there are two keys to
        // keep; with one there is only the last key, so the video offers a mere retry.
        for (var play = 0; play < plays; play++)
            PlayerInfoManager.instance.AddSurivalLevelPlayTimes(8);
        Begin(8);
        Battle.doLose();
        RunTo(Hud.LosePanel);
        Assert.Equal(LanUtil.getValue(words), ((SurvivalOverA)Hud.LosePanel).txt_keys.Text);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AStreakOfTheRoadHelpsHereToo(bool isNew)
    {
        Begin(8, isNew);
        // Measured without a streak, as the base for the second opening of the same level.
        var balls = Battle.BallCount;
        // The end lies in the future, so that the event still counts as running.
        UIManager.Ins.Control<EventsControl>(UIKey.UI_Events).repeatedWin = new EventData { Score = 3, EndTime = GameHelper.GetCurTimestamp() + 1000 };
        Begin(8, isNew);
        Assert.Equal((balls + ConstantConfig.WIN_REPEATEDLY_BALL, 1), (Battle.BallCount, Player.EventAddAim));
    }

    /// <summary>Also with nothing but the back key.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ThereIsAWayOutOfAPausedLevelAndBackIntoIt(bool isNew)
    {
        Begin(8, isNew);
        // The first turn goes in and out by the back key alone, the second through the quit panel
        // and its close button.
        for (var i = 0; i < 2; i++)
        {
            UIManager.Ins.OnClickBack();
            Assert.True(Battle.IsPause && Hud.obj_setting.IsActive);
            if (i == 0)
                UIManager.Ins.OnClickBack();
            else
            {
                Press(Hud.btn_openQuit);
                Press(Hud.btn_CloseQuitPanel);
            }
            Assert.False(Battle.IsPause || Hud.obj_setting.IsActive || Hud.QuitPanel.Active);
        }
        Press(Hud.btn_pause);
        Press(Hud.btn_openQuit);
        // In a pit the first try is worth two keys, the next one.
        Assert.Equal(LanUtil.getValue(isNew ? "ui_survival_quit_text" : "ui_survival_quit_keys_text"), Hud.txt_quit.Text);
        Press(Hud.btn_Quit);
        // In a pit the quit button does not lead straight home: one more step follows, and the
        // back key takes it.
        if (!isNew)
        {
            Host.Run(0.5f);
            UIManager.Ins.OnClickBack();
        }
        Assert.True(Host.RunUntil(() => Scenes.Name == "MainMenu", 20));
        // Leaving neither wins the level nor costs anything.
        Assert.Equal((8, 0, 1000), (Player.CurSurvivalLevelNum, Player.KeyNum, Player.Diamond));
        Assert.Empty(Faults);
    }

    /// <summary>What was still on its way can free the cub of a level that is lost or being left.</summary>
    [Fact]
    public void ALateWinClosesEverything()
    {
        Begin(8);
        Battle.doLose();
        RunTo(Hud.LosePanel);
        // The box for giving up is now open above the lost level, so the late win has two things
        // to close.
        Press(((SurvivalOverA)Hud.LosePanel).btn_giveUp);
        Battle.doWin();
        RunTo(Hud.WinPanel);
        Assert.False(Hud.LosePanel.IsActive || UIManager.Ins.HasBox);
        // The win still pays in full, as on a first try.
        Assert.Equal(2, Player.KeyNum);
    }

    [Theory]
    [InlineData(8, 20)]
    [InlineData(7, 0)]
    public void EachLevelOfTheRabbitPaysOnce(int level, int diamonds)
    {
        Open(level, isNew: true);
        // Makes level 8 the next one to be paid, so 7 counts as paid already. It is changed after
        // opening, so the reward must be worked out again by refreshKeynum.
        NewSurvivalLevel(Player) = 8;
        BattleManager.Instance.refreshKeynum();
        RunTo(States.Play);
        Battle.doWin();
        RunTo(Hud.WinPanel);
        // Without a reward there is nothing to double, so the video button is missing too.
        Assert.Equal((diamonds > 0, diamonds.ToString()), (Hud.WinPanel.btn_Ad.IsActive, Hud.WinPanel.txt_Reward.Text));
        Press(Hud.WinPanel.btn_Claim);
        Host.Run(1);
        // Level 8 brings 1000 + 20 diamonds and leads to 9; level 7 brings nothing and leads to 8.
        Assert.Equal((1000 + diamonds, diamonds > 0 ? 9 : 8), (Player.Diamond, Player.CurSurvivalLevelNum));
    }

    [Fact]
    public void TheRabbitTriesAgainForNothingAndKnowsItsLastRound()
    {
        Begin(8, isNew: true);
        for (var round = 4; round > 0; round--)
        {
            Assert.Equal(round.ToString(), ((SurivalBattlePanel)Hud).txt_RoundNum.Text);
            // The warning belongs to round 1 alone; rounds 4 to 2 stay calm.
            Assert.Equal(round == 1 ? "last" : "calm", ((SurivalBattlePanel)Hud).Rounds.State);
            Shoot(5);
        }
        RunTo(Hud.LosePanel);
        Press(((SurvivalOver)Hud.LosePanel).btn_retry);
        RunTo(States.Play);
        // The retry starts with all four rounds and the full reward, and still counts as one play.
        Assert.Equal(("4", 1, "x20"), (((SurivalBattlePanel)Hud).txt_RoundNum.Text, Plays(8), ((SurivalBattlePanel)Hud).txt_rewardNum.Text));
        Assert.Empty(Faults);
    }

    /// <summary>Each of its things is shown once, to the end, and no tap or key gets through to the battle.</summary>
    [Theory]
    [InlineData(1, false, "WaterValve3X1:9", 8, 6, 1)]
    [InlineData(5, true, "Vine:25", 9, 2, 1)]
    [InlineData(13, true, "Rock", 7, 9, 0)]
    public void AGuideComesOnce(int number, bool isNew, string kind, int row, int column, int steps)
    {
        (Settings.SurvivalGuideStep, Settings.SurvivalGuides) = (0, []);
        // Always ten cells: for column 6 that is six dots, the thing and three dots.
        var line = string.Join(" ", Enumerable.Repeat(".", column).Append(kind).Concat(Enumerable.Repeat(".", 9 - column)));
        // The thing stands in the topmost line, with as many empty lines below it as its row says:
        // row 8 makes nine lines.
        var drawing = string.Join("\n", Enumerable.Range(0, row + 1).Select(i => i == 0 ? line : ". . . . . . . . . ."));
        for (var visit = 0; visit < 2; visit++)
        {
            Open(number, isNew, drawing);
            // Only the first visit has steps to click through; on the second the level must reach
            // Play unaided.
            for (var step = 0; step < (visit == 0 ? steps : 0); step++)
            {
                Assert.True(Host.RunUntil(() => World.Find<SurvivalGuide>() is not null, 10));
                Host.Run(1.2f);
                Host.Tap(Key.Escape);
                // Still in Init: the key neither closed the guide nor reached the battle.
                Assert.Equal(States.Init, Battle.CurBattleState);
                // The hole follows when the window gets another form.
                Host.Resize(new(720, 960));
                Host.Run(0.3f);
                // The drawing holds a single thing, so the first unit is the one the guide points
                // at.
                var place = Battle.BattleCamera.ToScreen(Grid.unitList[0].CenterPos());
                Assert.True(World.Find<SurvivalGuide>()!.mtar.Covers(place, UIManager.Ins.UICamera));
                // A click in the middle of the screen ends this step.
                Host.Click(View.Size / 2);
            }
            RunTo(States.Play);
            Host.Run(0.5f);
            Assert.False(UIManager.Ins.HasBox);
        }
        Assert.Empty(Faults);
    }

    /// <summary>In the game's own levels, whatever is pressed, and whenever: there is always a way on, and no key gets lost or comes twice.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(4, true)]
    public void WhoeverPressesAnythingCanPlayOn(int seed, bool isNew)
    {
        // The seed fixes the whole sequence, so a failure can be repeated.
        var random = new Random(seed);
        var owned = 0;
        for (var i = 0; i < 700; i++)
        {
            // An earlier press may have led out of the battle; then another level is opened at
            // random.
            if (World.Find<SurvivalHud>() is null)
            {
                Host.Run(1);
                // The upper bound is excluded, so this gives levels 1 to 25 for the rabbit and 1
                // to 20 for the pit.
                Player.CurSurvivalLevelNum = random.Next(1, isNew ? 26 : 21);
                NewSurvivalLevel(Player) = isNew ? Math.Max(2, Player.CurSurvivalLevelNum) : 0;
                OpenLevel(Player.CurSurvivalLevelNum, LevelMetrix.SURVIVAL);
                RunTo(States.Play);
            }
            PressAnything(random);
            // The product of two random numbers favours short waits: the mean is half a second,
            // the limit two. Many presses thus fall into running animations.
            Host.Run(random.NextSingle() * random.NextSingle() * 2);
            Assert.Empty(Faults);
            // Keys may never become fewer, and a single press may bring at most twelve.
            Assert.InRange(Player.KeyNum, owned, owned + 12);
            owned = Player.KeyNum;
        }
        // From wherever that has led.
        for (var i = 0; i < 30 && World.Find<SurvivalHud>() is not null; i++)
        {
            // Either the battle can be played again, which ends the test well, or the back key
            // must lead out of it within 30 presses.
            if (Battle.CurBattleState == States.Play && !Battle.IsPause)
                return;
            UIManager.Ins.OnClickBack();
            Host.Run(2);
        }
        Assert.Null(World.Find<SurvivalHud>());
    }

    void PressAnything(Random random)
    {
        var buttons = UIManager.Ins.UIRoot!.GetAllBelow<Button>();
        // Of twelve numbers, 0 is the back key, 1 breaks a valve, 2 to 4 drag and 5 to 11 click
        // some button.
        switch (random.Next(12))
        {
            case 0:
                UIManager.Ins.OnClickBack();
                break;
            // Only while balls fly and a valve is left; otherwise the 1 falls through to the drag
            // below.
            case 1 when BattleBase.Running is { CurBattleState: States.Wait, IsPause: false } && World.Find<WaterValve>() is not null:
                Break<WaterValve>();
                break;
            case < 5:
                // Starts below the middle of the screen and ends anywhere, so shots go in all
                // directions.
                Host.Drag(new Vector2(0.5f, 0.7f) * View.Size, new Vector2(random.NextSingle(), random.NextSingle()) * View.Size, random.Next(2, 12));
                break;
            default:
                if (buttons.Count > 0)
                    Click(buttons[random.Next(buttons.Count)]);
                break;
        }
    }
}
