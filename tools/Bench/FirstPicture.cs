/*
 * Starts the built game and a bare window, each in a process of its own, and compares the times
 * they print for their first picture. Measure builds the game first, then starts both in turns;
 * Start reads the output until the line with the time comes, then ends the process. The result is
 * the fastest start of the one divided by the fastest of the other.
 */
using System.Diagnostics;
using System.Text.RegularExpressions;
using BrickVolley.Tools;

namespace BrickVolley.Bench;

/// <summary>Both programs start in turns, as players start the game: built for speed, with an empty folder.</summary>
sealed partial class FirstPicture : Figure
{
    const int Rounds = 9;

    protected override string What => "from the start of the program to its first picture, against a bare window of the library";

    protected override double Bound => 1.3;

    protected override string Unit => "times";

    protected override double Measure()
    {
        using (var build = Process.Start(Path.Combine(Repository.Folder, "play"), "--build"))
            build.WaitForExit();
        List<double> ours = [], theirs = [];
        // Ten pairs of starts, of which the first is left out, so nine count.
        for (var round = 0; round <= Rounds; round++)
        {
            var (a, b) = (Start(Path.Combine(Repository.Folder, "out/play/BrickVolley.dll"), "--developer"), Start(typeof(FirstPicture).Assembly.Location, BareWindow.Argument));
            if (round == 0)
                continue;
            ours.Add(a);
            theirs.Add(b);
        }
        // Whatever else the machine does only adds to a start, so the fastest ones tell.
        Console.WriteLine($"       {ours.Min()} ms against {theirs.Min()} ms");
        return ours.Min() / theirs.Min();
    }

    /// <summary>Milliseconds, as the program itself tells them.</summary>
    static double Start(params string[] program)
    {
        var folder = Directory.CreateTempSubdirectory("first").FullName;
        var start = new ProcessStartInfo("dotnet", program) { RedirectStandardOutput = true, Environment = { ["XDG_DATA_HOME"] = folder } };
        using var process = Process.Start(start)!;
        // A program that stays silent for a minute is killed. That ends its output, so the loop
        // below gets null and the exception follows instead of an endless wait.
        using var patience = new Timer(_ => process.Kill(), null, TimeSpan.FromMinutes(1), Timeout.InfiniteTimeSpan);
        try
        {
            while (process.StandardOutput.ReadLine() is { } line)
                if (Told().Match(line) is { Success: true } told)
                    return double.Parse(told.Groups[1].Value);
            throw new InvalidOperationException($"{program[0]} ended without a picture");
        }
        finally
        {
            // The program may still be running after its line. It has to be gone before its data
            // folder is deleted.
            process.Kill();
            process.WaitForExit();
            Directory.Delete(folder, true);
        }
    }

    [GeneratedRegex("^First picture after ([0-9]+) ms")]
    private static partial Regex Told();
}
