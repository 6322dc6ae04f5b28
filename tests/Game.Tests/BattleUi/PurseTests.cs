/*
 * Presses undo with no diamonds, so that the diamond box opens over a battle that is about to be
 * lost, and checks that nothing moves until the purchase is made. NoRowFallsBehindIt and
 * TheSharkWaits each bring the battle to a chosen moment, click the button and hand BuyAndClose a
 * function that writes the state as text. BuyAndClose compares that text before and after a long
 * wait, buys, and follows the undo back to Play. AnUndoClosesTheScreenOfTheLoss has diamonds
 * enough and goes without the box.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

/// <summary>Undo with an empty purse: the player buys diamonds first, at the worst moment.</summary>
public sealed class PurseTests : HudTest
{
    const int bought = 1000;

    const string LastMoment = """
        60 60 60 60 60 60 60 60 60 60
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    static BattleBase Any => BattleBase.Running!;

    /// <summary>
    /// Needs the box open and the battle paused already. Only what picture writes into its text is
    /// guarded against moving, so a new moving part has to be added there by the caller.
    /// </summary>
    void BuyAndClose(VolleyBar bar, Func<string> picture)
    {
        var before = picture();
        Assert.True(Any.IsPause && UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond));
        // Somebody who takes his time.
        Host.Run(20);
        Assert.Equal(before, picture());
        Player.Diamond = bought;
        UIManager.Ins.OnClickBack();
        // No frame runs between the back key and this line, so closing the box has to pay for the
        // undo at once.
        Assert.Equal(bought - GameSetting.mWithdrawnCost, Player.Diamond);
        Assert.True(Host.RunUntil(() => Any.CurBattleState == States.Play, 5), $"It stays in {Any.CurBattleState}");
        Host.Run(3);
        Assert.Equal((States.Play, false, false), (Any.CurBattleState, Any.IsPause, bar.btn_withdrawn.IsInteractable));
        Assert.Empty(Faults);
    }

    /// <summary>The next fall loses, and the player presses when it is late: the last ball is home, or the rows are falling.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.03f)]
    public void NoRowFallsBehindIt(float sinceFall)
    {
        Player.Diamond = 0;
        Begin(LastMoment);
        // Down to the last row but one.
        while (Grid.GetMostDownRowNumWithUnit() > 1)
            Shoot(5);
        AimAndShoot(3);
        // Zero also chooses the moment: it waits for shouldChangeToPlay, before the state is Fall.
        // With 0.03 the rows are already falling and have moved a little when the click comes.
        Assert.True(Host.RunUntil(() => sinceFall == 0 ? Battle.shouldChangeToPlay : Battle.CurBattleState == States.Fall, 60));
        Host.Run(sinceFall);
        Click(Hud.Volley.btn_withdrawn);
        Host.Run(0.5f);
        BuyAndClose(Hud.Volley, () => $"{Battle.CurBattleState} {Hud.LosePanel.IsActive} " + string.Join(" ", Grid.unitList.Select(static unit => unit.Node.Position)));
        Assert.False(Hud.LosePanel.IsActive);
        // The loop above ended with the lowest row at 1, so a 1 here means that the fall was taken
        // back.
        Assert.Equal(1, Grid.GetMostDownRowNumWithUnit());
        AimAndShoot(0);
    }

    /// <summary>Already lost, while the bar slides away: the screen of the loss goes too.</summary>
    [Fact]
    public void AnUndoClosesTheScreenOfTheLoss()
    {
        Player.Diamond = 500;
        Begin(LastMoment);
        while (Battle.CurBattleState != States.Lose)
            Shoot(5);
        Assert.True(Hud.LosePanel.IsActive);
        // Called directly and not through Click, because the bar is moving and a click by position
        // could miss.
        Hud.Volley.btn_withdrawn.Clicked!();
        RunTo(States.Play);
        Host.Run(1);
        Assert.Equal((false, 450), (Hud.LosePanel.IsActive, Player.Diamond));
        AimAndShoot(0);
        Assert.Empty(Faults);
    }

    /// <summary>The wheel is broken and the shark turns to the cub.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(1.2f)]
    [InlineData(2.9f)]
    public void TheSharkWaits(float sinceWheel)
    {
        (Settings.SurvivalGuideStep, Player.Diamond, Player.CurSurvivalLevelNum) = (2, 0, 8);
        UIManager.Ins.Add(new UIData(UIKey.UI_SurivalBattlePageA, "Assets/Prefabs/UI/Survival/SurivalBattlePageA.prefab", UIType.Normal, false, false));
        Load(Numbered(8, """
            900 900 900 900 900 900 900 900 900 900
            . . . . . . . . . .
            . . . . . . . . . .
            . . . . . . . . . .
            . StoneTrap4x4:3 . . . . WaterValve2X1:5 . TreeStone2x1:900 .
            . . . . . . . . . .
            """), LevelMetrix.SURVIVAL);
        Assert.True(Host.RunUntil(() => Any.CurBattleState == States.Play, 20));
        Any.doFire(new(0.03f, 1));
        Host.Run(0.1f);
        // The valve is broken by hand, not by a ball, so that sinceWheel counts from a known
        // moment.
        World.Find<WaterValve>()!.Node.Need<BrickBase>().ReduceHp(BrickBase.SureKill, HarmType.Bomb, true);
        Host.Run(sinceWheel);
        var hud = World.Find<SurvivalHud>()!;
        Click(hud.Volley.btn_withdrawn);
        Host.Run(0.5f);
        BuyAndClose(hud.Volley, () => $"{Any.CurBattleState} {World.Find<StoneTrap>()!.Water.Height} {World.Find<Shark>()?.Place}");
        Assert.False(hud.LoseTipPanel.Active || hud.LosePanel.IsActive || World.Find<StoneTrap>()!.hasWaterDown);
    }
}
