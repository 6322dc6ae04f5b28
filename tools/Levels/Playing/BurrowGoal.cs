namespace BrickVolley.Levels;

/// <summary>The rabbit has to get to the gold box: some bricks must go for that, and others must stay.</summary>
sealed class BurrowGoal : Goal
{
    /// <summary>Of a volley less on the way; more than any harm.</summary>
    const float volley = 200;

    /// <summary>Nothing helps any more.</summary>
    const float farthest = 12;

    /// <summary>Of harm to a brick that only keeps balls from the others.</summary>
    const float inTheWay = 0.15f;

    readonly Burrow burrow = new();
    readonly BurrowWays ways;
    readonly BurrowWays.Way way;
    readonly Dictionary<string, float> worths = [];

    public BurrowGoal(BattleBase battle) : base(battle)
    {
        ways = new(burrow, battle.BallCount);
        way = ways.Find(burrow.Now);
    }

    public override float WorthOf(CellUnit unit, float harm, bool isDead) =>
        harm * (way.Next.Contains(unit) ? 3 : ways.Concerned.Contains(unit) ? -0.3f : inTheWay);

    public override float WorthOf(IReadOnlyList<CellUnit> dead)
    {
        var scene = burrow.Without(burrow.Now, dead);
        if (!worths.TryGetValue(scene, out var worth))
        {
            var (end, after) = burrow.Turn(scene);
            worths[scene] = worth = -volley * (end switch
            {
                Burrow.End.Won => 0,
                Burrow.End.Lost => farthest,
                _ => Math.Min(farthest, ways.Find(after).Volleys),
            });
        }
        return worth;
    }
}
