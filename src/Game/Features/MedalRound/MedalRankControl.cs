namespace BrickVolley;

[Controls(UIKey.UI_MedalRank)]
public sealed partial class MedalRankControl(string key) : IUIControl(key)
{
    /// <summary>The place found last, counted from 1.</summary>
    public int MyRank { get; private set; }

    /// <summary>The gifts for gold medals, as pairs of a resource and a count, and the points that each takes.</summary>
    public List<int> medalReward { get; } = [];

    public List<int> medalScore { get; } = [];

    public override void Init() => DataHelper.GetMedalRewardData(medalReward, medalScore);

    public override void Release() { }

    public int GetMyRank()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return MyRank = 1 + settings.MedalRankRobots.Count(robot => robot.score > settings.MedalScore);
    }

    /// <summary>The gift that can be taken now, as a resource and a count; the index is 10000 when there is none.</summary>
    public int[]? GetCurReward(out int index)
    {
        Init();
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        index = medalScore.FindIndex(target => settings.MedalGotRewardScore < target && target <= settings.GoldMedalScore);
        if (index >= 0)
            return [medalReward[2 * index], medalReward[2 * index + 1]];
        index = 10000;
        return null;
    }

    /// <summary>Gold medals have reached a gift that wasn't taken yet.</summary>
    public bool HasReward()
    {
        var settings = PlayerInfoManager.instance.CurSettingInfo;
        return DataHelper.GetEventGiftTargets(E_EventSign.MedalRank)?
            .Exists(target => settings.MedalGotRewardScore < target && target <= settings.GoldMedalScore) == true;
    }
}
