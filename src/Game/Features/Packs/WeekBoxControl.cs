/*
 * Ties the UI_WeekPack key to PackControl and adds no behaviour.
 */
namespace BrickVolley;

[Controls(UIKey.UI_WeekPack)]
public sealed class WeekBoxControl(string key) : PackControl(key);
