using System.Collections.Concurrent;
using System.Diagnostics;

namespace BrickVolley.Levels;

/// <summary>A battle that somebody is to play.</summary>
/// <param name="Balls">Instead of the level's own; 0 for these.</param>
readonly record struct Game(string Folder, int Level, Skill Skill, int Seed, int Balls = 0);

/// <summary>Plays many battles at once: a game fills a process, so each player is one of its own and takes a line for each battle.</summary>
static class Team
{
    /// <summary>The command that makes this program a player of the team.</summary>
    public const string Join = "join";

    /// <returns>The outcomes in the order of the games.</returns>
    public static Outcome[] Play(IReadOnlyList<Game> games, int players)
    {
        var outcomes = new Outcome[games.Count];
        var waiting = new ConcurrentQueue<int>(Enumerable.Range(0, games.Count));
        var threads = Enumerable.Range(0, Math.Min(players, games.Count)).Select(_ => new Thread(() => Lead(games, waiting, outcomes))).ToArray();
        foreach (var thread in threads)
            thread.Start();
        foreach (var thread in threads)
            thread.Join();
        return outcomes;
    }

    static void Lead(IReadOnlyList<Game> games, ConcurrentQueue<int> waiting, Outcome[] outcomes)
    {
        using var player = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, Join) { RedirectStandardInput = true, RedirectStandardOutput = true })!;
        while (waiting.TryDequeue(out var i))
        {
            var game = games[i];
            player.StandardInput.WriteLine($"{game.Folder} {game.Level} {game.Skill.Name} {game.Seed} {game.Balls}");
            outcomes[i] = Outcome.Read(player.StandardOutput.ReadLine() ?? throw new InvalidOperationException($"{game} broke down"));
        }
        player.StandardInput.Close();
        player.WaitForExit();
    }

    /// <summary>The other end: plays what the lines say until they end.</summary>
    public static void Serve()
    {
        using var arena = new Arena();
        while (Console.ReadLine()?.Split(' ') is [var folder, var number, var skill, var seed, var balls])
        {
            var level = LevelFiles.Read(folder, int.Parse(number));
            if (balls != "0")
                level.levelConfig.InitBallCount = int.Parse(balls);
            Console.WriteLine(arena.Play(level, folder, new Bot(Skill.Of(skill), int.Parse(seed)), int.Parse(seed)));
        }
    }
}
