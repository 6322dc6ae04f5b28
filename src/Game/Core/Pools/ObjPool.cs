namespace BrickVolley;

/// <summary>An entry of a list that is used again instead of destroyed.</summary>
public interface IObjPoolItem
{
    void OnPop();

    void OnPushBack();

    Node GetGameObject();

    /// <summary>The number of the template it was copied from.</summary>
    int ParentInstanceID();

    void SetParentInstanceID(int _id);
}

public class ObjectPoolItem : Component, IObjPoolItem
{
    int parentId;

    public virtual void OnPop() => Node.Active = true;

    public virtual void OnPushBack() => Node.Active = false;

    public Node GetGameObject() => Node;

    public int ParentInstanceID() => parentId;

    public void SetParentInstanceID(int _id) => parentId = _id;
}

/// <summary>Spare list entries by the template they were copied from.</summary>
public sealed class ObjPool : Singleton<ObjPool>
{
    readonly Dictionary<int, Stack<IObjPoolItem>> m_bigPool = [];

    ObjPool() { }

    public Node? Pop(Node? _obj)
    {
        if (!_obj.Alive())
            return null;
        // Entries may have ended with the screen they lay in.
        while (PoolOf(_obj.Id).TryPop(out var spare))
        {
            if (spare is Component { IsDestroyed: true })
                continue;
            spare.OnPop();
            return spare.GetGameObject();
        }
        var copy = _obj.Copy();
        var item = copy.Get<IObjPoolItem>() ?? copy.Add<ObjectPoolItem>();
        item.OnPop();
        item.SetParentInstanceID(_obj.Id);
        return item.GetGameObject();
    }

    public bool PushBack(Node? _obj)
    {
        if (!_obj.Alive() || _obj.Get<IObjPoolItem>() is not { } item)
            return false;
        item.OnPushBack();
        PoolOf(item.ParentInstanceID()).Push(item);
        return true;
    }

    Stack<IObjPoolItem> PoolOf(int template)
    {
        if (!m_bigPool.TryGetValue(template, out var pool))
            m_bigPool[template] = pool = new();
        return pool;
    }
}
