/*
 * Creates the features' data managers and passes a new day on to those that need it. InitDatas
 * builds them and ends with the first day check; CheckFirstLogin can be called again later and
 * compares the player's day with LocalLastSignInTime in the settings, the mark of the day last
 * handled.
 */
namespace BrickVolley;

/// <summary>Owns the data managers of the features, and tells them of each new local day.</summary>
public sealed class DataCenter
{
    static DataCenter? ins;

    /// <summary>
    /// Created on first use, but its managers stay null until InitDatas.
    /// </summary>
    public static DataCenter Ins => ins ??= new DataCenter();

    bool inited;

    public DailyShopDataMgr dailyShopDataMgr { get; private set; } = null!;
    public WeekPackDataMgr weekPackDataMgr { get; private set; } = null!;
    public NoviceDataMgr noviceDataMgr { get; private set; } = null!;
    public RaceDataMgr raceDataMgr { get; private set; } = null!;
    public ReviveDataMgr reviveDataMgr { get; private set; } = null!;
    public HalloWeenPackDataMgr halloweenPackDataMgr { get; private set; } = null!;
    public GuideDataMgr guideDataMgr { get; private set; } = null!;

    public void InitDatas()
    {
        dailyShopDataMgr = new DailyShopDataMgr();
        weekPackDataMgr = new WeekPackDataMgr();
        noviceDataMgr = new NoviceDataMgr();
        raceDataMgr = new RaceDataMgr();
        reviveDataMgr = new ReviveDataMgr();
        halloweenPackDataMgr = new HalloWeenPackDataMgr();
        guideDataMgr = new GuideDataMgr();
        // Set only after the managers exist, since CheckFirstLogin reaches into them.
        inited = true;
        CheckFirstLogin();
    }

    public void CheckFirstLogin()
    {
        if (!inited)
            return;
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        // As long as the clock isn't trusted, the last day's offers stay.
        if (PlayerInfoManager.instance.SpCheckLock && settings.LocalLastSignInTime != 0)
            return;
        var day = PlayerInfoManager.instance.CurPlayerInfo.Day;
        // Only equality stops here, so a day earlier than the stored one also counts as new.
        if (settings.LocalLastSignInTime == day)
            return;
        Log.Debug("Datacenter:新的一天");
        // Marked before the managers run, so another check on the same day stops above.
        settings.LocalLastSignInTime = day;
        LocalTodayFirstLogin();
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    public void LocalTodayFirstLogin()
    {
        dailyShopDataMgr.InitTodayData();
        weekPackDataMgr.TodayFirstLogin();
        noviceDataMgr.TodayFirstLogin();
        halloweenPackDataMgr.TodayFirstLogin();
    }
}
