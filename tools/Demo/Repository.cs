using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace BrickVolley.Demo;

/// <summary>What makers' programs need to know about the place they run in.</summary>
public static class Repository
{
    public static string Folder { get; } = Path.GetFullPath("../..", Path.GetDirectoryName(ThisFile())!);

    /// <summary>Without a display, runs this program again in a virtual one and gives its exit code; null with one.</summary>
    public static int? RunInVirtualDisplay()
    {
        if (!OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 })
            return null;
        var program = Environment.ProcessPath!;
        var arguments = Environment.GetCommandLineArgs()[(Path.GetFileNameWithoutExtension(program) == "dotnet" ? 0 : 1)..];
        using var shown = Process.Start("xvfb-run", ["-a", "-s", "-screen 0 2400x2400x24", program, .. arguments]);
        shown.WaitForExit();
        return shown.ExitCode;
    }

    static string ThisFile([CallerFilePath] string file = "") => file;
}
