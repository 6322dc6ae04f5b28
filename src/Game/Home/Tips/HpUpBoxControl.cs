/*
 * Keeps no data for its box, so Init and Release are empty.
 */
namespace BrickVolley;

[Controls(UIKey.UI_HPUPBrickGuide)]
public sealed class HpUpBoxControl(string key) : IUIControl(key)
{
    public override void Init() { }

    public override void Release() { }
}
