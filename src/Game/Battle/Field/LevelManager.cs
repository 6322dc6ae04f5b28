namespace BrickVolley;

/// <summary>
/// Turns a level into the field of a battle, and knows that field: its size, what stands in a line, what to aim at.
/// </summary>
public sealed partial class LevelManager : Component
{
    /// <summary>Set by whoever starts a battle.</summary>
    public static Entry Entry { get; set; } = new(LevelMetrix.NORMAL_LEVEL, 1);

    public static string LevelTag => Entry.Tag;
    public static int LevelNumberToLoad => Entry.Number;

    /// <summary>0 plays, 1 tests a level of the editor.</summary>
    public static int LevelPlayMode => IsTest ? 1 : 0;

    public static bool IsTest => Entry.IsTest;

    /// <summary>Where every way out of a battle leads.</summary>
    public static string SceneAfterBattle => IsTest ? "Editor" : "MainMenu";

    public static LevelManager Instance { get; private set; } = null!;

    /// <summary>The size of things on the grid; effects on bricks take it over, also where there is no battle.</summary>
    public static Vector2 Scale => Instance.Alive() ? Instance.mScaleV1 : Vector2.One;

    public static string LevelStorePath => LevelMetrix.GetLevelStorePath(LevelTag);

    public static bool IsOldSurvival => LevelTag == LevelMetrix.SURVIVAL && !GameHelper.IsNewSurvival();

    /// <summary>The scene in which such a level is played.</summary>
    public static string BattleScene => IsOldSurvival ? "SurvivalBattleA" : "Battle";

    /// <summary>The whole level, of which the rows still wait.</summary>
    public LevelController levelController = null!;

    /// <summary>What one sees.</summary>
    public LevelController battleLevelController = null!;

    public BattleRectArea BattleRect = null!;
    public Node CellContainerT = null!;

    /// <summary>The size of units and of effects on them.</summary>
    public Vector2 mScaleV1 = Vector2.One;

    /// <summary>A cell in the world.</summary>
    public float itemWidth, itemHeight;

    public LevelConfigStruct? GetLevelConfig() => levelController?.curLevelConfig;

    /// <summary>The running level is a hard one.</summary>
    public static bool IsHard => Instance.GetLevelConfig() is { IsHard: true };

    public int GetLevelNum() => GetLevelConfig()?.Number ?? -1;

    public void QuitBattle()
    {
        if (IsTest)
            LevelEditor.InitMode = 1;
        Scenes.Load(SceneAfterBattle);
    }

    protected override void OnCreate()
    {
        if (Instance.Alive())
        {
            Node.Destroy();
            return;
        }
        Instance = this;
    }

    protected override void OnStart() => Run(startAndload());
}
