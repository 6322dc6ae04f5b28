namespace BrickVolley.Engine;

public enum LoadStatus { Running, Succeeded, Failed }

/// <summary>An asset on its way, or there.</summary>
[NotCopied]
public abstract class Handle : Waitable
{
    private protected Handle(string address) => Address = address;

    public string Address { get; }

    public LoadStatus Status { get; private protected set; }

    public bool IsReleased { get; private set; }

    public override bool IsDone => Status != LoadStatus.Running || IsReleased;

    internal abstract Type Type { get; }

    internal abstract void Finish(object? asset, Exception? error);

    /// <summary>No longer wanted. An asset that something still shows is never taken away.</summary>
    public void Release() => IsReleased = true;
}

public sealed class Handle<T> : Handle where T : class
{
    readonly List<Action<Handle<T>>> listeners = [];

    internal Handle(string address) : base(address) { }

    /// <summary>The asset; null unless the load succeeded.</summary>
    public T? Result { get; private set; }

    internal override Type Type => typeof(T);

    /// <summary>Calls back when the load ended, well or not; at once if it has.</summary>
    public Handle<T> Then(Action<Handle<T>> listener)
    {
        if (Status == LoadStatus.Running)
            listeners.Add(listener);
        else
            Guard.Call(listener, this, $"A listener to \"{Address}\"");
        return this;
    }

    internal override void Finish(object? asset, Exception? error)
    {
        Result = (T?)asset;
        Status = asset is null ? LoadStatus.Failed : LoadStatus.Succeeded;
        if (asset is null)
            Log.Error(error?.Message ?? $"No {typeof(T).Name} at \"{Address}\"");
        foreach (var listener in listeners)
            Guard.Call(listener, this, $"A listener to \"{Address}\"");
        listeners.Clear();
    }
}
