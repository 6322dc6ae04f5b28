/*
 * Instance gives the living component, else one found in the world, else a new one on its own node
 * in the current scene. Both Instance and OnCreate lead to Init, whose flag lets OnInit run only
 * once per component.
 */
namespace BrickVolley;

/// <summary>A component of which the game knows one; found in the world or made on first use.</summary>
public abstract class VantorSingleton<T> : Component where T : VantorSingleton<T>, new()
{
    static T? _instance;

    bool _IsSingletonInit;

    public static T Instance
    {
        get
        {
            if (_instance.Alive())
                return _instance;
            if (World.Find<T>() is { } found)
            {
                _instance = found;
                found.Init();
                return found;
            }
            var made = new T();
            World.Scene.Add(new Node($"[{typeof(T).Name}]", made));
            return _instance = made;
        }
    }

    public static T? InstanceNotAutoCreate => _instance.Alive() ? _instance : null;

    public void Init()
    {
        if (_IsSingletonInit)
            return;
        _IsSingletonInit = true;
        OnInit();
    }

    protected abstract void OnInit();

    protected override void OnCreate()
    {
        // A further component isn't initialised here and doesn't replace the living one, but it
        // isn't destroyed either.
        if (_instance.Alive())
            return;
        _instance = (T)this;
        Init();
    }
}
