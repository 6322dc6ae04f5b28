namespace BrickVolley;

public sealed partial class PlayerABTestInfo
{
    /// <summary>How many chances for an interstitial pass between two at that place.</summary>
    public int GetInterAdSceneInterval(string scene) =>
        typeof(IntAdInterval).GetField(scene)?.GetValue(InterAdInterval) is int count ? count : 0;
}
