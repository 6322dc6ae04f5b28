using System.Diagnostics;

namespace BrickVolley.Tests.Player;

/// <summary>This assembly run as a program: it saves without a pause until somebody kills it.</summary>
static class SavingProcess
{
    static void Main(string[] arguments)
    {
        var file = new SaveFile(arguments[0]);
        var record = Graph.Filled<PlayerInfo7>();
        for (record.Gold = int.Parse(arguments[1]) + 1; ; record.Gold++)
        {
            file.Save(record);
            SaveFile.Finish();
            Console.WriteLine(record.Gold);
        }
    }

    /// <summary>Counts on from a number and is killed at some later one. Gives the last that it told to be saved.</summary>
    internal static int RunAndKill(string path, int number, Random random)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(SavingProcess).Assembly.Location, path, $"{number}"])
        {
            RedirectStandardOutput = true,
        })!;
        for (var saves = random.Next(1, 50); saves > 0; saves--)
            number = int.Parse(process.StandardOutput.ReadLine()!);
        Thread.Sleep(TimeSpan.FromMicroseconds(random.Next(2000)));
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            number = int.Parse(line);
        return number;
    }
}
