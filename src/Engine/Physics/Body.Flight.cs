using System.Numerics;

namespace BrickVolley.Engine;

public sealed partial class Body
{
    /// <summary>
    /// The way straight on since the last bounce. Every place on it is worked out from its start, so that it makes
    /// no difference into which steps the time is cut.
    /// </summary>
    struct Course
    {
        internal Vector2d Start, Velocity;
        internal double Time;

        internal readonly Vector2d Now => Start + Velocity * Time;

        internal void Turn(Vector2d velocity)
        {
            Start = Now;
            Velocity = velocity;
            Time = 0;
        }
    }

    readonly record struct Hit(Shape? Shape, double Time, Vector2d Normal);

    /// <summary>A gap or step between two bricks, up to this size, doesn't break the wall they form.</summary>
    const double Seam = 0.04;

    const double Tiny = 1e-9;
    const int MostBounces = 32;

    static readonly List<Shape> near = [];

    Course course;
    double radius;
    [NotCopied] CircleCollider? circle;
    [NotCopied] Shape? disc;
    [NotCopied] Vector2? placed;
    bool lacksCircle;

    /// <summary>The ball as rays find it.</summary>
    internal Shape? Disc
    {
        get
        {
            if (!TakePlace() || !circle!.IsRunning)
                return null;
            disc ??= new Shape(circle);
            disc.SetDisc(course.Now, radius);
            return disc;
        }
    }

    internal void Fly(double seconds, TouchReports reports, bool alone = false)
    {
        if (!TakePlace())
            return;
        FlyAlone(alone);
        DropTouches(reports);
        for (var bounces = 0; ; bounces++)
        {
            var hit = FindBounce(course, ref seconds);
            MeetTriggers(hit.Time, reports);
            course.Time = hit.Time;
            DropTouches(reports);
            if (hit.Shape is null)
                break;
            MeetSolids(hit, reports);
            Bounce(ref course, hit, bounces);
            if (bounces == MostBounces)
                break;
        }
        velocity = (Vector2)course.Velocity;
        Place(course.Now);
    }

    /// <summary>Between two steps a ball is seen where it will be at this moment.</summary>
    internal void ShowAhead(double seconds)
    {
        if (velocity == default || !TakePlace())
            return;
        var ahead = course;
        for (var bounces = 0; bounces < MostBounces && seconds > 0; bounces++)
            Bounce(ref ahead, FindBounce(ahead, ref seconds), bounces);
        Place(ahead.Now);
    }

    /// <summary>Starts anew from the node's place when somebody else has moved it.</summary>
    bool TakePlace()
    {
        circle ??= Node.GetBelow<CircleCollider>(withInactive: true);
        if (circle is null)
        {
            if (!lacksCircle)
                Log.Error($"{this} can't fly without a CircleCollider");
            lacksCircle = true;
            return false;
        }
        radius = circle.WorldRadius;
        var position = Node.Position;
        if (position != placed)
        {
            course = new Course { Start = circle.Center, Velocity = velocity };
            placed = position;
        }
        return true;
    }

    void Place(Vector2d center)
    {
        Node.Position = (Vector2)(center - (circle!.Center - Node.Position));
        placed = Node.Position;
    }

    void LookAround(in Course way, double end)
    {
        near.Clear();
        if (!circle!.IsRunning)
            return;
        var from = (Vector2)way.Now;
        var to = (Vector2)(way.Start + way.Velocity * end);
        PhysicsWorld.Find(new Rect(Vector2.Min(from, to), Vector2.Max(from, to)).Grow((float)(radius + Seam)), near);
        var kept = 0;
        for (var i = 0; i < near.Count; i++)
            if (CanMeet(near[i].Owner))
                near[kept++] = near[i];
        near.RemoveRange(kept, near.Count - kept);
    }

    bool CanMeet(Collider other) =>
        !other.IsDestroyed && other.Body != this && Layers.Touch(circle!.Node.Layer, other.Node.Layer);

    bool IsTrigger(Collider other) => circle!.IsTrigger || other.IsTrigger;

    /// <summary>The next bounce, or the end of the time when none comes before; the seconds left are those after it.</summary>
    Hit FindBounce(in Course way, ref double seconds)
    {
        var end = way.Time + seconds;
        LookAround(way, end);
        var hit = new Hit(null, end, default);
        foreach (var shape in near)
        {
            if (IsTrigger(shape.Owner)
                || !shape.Meet(way.Start, way.Velocity, radius, out var time, out var normal, out var corner)
                || time >= hit.Time)
                continue;
            if (time < way.Time)
            {
                // It lies behind, unless it has just moved onto the ball.
                if (shape.Gap(way.Now, out normal, out corner) > radius + Tiny)
                    continue;
                time = way.Time;
            }
            if (corner >= 0)
                normal = SmoothSeam(shape, corner, normal);
            if (Vector2d.Dot(way.Velocity, normal) < 0)
                hit = new Hit(shape, time, normal);
        }
        seconds = end - hit.Time;
        return hit;
    }

    /// <summary>A corner past which another shape carries the surface on is no corner.</summary>
    static Vector2d SmoothSeam(Shape shape, int corner, Vector2d normal)
    {
        shape.SidesAt(corner, out var at, out var ending, out var beginning);
        return GoesOn(shape, at, ending) ? ending.Normal
            : GoesOn(shape, at, beginning) ? beginning.Normal
            : normal;
    }

    static bool GoesOn(Shape shape, Vector2d corner, (Vector2d Normal, Vector2d On) side)
    {
        var beyond = corner + side.On * Seam;
        foreach (var other in near)
            if (other != shape && !other.Owner.IsTrigger
                && Math.Abs(other.Gap(beyond, out var normal, out _)) < Seam / 4
                && Vector2d.Dot(normal, side.Normal) > 0.999)
                return true;
        return false;
    }

    static void Bounce(ref Course way, in Hit hit, int bounces)
    {
        way.Time = hit.Time;
        if (hit.Shape is null)
            return;
        var velocity = way.Velocity;
        if (bounces > MostBounces / 2 && hit.Time == 0)
        {
            // Squeezed between two shapes, it gets out sideways.
            var aside = hit.Normal.Turned;
            way.Turn(aside * (Vector2d.Dot(velocity, aside) < 0 ? -velocity.Length : velocity.Length));
        }
        else
        {
            way.Turn(velocity - hit.Normal * (2 * Vector2d.Dot(velocity, hit.Normal)));
        }
    }
}
