/*
 * Ties the UI_PigBankA key to PackControl and adds no behaviour.
 */
namespace BrickVolley;

[Controls(UIKey.UI_PigBankA)]
public sealed class PigBankControlA(string key) : PackControl(key);
