namespace BrickVolley;

[Controls(UIKey.UI_SurivalLoseRetryA)]
public sealed class SurivalLoseAndRetryControlA(string key) : IUIControl(key)
{
    /// <summary>Where the player comes from, as interstitials know it; set by whoever opens the box.</summary>
    public string FromPanel { get; set; } = "";

    public override void Init() { }

    public override void Release() { }
}
