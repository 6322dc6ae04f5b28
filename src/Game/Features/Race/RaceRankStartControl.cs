namespace BrickVolley;

[Controls(UIKey.UI_RaceRankStart)]
public sealed partial class RaceRankStartControl(string key) : IUIControl(key)
{
    /// <summary>A race day has begun and the player wasn't invited yet.</summary>
    public bool firstSign { get; private set; }

    public override void Init() => firstSign = false;

    public override void Release() { }
}
