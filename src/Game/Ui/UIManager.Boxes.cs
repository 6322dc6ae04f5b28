namespace BrickVolley;

public sealed partial class UIManager
{
    readonly List<UIBase> mPopupUIList = [];
    readonly List<string> mUIStack = [];
    int mStackPoint;
    Canvas? mMaskCanvas;
    Node? mMaskUI;

    /// <summary>Boxes that were asked for and are still loading.</summary>
    int boxesOnTheirWay;

    /// <summary>From the moment when a box is asked for.</summary>
    public bool HasBox => mPopupUIList.Count > 0 || boxesOnTheirWay > 0;

    public bool BoxIsOpened(string key) => mPopupUIList.Exists(box => box.mUIKey == key);

    /// <summary>The box just below the top one; empty when there is none.</summary>
    public string GetLastBox() => mPopupUIList.Count < 2 ? "" : mPopupUIList[^2].mUIKey;

    /// <summary>Those that the back key would close.</summary>
    public void CloseBoxes()
    {
        ClearStack();
        foreach (var box in mPopupUIList.ToArray())
            BackFromBox(box);
    }

    /// <summary>A box closes: the mask and the box stacked before it follow.</summary>
    public void RemovePopupUI(string key, bool isDestroy)
    {
        var index = mPopupUIList.FindLastIndex(box => box.mUIKey == key);
        if (index >= 0)
        {
            if (GetUIData(key) is { showMask: true } row && (mUIdata == row || mUIdata is not { showMask: true }))
                RecoverMask();
            mPopupUIList.RemoveAt(index);
        }
        if (mPopupUIList.Count > 0)
        {
            mUIdata = GetUIData(mPopupUIList[^1].mUIKey);
            if (mUIdata is { showMask: true })
                RestoreMask();
        }
        if (mStackPoint > 0 && mUIStack[mStackPoint - 1] == key)
        {
            mStackPoint--;
            OpenLastUI();
        }
        if (isDestroy)
            mUIObjList.RemoveAll(panel => panel.mUIKey == key);
    }

    public void ShowMaskUI()
    {
        if (!FindMask())
            return;
        mMaskUI!.LocalScale = Vector2.One;
        mMaskUI.LocalPosition = Vector2.Zero;
    }

    public void SetMaskSorting(int order)
    {
        if (FindMask())
            mMaskCanvas!.Order = order;
    }

    /// <summary>Opens the box that is now on top of the stack, if any.</summary>
    public void OpenLastUI()
    {
        if (mStackPoint >= 1 && mStackPoint <= mUIStack.Count)
            Show(mUIStack[mStackPoint - 1]);
    }

    public void ClearStack() => mStackPoint = 0;

    void PushToStack(string key)
    {
        if (mStackPoint > 0 && mUIStack[mStackPoint - 1] == key)
            return;
        mUIStack.RemoveRange(mStackPoint, mUIStack.Count - mStackPoint);
        mUIStack.Add(key);
        mStackPoint++;
    }

    /// <summary>Puts the mask where the top box wants it: below that box, or away.</summary>
    void RestoreMask()
    {
        if (mPopupUIList.Count > 0 && GetUIData(mPopupUIList[^1].mUIKey) is { showMask: true }
            && mPopupUIList[^1].Get<Canvas>() is { } canvas)
        {
            ShowMaskUI();
            SetMaskSorting(canvas.Order - 1);
        }
        else
            RecoverMask();
    }

    void RecoverMask()
    {
        if (mMaskUI is null)
            return;
        mMaskCanvas!.Order = -1;
        mMaskUI.LocalPosition = outOfSight;
    }

    bool FindMask()
    {
        if (mMaskUI.Alive())
            return true;
        mMaskCanvas = mUIRoot?.Child("MaskRoot")?.Get<Canvas>();
        mMaskUI = mMaskCanvas?.Node[0];
        return mMaskUI is not null;
    }
}
