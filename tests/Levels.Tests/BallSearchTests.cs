/*
 * Lets BallSearch tune the balls for simulated players whose chance to win follows a known curve,
 * so that its answer can be held against the exact one. Each game takes the balls the search
 * proposes and tells it who won.
 */
namespace BrickVolley.Levels.Tests;

public class BallSearchTests
{
    /// <summary>Players whose wins grow with the balls, one suddenly and one little by little.</summary>
    [Theory]
    [InlineData(60, 0.08, 0.7)]
    [InlineData(140, 0.25, 0.45)]
    [InlineData(35, 0.15, 0.9)]
    public void Some_dozen_games_find_the_balls(double middle, double width, double wanted)
    {
        // Solves the curve in Find for the balls at which the chance is the wanted one: with 60,
        // 0.08 and 0.7 that is about 64.
        var right = middle * Math.Exp(width * Math.Log(wanted / (1 - wanted)));
        var errors = Enumerable.Range(1, 20).Select(seed => Find(seed) / right).Order().ToArray();
        // Of twenty sorted results the two lowest and the two highest may miss, since luck can
        // mislead a search.
        Assert.InRange(errors[2], 0.8, 1.05);
        Assert.InRange(errors[17], 0.95, 1.25);

        double Find(int seed)
        {
            var (search, random) = (new BallSearch(wanted), new Random(seed));
            for (var game = 0; game < 70; game++)
            {
                var balls = search.Balls;
                search.Learn(balls, random.NextDouble() < 1 / (1 + Math.Pow(middle / balls, 1 / width)));
            }
            return search.Balls;
        }
    }

    [Fact]
    public void It_soon_gives_up_a_level_that_nobody_wins()
    {
        var (search, games) = (new BallSearch(0.45), 0);
        // Two losses are too few to give up, and more than ten would waste games.
        for (; !search.IsHopeless; games++)
            search.Learn(search.Balls, won: false);
        Assert.InRange(games, 3, 10);
    }
}
