namespace BrickVolley;

public sealed partial class EventsControl
{
    /// <summary>The streak that is at stake in the level being played.</summary>
    public int TempRepeatedWinCount;

    /// <summary>The running windows; null while there is none.</summary>
    public EventData? repeatedWin { get; internal set; }

    public EventData? cactus { get; internal set; }

    public EventData? Oneshoot { get; private set; }

    public bool OpenRepeatedWin => repeatedWin is not null;

    public bool OpenCactus => cactus is not null;

    public bool OpenOneshoot => Oneshoot is not null;

    public int RepeatedWinCount => repeatedWin?.Score ?? 0;

    public int CactusScore => cactus?.Score ?? 0;

    /// <summary>How many of the event's targets a winning streak reaches.</summary>
    public int GetRepeatWinLv(int wins) => ConfigManager.Instance.Get<EventsConfig>()?.list
        .Find(static row => row.eventSign == E_EventSign.WinRepeatedly)?.giftTargets.Count(target => target <= wins) ?? 0;

    public int GetRepeatWinLv() => GetRepeatWinLv(RepeatedWinCount);

    public string RepeatedTime => TimeLeft(repeatedWin);

    public string CactusTime => TimeLeft(cactus);

    public string OneshootTime => TimeLeft(Oneshoot);

    /// <summary>Some running event hasn't been looked at yet.</summary>
    public bool showNewObj() => Running.Any(static window => !window.IsOld);

    string TimeLeft(EventData? window)
    {
        var left = window?.EndTime - GameHelper.GetCurTimestamp();
        if (left > 0)
            return GameHelper.FormatTimeHMS(left.Value);
        RefreshData();
        return GameHelper.FormatTimeHMS(0);
    }
}
