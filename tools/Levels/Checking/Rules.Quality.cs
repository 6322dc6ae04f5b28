namespace BrickVolley.Levels;

/// <summary>What makes a level of the road worth playing, as far as its file shows that.</summary>
sealed partial class Rules
{
    /// <summary>More of them are a long way to go.</summary>
    const int mostPlain = 180;

    IEnumerable<Fault> Quality()
    {
        if (folder != LevelMetrix.NORMAL_LEVEL)
            yield break;
        if (units.Count(static unit => Likeness.IsPlain(unit.Kind)) is > mostPlain and var plain)
            yield return Fault($"{plain} plain bricks bore everybody");
        if (config.StarScore is [> 0 and var one, var two, var three] && one < two && two < three && (two < Measure.SecondStar * one || three < Measure.ThirdStar * two))
            yield return Fault($"the scores for stars, {one} {two} {three}, lie too close together");
    }
}
