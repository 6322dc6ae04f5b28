namespace BrickVolley;

/// <summary>The way into the player's next level on the main road, from wherever it is asked for.</summary>
public static class BattleEntry
{
    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    /// <summary>Opens the box before the level. After the last one a tip over the button says that there will be more.</summary>
    /// <param name="leave">Closes the screen that the button lies on.</param>
    public static void Offer(Node button, Action? leave = null)
    {
        if (!NextLevel.Exists)
        {
            UIManager.Ins.ShowUpTip(button, LanUtil.getValue("ui_home_reward_coming_soon"), new(0, 100));
            return;
        }
        leave?.Invoke();
        UIManager.Ins.Show(UIKey.UI_BattleReady);
    }

    /// <summary>From a survival map, which is gone then. Who has too little stamina stays there and is offered some.</summary>
    public static bool TryEnter(string leave)
    {
        if (!NextLevel.Exists)
            return false;
        if (!NextLevel.HasLife)
        {
            GlobalValue.Purchase_scene = PurchasePlace.SurvivalMap;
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
        NextLevel.TakeStreakAlong();
        LevelManager.Entry = new(LevelMetrix.NORMAL_LEVEL, Player.CurrentLevelNum) { IsFree = Player.IsUnlimitSp };
        LoadingControl.Go(LevelManager.BattleScene);
        PrepareBalls();
        // Behind the loading screen nobody notices the pause.
        GC.Collect();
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
