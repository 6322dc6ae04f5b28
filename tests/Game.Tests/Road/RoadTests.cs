using System.Numerics;
using BrickVolley.Tests.Shell;
using static BrickVolley.BattleBase.BattleStates;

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

        Until("the first aim", () => Battle.CurBattleState == Play);
        Assert.True(Battle.aimlineController.IsInToturail);
        Win();
        Until("the stars", () => Hud.WinPanel.btn_ok.IsInteractable);
        var diamonds = Player.Diamond;
        Press(() => Hud.WinPanel.btn_ok);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox);
        Assert.Equal(2, Player.CurrentLevelNum);
        Assert.InRange(Player.Diamond, diamonds + 1, diamonds + 100);

        EnterLevel();
        Lose();
        Press(() => Hud.LosePanel.btn_FreeRelive);
        Until("the revive", () => Battle.CurBattleState == Play);
        Lose();
        Press(() => Hud.LosePanel.btn_OpenRetry);
        Press<LoseRetryPanel>("Retry");
        Until("another try", () => Battle.CurBattleState == Play);

        Press(() => Hud.btn_pause);
        Press(() => Hud.obj_setting.btn_openQuitBox);
        Press(() => World.Find<QuitRetryBoxPanel>()?.btn_Quit);
        Until("the home screen", () => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox);

        EnterLevel();
        Shoot(90);
        Host.Run(0.5f);
        Assert.Equal(Wait, Battle.CurBattleState);
        var before = Belongings();
        Restart(TimeSpan.FromSeconds(5));
        StartToHome();
        Assert.Equal(before, Belongings());
        Assert.Empty(Errors);
    }

    void EnterLevel()
    {
        Press(() => World.Find("btn_enterGame")?.Get<Button>());
        Press(() => World.Find<BattleReadyPanel>()?.btn_EnterGame);
        Until("the new brick", () => UIManager.Ins.BoxIsOpened(UIKey.UI_NewBrickGuide));
        Press(() => World.Find<NewBrickGuidePanel>()?.btn_Close);
        Until("the first aim", () => Battle.CurBattleState == Play);
    }

    /// <summary>Aims at one brick after the other until none is left.</summary>
    void Win()
    {
        for (var volley = 0; Battle.CurBattleState != BattleBase.BattleStates.Win; volley++)
        {
            Assert.InRange(volley, 0, 40);
            var bricks = LevelManager.Instance.battleLevelController.levelGrid.unitList;
            var aim = bricks[volley % bricks.Count].CenterPos() - Battle.startPos;
            Shoot(MathF.Atan2(aim.Y, aim.X) * 180 / MathF.PI);
            Until("the next aim", () => Battle.CurBattleState is Play or BattleBase.BattleStates.Win, 120);
        }
    }

    /// <summary>Calls each volley home before it has hit anything.</summary>
    void Lose()
    {
        for (var volley = 0; Battle.CurBattleState != BattleBase.BattleStates.Lose; volley++)
        {
            Assert.InRange(volley, 0, 40);
            Shoot(90);
            Press(() => Hud.btn_recyle);
            Until("the next aim", () => Battle.CurBattleState is Play or BattleBase.BattleStates.Lose, 60);
            if (UIManager.Ins.BoxIsOpened(UIKey.UI_HPUPBrickGuide))
                for (var page = 0; page < 2; page++)
                    Press(() => World.Find<HpUpBoxPanel>()?.btn_Close);
        }
    }

    void Shoot(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var way = new Vector2(cos, sin);
        Vector2 Pixel(float far) => Battle.BattleCamera.ToScreen(Battle.startPos + way * far);
        Host.Drag(Pixel(1), Pixel(2), 20);
    }

    void Until(string what, Func<bool> condition, float seconds = 30) =>
        Assert.True(Host.RunUntil(condition, seconds), $"Never came: {what}. He is at {RandomPlayerTests.Where()}\n{string.Join("\n", Errors)}");

    void Press(Func<Button?> find)
    {
        Until("a button", () => find() is { IsActive: true, Answers: true });
        // Boxes pop in.
        Host.Run(0.4f);
        Click(find()!.Node);
    }

    void Press<T>(string text) where T : UIBase => Press(() => World.Find<T>()?.Node.GetAllBelow<Button>()
        .FirstOrDefault(button => button.Node.GetBelow<Label>()?.Text.Equals(text, StringComparison.OrdinalIgnoreCase) == true));

    static string Belongings() => RandomPlayerTests.Belongings();
}
