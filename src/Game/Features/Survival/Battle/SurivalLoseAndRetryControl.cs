namespace BrickVolley;

/// <summary>How the player left a trip. No box asks there any more; see <see cref="SurivalLoseAndRetryControlA"/>.</summary>
[Controls(UIKey.UI_SURIVAL_LOSE_AND_RETRY)]
public class SurivalLoseAndRetryControl(string key) : IUIControl(key)
{
    /// <summary>Where the player comes from, as interstitials know it. After a trip no rule reads it.</summary>
    public string FromPanel { get; set; } = "";

    public override void Init() { }

    public override void Release() { }
}
