namespace BrickVolley;

/// <summary>Which balls the ball bag shows, and in which order.</summary>
[Controls(UIKey.UI_BallBag)]
public sealed partial class BallBagControl(string key) : IUIControl(key)
{
    int curBallId;

    /// <summary>The ball in use, the player's others, the divider, and those that the player lacks.</summary>
    public List<BallItemData> ballList = [];

    /// <summary>For each entry 1 if it is the divider, else 0.</summary>
    public List<int> types = [];

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public MyBallData curSelect => Player.CurBall;

    /// <summary>Without those that are only lent.</summary>
    public int MyBallCount => Player.MyBalls.Count(static ball => ball.time == 0);

    public int BallCount => ballList.Count(static entry => entry.cfgdata is not null);

    IEnumerable<(OZKEvent.EventType, EventHandler)> Handlers =>
    [
        (OZKEvent.EventType.Data_BallDataChange, UpdateBallData),
        (OZKEvent.EventType.Data_AllBallTimeOut, AllBallTimeOut),
    ];

    public override void Init()
    {
        EventManager.Instance.RemoveEvents(Handlers);
        EventManager.Instance.RegistEvents(Handlers);
        checkAllBallTimeEnd();
        initData();
    }

    public override void Release()
    {
        EventManager.Instance.RemoveEvents(Handlers);
        if (!Player.MyBalls.Exists(static ball => ball.isNew))
            return;
        // Now the player has seen them.
        foreach (var ball in Player.MyBalls)
            ball.isNew = false;
        PlayerInfoManager.instance.SaveDataToDisk(0.1f);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
    }

    public void initData()
    {
        ballList = [.. OnShow().Select(Entry)];
        if (Player.MyBalls.Count < ballList.Count)
            ballList.Add(new() { indexofMine = BallItemData.Divider });
        curBallId = DataHelper.GetBallIdByType(Player.CurBall.ballType);
        ballList.Sort(sortRarity);
        types = [.. ballList.Select(static entry => entry.cfgdata is null ? 1 : 0)];
    }

    /// <summary>Takes back lent balls whose time is over; true when there were any. Those of the daily shop go back on the home screen.</summary>
    public bool checkAllBallTimeEnd()
    {
        var now = GameHelper.GetCurTimestamp();
        return Player.MyBalls.RemoveAll(ball => !ball.isDailyShopBall && ball.time > 0 && ball.time < now) > 0;
    }

    /// <summary>What the player owns, and all that was ever on offer.</summary>
    static List<BallVO> OnShow() => ConfigManager.Instance.Get<BallConfig>()?.list.FindAll(static ball =>
        PlayerInfoHelper.Instance.IsMyBallById(ball.id) || DataHelper.IsStartedBall(ball) && !IsHeldBack(ball.Type)) ?? [];

    /// <summary>Balls that players don't hear of yet, or not while another one is in season.</summary>
    static bool IsHeldBack(BallType type) => type switch
    {
        BallType.SmileyBall => DataHelper.IsValidBall(ResId.Ball(BallType.SnowmanBall)),
        BallType.PumpkinmanBall => !DataHelper.NeedShowHalloweenEventBall(),
        BallType.GhostBall => Player.CurrentLevelNum < ConstantConfig.HALLOWEEN_EVENT_START_LEVEL && DataCenter.Ins.halloweenPackDataMgr.IsValidTime(),
        _ => false,
    };

    static BallItemData Entry(BallVO ball)
    {
        var index = Player.MyBalls.FindIndex(mine => mine.ballType == ball.Type);
        return index < 0 ? new() { cfgdata = ball } : new() { cfgdata = ball, indexofMine = index, isNew = Player.MyBalls[index].isNew };
    }

    /// <summary>Of equal rarity, the one that came last stands first.</summary>
    int sortRarity(BallItemData a, BallItemData b)
    {
        var order = (b.cfgdata?.id == curBallId).CompareTo(a.cfgdata?.id == curBallId);
        if (order == 0)
            order = (b.indexofMine >= 0).CompareTo(a.indexofMine >= 0);
        if (order == 0 && a.cfgdata is not null && b.cfgdata is not null)
            order = b.cfgdata.rarity.CompareTo(a.cfgdata.rarity);
        if (order == 0)
            order = b.indexofMine.CompareTo(a.indexofMine);
        return order != 0 ? order : (a.cfgdata?.id ?? 0).CompareTo(b.cfgdata?.id ?? 0);
    }

    void UpdateBallData(EventArgsBase? args) => initData();

    void AllBallTimeOut(EventArgsBase? args)
    {
        if (!checkAllBallTimeEnd())
            return;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.Data_BallDataChange);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshBallBag);
    }
}
