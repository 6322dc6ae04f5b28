/*
 * Checks lookups whose result changes with the player's level, the calendar or loaded settings.
 * The constructor calls Start from the PlayerGame base, and xUnit builds a new instance for each
 * case, so it runs before each one. The tests then change the level, the host's time or static
 * settings and ask again.
 */
using BrickVolley.Tests.Player;

namespace BrickVolley.Tests.Config;

/// <summary>Answers that depend on the player, or on the day.</summary>
public sealed class PlayerLookupsTests : PlayerGame
{
    public PlayerLookupsTests() => Start();

    /// <summary>
    /// The new prop is reported on level 13 and no longer on 14, whereas the streak event is still
    /// closed on 17 and open on 18.
    /// </summary>
    [Theory]
    [InlineData(13, ResId.DoubleBall, false)]
    [InlineData(14, null, false)]
    [InlineData(17, null, false)]
    [InlineData(18, null, true)]
    public void A_level_opens_props_and_events(int level, int? prop, bool hasStreak)
    {
        Player.CurrentLevelNum = level;
        Assert.Equal((prop, hasStreak), (DataHelper.GetNewUnlockItem()?.id, DataHelper.GetUnlockedEventVos().Exists(static row => row.eventSign == E_EventSign.WinRepeatedly)));
    }

    [Fact]
    public void The_task_of_the_day_follows_the_calendar()
    {
        Assert.Equal(DayOfWeek.Thursday, GameHelper.GetNowLocalDateTime().DayOfWeek);
        Assert.Equal("perfect_pass", DataHelper.AnalyticDailyActiveType());
        // Three days after Thursday is Sunday, so another task must be reported.
        Host.Jump += TimeSpan.FromDays(3);
        Assert.Equal("first_pass", DataHelper.AnalyticDailyActiveType());
    }

    [Fact]
    public void Loading_the_settings_takes_back_what_a_campaign_changed()
    {
        // The templates have to be added before the load starts. Zeros stand in for a campaign's
        // values, and only the load can bring both back to 20; mCostSp is left alone and stays 1.
        Assets.AddTemplates(typeof(GameSetting).Assembly);
        (GameSetting.mAdAddBallLevel, GameSetting.mFreeReviveMaxLevel) = (0, 0);
        Assert.Equal((0, 0, 1), (GameSetting.mAdAddBallLevel, GameSetting.mFreeReviveMaxLevel, GameSetting.mCostSp));

        var load = Manager.Run(GameSetting.LoadGameSetting());

        Assert.True(Host.RunUntil(() => load.IsDone, 1));
        Assert.Equal((20, 20, 1), (GameSetting.mAdAddBallLevel, GameSetting.mFreeReviveMaxLevel, GameSetting.mCostSp));
    }
}
