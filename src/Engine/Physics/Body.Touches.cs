using System.Numerics;

namespace BrickVolley.Engine;

public sealed partial class Body
{
    readonly record struct Touch(Collider Other, bool IsTrigger);

    /// <summary>
    /// Whatever a bouncing ball comes this close to is touched too: the neighbour at a seam, both sides of a nook.
    /// </summary>
    const double TouchGap = 0.01;

    [NotCopied] List<Touch>? touches;
    [NotCopied] bool isAlone;

    /// <summary>The ball has landed or is gone, and with that it leaves the triggers that it was in.</summary>
    internal void EndTouches(TouchReports reports)
    {
        if (touches is not { Count: > 0 })
            return;
        if (!isAlone)
            foreach (var touch in touches)
                if (touch.IsTrigger)
                    reports.Add(TouchReports.Kind.TriggerExit, circle!, touch.Other);
        touches.Clear();
    }

    /// <summary>What a ball touched while it flew alone is nobody's business when it flies with the others, nor the other way round.</summary>
    void FlyAlone(bool alone)
    {
        if (isAlone != alone)
            touches?.Clear();
        isAlone = alone;
    }

    bool Touches(Collider other)
    {
        if (touches is not null)
            foreach (var touch in touches)
                if (touch.Other == other)
                    return true;
        return false;
    }

    /// <summary>Every trigger on the way to the next bounce, however thin.</summary>
    void MeetTriggers(double until, TouchReports reports)
    {
        foreach (var shape in near)
        {
            var other = shape.Owner;
            if (!IsTrigger(other) || Touches(other))
                continue;
            var isMet = shape.Gap(course.Now, out _, out _) < radius
                || shape.Meet(course.Start, course.Velocity, radius, out var time, out _, out _)
                    && time >= course.Time && time < until;
            if (!isMet)
                continue;
            (touches ??= []).Add(new Touch(other, true));
            reports.Add(TouchReports.Kind.TriggerEnter, circle!, other);
        }
    }

    void MeetSolids(in Hit hit, TouchReports reports)
    {
        Meet(hit.Shape!.Owner, hit.Normal, reports);
        foreach (var shape in near)
            if (!IsTrigger(shape.Owner) && shape.Gap(course.Now, out var normal, out _) <= radius + TouchGap
                && Vector2d.Dot(course.Velocity, normal) < 0)
                Meet(shape.Owner, normal, reports);
    }

    void Meet(Collider other, Vector2d normal, TouchReports reports)
    {
        if (Touches(other))
            return;
        (touches ??= []).Add(new Touch(other, false));
        reports.Add(TouchReports.Kind.Contact, circle!, other, (Vector2)(course.Now - normal * radius), (Vector2)normal);
    }

    void DropTouches(TouchReports reports)
    {
        if (touches is not { Count: > 0 })
            return;
        var kept = 0;
        for (var i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            if (touch.Other.IsResting && touch.IsTrigger == IsTrigger(touch.Other) && CanMeet(touch.Other)
                && touch.Other.Gap(course.Now) < radius + (touch.IsTrigger ? 0 : TouchGap))
                touches[kept++] = touch;
            else if (touch.IsTrigger)
                reports.Add(TouchReports.Kind.TriggerExit, circle!, touch.Other);
        }
        touches.RemoveRange(kept, touches.Count - kept);
    }
}
