namespace BrickVolley;

/// <summary>Flies ahead of the real ball and just as it will, but for the bricks that it doesn't hurt.</summary>
public sealed class VisualBall : Component
{
    /// <summary>Balls that go round and round have shown enough after a while.</summary>
    const int mostSteps = 1000;

    public required AimLineController Aim;

    BounceHistory bounces;
    float speed;

    /// <summary>The stretch that it is on: from the last bounce, in that direction.</summary>
    Vector2 last, course;

    public void Fly(Vector2 from, Vector2 direction, ShootBallInfo shot)
    {
        Node.Need<CircleCollider>().Radius = shot.raidus;
        Node.Position = from;
        speed = shot.speed;
        (last, course) = (from, direction);
        bounces.Clear();
        var body = Node.Need<Body>();
        body.Kind = BodyKind.Dynamic;
        body.Simulated = true;
        body.Velocity = Ball.LaunchVelocity(direction, speed);
        // In the steps of the real one, which turns out of a loop of bounces at the end of a step.
        for (var i = 0; i < mostSteps && Aim.WantsMorePositions; i++)
            Physics.StepAlone(body, Clock.FixedStep);
        body.Velocity = default;
        body.Simulated = false;
        body.Kind = BodyKind.Kinematic;
    }

    protected override void OnContact(in Contact contact)
    {
        last = contact.Point + contact.Normal * Node.Need<CircleCollider>().Radius * Node.Zoom;
        Aim.AddVisualHitPos(last);
        if (Vector2.Dot(course, contact.Normal) < 0)
            course = Vector2.Reflect(course, contact.Normal);
        if (contact.Other.Node.Tag == "BottomWall")
            Aim.LockVisualHitList();
        else if (bounces.Add(contact.Point))
        {
            bounces.Clear();
            var body = Node.Need<Body>();
            body.Velocity = Ball.Nudged(body.Velocity, speed);
            (last, course) = (Node.Position, Vector2.Normalize(body.Velocity));
        }
    }

    /// <summary>The real ball won't come out where this one would.</summary>
    protected override void OnTriggerEnter(in Contact contact)
    {
        if (contact.Other.Node.GetAbove<ICatchesBalls>() is not { CatchesBalls: true })
            return;
        Aim.AddVisualHitPos(last + course * Vector2.Dot(contact.Point - last, course));
        Aim.LockVisualHitList();
    }
}
