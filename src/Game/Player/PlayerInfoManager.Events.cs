namespace BrickVolley;

/// <summary>Live events and the survival map.</summary>
public sealed partial class PlayerInfoManager
{
    /// <summary>
    /// What isn't named stays as it is. A start begins a new window; -1 as <paramref name="enterTimes"/> means that the player
    /// hasn't joined it.
    /// </summary>
    public void SetEventData(E_EventSign name,
        double startTime = -1, int enterTimes = -2, int score = -1, double endTime = -1, double readyTime = -1, int gettedGift = -1)
    {
        if (FindEvent(name) is not { } data)
        {
            data = new EventData { eventSign = name, EnterTimes = -1, eventType = DataHelper.GetEventsVO(name)?.type ?? EventsType.EntranceTicket };
            CurPlayerInfo.EventDatas.Add(data);
        }
        if (startTime >= 0)
            (data.StartTime, data.Number) = (startTime, ++CurPlayerInfo.EventNumber);
        if (enterTimes >= -1)
            data.EnterTimes = enterTimes;
        if (score >= 0)
            data.Score = score;
        if (endTime >= 0)
            data.EndTime = endTime;
        if (readyTime >= 0)
            data.ReadyTime = readyTime;
        if (gettedGift >= 0)
            data.GettedGiftNum = gettedGift;
        SaveDataToDisk(0.1f);
    }

    public void SetEventOld(E_EventSign name, bool isold) => FindEvent(name)!.IsOld = isold;

    public void DeleteEvent(EventData data) => Change(player => player.EventDatas.Remove(data));

    public void AddSurivalLevelPlayTimes(int levelNum)
    {
        // Nothing is paid for it, so it brings nothing back that a lost level has cost.
        spBeforePaying = 0;
        if (findSuirvalLevelData(levelNum) is { } level)
            level.PlayTimes++;
        else
            CurPlayerInfo.SurivalLevelData.Add(new SurivalLevelData { LevelNum = levelNum, PlayTimes = 1 });
        SaveDataToDisk(0.1f);
    }

    public SurivalLevelData? findSuirvalLevelData(int levelnum) =>
        CurPlayerInfo.SurivalLevelData.Find(level => level.LevelNum == levelnum);

    EventData? FindEvent(E_EventSign name) => CurPlayerInfo.EventDatas.Find(data => data.eventSign == name);
}
