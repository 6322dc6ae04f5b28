/*
 * Starts loads through Assets, hands results to callbacks and logs what fails. The template and
 * sprite loads whose callback takes the finished object go through Load; PushHandle then files the
 * handle under a screen's key before the callback runs, and DeleteHandle later releases that whole
 * group. Loads whose callback takes a handle, and the font and material loads, file nothing here.
 */
namespace BrickVolley;

/// <summary>
/// Loads what screens need and remembers for whom: everything that arrives while a screen is the latest one is let
/// go together with it.
/// </summary>
public sealed class ResourceLoadManager
{
    readonly Dictionary<string, List<Handle>> dic_handles = [];

    public static ResourceLoadManager Ins { get; } = new();

    /// <summary>
    /// The owner is looked up when the asset arrives, not when it is asked for: a load begun on
    /// page A that ends on page B is filed under B. Pass a dickey to fix the owner beforehand.
    /// </summary>
    public void LoadAssetAsync(string key, Action<Node>? callback) =>
        Load<Node>(key, handle =>
        {
            PushHandle(UIManager.Ins.GetNowUI(), handle);
            callback?.Invoke(handle.Result!);
        });

    public void LoadAssetAsync(string key, string dickey, Action<Node>? callback) =>
        Load<Node>(key, handle =>
        {
            PushHandle(dickey, handle);
            callback?.Invoke(handle.Result!);
        });

    /// <summary>The caller keeps the handle.</summary>
    public void LoadAssetAsync(string key, Action<Handle<Node>> callback) => Load(key, callback);

    /// <summary>
    /// The picture is taken from a template beside it, so "a.png" loads "a.png.prefab" and Pass
    /// reads the sprite from its SpriteView. The template's handle is filed even if it holds no
    /// sprite.
    /// </summary>
    public void LoadSpriteAsync(string key, Action<Sprite> callback) =>
        LoadAssetAsync(key + ".prefab", template => Pass(key, template, callback));

    public void LoadSpriteAsync(string key, string dickey, Action<Sprite> callback) =>
        LoadAssetAsync(key + ".prefab", dickey, template => Pass(key, template, callback));

    public void LoadSpriteAsync(string key, Action<Handle<Node>> callback) => LoadAssetAsync(key + ".prefab", callback);

    /// <summary>A picture from the built-in folder, at once; null when it isn't there.</summary>
    public Sprite? LoadSpriteSync(string key) => Assets.Find<Sprite>(key);

    /// <summary>A picture from the web.</summary>
    public void LoadUrlSpriteAsync(string path, Action<Sprite> callback) =>
        TaskletController.DoTasklet(Download(path, callback));

    /// <summary>The text is null when there is none.</summary>
    public void LoadTextAssetAsync(string key, Action<string?> callback) =>
        Assets.Load<string>(key).Then(handle =>
        {
            // This doesn't use Load, because the callback must also run on failure. It runs before
            // the release, while the handle still holds the text.
            callback(handle.Result);
            if (handle.Result is null)
                Failed(key);
            handle.Release();
        });

    /// <summary>Done also when it failed.</summary>
    public Waitable LoadFontAsync(string key, string location, Action<Font, string> callback) =>
        Load<Font>(key, handle => callback(handle.Result!, location));

    public Waitable LoadMaterialAsync(string key, string locatin, Action<TextStyle, string> callback) =>
        Load<TextStyle>(key, handle => callback(handle.Result!, locatin));

    public void PushHandle(string? key, Handle handle)
    {
        // Without a key the handle joins no group, so DeleteHandle won't release it.
        if (string.IsNullOrEmpty(key))
            return;
        if (!dic_handles.TryGetValue(key, out var group))
            dic_handles[key] = group = [];
        // What a screen loads again and again it needs only once.
        if (!group.Exists(known => known.Address == handle.Address && known.GetType() == handle.GetType()))
            group.Add(handle);
    }

    /// <summary>
    /// The group leaves the dictionary before its handles are released, so a second call with the
    /// same key does nothing and a later arrival starts a new group.
    /// </summary>
    public void DeleteHandle(string key)
    {
        if (!dic_handles.Remove(key, out var group))
            return;
        foreach (var handle in group)
            handle.Release();
    }

    /// <summary>
    /// Runs as a tasklet and resumes when the request is done; bytes that don't decode to a sprite
    /// count as a failure too. The request is disposed when the iterator ends.
    /// </summary>
    static IEnumerator<Wait> Download(string path, Action<Sprite> callback)
    {
        using var request = WebRequest.Get(path);
        yield return request;
        if (!request.HasNetworkError && !request.HasHttpError && Sprite.Decode(path, request.Bytes) is { } sprite)
            callback(sprite);
        else
            Failed(path);
    }

    static void Pass(string key, Node template, Action<Sprite> callback)
    {
        if (template.Get<SpriteView>()?.Sprite is { } sprite)
            callback(sprite);
        else
            Failed(key);
    }

    /// <summary>
    /// The callback runs only on success, which is why callers here may use Result without a null
    /// check. On failure there is just the log entry.
    /// </summary>
    static Handle<T> Load<T>(string key, Action<Handle<T>> callback) where T : class =>
        Assets.Load<T>(key).Then(handle =>
        {
            if (handle.Status == LoadStatus.Succeeded)
                callback(handle);
            else
                Failed(key);
        });

    static void Failed(string key) => Log.Error(GameHelper.SbAppendFormat("ResourceLoadManager Load key:{0} is failed!", key));
}
