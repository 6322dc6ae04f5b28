using System.Diagnostics;

namespace BrickVolley.Tests.Player;

/// <summary>This assembly run as a program: it saves two records that must agree, without a pause, until somebody kills it.</summary>
static class SavingProcess
{
    static void Main(string[] arguments)
    {
        var (players, settings) = FilesIn(arguments[0]);
        var (player, setting) = (Graph.Filled<PlayerInfo7>(), Graph.Filled<PlayerSettingInfo>());
        for (player.Gold = int.Parse(arguments[1]) + 1; ; player.Gold++)
        {
            setting.RewardVideoCount = player.Gold;
            SaveFile.Save(players.With(player), settings.With(setting));
            SaveFile.Finish();
            Console.WriteLine(player.Gold);
        }
    }

    internal static (SaveFile, SaveFile) FilesIn(string folder) =>
        (new SaveFile(Path.Combine(folder, "player")), new SaveFile(Path.Combine(folder, "settings")));

    /// <summary>Counts on from a number and is killed at some later one. Gives the last that it told to be saved.</summary>
    internal static int RunAndKill(string folder, int number, Random random)
    {
        using var process = Process.Start(new ProcessStartInfo("dotnet", ["exec", typeof(SavingProcess).Assembly.Location, folder, $"{number}"])
        {
            RedirectStandardOutput = true,
        })!;
        for (var saves = random.Next(1, 50); saves > 0; saves--)
            number = int.Parse(process.StandardOutput.ReadLine()!);
        Thread.Sleep(TimeSpan.FromMicroseconds(random.Next(4000)));
        process.Kill();
        while (process.StandardOutput.ReadLine() is { } line)
            number = int.Parse(line);
        return number;
    }
}
