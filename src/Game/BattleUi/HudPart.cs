namespace BrickVolley;

/// <summary>A part of the screen around the field that hears of the battle by itself, while it is awake.</summary>
public abstract class HudPart : Component
{
    protected static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    protected abstract (OZKEvent.EventType, EventHandler)[] Handlers { get; }

    protected override void OnEnable() => EventManager.Instance.RegistEvents(Handlers);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvents(Handlers);
    }
}
