using System.Numerics;

namespace BrickVolley.Engine;

/// <summary>Calls back when it is clicked, and gives way under the finger. Switched off, it ignores clicks.</summary>
public class Button : Component, IPressTarget, IClickTarget, IHoverTarget
{
    const float Pressed = 0.92f, Stiffness = 900, Damping = 25, Kick = -2.4f;

    Vector2 rest, shown;
    float speed;
    bool isHeld, isOver;

    /// <summary>Add, remove or replace what is called.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Off, it still stops the pointer but does nothing.</summary>
    public bool IsInteractable { get; set; } = true;

    /// <summary>Whether it shrinks when pressed.</summary>
    public bool GivesWay { get; set; } = true;

    /// <summary>The part of its own size that it has just now.</summary>
    internal float Give { get; private set; } = 1;

    /// <summary>It and all groups above it answer.</summary>
    public bool Answers
    {
        get
        {
            if (!IsInteractable)
                return false;
            for (var at = Node; at is not null; at = at.Parent)
                if (at.Get<Fader>() is { IsInteractable: false, Enabled: true })
                    return false;
            return true;
        }
    }

    public virtual void OnPress(Pointer pointer)
    {
        if (!Answers)
            return;
        isHeld = isOver = true;
        // So that even the shortest tap shows.
        speed = Kick;
    }

    public virtual void OnRelease(Pointer pointer) => isHeld = false;

    public virtual void OnClick(Pointer pointer)
    {
        if (Answers)
            Clicked?.Invoke();
    }

    public void OnPointerEnter(Pointer pointer) => isOver = true;

    public void OnPointerLeave(Pointer pointer) => isOver = false;

    protected override void OnLateFrame()
    {
        var goal = isHeld && isOver && GivesWay ? Pressed : 1;
        if (Give == 1 && goal == 1 && speed == 0)
            return;
        var time = MathF.Min(Clock.UnscaledDelta, 1 / 30f);
        speed += ((goal - Give) * Stiffness - speed * Damping) * time;
        var give = Give + speed * time;
        if (MathF.Abs(give - goal) < 0.001f && MathF.Abs(speed) < 0.05f)
            (give, speed) = (goal, 0);
        Show(give);
    }

    protected override void OnDisable()
    {
        isHeld = isOver = false;
        speed = 0;
        Show(1);
        Pointers.Forget(Node);
    }

    /// <summary>Whatever else scales the node keeps its say: this only comes on top.</summary>
    void Show(float give)
    {
        if (Give == 1 || Node.LocalScale != shown)
            rest = Node.LocalScale;
        Give = give;
        shown = rest * give;
        Node.LocalScale = shown;
    }
}
