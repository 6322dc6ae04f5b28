namespace BrickVolley;

/// <summary>Knows which live events run, which are announced, and when those that are over come again.</summary>
[Controls(UIKey.UI_Events)]
public sealed partial class EventsControl(string key) : IUIControl(key)
{
    /// <summary>The time of the last refresh.</summary>
    double curUtcTime;

    /// <summary>The level from which there are events.</summary>
    public int mUnlockLevel;

    /// <summary>Running windows by the family of their event, earliest first.</summary>
    public List<EventData> ETDatas { get; private set; } = [];

    public List<EventData> BLDatas { get; private set; } = [];

    public List<EventData> RDatas { get; private set; } = [];

    /// <summary>Announced windows, the next one first.</summary>
    public List<EventData> UpComDatas { get; private set; } = [];

    /// <summary>Both keep their own times and are only listed here; neither is saved.</summary>
    public EventData? RaceRank { get; private set; }

    public EventData? Halloween { get; private set; }

    IEnumerable<EventData> Running => [.. ETDatas, .. BLDatas, .. RDatas];

    /// <summary>The events that the page lists.</summary>
    public int EventCount => Running.Count() + UpComDatas.Count + (RaceRank is null ? 0 : 1) + (Halloween is null ? 0 : 1);

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    public override void Init() => RefreshData();

    /// <summary>The player has seen what runs.</summary>
    public override void Release()
    {
        foreach (var window in Running)
            Manager.SetEventOld(window.eventSign, true);
    }

    /// <summary>Looks what there is by now. What others read here is as it was at the last look.</summary>
    public void RefreshData()
    {
        mUnlockLevel = DataHelper.GetEventsMinUnlockLv();
        curUtcTime = GameHelper.GetCurTimestamp();
        var unlocked = DataHelper.GetUnlockedEventVos();
        foreach (var row in unlocked)
            Plan(row);
        RaceRank = RaceRankStartControl.IsOpen ? Entry(RaceRank, E_EventSign.RaceRank, Manager.CurSettingInfo.RaceEndTime) : null;
        Halloween = DataHelper.IsHalloweenEventOn() && (NextLevel.Exists || DataHelper.HaveRewardToGet_Halloween())
            ? Entry(Halloween, E_EventSign.Halloween, Manager.CurSettingInfo.halloweenPlayerData!.endTime)
            : null;

        var windows = Manager.CurPlayerInfo.EventDatas.FindAll(CanBePlayed);
        UpComDatas = [.. windows.Where(window => window.StartTime - window.ReadyTime <= curUtcTime && curUtcTime < window.StartTime)
            .OrderBy(static window => window.StartTime).ThenBy(static window => window.eventSign)];
        (ETDatas, BLDatas, RDatas) = (Open(EventsType.EntranceTicket), Open(EventsType.ByLevel), Open(EventsType.Rank));
        repeatedWin = BLDatas.Find(static window => window.eventSign == E_EventSign.WinRepeatedly);
        cactus = BLDatas.Find(static window => window.eventSign == E_EventSign.Cactus);
        Oneshoot = ETDatas.Find(static window => window.eventSign == E_EventSign.OneShot);

        List<EventData> Open(EventsType type) =>
        [
            .. windows.Where(window => window.StartTime <= curUtcTime && curUtcTime < window.EndTime
                    && unlocked.Exists(row => row.eventSign == window.eventSign && row.type == type))
                .OrderBy(static window => window.StartTime),
        ];
    }

    /// <summary>
    /// After the last level of the road nothing invites to win more of them. What the player is owed or still races for stays.
    /// A newer version may have saved events that this one doesn't know.
    /// </summary>
    static bool CanBePlayed(EventData window) => DataHelper.GetEventsVO(window.eventSign) is { } row && (NextLevel.Exists || !row.NeedsRoad
        || DataHelper.HasEventGift(window)
        || window.eventSign == E_EventSign.MedalRank && Manager.CurSettingInfo.MedalRank is MedalStage.Joined or MedalStage.Playing);

    /// <summary>Once a window is over, the next one that isn't takes its place, all counters at the start.</summary>
    void Plan(EventsVO row)
    {
        var last = Manager.CurPlayerInfo.EventDatas.Find(window => window.eventSign == row.eventSign);
        if (last?.EndTime >= curUtcTime || DataHelper.HasEventGift(last))
            return;
        if (last is { eventSign: E_EventSign.OneShot })
        {
            Manager.SetWithDrawnCount(0);
            Manager.CurPlayerInfo.OneShotBuy = false;
        }
        if (last is not null && row.beginTime == "")
            last.IsOld = false;
        if (StartAfter(last, row) is { } start)
            Manager.SetEventData(row.eventSign, start, enterTimes: -1, score: 0, endTime: start + Hours(row.holdTime),
                readyTime: row.readyTime * ConstValue.SecondsOfDay, gettedGift: 0);
        else if (last is not null)
            Manager.DeleteEvent(last);
    }

    /// <returns>Nothing while it is too early, and when the event doesn't come again.</returns>
    double? StartAfter(EventData? last, EventsVO row)
    {
        var (hold, wait) = (Hours(row.holdTime), Hours(row.waitTime));
        if (row.beginTime == "")
            return last is null ? curUtcTime : ComeAgain(last.EndTime);
        var begin = GameHelper.GetUtcTimestamp(row.beginTime);
        if (last is null && begin - row.readyTime * ConstValue.SecondsOfDay < curUtcTime && curUtcTime < begin + hold)
            return begin;
        return begin < curUtcTime ? ComeAgain(begin + hold) : null;

        double? ComeAgain(double end) => wait > 0 ? end + wait + Math.Truncate((curUtcTime - end) / (hold + wait)) * (hold + wait) : null;
    }

    static double Hours(float hours) => hours * ConstValue.SecondsOfHour;

    /// <summary>Rows that show the entry follow it.</summary>
    static EventData Entry(EventData? known, E_EventSign sign, double end)
    {
        known ??= new EventData { eventSign = sign };
        known.EndTime = end;
        return known;
    }
}
