/*
 * Checks the dates of the week pack's window and, apart from that, the list of rewards along the
 * level road. The window is worked out when the manager is asked, and its bounds are then read
 * from Settings, so the tests move the clock before they ask.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features;

public sealed class PackWindowTests : HomeTest
{
    /// <summary>A window goes from Friday to Friday; the first day here is Thursday, 1 April 2021, at noon.</summary>
    [Theory]
    [InlineData(0, "2021-03-26")]
    [InlineData(0.6, "2021-04-02")]
    [InlineData(7.4, "2021-04-02")]
    public void TheFirstWeekPackBeginsOnItsDay(double daysLater, string start)
    {
        Player.CurrentLevelNum = 150;
        // From Thursday noon, 0.6 days lead to Friday 02:24, in a new window, and 7.4 days to
        // Thursday 21:36, still in that same one.
        Host.Jump = TimeSpan.FromDays(daysLater);

        Assert.True(DataCenter.Ins.weekPackDataMgr.WeekPacking());
        Assert.Equal(GameHelper.ToTimestamp(TimeHelper.Parse(start + " 00:00:00")), Settings.WeekPackStartTime);
        Assert.Equal(7 * ConstValue.SecondsOfDay, Settings.WeekPackEndTime - Settings.WeekPackStartTime);
    }

    [Fact]
    public void AfterALongAbsenceTheWindowThatRunsIsFound()
    {
        Player.CurrentLevelNum = 150;
        DataCenter.Ins.weekPackDataMgr.CheckWeekPackTime();
        var end = Settings.WeekPackEndTime;

        Host.Jump = TimeSpan.FromDays(100);

        Assert.True(DataCenter.Ins.weekPackDataMgr.WeekPacking());
        // 100 days are 14 weeks and 2 days, so a window counted from the day of return would leave
        // a remainder here.
        Assert.Equal(0, (Settings.WeekPackEndTime - end) % (7 * ConstValue.SecondsOfDay));
    }

    [Fact]
    public void TheLevelRoadHoldsAllRewardsAndLandscapesUpToTheLastLevel()
    {
        var road = (LevelRewardControl)UIManager.Ins.GetUIControl(UIKey.UI_LevelReward)!;

        Assert.Equal(10, road.GetNextLevelReward(0).LevelNum);
        // The search begins after the given level, so 10 leads to 20 and not to itself.
        Assert.Equal(20, road.GetNextLevelReward(10).LevelNum);
        Assert.Equal(LevelRewardControl.End, road.GetNextLevelReward(990).type);
        Assert.Equal(100, road.GetLastLevelReward(114)?.LevelNum);
        Assert.Null(road.GetLastLevelReward(9));
        Assert.Equal(990, road.levelRewardList[^2].LevelNum);
        Assert.Equal((LevelRewardControl.Theme, "scene1"), (road.levelRewardList[0].type, road.levelRewardList[0].resourceKey));
        // Index 0 gives the end of the road, not the theme that is first in the list, so these
        // indices don't follow the list's order.
        Assert.Equal(LevelRewardControl.End, road.GetLevelReward(0)?.type);
        Assert.Null(road.GetLevelReward(road.levelRewardList.Count));
    }
}
