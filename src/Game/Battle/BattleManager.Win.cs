/*
 * Books a won level by its tag: one-shot wins go to their screen, survival wins to the survival
 * progress and a diamond reward, and the rest through CountOnTheRoad and then PayOnTheRoad. Both
 * of these go through WinParts, so each part has counted the win before its Diamonds are read. The
 * payment also sets WinReward.
 */
namespace BrickVolley;

/// <summary>What a win brings, by the level's mode.</summary>
public sealed partial class BattleManager
{
    /// <summary>Features that count a won level of the road. The screen that shows them hands them over.</summary>
    public WinPart[]? WinParts;

    /// <summary>Diamonds that the won level has paid, without those that bricks gave.</summary>
    public int WinReward { get; private set; }

    protected override void CountAndPay()
    {
        switch (LevelManager.LevelTag)
        {
            case LevelMetrix.ONE_BALL_LEVEVEL:
                OneShot?.Win();
                break;
            case LevelMetrix.SURVIVAL:
                SurvivalProgress.Pass(LevelManager.LevelNumberToLoad);
                PlayerInfoManager.instance.AddDiamond(surivalLevelRewardNum);
                break;
            default:
                CountOnTheRoad();
                PayOnTheRoad();
                break;
        }
    }

    /// <summary>
    /// Null when that screen is not to be had; ticket and win are then skipped silently.
    /// </summary>
    static OneShotControl? OneShot => UIManager.Ins.GetUIControl(UIKey.UI_OneShot) as OneShotControl;

    void CountOnTheRoad()
    {
        RecordFirstResult();
        CountGoodShot();
        AddPointsOfTheRest();
        var players = PlayerInfoManager.instance;
        players.AddStar(GetStar());
        if (WinParts is null)
            Log.Error("No event counts the won level: the screen around the field has handed over no parts");
        foreach (var part in WinParts ?? [])
            part.Count(GetStar());
        // Only the level the player stands at moves them on: winning level 12 again while at 30
        // leaves 30.
        if (Player.CurrentLevelNum == LevelManager.LevelNumberToLoad)
            players.CurrentLevePlusPlus();
        players.ClearCurLevelEnterTimes();
    }

    void PayOnTheRoad()
    {
        var isHard = LevelManager.IsHard;
        // A campaign's coins replace the constants, they do not add to them: parts of 5 and 3 with
        // a win coin of 10 make 18.
        WinReward = (WinParts?.Sum(static part => part.Diamonds) ?? 0) + (PlayerInfoManager.instance.GetUserCfg() is { } campaign
            ? isHard ? campaign.hardWinCoin : campaign.winCoin
            : isHard ? ConstantConfig.LEVEL_HARD_COIN_REWARD : ConstantConfig.LEVEL_NORMAL_COIN_REWARD);
        Player.EasterCoin += GetCollectCount(WinConditonType.Carrot);
        PlayerInfoHelper.Instance.Reward([ConstantConfig.COIN_ID, WinReward + AddGoldWithBrick], G_get_scene._pass_level, RewardUIType.None);
    }
}
