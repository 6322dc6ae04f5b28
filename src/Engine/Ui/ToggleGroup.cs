namespace BrickVolley.Engine;

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    Toggle? latest;

    /// <summary>A click on the one that is on leaves it on.</summary>
    public bool NeedsOne { get; set; } = true;

    /// <summary>The one that is on, if any.</summary>
    public Toggle? Selected => latest is { IsOn: true, IsDestroyed: false } ? latest : null;

    internal void Select(Toggle toggle)
    {
        var before = Selected;
        latest = toggle;
        if (before != toggle && before is not null)
            before.IsOn = false;
    }
}
