namespace BrickVolley;

[Controls(UIKey.UI_Loading)]
public sealed class LoadingControl(string key) : IUIControl(key)
{
    /// <summary>The scene to go to; set it before the screen is shown.</summary>
    public string ScreenName = "";

    /// <summary>Opens the scene behind the loading screen.</summary>
    public static void Go(string scene)
    {
        UIManager.Ins.Control<LoadingControl>(UIKey.UI_Loading).ScreenName = scene;
        // Then it stands within this call, before the page behind has gone: else the window is dark in between.
        Assets.Prepare(UIManager.Ins.GetUIData(UIKey.UI_Loading)!.path);
        UIManager.Ins.Show(UIKey.UI_Loading);
    }

    public override void Init() { }

    public override void Release() { }
}
