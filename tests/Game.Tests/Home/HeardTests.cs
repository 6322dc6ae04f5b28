/*
 * Runs the built program on a virtual display, lets OpenAL write its sound into a wave file, and
 * waits until that file holds something audible. Loudest is asked again and again while the game
 * still writes; the game is then killed, and its output explains a silent run.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace BrickVolley.Tests.Home;

/// <summary>The program as players start it, with a file in the place of loudspeakers.</summary>
public sealed class HeardTests : IDisposable
{
    sealed class DisplayFactAttribute : FactAttribute
    {
        public DisplayFactAttribute()
        {
            if (!File.Exists("/usr/bin/xvfb-run"))
                Skip = "There is no virtual display here (package xvfb)";
        }
    }

    /// <summary>A busy machine takes its time.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3);

    readonly string folder = Directory.CreateTempSubdirectory("heard").FullName;

    [DisplayFact]
    public void TheFirstBattleHasMusic()
    {
        var (sounds, settings) = (Path.Combine(folder, "heard.wav"), Path.Combine(folder, "openal.conf"));
        File.WriteAllText(settings, $"[general]\ndrivers=wave\nsample-type=int16\n[wave]\nfile={sounds}\n");
        // The tests' own output folder tells the configuration, so a Debug test run starts the
        // Debug program.
        var configuration = new DirectoryInfo(AppContext.BaseDirectory).Parent!.Name;
        var program = Path.Combine(Repository.Folder, "src/Desktop/bin", configuration, "net10.0/BrickVolley.dll");
        using var game = Process.Start(new ProcessStartInfo("xvfb-run", ["-a", "dotnet", program])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
            Environment = { ["XDG_DATA_HOME"] = folder, ["ALSOFT_CONF"] = settings, ["ALSOFT_DRIVERS"] = "wave" },
        })!;
        // Both streams are read from the start, or the game could stop at a full pipe.
        var log = Task.WhenAll(game.StandardOutput.ReadToEndAsync(), game.StandardError.ReadToEndAsync());
        var since = Stopwatch.StartNew();
        while (since.Elapsed < patience && !game.HasExited && Loudest(sounds) < 0.01)
            Thread.Sleep(200);
        var loudest = Loudest(sounds);
        // The whole tree has to go, because the game is a child of xvfb-run; its end also closes
        // the streams that log.Result waits for.
        game.Kill(entireProcessTree: true);
        Assert.True(loudest >= 0.01, $"Nothing was heard in {since.Elapsed.TotalSeconds:F0} s:\n{string.Join("\n", log.Result)}");
    }

    static double Loudest(string path)
    {
        // Bytes skipped at the beginning, so that the file's header isn't taken for sound.
        const int header = 100;
        if (!File.Exists(path))
            return 0;
        // Sharing for writing is needed, as the game still has the file open.
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        // Drops an odd last byte, half of a 16-bit sample: 1001 bytes become 1000.
        var data = new byte[file.Length & ~1];
        file.ReadExactly(data);
        // Widened to int first, because Math.Abs throws on the lowest short. A result of 0.01 is a
        // sample of about 328.
        return data.Length <= header ? 0 : MemoryMarshal.Cast<byte, short>(data.AsSpan(header)).ToArray().Max(static one => Math.Abs((int)one)) / 32768.0;
    }

    public void Dispose() => Directory.Delete(folder, true);
}
