/*
 * Counts a win for the medal round: a joined round becomes a played one, and while it runs the
 * stake is added to the score, on a first try to the gold score too.
 */
namespace BrickVolley;

/// <summary>The fewer tries a level took, the better its medal.</summary>
public sealed class MedalWin : WinPart
{
    public override int Order => 50;

    public override void Count(int stars)
    {
        MedalRankRobotMgr.Ins.CheckGameRobot();
        if (Settings.MedalRank == MedalStage.Joined)
            Settings.MedalRank = MedalStage.Playing;
        if (!Settings.IsMedalRankRunning)
            return;
        var tries = Settings.MedalLevelEnterTimes;
        // Three tries and more share level 3; with 0 tries nothing is scored below.
        GlobalValue.medalLv = Math.Min(3, tries);
        if (tries > 0)
            Settings.MedalScore += Settings.MedalAtStake;
        if (tries == 1)
            Settings.GoldMedalScore += Settings.MedalAtStake;
        Settings.MedalLevelEnterTimes = 0;
    }
}
