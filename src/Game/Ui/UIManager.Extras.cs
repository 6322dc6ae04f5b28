namespace BrickVolley;

public sealed partial class UIManager
{
    internal const string tipAddress = "Assets/Prefabs/UI/Public/UpTIp.prefab";

    PublicUI? mPublicUI;
    Node? UptipParent;
    string UptipStr = "";
    Vector2 UptipPos;

    /// <summary>A short text that rises and goes; the latest wins while the first is still loading.</summary>
    public void ShowUpTip(Node parent, string str, Vector2 pos = default)
    {
        (UptipParent, UptipStr, UptipPos) = (parent, str, pos);
        ResourceLoadManager.Ins.LoadAssetAsync(tipAddress, template =>
        {
            if (!UptipParent.Alive())
                return;
            // Two would lie over each other.
            World.Find<UpTip>()?.Node.Destroy();
            var tip = template.CopyAsleep(UptipParent);
            if (tip.GetBelow<Label>(withInactive: true) is { } label)
                label.Text = UptipStr;
            tip.LocalScale = Vector2.One;
            tip.LocalPosition = UptipPos;
            tip.Active = true;
            (UptipParent, UptipStr) = (null, "");
        });
    }

    public Vector2 GetCanvasActiveSize() => GlobalValue.haveCalcCanvasV2 ? GlobalValue.canvasV2 : View.Size;

    public float GetCanvasScaleXRatio() =>
        View.Width / View.Height > UIBase.WidestByWidth ? GetCanvasActiveSize().X / Canvas.Reference.X : 1;

    /// <summary>The inset that pages add to their content; windows have no notch.</summary>
    public void ScreenAdaptation(out Vector2 offsetMax, out Vector2 offsetMin) => offsetMax = offsetMin = Vector2.Zero;

    /// <summary>The bar with the player's goods moves from page to page.</summary>
    void AddPublicUI(Node page, string uikey)
    {
        if (mPublicUI.Alive())
        {
            Attach(mPublicUI, page, uikey);
            return;
        }
        ResourceLoadManager.Ins.LoadAssetAsync(ConstValue.UIPublicPath, ConstValue.PublicUIKey, template =>
        {
            if (!mPublicUI.Alive())
                mPublicUI = template.Copy(mUIRoot).Get<PublicUI>();
            // By now another page may be in front.
            if (mPublicUI.Alive() && page.Alive() && curUI == uikey)
                Attach(mPublicUI, page, uikey);
        });
    }

    static void Attach(PublicUI bar, Node page, string uikey)
    {
        var rect = bar.RectNode;
        rect.SetParent(page[0], keepPlace: false);
        rect.LocalScale = Vector2.One;
        rect.Fill();
        rect.Active = true;
        bar.RefreshByUIKey(uikey);
    }

    bool HasPublicUI(UIBase page) => mPublicUI.Alive() && mPublicUI.Node.Parent?.Parent == page.Node;

    void ParkPublicUI()
    {
        var bar = mPublicUI!.Node;
        bar.SetParent(mUIRoot, keepPlace: false);
        bar.LocalPosition = outOfSight;
        bar.Active = false;
    }
}
