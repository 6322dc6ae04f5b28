namespace BrickVolley;

/// <summary>What a lost battle offers: one more try for a video or for diamonds.</summary>
public static partial class GameHelper
{
    static LimitData Revived => PlayerInfoManager.instance.CurPlayerInfo.AdReviveData;

    /// <summary>By the player's campaign; without one, videos always revive.</summary>
    public static bool ShowAdRevive_User => PlayerInfoManager.instance.GetUserCfg() is not { } campaign || Revived.num < campaign.adRevive;

    public static bool ShowCostGoldRevive_User => !ShowAdRevive_User;

    /// <summary>The first revive is paid by a video, those after it with diamonds.</summary>
    public static bool ShowAdRevive => Revived.num == 0;

    public static bool ShowCostGoldRevive => !ShowAdRevive;

    /// <summary>Every player is in the same test group; the one that the advert service names is kept for the reports.</summary>
    public static string GetGroup()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (player.Group == "" && SDKManager.Instance.AdsMgr.GetConstantOfSDk("groupc") is { Length: > 0 } group)
        {
            player.Group = group;
            PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        }
        return "revive_ad_1";
    }

    public static string GetGroup(string key) => "iap_test_a";
}
