namespace BrickVolley;

[Controls(UIKey.UI_Events)]
public sealed partial class EventsControl(string key) : IUIControl(key)
{
    /// <summary>The events that the page lists.</summary>
    public int EventCount;

    /// <summary>The level from which there are events.</summary>
    public int mUnlockLevel;

    public override void Init() => RefreshData();

    public override void Release() { }

    /// <summary>Looks what there is by now.</summary>
    public void RefreshData() => mUnlockLevel = DataHelper.GetEventsMinUnlockLv();
}
