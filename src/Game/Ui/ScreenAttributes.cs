namespace BrickVolley;

/// <summary>On a panel class: its row in the table of screens. The panel's template has the same address.</summary>
public abstract class ScreenAttribute(string key, string path) : Attribute
{
    public string Key { get; } = key;

    public string Path { get; } = path;

    internal abstract UIData Row { get; }
}

/// <summary>A page: it takes the place of the page before it.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class PageAttribute(string key, string path) : ScreenAttribute(key, path)
{
    /// <summary>Carries the bar with the player's goods and the tabs.</summary>
    public bool ShowPublicUI { get; init; }

    internal override UIData Row => new(Key, Path, UIType.Normal, ShowPublicUI, false);
}

/// <summary>A box: it lies over the page, on a mask that stops the pointer.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class BoxAttribute(string key, string path) : ScreenAttribute(key, path)
{
    /// <summary>Off for boxes that cover the screen or bring a mask of their own.</summary>
    public bool ShowMask { get; init; } = true;

    internal override UIData Row => new(Key, Path, UIType.Popup, false, ShowMask);
}

/// <summary>On a controller class: the screen it belongs to.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ControlsAttribute(string key) : Attribute
{
    public string Key { get; } = key;
}
