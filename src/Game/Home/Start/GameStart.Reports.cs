using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;

namespace BrickVolley;

public sealed partial class GameStart
{
    /// <summary>Errors reach the analytics service once for each place they come from.</summary>
    static void VantorLogHandler(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error && GlobalValue.actBugDict.TryAdd(entry.Stack, entry.Message))
            AnalyticsCtrl.Instance.Act_bug(entry.Message, "release", 0, entry.Stack);
    }

    /// <summary>Null for a text that is no JSON.</summary>
    public static JsonNode? StringToJsonData(string text) => PlatformJson.Read<JsonNode>(text);

    /// <summary>The place in the code that a message names, as in "Ball.cs(12,5)".</summary>
    public static bool ExtractInfoFromVantorMessage(string log, out string fileName, out int lineNumber)
    {
        var place = VantorMessageRegex().Match(log).Groups;
        fileName = place[1].Value;
        return int.TryParse(place[2].Value, NumberStyles.None, CultureInfo.InvariantCulture, out lineNumber);
    }

    [GeneratedRegex(@"(.*)\((\d+).*\)")]
    private static partial Regex VantorMessageRegex();
}
