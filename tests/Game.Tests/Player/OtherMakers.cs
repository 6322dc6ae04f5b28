using System.Runtime.CompilerServices;

namespace BrickVolley.Tests.Player;

/// <summary>
/// Files written by the format's rules but not by our writer: fewer members, in another order, one that is unheard of.
/// </summary>
static class OtherMakers
{
    public static byte[] Read(string name, [CallerFilePath] string here = "") =>
        File.ReadAllBytes(Path.Combine(Path.GetDirectoryName(here)!, "OtherMakers", name));
}
