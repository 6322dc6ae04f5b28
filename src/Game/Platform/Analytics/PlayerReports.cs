/*
 * Fills the hooks in PlayerLinks, so that player data can report without knowing the analytics
 * classes. Connect has to run before the first report is expected to arrive; afterwards each hook
 * leads to the event, milestone or property code that does the sending.
 */
namespace BrickVolley;

/// <summary>Passes on what the player data has to tell the platform.</summary>
static class PlayerReports
{
    internal static void Connect()
    {
        PlayerLinks.ReportProperty = ReportProperty;
        PlayerLinks.ReportMilestone = GameHelper.SendAeoEvent;
        // A lambda, so the service is looked up at each call and may be set after Connect. The
        // AnalyticsCtrl hooks are bound to the instance that exists now.
        PlayerLinks.SetPublicEventProperties = properties => SDKManager.Analytics?.SetTDPublicEventProperties(properties);
        PlayerLinks.ReportCoins = AnalyticsCtrl.Instance.G_coin_get;
        PlayerLinks.ReportItem = ReportItem;
        PlayerLinks.ReportResource = AnalyticsCtrl.Instance.G_res_get;
        PlayerLinks.CountryCode = () => SDKManager.Instance.NativeMgr.GetCountryCode();
    }

    static void ReportItem(string type, int count, string scene)
    {
        // A gain is one event, and then both properties of that item are brought up to date.
        AnalyticsCtrl.Instance.G_item_get(type, count, scene);
        AnalyticHelper.User_Current_Item(type);
        AnalyticHelper.User_Current_Item_Total(type);
    }

    static void ReportProperty(string property)
    {
        var properties = UserPropertyCtrl.Instance;
        // A new property needs a case here, otherwise it is only logged as an error.
        switch (property)
        {
            case "g_user_is_remove_ad": properties.Property_g_user_is_remove_ad(); break;
            case "g_ball_collection": properties.Property_g_ball_collection(); break;
            case "g_piggy_lv": properties.Property_g_piggy_lv(); break;
            case "g_user_max_level": properties.Property_g_user_max_level(); break;
            case "g_user_current_1003": properties.Property_g_user_current_1003(); break;
            case "g_user_current_1003_total": properties.Property_g_user_current_1003_total(); break;
            default: Log.Error($"No user property is called \"{property}\""); break;
        }
    }
}
