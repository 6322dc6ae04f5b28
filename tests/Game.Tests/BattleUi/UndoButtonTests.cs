using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class UndoButtonTests : HudTest
{
    public UndoButtonTests() => UIManager.Ins.Add(new UIData(UIKey.UI_BuyDiamond, "Test/Frame.prefab", UIType.Popup, false, false));

    void ShootAndUndo()
    {
        AimAndShoot(0.5f);
        Host.Run(0.7f);
        Click(Hud.btn_withdrawn);
    }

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
            Click(Hud.btn_withdrawn);
            RunTo(States.Play);
            Assert.Equal(diamonds, Player.Diamond);
            Host.Run(0.5f);
        }
        Assert.True(Hud.txt_withdrawnCost.Node.Parent!.Active);
        Assert.Empty(Faults);
    }

    [Theory]
    [InlineData(0, 10, false)]
    [InlineData(100, 60, true)]
    public void WhoLacksDiamondsMayBuySomeFirst(int bought, int left, bool isUndone)
    {
        Player.Diamond = 10;
        Begin();
        ShootAndUndo();
        Assert.True(Battle.IsPause && UIManager.Ins.BoxIsOpened(UIKey.UI_BuyDiamond));

        Player.Diamond += bought;
        foreach (var box in UIManager.Ins.UIRoot!.GetAllBelow<UIBase>().Where(static box => box.mUIKey == UIKey.UI_BuyDiamond))
            box.Hide(true);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_HideBuyDiamond);

        Assert.False(Battle.IsPause);
        Assert.Equal((left, isUndone), (Player.Diamond, Battle.isUseWithdrawn));
        RunTo(States.Play);
    }

    [Fact]
    public void ANewPlayerLearnsItAfterABadVolley()
    {
        (Player.Withdrawned, Player.Diamond) = (false, 0);
        Begin(number: 18, drawing: "60 . . . . . . . . .");
        AimAndShoot(3);
        Assert.True(Host.RunUntil(() => Hud.withDrawnMask.IsActive, 60));
        Host.Run(1);

        // Nothing else answers.
        Host.Drag(OnField(0, -3), OnField(0.5f, 3));
        Assert.NotEqual(States.Wait, Battle.CurBattleState);
        Click(Hud.btn_withdrawn);
        RunTo(States.Play);
        Host.Run(0.6f);

        Assert.True(Player.WithDrawnGuide && Player.Withdrawned);
        Assert.False(Hud.withDrawnMask.IsActive);
        Assert.Equal(BattlePanelStates.Props, Hud.UIAni.State);
        AimAndShoot(0);
        Assert.Empty(Faults);
    }

    static class BattlePanelStates
    {
        internal const string Props = "UI_BattlePage_Container_bottom_Anim";
    }
}
