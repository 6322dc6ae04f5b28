using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Shows a value as a bar, from left to right; a player moves it only where that is allowed.</summary>
public class Slider : Component, IDragTarget, IPressTarget
{
    float value;

    /// <summary>The bar: its right anchor follows the value.</summary>
    public RectNode? Fill { get; set; }

    /// <summary>Stands at the bar's end.</summary>
    public RectNode? Handle { get; set; }

    public float Least { get; set; }

    public float Most { get; set; } = 1;

    /// <summary>Stops at whole numbers only.</summary>
    public bool IsWhole { get; set; }

    /// <summary>Most sliders only show how far something is.</summary>
    public bool IsInteractable { get; set; }

    public Action<float>? Changed { get; set; }

    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            SetQuietly(value);
            if (before != this.value)
                Guard.Call(Changed, this.value, this, nameof(Changed));
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Share
    {
        get => Most > Least ? (value - Least) / (Most - Least) : 0;
        set => Value = Least + (Most - Least) * value;
    }

    /// <summary>Without telling.</summary>
    public void SetQuietly(float to)
    {
        to = Math.Clamp(float.IsNaN(to) ? Least : to, Least, Math.Max(Least, Most));
        value = IsWhole ? MathF.Round(to) : to;
        Show();
    }

    public virtual void OnPress(Pointer pointer) => Follow(pointer);

    public bool TakesDrag(Pointer pointer) => IsInteractable;

    public virtual void OnDrag(Pointer pointer) => Follow(pointer);

    protected override void OnEnable() => Show();

    /// <summary>Puts bar and handle where the value wants them.</summary>
    protected virtual void Show()
    {
        Fill?.Anchor(Fill.AnchorMin, new Vector2(Share, Fill.AnchorMax.Y));
        Handle?.Anchor(new Vector2(Share, Handle.AnchorMin.Y), new Vector2(Share, Handle.AnchorMax.Y));
    }

    void Follow(Pointer pointer)
    {
        if (!IsInteractable)
            return;
        var track = Handle?.Parent as RectNode ?? Fill?.Parent as RectNode ?? RectNode;
        Share = (pointer.In(track).X - track.Area.Min.X) / Math.Max(track.Width, 1);
    }
}
