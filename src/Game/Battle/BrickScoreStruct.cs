namespace BrickVolley;

/// <summary>What a kind is worth, and when it pays.</summary>
public readonly record struct BrickScoreStruct(BrickType Key, BrickScoreType type, int value);
