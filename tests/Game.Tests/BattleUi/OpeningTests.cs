using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class OpeningTests : HudTest
{
    /// <summary>In each battle of a run, and for no longer than the player wants.</summary>
    [Fact]
    public void TheGoalsStandOverTheFieldUntilATap()
    {
        for (var battle = 0; battle < 2; battle++)
        {
            Player.CurrentLevelNum = Level20;
            Load(Numbered(Level20, ManyBricks));
            Host.RunUntil(() => World.Find<BattlePanel>() is not null);
            Host.Run(0.5f);
            Assert.True(Hud.TargetNums[0].IsActive);
            Assert.Equal("20", Hud.TargetNums[0].Text);

            Host.Click(OnField(0, 0));
            Assert.True(Host.RunUntil(() => Battle.CurBattleState == States.Play, 1));
        }
    }

    /// <summary>Two volleys that destroy nothing bring it, but only once.</summary>
    [Fact]
    public void TheNumbersAreExplainedOnce()
    {
        UIManager.Ins.Add(new UIData(UIKey.UI_HPUPBrickGuide, "Assets/Prefabs/UI/HpUpBrickGuide/HpUpBoxPanel.prefab", UIType.Popup, true, false));
        Begin(ManyBricks + string.Concat(Enumerable.Repeat("\n. . . . . . . . . .", 6)), 19);
        for (var times = 0; times < 2; times++)
        {
            for (var volley = 0; volley < 2; volley++)
            {
                AimAndShoot(0.5f);
                RunTo(States.Play);
                Host.Run(0.5f);
            }
            var tip = World.Find<HpUpBoxPanel>();
            Assert.Equal(times == 0, tip is not null);
            for (var page = 0; page < 2 && tip is not null; page++)
                Click(tip.btn_Close);
            Host.Run(0.5f);
        }
    }
}
