namespace BrickVolley.Levels;

/// <summary>How a player gets the rabbit to its box with the least effort.</summary>
sealed class BurrowWays(Burrow burrow, int balls)
{
    /// <summary>What a player should do from a scene on.</summary>
    /// <param name="Volleys">Infinite if nothing helps.</param>
    /// <param name="Next">What has to go with the next volley.</param>
    public sealed record Way(float Volleys, IReadOnlyList<CellUnit> Next);

    /// <summary>A player thinks no further.</summary>
    const int mostScenes = 1500;

    /// <summary>Volleys that one more brick costs, and one more hit point for each ball.</summary>
    const float care = 0.1f, effort = 0.7f;

    readonly Dictionary<string, Way> known = [];

    /// <summary>Bricks on which the rabbit's way has depended anywhere so far; with others one can do as one likes.</summary>
    public HashSet<CellUnit> Concerned { get; } = [];

    /// <summary>At each point either one more brick goes, or the turn ends.</summary>
    public Way Find(string scene)
    {
        if (known.TryGetValue(scene, out var way))
            return way;
        var (open, done) = (new PriorityQueue<(string Scene, int Turns, CellUnit[] Next), float>(), new HashSet<string>());
        open.Enqueue((scene, 0, []), 0);
        while (done.Count < mostScenes && open.TryDequeue(out var at, out var cost))
        {
            if (!done.Add(at.Scene))
                continue;
            var (end, after, choices) = burrow.LookAhead(at.Scene);
            if (end == Burrow.End.Won)
                return known[scene] = new(cost + 1, at.Next);
            if (end == Burrow.End.None)
                open.Enqueue((after, at.Turns + 1, at.Next), cost + 1);
            Concerned.UnionWith(choices.Select(static choice => choice.Brick));
            foreach (var (brick, without) in choices)
                open.Enqueue((without, at.Turns, at.Turns == 0 ? [.. at.Next, brick] : at.Next),
                    cost + care + effort * brick.Get<BrickBase>()!.hp / balls);
        }
        return known[scene] = new(float.PositiveInfinity, []);
    }
}
