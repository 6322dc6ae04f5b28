namespace BrickVolley;

/// <summary>
/// Which revive pack a lost battle offers: the next larger one after each purchase, a smaller one again after every two
/// days without.
/// </summary>
public sealed class ReviveDataMgr
{
    const int hoursOfStep = 48;

    readonly List<ReviveData> datas;

    /// <summary>The pack on offer; null when there are none.</summary>
    public ReviveData? reviveData { get; private set; }

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    public ReviveDataMgr()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.BATTLE_SHOW_LOSE, RefreshReviveData);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_PurchaseSuccess, OnPurchaseSuccessCallback);
        datas = [.. DataHelper.GetPurchaseVOsByType(IapProductType.RevivePack).Select(ReviveData.FromCfg)];
        reviveData = GetReviveData();
    }

    public ReviveData? GetReviveData()
    {
        if (datas.Count == 0)
            return null;
        Settings.CurReviveId = Math.Clamp(Settings.CurReviveId, 1, datas.Count);
        if (Settings.CurReviveId > 1 && Settings.ReviveLastUpTime < GameHelper.GetTodayYMDHM())
            StepDown();
        return Current;
    }

    ReviveData? Current => datas.Find(static data => data.reviveType == Settings.CurReviveId);

    /// <summary>What is left of the last two days goes on counting.</summary>
    static void StepDown()
    {
        var since = GameHelper.YMDHMToDateTime(Settings.ReviveLastUpTime);
        var steps = (int)((GameHelper.GetNowLocalDateTime() - since).TotalHours / hoursOfStep);
        Settings.CurReviveId -= steps;
        Settings.ReviveLastUpTime = GameHelper.DateTimeToYMDHM(since.AddHours(steps * hoursOfStep));
    }

    void RefreshReviveData(EventArgsBase? args) => reviveData = GetReviveData();

    void OnPurchaseSuccessCallback(EventArgsBase? args)
    {
        if (reviveData is { } offered && args is TEventArgs<string> bought && bought.Data == offered.productId)
            reviveData = DoUpRevive();
    }

    public ReviveData? DoUpRevive()
    {
        Settings.CurReviveId = Math.Min(Settings.CurReviveId + 1, datas.Count);
        Settings.ReviveLastUpTime = GameHelper.GetTodayYMDHM();
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        return Current;
    }
}
