namespace BrickVolley.Engine;

static class Tweens
{
    internal static void Step() { }

    internal static void Reset() { }
}
