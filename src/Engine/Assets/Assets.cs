using System.Reflection;

namespace BrickVolley.Engine;

/// <summary>
/// Everything the game loads, by address: templates and data made in code, and files below the asset folder.
/// An asset is made once and stays; releasing a handle only says that its holder is done with it.
/// </summary>
public static class Assets
{
    /// <summary>How long files may hold up one frame. Without a window nobody waits, and each run goes alike.</summary>
    internal static TimeSpan FrameShare { get; set; } = TimeSpan.FromMilliseconds(4);

    /// <summary>Every picture also has a template: a node that shows it.</summary>
    const string TemplateEnding = ".prefab";

    static readonly Dictionary<string, Maker> makers = [];
    static readonly Dictionary<string, List<string>> labels = [];
    static readonly Dictionary<(Type, string), object> cache = [];
    static readonly Dictionary<Type, Func<string, object?>> readers = [];
    static readonly Queue<Handle> waiting = new();
    static readonly HashSet<Assembly> known = [];

    sealed record Maker(Type Type, Func<object> Make);

    static Assets()
    {
        AddReader(static path => File.Exists(path) ? File.ReadAllText(path) : null);
        AddReader(static path => File.Exists(path) ? File.ReadAllBytes(path) : null);
        AddReader(Font.Read);
        AddReader(SvgSprite.Read);
        AddReader(static path => File.Exists(path) ? SkeletonData.Read(File.ReadAllText(path)) : null);
        AddReader(Sound.Read);
    }

    /// <summary>Finds every method with a <see cref="TemplateAttribute"/> and every list of such in an assembly.</summary>
    public static void AddTemplates(Assembly assembly)
    {
        if (!known.Add(assembly))
            return;
        const BindingFlags own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(own))
            {
                if (method.GetCustomAttribute<TemplateAttribute>() is { } template)
                    Add(template.Address, method.ReturnType, () => Call(method), template.Labels);
                else if (method.IsDefined(typeof(TemplateListAttribute)))
                    foreach (var row in (IEnumerable<Template>)Call(method))
                        Add(row.Address, row.Type, row.Build, row.Labels);
            }
    }

    public static void Add(string address, Type type, Func<object> make, params IReadOnlyList<string> under)
    {
        if (!makers.TryAdd(address, new Maker(type, make)))
            throw new InvalidOperationException($"Two templates have the address \"{address}\"");
        foreach (var label in under)
        {
            if (!labels.TryGetValue(label, out var list))
                labels[label] = list = [];
            list.Add(address);
        }
    }

    /// <summary>How files become assets of one type: gets the file's full path, gives null when it isn't there.</summary>
    public static void AddReader<T>(Func<string, T?> read) where T : class => readers[typeof(T)] = read;

    public static IReadOnlyList<string> AddressesOf(string label) => labels.GetValueOrDefault(label) ?? [];

    public static IEnumerable<string> Addresses => makers.Keys;

    /// <summary>At once; an error that names the address when it leads nowhere or can't be read.</summary>
    public static T Get<T>(string address) where T : class =>
        Find<T>(address) ?? throw new AssetException($"No {typeof(T).Name} at \"{address}\"");

    /// <summary>At once; null when nothing is there.</summary>
    public static T? Find<T>(string address) where T : class => (T?)Find(typeof(T), address);

    /// <summary>Builds a template that will be shown later. The code that copies it is built on another thread.</summary>
    public static void Prepare(string address)
    {
        if (!cache.ContainsKey((typeof(Node), address)) && Find<Node>(address) is { } template)
            Copier.Prepare(template);
    }

    /// <summary>
    /// What was loaded before is there inside the call; anything else comes on a later frame.
    /// </summary>
    public static Handle<T> Load<T>(string address) where T : class
    {
        var handle = new Handle<T>(address);
        if (cache.TryGetValue((typeof(T), address), out var asset))
            handle.Finish(asset, null);
        else
            waiting.Enqueue(handle);
        return handle;
    }

    /// <summary>The address that a file path answers to, and the other way round.</summary>
    public static string PathOf(string address) => Path.Combine(App.AssetFolder,
        address.StartsWith("Assets/", StringComparison.Ordinal) ? address[7..] : "Resources/" + address);

    static bool IsPictureTemplate(string address) => address.EndsWith(TemplateEnding, StringComparison.Ordinal)
        && Path.GetExtension(address[..^TemplateEnding.Length]) is ".png" or ".jpg";

    internal static object? Find(Type type, string address)
    {
        if (cache.TryGetValue((type, address), out var asset))
            return asset;
        try
        {
            if (makers.TryGetValue(address, out var maker) && type.IsAssignableFrom(maker.Type))
                asset = maker.Make();
            else if (type == typeof(Node) && IsPictureTemplate(address))
                asset = Find<Sprite>(address[..^TemplateEnding.Length]) is { } sprite ? new Node(sprite.Name, new SpriteView(sprite)) : null;
            else if (readers.TryGetValue(type, out var read))
                asset = read(PathOf(address));
        }
        catch (Exception exception)
        {
            throw new AssetException($"{type.Name} at \"{address}\" can't be made: {exception.Message}", exception);
        }
        if (asset is not null)
            cache[(type, address)] = asset;
        return asset;
    }

    internal static void GoOn()
    {
        if (waiting.Count == 0)
            return;
        var since = TimeProvider.System.GetTimestamp();
        for (var count = waiting.Count; count > 0; count--)
        {
            var handle = waiting.Dequeue();
            if (handle.IsReleased)
                continue;
            object? asset = null;
            Exception? error = null;
            try
            {
                asset = Find(handle.Type, handle.Address);
            }
            catch (Exception exception)
            {
                error = exception;
            }
            handle.Finish(asset, error);
            if (TimeProvider.System.GetElapsedTime(since) > FrameShare)
                break;
        }
    }

    /// <summary>Forgets the files, which may lie elsewhere next time; templates stay.</summary>
    internal static void Reset()
    {
        waiting.Clear();
        foreach (var key in cache.Keys.Where(key => !makers.ContainsKey(key.Item2)).ToArray())
            cache.Remove(key);
    }

    static object Call(MethodInfo method)
    {
        try
        {
            return method.Invoke(null, null) ?? throw new AssetException($"{method.DeclaringType?.Name}.{method.Name} gives nothing");
        }
        catch (TargetInvocationException exception) when (exception.InnerException is { } inner)
        {
            throw new AssetException($"{method.DeclaringType?.Name}.{method.Name}: {inner.Message}", inner);
        }
    }
}

public sealed class AssetException(string message, Exception? inner = null) : Exception(message, inner);
