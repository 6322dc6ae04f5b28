namespace BrickVolley;

/// <summary>
/// Which brick the player's level brings for the first time. Kinds come in the table's order, each with the first level that
/// holds one, or else with the level that the table names. The player's record keeps that level of the last kind that he knows.
/// </summary>
[Controls(UIKey.UI_NewBrickGuide)]
public sealed class NewBrickGuideControl(string key) : IUIControl(key)
{
    public BrickGuideVO? BrickData { get; private set; }

    /// <summary>The kind that was shown last; none once its level is won.</summary>
    internal BrickGuideVO? Shown;

    public static BrickGuideVO? Due
    {
        get
        {
            var player = PlayerInfoManager.instance.CurPlayerInfo;
            return DueIn(player.CurrentLevelNum, player.NewBrickGuideLevel, IsOnField);
        }
    }

    /// <param name="seen">The player's record of the last kind that he knows.</param>
    internal static BrickGuideVO? DueIn(int level, int seen, Func<BrickGuideVO, bool> isOnField) =>
        ConfigManager.Instance.Get<BrickGuideConfig>()?.list.Find(row => row.level > seen && (row.level == level || row.level > level && isOnField(row)));

    static bool IsOnField(BrickGuideVO row) => BattleBase.Running is not null && LevelManager.Instance is { } field
        && field.battleLevelController.levelGrid.unitList.Concat(field.levelController.levelGrid.unitList).Any(unit => row.kinds.Contains(unit.UnitPrefabKey));

    public override void Init() => Shown = BrickData = Due;

    public override void Release() => BrickData = null;
}
