/*
 * Finds the repository's root, two folders above this source's path as the compiler recorded it.
 */
using System.Runtime.CompilerServices;

namespace BrickVolley.Levels;

static class Repository
{
    public static string Folder { get; } = Path.GetFullPath("../..", Path.GetDirectoryName(ThisFile())!);

    static string ThisFile([CallerFilePath] string file = "") => file;
}
