namespace BrickVolley;

/// <summary>What the rules of one mode, and the screens of this battle, ask for.</summary>
public sealed partial class BattleManager
{
    /// <summary>For whoever shows the result itself: the turn then stops where it is.</summary>
    public void Win() => isWin = true;

    public void SurivalModeWin() => isWin = true;

    public void Lose() => isLose = true;

    /// <summary>Volleys left on a survival level.</summary>
    public int GetRound() =>
        LevelManager.LevelTag == LevelMetrix.SURVIVAL && LevelManager.Instance.GetLevelConfig() is { } level
            ? level.RoundCounter - mRound
            : 0;

    /// <summary>Books one use of a prop.</summary>
    public void ItemNumChange(EPropType prop) => throw new NotImplementedException("Props aren't built yet");

    /// <summary>How much reward this survival level still holds.</summary>
    public void refreshKeynum() => throw new NotImplementedException("Survival rewards aren't built yet");

    public int GetSurivalRewardNum() => surivalLevelRewardNum;

    public void AddSurivalRewardNum(int n) => surivalLevelRewardNum += n;

    /// <summary>Unless there is no battle, or it has just been left.</summary>
    public static void SetPause(bool value)
    {
        if (Instance.Alive() && Scenes.Name != "MainMenu")
            Instance.IsPause = value;
    }
}
