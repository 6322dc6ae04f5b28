namespace BrickVolley;

/// <summary>What a brick is worth.</summary>
/// <param name="Id">Its row in <see cref="BrickScoreConfig"/>: new ones follow the last.</param>
public sealed record BrickPoints(int Id, int Value, BrickScoreType Paid = BrickScoreType.Die);
