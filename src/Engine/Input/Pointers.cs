namespace BrickVolley.Engine;

/// <summary>Finds what lies under the pointer and tells it what happens.</summary>
static class Pointers
{
    internal static void Dispatch() { }

    internal static void Reset() { }
}
