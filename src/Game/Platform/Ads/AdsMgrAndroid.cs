/*
 * Passes advert and remote configuration requests through a bridge object, which Init creates, so
 * Init has to come before any method that uses the bridge. ShowRewardVideo either starts a video
 * or opens RewardAdMaskPanel, which polls IsRewardVideoReady and repeats the request with the key
 * and type left in GlobalValue. An arriving configuration enters by ConfigConstantCallBack, which
 * hands it to the player's test group and then reads the game's own constants for
 * GetConstantOfSDk.
 */
namespace BrickVolley;

public sealed class AdsMgrAndroid : IAdsMgrInterface
{
    CallMgrAndroid _call = null!;
    /// <summary>
    /// Filled by ConfigConstantCallBack alone; until that has run, GetConstantOfSDk answers every
    /// key with an empty text.
    /// </summary>
    Dictionary<string, string> UserConstantDic = [];
    string? rewardScene;

    public override void Init()
    {
        _call = new CallMgrAndroid("AdsBridge");
        // ParseRemoteGroup falls back on this text, so it must be set before a configuration is
        // handled.
        ConstantConfigStr = DefaultConstants.Text();
    }

    public override void Start() => _call.Call("Start");

    public override bool IsRewardVideoReady() => _call.Call<bool>("isRewardVideoReady");

    /// <summary>Without a video at hand a mask waits a few seconds for one.</summary>
    public override bool ShowRewardVideo(string key, EAdType type)
    {
        rvType = type;
        // A type for which SceneOf gives null keeps the previous name, which is itself null before
        // the first named video.
        rewardScene = SceneOf(type) ?? rewardScene;
        AnalyticsCtrl.Instance.G_rv_video(rewardScene, G_rv_video_g_act._try);
        if (!IsRewardVideoReady())
        {
            (GlobalValue.rewardScene, GlobalValue.rewardType) = (key, type);
            UIManager.Ins.Show(UIKey.UI_RewardAdMaskPanel);
            return false;
        }
        AnalyticsCtrl.Instance.G_rv_video(rewardScene, G_rv_video_g_act._show);
        _call.Call("ShowRewardVideo", key);
        // Counted only once the video was asked for, and raised before use: after 4 earlier videos
        // the event carries 5.
        var shown = ++PlayerInfoManager.instance.CurSettingInfo.RewardVideoCount;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        GameHelper.SendAeoEvent("ad_rv", shown);
        return true;
    }

    public override bool IsInterstitialReady() => _call.Call<bool>("isInterstitialReady");

    /// <summary>
    /// The readiness check comes first, so the bridge isn't asked to show anything while none is
    /// ready.
    /// </summary>
    public override bool ShowInterstitial(string scene) =>
        IsInterstitialReady() && _call.Call<bool>("ShowInterstitialADWithScene", scene);

    /// <summary>Without a text that can be read the group is left alone: the start-up asks for one later.</summary>
    public override void ConfigConstantCallBack(string jsonStr)
    {
        Log.Debug("ozk_constant:" + jsonStr);
        if (jsonStr != "" && PlatformJson.ReadTexts(jsonStr) is not null)
            PlayerInfoManager.instance.CurAbTestInfo?.ParseRemoteGroup(jsonStr, false);
        // Reads the game's own constants, not jsonStr: what has just arrived never shows up in
        // GetConstantOfSDk.
        if (ConstantConfigStr != "")
            UserConstantDic = PlatformJson.ReadTexts(ConstantConfigStr) ?? [];
    }

    public override string GetIdfa() => _call.Call<string>("GetIdfa") ?? "";

    public override string GetConstantOfSDk(string key) => UserConstantDic.GetValueOrDefault(key, "");

    public override bool GetIsRecieveRemoteConfig() => _call.Call<bool>("GetIsRecieveRemoteConfig");

    public override string GetRemoteConfig() => _call.Call<string>("GetRemoteConfig") ?? "";

    public override int getCompaignType() => _call.Call<int>("getCompaignType");

    /// <summary>
    /// The key is the field's own name, so renaming the field changes the key that callers must
    /// pass.
    /// </summary>
    public override string? getPropertyByKey(string key) => key == nameof(rewardScene) ? rewardScene : "";

    /// <summary>The trial of the Santa ball has no name of its own and goes by that of the video before it.</summary>
    static string? SceneOf(EAdType type) => type switch
    {
        EAdType.EAdType_ReadyDoubleBall => G_rv_scene._ready_scene,
        EAdType.EAdType_SpBox when GlobalValue.isMainMenuOpenSpBox => G_rv_scene._power_scene,
        EAdType.EAdType_SpBox => G_rv_scene._lose_power_scene,
        EAdType.EAdType_Revive => G_rv_scene._fail_scene,
        EAdType.EAdType_SurvivalRevive => G_rv_scene._survival_scene_revive,
        EAdType.EAdType_DailyShopPush => G_rv_scene._shop_scene_daily_prop,
        EAdType.EAdType_DailyShopAd => G_rv_scene._shop_scene_get_coin,
        EAdType.EAdType_DoubleReward => G_rv_scene._win_scene_normal,
        EAdType.EAdType_SurvivalDoubleReward => G_rv_scene._win_scene_survival,
        EAdType.EAdType_LoseRetryDoubleBall => G_rv_scene._lose_retry_add_ball,
        _ => null,
    };
}
