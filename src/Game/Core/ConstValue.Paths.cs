/*
 * Asset paths in three forms: complete ones, folders, and patterns for string.Format. The folders
 * end in a slash, so a file name is appended directly.
 */
namespace BrickVolley;

public static partial class ConstValue
{
    public const string UIRootPath = "Assets/Prefabs/UI/UIRoot.prefab";
    public const string UIPublicPath = "Assets/Prefabs/UI/Public/PublicUI.prefab";
    public const string UIBlueStarPath = "Assets/Prefabs/Sprites/Battle/ordinary_star.png";
    public const string UIPurpleStarPath = "Assets/Prefabs/Sprites/Battle/hard_star.png";

    // Folders
    public const string UIBallPrefabPath = "Assets/Prefabs/Ball/InBallBag/";
    public const string UIPropIconPath = "Assets/Prefabs/Sprites/Prop/";
    public const string UIEventIconPath = "Assets/Prefabs/Sprites/Events/";
    public const string UIShopPath = "Assets/Prefabs/UI/Shop/";
    public const string UIEventsPath = "Assets/Prefabs/UI/Events/";
    public const string UIDailyPath = "Assets/Prefabs/Sprites/DailyActive/";

    // By win-streak level
    public const string UIRepeatWinIconPath = "Assets/Prefabs/Sprites/Events/level0{0}.png";
    /// <summary>
    /// The zero before the hole is fixed text: level 3 gives "level03_1.png", but 10 would give
    /// "level010_1.png".
    /// </summary>
    public const string UIRepeatWinStarPath = "Assets/Prefabs/Sprites/Events/level0{0}_1.png";

    // By theme number
    public const string BattleCenterThemePath = "Sprites/BattleTheme/combat_bg_{0:D2}.png";
    /// <summary>
    /// D2 pads the number to two digits, so 7 gives "combat_top_bg_07.png" and 12 gives
    /// "combat_top_bg_12.png". The theme paths start at "Sprites/", not at "Assets/Prefabs/" as the
    /// others here do.
    /// </summary>
    public const string BattleTopThemePath = "Sprites/BattleTheme/combat_top_bg_{0:D2}.png";
    public const string BattleBottomThemePath = "Sprites/BattleTheme/combat_bottom_bg_{0:D2}.png";
    public const string SurvivalCenterThemePath = "Sprites/SurvivalTheme/combat_bg_{0:D2}.png";
    public const string SurvivalTopThemePath = "Sprites/SurvivalTheme/combat_top_bg_{0:D2}.png";
    public const string SurvivalBottomThemePath = "Sprites/SurvivalTheme/combat_bottom_bg_{0:D2}.png";
}
