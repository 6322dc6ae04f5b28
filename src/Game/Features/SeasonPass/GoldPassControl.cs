namespace BrickVolley;

/// <summary>Of an older box that sold the pass. It has no screen any more; see <see cref="GoldPassControlA"/>.</summary>
[Controls(UIKey.UI_GoldPass)]
public sealed class GoldPassControl(string key) : IUIControl(key)
{
    /// <summary>The pass was bought there. No rule reads it.</summary>
    public bool showAni { get; set; }

    public override void Init() { }

    public override void Release() => showAni = false;
}
