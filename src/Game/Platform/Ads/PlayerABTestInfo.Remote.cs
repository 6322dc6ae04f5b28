/*
 * Turns a remote configuration into the player's test group and its parameters. ParseRemoteGroup
 * is the way in, either from the adverts' callback or from CheckRemoteConfig once the start-up has
 * waited. It picks the received text or the game's own, TakeGroup settles the group, and
 * ParseRemoteParam stores the values. SzLastGroupName is the state that carries over:
 * "unknown_group" means that nothing is decided yet.
 */
using System.Globalization;

namespace BrickVolley;

/// <summary>The remote configuration decides the group once; its parameters count again each time.</summary>
public sealed partial class PlayerABTestInfo
{
    const string unknownGroup = "unknown_group";
    const string defaultGroup = "abtest_group_default";

    public string GetSubcribePanel() => UIKey.UI_Subscribe_A;

    /// <summary>How many chances for an interstitial pass between two at that place.</summary>
    public int GetInterAdSceneInterval(string scene) =>
        typeof(IntAdInterval).GetField(scene)?.GetValue(InterAdInterval) is int count ? count : 0;

    /// <summary>The start-up has waited long enough for the configuration.</summary>
    public void CheckRemoteConfig()
    {
        if (GlobalValue.isRecievedRemote)
            return;
        var ads = SDKManager.Instance.AdsMgr;
        if (ads.GetIsRecieveRemoteConfig())
            ParseRemoteGroup(ads.GetRemoteConfig(), false);
        else
            ParseRemoteGroup("", true);
    }

    /// <param name="enterGame">The game starts without a configuration.</param>
    public void ParseRemoteGroup(string jsonStr, bool enterGame)
    {
        // Set before anything is read, so even an empty or unreadable text keeps CheckRemoteConfig
        // from trying again.
        GlobalValue.isRecievedRemote = true;
        var isLate = GlobalValue.gameLoading;
        var values = isLate || jsonStr == "" ? null : PlatformJson.ReadTexts(jsonStr);
        // Reported before the fallback below, so the result speaks of the received text only.
        AnalyticsCtrl.Instance.G_loaded_config(
            isLate ? G_result._timeout
            : values is not null ? G_result._success
            : enterGame ? G_result._enter_game
            : G_result._fail);
        // Without a text a player of a named group goes on with what the game itself brings along.
        if (!isLate && SzLastGroupName != unknownGroup && SDKManager.Instance.AdsMgr.ConstantConfigStr is { Length: > 0 } own)
            values ??= PlatformJson.ReadTexts(own);
        if (values is not null)
            TakeGroup(values);
        else if (SzLastGroupName == unknownGroup)
        {
            // This choice lasts: from now on TakeGroup turns away any configuration whose group
            // name doesn't contain "abtest_group_default".
            SzLastGroupName = defaultGroup;
            UserPropertyCtrl.Instance.Property_g_user_test_group(defaultGroup);
        }
        else if (isLate)
            return;
        // Skipped only for a late configuration when the group was already decided, as nothing has
        // changed then.
        PlayerInfoManager.instance.SaveABTestToDisk();
    }

    void TakeGroup(Dictionary<string, string> values)
    {
        // A configuration that names no group counts as one for the default group.
        var group = values.GetValueOrDefault(ABTest_Key.WEIGHT_GROUP, defaultGroup);
        if (SzLastGroupName == defaultGroup && !group.Contains(defaultGroup))
            return;
        // Only the first group is stored. With "a" stored and "b" received, "a" stays, while the
        // parameters and the reported user property come from "b".
        if (SzLastGroupName == unknownGroup)
            SzLastGroupName = group;
        ParseRemoteParam(values, group, TakesPart(values.GetValueOrDefault(ABTest_Key.SUPPORT_REG_VERSION)));
    }

    /// <param name="versions">"0" for everybody, or the versions with which a player must have begun.</param>
    static bool TakesPart(string? versions) =>
        versions == "0" || versions is not null
        && PlayerInfoManager.instance.CurPlayerInfo is { RegistVersionName: { Length: > 0 } first } && versions.Contains(first);

    /// <summary>
    /// Keys that are missing leave the present values alone. The group's parameters need
    /// isSupportVersion, but the webview version at the end applies to everybody.
    /// </summary>
    public void ParseRemoteParam(Dictionary<string, string> dict, string szGroup, bool isSupportVersion)
    {
        UserPropertyCtrl.Instance.Property_g_user_test_group(isSupportVersion ? szGroup : defaultGroup);
        if (isSupportVersion)
        {
            mSzIapGroup = dict.GetValueOrDefault(ABTest_Key.IAP_TEST, mSzIapGroup);
            if (dict.TryGetValue(ABTest_Key.BUY_COIN_NO_ADS, out var noAds))
                mBuyCoinNoAds = ConvertStringToBool(noAds);
            if (dict.TryGetValue(ABTest_Key.INTER_CD, out var counts)
                && PlatformJson.Read<Dictionary<string, int>>(counts) is { } intervals)
                ParseInterCD(intervals);
        }
        var webview = dict.GetValueOrDefault(ABTest_Key.WEBVIEW_VERSION);
        // A missing value, or one that isn't a plain whole number, ends the method here and leaves
        // WebviewVersion as it was.
        if (!int.TryParse(webview, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var version))
            return;
        WebviewVersion = version;
        // Without a player record the comparison with null is false, so no check is started.
        if (PlayerInfoManager.instance.CurPlayerInfo?.WebviewVersion < version)
            SDKManager.Instance.NativeMgr.CheckWebviewVersion();
    }

    /// <summary>
    /// Matches each place to a public field of the same name, and passes over names that have none.
    /// An entry main_fail_exit with 2 is what GetInterAdSceneInterval("main_fail_exit") then
    /// returns.
    /// </summary>
    public void ParseInterCD(Dictionary<string, int> dict)
    {
        foreach (var (scene, count) in dict)
            typeof(IntAdInterval).GetField(scene)?.SetValue(InterAdInterval, count);
    }

    /// <summary>
    /// Only the exact lower-case "true" counts; "True" and "1" both give false.
    /// </summary>
    public static bool ConvertStringToBool(string v) => v == "true";
}
