/*
 * Init looks up the newly unlocked item and Release drops it; NewBoosterPanel reads it in between.
 */
namespace BrickVolley;

/// <summary>Which booster the player's level unlocks.</summary>
[Controls(UIKey.UI_NewBooster)]
public sealed class NewBoosterControl(string key) : IUIControl(key)
{
    public ResVO? Propdata { get; private set; }

    public override void Init() => Propdata = DataHelper.GetNewUnlockItem();

    public override void Release() => Propdata = null;
}
