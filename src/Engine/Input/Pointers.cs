/*
 * Turns the state of mouse and wheel into calls on the components under the pointer. Dispatch
 * reads Input, so it has to run after the host's feeding and before Input.EndFrame, which clears
 * the wheel. It casts the ray and settles hovering, then handles the press or move, the release
 * and the wheel. Static fields remember from frame to frame what is hovered, pressed and
 * clickable, while one Pointer carries the rest to the callbacks. Find picks the node that is
 * meant, and Tell calls its components.
 */
namespace BrickVolley.Engine;

/// <summary>Finds what lies under the pointer and tells it what happens.</summary>
static class Pointers
{
    static readonly PointerRay ray = new();
    static Pointer pointer = new();
    static Node? pressTarget, clickTarget, hovered;

    /// <summary>Whether an element of a screen took the pointer in this frame.</summary>
    internal static bool IsOverUi { get; private set; }

    /// <summary>
    /// Drops a press or drag silently: no OnRelease, OnDragEnd or OnPointerLeave is told.
    /// </summary>
    internal static void Reset()
    {
        pointer = new Pointer();
        pressTarget = clickTarget = hovered = null;
        IsOverUi = false;
    }

    internal static void Dispatch()
    {
        Canvas.FitAll();
        pointer.Delta = Input.Position - pointer.Position;
        pointer.Position = Input.Position;
        pointer.Wheel = Input.Wheel;
        pointer.Over = ray.Cast(pointer.Position, out var camera);
        IsOverUi = pointer.Over is not null;
        // While an element is pressed the camera stays that of its canvas, so Pointer.In keeps
        // measuring in the same space when the pointer strays over another.
        if (pointer.Pressed is null)
            pointer.Camera = camera;
        Hover(pointer.Over);
        if (Input.WasPressed)
            Press();
        else if (pointer.Delta != default)
            Move();
        if (Input.WasReleased)
            Release();
        if (pointer.Wheel != 0)
            TurnWheel();
    }

    /// <summary>A node that goes to sleep or into a pool loses its half of a click.</summary>
    internal static void Forget(Node node)
    {
        if (clickTarget == node)
            clickTarget = null;
        if (pressTarget == node)
            pressTarget = null;
    }

    /// <summary>
    /// Only the branches that differ are told. Going from one button to another in the same panel,
    /// the first hears the leave and the second the enter, but the panel hears nothing.
    /// </summary>
    static void Hover(Node? over)
    {
        if (over == hovered)
            return;
        var (left, entered) = (hovered, over);
        hovered = over;
        for (var at = left; at is not null && over?.IsBelow(at) != true; at = at.Parent)
            Tell<IHoverTarget>(at, static target => target.OnPointerLeave(pointer));
        for (var at = entered; at is not null && left?.IsBelow(at) != true; at = at.Parent)
            Tell<IHoverTarget>(at, static target => target.OnPointerEnter(pointer));
    }

    /// <summary>
    /// Both targets and MayClick are set before the first callback, so that OnGrab or OnPress can
    /// cancel the click, and Forget can clear a target that falls asleep meanwhile.
    /// </summary>
    static void Press()
    {
        pointer.PressedAt = pointer.Position;
        pointer.Pressed = pointer.Over;
        pointer.Dragged = null;
        pointer.MayClick = true;
        pressTarget = Find<IPressTarget>(pointer.Over);
        clickTarget = Find<IClickTarget>(pointer.Over);
        for (var at = Find<IDragTarget>(pointer.Over); at is not null; at = Find<IDragTarget>(at.Parent))
            Tell<IDragTarget>(at, static target => target.OnGrab(pointer));
        Tell<IPressTarget>(pressTarget, static target => target.OnPress(pointer));
    }

    static void Move()
    {
        // In the frame of the release IsHeld is false, so no drag starts any more, but one under
        // way still gets its last OnDrag before OnDragEnd.
        if (pointer.Dragged is null && pointer.Pressed.Alive() && Input.IsHeld)
            StartDrag();
        Tell<IDragTarget>(pointer.Dragged, static target => target.OnDrag(pointer));
    }

    static void StartDrag()
    {
        for (var at = Find<IDragTarget>(pointer.Pressed); at is not null; at = Find<IDragTarget>(at.Parent))
        {
            if (!TakesDrag(at))
                continue;
            pointer.Dragged = at;
            pointer.CancelClick();
            // If the dragged node is also the pressed one, its OnRelease waits until the button is
            // let go.
            if (pressTarget != at)
                EndPress();
            Tell<IDragTarget>(at, static target => target.OnDragStart(pointer));
            return;
        }
    }

    static bool TakesDrag(Node node)
    {
        var takes = true;
        // All components of the node must agree; &= asks each of them even after a refusal.
        Tell<IDragTarget>(node, target => takes &= target.TakesDrag(pointer));
        return takes;
    }

    static void Release()
    {
        EndPress();
        // The nearest click target is looked up again, so the pointer may have moved to another
        // child of the same target.
        if (pointer.MayClick && clickTarget is not null && Find<IClickTarget>(pointer.Over) == clickTarget)
            Tell<IClickTarget>(clickTarget, static target => target.OnClick(pointer));
        if (pointer.Dragged.Alive())
        {
            Tell<IDropTarget>(Find<IDropTarget>(pointer.Over), static target => target.OnDrop(pointer));
            Tell<IDragTarget>(pointer.Dragged, static target => target.OnDragEnd(pointer));
        }
        // Cleared last, since the callbacks above may still read Pressed and Dragged.
        pointer.Pressed = pointer.Dragged = clickTarget = null;
    }

    static void EndPress()
    {
        // The field is emptied before the call, so a press ended by a drag isn't released a second
        // time by Release.
        var target = pressTarget;
        pressTarget = null;
        Tell<IPressTarget>(target, static target => target.OnRelease(pointer));
    }

    static void TurnWheel()
    {
        var isTaken = false;
        // Every component of a node hears the wheel; one true among them keeps it from the nodes
        // further up.
        for (var at = Find<IWheelTarget>(pointer.Over); at is not null && !isTaken; at = Find<IWheelTarget>(at.Parent))
            Tell<IWheelTarget>(at, target => isTaken |= target.OnWheel(pointer));
    }

    /// <summary>The nearest node, from this one up, with such a component awake.</summary>
    static Node? Find<T>(Node? node) where T : class
    {
        for (; node.Alive(); node = node.Parent)
            foreach (var component in node.ComponentList)
                if (component is T && component.IsRunning)
                    return node;
        return null;
    }

    /// <summary>Any of them may end or empty the node it stands on.</summary>
    static void Tell<T>(Node? node, Action<T> call) where T : class
    {
        if (!node.Alive())
            return;
        // The index and the fresh checks let a callback change the list or destroy a later
        // component, which is then passed over.
        for (var i = 0; i < node.ComponentList.Count; i++)
            if (node.ComponentList[i] is { IsRunning: true, IsDestroyed: false } component and T target)
                try
                {
                    call(target);
                }
                catch (Exception exception)
                {
                    Life.Report(exception, component, typeof(T).Name);
                }
    }
}
