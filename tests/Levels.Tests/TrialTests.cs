namespace BrickVolley.Levels.Tests;

public class TrialTests
{
    /// <summary>A player who needs some 40 balls to win as often as wanted, and 60 so as not to wait.</summary>
    [Theory]
    [InlineData(0.002, 60, 80, false)]
    [InlineData(0.03, 35, 50, true)]
    public void Balls_spare_a_player_waiting_as_far_as_the_pace_allows(double winsABall, int least, int most, bool isTedious)
    {
        var trial = new Trial(Play, LevelMetrix.NORMAL_LEVEL, new(200, "test", Pace.Of("fair")));
        var balls = trial.FindBalls();
        Assert.InRange(balls, least, most);
        Assert.Equal(isTedious, trial.Boredom(balls) != "");

        Outcome Play(Game game)
        {
            var wins = game.Skill == Skill.Good ? 1 : game.Balls < 40 ? 0.3 : 0.72 + (game.Balls - 40) * winsABall;
            return new() { Won = game.Seed * 0.618 % 1 < wins, Volleys = 10, Idle = game.Balls < 60 ? 0.6f : 0.3f };
        }
    }
}
