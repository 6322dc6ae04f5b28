namespace BrickVolley;

/// <summary>
/// A list of rows of different kinds and heights, however many. Only rows in view have an item; items go from row to
/// row through the pool.
/// </summary>
public class VerticalScrollRect : ScrollArea
{
    public enum RefreshMode
    {
        /// <summary>Builds every row in view anew.</summary>
        Max,

        /// <summary>Leaves alone what stays in view.</summary>
        Min,
    }

    const string nameMissing = "name<{0}> can not be find!";
    const string itemMissing = "搞锤子！你预制都不挂的？{0}";

    readonly List<VerticalScrollRectItem> m_showItems = [];
    float itemScale = 1;
    int m_startIndex, m_endIndex;

    /// <summary>Whether the player may scroll.</summary>
    public bool m_switchPlayerOperate = true;

    /// <summary>How much of the canvas's height the list doesn't get.</summary>
    public float needReduceHeight;

    /// <summary>So far above the view rows have their items already.</summary>
    public float Ahead;

    /// <summary>The kinds of rows.</summary>
    public List<PairVerticalScrollRect> m_pairList = [];

    public VerticalScrollRectTotalData m_data { get; } = new();

    public float ContentHeight
    {
        get => m_data.m_contentHeight;
        private set => m_data.m_contentHeight = value;
    }

    public float ViewPortHeight { get; private set; }

    /// <param name="itemScale">The size of all rows.</param>
    public void Init(float itemScale)
    {
        this.itemScale = itemScale;
        (Horizontal, Vertical) = (false, true);
        Scrolled -= OnScrollRectValueChanged;
        Scrolled += OnScrollRectValueChanged;
        ContentHeight = 0;
        ViewPortHeight = UIManager.Ins.GetCanvasActiveSize().Y - needReduceHeight;
        foreach (var (_, item) in m_pairList)
            if (item is not null)
                item.Node.Active = false;
    }

    public void AppendItem(string name, object? data)
    {
        if (FindItem(name) is { } item)
            AppendData(new VerticalScrollRectItemData(name, item.Height * itemScale, data));
    }

    public void AppendData(VerticalScrollRectItemData row)
    {
        row.Index = m_data.m_list.Count;
        row.AnchorPositionY = -ContentHeight;
        m_data.m_list.Add(row);
        ContentHeight += row.Length;
        Content!.Height = ContentHeight;
    }

    /// <summary>Takes over the rows of another list, laid out from the top.</summary>
    public void SetData(VerticalScrollRectTotalData data)
    {
        VerticalScrollRectItemData[] rows = [.. data.m_list];
        ClearAll();
        foreach (var row in rows)
            AppendData(row);
        Refresh(RefreshMode.Max);
    }

    public void ClearAll()
    {
        ClearData();
        Clear();
    }

    /// <summary>The rows go; their items stay until the next refresh.</summary>
    public void ClearData()
    {
        m_data.Clear();
        m_startIndex = m_endIndex = 0;
    }

    /// <summary>The items go; the rows stay.</summary>
    public void Clear()
    {
        m_startIndex = m_endIndex = 0;
        foreach (var item in m_showItems)
            ObjPool.Instance.PushBack(item);
        m_showItems.Clear();
    }

    public void Refresh(RefreshMode mode)
    {
        OnBeforeRefresh(mode);
        var rows = m_data.m_list;
        if (rows.Count == 0)
        {
            Clear();
            return;
        }
        if (m_startIndex >= rows.Count || m_endIndex >= rows.Count || m_endIndex < m_startIndex)
        {
            Log.Error($"{m_startIndex}>?{m_endIndex}:{rows.Count}");
            return;
        }
        var scrolled = Content!.AnchoredPosition.Y - Ahead;
        if (mode == RefreshMode.Max)
            Clear();
        else
            ClearWhileNotShow(scrolled);
        FindRange(rows, scrolled);
        for (var index = m_startIndex; index <= m_endIndex; index++)
            if (rows[index] is { Item: null } row && row.IsShow(scrolled, ViewPortHeight + Ahead) && !Show(row))
                return;
        OnAfterRefresh(mode);
    }

