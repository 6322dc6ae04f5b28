namespace BrickVolley;

/// <summary>What each kind of brick is worth, as a table for other programs.</summary>
static class BrickScoreList
{
    public static string File => Path.Combine(App.DataFolder, "MyPath.txt");

    /// <summary>Behind what the file already holds.</summary>
    public static void GenerateCsv() => System.IO.File.AppendAllText(File, string.Concat(BrickKind.All
        .Select(static kind => $"{kind.Type},{kind.Points?.Paid ?? BrickScoreType.None},{kind.Points?.Value ?? 0}\n")));
}
