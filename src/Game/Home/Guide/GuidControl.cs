/*
 * Looks up the step for the player's GuideId, in Init only: GuideData doesn't follow a later
 * change of the id.
 */
namespace BrickVolley;

/// <summary>Holds the step that is due.</summary>
[Controls(UIKey.UI_Guide)]
public sealed class GuidControl(string key) : IUIControl(key)
{
    public GuideVO? GuideData { get; private set; }

    public override void Init() => GuideData = DataHelper.GetGuideVOById(PlayerInfoManager.instance.CurPlayerInfo.GuideId);

    public override void Release() => GuideData = null;
}
