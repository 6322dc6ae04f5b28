namespace BrickVolley.Levels.Tests;

public class PlayTests
{
    static Outcome Play(Arena arena, int level, Skill skill, int seed) =>
        arena.Play(LevelFiles.Read(LevelMetrix.NORMAL_LEVEL, level), LevelMetrix.NORMAL_LEVEL, new Bot(skill, seed), seed);

    [Fact]
    public void A_good_bot_wins_where_a_random_one_loses()
    {
        using var arena = new Arena();
        Assert.InRange(Wins(Skill.Good), 4, 6);
        Assert.InRange(Wins(Skill.Random), 0, 2);

        int Wins(Skill skill) => Enumerable.Range(1, 6).Count(seed => Play(arena, 14, skill, seed).Won);
    }

    /// <summary>Or levels that are tuned in another order would get other balls.</summary>
    [Fact]
    public void It_makes_no_difference_what_was_played_before()
    {
        int[] levels = [13, 12, 26, 60, 35, 5];
        Assert.Equal(PlayAll(levels), PlayAll(levels.AsEnumerable().Reverse()).AsEnumerable().Reverse());

        static List<Outcome> PlayAll(IEnumerable<int> levels)
        {
            using var arena = new Arena();
            return [.. levels.Select(level => Play(arena, level, Skill.Decent, level))];
        }
    }
}
