namespace BrickVolley;

/// <summary>What the lives box shows: an offer to refill, that all are there, or that they have no limit just now.</summary>
public enum ESpBoxType { Normal, Full, Unlimit }

[Controls(UIKey.UI_SpBox)]
public sealed class SpBoxControl(string key) : IUIControl(key)
{
    /// <summary>Set by whoever opens the box.</summary>
    public ESpBoxType BoxType;

    /// <summary>Called once lives have come.</summary>
    public Action? GetSpCallBack;

    public override void Init() { }

    public override void Release() => GetSpCallBack = null;
}