    /// <summary>A quarter of the row's height lies in the middle of the view then, as far as the list reaches.</summary>
    public Vector2 CalcContentAnchorPosByIndex(int targetIndex) => CalcContentAnchorPos(targetIndex, 0.25f);

    /// <param name="value">A row's number and, behind the point, the share of its height to bring to the middle.</param>
    public Vector2 CalcContentAnchorPosByValue(float value)
    {
        var index = (int)MathF.Floor(value);
        return CalcContentAnchorPos(index, value - index);
    }

    public void ScrollToIndex(int targetIndex, float time)
    {
        if (CanScroll && targetIndex >= 0 && targetIndex < m_data.m_list.Count)
            GlideTo(CalcContentAnchorPosByIndex(targetIndex), time);
    }

    public void ScrollToValueImmediately(float value)
    {
        if (!CanScroll)
            return;
        GlideTo(CalcContentAnchorPosByValue(value), 0);
        Refresh(RefreshMode.Min);
    }

    public void KillAllAnimation() => StopGlide();

    public override void OnDragStart(Pointer pointer)
    {
        if (m_switchPlayerOperate)
            base.OnDragStart(pointer);
    }

    public override void OnDrag(Pointer pointer)
    {
        if (m_switchPlayerOperate)
            base.OnDrag(pointer);
    }

    public override bool OnWheel(Pointer pointer) => m_switchPlayerOperate && base.OnWheel(pointer);

    protected virtual void OnBeforeRefresh(RefreshMode mode) { }

    protected virtual void OnAfterRefresh(RefreshMode mode) { }

    bool CanScroll => ContentHeight > ViewPortHeight;

    void OnScrollRectValueChanged(Vector2 position) => Refresh(RefreshMode.Min);

    void ClearWhileNotShow(float scrolled)
    {
        for (var i = m_showItems.Count - 1; i >= 0; i--)
        {
            var item = m_showItems[i];
            if (item.m_data is not { } row)
                Log.Error("ReuseLoopList m_data is null");
            else if (!row.IsShow(scrolled, ViewPortHeight + Ahead))
            {
                ObjPool.Instance.PushBack(item);
                m_showItems.RemoveAt(i);
            }
        }
    }

    /// <summary>Goes out from the rows shown last, so that a long list costs no more than a short one.</summary>
    void FindRange(List<VerticalScrollRectItemData> rows, float scrolled)
    {
        while (m_startIndex > 0 && !rows[m_startIndex - 1].IsHideUpside(scrolled))
            m_startIndex--;
        while (m_startIndex < rows.Count - 1 && rows[m_startIndex].IsHideUpside(scrolled))
            m_startIndex++;
        m_endIndex = m_startIndex;
        while (m_endIndex < rows.Count - 1 && !rows[m_endIndex + 1].IsHideDownside(scrolled, ViewPortHeight + Ahead))
            m_endIndex++;
    }

    bool Show(VerticalScrollRectItemData row)
    {
        if (FindItem(row.name) is not { } template || ObjPool.Instance.Pop(template) is not RectNode node)
            return false;
        node.SetParent(Content, keepPlace: false);
        node.Pivot = node.Pivot with { Y = 1 };
        node.Anchor(node.AnchorMin with { Y = 1 }, node.AnchorMax with { Y = 1 });
        node.AnchoredPosition = default;
        node.Zoom = itemScale;
        var item = node.Need<VerticalScrollRectItem>();
        item.SetData(this, row);
        m_showItems.Add(item);
        item.OnAfterPopEnd();
        return true;
    }

    VerticalScrollRectItem? FindItem(string name)
    {
        var pair = m_pairList.Find(pair => pair.name == name);
        if (pair?.item is null)
            Log.Error(GameHelper.SbAppendFormat(pair is null ? nameMissing : itemMissing, name));
        return pair?.item;
    }

    Vector2 CalcContentAnchorPos(int index, float share)
    {
        if (!CanScroll || index < 0 || index >= m_data.m_list.Count)
            return default;
        var row = m_data.m_list[index];
        return new(0, Math.Clamp(-row.AnchorPositionY - ViewPortHeight / 2 + row.Length * share, 0, ContentHeight - ViewPortHeight));
    }
}
