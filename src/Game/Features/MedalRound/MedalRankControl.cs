namespace BrickVolley;

[Controls(UIKey.UI_MedalRank)]
public sealed class MedalRankControl(string key) : IUIControl(key)
{
    /// <summary>Where everybody was when the player last looked, counted from 0.</summary>
    readonly Dictionary<(string Name, bool IsMe), int> lastPlaces = [];

    /// <summary>The place found last, counted from 1.</summary>
    public int MyRank { get; private set; }

    /// <summary>The player's row in the table.</summary>
    public MedalRankRobot Me { get; private set; } = new();

    /// <summary>The table, best first.</summary>
    public List<MedalRankRobot> RankDatas { get; private set; } = [];

    /// <summary>The gifts for gold medals, as pairs of a resource and a count, and the points that each takes.</summary>
    public List<int> medalReward { get; } = [];

    public List<int> medalScore { get; } = [];

    static PlayerSettingInfo Settings => PlayerInfoManager.instance.CurSettingInfo;

    public override void Init()
    {
        MedalRankRobotMgr.Ins.OpenRankCheckRobot();
        DataHelper.GetMedalRewardData(medalReward, medalScore);
    }

    public override void Release() { }

    public int GetMyRank()
    {
        Me = new MedalRankRobot(PlayerInfoManager.instance.CurPlayerInfo.Name, 0, isme: true) { score = Settings.MedalScore };
        RankDatas = [.. Settings.MedalRankRobots.Append(Me)
            .OrderByDescending(static row => row.score).ThenBy(static row => row.name, StringComparer.CurrentCulture)];
        return MyRank = RankDatas.IndexOf(Me) + 1;
    }

    /// <summary>The gift that can be taken now, as a resource and a count; the index is 10000 when there is none.</summary>
    public int[]? GetCurReward(out int index)
    {
        DataHelper.GetMedalRewardData(medalReward, medalScore);
        index = medalScore.FindIndex(IsReached);
        if (index >= 0)
            return [medalReward[2 * index], medalReward[2 * index + 1]];
        index = 10000;
        return null;
    }

    /// <summary>Gold medals have reached a gift that wasn't taken yet.</summary>
    public bool HasReward() => DataHelper.GetEventGiftTargets(E_EventSign.MedalRank)?.Exists(IsReached) == true;

    /// <summary>
    /// The prize of the player's place, as a resource and a count; nothing once it was taken. Without a medal there is none,
    /// however few have won any.
    /// </summary>
    public int[]? GetMyRankReward() => Settings.MedalRank == MedalStage.Paid || Settings.MedalScore == 0 ? null : PrizeOf(MyRank);

    /// <summary>Of a round that is over: the player hasn't seen how it ended, or has left without what it brings.</summary>
    public bool OwesResult => Settings.MedalRank == MedalStage.Playing || HasReward()
        || Settings.MedalRank == MedalStage.ResultShown && GetMyRank() > 0 && GetMyRankReward() is not null;

    /// <summary>The player has got that gift.</summary>
    public void MarkTaken(int gift)
    {
        Settings.MedalGotRewardScore = medalScore[gift];
        PlayerInfoManager.instance.SaveSettingDataToDisk();
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshMedalSldAndButton);
    }

    /// <summary>The player has got all that the round brings.</summary>
    public void Close()
    {
        Settings.MedalRank = MedalStage.Paid;
        Settings.MedalRoundsPaid++;
        Settings.MedalGotRewardScore = medalScore.LastOrDefault();
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }

    /// <summary>The player has seen the table as it is now.</summary>
    public void Remember()
    {
        lastPlaces.Clear();
        for (var place = 0; place < RankDatas.Count; place++)
            lastPlaces[(RankDatas[place].name, RankDatas[place].isme)] = place;
    }

    public int? LastPlaceOf(MedalRankRobot row) => lastPlaces.TryGetValue((row.name, row.isme), out var place) ? place : null;

    /// <summary>What a place of the table earns at the end, counted from 1.</summary>
    public static int[]? PrizeOf(int place)
    {
        var prizes = ConstantConfig.MEDAL_EVENT_RANKING_REWARD;
        return place > 0 && 2 * place <= prizes.Count ? [prizes[2 * place - 2], prizes[2 * place - 1]] : null;
    }

    static bool IsReached(int target) => Settings.MedalGotRewardScore < target && target <= Settings.GoldMedalScore;
}
