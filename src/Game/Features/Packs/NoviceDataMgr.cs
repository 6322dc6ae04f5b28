namespace BrickVolley;

/// <summary>The starter pack is sold once, for some days from its unlock level on.</summary>
public sealed class NoviceDataMgr : PackSales
{
    static int Period => GameSetting.mNoviceDay * ConstValue.SecondsOfDay;

    public override double TimeLeft => Settings.NoviceOpenTime + Period - GameHelper.GetCurTimestamp();

    protected override IapProductType Type => IapProductType.NewbeePack;

    /// <summary>It is on sale.</summary>
    public bool Novicing() => !Settings.GottedNoviceGift && TimeLeft > 0
        && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum >= GameSetting.mNoviceUnlockLevel;

    /// <summary>Its days begin with the next level after this one.</summary>
    public bool IsToCome => Settings.NoviceOpenTime == 0
        && PlayerInfoManager.instance.CurPlayerInfo.CurrentLevelNum <= GameSetting.mNoviceUnlockLevel;

    public void TodayFirstLogin() => Settings.NoviveTodayOpenTimes = Settings.NoviceWindowOpenTimes = 0;

    /// <summary>The first week pack may follow at once.</summary>
    protected override void EndSale()
    {
        Settings.GottedNoviceGift = true;
        Settings.NoviceOpenTime -= Period;
        DataCenter.Ins.weekPackDataMgr.CheckWeekPackTime();
    }
}
