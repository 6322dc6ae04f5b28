using System.Text.RegularExpressions;
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Road;

/// <summary>
/// Somebody who clicks without a thought, and closes the window when he likes. RANDOM_PLAYER_MINUTES lets him play
/// longer; an hour shows most.
/// </summary>
public sealed class RandomPlayerTests : StartTest
{
    /// <summary>Seconds after which something must have changed, whatever was clicked.</summary>
    const float patience = 900;

    static readonly float minutes = float.Parse(Environment.GetEnvironmentVariable("RANDOM_PLAYER_MINUTES") ?? "3");

    static readonly Regex gift = new("\"g_get_scene\":\"(\\w+)\",\"g_get_count\":(\\d+),\"g_get_count_total\"");

    /// <summary>A video pays a level's reward a second time.</summary>
    static readonly Regex doubling = new("g_battle_win_scene\\n.*\"click_rv\"");

    /// <summary>Of earlier runs of the game.</summary>
    int rewardedLevels, diamonds;

    /// <param name="isEasy">Levels that he wins now and then.</param>
    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(2, 8, true)]
    [InlineData(3, 25, false)]
    [InlineData(4, 2, false)]
    [InlineData(5, 10, true)]
    [InlineData(6, 13, false)]
    [InlineData(7, 15, true)]
    [InlineData(8, 41, false)]
    [InlineData(9, 55, true)]
    [InlineData(10, 5, false)]
    public void NothingThatHeDoesBreaksTheGame(int seed, int level, bool isEasy)
    {
        if (isEasy)
            for (var number = level; number < level + 60; number++)
                WriteLevel(number, bricks: 4);
        if (level > 1)
            HasPlayed(level, static () => Manager.SetCompaign(E_Compaign.Normal));
        Open();
        // He shall play and not wait for lives.
        Manager.SetUnlimitSpTime(1e6);
        var (firstLevel, firstDiamonds) = (Player.CurrentLevelNum, Player.TotalDiamond);
        var player = new RandomPlayer(seed);
        var (place, since) = ("", 0f);
        for (var time = 0f; time < minutes * 60;)
        {
            var start = Clock.UnscaledNow;
            var closes = !player.Act(Host);
            time += Clock.UnscaledNow - start;
            if (Where() != place)
                (place, since) = (Where(), time);
            Assert.True(time - since < patience, $"After {time:F0} s he can't get away from {place}");
            Assert.True(!Faults.Any(), $"After {time:F0} s, at {place}: {string.Join("\n", Faults)}");
            if (UIManager.Ins.CurUI == UIKey.UI_Main)
            {
                // The end of the very first battle brings a present.
                var present = firstLevel == 1 && Player.Compaign != E_Compaign.None ? ConstantConfig.INIT_COIN : 0;
                var (levels, given) = Told();
                Assert.Equal((Player.CurrentLevelNum - firstLevel, Player.TotalDiamond - firstDiamonds), (rewardedLevels + levels, diamonds + given + present));
            }
            if (closes || App.WantsToQuit)
                StartAgain();
        }
        Log.Debug($"Seed {seed}: {rewardedLevels + Told().Levels} levels");
    }

    void Open()
    {
        GameStart.Open(new ProgramSettings());
        Host.RunUntil(() => DataCenter.Ins.guideDataMgr is not null);
    }

    /// <summary>Levels paid and diamonds given in this run of the game, as its report of events has them.</summary>
    (int Levels, int Diamonds) Told()
    {
        var report = File.ReadAllText(Path.Combine(Folder, "analytics.log"));
        var gifts = gift.Matches(report);
        return (gifts.Count(match => match.Groups[1].Value == G_get_scene._pass_level) - doubling.Count(report), gifts.Sum(match => int.Parse(match.Groups[2].Value)));
    }

    /// <summary>Closes the window, and finds everything as it was.</summary>
    void StartAgain()
    {
        Host.Close();
        var (levels, given) = Told();
        (rewardedLevels, diamonds) = (rewardedLevels + levels, diamonds + given);
        var before = Belongings();
        Restart(TimeSpan.FromSeconds(1));
        Open();
        Assert.Equal(before, Belongings());
    }

    internal static string Belongings() =>
        $"level {Player.CurrentLevelNum}, diamonds {Player.Diamond}, stars {Player.star}, props {string.Join(" ", Player.PropNums)}, balls {Player.MyBalls.Count}";

    internal static string Where() =>
        $"{Scenes.Name} {UIManager.Ins.CurUI} {string.Join(" ", UIManager.Ins.UIRoot?.GetAllBelow<UIBase>().Select(panel => panel.mUIKey) ?? [])} "
        + $"{BattleBase.Running?.CurBattleState} {BattleBase.Running?.mstep}";
}
