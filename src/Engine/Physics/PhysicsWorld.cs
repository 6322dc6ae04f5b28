namespace BrickVolley.Engine;

static class PhysicsWorld
{
    internal static void Step() { }

    internal static void Reset() { }
}
