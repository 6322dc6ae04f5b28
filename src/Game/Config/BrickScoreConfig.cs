namespace BrickVolley;

/// <summary>
/// When a brick pays its points: never, with the volley's factor, or as they are. What is left when a level is won pays anyway.
/// </summary>
public enum BrickScoreType { None, Hit, Die }

/// <summary>The points of one kind of brick.</summary>
public sealed record BrickScoreVO(int id, BrickType brickKey, int scoreNum, BrickScoreType scoreType) : IConfigRow;

/// <summary>Made from the rows of the kinds. One that is missing here is worth nothing.</summary>
public sealed class BrickScoreConfig : BaseConfig<BrickScoreVO>
{
    protected override void InitConfig() => AddRange(
    [
        .. BrickKind.All
            .Where(static kind => kind.Points is not null)
            .Select(static kind => new BrickScoreVO(kind.Points!.Id, kind.Type, kind.Points.Value, kind.Points.Paid))
            // A state that has no row among the kinds.
            .Append(new(60, BrickType.Ice, 1500, BrickScoreType.Die))
            .OrderBy(static row => row.id),
    ]);
}
