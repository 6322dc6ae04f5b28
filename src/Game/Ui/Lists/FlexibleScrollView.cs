namespace BrickVolley;

/// <summary>
/// Beside a <see cref="ScrollArea"/>: a list whose entries may look different. Each entry names its kind of cell, and
/// only those in view have one.
/// </summary>
public sealed class FlexibleScrollView : Component, IDragTarget
{
    /// <summary>A longer way is jumped.</summary>
    const float longestGlide = 2000;

    struct CellInfo
    {
        public Vector2 pos;
        public RectNode? obj;
    }

    readonly Dictionary<int, Stack<RectNode>> dic_poolsObj = [];
    Action<Node, int>? m_FuncCallBackFunc;
    CellInfo[] m_CellInfos = [];
    int[] m_types = [];
    ScrollArea? area;
    bool m_isInited, isShown;

    /// <summary>An entry's kind is its place in here.</summary>
    public FiexibleData[] ItemLayoutDatas = [];

    /// <summary>Space before the first row.</summary>
    public float Offset;

    /// <summary>Space after the last row.</summary>
    public float End;

    /// <summary>Entries so far above the view have cells too.</summary>
    public float Ahead;

    /// <summary>
    /// For lists of several kinds: a new list makes no use of the old one's cells in place, which may be of another kind.
    /// </summary>
    public bool m_IsClearList;

    /// <summary>Cells stand in the order of the list from this child of the content on.</summary>
    public int CompareIndex;

    public ScrollArea m_ScrollRect => area ??= Node.Need<ScrollArea>();

    public RectNode Content => m_ScrollRect.Content!;

    /// <summary>How far it can be scrolled.</summary>
    public float ContentMaxY => Math.Max(Content.Height - View.Height, 0);

    RectNode View => (RectNode)Content.Parent!;

    bool IsHorizontal => m_ScrollRect is { Horizontal: true, Vertical: false };

    /// <param name="callBack">Fills a cell for an entry, each time the entry gets one.</param>
    public void Init(Action<Node, int> callBack)
    {
        m_FuncCallBackFunc = callBack;
        if (m_isInited)
            return;
        m_isInited = true;
        foreach (var kind in ItemLayoutDatas)
        {
            kind.Cell.Active = false;
            HangFromStart(kind.Cell);
            kind.Cell.SetParent(Node, keepPlace: false);
        }
        HangFromStart(Content);
        m_ScrollRect.Scrolled = _ => ScrollRectListener();
    }

    /// <summary>An entry for each number, which is its kind. A list of another length starts at its beginning.</summary>
    public void ShowList(int[] types)
    {
        var (places, length) = Arrange(types);
        Content.SizeDelta = IsHorizontal
            ? Content.SizeDelta with { X = Math.Max(length, View.Width) }
            : Content.SizeDelta with { Y = Math.Max(length, View.Height) };
        if (!isShown || types.Length != m_types.Length)
            Content.AnchoredPosition = IsHorizontal ? Content.AnchoredPosition with { X = 0 } : Content.AnchoredPosition with { Y = 0 };
        isShown = true;

        var keep = m_IsClearList ? 0 : Math.Min(types.Length, m_types.Length);
        for (var index = keep; index < m_types.Length; index++)
            Park(ref m_CellInfos[index], m_types[index]);
        for (var index = 0; index < keep; index++)
            places[index].obj = m_CellInfos[index].obj;
        (m_types, m_CellInfos) = ([.. types], places);

        for (var index = 0; index < places.Length; index++)
        {
            ref var entry = ref places[index];
            if (!IsInView(index))
            {
                Park(ref entry, types[index]);
                continue;
            }
            Place(index, entry.obj ??= Take(types[index]));
            Fill(index);
        }
    }

    /// <summary>Fills the cells in view again.</summary>
    public void UpdateList()
    {
        for (var index = 0; index < m_CellInfos.Length; index++)
            UpdateCell(index);
    }

    public void UpdateCell(int index)
    {
        if (m_CellInfos[index].obj is not null && IsInView(index))
            Fill(index);
    }

    /// <summary>Nothing of the entry lies outside the view.</summary>
    public bool IsWhole(int index)
    {
        var top = -m_CellInfos[index].pos.Y - Content.AnchoredPosition.Y;
        return top >= 0 && top + ItemLayoutDatas[m_types[index]].height <= View.Height;
    }

