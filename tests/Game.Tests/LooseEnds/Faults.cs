namespace BrickVolley.Tests.LooseEnds;

static class Faults
{
    /// <summary>Fails with a line for each.</summary>
    internal static void AssertNone(IEnumerable<string> faults)
    {
        var lines = string.Join("\n", faults);
        Assert.True(lines == "", "\n" + lines);
    }
}
