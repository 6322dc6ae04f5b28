namespace BrickVolley;

/// <summary>Shows a row of a <see cref="VerticalScrollRect"/>, and when that has left the view another one.</summary>
public class VerticalScrollRectItem : ObjectPoolItem
{
    bool m_init;

    /// <summary>Rows are at least so high.</summary>
    public float height;

    public VerticalScrollRect? m_parent { get; private set; }

    /// <summary>The row; none while it waits in the pool.</summary>
    public VerticalScrollRectItemData? m_data { get; private set; }

    public float Height => Math.Max(height, RectNode.Height) * Node.LocalScale.Y;

    public override void OnPop()
    {
        if (!m_init)
        {
            m_init = true;
            OnInit();
        }
        base.OnPop();
    }

    public override void OnPushBack()
    {
        if (m_data is { } row)
            row.Item = null;
        m_data = null;
        base.OnPushBack();
    }

    public void SetData(VerticalScrollRect parent, VerticalScrollRectItemData row)
    {
        (m_parent, m_data) = (parent, row);
        row.Item = this;
        RectNode.AnchoredPosition = RectNode.AnchoredPosition with { Y = row.AnchorPositionY };
        Refresh();
    }

    /// <summary>Shows the row anew.</summary>
    public void Refresh()
    {
        if (m_data is { } row)
            OnRefresh(row.Index, row.data);
    }

    /// <summary>Once, before the first row.</summary>
    protected virtual void OnInit() { }

    protected virtual void OnRefresh(int index, object? data) { }

    /// <summary>The row is filled and in its place.</summary>
    protected internal virtual void OnAfterPopEnd() { }
}
