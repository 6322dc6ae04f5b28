namespace BrickVolley;

/// <summary>The survival levels themselves lie behind a tab; here the player hears that they are open.</summary>
public sealed class SurvivalHome : HomePart
{
    public HomeStep Offer()
    {
        if (SurvivalProgress.IsRabbitWaiting)
            return Offer(UIKey.UI_SurvivalOpenBox);
        var unlock = Math.Max(ConfigManager.Instance.Get<ChallengeAConfig>()!.list[0].unlockLv, 2);
        return Player.CurSurvivalLevelNum == 0 && Player.CurrentLevelNum >= unlock ? Offer(UIKey.UI_SurvivalOpenBoxA) : HomeStep.Nothing;
    }
}
