namespace BrickVolley;

/// <summary>The survival levels themselves lie behind a tab; here the player hears that they are open.</summary>
public sealed class SurvivalHome : HomePart
{
    public HomeStep Offer()
    {
        var isNew = GameHelper.IsNewSurvival();
        var unlock = isNew
            ? ConfigManager.Instance.Get<ChallengeConfig>()!.list[0].unlock_level_id
            : Math.Max(ConfigManager.Instance.Get<ChallengeAConfig>()!.list[0].unlockLv, 2);
        return Player.CurSurvivalLevelNum == 0 && Player.CurrentLevelNum >= unlock
            ? Offer(isNew ? UIKey.UI_SurvivalOpenBox : UIKey.UI_SurvivalOpenBoxA)
            : HomeStep.Nothing;
    }
}
