/*
 * Keys each object by the type argument of the call, so registering again under that type replaces
 * it; an unregistered type gives null.
 */
namespace BrickVolley;

/// <summary>Holds one object per type.</summary>
public sealed class IOCContainer
{
    readonly Dictionary<Type, object> mInstance = [];

    public void Register<T>(T instance) where T : class => mInstance[typeof(T)] = instance;

    public T? Get<T>() where T : class => mInstance.GetValueOrDefault(typeof(T)) as T;
}
