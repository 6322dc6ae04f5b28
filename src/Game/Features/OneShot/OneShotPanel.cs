using static BrickVolley.G_active_one_shoot_scene_g_act;

namespace BrickVolley;

/// <summary>
/// The booth of the one-shot challenge. Back from a level it shows first what was there before, and then the new win or the
/// lost ticket; a gift that was earned opens by itself.
/// </summary>
[Page(UIKey.UI_OneShot, address)]
public sealed partial class OneShotPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Events/OneShotPanel.prefab";
    const string waiting = "wait";

    /// <summary>How long a lamp takes as the ring lights up.</summary>
    const float lampTime = 0.09f;

    /// <summary>Until the player has found the tickets.</summary>
    const float beforeTear = 0.7f;

    OneShotControl mControl = null!;
    float ticktime;

    /// <summary>The last win still has to be shown.</summary>
    bool isCounting;

    public Button btn_close = null!;
    public Button btn_info = null!;
    public Button btn_CloseInfo = null!;

    /// <summary>Begins anew for diamonds, or for nothing with the gold pass.</summary>
    public Button btn_Continue = null!;
    public Button btn_GoldPassContinue = null!;

    /// <summary>What that means.</summary>
    public Label txt_restart = null!;

    public Button btn_Join = null!;
    public Label txt_diamond = null!;
    public Label txt_time = null!;

    /// <summary>The wins, or that there are no more to win.</summary>
    public Label txt_Level = null!;
    public Label txt_win = null!;

    public OneShotGift[] gifts = [];
    public Animator[] tickets = [];
    public OneShotRing sld_ScorePercent = null!;
    public Node obj_Info = null!;

    /// <summary>In place of a button when there is nothing left to win.</summary>
    public Node obj_allCollected = null!;

    /// <summary>Knows "enter" and "levelup".</summary>
    public Animator LvAni = null!;

    /// <summary>Bursts from the target when the ball hits it.</summary>
    public Node Hit = null!;

    /// <summary>Closes the page to the pointer while it shows what happened.</summary>
    public Fader Buttons = null!;

    float Share => mControl.Targets.Count > 0 ? Math.Min(1, (float)ShownWins / mControl.Targets[^1]) : 0;

    int ShownWins => mControl.myEventData is { } run ? run.Score - (isCounting ? 1 : 0) : 0;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = () => Press(_click_return, static () => UIManager.Ins.Show(UIKey.UI_Events));
        btn_info.Clicked = () => Press(_click_detail, () => obj_Info.Active = true);
        btn_CloseInfo.Clicked = () => Press(null, () => obj_Info.Active = false);
        btn_Continue.Clicked = btn_GoldPassContinue.Clicked = () => Press(_click_continue, OnClickBuyContinue);
        btn_Join.Clicked = () => Press(_click_start, OnClickEnterGame);
        for (var i = 0; i < gifts.Length; i++)
        {
            var index = i;
            gifts[i].Button.Clicked = () => OnClickGift(index);
        }
    }

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_ClaimGiftBox, OnClaimGift);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.Game_ClaimGiftBox, OnClaimGift);
    }

    public override void Refresh()
    {
        Report(_show);
        CancelCalls();
        mControl = Control<OneShotControl>();
        mControl.Init();
        obj_Info.Active = false;
        isCounting = GlobalValue.oneshotShowUp;
        Buttons.IsInteractable = false;
        refreshUI();
        // Behind the loading screen nobody would see it.
        if (!UIManager.Ins.BoxIsOpened(UIKey.UI_Loading))
            Enter();
        CallLater(nameof(CloseLoading), 0.5f);
    }

    public override void Hide(bool isDestroy = false)
    {
        if (!Node.IsDestroyed)
            Report(_hide);
        base.Hide(isDestroy);
    }

    protected override void OnFrame()
    {
        ticktime += Clock.Delta;
        if (ticktime < 1)
            return;
        ticktime = 0;
        if (mControl.TimeLeft >= 0)
            ShowTime();
        // Whoever has just won sees that, and takes the gift first.
        else if (Buttons.IsInteractable && !UIManager.Ins.HasBox)
            UIManager.Ins.Show(UIKey.UI_Events);
    }

    void Enter()
    {
        LvAni.SetTrigger("enter");
        sld_ScorePercent.Value = 0;
        sld_ScorePercent.Glide(Share, ShownWins * lampTime, 0.35f);
    }

    void CloseLoading()
    {
        if (LvAni.State == waiting)
            Enter();
        if (isCounting)
            Run(LevelUp());
        else
            CheckCanGetGift();
        if (GlobalValue.oneshotShowloss)
            CallLater(nameof(TearTicket), beforeTear);
        GlobalValue.oneshotShowUp = GlobalValue.oneshotShowloss = false;
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.FINISH_LOADING);
    }

    void TearTicket()
    {
        if (mControl.myEventData is { EnterTimes: > 0 and var used } && used <= tickets.Length)
            tickets[used - 1].SetTrigger("false");
    }

    IEnumerator<Wait> LevelUp()
    {
        // The lamps of the wins before light up first.
        yield return Wait.Seconds(Math.Max(0.5f, 0.4f + ShownWins * lampTime));
        LvAni.SetTrigger("levelup");
        yield return Wait.Seconds(hitTime);
        isCounting = false;
        ShowWins();
        Hit.Active = false;
        Hit.Active = true;
        sld_ScorePercent.Glide(Share, 0.35f);
        GameSoundManager.instance.playSound("sound_main_reward");
        yield return Wait.Seconds(0.35f);
        ShowGifts();
        yield return Wait.Seconds(0.65f);
        CheckCanGetGift();
    }

    void refreshUI()
    {
        ShowTime();
        txt_diamond.Text = GameSetting.mOneShotEventCost.ToString();
        btn_Join.Node.Active = mControl is { HasTickets: true, IsAllWon: false };
        btn_Continue.Node.Active = !mControl.HasTickets && !mControl.IsFree;
        btn_GoldPassContinue.Node.Active = !mControl.HasTickets && mControl.IsFree;
        txt_restart.Text = mControl.HasTickets ? "" : mControl.RestartText;
        obj_allCollected.Active = mControl is { IsAllWon: true, HasGift: false };
        ShowTickets();
        ShowGifts();
        ShowWins();
        sld_ScorePercent.Value = Share;
    }

    void ShowTime() => txt_time.Text = GameHelper.FormatTimeHMS(Math.Max(0, mControl.TimeLeft));

    void ShowTickets()
    {
        var used = mControl.myEventData?.EnterTimes ?? 0;
        if (GlobalValue.oneshotShowloss)
            used--;
        for (var i = 0; i < tickets.Length; i++)
            tickets[i].SetTrigger(i < used ? "gone" : "there");
    }

    void ShowGifts()
    {
        var (targets, taken) = (mControl.Targets, mControl.Taken);
        var last = targets.Count > 0 ? targets[^1] : 1;
        for (var i = 0; i < gifts.Length && i < targets.Count; i++)
        {
            gifts[i].RectNode.AnchoredPosition = OneShotRing.Place((float)targets[i] / last);
            var isNext = i == taken;
            gifts[i].Show(mControl.GetGift(i), targets[i], i < taken, isNext, targets[i] <= ShownWins);
            gifts[i].RectNode.Zoom = i < taken ? takenSize : isNext ? nextSize : 1;
            if (isNext)
                gifts[i].RectNode.MoveToFront();
        }
    }

    void ShowWins()
    {
        var isFull = Share >= 1;
        txt_Level.Text = isFull ? LanUtil.getValue("event_one-shot_max").ToUpperInvariant() : ShownWins.ToString();
        txt_win.Text = LanUtil.getValue(LanUtil.IsSingular(ShownWins) ? "event_one-shot_text_win" : "event_one-shot_text_wins");
        txt_win.Node.Active = !isFull;
        txt_Level.Size = isFull ? maxSize : numberSize;
        txt_Level.RectNode.AnchoredPosition = new(0, isFull ? 4 : 36);
    }

    /// <summary>A gift that was earned opens by itself.</summary>
    void CheckCanGetGift()
    {
        Buttons.IsInteractable = true;
        if (mControl.HasGift)
            OnClickGift(mControl.Taken);
    }

    void OnClickGift(int index)
    {
        var isEarned = index < mControl.gettedIndex;
        // Earned ones are taken in their order.
        if (index < mControl.Taken || mControl.GetGift(isEarned ? mControl.Taken : index) is not { } gift)
            return;
        var missing = isEarned ? 0 : mControl.Targets[index];
        Press(_click_reward_info, () => OpenGift(gift, missing));
    }

    internal static void OpenGift(ResVO gift, int missing)
    {
        Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(gift, missing, showCanGetInfo: true);
        GlobalValue.giftBoxScene = G_get_scene._active_one_shoot;
        UIManager.Ins.Show(UIKey.UI_GiftBox);
    }

    void OnClaimGift(EventArgsBase? args)
    {
        if (!mControl.HasGift)
            return;
        mControl.MarkTaken();
        refreshUI();
    }

    void OnClickBuyContinue()
    {
        // The page is about to close.
        if (mControl.TimeLeft <= 0)
            return;
        if (mControl.Begin())
        {
            refreshUI();
            // A double click would also press Play, which stands there now.
            Buttons.IsInteractable = false;
            CallLater(nameof(CheckCanGetGift), 0.5f);
            return;
        }
        GlobalValue.Purchase_scene = PurchasePlace.OneShot;
        Control<ShopControl>(UIKey.UI_Shop).ToDiamond = true;
        UIManager.Ins.Show(UIKey.UI_Shop);
    }

    void OnClickEnterGame()
    {
        if (mControl.TimeLeft <= 0)
            return;
        Buttons.IsInteractable = false;
        mControl.Enter();
        LoadingControl.Go(LevelManager.BattleScene);
        UIManager.Ins.Hide(mUIKey, false);
    }

    static void Press(string? act, Action action)
    {
        if (act is not null)
            Report(act);
        GameSoundManager.instance.playSound("button");
        action();
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_one_shoot_scene(act);
}
