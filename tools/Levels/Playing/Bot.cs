namespace BrickVolley.Levels;

/// <summary>How well a bot plays.</summary>
/// <param name="Directions">It weighs so many.</param>
/// <param name="Touches">So far it follows a ball.</param>
/// <param name="Waves">In so many parts it thinks of the volley: later balls find bricks gone.</param>
/// <param name="Tremble">Degrees by which it misses what it aims at.</param>
sealed record Skill(string Name, int Directions, int Touches, int Waves, float Tremble)
{
    public static readonly Skill Random = new("random", 1, 0, 0, 0);
    public static readonly Skill Decent = new("decent", 12, 4, 2, 1.5f);
    public static readonly Skill Good = new("good", 50, 30, 10, 0.2f);

    /// <summary>Shoots in the direction that is its seed.</summary>
    public static readonly Skill Told = new("told", 0, 0, 0, 0);

    /// <summary>As <see cref="Told"/>, but only once, and waits until the balls are home.</summary>
    public static readonly Skill Once = new("once", 0, 0, 0, 0);

    /// <summary>Shoots straight at the stone above a shark, then at a wheel, as the lessons say.</summary>
    public static readonly Skill Straight = new("straight", 0, 0, 0, 4);

    public static readonly Skill[] All = [Random, Decent, Good];

    public static Skill Of(string name) => All.Concat([Told, Once, Straight]).First(skill => skill.Name == name);
}

/// <summary>Aims the way a player does: looks where the first ball would go, and takes what promises most.</summary>
sealed class Bot(Skill skill, int seed)
{
    /// <summary>Degrees; the game allows a little less.</summary>
    const float flattest = 10;

    // Neighbouring seeds begin alike.
    readonly Random random = new(seed * 486187739);

    /// <summary>How many times what the median direction promised the best one did, when it first aimed.</summary>
    public float Choice { get; private set; }

    public Vector2 Aim(BattleBase battle)
    {
        if (skill == Skill.Told)
            return Towards(seed);
        if (skill == Skill.Straight)
            return Towards(PitGoal.DirectionOf(battle) + (random.NextSingle() * 2 - 1) * skill.Tremble);
        if (skill.Directions == 1)
            return Towards(flattest + random.NextSingle() * (180 - 2 * flattest));
        using var scout = new Scout(battle, random);
        using var forecast = new Forecast(battle, scout, Goal.Of(battle));
        var choices = new (float Angle, float Worth)[skill.Directions];
        var step = (180 - 2 * flattest) / skill.Directions;
        for (var i = 0; i < choices.Length; i++)
        {
            var angle = flattest + (i + random.NextSingle()) * step;
            choices[i] = (angle, forecast.Worth(Towards(angle), skill.Touches, skill.Waves));
        }
        var (best, most) = choices.MaxBy(static choice => choice.Worth);
        if (Choice == 0)
            Choice = most / Math.Max(1, choices.Select(static choice => choice.Worth).Order().ElementAt(choices.Length / 2));
        return Towards(Math.Clamp(best + (random.NextSingle() * 2 - 1) * skill.Tremble, flattest, 180 - flattest));
    }

    public static Vector2 Towards(float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(cos, sin);
    }
}
