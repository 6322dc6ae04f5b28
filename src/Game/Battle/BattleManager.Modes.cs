namespace BrickVolley;

/// <summary>What sets normal, one-shot and survival levels apart.</summary>
public sealed partial class BattleManager
{
    /// <summary>On survival levels the rabbit decides, the rows stay, and only so many volleys are allowed.</summary>
    static bool IsSurvival => LevelManager.LevelTag == LevelMetrix.SURVIVAL;

    protected override bool RowsFall => !IsSurvival;

    protected override bool WinsByTargets => !IsSurvival;

    /// <summary>For rules that show the result themselves: only the turn stops where it is. <see cref="BattleBase.doWin"/> does it all.</summary>
    public void Win() => attempt.IsWon = true;

    /// <summary>As <see cref="Win"/>.</summary>
    public void SurivalModeWin()
    {
        attempt.IsWon = true;
        BookWin();
    }

    /// <summary>The level's own rules declare it lost, and show that themselves.</summary>
    public void Lose() => standing.IsLost = true;

    protected override bool IsLostByVolley => standing.IsLost && !IsSurvival;

    /// <summary>Volleys left on a survival level.</summary>
    public int GetRound() => IsSurvival && LevelManager.Instance.GetLevelConfig() is { } level ? level.RoundCounter - standing.Round : 0;

    protected override void TellRounds()
    {
        if (GetRound() is > 0 and var left)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_Survival_Step, new TEventArgs<int>(left));
    }

    protected override bool IsInDanger() => IsSurvival ? GetRound() == 1 : base.IsInDanger();

    protected override IEnumerator<Wait> FinishFall() => IsSurvival ? FinishSurvivalFall() : base.FinishFall();

    /// <summary>The rabbit needs its time.</summary>
    IEnumerator<Wait> FinishSurvivalFall()
    {
        yield return Wait.Seconds(0.52f);
        yield return Wait.Until(() => standing.Holds == 0);
        if (!standing.IsLost)
            doFinishFall();
    }

    protected override void EndNpcTurn()
    {
        if (IsSurvival)
            Run(EndSurvivalTurn());
        else
            base.EndNpcTurn();
    }

    IEnumerator<Wait> EndSurvivalTurn()
    {
        yield return Wait.Seconds(0.84f);
        yield return Wait.Until(() => standing.Holds == 0);
        if (CurBattleState == BattleStates.NpcTurn)
            doFinishNpcTurn();
    }

    protected override void doFinishNpcTurn()
    {
        // The rabbit is still cheering or falling over.
        if (IsSurvival && (attempt.IsWon || standing.IsLost))
            return;
        if (IsSurvival && GetRound() <= 0)
            doLose();
        else
            base.doFinishNpcTurn();
    }

    /// <summary>How much reward this survival level still holds: each pays once.</summary>
    public void refreshKeynum() => surivalLevelRewardNum =
        LevelManager.LevelNumberToLoad == Player.CurSurvivalLevelNum && SurvivalRow?.challenge_reward is [_, var count, ..] ? count : 0;

    public int GetSurivalRewardNum() => surivalLevelRewardNum;

    public void AddSurivalRewardNum(int n) => surivalLevelRewardNum += n;

    static ChallengeVO? SurvivalRow => ConfigManager.Instance.Get<ChallengeConfig>()?.GetObjectById(LevelManager.LevelNumberToLoad);

    /// <summary>Unless there is no battle, or it has just been left.</summary>
    public static void SetPause(bool value)
    {
        if (Instance.Alive() && Scenes.Name != "MainMenu")
            Instance.IsPause = value;
    }
}
