namespace BrickVolley.Levels.Tests;

public class PlayTests
{
    [Fact]
    public void A_good_bot_wins_where_a_random_one_loses()
    {
        using var arena = new Arena();
        var level = LevelFiles.Read(LevelMetrix.NORMAL_LEVEL, 14);
        Assert.True(Enumerable.Range(1, 5).Count(seed => arena.Play(level, LevelMetrix.NORMAL_LEVEL, new Bot(Skill.Good, seed), seed).Won) >= 3);
        Assert.DoesNotContain(Enumerable.Range(1, 5), seed => arena.Play(level, LevelMetrix.NORMAL_LEVEL, new Bot(Skill.Random, seed), seed).Won);
    }
}
