namespace BrickVolley;

/// <summary>All effect templates by key. What was found once stays.</summary>
public static class EffectDataBase
{
    public const string Label = "effect";

    static Dictionary<string, Node>? mEffectDic;

    /// <summary>Brings in everything labelled as an effect, a few each frame.</summary>
    public static IEnumerator<Wait> LoadEffect()
    {
        if (mEffectDic is not null)
            yield break;
        mEffectDic = [];
        var loads = Assets.AddressesOf(Label).Select(address => Assets.Load<Node>(address).Then(Register)).ToArray();
        yield return Wait.Until(() => Array.TrueForAll(loads, static load => load.IsDone));
    }

    /// <summary>Brings in an effect that only some levels need.</summary>
    public static IEnumerator<Wait> LoadSingleEffect(string url)
    {
        mEffectDic ??= [];
        yield return Assets.Load<Node>(url).Then(Register);
    }

    public static Node? GetEffect(string key) => mEffectDic?.GetValueOrDefault(key);

    public static bool HasEffectLoaded(string key) => GetEffect(key) is not null;

    static void Register(Handle<Node> load)
    {
        if (load.Result is not { } template || template.Get<EffectUnit>() is not { Key: not "" and var key })
            return;
        if (mEffectDic!.TryGetValue(key, out var known))
        {
            Log.Error($"key wrong:{template.Name}--->{key} name:{known.Name}");
            load.Release();
            return;
        }
        (template.Get<PoolAble>() ?? template.Add<PoolAble>()).ObjTypeInPool = key;
        // Copies wake when they are in place, not where they are made.
        template.Active = false;
        mEffectDic[key] = template;
    }
}
