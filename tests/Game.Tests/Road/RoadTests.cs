/*
 * Plays the first levels through the real screens: consent, a win, a loss with a revive, a retry,
 * quitting, and a restart in the middle of a volley. A second test closes the game at several
 * moments after a win and expects the reward to be there already. Win and Lose loop over volleys
 * and watch the battle state, while Press and Until, from the base class, wait for the screens in
 * between. The steps build on each other, so one moved or left out leaves the next waiting for a
 * screen that doesn't come.
 */
using System.Numerics;
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Road;

/// <summary>The road that every new player takes, with the pointer alone.</summary>
public sealed class RoadTests : StartTest
{
    static BattleManager Battle => BattleManager.Instance;

    static BattlePanel Hud => World.Find<BattlePanel>()!;

    [Fact]
    public void FromAFreshMachineToTheNextDay()
    {
        GameStart.Open(new ProgramSettings());
        Press<PrivateAddAgreeBox>("Continue");
        Assert.True(Settings.PrivateAddAgree);

        Until("the first aim", () => Battle.CurBattleState == States.Play);
        Assert.True(Battle.aimlineController.IsInToturail);
        Win();
        Until("the stars", () => Hud.WinPanel.btn_ok.IsInteractable);
        Press(() => Hud.WinPanel.btn_ok);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox);
        Assert.Equal(2, Player.CurrentLevelNum);
        // Two sums meet here: the present after the very first battle and the normal reward for
        // the level.
        Assert.Equal(ConstantConfig.INIT_COIN + ConstantConfig.LEVEL_NORMAL_COIN_REWARD, Player.Diamond);

        // Survival calls, and can wait.
        Press(() => World.Find<SurvivalOpenBoxPanelA>()?.btn_close);
        EnterLevel();
        MeetNewBrick();
        Lose();
        Press(() => Hud.LosePanel.btn_FreeRelive);
        Until("the revive", () => Battle.CurBattleState == States.Play);
        Lose();
        Press(() => Hud.LosePanel.btn_OpenRetry);
        Press<LoseRetryPanel>("Try Again");
        // Only who has won knows the new brick.
        MeetNewBrick();

        Press(() => Hud.btn_pause);
        Press(() => Hud.obj_setting.btn_openQuitBox);
        Press(() => World.Find<QuitRetryBoxPanel>()?.btn_Quit);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox);

        EnterLevel();
        MeetNewBrick();
        // Straight up from the start position, just to have balls in flight. The state must be
        // Wait half a second later, so that the restart falls into a running volley.
        ShootAt(Battle.startPos + Vector2.UnitY);
        Host.Run(0.5f);
        Assert.Equal(States.Wait, Battle.CurBattleState);
        var before = Belongings();
        Restart(TimeSpan.FromSeconds(5));
        StartToHome();
        Assert.Equal(before, Belongings());
        Assert.Empty(Faults);
    }

    /// <summary>Closes the window right after the last brick, while the field is cleared, or while the stars appear.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.7f)]
    [InlineData(1.6f)]
    [InlineData(6)]
    public void AWinIsPaidAlsoToWhoDoesntTakeIt(float later)
    {
        WriteLevel(1, bricks: 4);
        GameStart.Open(new ProgramSettings());
        Press<PrivateAddAgreeBox>("Continue");
        Until("the first aim", () => Battle.CurBattleState == States.Play);
        Win();
        var (level, diamonds) = (2, ConstantConfig.INIT_COIN + ConstantConfig.LEVEL_NORMAL_COIN_REWARD);
        // Also if the program is killed there.
        SaveFile.Finish();
        // Reads the file on disk and not Player, which would show the reward even if it had never
        // been written.
        var saved = SaveReader.Read<PlayerInfo7>(File.ReadAllBytes(Path.Combine(Folder, "playerInfo.dat")))!;
        Assert.Equal((level, diamonds), (saved.CurrentLevelNum, saved.Diamond));

        // The reward has been checked by now; this only moves the moment of closing, from 0 to 6
        // seconds after the win.
        Host.Run(later);
        Restart();
        StartToHome();
        Assert.Equal((level, diamonds), (Player.CurrentLevelNum, Player.Diamond));
    }

    /// <summary>
    /// The home button only opens the ready panel, and the button in there starts the battle.
    /// </summary>
    void EnterLevel()
    {
        Press(() => World.Find("btn_enterGame")?.Get<Button>());
        Press(() => World.Find<BattleReadyPanel>()?.btn_EnterGame);
    }

    /// <summary>
    /// Waits for the box before it presses, and for Play after it, so a caller can shoot at once.
    /// </summary>
    void MeetNewBrick()
    {
        Until("the new brick", () => UIManager.Ins.BoxIsOpened(UIKey.UI_NewBrickGuide));
        Press(() => World.Find<NewBrickGuidePanel>()?.btn_Close);
        Until("the first aim", () => Battle.CurBattleState == States.Play);
    }

    /// <summary>Aims at one brick after the other until none is left.</summary>
    void Win()
    {
        // The bound of 40 turns a level that can't be won into a failure instead of an endless
        // loop.
        for (var volley = 0; Battle.CurBattleState != States.Win; volley++)
        {
            Assert.InRange(volley, 0, 40);
            var bricks = LevelManager.Instance.battleLevelController.levelGrid.unitList;
            // The list is fetched anew for each volley because it shrinks as bricks break. The
            // remainder keeps the index inside it: with 4 bricks left, volley 5 aims at index 1.
            ShootAt(bricks[volley % bricks.Count].CenterPos());
            // Win has to be accepted too, as no further aim follows the last brick.
            Until("the next aim", () => Battle.CurBattleState is States.Play or States.Win, 120);
        }
    }

    /// <summary>Calls each volley home before it has hit anything.</summary>
    void Lose()
    {
        // Needs a battle that is ready to aim. It ends at Lose, so after a revive it can be called
        // again from Play.
        for (var volley = 0; Battle.CurBattleState != States.Lose; volley++)
        {
            Assert.InRange(volley, 0, 40);
            // The box about what the numbers mean comes a moment after the aim, also after a revive.
            Host.Run(0.2f);
            while (UIManager.Ins.BoxIsOpened(UIKey.UI_HPUPBrickGuide))
                Press(() => World.Find<HpUpBoxPanel>()?.btn_Close);
            ShootAt(Battle.startPos + Vector2.UnitY);
            // Brings the balls back early, so the volley ends without clearing the field.
            Press(() => Hud.Volley.btn_recyle);
            Until("the next aim", () => Battle.CurBattleState is States.Play or States.Lose, 60);
        }
    }

    /// <summary>
    /// Compares the first label below each button and ignores case. The search is passed on as a
    /// function that gives null while the panel or button is missing, so it can be repeated until
    /// the button is there.
    /// </summary>
    void Press<T>(string text) where T : UIBase => Press(() => World.Find<T>()?.Node.GetAllBelow<Button>()
        .FirstOrDefault(button => button.Node.GetBelow<Label>()?.Text.Equals(text, StringComparison.OrdinalIgnoreCase) == true));

    static string Belongings() => RandomPlayerTests.Belongings();
}
