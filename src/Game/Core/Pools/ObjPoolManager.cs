namespace BrickVolley;

/// <summary>
/// Keeps copies of templates for their next use, by the key on their <see cref="PoolAble"/>. A pool that nobody
/// used for a minute gives up a copy a second.
/// </summary>
public sealed class ObjPoolManager : Component
{
    const string logo = "Logo_fx";
    const string theme = "themePool";
    const float idleTime = 60;

    static ObjPoolManager? _instance;

    readonly Dictionary<string, ObjectPool> poolDic = [];
    readonly Dictionary<string, float> poolTimstampDic = [];
    readonly List<string> poolKeys = [];

    public static ObjPoolManager Instance
    {
        get
        {
            if (!_instance.Alive())
                World.Root.Add(new Node("ObjPoolManager", new ObjPoolManager()));
            return _instance!;
        }
    }

    /// <summary>While the battle is paused, what flies or bursts over the field waits too: that lies below its pools.</summary>
    public static bool StandsStill
    {
        set
        {
            if (_instance.Alive())
                _instance.Node.StandsStill = value;
        }
    }

    /// <summary>What still flies or bursts over the field has no place in the next battle, nor on the next screen.</summary>
    public static void ClearAir()
    {
        if (!_instance.Alive())
            return;
        // A copy lies below its pool, or loose in the scene if the pool was empty.
        foreach (var place in _instance.Node.Children.Append(World.Scene).ToArray())
            foreach (var copy in place.Children.Where(static copy => copy.IsActive && copy.Get<PoolAble>() is not null).ToArray())
                copy.DestroyNow();
    }

    public void AllocateAPool(Node obj, int initCount, int MaxCount = 999)
    {
        var key = KeyOf(obj);
        if (poolDic.ContainsKey(key))
        {
            Log.Warning("pool has been allocated,key:" + key);
            return;
        }
        var pool = new ObjectPool { InitCount = initCount, Maxcount = MaxCount, prefab = obj.CopyAsleep(Node) };
        pool.prefab.Name = key;
        pool.prefab.Need<PoolAble>().IsInPool = false;
        Node.Add(new Node(key + "_pool", pool));
        poolDic[key] = pool;
    }

    /// <summary>A copy of the template: awake as the template is the first time, asleep when it comes from the pool.</summary>
    public Node Get(Node go, int minCount = 5)
    {
        var key = KeyOf(go);
        if (poolDic.ContainsKey(key))
        {
            var pooled = Get(key);
            if (pooled.Get<PoolAble>() is { GetCallBackTag: true })
                pooled.Send("GetInPool");
            return pooled;
        }
        poolTimstampDic[key] = Clock.Now;
        var copy = go.Copy();
        AllocateAPool(copy, minCount);
        return copy;
    }

    public Node Get(string objType)
    {
        if (!poolDic.TryGetValue(objType, out var pool))
            throw new InvalidOperationException("Object pool not found type," + objType);
        poolTimstampDic[objType] = Clock.Now;
        return pool.Get();
    }

    public void Recyle(Node? obj, bool withCreatePool = false, int maxCount = 200)
    {
        if (!obj.Alive() || obj.Need<PoolAble>() is { IsInPool: true })
            return;
        var own = obj.Need<PoolAble>();
        if (own.RecyleInPoolTag)
            obj.Send("RecyleInPool");
        if (!poolDic.ContainsKey(own.ObjTypeInPool))
        {
            if (!withCreatePool)
            {
                Log.Error("can not recyle this obj,cause there is no pool.");
                obj.DestroyNow();
                return;
            }
            AllocateAPool(obj, 0, maxCount);
        }
        poolDic[own.ObjTypeInPool].Recyle(obj);
    }

    /// <summary>Grows a pool little by little, so that no frame pays for all of it.</summary>
    public void QuietIncreae(Node go, int count, float rate)
    {
        var key = KeyOf(go);
        if (!poolDic.TryGetValue(key, out var pool))
            throw new InvalidOperationException("Object pool not found type," + key);
        pool.QuietIncrease(count, rate);
    }

    public void DeleteAPool(Node obj) => DeleteAPool(KeyOf(obj));

    public void DeleteAPool(string key)
    {
        if (!poolDic.Remove(key, out var pool))
            return;
        poolTimstampDic.Remove(key);
        pool.prefab.Destroy();
        pool.Node.Destroy();
    }

    public bool ContainPool(string objType) => poolDic.ContainsKey(objType);

    public void OnLowMemory() => ClearWhenMemoryLow();

    public void ClearWhenMemoryLow()
    {
        Log.Debug("Clear When Memory Low");
        foreach (var key in poolDic.Keys.Where(key => key != logo && (key.Contains("_fx") || key.Contains("brick"))).ToArray())
            DeleteAPool(key);
    }

    protected override void OnCreate() => _instance = OnlyOne.Of(_instance, this);

    protected override void OnLateFrame()
    {
        poolKeys.Clear();
        foreach (var (key, stamp) in poolTimstampDic)
            if (Clock.Now > stamp + idleTime && key is not (logo or theme) && !UIManager.Ins.IsUIkey(key))
                poolKeys.Add(key);
        foreach (var key in poolKeys)
        {
            if (poolDic.TryGetValue(key, out var pool))
            {
                pool.DequeueAndDestroy();
                poolTimstampDic[key]++;
            }
            else
            {
                Log.Warning("Obj Pool Manager delete not ok :" + key);
                poolTimstampDic.Remove(key);
            }
        }
    }

    static string KeyOf(Node obj) => obj.Need<PoolAble>().ObjTypeInPool;
}
