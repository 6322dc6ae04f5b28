namespace BrickVolley;

public delegate void EventHandler(EventArgsBase? args);

/// <summary>What an event carries; see <see cref="TEventArgs{T}"/>.</summary>
public abstract class EventArgsBase;

public sealed class TEventArgs<T>(T data) : EventArgsBase
{
    public T Data { get; set; } = data;
}

/// <summary>
/// Tells every listener of an event, in the raiser's call and in the order in which they registered.
/// A handler's exception reaches the raiser, and the handlers after it miss that event.
/// </summary>
public sealed class EventManager
{
    readonly Dictionary<OZKEvent.EventType, EventHandler?> m_EventHandlers = [];

    public static EventManager Instance { get; } = new();

    public void RegistEvent(OZKEvent.EventType eventType, EventHandler handler) =>
        m_EventHandlers[eventType] = m_EventHandlers.GetValueOrDefault(eventType) + handler;

    public void RemoveEvent(OZKEvent.EventType eventType, EventHandler handler)
    {
        if (m_EventHandlers.TryGetValue(eventType, out var chain))
            m_EventHandlers[eventType] = chain - handler;
    }

    /// <summary>For what a screen hears while it shows.</summary>
    public void RegistEvents(IEnumerable<(OZKEvent.EventType, EventHandler)> handlers)
    {
        foreach (var (type, handler) in handlers)
            RegistEvent(type, handler);
    }

    public void RemoveEvents(IEnumerable<(OZKEvent.EventType, EventHandler)> handlers)
    {
        foreach (var (type, handler) in handlers)
            RemoveEvent(type, handler);
    }

    public void DispatchEvent(OZKEvent.EventType eventType, EventArgsBase? values = null) =>
        m_EventHandlers.GetValueOrDefault(eventType)?.Invoke(values);
}
