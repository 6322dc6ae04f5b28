namespace BrickVolley;

/// <summary>Which challenge the day has, and when the day ends.</summary>
[Controls(UIKey.UI_DailyActive)]
public sealed class DailyActiveControl(string key) : IUIControl(key)
{
    /// <summary>Midnight.</summary>
    public DateTime endTime { get; private set; }

    public DailyEventsVO? DailyActiveData { get; private set; }

    public override void Init()
    {
        DailyActiveData = DataHelper.GetDailyEventsVO(GameHelper.GetToDayInWeek());
        endTime = GameHelper.GetNowLocalDateTime().Date.AddDays(1);
    }

    public override void Release() { }

    /// <summary>True when another day has begun.</summary>
    public bool CheckTime()
    {
        if (endTime >= GameHelper.GetNowLocalDateTime())
            return false;
        Init();
        GameStart.CheckDailyActiveData();
        return true;
    }

    /// <summary>Empty when the day is over.</summary>
    public string GetRemainingTime()
    {
        CheckTime();
        var left = endTime - GameHelper.GetNowLocalDateTime();
        return left > TimeSpan.Zero ? GameHelper.FormatTimeHMS2(left.TotalSeconds) : "";
    }
}
