/*
 * Checks the survival map: what a tap on a level answers, where the rabbit stands and how the
 * guide leads to the second level. Open sets the progress on both roads, shows the map and lets it
 * settle, and the tests then read positions and bounds from it. A level needs the one before it to
 * be won and the main level to be at least seven times its number, so each test picks its main
 * level by which of the two shall hold the player back.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

/// <summary>The map of players of long ago.</summary>
public sealed class RabbitMapTests : HomeTest
{
    static SurvivalMapPanel Map => World.Find<SurvivalMapPanel>()!;

    SurvivalMapPanel Open(int mainLevel, int level, bool hasWon = false)
    {
        Player.CurrentLevelNum = mainLevel;
        // The helper returns a reference, so this assignment writes into the player's own data.
        NewSurvivalLevel(Player) = level;
        // Set before the map is shown, so that the opening already knows of the win.
        UIManager.Ins.Control<SurvivalMapControl>(UIKey.UI_SurvivalMap).needPlaySurvivalAnimation = hasWon;
        UIManager.Ins.Show(UIKey.UI_SurvivalMap);
        Host.Run(0.8f);
        return Map;
    }

    public RabbitMapTests() => GameStart.CalcCanvasSize();

    static SurvivalBtn Level(int number) => Map.Node.GetAllBelow<SurvivalBtn>().Find(level => level.levelNumber == number && level.IsActive)!;

    /// <param name="mainLevel">Opens a level for every seventh of its own.</param>
    [Theory]
    [InlineData(40, 4, 3, "Trip 3")]
    [InlineData(40, 4, 4, "Trip 4")]
    [InlineData(40, 4, 5, "adventure_text_complete_previous")]
    [InlineData(30, 4, 5, "ui_ball_text_locked-ball")]
    public void A_tap_presents_the_level_or_tells_why_not(int mainLevel, int current, int tapped, string answer)
    {
        // Level 5 needs main level 35. At 40 only the unfinished level 4 is in the way; at 30 the
        // main road is, and the answer names 35.
        Open(mainLevel, current);
        Click(Level(tapped).Node);
        Host.Run(0.5f);
        if (World.Find<SurvivalPreviewPanel>() is { } preview)
        {
            // The mark is shown for the current level only, not for one that was won before.
            Assert.Equal((answer, tapped == current), (preview.txt_levelTitle.Text, preview.obj_pop.Active));
            Click(preview.btn_click.Node);
            Host.Step(2);
            Assert.Equal((tapped, "Battle"), (LevelManager.LevelNumberToLoad, LevelManager.BattleScene));
            return;
        }
        Assert.Equal(LanUtil.getValue(answer, 35), Map.txt_lockInfo.Text);
        Assert.Equal(mainLevel < 35, Map.obj_lockBtn.IsActive);
        // The first step back only closes the bubble.
        UIManager.Ins.OnClickBack();
        Assert.Equal(UIKey.UI_SurvivalMap, UIManager.Ins.curUI);
        UIManager.Ins.OnClickBack();
        Host.Step(3);
        Assert.Equal(UIKey.UI_Main, UIManager.Ins.curUI);
    }

    /// <summary>Also where the main road keeps the next level closed.</summary>
    [Theory]
    [InlineData(400)]
    [InlineData(58)]
    public void The_rabbit_stands_on_no_number(int mainLevel)
    {
        Open(mainLevel, 9);
        var stone = Level(Map.RabbitLevel);
        // 58 / 7 gives 8, so the rabbit waits one level before the ninth; 400 is enough for all.
        Assert.Equal(mainLevel == 58 ? 8 : 9, stone.levelNumber);
        // The number under the rabbit is moved down, compared with that of a stone without it.
        Assert.True(stone.m_levelTxt.RectNode.AnchoredPosition.Y < Level(7).m_levelTxt.RectNode.AnchoredPosition.Y);
    }

    [Fact]
    public void The_bubble_over_the_next_level_leaves_the_ears_free()
    {
        // Main level 400 opens every level tried here, so the bubble is always about the
        // unfinished one before. Each position is tried, since the bubble's place depends on the
        // stone.
        for (var current = 1; current < 25; current++)
        {
            UIManager.Ins.Hide(UIKey.UI_SurvivalMap, true);
            Host.Step(2);
            Open(400, current);
            Map.OnBtnClickLevel(current + 1, 0);
            Host.Run(0.4f);
            var rabbit = Map.Rabbit.Picture.RectNode.BoundsIn(Map.Node);
            // The ears are taken as the middle 60 percent of the picture's width, over its full
            // height.
            var ears = Rect.Around(rabbit.Center, rabbit.Size with { X = rabbit.Width * 0.6f });
            Assert.False(Map.rect_layout.BoundsIn(Map.Node).Overlaps(ears), $"Trip {current}");
        }
    }

    /// <summary>One press starts one level, also when the pointer lets go of the button that lies below.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(0)]
    public void The_way_to_the_second_level_is_pointed_out(int stamina)
    {
        Manager.SetSp(stamina);
        Open(8, 2, hasWon: true);
        var guide = World.Find<SurvivalMapGuidePanel>()!;
        Click(Level(1).Node);
        // A tap beside the target doesn't end the guide.
        Assert.False(guide.IsDestroyed);
        // Only what the one press opens may be in the list: a second start would add a second
        // entry. Without stamina the press leads to the box for it instead of the level.
        Shown.Clear();
        Click(Map.m_guideTargetRect);
        Host.Run(0.1f);
        Assert.True(guide.IsDestroyed);
        Assert.Equal([stamina > 0 ? UIKey.UI_Loading : UIKey.UI_SpBox], Shown);
    }

    /// <summary>From the lowest strip to the highest.</summary>
    [Fact]
    public void The_rabbit_stands_on_the_level_that_can_be_played()
    {
        // The rabbit stands at the smaller of the survival level and a seventh of the main level:
        // 7 gives 1, 70 gives 10 but only 9 is reached, 84 gives 12, and 400 gives 57 but 25 is
        // reached.
        foreach (var (mainLevel, level, stands) in new[] { (7, 9, 1), (70, 9, 9), (84, 25, 12), (400, 25, 25) })
        {
            UIManager.Ins.Hide(UIKey.UI_SurvivalMap, true);
            Host.Step(2);
            Open(mainLevel, level);
            var (rabbit, stone) = (Map.rect_rabbit.Position, Level(stands).Node.Position);
            Assert.Equal((stone.X, true), (rabbit.X, MathF.Abs(stone.Y - rabbit.Y) < 0.5f));
        }
    }
}
