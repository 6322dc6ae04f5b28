/*
 * Builds one flat JSON text out of two lists of names and values, those of the advert service and
 * those of the game's tests. AdsMgrAndroid.Init keeps the result as ConstantConfigStr, and
 * PlayerABTestInfo reads it when no usable configuration has arrived.
 */
namespace BrickVolley;

/// <summary>The remote configuration as it stands until a service sends another. All values are texts.</summary>
static class DefaultConstants
{
    /// <summary>Timings and switches of the advert service; the game itself reads none of them.</summary>
    static (string, string)[] AdvertService =>
    [
        ("config042", "0"),
        ("loadVideoMaxTime", "30"),
        ("shopUrl", ""),
        ("discardNative", "1800"),
        ("config050", ConstValue.androidTerm),
        ("interstitialNPV", "1"),
        ("config051", ConstValue.androidPrivate),
        ("config060", "0"),
        ("config001", "1"),
        ("config005", "1"),
        ("nativeTemplateId", "1"),
        ("discardInterstitial", "1800"),
        ("discardRewardVideo", "1800"),
        ("aolBannerRefreshTime", "30"),
        ("config048", "false"),
        ("delayToNextCache", "5"),
        ("loadTimeCD", "10"),
        ("adLoadWaitingTime", "15"),
        ("interstitialTimeCD", "90"),
        ("config002", "1"),
        ("config003", "1"),
        ("tryCacheTimes", "3"),
        ("videoLoadWaitingTime", "15"),
        ("InterstitialCoverTime", "1.5"),
        ("config043", "0"),
        ("discardMenu", "1800"),
        ("discardVideo", "1800"),
        ("discardBanner", "1800"),
        ("config004", "1"),
        ("config040", "0"),
        ("bannerTimeCD", "30"),
        ("config061", "0"),
        ("config052", "0"),
        ("delayToChangeText", "3"),
        ("nativeRefreshInterval", "30"),
        ("interstitialCD", "30"),
        ("config041", ""),
        ("nativeMenuTimeCD", "30"),
        ("nativeAdsCloseTime", "3"),
        ("bannerRefreshTime", "30"),
        ("config068", "0"),
    ];

    /// <summary>
    /// As a fallback these reach only players of a named group. For one stored as
    /// "abtest_group_default" TakeGroup stops, since "abtest_default" doesn't contain that name.
    /// The INTER_CD value is a JSON text inside the JSON text, with "2" for each place in
    /// SdkConst.Scenes; ParseRemoteParam therefore has to read it a second time.
    /// </summary>
    static (string, string)[] Tests =>
    [
        (ABTest_Key.WEIGHT_GROUP, "abtest_default"),
        (ABTest_Key.WEBVIEW_VERSION, "92"),
        (ABTest_Key.SUPPORT_REG_VERSION, "0"),
        (ABTest_Key.BUY_COIN_NO_ADS, "false"),
        (ABTest_Key.SUPPORT_OLD, "true"),
        (ABTest_Key.IAP_TEST, "b"),
        (ABTest_Key.SURVIVAL, "b"),
        (ABTest_Key.INTER_CD, Json(SdkConst.Scenes.Select(scene => (scene, "2")))),
        ("abtest_name", "default_name"),
    ];

    internal static string Text() => Json([.. AdvertService, .. Tests]);

    /// <summary>
    /// Serves both the whole text and the nested INTER_CD value, which is why it returns a text and
    /// not the object.
    /// </summary>
    static string Json(IEnumerable<(string Key, string Value)> members)
    {
        var json = new FlatJson();
        foreach (var (key, value) in members)
            json.Add(key, value);
        return json.ToString();
    }
}
