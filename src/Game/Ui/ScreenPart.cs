namespace BrickVolley;

/// <summary>
/// What one feature adds to a screen that many features share. A screen has its own kind of part and shows each class
/// derived from it: to add one, write it.
/// </summary>
public abstract class ScreenPart : Component
{
    /// <summary>Lower ones come first. Leave room for others in between.</summary>
    public abstract int Order { get; }

    protected static PlayerInfoManager Manager => PlayerInfoManager.instance;

    protected static PlayerInfo7 Player => Manager.CurPlayerInfo;

    protected static PlayerSettingInfo Settings => Manager.CurSettingInfo;

    protected static EventsControl Events => Control<EventsControl>(UIKey.UI_Events);

    protected static T Control<T>(string key) where T : IUIControl => UIManager.Ins.Control<T>(key);

    /// <summary>One of each class, for a template.</summary>
    internal static T[] All<T>() where T : ScreenPart =>
    [
        .. typeof(T).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(T)) && !type.IsAbstract)
            .Select(static type => (T)Activator.CreateInstance(type)!)
            .OrderBy(static part => part.Order).ThenBy(static part => part.GetType().Name),
    ];
}
