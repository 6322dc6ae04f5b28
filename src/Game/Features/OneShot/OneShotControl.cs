namespace BrickVolley;

/// <summary>
/// The player's run through the one-shot challenge. Each level takes a ticket and a win gives it back; so many wins earn each
/// gift, and after each the levels get harder.
/// </summary>
[Controls(UIKey.UI_OneShot)]
public sealed class OneShotControl(string key) : IUIControl(key)
{
    const E_EventSign sign = E_EventSign.OneShot;

    /// <summary>Levels of this range that the player has had since the program started.</summary>
    readonly List<int> HasPlayLevels = [];

    List<int> _targets = [];

    /// <summary>A level has taken its ticket, and is neither won nor lost yet.</summary>
    bool isPlaying;

    public EventsVO? cfgData { get; private set; }

    /// <summary>Null until the event has come for the first time.</summary>
    public EventData? myEventData { get; private set; }

    static PlayerInfoManager Manager => PlayerInfoManager.instance;

    static PlayerInfo7 Player => Manager.CurPlayerInfo;

    public IReadOnlyList<int> Targets => _targets;

    public int TargetMaxIndex => _targets.Count - 1;

    /// <summary>The wins that a gift takes; 0 for one that isn't there.</summary>
    public int GetTarget(int index) => _targets.ElementAtOrDefault(index);

    public double TimeLeft => (myEventData?.EndTime ?? 0) - GameHelper.GetCurTimestamp();

    public bool IsAllWon => myEventData is { } run && _targets.Count > 0 && run.Score >= _targets[^1];

    public bool HasTickets => myEventData is { EnterTimes: >= 0 } run && run.EnterTimes < cfgData?.enterTimes;

    /// <summary>The first run of each window costs nothing, and with the gold pass none does.</summary>
    public bool IsFree => Player.IsGoldPass || myEventData is null or { EnterTimes: < 0 };

    /// <summary>What a new run does to the last one: whoever pays can earn the gifts once more.</summary>
    public string RestartText => LanUtil.getValue("ui_one-shot_restart") + (IsFree ? "" : "\n" + LanUtil.getValue("ui_one-shot_gifts_again"));

    public override void Init()
    {
        cfgData = DataHelper.GetEventsVO(sign);
        myEventData = Player.EventDatas.Find(static data => data.eventSign == sign);
        _targets = DataHelper.GetEventGiftTargets(sign) ?? [];
    }

    public override void Release() { }

    /// <summary>How many of the targets the player has reached.</summary>
    public int gettedIndex => myEventData is { } run ? _targets.Count(target => target <= run.Score) : 0;

    public bool HasGift => DataHelper.HasEventGift(myEventData);

    /// <summary>A gift that was earned in time still waits after the window's end.</summary>
    public bool OwesGift
    {
        get
        {
            Init();
            return HasGift && TimeLeft <= 0;
        }
    }

    /// <summary>How many gifts were taken.</summary>
    public int Taken => myEventData?.GettedGiftNum ?? 0;

    public ResVO? GetGift(int index) => cfgData is { } row && 2 * index < row.rewardIds.Count ? DataHelper.GetResVO(row.rewardIds[2 * index]) : null;

    /// <summary>The run begins, or begins anew.</summary>
    /// <returns>False when diamonds are lacking.</returns>
    public bool Begin()
    {
        var isPaid = !IsFree;
        if (isPaid && !Manager.Pay(GameSetting.mOneShotEventCost, G_coin_use_g_use_type._reset_one_ball))
            return false;
        Player.OneShotBuy |= isPaid;
        PayRest();
        // Who pays can earn the gifts once more.
        Manager.SetEventData(sign, enterTimes: 0, score: 0, gettedGift: isPaid ? 0 : -1);
        HasPlayLevels.Clear();
        Manager.SetWithDrawnCount(0);
        Init();
        return true;
    }

    /// <summary>After the gift's box has given it.</summary>
    public void MarkTaken()
    {
        HasPlayLevels.Clear();
        Manager.SetEventData(sign, gettedGift: Taken + 1);
    }

    /// <summary>Chooses the level.</summary>
    public void Enter() => LevelManager.Entry = new(LevelMetrix.ONE_BALL_LEVEVEL, DrawLevel()) { Event = sign };

    /// <summary>The level opens.</summary>
    public void TakeTicket()
    {
        if (myEventData is null)
            return;
        isPlaying = true;
        Manager.SetEventData(sign, enterTimes: myEventData.EnterTimes + 1);
    }

    public void Win()
    {
        if (!isPlaying || myEventData is null)
            return;
        isPlaying = false;
        GlobalValue.oneshotShowUp = true;
        Manager.SetEventData(sign, enterTimes: myEventData.EnterTimes - 1, score: myEventData.Score + 1);
    }

    /// <summary>The ticket is gone.</summary>
    public void Lose()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        GlobalValue.oneshotShowloss = true;
    }

    /// <summary>Gifts that were earned but not taken, before the wins are forgotten.</summary>
    void PayRest()
    {
        while (HasGift && cfgData is { } row)
        {
            List<int> gift = [row.rewardIds[2 * Taken], row.rewardIds[2 * Taken + 1]];
            PlayerInfoHelper.Instance.Reward(gift, G_get_scene._active_one_shoot, RewardUIType.Normal);
            MarkTaken();
        }
    }

    int DrawLevel()
    {
        var range = cfgData!.levelIds.Skip(2 * Math.Min(gettedIndex, cfgData.levelIds.Count / 2 - 1)).ToList();
        var levels = Enumerable.Range(range[0], range[1] - range[0]).ToList();
        var fresh = levels.Except(HasPlayLevels).ToList();
        if (fresh.Count == 0)
        {
            HasPlayLevels.Clear();
            fresh = levels;
        }
        var level = fresh[Rng.Int(0, fresh.Count)];
        HasPlayLevels.Add(level);
        return level;
    }
}
