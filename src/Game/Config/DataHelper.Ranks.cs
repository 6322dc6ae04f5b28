namespace BrickVolley;

public static partial class DataHelper
{
    public static MedalGroupVO? GetMedalGroupByGroup(int group) => Get<MedalGroupConfig>()?.list.Find(row => row.group == group);

    public static MedalRateVO? GetMedalRateVO(int level) => Get<MedalRateConfig>()?.list.Find(row => row.level >= level);

    /// <summary>How likely a rival wins a level, from 0 to 1.</summary>
    public static float GetLevelWinRate(int level) => Get<MedalRateConfig>()?.list.Find(row => row.level > level)?.winRate / 100f ?? 0;

    /// <summary>Fills two empty lists with the prizes of the medal round and the scores that earn them.</summary>
    public static void GetMedalRewardData(List<int> medalReward, List<int> medalScore)
    {
        if (medalReward.Count > 0 || medalScore.Count > 0 || GetEventsVO(E_EventSign.MedalRank) is not { } medalRank)
            return;
        if (!IsValidRewards(medalRank.rewardIds))
        {
            Log.Debug("奖牌排行进度奖励配置数据有问题");
            return;
        }
        medalReward.AddRange(medalRank.rewardIds);
        medalScore.AddRange(medalRank.giftTargets);
    }

    /// <summary>The prize of a place in the race; nothing below the last place that has one.</summary>
    public static List<int>? GetRaceRankReward(int rank) => rank is > 0 and <= ConstantConfig.RACE_EVENT_RANKING_NUM
        ? ConstantConfig.RACE_EVENT_RANKING_REWARD.GetRange(2 * rank - 2, 2)
        : null;
}
