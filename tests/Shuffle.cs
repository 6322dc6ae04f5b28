using Xunit.Abstractions;
using Xunit.Sdk;

namespace BrickVolley.Tests;

/// <summary>Runs all tests in a random order when SHUFFLE holds a number; the same number gives the same order again.</summary>
public sealed class Shuffle : ITestCaseOrderer, ITestCollectionOrderer
{
    public const string Name = "BrickVolley.Tests.Shuffle";

    static readonly string? seed = Environment.GetEnvironmentVariable("SHUFFLE");

    public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> cases) where T : ITestCase => Mix(cases, test => test.UniqueID);

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        Mix(collections, collection => collection.DisplayName);

    static IEnumerable<T> Mix<T>(IEnumerable<T> items, Func<T, string> name)
    {
        if (string.IsNullOrEmpty(seed))
            return items;
        var mixed = items.OrderBy(name, StringComparer.Ordinal).ToArray();
        new Random(int.Parse(seed)).Shuffle(mixed);
        return mixed;
    }
}
