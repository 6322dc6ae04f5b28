namespace BrickVolley;

/// <summary>Whoever opens the box after a rescue says from where.</summary>
[Controls(UIKey.UI_SurivalLoseRetryA)]
public sealed class SurivalLoseAndRetryControlA(string key) : SurivalLoseAndRetryControl(key);
