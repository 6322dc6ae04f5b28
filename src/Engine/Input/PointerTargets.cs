namespace BrickVolley.Engine;

// A component that implements one of these is told when its node, or one below it without such a component of its
// own, is meant. Every component of that node hears it.

public interface IPressTarget
{
    void OnPress(Pointer pointer);

    /// <summary>Let go, or the press became a drag of something above.</summary>
    void OnRelease(Pointer pointer) { }
}

public interface IClickTarget
{
    /// <summary>Pressed and let go on this element, and not dragged in between.</summary>
    void OnClick(Pointer pointer);
}

public interface IHoverTarget
{
    void OnPointerEnter(Pointer pointer);

    void OnPointerLeave(Pointer pointer);
}

public interface IDragTarget
{
    /// <summary>Went down on or below this node; perhaps a drag follows.</summary>
    void OnGrab(Pointer pointer) { }

    /// <summary>Whether the way since the press is a drag of this element. Elements further up are asked next.</summary>
    bool TakesDrag(Pointer pointer) => Pointer.IsFar(pointer.Way.Length());

    void OnDragStart(Pointer pointer) { }

    void OnDrag(Pointer pointer) { }

    void OnDragEnd(Pointer pointer) { }
}

public interface IDropTarget
{
    /// <summary>Something was dragged here and let go; its own end of the drag follows.</summary>
    void OnDrop(Pointer pointer);
}

public interface IWheelTarget
{
    /// <summary>False passes it on to what lies above in the tree.</summary>
    bool OnWheel(Pointer pointer);
}
