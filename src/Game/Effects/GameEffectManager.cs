namespace BrickVolley;

/// <summary>
/// Shows effects by key: takes a copy from its pool, places it and gives it back when its time is over.
/// </summary>
public sealed partial class GameEffectManager : VantorSingleton<GameEffectManager>
{
    const int minCopies = 5;

    public static GameEffectManager instance => Instance;

    protected override void OnInit() => Scenes.Keep(Node);

    /// <summary>A sleeping copy; without such an effect, null and a line in the log.</summary>
    static Node? Take(string key, string caller, int minCount = minCopies)
    {
        if (EffectDataBase.GetEffect(key) is { } template)
            return ObjPoolManager.Instance.Get(template, minCount);
        Log.Debug($"{caller}: no effect \"{key}\"");
        return null;
    }

    static void Place(Node copy, Vector2 pos, Vector2 scale)
    {
        copy.LocalAngle = 0;
        copy.LocalScale = scale;
        copy.Position = pos;
    }

    /// <summary>Wakes the copy for so long. Whoever gives it back earlier needs not care about this.</summary>
    void Show(Node copy, float time)
    {
        copy.Active = true;
        ClockOf(copy).Run(Return(copy, time));
    }

    /// <summary>Over the field an effect waits in a pause, on the screens it doesn't.</summary>
    Component ClockOf(Node copy) => copy.GetAbove<Canvas>() is null ? ObjPoolManager.Instance : this;

    static IEnumerator<Wait> Return(Node copy, float time)
    {
        var use = copy.Need<PoolAble>().Use;
        yield return Wait.Seconds(time);
        if (copy.Alive() && copy.Need<PoolAble>().Use == use)
            ObjPoolManager.Instance.Recyle(copy);
    }
}
