namespace BrickVolley;

/// <summary>The player's next level on the main road, and what a try at it costs.</summary>
public static class NextLevel
{
    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    public static bool Exists => Player.CurrentLevelNum <= GameSetting.MaxLevelCount;

    /// <summary>For the next try, which takes it.</summary>
    public static bool HasLife => Player.IsUnlimitSp || Player.Sp >= GameSetting.mCostSp;

    /// <summary>The streak is at stake in the next try; nothing is left of it after one that wasn't won.</summary>
    public static void TakeStreakAlong()
    {
        var events = UIManager.Ins.Control<EventsControl>(UIKey.UI_Events);
        events.RefreshData();
        events.TempRepeatedWinCount = DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly)?.Score ?? 0;
    }

    /// <summary>The level opens. Only a win brings the life back, and the streak, one longer.</summary>
    public static void CountTry()
    {
        if (!GlobalValue.isUnlimitSpEnter)
            Manager.SetSp(Player.Sp - GameSetting.mCostSp);
        if (DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly) is not null)
            Manager.SetEventData(E_EventSign.WinRepeatedly, score: 0);
        Manager.CurLevelEnterTimesPlus();
    }

    /// <summary>What a video brings, wherever it was seen.</summary>
    public static void LendBalls()
    {
        Player.RoundAddBallNum = ConstValue.RoundAddBallNum;
        Manager.SaveData();
    }
}
