/*
 * Feeds Trial invented outcomes instead of played games, so that its ball count and its star
 * scores can be checked against known odds. Each test hands its local Play to a trial, which asks
 * it about a Game of some skill, seed and number of balls.
 */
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
            // With 0.002 a ball the odds rise only from 0.72 at 40 balls to 0.76 at 60; with 0.03
            // they pass 1 at 50.
            var wins = game.Skill == Skill.Good ? 1 : game.Balls < 40 ? 0.3 : 0.72 + (game.Balls - 40) * winsABall;
            // The fraction of seed times 0.618 plays the part of luck but repeats from run to run:
            // seed 1 gives 0.618, a win at odds of 0.72 and a loss at 0.3.
            return new() { Won = game.Seed * 0.618 % 1 < wins, Volleys = 10, Idle = game.Balls < 60 ? 0.6f : 0.3f };
        }
    }

    /// <summary>Scores of ten wins in a row, and what the third star should ask for.</summary>
    [Theory]
    [InlineData("usual", "1 2 3 4 5 6 7 8 9 10", "1 1 1 1 1 1 1 1 1 1", 5, 7)]
    [InlineData("most good wins are worth the same", "5 5 5 5 5 5 5 8 8 8", "1 1 1 1 1 1 1 1 1 1", 5, 7)]
    [InlineData("lucky wins are worth as much as usual good ones", "1 2 3 4 5 6 7 8 9 10", "7 7 7 7 7 7 7 7 7 7", 7, 7)]
    [InlineData("lucky wins are worth more at any score", "1 2 3 4 5 6 7 8 9 10", "7 7 7 7 7 7 9 9 9 9", 7, 7)]
    [InlineData("all wins are worth the same", "5 5 5 5 5 5 5 5 5 5", "5 5 5 5 5 5 5 5 5 5", 4, 4)]
    [InlineData("lucky wins are worth more than any good one", "1 2 3 4 5 6 7 8 9 10", "12 12 12 12 12 12 12 12 12 12", 5, 7)]
    public void Three_stars_are_for_some_good_wins_and_fewer_lucky_ones(string _, string good, string lucky, int least, int most)
    {
        var stars = new Trial(Play, LevelMetrix.NORMAL_LEVEL, new(200, "test", Pace.Of("fair"))).FindStars(40);
        // Scores are listed in thousands, so 5 to 7 accepts 5000 to 7999.
        Assert.InRange(stars[2], least * 1000, most * 1000 + 999);

        Outcome Play(Game game) => new() { Won = true, Score = 1000 * int.Parse((game.Skill == Skill.Random ? lucky : good).Split(' ')[game.Seed % 10]) };
    }
}
