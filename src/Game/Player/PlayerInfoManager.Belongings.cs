/*
 * Changes what the player owns: diamonds, gold, props, timed helpers, balls and the piggy bank.
 * The methods write to CurPlayerInfo and then ask for a save, except SetCurBall and SetPigBankLv,
 * which don't. Events for the screens go out after the data has changed, so listeners read the new
 * state.
 */
namespace BrickVolley;

/// <summary>What the player owns.</summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>One grant stays below this.</summary>
    const int tooManyDiamonds = 100000;

    public BallVO? CurBallCfg => DataHelper.GetBallVOByType(CurPlayerInfo.CurBall.ballType);

    public void AddDiamond(int v)
    {
        // A grant of 100000 or more is dropped whole, while negative amounts, as Pay passes them,
        // get through.
        if (v >= tooManyDiamonds)
            return;
        CurPlayerInfo.AddDiamond(v);
        if (v > 0)
            UserPropertyCtrl.Instance.Property_g_user_current_1003_total();
        UserPropertyCtrl.Instance.Property_g_user_current_1003();
        BaseDataChanged();
        SaveData();
    }

    /// <summary>Takes a price in diamonds.</summary>
    /// <param name="use">What they are spent on, for analytics.</param>
    /// <param name="good">The resource that they buy, if analytics asks for it.</param>
    /// <returns>False when the player has too few; then nothing is taken.</returns>
    public bool Pay(int price, string use, int good = 0)
    {
        if (CurPlayerInfo.Diamond < price)
            return false;
        AddDiamond(-price);
        // The price has been taken by now, so the difference between the two totals includes this
        // purchase.
        AnalyticsCtrl.Instance.G_coin_use(use, good, price, CurPlayerInfo.TotalDiamond - CurPlayerInfo.Diamond);
        return true;
    }

    public void AddGold(int v) => Change(player => player.Gold += v);

    public void SetGold(int v) => ChangeShown(player => player.Gold = v);

    public void ChangeProp(EPropType type, int num)
    {
        CurPlayerInfo.ChangeProp(type, num);
        SaveData();
    }

    public void PlusPropUseCount(int index) => Change(player => player.PropUseCounts[index]++);

    public void ChangeLimitAddBall(LimitData data)
    {
        // Numbered before it is added: after EventNumber 4 the grant gets 5.
        data.Number = ++CurPlayerInfo.EventNumber;
        CurPlayerInfo.AddBallLimitDatas.Add(data);
        SaveData();
    }

    /// <summary>
    /// The one caller in PlayerInfoHelper passes a length in seconds as data.time, not an end time
    /// as for ChangeLimitAddBall.
    /// </summary>
    public void ChangeLimitAimNum(LimitData data)
    {
        CurPlayerInfo.AddAimLimitData(data);
        SaveData();
    }

    public void CleanAim() => Change(player => player.mAimLimitDatas.Clear());

    // Balls

    public void SetCurBall(MyBallData v) => CurPlayerInfo.SetCurBall(v);

    /// <summary>For good, and used at once.</summary>
    public void BuyBall(BallType type)
    {
        GlobalValue.buyBalltype = type;
        CurPlayerInfo.BuyBall(type);
        // Looked up after the purchase, so the ball in use is the entry as bought.
        CurPlayerInfo.CurBall = CurPlayerInfo.Owned(type);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
        SaveData();
    }

    /// <summary>Lends a ball until <c>v.time</c>; what was left of an earlier loan is added.</summary>
    public void ChangeBallData(MyBallData v)
    {
        // The ball must not be owned for good: its time of 0 or less would be raised to an end
        // time, making it a loan.
        var now = GameHelper.GetCurTimestamp();
        // With now at 1000, an entry ending at 1600 and v.time at 1300, the 600 s left and the new
        // 300 s give 1900. An entry already over counts from now.
        if (CurPlayerInfo.MyBalls.Find(ball => ball.ballType == v.ballType) is { } owned)
            owned.time = Math.Max(owned.time, now) + v.time - now;
        else
            CurPlayerInfo.MyBalls.Add(v);
        // Comes after both branches, so the entry is there for a new loan and a longer one; v.time
        // - now is the length of this loan alone.
        CurPlayerInfo.Owned(v.ballType).Number = CurPlayerInfo.CountGift(ResId.Ball(v.ballType), v.time - now);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
        SaveData();
    }

    public void RenewBall(BallType type) => Change(player => player.RenewBall(type));

    public void SetBallPreview(BallAnalyData data)
    {
        // A known id only gets its time replaced, so repeated previews don't pile up entries.
        if (CurPlayerInfo.BallPreviewTimes.Find(preview => preview.id == data.id) is { } known)
            known.previewTime = data.previewTime;
        else
            CurPlayerInfo.BallPreviewTimes.Add(data);
        SaveDataToDisk(0.1f);
    }

    public void DailyShopBallAdCountUp() => Change(player => player.DailyShopBallAdCount++);

    public void ResetDailyShopBallAdCount() => Change(player => player.DailyShopBallAdCount = 0);

    public void SetDailyShopAdNum(int num) => Change(player => player.DailyShopAdNum = num);

    // Piggy bank

    public void SetPigBankLv(int lv)
    {
        CurPlayerInfo.SetPigBankLv(lv);
        if (CurPlayerInfo.PigBankLv > 0)
            UserPropertyCtrl.Instance.Property_g_piggy_lv();
    }

    public void PigBankLvPlus() => SetPigBankLv(CurPlayerInfo.PigBankLv + 1);

    /// <summary>
    /// Sends no event; a change that the screens must show at once belongs in ChangeShown.
    /// </summary>
    void Change(Action<PlayerInfo7> change)
    {
        change(CurPlayerInfo);
        SaveDataToDisk(0.1f);
    }

    /// <summary>For what the screens show all the time.</summary>
    void ChangeShown(Action<PlayerInfo7> change)
    {
        change(CurPlayerInfo);
        BaseDataChanged();
        SaveDataToDisk(0.1f);
    }

    static void BaseDataChanged() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BaseDataChange);
}
