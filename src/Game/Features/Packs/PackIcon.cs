namespace BrickVolley;

/// <summary>A pack on sale. Which ones show depends on the others, so each hears of all.</summary>
public abstract class PackIcon : RightIcon
{
    protected override (OZKEvent.EventType, EventHandler)[] Handlers =>
    [
        (OZKEvent.EventType.UI_RefreshNovice, OnPacksChanged),
        (OZKEvent.EventType.UI_RefreshWeek, OnPacksChanged),
        (OZKEvent.EventType.UI_RefreshHaloWeenPack, OnPacksChanged),
    ];

    void OnPacksChanged(EventArgsBase? args) => Refresh();
}
