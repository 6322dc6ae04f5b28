namespace BrickVolley.Engine;

/// <summary>Fades everything below its node together, and can close it to the pointer.</summary>
public sealed class Fader : Component
{
    public float Alpha { get; set; } = 1;

    /// <summary>Buttons below answer.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Graphics below stop the pointer.</summary>
    public bool TakesPointer { get; set; } = true;
}
