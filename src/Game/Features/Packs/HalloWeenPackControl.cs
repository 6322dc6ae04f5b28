namespace BrickVolley;

[Controls(UIKey.UI_HalloWeenPackBox)]
public sealed class HalloWeenPackControl(string key) : PackControl(key)
{
    /// <summary>Its source stays until the next one is set.</summary>
    public override void Release() { }
}
