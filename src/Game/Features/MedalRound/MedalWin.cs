namespace BrickVolley;

/// <summary>The fewer tries a level took, the better its medal.</summary>
public sealed class MedalWin : WinPart
{
    public override int Order => 50;

    public override void Count()
    {
        if (Settings.MedalRank == 2)
            Settings.MedalRank = 3;
        if (!Settings.IsMedalRankRunning)
            return;
        var tries = Settings.MedalLevelEnterTimes;
        GlobalValue.medalLv = Math.Min(3, tries);
        if (tries > 0)
            Settings.MedalScore += Settings.MedalAtStake;
        if (tries == 1)
            Settings.GoldMedalScore += Settings.MedalAtStake;
    }
}
