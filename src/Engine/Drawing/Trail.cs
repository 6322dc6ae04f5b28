using System.Numerics;
using System.Runtime.InteropServices;

namespace BrickVolley.Engine;

/// <summary>A tail behind a node that moves. Widths are in the node's units.</summary>
public sealed class Trail : Drawable
{
    /// <summary>Where the node was, newest first, and when.</summary>
    [NotCopied] List<Vector2>? points;
    [NotCopied] List<double>? times;

    public Sprite? Sprite { get; set; }

    /// <summary>Seconds until the tail has caught up.</summary>
    public float Time { get; set; } = 0.25f;

    public float StartWidth { get; set; } = 0.2f;

    public float EndWidth { get; set; }

    public float EndAlpha { get; set; }

    /// <summary>Adds light instead of covering what lies below.</summary>
    public bool IsLight { get; set; }

    /// <summary>Cuts the tail off, after a jump to another place.</summary>
    public void Clear()
    {
        points?.Clear();
        times?.Clear();
    }

    protected override void OnEnable() => Clear();

    protected override void Draw(Painter painter, Color tint)
    {
        Follow();
        if (points!.Count < 2)
            return;
        painter.AddsLight = IsLight;
        var scale = Node.WorldScale.X;
        Ribbon.Band(painter, Matrix3x2.Identity, CollectionsMarshal.AsSpan(points),
            new Ribbon.Look(Sprite, StartWidth * scale, EndWidth * scale, tint, EndAlpha, Glow));
    }

    void Follow()
    {
        points ??= [];
        times ??= [];
        var now = Clock.ExactNow;
        if (times.Count == 0 || times[0] < now)
        {
            points.Insert(0, Node.Position);
            times.Insert(0, now);
        }
        var last = points.Count - 1;
        while (last > 0 && times[last - 1] <= now - Time)
            last--;
        points.RemoveRange(last + 1, points.Count - last - 1);
        times.RemoveRange(last + 1, times.Count - last - 1);
        // The end moves on evenly, not from one kept point to the next.
        if (last > 0 && times[last] < now - Time)
        {
            var share = (float)((now - Time - times[last]) / (times[last - 1] - times[last]));
            points[last] = Vector2.Lerp(points[last], points[last - 1], share);
            times[last] = now - Time;
        }
    }
}
