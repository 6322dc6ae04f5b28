namespace BrickVolley;

public sealed partial class GameStart
{
    /// <summary>Errors reach the analytics service once for each place they come from.</summary>
    static void VantorLogHandler(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Error && GlobalValue.actBugDict.TryAdd(entry.Stack, entry.Message))
            AnalyticsCtrl.Instance.Act_bug(entry.Message, "release", 0, entry.Stack);
    }
}
