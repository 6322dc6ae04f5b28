namespace BrickVolley;

/// <summary>What a letter in the drawing of a level stands for. Any character will do that no brick of that size has.</summary>
/// <param name="Strength">Hit points as a share of the level's strongest plain brick; 0 for kinds that have none of their own.</param>
/// <param name="Hits">Hit points that are the same in each level.</param>
public sealed record BrickLetter(char Letter, float Strength = 0, int Hits = 1, int Status = 0);
