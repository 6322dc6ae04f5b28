namespace BrickVolley;

/// <summary>Interstitials for a band of player levels, both ends included.</summary>
/// <param name="isOpen">Whether there are any.</param>
/// <param name="interval">Seconds between two of them.</param>
public sealed record InterADTimeIntervalVO(int id, int startLevel, int endLevel, bool isOpen, int interval) : IConfigRow;

public sealed class InterADTimeIntervalConfig : BaseConfig<InterADTimeIntervalVO>
{
    protected override void InitConfig() => AddRange(
    [
        //  id from to    open   seconds
        new(1, 1,   15,   false, 0),
        new(2, 16,  100,  true,  70),
        new(3, 101, 200,  true,  60),
        new(4, 201, 300,  true,  50),
        new(5, 301, 400,  true,  40),
        new(6, 401, 9999, true,  30),
    ]);
}
