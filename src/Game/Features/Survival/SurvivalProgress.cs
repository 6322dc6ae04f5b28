namespace BrickVolley;

/// <summary>What both kinds of survival have in common: how a level is entered, and how the player gets on to the next.</summary>
public static class SurvivalProgress
{
    /// <summary>"Rescue 2" and "Trip 2": a level, to the player, is one of the main road.</summary>
    internal const string RescueKey = "ui_survival_rescue", TripKey = "ui_survival_trip";

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>All pits are empty, and the player has yet to hear of the rabbit.</summary>
    public static bool IsRabbitWaiting => !Player.HasRabbitRoad && Player.CurSurvivalLevelNum > DataHelper.GetChallengeAVOs()?.Count;

    /// <summary>The map that the player has left last, and the rabbit's at first.</summary>
    public static string Map => MapOf(GameHelper.IsNewSurvival());

    /// <summary>The map on which something is left to play; where that doesn't tell, the last one.</summary>
    public static string MapToPlay
    {
        get
        {
            var rabbit = GameHelper.IsNewSurvival();
            return !HasMore(rabbit) && HasMore(!rabbit) ? MapOf(!rabbit) : Map;
        }
    }

    static string MapOf(bool rabbit) => rabbit ? UIKey.UI_SurvivalMap : UIKey.UI_SurvivalMapPanelA;

    static bool HasMore(bool rabbit)
    {
        var levels = rabbit ? ConfigManager.Instance.Get<ChallengeConfig>()?.list.Count : DataHelper.GetChallengeAVOs()?.Count;
        return Player.SurvivalLevelOf(rabbit) is > 0 and var level && level <= levels;
    }

    /// <summary>A level was won. It only leads on from the one that the player had reached; older ones can be played again.</summary>
    /// <returns>Whether the player has come a level further.</returns>
    public static bool Pass(int level)
    {
        if (Player.CurSurvivalLevelNum != level)
            return false;
        Player.CurSurvivalLevelNum++;
        GlobalValue.showSurvivalUp = true;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        return true;
    }

    /// <summary>The player has them at once; the map shows how they arrive.</summary>
    public static void PayKeys(int keys)
    {
        Player.KeyNum += keys;
        GlobalValue.SurvivalKeyAdd += keys;
        PlayerInfoManager.instance.SaveData();
    }

    public static void EnterBattle(int level)
    {
        LevelManager.Entry = new(LevelMetrix.SURVIVAL, level);
        LoadingControl.Go(LevelManager.BattleScene);
        // Else it shows between the loading screen and the battle's own page.
        UIManager.Ins.Hide(UIManager.Ins.CurUI ?? "", true);
    }
}
