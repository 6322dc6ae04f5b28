namespace BrickVolley;

/// <summary>The Halloween pack is sold once, between two days of the player's own calendar.</summary>
public sealed partial class HalloWeenPackDataMgr
{
    readonly double startTime = GameHelper.GetUtcTimestamp(ConstantConfig.HALLOWEEN_EVENT_START_TIME);
    readonly double endTime = GameHelper.GetUtcTimestamp(ConstantConfig.HALLOWEEN_EVENT_END_TIME);

    public bool IsValidTime() => GameHelper.GetNowLocalTimestamp() is var now && now > startTime && now < endTime;

    /// <summary>It is on sale.</summary>
    public bool IsValid() => GameHelper.ActiveIsOpen && IsValidTime()
        && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum >= ConstantConfig.HALLOWEEN_EVENT_START_LEVEL
        && !PlayerInfoManager.instance.CurSettingInfo.HalloWeenPackPurchased;

    public string HalloWeenTickTime() => GameHelper.FormatHallowTime(endTime - GameHelper.GetNowLocalTimestamp());

    public void TodayFirstLogin() => PlayerInfoManager.instance.CurSettingInfo.HalloWeenTodayOpenTimes = 0;
}
