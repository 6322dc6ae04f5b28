using System.Collections.Concurrent;

namespace BrickVolley.Levels;

/// <summary>A battle that somebody is to play.</summary>
/// <param name="Balls">Instead of the level's own; 0 for these.</param>
/// <param name="Without">Plain bricks take the place of this kind.</param>
readonly record struct Game(string Folder, int Level, Skill Skill, int Seed, int Balls = 0, BrickType? Without = null)
{
    public static Game Read(string line) => line.Split(' ') is [var folder, var level, var skill, var seed, var balls, var without]
        ? new(folder, int.Parse(level), Skill.Of(skill), int.Parse(seed), int.Parse(balls), without == "" ? null : Enum.Parse<BrickType>(without))
        : throw new FormatException($"\"{line}\" is no game");

    public override string ToString() => $"{Folder} {Level} {Skill.Name} {Seed} {Balls} {Without}";
}

/// <summary>Shares work out to as many players as the machine bears.</summary>
static class Team
{
    /// <summary>The command that makes this program a player of the team.</summary>
    public const string Join = "join";

    /// <summary>Others work on the machine too.</summary>
    public static int Size { get; set; } = Math.Max(1, Environment.ProcessorCount - 2);

    /// <returns>The outcomes in the order of the games.</returns>
    public static IEnumerable<Outcome> Play(IReadOnlyList<Game> games) => Share(games, static (player, game) => player.Play(game));

    /// <summary>Each task has a player for itself until it is done.</summary>
    /// <returns>What came of them, in their order and as soon as it is known.</returns>
    public static IEnumerable<TResult> Share<TTask, TResult>(IReadOnlyList<TTask> tasks, Func<BotPlayer, TTask, TResult> work)
    {
        var results = tasks.Select(static _ => new TaskCompletionSource<TResult>()).ToArray();
        var waiting = new ConcurrentQueue<int>(Enumerable.Range(0, tasks.Count));
        Task[] players = [.. Enumerable.Range(0, Math.Min(Size, tasks.Count)).Select(_ => Task.Factory.StartNew(Lead, TaskCreationOptions.LongRunning))];
        foreach (var result in results)
            yield return result.Task.GetAwaiter().GetResult();
        Task.WaitAll(players);

        void Lead()
        {
            using var player = new BotPlayer();
            while (waiting.TryDequeue(out var i))
                try
                {
                    results[i].SetResult(work(player, tasks[i]));
                }
                catch (Exception e)
                {
                    results[i].SetException(e);
                }
        }
    }

    /// <summary>The other end: plays what the lines say until they end.</summary>
    public static void Serve()
    {
        using var arena = new Arena();
        while (Console.ReadLine() is { } line)
        {
            var game = Game.Read(line);
            var level = LevelFiles.Read(game.Folder, game.Level);
            if (game.Balls > 0)
                level.levelConfig.InitBallCount = game.Balls;
            if (game.Without is { } lead)
                Understudy.Replace(level, lead);
            try
            {
                Console.WriteLine(game.Skill == Skill.Once
                    ? default(Outcome) with { Seconds = arena.Return(level, game.Folder, game.Seed) }
                    : arena.Play(level, game.Folder, new Bot(game.Skill, game.Seed), game.Seed));
            }
            catch (TimeoutException hang)
            {
                Console.Error.WriteLine($"{game}: {hang.Message}");
                Console.WriteLine(default(Outcome));
            }
        }
    }
}
