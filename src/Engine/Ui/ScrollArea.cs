using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>
/// Lets the player push a content larger than the rectangle it hangs in. It glides on after a flick, gives way
/// beyond its edges and comes back. Switched off, it only stops the player.
/// </summary>
public partial class ScrollArea : Component, IDragTarget, IWheelTarget
{
    RectNode? content;
    Vector2 grabbedAt, contentAtGrab;
    bool isDragged;

    /// <summary>What moves; its parent is the part that one sees.</summary>
    public RectNode? Content
    {
        get => content;
        set
        {
            content = value;
            StopMovement();
        }
    }

    public bool Horizontal { get; set; }

    public bool Vertical { get; set; } = true;

    /// <summary>Glides on after a flick.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Gives way beyond the edges; otherwise it stops dead there.</summary>
    public bool IsElastic { get; set; } = true;

    /// <summary>Canvas units for a notch of the wheel.</summary>
    public float WheelStep { get; set; } = 180;

    /// <summary>
    /// Told, with <see cref="Position"/>, late in each frame in which the content moved or changed its size, no
    /// matter who moved it.
    /// </summary>
    public Action<Vector2>? Scrolled { get; set; }

    /// <summary>Canvas units a second.</summary>
    public Vector2 Velocity => velocity;

    /// <summary>How far it is scrolled: (0, 0) shows the content's lower left end, (1, 1) the upper right one.</summary>
    public Vector2 Position
    {
        get
        {
            if (View is not { } view)
                return default;
            var inside = ContentArea();
            var room = inside.Size - view.Size;
            return new Vector2(
                Share(view.Area.Min.X - inside.Min.X, room.X, 0),
                Share(view.Area.Min.Y - inside.Min.Y, room.Y, 1));
        }
        set
        {
            if (View is not { } view)
                return;
            StopMovement();
            var inside = ContentArea();
            var room = Vector2.Max(inside.Size - view.Size, default);
            var by = view.Area.Min - inside.Min - room * value;
            Place(content!.AnchoredPosition + new Vector2(Horizontal ? by.X : 0, Vertical ? by.Y : 0));
        }
    }

    public float VerticalPosition
    {
        get => Position.Y;
        set => Position = Position with { Y = value };
    }

    RectNode? View => content is { IsDestroyed: false } ? content.Parent as RectNode : null;

    public virtual void OnGrab(Pointer pointer)
    {
        // Whoever stops a list with a touch doesn't mean the button that happens to pass.
        if (IsGliding)
            pointer.CancelClick();
        StopMovement();
    }

    public virtual bool TakesDrag(Pointer pointer) =>
        Horizontal && Pointer.IsFar(pointer.Way.X) || Vertical && Pointer.IsFar(pointer.Way.Y);

    public virtual void OnDragStart(Pointer pointer)
    {
        if (View is not { } view)
            return;
        StopGlide();
        StopMovement();
        isDragged = true;
        grabbedAt = pointer.In(view);
        var back = IsElastic ? WayBack(default) : default;
        // Caught beyond its edge, it hangs on as if it had been pulled there.
        contentAtGrab = content!.AnchoredPosition + back - new Vector2(Pull(back.X, view.Width), Pull(back.Y, view.Height));
    }

    public virtual void OnDrag(Pointer pointer)
    {
        if (!isDragged || View is not { } view)
            return;
        var way = pointer.In(view) - grabbedAt;
        var free = contentAtGrab + new Vector2(Horizontal ? way.X : 0, Vertical ? way.Y : 0);
        var back = WayBack(free - content!.AnchoredPosition);
        Place(free + back - (IsElastic ? new Vector2(Resist(back.X, view.Width), Resist(back.Y, view.Height)) : default));
    }

    public virtual void OnDragEnd(Pointer pointer)
    {
        isDragged = false;
        if (!HasInertia)
            velocity = default;
    }

    public virtual bool OnWheel(Pointer pointer)
    {
        if (View is not { } view)
            return false;
        var room = ContentArea().Size - view.Size;
        if (Vertical && room.Y > 0)
            Push(new Vector2(0, -pointer.Wheel * WheelStep));
        // A strip of pictures leaves the wheel to the page that it lies on.
        else if (Horizontal && !Vertical && room.X > 0 && Node.Parent?.GetAbove<ScrollArea>() is null)
            Push(new Vector2(pointer.Wheel * WheelStep, 0));
        else
            return false;
        return true;
    }

    protected override void OnDisable()
    {
        isDragged = false;
        StopGlide();
        StopMovement();
    }

    /// <summary>The content in the space of the part that one sees.</summary>
    Rect ContentArea()
    {
        var area = content!.Area;
        var scale = content.LocalScale;
        return new Rect(content.LocalPosition + area.Min * scale, content.LocalPosition + area.Max * scale);
    }

    /// <summary>What leads the content, once moved by so much, back to where it covers the view.</summary>
    Vector2 WayBack(Vector2 moved)
    {
        var view = View!.Area;
        var inside = ContentArea();
        return new Vector2(
            Horizontal ? WayBack(inside.Min.X + moved.X, inside.Max.X + moved.X, view.Min.X, view.Max.X, fromMin: true) : 0,
            Vertical ? WayBack(inside.Min.Y + moved.Y, inside.Max.Y + moved.Y, view.Min.Y, view.Max.Y, fromMin: false) : 0);
    }

    /// <param name="fromMin">Where a content that is too short stands.</param>
    static float WayBack(float min, float max, float viewMin, float viewMax, bool fromMin)
    {
        var back = max - min <= viewMax - viewMin ? (fromMin ? viewMin - min : viewMax - max)
            : min > viewMin ? viewMin - min : max < viewMax ? viewMax - max : 0;
        return MathF.Abs(back) < 0.01f ? 0 : back;
    }

    /// <summary>How far the content follows a pull beyond its edge: ever less, and never a whole view.</summary>
    static float Resist(float pull, float view) =>
        MathF.CopySign((1 - 1 / (MathF.Abs(pull) * 0.55f / MathF.Max(view, 1) + 1)) * view, pull);

    /// <summary>The pull that <see cref="Resist"/> turns into this.</summary>
    static float Pull(float shown, float view) =>
        MathF.CopySign((1 / (1 - MathF.Min(MathF.Abs(shown) / MathF.Max(view, 1), 0.95f)) - 1) / 0.55f * view, shown);

    static float Share(float scrolled, float room, float whenShort) =>
        room > 0.01f ? Math.Clamp(scrolled / room, 0, 1) : whenShort;
}
