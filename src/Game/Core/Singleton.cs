/*
 * Makes T by reflection on the first use of Instance and keeps it in a static field of its own for
 * each T. T needs a non-public constructor without parameters, or Create throws.
 */
using System.Reflection;

namespace BrickVolley;

/// <summary>The one instance of a plain class, made on first use through its private constructor.</summary>
public abstract class Singleton<T> where T : Singleton<T>
{
    static readonly System.Threading.Lock mlock = new();
    static volatile T? mInstance;

    public static T Instance
    {
        get
        {
            if (mInstance is { } made)
                return made;
            // A thread that waited for the lock finds the instance already made and doesn't make a
            // second.
            lock (mlock)
                return mInstance ??= Create();
        }
    }

    static T Create()
    {
        var constructor = typeof(T).GetConstructor(BindingFlags.Instance | BindingFlags.NonPublic, Type.EmptyTypes)
            ?? throw new MissingMethodException("Non-Public Constructor() not found in " + typeof(T).FullName);
        return (T)constructor.Invoke(BindingFlags.DoNotWrapExceptions, null, null, null);
    }
}
