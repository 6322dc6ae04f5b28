/*
 * Decides whether the Halloween pack can be sold now, and remembers its purchase by year.
 * PackSales calls EndSale when the pack is bought and saves the settings afterwards.
 */
namespace BrickVolley;

/// <summary>The Halloween pack is sold once a year, between two days of the player's own calendar.</summary>
public sealed class HalloWeenPackDataMgr : PackSales
{
    static DateTime Now => GameHelper.GetNowLocalDateTime();

    protected override IapProductType Type => IapProductType.HalloWeen;

    /// <summary>
    /// Turns negative once the end has passed.
    /// </summary>
    public override double TimeLeft => (DataHelper.GetHalloweenEndDate_DT() - Now).TotalSeconds;

    public override string Countdown => HalloWeenTickTime();

    public bool IsValidTime() => Now > DataHelper.GetHalloweenStartDate_DT() && Now < DataHelper.GetHalloweenEndDate_DT();

    /// <summary>It is on sale.</summary>
    public bool IsValid() => GameHelper.ActiveIsOpen && IsValidTime()
        && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum >= ConstantConfig.HALLOWEEN_EVENT_START_LEVEL
        && !(Settings.HalloWeenPackPurchased && Settings.HalloweenPackYear == Now.Year);

    public string HalloWeenTickTime() => GameHelper.FormatHallowTime(TimeLeft);

    /// <summary>
    /// Zero lets HalloweenPackHome offer the box again.
    /// </summary>
    public void TodayFirstLogin() => Settings.HalloWeenTodayOpenTimes = 0;

    /// <summary>
    /// IsValid compares the stored year with the current one, so a purchase blocks the pack only
    /// until the year changes.
    /// </summary>
    protected override void EndSale() => (Settings.HalloWeenPackPurchased, Settings.HalloweenPackYear) = (true, Now.Year);
}
