using System.Runtime.CompilerServices;

namespace BrickVolley;

/// <summary>Tells the analytics service what the player does: the player's state first, then what belongs to the event.</summary>
public sealed partial class AnalyticsCtrl : Singleton<AnalyticsCtrl>
{
    static readonly FlatJson _jsonData = new();

    readonly Queue<Action> waitingReports = new();
    string name = "";
    bool isBuilding;
    bool isReporting;

    AnalyticsCtrl()
    {
    }

    static PlayerInfo7? Player => PlayerInfoManager.instance?.CurPlayerInfo;

    /// <summary>Without a player record there is no state to tell yet.</summary>
    public void AnalyticsCommon()
    {
        if (Player is not { } player)
            return;
        _jsonData
            .Add("g_gold_remaining", player.Diamond)
            .Add("g_abtest_group", "abtest_group")
            .Add("g_game_time", player.TotalRunTime)
            .Add("g_remove_ads_state", player.CloseAds)
            .Add("g_gold_pass_state", player.IsGoldPass)
            .Add("g_life_remaining", player.IsUnlimitSp ? -1 : player.Sp)
            .Add("g_max_life", player.SpMax);
    }

    public void AnalyticsHummerCount() => AddProp("g_item_hummer_count", EPropType.Hammer);

    public void AnalyticsCleanlineCount() => AddProp("g_item_cleanline_count", EPropType.CleanLine);

    public void AnalyticsDoubleballCount() => AddProp("g_item_doubleball_count", EPropType.DoubleBall);

    public void AnalyticsCleanfiveCount() => AddProp("g_item_cleanfive_count", EPropType.CleanFive);

    public void AnalyticsResurrectionCount() => AddProp("g_item_resurrection_count", EPropType.Resurrection);

    /// <summary>A prop that was never owned counts -1 in the record.</summary>
    static void AddProp(string key, EPropType prop) =>
        _jsonData.Add(key, Math.Max(0, Player?.PropNums.ElementAtOrDefault((int)prop) ?? 0));

    /// <summary>
    /// An error in the log. Telling it may fail and log the next one, which must not be told in turn; and it waits
    /// while another event is being built.
    /// </summary>
    public void Act_bug(string g_err_stack, string g_err_debug, int g_err_line, string g_err_file)
    {
        if (isReporting)
            return;
        if (isBuilding)
        {
            waitingReports.Enqueue(() => Act_bug(g_err_stack, g_err_debug, g_err_line, g_err_file));
            return;
        }
        isReporting = true;
        try
        {
            Event().Add(g_err_stack).Add(g_err_debug).Add(g_err_line).Add(g_err_file).Send();
        }
        finally
        {
            isReporting = false;
        }
    }

    /// <summary>Begins the event of the calling method, whose name it bears.</summary>
    AnalyticsCtrl Event([CallerMemberName] string method = "")
    {
        isBuilding = true;
        name = method.ToLowerInvariant();
        _jsonData.Clear();
        AnalyticsCommon();
        return this;
    }

    AnalyticsCtrl Add(string? value, [CallerArgumentExpression(nameof(value))] string key = "")
    {
        _jsonData.Add(key, value);
        return this;
    }

    AnalyticsCtrl Add(int value, [CallerArgumentExpression(nameof(value))] string key = "")
    {
        _jsonData.Add(key, value);
        return this;
    }

    AnalyticsCtrl AddProps()
    {
        AnalyticsHummerCount();
        AnalyticsCleanlineCount();
        AnalyticsDoubleballCount();
        AnalyticsCleanfiveCount();
        AnalyticsResurrectionCount();
        return this;
    }

    void Send()
    {
        isBuilding = false;
        SDKManager.Analytics?.SendPoint(name, _jsonData.ToString());
        while (!isReporting && waitingReports.TryDequeue(out var report))
            report();
    }
}
