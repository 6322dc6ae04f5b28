namespace BrickVolley;

/// <summary>Which brick the player's level brings for the first time.</summary>
[Controls(UIKey.UI_NewBrickGuide)]
public sealed class NewBrickGuideControl(string key) : IUIControl(key)
{
    public BrickGuideVO? BrickData { get; private set; }

    public override void Init() => BrickData = ConfigManager.Instance.Get<BrickGuideConfig>()?.list
        .Find(row => row.level == PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum);

    public override void Release() => BrickData = null;
}
