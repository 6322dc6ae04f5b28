namespace BrickVolley.Levels;

/// <summary>What a letter of a drawing stands for.</summary>
/// <param name="Strength">Hit points as a share of the level's strongest plain brick; 0 for kinds that have none of their own.</param>
/// <param name="Hits">Hit points that are the same in each level.</param>
sealed record Part(char Letter, BrickType Kind, float Strength = 0, int Hits = 1, int Status = 0)
{
    static readonly Part[] all =
    [
        new('B', BrickType.Bomb2x2, Strength: 1.2f),
        new('Q', BrickType.Bomb3x3, Strength: 1.8f),
        new('H', BrickType.HorizontalBomb, Strength: 0.5f),
        new('V', BrickType.VerticalBomb, Strength: 0.5f),
        new('M', BrickType.Missile, Strength: 0.4f),
        new('L', BrickType.Lighting, Strength: 0.6f),
        new('-', BrickType.LaserHorizontal),
        new('|', BrickType.LaserVertical),
        new('+', BrickType.LaserCross),
        new('G', BrickType.MultiDirection),
        new('R', BrickType.HorizontalRotation),
        new('X', BrickType.CrossRotation),
        new('T', BrickType.RotationCan),
        new('@', BrickType.AddBall),
        new('O', BrickType.Bubble, Strength: 0.5f),
        new('C', BrickType.Coke, Strength: 0.6f),
        new('S', BrickType.Switch, Strength: 0.5f),
        new('Z', BrickType.Switch, Strength: 0.5f, Status: 1),
        new('K', BrickType.Cloud, Strength: 0.5f),
        new('A', BrickType.Cage),
        new('F', BrickType.Balloon),
        new('1', BrickType.Wood1),
        new('2', BrickType.Wood2, Hits: 2),
        new('3', BrickType.Wood3, Hits: 3),
        // The way in, and the way out.
        new('(', BrickType.Portal),
        new(')', BrickType.Portal, Status: 1),
    ];

    static readonly Dictionary<char, Part> byLetter = all.ToDictionary(static part => part.Letter);

    public static bool Knows(char letter) => letter == Board.Free || Board.IsBrick(letter) || byLetter.ContainsKey(letter);

    public static Part Of(char letter) => byLetter[letter];
}
