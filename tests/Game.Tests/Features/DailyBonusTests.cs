/*
 * Follows the daily bonus from the home icon through its panel to the reward box, and checks the
 * weighted draw behind the prizes. The first test plays one day in sequence, each step relying on
 * the state the last one left; the second calls the draw directly, without a screen.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class DailyBonusTests : HomeTest
{
    [Fact]
    public void OnlyTheFirstGiftThatIsPickedIsGivenAndOnlyOnceADay()
    {
        Visit(GameSetting.DailyBonusUnlockLevelCount + 1);
        GameHelper.HaveReceiveTimeResult = true;
        var icon = Menu.Node.GetBelow<DailyBonusHome>(withInactive: true)!;
        Assert.True(icon.IsDue());

        // Left without a pick, it comes again.
        Show<DailyBonusPanel>(UIKey.UI_DailyBonus).Hide(true);
        Assert.True(icon.IsDue());

        var box = Show<DailyBonusPanel>(UIKey.UI_DailyBonus);
        Host.Run(1.5f);
        var control = UIManager.Ins.Control<DailyBonusControl>(UIKey.UI_DailyBonus);
        var rewards = UIManager.Ins.Control<RewardControl>(UIKey.UI_Reward);
        Click(box.Boxes[2]);
        // The handler is called directly, so a second pick reaches it whether or not the box still
        // takes clicks; the list must still hold one gift.
        box.Boxes[0].Clicked!();
        Assert.Equal([10019, 1, control.m_dailyRewardPropId, control.m_dailyRewardPropCount], rewards.RewardList!);
        Host.Run(1);
        Assert.False(UIManager.Ins.BoxIsOpened(UIKey.UI_DailyBonus));
        UIManager.Ins.Hide(UIKey.UI_Reward, true);
        Host.Run(1);
        Assert.Null(rewards.RewardList);

        Assert.False(icon.IsDue());
        // The first day began at noon.
        Host.Jump = TimeSpan.FromHours(13);
        Assert.True(icon.IsDue());
    }

    [Fact]
    public void PrizesComeAsOftenAsTheyWeigh()
    {
        var rows = new DailyCheckConfig().list;
        const int draws = 20_000;
        var counts = Enumerable.Range(0, draws).Select(_ => DailyBonusControl.Drawn(rows)).CountBy(static prize => prize).ToDictionary();

        // Weights are read as percentages: a weight of 30 must come 5,700 to 6,300 times. The
        // margin of 1.5 points exceeds four standard deviations, so chance alone hardly breaks it.
        foreach (var row in rows)
            Assert.InRange(counts[row.check_reward_info],
                draws * (row.check_reward_weight - 1.5) / 100, draws * (row.check_reward_weight + 1.5) / 100);
        // Without any weight the draw falls back to the first row.
        Assert.Same(rows[0].check_reward_info, DailyBonusControl.Drawn([.. rows.Select(static row => row with { check_reward_weight = 0 })]));
    }
}
