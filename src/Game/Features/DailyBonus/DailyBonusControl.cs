namespace BrickVolley;

/// <summary>Knows what lies in all three gifts of the day.</summary>
[Controls(UIKey.UI_DailyBonus)]
public sealed class DailyBonusControl(string key) : IUIControl(key)
{
    public int m_dailyRewardPropId { get; private set; }

    public int m_dailyRewardPropCount { get; private set; }

    public override void Init() { }

    public override void Release() { }

    internal void Draw()
    {
        if (Drawn(ConfigManager.Instance.Get<DailyCheckConfig>()?.list ?? []) is [var id, var count, ..])
            (m_dailyRewardPropId, m_dailyRewardPropCount) = (id, count);
    }

    /// <summary>Rows come as often as they weigh; without any weight it is the first.</summary>
    internal static List<int> Drawn(List<DailyCheckVO> rows)
    {
        var weights = rows.Sum(static row => Math.Max(row.check_reward_weight, 0));
        var drawn = weights > 0 ? Rng.Int(0, weights) : 0;
        foreach (var row in rows)
        {
            drawn -= Math.Max(row.check_reward_weight, 0);
            if (drawn < 0 || weights == 0)
                return row.check_reward_info;
        }
        return [];
    }
}
