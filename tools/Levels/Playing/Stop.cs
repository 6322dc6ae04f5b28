namespace BrickVolley.Levels;

/// <summary>A level of the road as it was played.</summary>
/// <param name="Lead">The kind that shapes it most, if it has a special one.</param>
/// <param name="Outcomes">By player; those without the lead were played by decent ones.</param>
sealed record Stop(PlanRow Row, LevelData Level, BrickType? Lead,
    ILookup<Skill, Outcome> Outcomes, Outcome[] WithoutLead, (float Distance, LevelData? Level) Twin, float Recent)
{
    int[] Stars => Level.levelConfig.StarScore;

    public double Wins(Skill skill) => Rate(Outcomes[skill]);

    static double Rate(IEnumerable<Outcome> outcomes) => 100 * outcomes.Average(static outcome => outcome.Won ? 1 : 0);

    /// <summary>Over the games that were won.</summary>
    public double Mean(Skill skill, Func<Outcome, double> value) =>
        Outcomes[skill].Where(static outcome => outcome.Won).Select(value).DefaultIfEmpty(double.NaN).Average();

    /// <summary>Percent of a decent player's volleys, lost games too: there one waits most.</summary>
    public double Idle => 100 * Outcomes[Skill.Decent].Average(static game => game.Idle);

    public double ThreeStars => 100 * Mean(Skill.Good, outcome => outcome.Score > Stars[2] ? 1 : 0);

    /// <summary>Points by which a decent player's wins change when plain bricks take the lead's place.</summary>
    public double Role => WithoutLead is [] ? double.NaN : Math.Abs(Wins(Skill.Decent) - Rate(WithoutLead));

    public int Plain => Level.list.Count(static unit => Likeness.IsPlain(unit.Kind));

    public double SpecialShare => 100 - 100.0 * Plain / Level.list.Count;

    /// <summary>Rows still come in while it is played.</summary>
    public bool IsTall => Level.levelConfig.Row > LevelMetrix.FindRowSizeByCol(Level.levelConfig.Col);

    /// <summary>The lead for whom the level would be another one; what it asks for can't be taken away.</summary>
    public static BrickType? LeadOf(LevelData level) => level.list.Where(static unit => !Likeness.IsPlain(unit.Kind))
        .Where(unit => unit.Kind.Collects == WinConditonType.None || !level.levelConfig.TargetTypes.Contains(unit.Kind.Collects))
        .GroupBy(static unit => unit.Kind.Type).OrderByDescending(static same => same.Sum(static unit => unit.Kind.Columns * unit.Kind.Rows))
        .Select(static same => (BrickType?)same.Key).FirstOrDefault();
}
