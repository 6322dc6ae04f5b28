using System.Text.Json.Serialization;

namespace BrickVolley;

/// <summary>Counters of the local day: the first look on a new day finds them at 0.</summary>
public sealed partial class PlayerInfo7
{
    /// <summary>Two ends that lie this close are the same midnight.</summary>
    const double sameDaySeconds = 10;

    /// <summary>From there to midnight.</summary>
    const double noon = 12 * ConstValue.SecondsOfHour;

    int day;
    double dayEnd;
    int daysHad;

    /// <summary>
    /// The local day (yyyymmdd) whose goods the player has. It follows the clock, also to an earlier day if the clock had
    /// been ahead; but there are never more days than the calendar had since the first login, and one.
    /// </summary>
    [JsonIgnore]
    public int Day
    {
        get
        {
            var now = GameHelper.GetNowLocalDateTime();
            if (GameHelper.IsPastDay(day, now) && (day == 0 || daysHad <= DaysSinceFirstLogin(now) + 1))
                BeginDay(now);
            return day;
        }
    }

    LimitData? mChristmasData;
    LimitData? mDailyShopAdData;
    LimitData? mDailyShopDiamondData;
    LimitData? mDailyShopFreeData;
    LimitData? mShowFull;
    LimitData? mShowRemoveAds;
    LimitData? mAdReviveData;

    public LimitData ChristmasData { get => Today(ref mChristmasData); set => mChristmasData = value; }
    public LimitData ShowFull { get => Today(ref mShowFull); set => mShowFull = value; }
    public LimitData ShowRemoveAds { get => Today(ref mShowRemoveAds); set => mShowRemoveAds = value; }
    public LimitData AdReviveData { get => Today(ref mAdReviveData); set => mAdReviveData = value; }

    public int DailyShopAdNum { get => Today(ref mDailyShopAdData).num; set => (mDailyShopAdData ??= new()).num = value; }
    public int DailyShopDiamondNum { get => Today(ref mDailyShopDiamondData).num; set => (mDailyShopDiamondData ??= new()).num = value; }
    public int DailyShopFreeNum { get => Today(ref mDailyShopFreeData).num; set => (mDailyShopFreeData ??= new()).num = value; }
    public double DailyShopFreeTime { get => (mDailyShopFreeData ??= new()).time; set => (mDailyShopFreeData ??= new()).time = value; }

    /// <summary>Daily challenges that were completed in time, but whose prize wasn't taken: the home screen pays it.</summary>
    public List<int> OwedChallenges { get; set; } = [];

    /// <summary>Progress in a task of the daily challenge, for the day that ends at <paramref name="time"/>.</summary>
    public void AddDailyActiveTar(EDailyActive index, double time, int num)
    {
        if (index != EDailyActive.GetGold)
            Deeds++;
        if (!DailyActiveFirstShowBoxed)
            return;
        var slot = (int)index;
        if (DailyActiveTarDatas[slot] is { } target && Math.Abs(target.time - time) < sameDaySeconds)
            target.num += num;
        else
        {
            EndTask(slot);
            DailyActiveTarDatas[slot] = new LimitData { time = time, num = num };
        }
        if (num > 0)
            DailyActiveChangeValue[slot] = true;
    }

    /// <summary>The day of this progress is over.</summary>
    internal void EndTask(int slot)
    {
        if (DailyActiveTarDatas[slot] is { } target && DailyActiveTime < target.time - sameDaySeconds
            && DataHelper.GetDailyEventsVO((int)GameHelper.TimeStampToDateTime(target.time - noon + GameHelper.ToLocalTimes).DayOfWeek) is { } challenge
            && (int)challenge.dailyEventType == slot && target.num >= challenge.goalNum)
            OwedChallenges.Add(challenge.id);
        DailyActiveTarDatas[slot] = null;
    }

    void BeginDay(DateTime now)
    {
        daysHad = day == 0 ? DaysSinceFirstLogin(now) + 1 : daysHad + 1;
        day = GameHelper.GetTodayYMD();
        dayEnd = GameHelper.GetTomEarlyMorningTimeStamp();
        // What was taken on a day that is yet to come.
        if (DailyActiveTime > dayEnd)
        {
            // Afterwards nothing would tell that the prize was taken.
            for (var slot = 0; slot < DailyActiveTarDatas.Length; slot++)
                if (DailyActiveTarDatas[slot]?.time > dayEnd + sameDaySeconds)
                    EndTask(slot);
            DailyActiveTime = GameHelper.GetLocalMidnight(now);
        }
        if (DailyBonusTime > dayEnd + GameHelper.ToLocalTimes)
            DailyBonusTime = 0;
    }

    int DaysSinceFirstLogin(DateTime now) =>
        firstLoginTimeSpan == 0 ? 0 : (now.Date - GameHelper.TimeStampToDateTime(firstLoginTimeSpan + GameHelper.ToLocalTimes).Date).Days;

    LimitData Today(ref LimitData? counter)
    {
        counter ??= new LimitData();
        _ = Day;
        if (Math.Abs(counter.time - dayEnd) > sameDaySeconds)
            (counter.num, counter.time) = (0, dayEnd);
        return counter;
    }
}
