using System.Numerics;

namespace BrickVolley.Engine;

public partial class ScrollArea
{
    /// <summary>What is left of a flick's speed after a second.</summary>
    const float Glide = 0.135f;

    /// <summary>The spring behind the edges; it comes back without swinging.</summary>
    const float Spring = 12;

    const float WheelHaste = 16, SlowestGlide = 12, FastGlide = 250;

    Vector2 velocity, pushed, placed, told;
    Vector2 toldContent, toldView;

    bool IsGliding => MathF.Max(MathF.Abs(velocity.X), MathF.Abs(velocity.Y)) > FastGlide;

    public void StopMovement() => velocity = pushed = default;

    protected override void OnLateFrame()
    {
        if (View is not { } view)
            return;
        var time = Clock.UnscaledDelta;
        if (content!.AnchoredPosition != placed)
            MovedByOthers();
        if (isDragged)
            Measure(time);
        else if (time > 0)
            Step(time);
        placed = measuredAt = content.AnchoredPosition;
        if (told == placed && toldContent == content.Size && toldView == view.Size)
            return;
        (told, toldContent, toldView) = (placed, content.Size, view.Size);
        Guard.Call(Scrolled, Position, this, nameof(Scrolled));
    }

    Vector2 measuredAt;

    /// <summary>Code or a tween has the say; a finger that holds the content goes on from where that brings it.</summary>
    void MovedByOthers()
    {
        contentAtGrab += content!.AnchoredPosition - placed;
        StopMovement();
    }

    /// <summary>The finger's speed, evened out over the last few frames.</summary>
    void Measure(float time)
    {
        if (time > 0)
            velocity += ((content!.AnchoredPosition - measuredAt) / time - velocity) * (1 - MathF.Exp(-time / 0.03f));
    }

    void Push(Vector2 by)
    {
        StopGlide();
        velocity = default;
        pushed += by;
        // Never beyond the edge, where it would only come back.
        pushed += WayBack(pushed);
    }

    void Step(float time)
    {
        if (pushed != default)
        {
            var part = pushed * (1 - MathF.Exp(-time * WheelHaste));
            if (pushed.LengthSquared() < 1)
                part = pushed;
            pushed -= part;
            Place(content!.AnchoredPosition + part);
            return;
        }
        var back = WayBack(default);
        if (back == default && velocity == default)
            return;
        var by = new Vector2(Step(back.X, ref velocity.X, time), Step(back.Y, ref velocity.Y, time));
        Place(content!.AnchoredPosition + by);
        if (!IsElastic && WayBack(default) is var beyond && beyond != default)
        {
            Place(content.AnchoredPosition + beyond);
            velocity = default;
        }
    }

    /// <summary>One axis: how far it goes in that time.</summary>
    static float Step(float back, ref float speed, float time)
    {
        if (back == 0)
        {
            speed *= MathF.Pow(Glide, time);
            if (MathF.Abs(speed) < SlowestGlide)
                speed = 0;
            return speed * time;
        }
        // Worked out exactly, so that it looks the same at any frame rate.
        var fade = MathF.Exp(-Spring * time);
        var pull = speed - Spring * back;
        var left = (-back + pull * time) * fade;
        speed = (speed - Spring * pull * time) * fade;
        if (MathF.Abs(left) > 0.4f || MathF.Abs(speed) > SlowestGlide)
            return back + left;
        speed = 0;
        return back;
    }

    void Place(Vector2 at)
    {
        content!.AnchoredPosition = at;
        placed = at;
    }
}
