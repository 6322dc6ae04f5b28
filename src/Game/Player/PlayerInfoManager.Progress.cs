namespace BrickVolley;

/// <summary>Levels, stars, season pass, tutorials, events.</summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>The daily challenge counts nothing before this level, whatever its settings say.</summary>
    const int firstChallengeLevel = 4;

    /// <summary>Due on the home screen after a won level; with the season pass's stars where it runs.</summary>
    public bool ShowUpAni;

    public bool ShowAddStarAni;

    /// <summary>For the home screen to show.</summary>
    public int GetStarNum;

    /// <summary>How often today's task of the daily challenge went on. No rule reads it.</summary>
    public int DailyActiveCount;

    /// <summary>A main level is won. The battle saves the player once it has settled everything.</summary>
    public void CurrentLevePlusPlus()
    {
        ShowUpAni = true;
        if (GameHelper.ActiveIsOpen)
            ShowAddStarAni = CurPlayerInfo.GoldPassTime > GameHelper.GetCurTimestamp();
        CurPlayerInfo.CurrentLevelPlusPlus();
        UserPropertyCtrl.Instance.Property_g_user_max_level();
        if (!GameHelper.IsIapTestA()
            && CurPlayerInfo.CurrentLevelNum > GameSetting.mNoviceUnlockLevel && CurSettingInfo.NoviceOpenTime == 0)
        {
            CurSettingInfo.NoviceOpenTime = GameHelper.GetCurTimestamp();
            SaveSettingDataToDisk();
        }
        SetTDPublicEventProperties();
        GameHelper.SendAeoEvent("ad_level", CurPlayerInfo.CurrentLevelNum - 1);
    }

    public void SetCurrentLevel(int v)
    {
        CurPlayerInfo.CurrentLevelNum = CurPlayerInfo.LastShowInterAdLevel = v;
        SaveData();
    }

    public void CurLevelEnterTimesPlus()
    {
        CurPlayerInfo.CurLevelEnterTimes++;
        CurSettingInfo.CurLevelEnterTimesPlus();
        SaveSettingDataToDisk();
        SaveDataToDisk(0.1f);
    }

    public void ClearCurLevelEnterTimes() => CurPlayerInfo.CurLevelEnterTimes = 0;

    public void SetTDPublicEventProperties() => SDKManager.Analytics?.SetTDPublicEventProperties(new Dictionary<string, string>
    {
        ["g_c_level_id"] = CurPlayerInfo.CurrentLevelNum.ToString(),
    });

    /// <summary>The stars of a won level; the season pass takes them until its last step is reached.</summary>
    public void AddStar(int n)
    {
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_GET_STAR, new TEventArgs<int>(n));
        var midnight = GameHelper.GetTomEarlyMorningTimeStamp();
        if (n == 3)
            AddDailyActiveTar(EDailyActive.PerfectPass, midnight, 1, false);
        AddDailyActiveTar(EDailyActive.CollectStar, midnight, n, false);
        if (CurPlayerInfo.star >= ClaimRewardControlA.LastStep)
        {
            SaveDataToDisk(0.1f);
            return;
        }
        if (!GameHelper.ActiveIsOpen)
            return;
        CurPlayerInfo.star += n;
        GetStarNum = n;
    }

    /// <param name="time">The end of the day that the progress belongs to.</param>
    public void AddDailyActiveTar(EDailyActive index, double time, int num, bool save)
    {
        if (GlobalValue.curEventSign != E_EventSign.None
            || CurPlayerInfo.CurrentLevelNum < Math.Max(GameSetting.mDailyActiveUnlockLV, firstChallengeLevel))
            return;
        if (GlobalValue.todayData is null)
            GameStart.CheckDailyActiveData();
        if (index == GlobalValue.todayData?.dailyEventType)
            DailyActiveCount++;
        CurPlayerInfo.AddDailyActiveTar(index, time, num);
        if (save)
            SaveDataToDisk(0.1f);
    }

    public void SetDailyActiveTime(double t, bool save)
    {
        CurPlayerInfo.SetDailyActiveTime(t);
        if (save)
            SaveDataToDisk(0.1f);
    }

    // Rewards taken

    public void ChangeAlreadyFreeStar(int v) => ChangeShown(player => player.AlreadyFreeRewardStarCount += v);

    public void ChangeAlreadyGoldPassStar(int v) => ChangeShown(player => player.AlreadyClaimRewardStarCount += v);

    public void ChangeAlreadyLevelRewardNum(int v) => Change(player => player.AlreatyGetReardLevelNum += v);

    // Season pass and offers

    public void SetGoldPass(bool b)
    {
        if (b)
            CurPlayerInfo.GoldPassNumber = ++CurPlayerInfo.EventNumber;
        ChangeShown(player => player.IsGoldPass = b);
    }

    public void SetGoldPassTime(double t) => Change(player => player.GoldPassTime = t);

    public void SetNoviceTime(double t) => Change(player => player.SetNoviceTime(t));

    public void BuyNovice() => Change(player => player.HadBuyNovice = true);

    public void SetPayer() => Change(player => player.IsPayer = true);

    // Tutorials

    public void GuideIdUp() => Change(player => player.GuideId++);

    public void SetGuideId(int v)
    {
        CurPlayerInfo.GuideId = v;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_GUIDEID_CHANGE);
        SaveDataToDisk(0.1f);
    }

    public void NewBrickGuideSet(int level) => Change(player => player.NewBrickGuideLevel = level);

    public void SetWithDrawnGuided() => Change(player => player.WithDrawnGuide = true);

    public void SetRecyleGuide() => Change(player => player.RecyleGuide = true);

    public void SetWithDrawnCount(int n) => Change(player => player.WithDrawnCount = n);
}