    public void ToTop()
    {
        m_ScrollRect.GlideTo(Content.AnchoredPosition with { Y = 0 }, 0);
        ScrollRectListener();
    }

    /// <summary>Brings the entry's upper edge to the middle of the view, or to another share of it from the top, as far as the list reaches.</summary>
    public void ToIndex(int index, float time, float share = 0.5f)
    {
        if (!isShown || index < 0 || index >= m_CellInfos.Length)
            return;
        var y = Math.Clamp(-m_CellInfos[index].pos.Y - View.Height * share, 0, ContentMaxY);
        m_ScrollRect.GlideTo(Content.AnchoredPosition with { Y = y }, time, longestGlide);
        ScrollRectListener();
    }

    public void OnDragStart(Pointer pointer) => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_DragScroll);

    void ScrollRectListener()
    {
        for (var index = 0; index < m_CellInfos.Length; index++)
        {
            ref var entry = ref m_CellInfos[index];
            if (!IsInView(index))
                Park(ref entry, m_types[index]);
            else if (entry.obj is null)
            {
                Place(index, entry.obj = Take(m_types[index]));
                if (CompareIndex < Content.ChildCount && int.TryParse(Content[CompareIndex].Name, out var other) && other > index)
                    entry.obj.SiblingIndex = CompareIndex;
                Fill(index);
            }
        }
    }

    /// <summary>Where each entry lies, and how long the list is. A change of kind starts a new row.</summary>
    (CellInfo[] Places, float Length) Arrange(int[] types)
    {
        var places = new CellInfo[types.Length];
        var (length, row, run) = (Offset, Offset, 0);
        for (var index = 0; index < types.Length; index++)
        {
            var kind = ItemLayoutDatas[types[index]];
            var step = new Vector2(kind.width + kind.SpacingHorizontal, kind.height + kind.SpacingVerticl);
            run = index > 0 && types[index] == types[index - 1] ? run + 1 : 0;
            var column = kind.RowOrColumn == 0 ? run : run % Math.Abs(kind.RowOrColumn);
            if (column == 0)
            {
                row = length;
                length += IsHorizontal ? step.X : step.Y;
            }
            places[index].pos = IsHorizontal ? new(row, -step.Y * column) : new(step.X * column, -row);
        }
        return (places, length + End);
    }

    /// <summary>Also when it only touches an edge of the view.</summary>
    bool IsInView(int index)
    {
        var kind = ItemLayoutDatas[m_types[index]];
        var from = m_CellInfos[index].pos + Content.AnchoredPosition;
        return IsHorizontal
            ? from.X >= -kind.width && from.X <= View.Width
            : from.Y <= kind.height + Ahead && from.Y >= -View.Height;
    }

    void Fill(int index) => m_FuncCallBackFunc?.Invoke(m_CellInfos[index].obj!, index);

    void Place(int index, RectNode cell)
    {
        cell.AnchoredPosition = m_CellInfos[index].pos;
        cell.Name = index.ToString();
    }

    RectNode Take(int type)
    {
        if (!dic_poolsObj.TryGetValue(type, out var pool) || !pool.TryPop(out var cell))
            cell = (RectNode)ItemLayoutDatas[type].Cell.CopyAsleep(Node);
        cell.SetParent(Content, keepPlace: false);
        cell.LocalScale = Vector2.One;
        cell.Active = true;
        return cell;
    }

    void Park(ref CellInfo entry, int type)
    {
        if (entry.obj is not { } cell)
            return;
        entry.obj = null;
        if (!dic_poolsObj.TryGetValue(type, out var pool))
            dic_poolsObj[type] = pool = new();
        pool.Push(cell);
        cell.Active = false;
        cell.SetParent(Node, keepPlace: false);
    }

    /// <summary>Places count from the upper left; the size stays.</summary>
    void HangFromStart(RectNode node)
    {
        var size = node.Size;
        var start = new Vector2(0, 1);
        node.Pivot = start;
        if (node.AnchorMin != start || node.AnchorMax != start)
            node.Anchor(IsHorizontal ? Vector2.Zero : start, IsHorizontal ? start : Vector2.One);
        node.Size = size;
        node.AnchoredPosition = default;
    }
}
