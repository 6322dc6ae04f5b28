namespace BrickVolley;

/// <summary>The Halloween pack is sold once, between two days of the player's own calendar.</summary>
public sealed class HalloWeenPackDataMgr : PackSales
{
    readonly double startTime = GameHelper.GetUtcTimestamp(ConstantConfig.HALLOWEEN_EVENT_START_TIME);
    readonly double endTime = GameHelper.GetUtcTimestamp(ConstantConfig.HALLOWEEN_EVENT_END_TIME);

    protected override IapProductType Type => IapProductType.HalloWeen;

    public override double TimeLeft => endTime - GameHelper.GetNowLocalTimestamp();

    public override string Countdown => HalloWeenTickTime();

    public bool IsValidTime() => GameHelper.GetNowLocalTimestamp() is var now && now > startTime && now < endTime;

    /// <summary>It is on sale.</summary>
    public bool IsValid() => GameHelper.ActiveIsOpen && IsValidTime()
        && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum >= ConstantConfig.HALLOWEEN_EVENT_START_LEVEL
        && !Settings.HalloWeenPackPurchased;

    public string HalloWeenTickTime() => GameHelper.FormatHallowTime(TimeLeft);

    public void TodayFirstLogin() => Settings.HalloWeenTodayOpenTimes = 0;

    protected override void EndSale() => Settings.HalloWeenPackPurchased = true;
}
