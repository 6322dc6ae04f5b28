/*
 * Takes a player through both survival maps, from the call on the home screen to the rewards. The
 * first test wins five levels of one map and follows keys and boxes; the second starts from an old
 * save and follows the rabbit along the other map. Levels are written from the two drawings before
 * the game starts. Win is shared: its caller hands it a search for the target, and it shoots there
 * until the battle says it is won, then claims the reward.
 */
using BrickVolley.Tests.Battle;
using BrickVolley.Tests.Home;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.Road;

/// <summary>How a player comes to survival and gets on there, with the pointer alone.</summary>
public sealed class SurvivalRoadTests : StartTest
{
    const string pit = """
        900 900 900 900 900 900 900 900 900 900
        . . . . . . . . . .
        . . . . . . . . . .
        . . . . . . . . . .
        . WaterTrap4x4:1 . . . . WaterValve3X1:5 . . .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    /// <summary>
    /// Rabbit and gold box stand in one row with three free cells between them.
    /// </summary>
    const string burrow = """
        . . . . . . . . . .
        . Rabbit . . . GoldBox . . . .
        Rock Rock Rock Rock Rock Rock Rock Rock . .
        . . . . . . . . . .
        . . . . . . . . . .
        """;

    static BattleBase Battle => BattleBase.Running!;

    static SurvivalHud Hud => World.Find<SurvivalHud>()!;

    /// <summary>
    /// May be null, as the panel comes and goes between battles; callers wait for it or use ?. on
    /// it.
    /// </summary>
    static SurvivalMapPanelA? Map => World.Find<SurvivalMapPanelA>();

    [Fact]
    public void FromTheCallForHelpToTheFirstBoxes()
    {
        HasPlayed(2);
        for (var level = 1; level <= 5; level++)
            WriteLevel(level, BattleTest.Level(pit), LevelMetrix.SURVIVALA);
        StartToHome();
        Press(() => World.Find<SurvivalOpenBoxPanelA>()?.btn_HelpHim);
        Until("the loading screen", static () => UIManager.Ins.BoxIsOpened(UIKey.UI_Loading));
        Assert.NotEqual(UIKey.UI_Main, UIManager.Ins.CurUI);
        Win(static () => World.Find<WaterValve>());

        // The second level needs the main road, and the map leads there.
        Until("the way to the main road", () => Map is { guideMask.Node.Active: true });
        // One won level has raised the survival level from 1 to 2 and brought two keys.
        Assert.Equal((2, 2), (Player.CurSurvivalLevelNum, Player.KeyNum));
        Click(Map!.guideMask.TargetItem!);
        Until("the main level", () => BattleManager.Instance is { } battle && battle.Alive() && LevelManager.LevelTag == LevelMetrix.NORMAL_LEVEL);

        Restart();
        // Stands in for playing the main levels that the map has just asked for, so that survival
        // can go on from level 2.
        HasPlayed(30);
        OpenMap();
        for (var level = 2; level <= 5; level++)
        {
            Press(() => Map?.Play.btn_Play);
            Win(static () => World.Find<WaterValve>());
            Until("the map", () => Map is not null && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading));
            // Gives the map time to show what the level brought; the boxes are looked for just
            // once afterwards.
            Host.Run(3.5f);
            Assert.Equal(level + 1, Player.CurSurvivalLevelNum);
            if (World.Find<GoldBoxReward>() is { } gold)
            {
                Until("the diamonds", () => gold.txt_tip.Active);
                Press(() => gold.btn_Continue);
            }
            if (World.Find<GiftBoxPanel>() is { } gift)
                Press(() => gift.btn_Claim);
        }
        // Two keys a level, five for each of the first boxes.
        Assert.Equal((0, 2), (Player.KeyNum, Player.GotServivalBoxNum));
        // The same numbers must come back from the save, not only from memory.
        Restart();
        StartToHome();
        Assert.Equal((6, 0, 2), (Player.CurSurvivalLevelNum, Player.KeyNum, Player.GotServivalBoxNum));
        Assert.Empty(Faults);
    }

    /// <summary>With the save of a player of long ago.</summary>
    [Fact]
    public void TheRabbitGoesOnFromLevelToLevel()
    {
        for (var level = 3; level <= 4; level++)
            WriteLevel(level, BattleTest.Level(burrow), LevelMetrix.SURVIVAL);
        // The helper returns a reference, so the old save's field is set directly, before the game
        // opens.
        HasPlayed(40, () => NewSurvivalLevel(Player) = 3);
        OpenMap();
        var diamonds = Player.Diamond;
        for (var level = 3; level <= 4; level++)
        {
            Press(() => World.Find<SurvivalMapPanel>()?.Node.GetAllBelow<SurvivalBtn>().Find(stone => stone.levelNumber == level)?.m_btn);
            Press(() => World.Find<SurvivalPreviewPanel>()?.btn_click);
            // Its way is free: any volley sends it off.
            Win(static () => World.Find<GoldBox>());
            Until("the map", () => World.Find<SurvivalMapPanel>() is not null && !UIManager.Ins.BoxIsOpened(UIKey.UI_Loading));
            // Two frames in, the rabbit must still be near the stone of the level just won, within
            // 30 units; a second later it must have reached the next one, within 1. Checking only
            // the end would miss a rabbit that was put there without walking.
            Host.Step(2);
            var (map, next) = (World.Find<SurvivalMapPanel>()!, level + 1);
            Assert.Equal(map.GetBtnContentAnchorPos(level).X, map.rect_rabbit.AnchoredPosition.X, 30f);
            Host.Run(1);
            Assert.Equal(map.GetBtnContentAnchorPos(next).X, map.rect_rabbit.AnchoredPosition.X, 1f);
        }
        // The two levels pay 15 and 20 diamonds on top of what was there when the map opened.
        Assert.Equal((5, diamonds + 15 + 20), (Player.CurSurvivalLevelNum, Player.Diamond));
        Assert.Empty(Faults);
    }

    /// <summary>From the home screen, once its offers are closed.</summary>
    void OpenMap()
    {
        StartToHome();
        CloseBoxes();
        Press(() => World.Find("btn_Survival")?.Get<Button>());
    }

    /// <summary>Shoots until it is won, and takes what it brings.</summary>
    void Win(Func<Component?> find)
    {
        // The old battle may still be found while the next one loads, so it must be alive and the
        // loading screen gone.
        Until("the battle", () => BattleBase.Running is { } battle && battle.Alive() && UIManager.Ins.BoxIsOpened(UIKey.UI_Loading) == false);
        for (var volley = 0; !Battle.isWin; volley++)
        {
            Assert.InRange(volley, 0, 20);
            // Waits for the next aim in steps of 0.3 seconds, at most 100 of them, so about 30
            // seconds pass before it fails with the state's name. A win ends the wait as well,
            // since Play doesn't come after it.
            for (var wait = 0; Battle.CurBattleState != States.Play && !Battle.isWin; wait++)
            {
                Assert.True(wait < 100, $"It stays in {Battle.CurBattleState}");
                // What is new is shown first, and tapped away.
                if (World.Find<SurvivalGuide>() is not null)
                    Host.Click(View.Size / 2);
                Host.Run(0.3f);
            }
            // The target can be gone, or the battle won during the wait. Then no shot is made, and
            // the round only lets time pass, though it still counts towards the limit of 20.
            if (find() is { } target && !Battle.isWin)
                ShootAt(target.Node.Need<BrickBase>().CenterPos());
            Host.Run(0.5f);
        }
        Press(() => Hud.WinPanel.btn_Claim);
    }
}
