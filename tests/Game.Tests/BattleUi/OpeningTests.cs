/*
 * Checks what the player is shown as a battle opens and during the first volleys: the goals over
 * the field, the tip about the numbers on bricks, and the guide to a new brick. The two tips are
 * popups that HudTest doesn't register, so each test adds its own to the UI manager before it
 * loads a level. Each test then repeats battles or volleys in a loop, because what matters is when
 * a tip comes back and when it stays away.
 */
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

public sealed class OpeningTests : HudTest
{
    /// <summary>In each battle of a run.</summary>
    [Fact]
    public void TheGoalsStandOverTheFieldAtFirst()
    {
        // The second battle shows that the goals come back after the first one has put them away.
        for (var battle = 0; battle < 2; battle++)
        {
            Player.CurrentLevelNum = Level20;
            Load(Numbered(Level20, ManyBricks));
            Host.RunUntil(() => World.Find<BattlePanel>() is not null);
            Host.Run(0.5f);
            Assert.True(Hud.TargetNums[0].IsActive);
            // Two rows of ten bricks make 20.
            Assert.Equal("20", Hud.TargetNums[0].Text);

            RunTo(States.Play);
            // It is enough that the number is inactive or its panel has shrunk to nothing.
            Assert.False(Hud.TargetNums[0].IsActive && Hud.NormalTagetPanel.Node.Zoom > 0);
        }
    }

    /// <summary>Whether or not he hits something, and again after two more.</summary>
    [Theory]
    [InlineData("900 900 . . . . . . . .", 19, true)]
    [InlineData("900 900 900 900 900 900 900 900 900 900", 19, true)]
    [InlineData("900 900 900 900 900 900 900 900 900 900", 20, false)]
    public void WhoBreaksNothingTwiceLearnsWhatTheNumbersMean(string bricks, int level, bool isDue)
    {
        UIManager.Ins.Add(new UIData(UIKey.UI_HPUPBrickGuide, "Assets/Prefabs/UI/HpUpBrickGuide/HpUpBoxPanel.prefab", UIType.Popup, true, false));
        // With 900 points no brick breaks in four volleys, whether or not the balls hit. The six
        // empty rows stand below the bricks in the drawing.
        Begin(bricks + string.Concat(Enumerable.Repeat("\n. . . . . . . . . .", 6)), level);
        for (var volley = 1; volley <= 4; volley++)
        {
            AimAndShoot(0.5f);
            RunTo(States.Play);
            Host.Run(0.5f);
            var tip = World.Find<HpUpBoxPanel>();
            // At level 19 the tip comes after volleys 2 and 4, so the count starts anew once it
            // was shown. From level 20 on the same volleys bring nothing.
            Assert.Equal(isDue && volley % 2 == 0, tip is not null);
            // The tip has two pages and needs a click for each. It must be gone before the next
            // shot, or it would catch the touch.
            for (var page = 0; page < 2 && tip is not null; page++)
                Click(tip.btn_Close);
            Host.Run(0.5f);
        }
    }

    /// <summary>With the first level that has one, or with the table's at the latest, and never again once that level is won.</summary>
    [Theory]
    [InlineData(322, 301, "StoneStatue1", 351)]
    [InlineData(351, 301, "10", 351)]
    [InlineData(322, 351, "StoneStatue1", null)]
    [InlineData(322, 301, "10", null)]
    [InlineData(322, 301, "Bomb2x2", null)]
    public void ANewBrickIsShownUntilItsLevelIsWon(int level, int seen, string brick, int? shown)
    {
        UIManager.Ins.Add(new UIData(UIKey.UI_NewBrickGuide, "Assets/Prefabs/UI/NewBrickGuide/NewBrickGuidePanel.prefab", UIType.Popup, true, false));
        (Player.NewBrickGuideLevel, Player.CurrentLevelNum) = (seen, level);
        for (var battle = 0; battle < 3; battle++)
        {
            Load(Numbered(level, $"{ManyBricks}\n{brick} . . . . . . . . ."));
            // Waits for whichever comes first, as a battle without a guide goes straight to Play.
            Host.RunUntil(() => World.Find<NewBrickGuidePanel>() is not null || Battle.CurBattleState == States.Play, 10);
            var tip = World.Find<NewBrickGuidePanel>();
            // Battles 0 and 1 show the same guide, because seeing it doesn't count as done. Battle
            // 1 is won, so battle 2 shows none. At level 322 the statue brings up the entry of
            // level 351 early; at 351 the entry comes without that brick.
            Assert.Equal(battle < 2 ? shown : null, tip is null ? null : ((NewBrickGuideControl)UIManager.Ins.GetUIControl(UIKey.UI_NewBrickGuide)!).BrickData?.level);
            if (tip is not null)
                Click(tip.btn_Close);
            RunTo(States.Play);
            // The level seen is raised by the win and not by the guide: it stays 301 in the first
            // two battles and is 351 in the third. Where no guide was shown, it keeps its value.
            Assert.Equal(battle < 2 ? seen : shown ?? seen, Player.NewBrickGuideLevel);
            if (battle == 1)
                Battle.doWin();
        }
    }
}
