/*
 * Decides which milestones of a new player are reported, and keeps them from being sent twice.
 * Counter values go through SendAeoEvent to both time windows, where SendMilestone checks the age
 * of the account, the table and a saved tag. Guide steps skip those checks and go straight to
 * SendConversion. The return after a week has its own flag in the player data and goes to the
 * attribution service instead.
 */
namespace BrickVolley;

/// <summary>What the advertising networks learn about new players, each thing once.</summary>
public static partial class GameHelper
{
    /// <summary>
    /// Shared by all conversions and cleared before each, so two of them must not be built at the
    /// same time.
    /// </summary>
    static readonly FlatJson jsonData = new();

    /// <summary>The values of each counter that are told within a day of the first login.</summary>
    public static readonly Dictionary<string, List<int>> GOOGLE_AEO_PARAM_24 = new()
    {
        ["ad_level"] = [5, 6, 7, 8, 9, 10, 11, 12],
        ["ad_rv"] = [1, 2, 3, 4, 5],
        ["ad_int"] = [1, 2, 3, 4, 5, 6, 7, 8],
        ["ad_login"] = [2, 3, 4, 5],
        ["ad_online"] = [10, 20, 30, 60, 80, 100, 120],
        ["ad_revive"] = [1, 2, 3, 4, 5],
    };

    /// <summary>The same within two days.</summary>
    public static readonly Dictionary<string, List<int>> GOOGLE_AEO_PARAM_48 = new()
    {
        ["ad_level"] = [5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15],
        ["ad_rv"] = [1, 2, 3, 4, 5],
        ["ad_int"] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
        ["ad_login"] = [2, 3, 4, 5, 6],
        ["ad_online"] = [10, 20, 30, 60, 80, 100, 120],
        ["ad_revive"] = [1, 2, 3, 4, 5],
    };

    /// <summary>The attribution service's name for a player who came back: a setting, six letters and digits.</summary>
    public static string RetentionToken { get; set; } = "";

    /// <param name="eventName">A counter of the tables.</param>
    public static void SendAeoEvent(string eventName, int v)
    {
        // On the first day both windows are open: ad_level 5 sends adword_24h_level_5 and
        // adword_48h_level_5, each under its own tag.
        Send24HoursFireBaseEvent(eventName, v);
        Send48HoursFireBaseEvent(eventName, v);
    }

    public static void Send24HoursFireBaseEvent(string eventName, int v) => SendMilestone(GOOGLE_AEO_PARAM_24, 24, eventName, v);

    public static void Send48HoursFireBaseEvent(string eventName, int v) => SendMilestone(GOOGLE_AEO_PARAM_48, 48, eventName, v);

    public static bool IsArrayContains(List<int> arr, int v) => arr.Contains(v);

    static void SendMilestone(Dictionary<string, List<int>> milestones, int hours, string eventName, int v)
    {
        var firstLogin = (int)PlayerInfoManager.instance.CurPlayerInfo.firstLoginTimeSpan;
        // The window shuts exactly at the hour: with 24, a value reached 86400 seconds after the
        // first login is too late. The table is read only while the window is open, and a name
        // missing from it throws then.
        if ((int)GetCurTimestamp() >= firstLogin + hours * ConstValue.SecondsOfHour || !IsArrayContains(milestones[eventName], v))
            return;
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        // The part after the first underscore names the counter, so ad_online at 30 gives
        // adword_24h_online_30. The same name is the saved tag, so changing its form would send
        // old milestones again.
        var name = $"adword_{hours}h_{eventName.Split('_')[1]}_{v}";
        if (settings.IsTagTrue(name))
            return;
        SendConversion(name, "value", v);
        settings.SetTag(name, true);
    }

    public static void AnalyticsWithdrawnGuide() => SendConversion("adword_new_player", "g_withdraw_free", 1);

    public static void AnalyticsHpUpGuide() => SendConversion("adword_new_player", "g_lead_windows_up", 1);

    public static void AnalyticsNewbeeGuide()
    {
        // Past the first level the guide reports nothing.
        if (PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum == 1)
            SendConversion("adword_new_player", "g_first_level_newbee", 1);
    }

    /// <summary>Once, for a player who is back a week after the first day.</summary>
    public static void SendServerRetentionEvent()
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        if (player.hadRetentionPoint)
            return;
        // Counted from midnight of the first login's day, so the hour of that login doesn't
        // matter. A first login on the 1st at 15:00 gives 6 from the 7th at 0:00, and 13 until the
        // end of the 14th.
        var days = (int)(GetNowUtcDateTime() - TimeStampToDateTime(player.firstLoginTimeSpan).Date).TotalDays;
        if (days is < 6 or > 13)
            return;
        // Leaves before the flag is set, so the event can still go out on a later call once there
        // is a token.
        if (RetentionToken == "")
        {
            Engine.Log.Debug("The retention event has no token");
            return;
        }
        player.hadRetentionPoint = true;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        SDKManager.Analytics?.SendAdjustPoint(RetentionToken, "");
    }

    /// <summary>What events call the kind of the running level.</summary>
    public static string GetGameTypeEvent() => LevelManager.LevelTag switch
    {
        LevelMetrix.ONE_BALL_LEVEVEL => G_level_type._g_one_shot,
        LevelMetrix.SURVIVAL or LevelMetrix.SURVIVALA => G_level_type._g_challenge_level,
        _ => G_level_type._continuous,
    };

    static void SendConversion(string name, string key, int value)
    {
        jsonData.Clear();
        // Without an analytics service the argument isn't evaluated either, so no JSON is built.
        SDKManager.Analytics?.SendAeoPoint(name, jsonData.Add(key, value).ToString());
    }
}
