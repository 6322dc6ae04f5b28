namespace BrickVolley;

/// <summary>The way into the player's next level on the main road, from wherever it is asked for.</summary>
public static class NextLevel
{
    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    public static bool Exists => Player.CurrentLevelNum <= GameSetting.MaxLevelCount;

    /// <summary>Opens the box before the level. After the last one a tip over the button says that there will be more.</summary>
    /// <param name="leave">Closes the screen that the button lies on.</param>
    public static void Offer(Node button, Action? leave = null)
    {
        if (!Exists)
        {
            UIManager.Ins.ShowUpTip(button, LanUtil.getValue("ui_home_reward_coming_soon"), new(0, 100));
            return;
        }
        leave?.Invoke();
        UIManager.Ins.Show(UIKey.UI_BattleReady);
    }

    /// <summary>For the next try, which takes it.</summary>
    public static bool HasLife => Player.IsUnlimitSp || Player.Sp >= GameSetting.mCostSp;

    /// <summary>From a survival map, which is gone then. Who has too little stamina stays there and is offered some.</summary>
    public static bool TryEnter(string leave)
    {
        if (!Exists)
            return false;
        if (!HasLife)
        {
            GlobalValue.Purchase_scene = "6";
            OfferLives();
            return false;
        }
        UIManager.Ins.Hide(leave, true);
        Enter();
        return true;
    }

    /// <summary>For who has too little.</summary>
    public static void OfferLives()
    {
        UIManager.Ins.Control<SpBoxControl>(UIKey.UI_SpBox).BoxType = ESpBoxType.Normal;
        GlobalValue.isMainMenuOpenSpBox = true;
        UIManager.Ins.Show(UIKey.UI_SpBox);
    }

    /// <summary>For who has a life for it.</summary>
    public static void Enter()
    {
        TakeStreakAlong();
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, Player.CurrentLevelNum) { IsFree = Player.IsUnlimitSp };
        LoadingControl.Go(LevelManager.BattleScene);
        PrepareBalls();
        // Behind the loading screen nobody notices the pause.
        GC.Collect();
    }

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

    /// <summary>Many balls of the chosen skin, none of any other.</summary>
    static void PrepareBalls()
    {
        if (!BallManager.Instance.Alive())
            return;
        var pools = ObjPoolManager.Instance;
        var chosen = Player.CurBall.ballType;
        var template = BallManager.Instance.getBallStruct(chosen);
        if (!pools.ContainPool(template.Need<PoolAble>().ObjTypeInPool))
            pools.AllocateAPool(template, 50, 200);
        foreach (var skin in BallManager.Instance.ballList)
            if (skin.ballType != chosen)
                pools.DeleteAPool(skin.ball);
    }
}
