using static BrickVolley.G_active_cactus_time_scene_g_act;

namespace BrickVolley;

/// <summary>
/// The cactus in its garden. After a win it first stands as the player last saw it; then the bar rises, the cactus grows,
/// and the gift that was reached comes forward.
/// </summary>
[Box(UIKey.UI_CactusBox, address)]
public sealed partial class CactusBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Cactus/CactusBoxPanel.prefab";

    const float beforeRise = 0.5f, riseTime = 0.5f, growTime = 0.55f;

    /// <summary>Of its gift, while it waits, when it can be taken, and once it was.</summary>
    const float giftSize = 0.8f, earnedSize = 1, takenSize = 0.6f;

    CactusBoxControl mControl = null!;

    /// <summary>Sizes of the cactus: the one that shows, and the one that it grows to.</summary>
    int _curanilv, _taranilv;

    /// <summary>Of the window that was open when the box opened; its record goes on to the next one.</summary>
    double endtime;

    Tween? rise, stepForward;

    /// <summary>The box gives way to a level.</summary>
    bool playsOn;

    public Button btn_close = null!;
    public Button btn_Ok = null!;
    public Button btn_Continue = null!;
    public Button btn_Claim = null!;
    public Label txt_time = null!;
    public Label txt_Info = null!;
    public Slider sld_reward = null!;
    public Image[] Marks = [];
    public Label[] txt_tars = [];
    public Button[] Gifts = [];
    public OneShotBoxOfGift[] rewards = [];
    public Node[] getteds = [];

    /// <summary>Behind the gift that can be taken.</summary>
    public Node Light = null!;

    /// <summary>Knows "01loop" to "04loop", and "01to02" and so on.</summary>
    public Animator FlowerAni = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = btn_Ok.Clicked = OnClickClose;
        btn_Continue.Clicked = OnClickContinue;
        btn_Claim.Clicked = OnClickClaim;
        foreach (var (gift, button) in Gifts.Index())
            button.Clicked = () => OnClickGift(gift);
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
        StopRoutines();
        rise?.Stop();
        stepForward?.Stop();
        mControl = Control<CactusBoxControl>();
        // Who has looked takes part.
        Manager.SetEventData(E_EventSign.Cactus, enterTimes: mControl.EnterTimes + 1);
        Manager.SetEventOld(E_EventSign.Cactus, true);
        mControl.Init();
        endtime = mControl.myEventData!.EndTime;

        _taranilv = Math.Max(1, mControl.canGetReward - 1);
        var (before, now) = (mControl.lastsldvalue, mControl.Fill());
        var isNews = GlobalValue.cactusShowUp && before < now;
        GlobalValue.cactusShowUp = false;
        _curanilv = isNews && mControl.NeedGetReward() ? Math.Max(1, mControl.canGetReward - 2) : _taranilv;
        FlowerAni.SetTrigger($"0{_curanilv}loop");
        ShowGifts();
        ShowFill(isNews ? before : now);
        if (isNews)
            Run(Grow(now));
        else
            Offer();
        Tick();
    }

    /// <summary>However it closes, the home screen goes on.</summary>
    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
        if (!playsOn)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    IEnumerator<Wait> Grow(float to)
    {
        yield return Wait.Seconds(beforeRise);
        GameSoundManager.instance.playSound("sound_star_fly");
        rise = Tween.Run(sld_reward.Value, to, riseTime, ShowFill, sld_reward).With(Ease.InOutQuad);
        yield return rise;
        FlowerAni.SetTrigger($"0{_curanilv}to0{_taranilv}");
        GameSoundManager.instance.playSound("sound_brick_flower");
        yield return Wait.Seconds(growTime);
        Offer();
    }

    /// <summary>Marks light up as the bar reaches them.</summary>
    void ShowFill(float fill)
    {
        sld_reward.Value = fill;
        for (var i = 0; i < Marks.Length; i++)
        {
            var isReached = fill >= CactusBoxControl.tarPercent[i] - 0.001f;
            Marks[i].Sprite = Kit.Art(isReached ? "Events/mark_reached" : "Events/mark_ahead");
            txt_tars[i].Style = (isReached ? Tone.Yellow : Tone.Purple).Letters;
        }
    }

    /// <summary>A gift that was just reached still stands with the others, and nothing can be pressed.</summary>
    void ShowGifts()
    {
        for (var i = 0; i < rewards.Length; i++)
        {
            txt_tars[i].Text = mControl.tarScores[i].ToString();
            var isTaken = i < mControl.GettedGiftNum;
            rewards[i].RefreshUI(DataHelper.GetResVO(mControl.RewardGoodIds[2 * i]));
            rewards[i].Node.Need<Animator>().SetTrigger("rest");
            getteds[i].Active = isTaken;
            Gifts[i].Node.Zoom = isTaken ? takenSize : giftSize;
        }
        Light.Active = btn_Claim.Node.Active = btn_Continue.Node.Active = btn_Ok.Node.Active = btn_close.Node.Active = false;
        var isDone = mControl.GettedGiftNum >= mControl.tarScores.Count;
        txt_Info.Text = LanUtil.getValue(isDone ? "event_progress_end" : "event_progress_intro");
    }

    /// <summary>One button leads on: it takes a gift that waits, or else it plays.</summary>
    void Offer()
    {
        var (canClaim, isDone) = (mControl.NeedGetReward(), mControl.GettedGiftNum >= mControl.tarScores.Count);
        btn_Claim.Node.Active = canClaim;
        btn_Ok.Node.Active = isDone;
        btn_Continue.Node.Active = !canClaim && !isDone;
        btn_close.Node.Active = !canClaim;
        if (!canClaim)
            return;
        var gift = mControl.GettedGiftNum;
        Gifts[gift].Node.MoveToFront();
        stepForward = Gifts[gift].Node.ScaleTo(earnedSize, 0.3f).With(Ease.OutBack);
        rewards[gift].Node.Need<Animator>().SetTrigger("active");
        Light.Active = true;
        Light.Position = rewards[gift].Node.Position;
    }

    /// <summary>The box closes with its window, unless a gift is still to be taken.</summary>
    void Tick()
    {
        var left = endtime - GameHelper.GetCurTimestamp();
        if (left <= 0 && !mControl.NeedGetReward())
        {
            Control<EventsControl>(UIKey.UI_Events).RefreshData();
            Hide(true);
            return;
        }
        txt_time.Text = left > 0 ? GameHelper.FormatTimeHMS(left) : LanUtil.getValue("event_title_finished");
        CancelCalls(nameof(Tick));
        CallLater(nameof(Tick), 1);
    }

    void OnClickClaim()
    {
        GameSoundManager.instance.playSound("button");
        if (!mControl.NeedGetReward())
            return;
        var gift = mControl.RewardGoodIds.GetRange(2 * mControl.GettedGiftNum, 2);
        mControl.MarkTaken();
        PlayerInfoHelper.Instance.Reward(gift, G_get_scene._active_cactus, RewardUIType.Normal);
        Refresh();
    }

    /// <summary>What a gift holds, and how many wins it still takes.</summary>
    void OnClickGift(int gift)
    {
        GameSoundManager.instance.playSound("button");
        var isTaken = gift < mControl.GettedGiftNum;
        // Earned ones are taken in their order.
        if (!isTaken && gift < mControl.canGetReward)
            gift = mControl.GettedGiftNum;
        if (DataHelper.GetResVO(mControl.RewardGoodIds[2 * gift]) is not { resType: ResType.GiftBox } good)
            return;
        var missing = isTaken ? -1 : Math.Max(0, mControl.tarScores[gift] - mControl.Score);
        Control<GiftBoxControl>(UIKey.UI_GiftBox).SetData(good, missing, true);
        GlobalValue.giftBoxScene = G_get_scene._active_cactus;
        UIManager.Ins.Show(UIKey.UI_GiftBox);
    }

    /// <summary>In the box that shows what it holds.</summary>
    void OnClaimGift(EventArgsBase? args)
    {
        if (!mControl.NeedGetReward())
            return;
        mControl.MarkTaken();
        Refresh();
    }

    void OnClickContinue()
    {
        Report(_click_continue);
        GameSoundManager.instance.playSound("button");
        BattleEntry.Offer(btn_Continue, () =>
        {
            playsOn = true;
            Hide(true);
        });
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_cactus_time_scene(act);
}
