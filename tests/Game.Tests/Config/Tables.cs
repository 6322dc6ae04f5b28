namespace BrickVolley.Tests.Config;

/// <summary>The tables as the game builds them.</summary>
static class Tables
{
    static Tables() => ConfigManager.Instance.InitConfig();

    public static T Get<T>() where T : BaseConfig => ConfigManager.Instance.Get<T>()!;

    /// <summary>A reward list is pairs of a known resource and a count.</summary>
    public static void AssertRewards(object row, List<int> rewards)
    {
        Assert.True(rewards.Count % 2 == 0, $"half a pair in {row}");
        foreach (var pair in rewards.Chunk(2))
        {
            Assert.True(Get<ResConfig>().GetObjectById(pair[0]) is not null, $"no resource {pair[0]} for {row}");
            Assert.True(pair[1] > 0, $"nothing of {pair[0]} in {row}");
        }
    }
}
