using System.Collections.Concurrent;
using System.Reflection;

namespace BrickVolley.Engine;

/// <summary>
/// A behaviour or look that a node carries. Override the moments you need; an exception in one is logged
/// and the frame goes on.
/// </summary>
public abstract partial class Component : EngineObject
{
    [Flags]
    internal enum Moments
    {
        None = 0, FixedStep = 1, Frame = 2, LateFrame = 4, Start = 8, Resize = 16, Contact = 32, Trigger = 64, Copied = 128,
    }

    static readonly ConcurrentDictionary<Type, Moments> overridden = new();

    internal Node? Host;
    internal bool IsCreated;
    internal bool IsStarted;
    internal bool IsRunning;
    internal int FixedSlot = -1, FrameSlot = -1, LateSlot = -1;
    internal readonly Moments Uses;
    bool enabled = true;

    protected Component() => Uses = overridden.GetOrAdd(GetType(), FindMoments);

    public Node Node => Host ?? throw new InvalidOperationException($"{GetType().Name} is on no node yet");

    public RectNode RectNode => Node as RectNode
        ?? throw new InvalidOperationException($"{GetType().Name} needs a RectNode, but \"{Node.Path}\" is none");

    /// <summary>The component's own switch. Step routines go on while it is off.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            if (Host is { IsActive: true })
                Life.Refresh(this);
        }
    }

    /// <summary>Enabled, on an active node of the running world.</summary>
    public bool IsActive => enabled && Host is { IsActive: true };

    /// <summary>Once, inside the call that makes or copies an active node; otherwise when it is first activated.</summary>
    protected virtual void OnCreate() { }

    /// <summary>At each activation, so also each time it comes out of a pool.</summary>
    protected virtual void OnEnable() { }

    /// <summary>Once, before its first fixed step or frame.</summary>
    protected virtual void OnStart() { }

    protected virtual void OnFixedStep() { }

    protected virtual void OnFrame() { }

    protected virtual void OnLateFrame() { }

    protected virtual void OnDisable() { }

    /// <summary>Last of all; only for components that were created.</summary>
    protected virtual void OnDestroy() { }

    /// <summary>The node's rectangle got another size.</summary>
    protected virtual void OnResize() { }

    /// <summary>Two solid colliders began to touch; told to the collider's node and its body's node.</summary>
    protected virtual void OnContact(in Contact contact) { }

    protected virtual void OnTriggerEnter(in Contact contact) { }

    protected virtual void OnTriggerExit(in Contact contact) { }

    /// <summary>On a fresh copy, before any other moment: drop what must not be shared with the original.</summary>
    protected virtual void OnCopied() { }

    public T? Get<T>() where T : class => Node.Get<T>();

    public static implicit operator Node(Component component) => component.Node;

    public override string ToString() => $"{GetType().Name} on \"{Host?.Path}\"";

    static Moments FindMoments(Type type)
    {
        var found = Moments.None;
        foreach (var (name, moment) in new[]
        {
            (nameof(OnFixedStep), Moments.FixedStep), (nameof(OnFrame), Moments.Frame),
            (nameof(OnLateFrame), Moments.LateFrame), (nameof(OnStart), Moments.Start),
            (nameof(OnResize), Moments.Resize), (nameof(OnContact), Moments.Contact),
            (nameof(OnTriggerEnter), Moments.Trigger), (nameof(OnTriggerExit), Moments.Trigger),
            (nameof(OnCopied), Moments.Copied),
        })
        {
            // A subclass may declare a message handler of the same name with other parameters.
            foreach (var method in type.GetMember(name, MemberTypes.Method, BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public))
                if (((MethodInfo)method).GetBaseDefinition().DeclaringType == typeof(Component) && method.DeclaringType != typeof(Component))
                    found |= moment;
        }
        return found;
    }
}
