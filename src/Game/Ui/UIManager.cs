using System.Reflection;

namespace BrickVolley;

/// <summary>Opens and closes every screen by its key: one page at a time, and boxes stacked over it.</summary>
public sealed partial class UIManager
{
    const string popupLayer = "UIPopup";
    const string pageLayer = "UINormal";

    static readonly Vector2 outOfSight = new(10000);

    readonly Dictionary<string, IUIControl> dic_UICtrl = [];
    readonly List<UIBase> mUIObjList = [];
    UIDataBase? muidatas;
    bool isInit;

    public static UIManager Ins { get; } = new();

    public Node? mUIRoot { get; private set; }

    public Camera? mUICamera { get; private set; }

    /// <summary>The page in front: null before the first, empty while none is shown.</summary>
    public string? curUI { get; private set; }

    /// <summary>The screen asked for last; what loads now is loaded for it.</summary>
    public UIData? mUIdata { get; private set; }

    public string? CurUI => curUI;

    public Camera? UICamera => mUICamera;

    public Node? UIRoot => mUIRoot;

    public IEnumerator<Wait> Init()
    {
        if (isInit)
            yield break;
        if (!mUIRoot.Alive())
        {
            var load = Assets.Load<Node>(ConstValue.UIRootPath);
            yield return load;
            if (load.Result is not { } template)
                throw new InvalidOperationException($"Without \"{ConstValue.UIRootPath}\" there are no screens");
            mUIRoot = template.Copy(World.Root);
            mUICamera = mUIRoot.GetBelow<Camera>(withInactive: true);
        }
        muidatas ??= new UIDataBase();
        var rows = muidatas.LoadUIDataList();
        while (rows.MoveNext())
            yield return rows.Current;
        InitUIControl();
        isInit = true;
    }

    public IUIControl? GetUIControl(string uikey) => dic_UICtrl.GetValueOrDefault(uikey);

    /// <summary>The controller of a screen that is known to have one of that type.</summary>
    public T Control<T>(string key) where T : IUIControl => (T)GetUIControl(key)!;

    public bool IsUIkey(string key) => dic_UICtrl.ContainsKey(key);

    public UIData? GetUIData(string key)
    {
        if (muidatas is not null)
            return muidatas.GetUIData(key);
        Log.Error("UI data is not inited");
        return null;
    }

    public UIType GetUIType(string key) => GetUIData(key)?.uitype ?? UIType.Normal;

    public string GetNowUI() => mUIdata?.key ?? "";

    /// <param name="destroyOther">The page that gives way is destroyed instead of kept asleep.</param>
    /// <param name="useStack">When this box closes, the one stacked before it opens again.</param>
    /// <returns>Whether there is such a screen.</returns>
    public bool Show(string key, bool destroyOther = true, bool useStack = false)
    {
        var panel = Find(key);
        Log.Debug($"Show:{key} - {panel is not null}");
        if (panel is not null && key == curUI)
        {
            if (HasPublicUI(panel))
                mPublicUI!.RefreshByUIKey(key);
            panel.Refresh();
            return true;
        }
        if (GetUIControl(key) is not { } control)
        {
            Log.Error($"No screen is called \"{key}\"");
            return false;
        }
        if (GetUIData(key) is not { } data)
            return false;
        mUIdata = data;
        control.Init();
        if (panel is not null)
        {
            panel.Node.Active = true;
            if (data.uitype == UIType.Normal)
                TakeFront(panel, data, destroyOther);
            panel.Refresh();
            return true;
        }
        if (data.showMask)
            ShowMaskUI();
        var isBox = data.uitype == UIType.Popup;
        if (isBox)
            boxesOnTheirWay++;
        Assets.Load<Node>(data.path).Then(load =>
        {
            if (isBox)
                boxesOnTheirWay--;
            if (load.Result is { } template)
            {
                ResourceLoadManager.Ins.PushHandle(GetNowUI(), load);
                Make(data, template, destroyOther, useStack);
            }
            else
                GiveUp(data, "get key:{0} uiobj failed");
        });
        return true;
    }

    public void Hide(string key, bool isDestroy)
    {
        if (Find(key) is not { } panel)
            return;
        if (isDestroy)
        {
            if (HasPublicUI(panel))
                ParkPublicUI();
            mUIObjList.Remove(panel);
        }
        panel.Hide(isDestroy);
        if (key == curUI)
            curUI = "";
    }

    /// <summary>A panel that was destroyed on other roads counts as absent.</summary>
    UIBase? Find(string key)
    {
        mUIObjList.RemoveAll(static panel => !panel.Alive());
        return mUIObjList.Find(panel => panel.mUIKey == key);
    }

    void Make(UIData data, Node template, bool destroyOther, bool useStack)
    {
        if (BoxIsOpened(data.key))
            return;
        var node = template.Copy(mUIRoot);
        if (node.Get<UIBase>() is not { } panel)
        {
            GiveUp(data, "get key:{0} uibase failed");
            return;
        }
        panel.mUIKey = data.key;
        var canvas = node.Need<Canvas>();
        canvas.Camera = mUICamera;
        canvas.SortingLayer = data.uitype == UIType.Popup ? popupLayer : pageLayer;
        if (data.uitype == UIType.Popup)
        {
            mUIObjList.Add(panel);
            if (data.showMask)
                SetMaskSorting(canvas.Order - 1);
            mPopupUIList.Add(panel);
            if (useStack)
                PushToStack(data.key);
        }
        else
        {
            // Only now does the list know the new page: an older copy of it is what gives way.
            TakeFront(panel, data, destroyOther);
            mUIObjList.Add(panel);
        }
        panel.Refresh();
    }

    void TakeFront(UIBase panel, UIData data, bool destroyOther)
    {
        if (!string.IsNullOrEmpty(curUI))
            Hide(curUI, destroyOther);
        curUI = data.key;
        if (data.showPublicUI)
            AddPublicUI(panel.Node, data.key);
    }

    void GiveUp(UIData data, string error)
    {
        Log.Error(GameHelper.SbAppendFormat(error, data.key));
        RestoreMask();
        if (mPublicUI.Alive())
            mPublicUI.PageFailed(data.key);
    }

    /// <summary>A screen beside those of the game or in place of one, for tests and demos.</summary>
    internal void Add(UIData row, IUIControl? control = null)
    {
        muidatas!.Add(row);
        if (control is not null)
            dic_UICtrl.Add(row.key, control);
    }

    internal void Remove(string key) => muidatas!.Remove(key);

    void InitUIControl()
    {
        var classes = new Dictionary<string, Type>();
        foreach (var type in typeof(UIManager).Assembly.GetTypes())
            if (type.GetCustomAttribute<ControlsAttribute>() is { } controls)
                classes.Add(controls.Key, type);
        foreach (var key in UIKey.All)
            dic_UICtrl.Add(key, classes.TryGetValue(key, out var type)
                ? (IUIControl)Activator.CreateInstance(type, key)!
                : new EmptyControl(key));
    }
}
