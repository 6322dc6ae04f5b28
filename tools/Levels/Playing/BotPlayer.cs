using System.Diagnostics;

namespace BrickVolley.Levels;

/// <summary>A process that plays: a battle fills one. It takes a line for each game and answers with its outcome.</summary>
sealed class BotPlayer : IDisposable
{
    readonly Process process;

    public BotPlayer()
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, Team.Join) { RedirectStandardInput = true, RedirectStandardOutput = true };
        // Many small collections would cost a tenth of the time.
        start.Environment["DOTNET_GCgen0size"] = "4000000";
        process = Process.Start(start)!;
        process.PriorityClass = ProcessPriorityClass.BelowNormal;
    }

    public Outcome Play(Game game)
    {
        process.StandardInput.WriteLine(game.ToString());
        return Outcome.Read(process.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{game} broke down"));
    }

    public void Dispose()
    {
        process.StandardInput.Close();
        process.WaitForExit();
        process.Dispose();
    }
}
