namespace BrickVolley.Engine;

/// <summary>Keeps at most one of its toggles on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>A click on the one that is on leaves it on.</summary>
    public bool NeedsOne { get; set; } = true;

    public Toggle? Selected { get; private set; }

    internal void Select(Toggle toggle)
    {
        var before = Selected;
        Selected = toggle;
        if (before.Alive() && before != toggle)
            before.IsOn = false;
    }
}
