namespace BrickVolley;

/// <param name="unlockLv">Players below this level don't get it.</param>
public readonly record struct VarietyTarget(BrickType brickType, int unlockLv);

/// <summary>What a variety brick can become.</summary>
public sealed record VarietyTargetAsset(List<VarietyTarget> bricks);
