namespace BrickVolley;

/// <summary>The Halloween collection: when it may begin, and what of it is reached.</summary>
public static partial class DataHelper
{
    static HalloweenPlayerData? Halloween => PlayerInfoManager.instance.CurSettingInfo.halloweenPlayerData;

    static List<HalloweenRewardVO> HalloweenRewards => Get<HalloweenRewardConfig>()?.list ?? [];

    /// <summary>Of the year that is running.</summary>
    public static DateTime GetHalloweenStartDate_DT() => ThisYears(ConstantConfig.HALLOWEEN_EVENT_START_TIME);

    public static DateTime GetHalloweenEndDate_DT() => ThisYears(ConstantConfig.HALLOWEEN_EVENT_END_TIME);

    /// <summary>As yyyymmdd.</summary>
    public static int GetHalloweenStartDate_Int() => GameHelper.ToYMD(GetHalloweenStartDate_DT());

    public static int GetHalloweenEndDate_Int() => GameHelper.ToYMD(GetHalloweenEndDate_DT());

    static DateTime ThisYears(string date) => TableYear.ThisTime(TimeHelper.Parse(date), GameHelper.GetNowLocalDateTime());

    public static int GetHalloweenMaxTokenCount() => HalloweenRewards.LastOrDefault()?.progress ?? 0;

    public static int GetHalloweenMaxRewardLevelCount() => HalloweenRewards.Count;

    public static int HalloweenMaxRewardLevel() => HalloweenRewards.Count;

    /// <summary>Once a year, for players who have enough levels before them to finish it.</summary>
    public static bool CheckEventCanOpen_HalloWeenCollection()
    {
        var level = PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum;
        var (now, start) = (GameHelper.GetNowLocalDateTime(), GetHalloweenStartDate_DT());
        return GameHelper.HaveReceiveTimeResult
            && Halloween is { eventStage: not HalloweenStageEnum.On } last && last.endTime <= GameHelper.ToTimestamp(start)
            && !HaveRewardToGet_Halloween()
            && now >= start && now < GetHalloweenEndDate_DT()
            && level >= ConstantConfig.HALLOWEEN_EVENT_START_LEVEL
            && GameSetting.MaxLevelCount - level >= ConstantConfig.HALLOWEEN_EVENT_END_LEVEL;
    }

    public static bool IsHalloweenEventOn() => Halloween is { eventStage: HalloweenStageEnum.On };

    /// <summary>The collection has begun once, so its ball is known.</summary>
    public static bool NeedShowHalloweenEventBall() => Halloween is { eventStage: not HalloweenStageEnum.Check };

    public static bool CheckEventNeedEnd_HalloWeenCollection() => Halloween is { eventStage: HalloweenStageEnum.On } collection
        && (GameHelper.GetNowLocalTimestamp() >= collection.endTime
            || collection.tokenCount >= GetHalloweenMaxTokenCount() && collection.rewardGotRecord >= collection.rewardMaxCanGetLevel);

    public static void EndHalloweenWhenOver()
    {
        if (CheckEventNeedEnd_HalloWeenCollection())
            EventEnd_HalloWeenCollection();
    }

    /// <summary>What was earned until then can still be taken.</summary>
    public static void EventEnd_HalloWeenCollection()
    {
        if (Halloween is not { eventStage: HalloweenStageEnum.On } collection)
            return;
        collection.eventStage = HalloweenStageEnum.End;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.HalloWeenEventEnd);
    }

    public static int GetPlayerCanGetHalloweenRewardMaxLevel() => HalloweenRewards.Count(row => row.progress <= Halloween?.tokenCount);

    public static bool HaveRewardToGet_Halloween() => Halloween?.rewardGotRecord < GetPlayerCanGetHalloweenRewardMaxLevel();

    /// <summary>The reward that the player is collecting for.</summary>
    public static int GetCurrentDisplayLevelId() =>
        Math.Min(Math.Max(1, (Halloween?.rewardGotRecord ?? 0) + 1), GetHalloweenMaxRewardLevelCount());

    /// <summary>The tokens between the last reward and the next one.</summary>
    public static int GetHalloweenRewardDeno() =>
        Halloween is not { rewardGotRecord: var got } || got >= HalloweenRewards.Count ? 999
            : Math.Max(HalloweenRewards[got].progress - ProgressOf(got), 1);

    /// <summary>How many of them are there.</summary>
    public static int GetHalloweenRewardMole() =>
        Halloween is not { rewardGotRecord: var got, tokenCount: var tokens } || got >= HalloweenRewards.Count ? 0
            : Math.Clamp(tokens - ProgressOf(got), 0, GetHalloweenRewardDeno());

    static int ProgressOf(int rewards) => rewards == 0 ? 0 : HalloweenRewards[rewards - 1].progress;

    /// <summary>Seconds.</summary>
    public static double GetHalloweenLeftTime_Double() => Math.Max(0, (Halloween?.endTime ?? 0) - GameHelper.GetNowLocalTimestamp());

    public static string GetHalloweenLeftTime_String() => IsHalloweenEventOn()
        ? GameHelper.FormatHallowTime(GetHalloweenLeftTime_Double())
        : LanUtil.getValue("event_title_finished");

    /// <summary>A gift of the collection, a resource and its count; beyond the last one that one.</summary>
    public static List<int> GetHalloweenRewardListById(int id) =>
        HalloweenRewards is { Count: > 0 } rows ? rows[Math.Clamp(id, 1, rows.Count) - 1].rewards : [];

    public static int[] GetHalloweenRewardArrayById(int id) => [.. GetHalloweenRewardListById(id)];

    /// <summary>The gift that the player collects for.</summary>
    public static int[] GetHalloweenRewardDisplayArray() => GetHalloweenRewardArrayById(GetCurrentDisplayLevelId());

    /// <summary>The main road's levels are paid in pumpkins.</summary>
    public static void AddHalloweenTokens(int stars)
    {
        if (!IsHalloweenEventOn())
            return;
        Halloween!.tokenCount += ConstantConfig.HALLOWEEN_EVENT_WIN_NUM[stars];
        if (UIManager.Ins.GetUIControl(UIKey.UI_Events) is EventsControl { OpenRepeatedWin: true })
            Halloween.tokenCount += ConstantConfig.HALLOWEEN_EVENT_WIN_BONUS;
        AnalyticsCtrl.Instance.G_halloween_active_data(Halloween.tokenCount, GetCurrentDisplayLevelId());
    }

    /// <summary>All gifts that are reached, the same things in one. The ball comes last: as the first it would be shown alone.</summary>
    public static void GetAllHalloweenRewards()
    {
        if (!HaveRewardToGet_Halloween())
            return;
        var reached = GetPlayerCanGetHalloweenRewardMaxLevel();
        var rewards = HalloweenRewards.Take(reached).Skip(Halloween!.rewardGotRecord).GroupBy(static row => row.rewards[0], static row => row.rewards[1])
            .OrderBy(static same => GetResVO(same.Key) is { resType: ResType.Ball }).SelectMany(static same => new[] { same.Key, same.Sum() }).ToList();
        Halloween.rewardGotRecord = reached;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        PlayerInfoHelper.Instance.Reward(rewards, G_get_scene._active_halloween, RewardUIType.Normal);
    }
}
