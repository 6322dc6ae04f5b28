namespace BrickVolley;

/// <summary>The box that sells the pass.</summary>
[Controls(UIKey.UI_GoldPassA)]
public sealed class GoldPassControlA(string key) : PackControl(key);
