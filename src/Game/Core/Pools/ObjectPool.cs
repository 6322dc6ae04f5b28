/*
 * Queues sleeping copies of prefab, so that Get can reuse the oldest and makes a new one only if
 * that is missing or destroyed. Recyle puts a copy to sleep, moves it below this node and queues
 * it again. Put sets IsInPool and Get clears it, so a second Recyle of a waiting copy does
 * nothing. prefab has to be set before anything here makes a copy.
 */
namespace BrickVolley;

/// <summary>The sleeping copies of one template, below the pool's own node.</summary>
public sealed class ObjectPool : Component
{
    readonly Queue<Node> queue = new();

    public Node prefab = null!;
    public int InitCount;
    public int Maxcount;

    public int Count => queue.Count;

    public Node Get()
    {
        var copy = queue.TryDequeue(out var oldest) && oldest.Alive() ? oldest : prefab.CopyAsleep();
        if (copy.Get<PoolAble>() is { } own)
        {
            own.IsInPool = false;
            // A timer that noted Use 3 finds 4 once the copy has been handed out again.
            own.Use++;
        }
        return copy;
    }

    public void Recyle(Node go)
    {
        var own = go.Need<PoolAble>();
        if (own.IsInPool)
            return;
        // With Maxcount 2 and two copies waiting, a third is destroyed.
        if (queue.Count >= Maxcount)
        {
            go.Destroy();
            return;
        }
        go.Active = false;
        go.SetParent(Node, keepPlace: false);
        Put(go, own);
    }

    public void DequeueAndDestroy()
    {
        if (queue.TryDequeue(out var oldest) && oldest.Alive())
            oldest.Destroy();
    }

    public void DequeueAllAndDestroy()
    {
        while (queue.Count > 0)
            DequeueAndDestroy();
    }

    public void QuietIncrease(int count, float rate) => Run(Grow(count, rate));

    protected override void OnStart()
    {
        for (var i = 0; i < InitCount; i++)
            Make();
    }

    IEnumerator<Wait> Grow(int count, float rate)
    {
        for (; count > 0; count--)
        {
            Make();
            yield return Wait.Seconds(rate);
        }
    }

    void Make()
    {
        var copy = prefab.CopyAsleep(Node);
        Put(copy, copy.Need<PoolAble>());
    }

    void Put(Node copy, PoolAble own)
    {
        own.IsInPool = true;
        queue.Enqueue(copy);
    }
}
