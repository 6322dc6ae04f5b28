namespace BrickVolley;

/// <summary>Once a level is won, the race may show itself at home.</summary>
public sealed class RaceWin : WinPart
{
    public override int Order => 60;

    public override void Count(int stars)
    {
        Settings.LastGameEndTime = GameHelper.GetCurTimestamp();
        if (Player.ShowRaceRank == RaceStage.Fresh)
            Player.ShowRaceRank = RaceStage.Won;
    }
}
