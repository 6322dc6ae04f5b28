using System.Runtime.CompilerServices;

[assembly: Xunit.CollectionBehavior(DisableTestParallelization = true)]
[assembly: Xunit.TestCollectionOrderer(BrickVolley.Tests.Shuffle.Name, "Game.Tests")]
[assembly: Xunit.TestCaseOrderer(BrickVolley.Tests.Shuffle.Name, "Game.Tests")]

namespace BrickVolley.Tests;

static class Start
{
    /// <summary>The tables never change, so they are there before all tests, whatever these put back.</summary>
    [ModuleInitializer]
    internal static void Run()
    {
        ConfigManager.Instance.InitConfig();
        StaticState.Restore();
    }
}
