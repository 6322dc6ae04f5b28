namespace BrickVolley;

/// <summary>
/// The lasting half of a screen: made once at the start, filled by whoever opens the screen, read by its panel.
/// </summary>
public abstract class IUIControl(string key)
{
    public string mUIKey { get; set; } = key;

    /// <summary>Before the panel is made or refreshed, but not when the current page is shown again.</summary>
    public abstract void Init();

    /// <summary>On every hide of the panel.</summary>
    public abstract void Release();
}

/// <summary>Stands in for screens that have nothing to keep.</summary>
public sealed class EmptyControl(string key) : IUIControl(key)
{
    public override void Init() { }

    public override void Release() { }
}
