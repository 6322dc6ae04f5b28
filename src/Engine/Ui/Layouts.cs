namespace BrickVolley.Engine;

static class Layouts
{
    internal static void Rebuild() { }
}
