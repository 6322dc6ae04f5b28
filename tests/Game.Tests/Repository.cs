/*
 * Takes the path of this source file, which the compiler fills in, and goes up two folders from
 * there.
 */
using System.Runtime.CompilerServices;

namespace BrickVolley.Tests;

/// <summary>Where this checkout lies.</summary>
static class Repository
{
    public static string Folder { get; } = Path.GetFullPath("../..", Path.GetDirectoryName(File())!);

    public static string Assets { get; } = Path.Combine(Folder, "assets");

    static string File([CallerFilePath] string file = "") => file;
}
