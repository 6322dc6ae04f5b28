namespace BrickVolley;

[Controls(UIKey.UI_Loading)]
public sealed class LoadingControl(string key) : IUIControl(key)
{
    /// <summary>The scene to go to; set it before the screen is shown.</summary>
    public string ScreenName = "";

    public override void Init() { }

    public override void Release() { }
}
