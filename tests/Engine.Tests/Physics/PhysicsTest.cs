/*
 * Gives the physics tests their shapes, balls and comparisons. Ball, Put and Box add a node to the
 * scene together with a Listener, which records each hit, enter and exit it is told of. Told then
 * fetches that record by node, and Near compares places or velocities within a tolerance.
 */
using System.Numerics;

namespace BrickVolley.Tests;

/// <summary>Balls and bricks, and what they are told.</summary>
public abstract class PhysicsTest : WorldTest
{
    protected sealed class Listener : Component
    {
        public readonly List<string> Told = [];
        public readonly List<Contact> Contacts = [];
        /// <summary>
        /// Runs after the contact is recorded, so a test can change the world in the middle of the
        /// telling, or throw, without losing the entry.
        /// </summary>
        public Action<Contact>? Then;

        void Hear(string what, in Contact contact)
        {
            Told.Add($"{what} {contact.Other.Node.Name}");
            Contacts.Add(contact);
            Then?.Invoke(contact);
        }

        protected override void OnContact(in Contact contact) => Hear("hit", contact);
        protected override void OnTriggerEnter(in Contact contact) => Hear("enter", contact);
        protected override void OnTriggerExit(in Contact contact) => Hear("exit", contact);
    }

    /// <summary>
    /// One frame is one fixed step, so Host.Step moves the physics on by just one step.
    /// </summary>
    protected PhysicsTest() => Host.FrameTime = Clock.FixedStep;

    /// <summary>
    /// Returns the body rather than the node, since tests mostly read its place and velocity.
    /// </summary>
    protected static Body Ball(Vector2 at, Vector2 velocity, float radius = 0.2f, string name = "ball")
    {
        var body = new Body { Kind = BodyKind.Dynamic, Velocity = velocity };
        World.Scene.Add(new Node(name, body, new CircleCollider { Radius = radius }, new Listener()) { LocalPosition = at });
        return body;
    }

    protected static Node Put(string name, Vector2 at, Collider collider, float angle = 0) =>
        World.Scene.Add(new Node(name, collider, new Listener()) { LocalPosition = at, LocalAngle = angle });

    protected static Node Box(string name, Vector2 at, Vector2 size, float angle = 0) =>
        Put(name, at, new BoxCollider { Size = size }, angle);

    /// <summary>Four thick walls whose inner sides lie on the area's rims.</summary>
    protected static void Walls(Rect area)
    {
        // Five units longer at each end, so that the walls overlap at the corners and leave no gap
        // there.
        var size = area.Size + new Vector2(10);
        Box("left", new(area.Min.X - 5, area.Center.Y), new(10, size.Y));
        Box("right", new(area.Max.X + 5, area.Center.Y), new(10, size.Y));
        Box("bottom", new(area.Center.X, area.Min.Y - 5), new(size.X, 10));
        Box("top", new(area.Center.X, area.Max.Y + 5), new(size.X, 10));
    }

    protected static List<string> Told(Node node) => node.Need<Listener>().Told;

    protected static void Near(Vector2 expected, Vector2 actual, float tolerance = 1e-4f) =>
        Assert.True(Vector2.Distance(expected, actual) <= tolerance, $"{expected} expected, but {actual}");
}
