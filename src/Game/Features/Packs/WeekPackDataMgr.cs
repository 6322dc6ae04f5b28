namespace BrickVolley;

/// <summary>The week pack is sold in one window after the other, each from the same day of the week on.</summary>
public sealed class WeekPackDataMgr : PackSales
{
    static int Period => GameSetting.mWeekPackDay * ConstValue.SecondsOfDay;

    protected override IapProductType Type => IapProductType.WeekPack;

    public override double TimeLeft => Settings.WeekPackEndTime - GameHelper.GetCurTimestamp();

    /// <summary>Opens the first window, and the next one when the last is over.</summary>
    public void CheckWeekPackTime()
    {
        if (Period <= 0)
            return;
        if (Settings.WeekPackEndTime == 0)
        {
            OpenFirstWindow();
            return;
        }
        var late = GameHelper.GetCurTimestamp() - Settings.WeekPackEndTime;
        if (late <= 0)
            return;
        Settings.WeekPackEndTime += (int)Math.Ceiling(late / Period) * Period;
        Settings.WeekPackStartTime = Settings.WeekPackEndTime - Period;
    }

    /// <summary>It is on sale.</summary>
    public bool WeekPacking()
    {
        CheckWeekPackTime();
        var now = GameHelper.GetCurTimestamp();
        return Period > 0 && now > Settings.WeekPackStartTime && now < Settings.WeekPackEndTime;
    }

    /// <summary>Its box may open by itself today.</summary>
    public bool CheckShowWeekPack() => Settings.AutoShowWeekPack && WeekPacking();

    public void TodayFirstLogin() => Settings.AutoShowWeekPack = true;

    /// <summary>It comes back with the next window.</summary>
    protected override void EndSale()
    {
        Settings.WeekPackStartTime += Period;
        Settings.WeekPackEndTime += Period;
    }

    static void OpenFirstWindow()
    {
        if (PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum < GameSetting.mWeekPackUnlockLevel
            || DataCenter.Ins.noviceDataMgr.Novicing())
            return;
        var daysSinceStart = (GameHelper.GetUtcToDayInWeek() - GameSetting.mWeekPackStartInWeek + 7) % 7;
        Settings.WeekPackStartTime = (int)GameHelper.ToTimestamp(GameHelper.GetNowUtcDateTime().Date.AddDays(-daysSinceStart));
        Settings.WeekPackEndTime = Settings.WeekPackStartTime + Period;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }
}
