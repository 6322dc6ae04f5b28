using System.Globalization;

namespace BrickVolley;

public sealed partial class PlayerSettingInfo
{
    /// <summary>Balls that the timed bonus adds to a battle.</summary>
    const int bonusBalls = 5;

    int mCurReviveId;

    /// <summary>The revive offers count from 1.</summary>
    public int CurReviveId
    {
        get => mCurReviveId;
        set => mCurReviveId = Math.Max(1, value);
    }

    public double MedalRankEndTime => MedalRankStartTime + GameSetting.mMedalTime * ConstValue.SecondsOfHour;

    /// <summary>The player takes part in a round of the medal rank.</summary>
    public bool IsMedalRankRunning => GameHelper.ActiveIsOpen && MedalRank > MedalStage.Open && GameHelper.GetCurTimestamp() < MedalRankEndTime;

    /// <summary>What a win would count there: the fewer tries, the more.</summary>
    public int MedalAtStake => MedalLevelEnterTimes switch
    {
        1 => GameSetting.mMedalGold,
        2 => GameSetting.mMedalSilver,
        _ => GameSetting.mMedalBronze,
    };

    /// <summary>Makes what was read something that the game can go on with, whoever wrote it.</summary>
    public void Mend()
    {
        if (DailyShopNIds.Length != 3)
            (DailyShopNIds, LocalLastSignInTime) = (new int[3], 0);
        Robots = PlayerInfo7.Sized(Robots, 4);
        if (Add5Ball is { } balls)
            balls.num = bonusBalls;
        if (halloweenPlayerData is { } collection)
            (collection.tokenCount, collection.rewardGotRecord) = (Math.Max(0, collection.tokenCount), Math.Max(0, collection.rewardGotRecord));
        if (!DateTime.TryParseExact($"{ReviveLastUpTime}", "yyyyMMddHHmm", CultureInfo.InvariantCulture, DateTimeStyles.None, out _))
            ReviveLastUpTime = 0;
    }

    public bool IsTagTrue(string key) => TagDic.GetValueOrDefault(key);

    public void SetTag(string key, bool value) => TagDic[key] = value;

    public void CurLevelEnterTimesPlus()
    {
        if (IsMedalRankRunning)
            MedalLevelEnterTimes++;
    }

    /// <summary>Extra balls for some more minutes.</summary>
    public void Add5BallLimit(double time)
    {
        Add5Ball ??= new LimitData();
        Add5Ball.num = bonusBalls;
        Add5Ball.time = Math.Max(Add5Ball.time, GameHelper.GetCurTimestamp()) + time * ConstValue.SecondsOfMin;
        Add5Ball.Number = ++PlayerInfoManager.instance.CurPlayerInfo.EventNumber;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    public int GetAdd5Ball() => Add5Ball?.time > GameHelper.GetCurTimestamp() ? Add5Ball.num : 0;

    public void CreateHalloWeenEvent(double startTime, double endTime, int maxToken, int maxLevel) => halloweenPlayerData = new()
    {
        startTime = startTime,
        endTime = endTime,
        maxTokenCount = maxToken,
        rewardMaxCanGetLevel = maxLevel,
        eventStage = HalloweenStageEnum.On,
    };
}
