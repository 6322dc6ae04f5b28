namespace BrickVolley;

public sealed partial class PlayerInfo7
{
    int mNewSurvivalLevelNum;
    int mCurSurvivalLevelNum;
    int mSpMax;
    int mSpMaxLimit;
    string mGroup = "";
    bool mCloseAds;

    /// <summary>The rabbit's road lies open, and stays so.</summary>
    public bool HasRabbitRoad => mNewSurvivalLevelNum > 0;

    /// <summary>The player has gone back to the pits from there.</summary>
    public bool IsBackAtPits { get; set; }

    public bool IsOnRabbitRoad => HasRabbitRoad && !IsBackAtPits;

    /// <summary>The next level of the rabbit's road or of the pits; 0 before it is open.</summary>
    public int SurvivalLevelOf(bool rabbit) => rabbit ? mNewSurvivalLevelNum : mCurSurvivalLevelNum;

    /// <summary>On the survival road on which the player is: each counts for itself.</summary>
    public int CurSurvivalLevelNum
    {
        get => SurvivalLevelOf(IsOnRabbitRoad);
        set
        {
            if (IsOnRabbitRoad)
                mNewSurvivalLevelNum = value;
            else
                mCurSurvivalLevelNum = value;
        }
    }

    /// <summary>The next level of each road, for the cloud.</summary>
    public int PitsLevelNum { get => mCurSurvivalLevelNum; set => mCurSurvivalLevelNum = value; }
    public int RabbitLevelNum { get => mNewSurvivalLevelNum; set => mNewSurvivalLevelNum = value; }

    /// <summary>The stamina cap. What the season pass added to it goes when the season is over.</summary>
    public int SpMax
    {
        get
        {
            if (mSpMaxLimit != 0 && GameHelper.GetCurTimestamp() >= GoldPassTime)
                mSpMaxLimit = 0;
            return mSpMax + mSpMaxLimit;
        }
        set => mSpMax = value;
    }

    public bool IsUnlimitSp => GameHelper.GetCurTimestamp() < UnlimitSpTime;

    /// <summary>Extra balls of a normal battle. Grants that ran out are dropped.</summary>
    public int AddBallNum
    {
        get
        {
            var now = GameHelper.GetCurTimestamp();
            AddBallLimitDatas.RemoveAll(grant => grant.time < now);
            return AddBallLimitDatas.Sum(grant => grant.num);
        }
    }

    public int AddAimNum => LimitAddAim?.time > GameHelper.GetCurTimestamp() ? 1 : 0;

    /// <summary>The analytics group; the first one stays.</summary>
    public string Group
    {
        get => mGroup;
        set => mGroup = mGroup == "" ? value : mGroup;
    }

    /// <summary>Bought, or part of a subscription.</summary>
    public bool CloseAds
    {
        get => mCloseAds || Subscibetype != 0;
        set
        {
            mCloseAds = value;
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_RemoveAds);
        }
    }

    /// <summary>What a new player starts with.</summary>
    public void DefaulData()
    {
        hello = "hi!";
        mCurBall = new MyBallData { ballType = BallType.NormalBall };
        MyBalls.Add(mCurBall);
        PropNums = Props([], -1);
        Sp = 10;
        mSpMax = leastSpMax;
    }

    public int GetNewSurvivalLevelNum() => mNewSurvivalLevelNum;

    public void OpenRabbitRoad()
    {
        mNewSurvivalLevelNum = Math.Max(1, mNewSurvivalLevelNum);
        IsBackAtPits = false;
    }

    public void CurrentLevelPlusPlus() => CurrentLevelNum++;

    public void AddDiamond(int v)
    {
        if (v > 0)
        {
            TotalDiamond = Sum(TotalDiamond, v);
            AddDailyActiveTar(EDailyActive.GetGold, GameHelper.GetTomEarlyMorningTimeStamp(), v);
        }
        else if (v < 0)
            Deeds++;
        Diamond = Sum(Diamond, v);
    }

    static int Sum(int had, int more) => (int)Math.Clamp((long)had + more, 0, int.MaxValue);

    public void ChangeProp(EPropType type, int num)
    {
        var slot = (int)type;
        if (slot >= PropNums.Count)
        {
            Log.Error($"prop num list count:{PropNums.Count}");
            return;
        }
        if (num < 0)
            Deeds++;
        PropNums[slot] = Math.Max(0, Math.Max(0, PropNums[slot]) + num);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_ChangeProp);
    }

    public void SetPigBankLv(int lv) => PigBankLv = Math.Min(lv, ConstantConfig.PIGBANK_COIN_ZONE.Count / 3);

    public void ChangeSpMax(int v) => mSpMax += v;

    public void ChangeSpMaxLimit(int v) => mSpMaxLimit += v;

    public void SetDailyActiveTime(double time)
    {
        DailyActiveTime = Math.Truncate(time);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.DATA_DAILYBONUSCHANGE);
    }

    /// <summary>Ignores what lies beyond the calendar.</summary>
    public void SetNoviceTime(double time)
    {
        if (time < GameHelper.ToTimestamp(DateTime.MaxValue))
            NoviceTime = time;
    }

    /// <summary>Lengthens the aim line's bonus by <c>data.time</c> seconds.</summary>
    public void AddAimLimitData(LimitData data)
    {
        LimitAddAim ??= new LimitData();
        LimitAddAim.time = Math.Max(LimitAddAim.time, GameHelper.GetCurTimestamp()) + data.time;
        LimitAddAim.Number = CountGift(ResId.AimLine, data.time);
    }

    /// <returns>The number of the gift.</returns>
    internal int CountGift(int resource, double seconds)
    {
        if (GivenTimes.Find(given => given.num == resource) is not { } sum)
            GivenTimes.Add(sum = new() { num = resource });
        sum.time += seconds;
        return ++EventNumber;
    }

    /// <summary>In seconds. An older state of this record, or an earlier version of the game, may know of less.</summary>
    double GivenSince(PlayerInfo7? before, int resource) => Math.Max(0, Given(resource) - (before?.Given(resource) ?? 0));

    double Given(int resource) => GivenTimes.Find(given => given.num == resource)?.time ?? 0;

    public string GetHashKey() => GUID;
}
