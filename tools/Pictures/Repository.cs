using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace BrickVolley.Tools;

/// <summary>What makers' programs need to know about the place they run in.</summary>
static class Repository
{
    public static string Folder { get; } = Path.GetFullPath("../..", Path.GetDirectoryName(ThisFile())!);

    /// <summary>Starts this program again, together with <see cref="FirstArguments"/>.</summary>
    public static string Program => Environment.ProcessPath!;

    /// <summary>What stands before the program's own arguments.</summary>
    public static string[] FirstArguments => Path.GetFileNameWithoutExtension(Program) == "dotnet" ? [Environment.GetCommandLineArgs()[0]] : [];

    /// <summary>Without a display, runs this program again in a virtual one and gives its exit code; null with one.</summary>
    public static int? RunInVirtualDisplay(string size = "2400x2400")
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
            return null;
        using var shown = Process.Start("xvfb-run", ["-a", "-s", $"-screen 0 {size}x24", Program, .. FirstArguments, .. Environment.GetCommandLineArgs()[1..]]);
        shown.WaitForExit();
        return shown.ExitCode;
    }

    static string ThisFile([CallerFilePath] string file = "") => file;
}
