/*
 * Holds the rows that tell UIManager how the screen of each key behaves. UIManager.Init runs
 * LoadUIDataList to its end before it makes the controllers, and GetUIData then answers from the
 * dictionary. Build gathers the rows by reflection from the ScreenAttribute on the panel types.
 */
using System.Reflection;

namespace BrickVolley;

/// <summary>The table of screens.</summary>
public sealed class UIDataBase
{
    const string address = "Assets/Scriptable/UIDataList.asset";

    Dictionary<string, UIData>? mdic_uidata;

    public IEnumerator<Wait> LoadUIDataList()
    {
        if (mdic_uidata is not null)
            yield break;
        // Set before the wait, so that a second call during loading stops at the check above and
        // no key is added twice, which would throw.
        mdic_uidata = [];
        var load = Assets.Load<UIDataAsset>(address);
        yield return load;
        foreach (var row in load.Result?.UIDatas ?? [])
            mdic_uidata.Add(row.key, row);
    }

    public UIData? GetUIData(string key)
    {
        if (mdic_uidata is null)
            Log.Error("UI data is not inited");
        else if (mdic_uidata.TryGetValue(key, out var row))
            return row;
        else
            Log.Error("you want get a not exist UIkey: " + key);
        return null;
    }

    /// <summary>
    /// A row with the same key is replaced here, whereas the load throws on a duplicate.
    /// </summary>
    internal void Add(UIData row) => (mdic_uidata ??= [])[row.key] = row;

    internal void Remove(string key) => mdic_uidata?.Remove(key);

    /// <summary>The rows stand at the panels they describe.</summary>
    [Template(address)]
    static UIDataAsset Build() => new(
    [
        .. from type in typeof(UIBase).Assembly.GetTypes()
           let screen = type.GetCustomAttribute<ScreenAttribute>()
           where screen is not null
           select screen.Row,
    ]);
}
