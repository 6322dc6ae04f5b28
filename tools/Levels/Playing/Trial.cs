namespace BrickVolley.Levels;

/// <summary>Finds the balls and the scores of one level by playing it.</summary>
sealed class Trial(Func<Game, Outcome> play, string folder, PlanRow row)
{
    /// <summary>Games that show roughly how many balls it takes, and all until that is exact.</summary>
    const int rough = 20, fine = 70;

    /// <summary>Games with the balls that were found.</summary>
    const int tries = 30;

    /// <summary>So much less than wanted may be bad luck.</summary>
    const float luck = 0.05f;

    /// <summary>Of the tries at a riddle: whoever sees the way in wins it.</summary>
    const float decentSolves = 0.55f, goodSolves = 0.85f, accident = 0.2f;

    /// <summary>So much more than its pace wants may a decent player win, if that spares him waiting.</summary>
    const float generous = 0.15f;

    /// <summary>With more, the balls alone win.</summary>
    const int many = 100;

    /// <summary>So many of a good player's wins may have three stars where a higher score is asked for than usual.</summary>
    const double fewestThree = 0.2, mostThree = 0.6;

    /// <summary>Fewer lucky wins tell nothing about their scores.</summary>
    const int someLuck = 5;

    bool IsRiddle => folder == LevelMetrix.ONE_BALL_LEVEVEL;

    /// <summary>
    /// As many as let a decent player win as often as the level's pace wants, but never so few that a good one fails, and
    /// more where that means less waiting.
    /// </summary>
    /// <exception cref="HopelessException">There is no such number.</exception>
    public int FindBalls()
    {
        var balls = Search(Skill.Decent, IsRiddle ? decentSolves : row.Pace.DecentWins);
        foreach (var (skill, least) in new[] { (Skill.Good, IsRiddle ? goodSolves : row.Pace.GoodWins), (Skill.Random, row.Pace.RandomWins) })
            if (least > 0 && Wins(skill, balls) < least - luck)
                balls = Math.Max(balls, Search(skill, least));
        if (IsRiddle && Wins(Skill.Random, balls) > accident + luck)
            throw new HopelessException($"no riddle: with {balls} balls, shots anywhere win {Wins(Skill.Random, balls):0%} of the games");
        return IsRiddle ? balls : Enliven(balls);
    }

    int Enliven(int balls)
    {
        var best = balls;
        for (var more = balls; Idle(best) > Gauge.MostIdle - luck && more < many;)
        {
            more = Math.Min(many, BallSearch.RoundUp(more * 1.2f));
            if (Wins(Skill.Decent, more) > row.Pace.DecentWins + generous || Wins(Skill.Random, more) > Gauge.MostRandomWins(row.Level))
                break;
            best = Idle(more) < Idle(best) ? more : best;
        }
        return best;
    }

    float Idle(int balls) => Play(Skill.Decent, balls).Average(static outcome => outcome.Idle);

    /// <summary>Why a level is tedious with these balls, or nothing.</summary>
    public string Boredom(int balls) => IsRiddle || Idle(balls) <= Gauge.MostIdle ? ""
        : $"{Idle(balls):0%} idle volleys with {balls} balls: weaken what holds things up";

    int Search(Skill skill, float wanted)
    {
        var (search, won) = (new BallSearch(wanted), 0);
        for (var seed = 1; seed <= fine; seed++)
        {
            var balls = search.Balls;
            var outcome = Play(skill, balls, seed);
            won += outcome.Won ? 1 : 0;
            search.Learn(balls, outcome.Won);
            if (search.IsHopeless || seed == rough && balls == BallSearch.Most)
                throw new HopelessException("no number of balls fits its pace: "
                    + $"{skill.Name} players won {won} of {seed} games, the last with {balls}");
        }
        return search.Balls;
    }

    /// <summary>
    /// Nearly every win has a star, most wins of a decent player have two, and up to half of a good one's have three; each
    /// is worth a better game.
    /// </summary>
    public int[] FindStars(int balls)
    {
        // On the first levels nobody plays well yet, and everybody should shine.
        var (decent, good, least, most) = row.Pace.RandomWins > 0
            ? (Scores(Skill.Random), Scores(Skill.Decent), 0.25f, 0.4f)
            : (Scores(Skill.Decent), Scores(Skill.Good), 0.5f, 0.75f);
        if (decent is [] && good is [])
            throw new HopelessException($"nobody wins with {balls} balls");
        (decent, good) = (decent is [] ? good : decent, good is [] ? decent : good);
        var three = Round(Math.Clamp(decent[decent.Length / 3] * Measure.ThirdStar, good[(int)(good.Length * least)], good[(int)(good.Length * most)]));
        var two = Round(Math.Min(decent[decent.Length / 3], three / Measure.ThirdStar));
        return [Round(Math.Min(decent[0] * 0.8f, two / Measure.SecondStar)), two, row.Pace.RandomWins > 0 ? three : Raise(three, good, Scores(Skill.Random))];

        int[] Scores(Skill skill) => [.. Play(skill, balls).Where(static outcome => outcome.Won).Select(static outcome => outcome.Score).Order()];
    }

    /// <summary>
    /// Many wins may be worth the same, and lucky ones more than good ones. Then three stars take more, if any score is right for that.
    /// </summary>
    static int Raise(int three, int[] good, int[] lucky)
    {
        if (IsRight(three) && Lead(three) > 0)
            return three;
        return good.Select(static score => (score + 99) / 100 * 100).Where(score => score > three).Prepend(three).Where(IsRight)
            .OrderByDescending(Lead).FirstOrDefault(three);

        bool IsRight(int score) => Share(good, score) is >= fewestThree and <= mostThree;

        double Lead(int score) => Share(good, score) - (lucky.Length < someLuck ? 0 : Share(lucky, score));
    }

    static double Share(int[] scores, int passed) => scores.Average(score => score > passed ? 1 : 0);

    /// <summary>A score must be passed, not only reached.</summary>
    static int Round(float score) => (int)((score - 1) / 100) * 100;

    readonly Dictionary<(Skill, int Balls, int Seed), Outcome> played = [];

    List<Outcome> Play(Skill skill, int balls) => [.. Enumerable.Range(1, tries).Select(seed => Play(skill, balls, seed))];

    float Wins(Skill skill, int balls) => (float)Play(skill, balls).Average(static outcome => outcome.Won ? 1 : 0);

    Outcome Play(Skill skill, int balls, int seed) => played.TryGetValue((skill, balls, seed), out var outcome)
        ? outcome
        : played[(skill, balls, seed)] = play(new(folder, row.Level, skill, seed, balls));
}
