/*
 * Checks what an undo costs and how a new player is taught to use it. The price test shoots and
 * undoes twice in one battle, the lesson test waits for the lesson to appear after a poor volley
 * and undoes from there.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class UndoButtonTests : HudTest
{
    void ShootAndUndo()
    {
        AimAndShoot(0.5f);
        Host.Run(0.7f);
        Click(Hud.Volley.btn_withdrawn);
    }

    /// <summary>
    /// On level 14 the first undo leaves 500 and the second takes 50. Having undone before, or
    /// being on level 15, makes the first one cost 50 too.
    /// </summary>
    [Theory]
    [InlineData(14, false, 500, 450)]
    [InlineData(14, true, 450, 400)]
    [InlineData(15, false, 450, 400)]
    public void OnlyTheFirstUndoOnEarlyLevelsIsFree(int level, bool hasUndone, int afterFirst, int afterSecond)
    {
        (Player.Diamond, Player.Withdrawned) = (500, hasUndone);
        Begin(number: level);
        foreach (var diamonds in (int[])[afterFirst, afterSecond])
        {
            ShootAndUndo();
            // Nothing is paid twice for one volley.
            Click(Hud.Volley.btn_withdrawn);
            RunTo(States.Play);
            Assert.Equal(diamonds, Player.Diamond);
            Host.Run(0.5f);
        }
        Assert.True(Hud.Volley.txt_withdrawnCost.Node.Parent!.Active);
        Assert.Equal("-50", Hud.Diamonds.Paid.Text);
        Assert.Empty(Faults);
    }

    [Fact]
    public void ANewPlayerLearnsItAfterABadVolley()
    {
        (Player.Withdrawned, Player.Diamond) = (false, 0);
        // The purse is empty, so the undo of the lesson has to work without diamonds.
        Begin(number: 18, drawing: "60 . . . . . . . . .");
        AimAndShoot(3);
        Assert.True(Host.RunUntil(() => Hud.Lesson.IsActive, 60));
        Host.Run(1);

        // Nothing else answers, and nothing opens behind the dark.
        Host.Tap(Key.Escape);
        Assert.False(Hud.obj_setting.IsActive);
        // This drag crosses the field as an aim would, and must not bring the battle to Wait.
        Host.Drag(OnField(0, -3), OnField(0.5f, 3));
        Assert.NotEqual(States.Wait, Battle.CurBattleState);
        Click(Hud.Volley.btn_withdrawn);
        RunTo(States.Play);
        Host.Run(0.6f);

        Assert.True(Player.WithDrawnGuide && Player.Withdrawned);
        Assert.False(Hud.Lesson.IsActive);
        Assert.Equal(BattlePanelStates.Props, Hud.Bars.UIAni.State);
        AimAndShoot(0);
        Assert.Empty(Faults);
    }

    static class BattlePanelStates
    {
        /// <summary>
        /// Compared with the state of the animator, so it has to match the name of the animation
        /// exactly.
        /// </summary>
        internal const string Props = "UI_BattlePage_Container_bottom_Anim";
    }
}
