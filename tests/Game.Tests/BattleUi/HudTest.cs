/*
 * Gives the battle screen tests a running battle to work on. The constructor starts the services,
 * registers the battle's top screen and fills the player's state; Begin then loads a drawn level
 * and runs the host until the battle is in Play. From there a test shoots with AimAndShoot or
 * clicks what it finds through Hud, and RunTo lets the game go on to the state it needs. The state
 * lives in singletons, so the accessors look it up anew at each call, and Hud throws while there
 * is no battle panel.
 */
using System.Numerics;
using BrickVolley.Tests.Battle;
using States = BrickVolley.BattleBase.BattleStates;

namespace BrickVolley.Tests.BattleUi;

/// <summary>Plays levels as a player does, through the real screen around the field.</summary>
public abstract class HudTest : BattleTest
{
    protected const int Level20 = 20;

    /// <summary>Each dies from one ball.</summary>
    protected const string FewBricks = """
        . . . . 1 1 . . . .
        . . . . 1 1 . . . .
        """;

    protected const string ManyBricks = """
        60 60 60 60 60 60 60 60 60 60
        60 60 60 60 60 60 60 60 60 60
        """;

    protected HudTest()
    {
        StartServices();
        UIManager.Ins.Add(new UIData(UIKey.UI_BattleTop, "Assets/Prefabs/UI/Battle/BattleTop.prefab", UIType.Normal, false, false));
        PlayerInfoManager.instance.SetCompaign(E_Compaign.Normal);
        (Player.GuideId, Player.NewBrickGuideLevel, Player.CurSurvivalLevelNum) = (1000, 1000, 1);
        // Slots 0 to 3 hold five props each. Slot 4, the revive cards, is set by the tests that
        // need it.
        for (var slot = 0; slot < 4; slot++)
            Player.PropNums[slot] = 5;
    }

    /// <summary>Without what these tests do without: other levels and screens.</summary>
    protected IEnumerable<string> Faults => Errors.Where(static error => !error.StartsWith("No Byte[]"));

    protected static BattlePanel Hud => World.Find<BattlePanel>() ?? throw new InvalidOperationException("There is no battle");

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    protected static EventsControl Events => (EventsControl)UIManager.Ins.GetUIControl(UIKey.UI_Events)!;

    protected static LevelData Numbered(int number, string drawing, params (WinConditonType, int)[] targets)
    {
        var level = Level(drawing, targets);
        level.levelConfig.Number = number;
        return level;
    }

    /// <summary>Waits until the level has opened.</summary>
    protected void Begin(string drawing = ManyBricks, int number = Level20, params (WinConditonType, int)[] targets)
    {
        Player.CurrentLevelNum = number;
        Load(Numbered(number, drawing, targets));
        RunTo(States.Play);
    }

    /// <summary>
    /// Stops at whichever of the given states comes first. On failure the message names the state
    /// it hangs in and the errors logged so far.
    /// </summary>
    protected void RunTo(params States[] states) =>
        Assert.True(Host.RunUntil(() => states.Contains(Battle.CurBattleState), 120), $"It stays in {Battle.CurBattleState}\n{string.Join("\n", Errors)}");

    /// <summary>Aims with the pointer and lets go.</summary>
    protected void AimAndShoot(float x, float y = 4)
    {
        // The drag begins below the middle of the field, at y -3. The state checked right after it
        // shows that letting go has really fired.
        Host.Drag(OnField(x, -3), OnField(x, y), 15);
        Assert.Equal(States.Wait, Battle.CurBattleState);
    }

    protected static Vector2 OnField(float x, float y) => Battle.BattleCamera.ToScreen(new(x, y));

    protected static Vector2 OnField(CellUnit unit) => Battle.BattleCamera.ToScreen(unit.CenterPos());
}
