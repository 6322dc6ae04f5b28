namespace BrickVolley;

/// <summary>Diamonds that a won level puts into the piggy bank, by its stars.</summary>
/// <param name="hardLevel">1 for a normal level, 2 for a hard one.</param>
public sealed record PigBankGoldVO(int id, int hardLevel, int pbLevel, int oneStar, int twoStar, int threeStar) : IConfigRow;

public sealed class PigBankGoldConfig : BaseConfig<PigBankGoldVO>
{
    protected override void InitConfig() => AddRange(
    [
        new(1, 1, 1, 120, 160, 200),
        new(2, 2, 1, 140, 200, 240),
        new(3, 1, 2, 180, 240, 300),
        new(4, 2, 2, 200, 300, 360),
        new(5, 1, 3, 300, 400, 500),
        new(6, 2, 3, 300, 450, 600),
        new(7, 1, 4, 360, 480, 600),
        new(8, 2, 4, 450, 600, 720),
    ]);
}
