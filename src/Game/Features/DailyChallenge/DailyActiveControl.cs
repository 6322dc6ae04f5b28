namespace BrickVolley;

/// <summary>Which challenge the day has, and when the day ends.</summary>
[Controls(UIKey.UI_DailyActive)]
public sealed class DailyActiveControl(string key) : IUIControl(key)
{
    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>Most tasks take levels of the main road, one of them a hard level. What is done already still pays.</summary>
    public bool CanBeDone => DailyActiveData is { } today
        && (IsComplete || today.dailyEventType switch
        {
            EDailyActive.GetGold => true,
            EDailyActive.HardPass => NextHardLevel() is not null,
            _ => NextLevel.Exists,
        });

    /// <summary>How much of today's task.</summary>
    public int Done => DailyActiveData is { } today ? Player.DailyActiveTarDatas[(int)today.dailyEventType]?.num ?? 0 : 0;

    public bool IsComplete => Done >= DailyActiveData?.goalNum;

    /// <summary>Midnight.</summary>
    public DateTime endTime { get; private set; }

    public DailyEventsVO? DailyActiveData { get; private set; }

    public override void Init()
    {
        DailyActiveData = DataHelper.GetDailyEventsVO(GameHelper.GetToDayInWeek());
        endTime = GameHelper.GetNowLocalDateTime().Date.AddDays(1);
    }

    public override void Release() { }

    public static int? NextHardLevel()
    {
        for (var level = Player.CurrentLevelNum; level <= GameSetting.MaxLevelCount; level++)
            if (LevelDatabase.IsLevelHard(level))
                return level;
        return null;
    }

    /// <summary>True when another day has begun.</summary>
    public bool CheckTime()
    {
        // More than a day is left when the clock has come back.
        if (endTime - GameHelper.GetNowLocalDateTime() is { Ticks: >= 0, TotalDays: <= 1 })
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
