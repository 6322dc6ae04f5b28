using BrickVolley.Tests.Shell;

namespace BrickVolley.Tests.Road;

/// <summary>
/// Somebody who clicks without a thought. RANDOM_PLAYER_MINUTES lets him play longer; an hour shows most.
/// </summary>
public sealed class RandomPlayerTests : StartTest
{
    /// <summary>Seconds after which something must have changed, whatever was clicked.</summary>
    const float patience = 300;

    static readonly float minutes = float.Parse(Environment.GetEnvironmentVariable("RANDOM_PLAYER_MINUTES") ?? "3");

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 9)]
    [InlineData(3, 25)]
    public void NothingThatHeDoesBreaksTheGame(int seed, int level)
    {
        if (level > 1)
            HasPlayed(level);
        GameStart.Open(new ProgramSettings());
        var player = new RandomPlayer(Host, seed);
        var (place, since) = ("", 0f);
        for (var time = 0f; time < minutes * 60;)
        {
            var start = Clock.UnscaledNow;
            player.Act();
            time += Clock.UnscaledNow - start;
            if (Where() != place)
                (place, since) = (Where(), time);
            Assert.True(time - since < patience, $"After {time:F0} s he can't get away from {place}");
            Errors.RemoveAll(static line => line.Contains("not exist UIkey"));
            Assert.True(Errors.Count == 0, $"After {time:F0} s, at {place}: {string.Join("\n", Errors)}");
            if (App.WantsToQuit)
                StartAgain();
        }
    }

    /// <summary>Closes the window, and finds everything as it was.</summary>
    void StartAgain()
    {
        var before = Belongings();
        Restart(TimeSpan.FromSeconds(1));
        GameStart.Open(new ProgramSettings());
        Host.RunUntil(() => Manager?.CurPlayerInfo is not null);
        Assert.Equal(before, Belongings());
    }

    internal static string Belongings() =>
        $"level {Player.CurrentLevelNum}, diamonds {Player.Diamond}, stars {Player.star}, props {string.Join(" ", Player.PropNums)}, balls {Player.MyBalls.Count}";

    internal static string Where() =>
        $"{Scenes.Name} {UIManager.Ins.CurUI} {string.Join(" ", UIManager.Ins.UIRoot?.GetAllBelow<UIBase>().Select(panel => panel.mUIKey) ?? [])} "
        + $"{BattleBase.Running?.CurBattleState} {BattleBase.Running?.mstep}";
}
