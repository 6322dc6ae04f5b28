/*
 * Loads brick templates into two dictionaries keyed by the name of the kind, one for battles and
 * one for the editor, and hands them out by name or level-file number. Battles get the kinds
 * without an address together, through a label, and the others one by one; the editor's label
 * covers all kinds. The loaders are coroutines to be run to their end before a getter is called,
 * since getters throw for a template that is missing or still loading.
 */
namespace BrickVolley;

/// <summary>The templates of bricks, for battles and for the level editor, which dresses its own. Once loaded they stay.</summary>
public static partial class BrickDataBase
{
    public const string BattleLabel = "bricks_in_battle";
    public const string EditorLabel = "bricks_in_editor_grid";

    /// <summary>Null while a template is on its way.</summary>
    static readonly Dictionary<string, Node?> mBrickInBattle = [];

    static readonly Dictionary<string, Node?> mBrickInEditorGrid = [];

    /// <summary>Kinds that are loaded one by one, when a level needs them.</summary>
    static readonly Dictionary<string, string> mBrickUrlDic = BrickKind.All
        .Where(static kind => kind.Address != "").ToDictionary(static kind => kind.Type.ToString(), static kind => kind.Address);

    public static bool LoadedInBattle { get; private set; }

    public static bool LoadedInEditor { get; private set; }

    public static bool LoadedBrickList { get; private set; }

    public static Node GetBrickInBattle(string name) => Find(mBrickInBattle, name);

    /// <summary>
    /// The number becomes a name first, so LoadBrickListSyn changes which template it gives.
    /// </summary>
    public static Node GetBrickInBattle(int index) => GetBrickInBattle(GetStringByIndex(index));

    public static Node GetBrickInEditorGrid(string name) => Find(mBrickInEditorGrid, name);

    public static Node GetBrickInEditorGrid(int index) => GetBrickInEditorGrid(GetStringByIndex(index));

    /// <summary>There, or on its way.</summary>
    public static bool HasBrickLoaded(string name) => mBrickInBattle.ContainsKey(name);

    public static bool HasBrickLoaded(int index) => HasBrickLoaded(GetStringByIndex(index));

    /// <summary>The table is part of the program, so there is nothing to wait for.</summary>
    public static IEnumerator<Wait> LoadBrickList()
    {
        LoadedBrickList = true;
        yield break;
    }

    public static IEnumerator<Wait> LoadBricksInBattle()
    {
        if (LoadedInBattle)
            yield break;
        foreach (var wait in LoadLabel(BattleLabel, mBrickInBattle))
            yield return wait;
        // Set only after the last template is in: a run dropped halfway leaves it false, and the
        // next call loads the label again.
        LoadedInBattle = true;
    }

    public static IEnumerator<Wait> LoadBricksInEditor()
    {
        if (LoadedInEditor)
            yield break;
        foreach (var wait in LoadLabel(EditorLabel, mBrickInEditorGrid))
            yield return wait;
        LoadedInEditor = true;
    }

    public static IEnumerator<Wait> LoadDataBaseInBattle()
    {
        foreach (var wait in LoadBrickList())
            yield return wait;
        foreach (var wait in LoadBricksInBattle())
            yield return wait;
    }

    public static IEnumerator<Wait> LoadDataBaseInEditor()
    {
        foreach (var wait in LoadBrickList())
            yield return wait;
        foreach (var wait in LoadBricksInEditor())
            yield return wait;
    }

    /// <summary>A second request for a kind waits for the first one's template.</summary>
    public static IEnumerator<Wait> LoadSingleBrickInBattle(string name, string address)
    {
        if (mBrickInBattle.TryGetValue(name, out var template))
        {
            // The wait ends when the first request stores its template or, having failed, removes
            // the key. After a failure this request ends too, with neither a template nor an
            // exception.
            if (template is null)
                yield return Wait.Until(() => !mBrickInBattle.TryGetValue(name, out var loaded) || loaded is not null);
            yield break;
        }
        // Entered before the first wait, so that a request made meanwhile finds the key and
        // doesn't load the kind again.
        mBrickInBattle[name] = null;
        var load = Assets.Load<Node>(address);
        yield return load;
        if (load.Result is { } made)
        {
            mBrickInBattle[name] = made;
            yield break;
        }
        mBrickInBattle.Remove(name);
        load.Release();
    }

    /// <summary>
    /// Not an iterator itself, so a name without an address throws at the call, not at the first
    /// step.
    /// </summary>
    public static IEnumerator<Wait> LoadSingleBrickInBattleByKey(string name) =>
        LoadSingleBrickInBattle(name, mBrickUrlDic.GetValueOrDefault(name)
            ?? throw new KeyNotFoundException("single load birck not found," + name));

    /// <summary>Kinds without an address came with the label.</summary>
    public static IEnumerator<Wait> LoadSingleBrickInBattleByIndex(int index)
    {
        var name = GetStringByIndex(index);
        if (mBrickUrlDic.TryGetValue(name, out var address))
            foreach (var wait in LoadSingleBrickInBattle(name, address))
                yield return wait;
    }

    static IEnumerator<Wait> LoadLabel(string label, Dictionary<string, Node?> into)
    {
        // ToList calls Assets.Load for all addresses before the first wait; without it each load
        // would begin only when the loop reached it.
        var loads = Assets.AddressesOf(label).Select(static address => Assets.Load<Node>(address)).ToList();
        foreach (var load in loads)
        {
            if (!load.IsDone)
                yield return load;
            if (load.Result?.Get<CellUnit>() is not { } unit)
                continue;
            var name = unit.UnitPrefabKey.ToString();
            // A null left by a single load under way is filled in here. If another template
            // already has the name, the first one stays and the second is only logged.
            if (into.TryGetValue(name, out var present) && present is not null && present != load.Result)
                Log.Error($"出錯了：{name}   gameobj:{load.Result.Name}");
            else
                into[name] = load.Result;
        }
    }

    /// <summary>
    /// A null entry counts as missing, so this can throw for a name of which HasBrickLoaded says
    /// true.
    /// </summary>
    static Node Find(Dictionary<string, Node?> templates, string name) =>
        templates.GetValueOrDefault(name) ?? throw NotFound(name);
}
