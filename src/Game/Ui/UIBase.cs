namespace BrickVolley;

/// <summary>The visible half of a screen, on a copy of the screen's template.</summary>
public abstract class UIBase : Component
{
    /// <summary>Wider pictures than this are fitted by their height.</summary>
    public const float WidestByWidth = 0.5625f;

    public string mUIKey = "";

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerInfo7 Player => Manager.CurPlayerInfo;

    protected static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    /// <summary>After every show: fills the view from the controller.</summary>
    public abstract void Refresh();

    /// <summary>Wires buttons, registers events, fits the canvas.</summary>
    protected abstract override void OnCreate();

    public virtual void Hide(bool isDestroy = false)
    {
        if (mUIKey == "")
            return;
        if (UIManager.Ins.GetUIType(mUIKey) == UIType.Popup)
            UIManager.Ins.RemovePopupUI(mUIKey, isDestroy);
        UIManager.Ins.GetUIControl(mUIKey)?.Release();
        if (isDestroy)
        {
            Node.Destroy();
            ResourceLoadManager.Ins.DeleteHandle(mUIKey);
        }
        else
            Node.Active = false;
        StopRoutines();
    }

    /// <summary>The window got another form.</summary>
    protected override void OnResize() => CanvasAdapter();

    /// <summary>The end of every "disappear" animation comes here.</summary>
    public virtual void DoClose() => Hide(true);

    protected void CanvasAdapter()
    {
        if (Get<Canvas>() is { } canvas)
            canvas.Match = View.Width / View.Height <= WidestByWidth ? 0 : 1;
    }

    /// <summary>This screen's controller.</summary>
    protected T Control<T>() where T : IUIControl => Control<T>(mUIKey);

    protected static T Control<T>(string key) where T : IUIControl => UIManager.Ins.Control<T>(key);
}
