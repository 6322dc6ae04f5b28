using System.Text.Json;

namespace BrickVolley;

/// <summary>
/// Asks a time service how far the device's clock is off, then does what waits for a clock to trust.
/// Without an answer the device's clock has to do.
/// </summary>
public sealed class SystemTimeChecker : Component
{
    const double daysUntilUserType = 3;

    /// <summary>The years 1980 to 2199. A service that names others is at fault; milliseconds would lead beyond the calendar.</summary>
    const long earliest = 315532800, latest = 7258118400;

    /// <summary>Answers with a JSON object whose "unixtime" holds seconds. Empty: the device's clock is the answer.</summary>
    public string TimeServiceUrl = "";

    Routine? corn;

    protected override void OnCreate()
    {
        // Each way home leads through here; what the service said still holds.
        if (!GameHelper.HaveReceiveTimeResult)
            GameHelper.ServerTimeOffset = 0;
        GameHelper.ServerTime = GameHelper.GetCurTimestamp();
    }

    public void StartCheckTime()
    {
        if (GameHelper.ElapsedRealtime is not null)
            RecoredDeviceStartTime();
        GetServerTime();
    }

    public void RecoredDeviceStartTime() =>
        GameHelper.AndroidStartTime = DeviceSeconds() - GameHelper.GetAndroidElapsedTime();

    public void GetServerTime()
    {
        corn?.Stop();
        corn = Run(GetServerTimeEnu());
    }

    IEnumerator<Wait> GetServerTimeEnu()
    {
        Log.Debug("GetServerTimeEnu");
        if (TimeServiceUrl == "")
        {
            TakeAnswer($$"""{"unixtime":{{DeviceSeconds()}}}""");
            yield break;
        }
        if (!WebRequest.IsReachable)
        {
            Log.Debug("GetServerTimeEnu1");
            checkData();
            yield break;
        }
        // Until the answer comes, the player is on the device's date.
        PlayerInfoManager.instance.FollowClock();
        using var request = WebRequest.Get(TimeServiceUrl);
        yield return request;
        if (request.HasNetworkError || request.HasHttpError)
        {
            Log.Warning("--->>>>>REQUEST TIME TIME OUT!");
            checkData();
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
            yield break;
        }
        TakeAnswer(request.Text);
    }

    void TakeAnswer(string text)
    {
        if (ReadTime(text) is { } time)
        {
            GameHelper.ServerTime = time;
            GameHelper.ServerTimeOffset = GameHelper.ServerTime - DeviceSeconds();
            GameHelper.HaveReceiveTimeResult = true;
            Log.Debug($"The time service is {GameHelper.ServerTimeOffset} s ahead");
        }
        checkData();
    }

    static long? ReadTime(string text)
    {
        try
        {
            using var answer = JsonDocument.Parse(text);
            var time = answer.RootElement.GetProperty("unixtime").GetInt64();
            return time is >= earliest and < latest ? time : throw new FormatException("its year is out of range");
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            Log.Error($"TimeCheck Json Exception:{text} text:{text}");
            return null;
        }
    }

    /// <summary>Everything that had to wait for the clock.</summary>
    public void checkData()
    {
        var manager = PlayerInfoManager.instance;
        // If the clock has come back, the player's record is another one from here on.
        manager.SpCheckLock = false;
        var player = manager.CurPlayerInfo;
        var now = GameHelper.GetCurTimestamp();
        if (player.DailyActiveTime == 0)
            manager.SetDailyActiveTime(GameHelper.GetLocalMidnight(GameHelper.GetNowLocalDateTime()), false);
        if (player.firstLoginTimeSpan == 0)
            player.firstLoginTimeSpan = now;
        if (player.firstLoginTime == 0)
            (player.firstLoginTime, player.firstLoginInWeek) = (GameHelper.GetTodayYMD(), GameHelper.GetToDayInWeek());
        if (player.UserType == E_UserType.None && now - player.firstLoginTimeSpan >= daysUntilUserType * ConstValue.SecondsOfDay)
        {
            Log.Debug($"TotalPay:${player.TotalPay}");
            var threshold = Array.FindLastIndex(GameSetting.mIapInfos, pay => player.TotalPay >= pay);
            manager.SetUserType(E_UserType.SR + threshold);
        }
        player.RaceRankInWeekDays ??= [1, 2, 3];
        if (player.LastLoginTime == 0)
            player.LastLoginTime = now;
        manager.CheckTodayFirstLogin();
        manager.CheckUtcTodayFirstLogin();
        DataCenter.Ins.CheckFirstLogin();
        manager.SaveDataToDisk(0.1f);
        (UIManager.Ins.GetUIControl(UIKey.UI_ClaimRewardA) as ClaimRewardControlA)?.CheckGoldPass();
        GameStart.CheckDailyActiveData();
        MedalRankRobotMgr.Ins.CheckMedalRankData();
    }

    static long DeviceSeconds() => (long)GameHelper.GetCurTimestampUnFormat();
}
