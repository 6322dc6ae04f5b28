/*
 * Builds the same scene twice, in the game's own world and in a bare one of the physics library:
 * four walls, 200 bricks and 200 balls. The constructor fills both through AddBox and AddBall,
 * which must keep the two alike. The inherited Measure then times ten steps of each in turn. Both
 * scenes live on from round to round, so the balls keep flying.
 */
using System.Numerics;
using Library = nkast.Aether.Physics2D.Dynamics;

namespace BrickVolley.Bench;

sealed class FixedStep : Comparison
{
    /// <summary>
    /// Gives our boxes a listener for contacts, so the cost of telling about them is part of our
    /// time.
    /// </summary>
    sealed class Counter : Component
    {
        public int Hits { get; private set; }

        protected override void OnContact(in Contact contact) => Hits++;
    }

    const int Count = 200, Steps = 10;
    const float Speed = 18, Radius = 0.18f, Cell = 1.08f;

    readonly Library.World library = new(new nkast.Aether.Physics2D.Common.Vector2());

    public FixedStep()
    {
        World.Reset();
        // Balls don't touch each other. In the library, the negative collision group in AddBall
        // does the same.
        Layers.SetTouch(1, 1, false);
        AddBox(new(-6.4f, 0), new(2, 40));
        AddBox(new(6.4f, 0), new(2, 40));
        AddBox(new(0, -12), new(20, 2));
        AddBox(new(0, 14), new(20, 2));
        for (var i = 0; i < Count; i++)
            AddBox(new Vector2(i % 10 - 4.5f, i / 10 - 8) * Cell, new(i / 10 % 2 == 0 ? Cell : 0.6f));
        // The directions fan out from 0.2 to just under pi - 0.2, so no ball starts level; ball
        // 100 flies straight up.
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(0.2f + i * (MathF.PI - 0.4f) / Count);
            AddBall(new(-5 + i * 0.05f, -10), new Vector2(cos, sin) * Speed);
        }
    }

    protected override string What => $"a step with {Count} balls and {Count} bricks, against the bare physics library";

    protected override double Bound => 1.5;

    protected override void Ours()
    {
        for (var step = 0; step < Steps; step++)
            PhysicsWorld.Step();
    }

    protected override void Theirs()
    {
        for (var step = 0; step < Steps; step++)
            library.Step(Clock.FixedStep);
    }

    void AddBox(Vector2 at, Vector2 size)
    {
        World.Scene.Add(new Node("brick", new Body(), new BoxCollider { Size = size }, new Counter()) { LocalPosition = at });
        // Full restitution without friction lets the balls bounce on without slowing down.
        var fixture = library.CreateBody(new(at.X, at.Y)).CreateRectangle(size.X, size.Y, 1, default);
        (fixture.Restitution, fixture.Friction) = (1, 0);
    }

    void AddBall(Vector2 at, Vector2 velocity)
    {
        World.Scene.Add(new Node("ball", new Body { Kind = BodyKind.Dynamic, Velocity = velocity }, new CircleCollider { Radius = Radius })
        {
            LocalPosition = at,
            Layer = 1,
        });
        var body = library.CreateBody(new(at.X, at.Y), 0, Library.BodyType.Dynamic);
        var fixture = body.CreateCircle(Radius, 1);
        (fixture.Restitution, fixture.Friction, fixture.CollisionGroup) = (1, 0, -1);
        body.FixedRotation = true;
        body.LinearVelocity = new(velocity.X, velocity.Y);
    }
}
