using static BrickVolley.G_medal_race_rank_scene_g_act;

namespace BrickVolley;

/// <summary>The medal round: its gifts for gold medals, and who is where. When it is over it pays the prize of the player's place.</summary>
[Box(UIKey.UI_MedalRank, address, ShowMask = false)]
public sealed partial class MedalRankPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/MedalRank/MedalRankPanel.prefab";

    /// <summary>How far rows glide to their new places at most, in rows.</summary>
    const int longestGlide = 4;

    const float glideTime = 0.7f, beforeGlide = 0.45f;

    MedalRankControl _control = null!;
    int _index;
    int[]? _rankReward;

    /// <summary>The rows show where they were when the player last looked, and glide from there.</summary>
    bool isOpening;

    bool sawRunning;

    /// <summary>The player's row in the table, which glides over the others.</summary>
    Node? mine;

    /// <summary>Its number when the table was filled. Rivals come in while it is open.</summary>
    int myRow;

    public Button btn_close = null!;
    public Button btn_continue = null!;
    public Button btn_claim = null!;
    public MedalRankSld sld = null!;
    public Label txt_continue = null!;
    public Label txt_time = null!;
    public FlexibleScrollView Scr_Rank = null!;

    /// <summary>The player's row, while the table shows others.</summary>
    public MedalRankItem me = null!;

    static double TimeLeft => Settings.MedalRankEndTime - GameHelper.GetCurTimestamp();

    static bool IsRunning => TimeLeft > 0;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_close.Clicked = OnClickClose;
        btn_continue.Clicked = OnClickContinue;
        btn_claim.Clicked = OnClickClaim;
        Scr_Rank.Init(FillRow);
        Scr_Rank.m_ScrollRect.Scrolled += _ => ShowMe();
    }

    protected override void OnEnable()
    {
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_RefreshMedalSldAndButton, ShowRewards);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.FocusOn, OnFocus);
    }

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_RefreshMedalSldAndButton, ShowRewards);
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.FocusOn, OnFocus);
    }

    public override void Refresh()
    {
        CancelCalls();
        _control = Control<MedalRankControl>();
        _control.GetMyRank();
        Report(_show);
        ShowTable();
        sawRunning = IsRunning;
        ShowRewards();
        Tick();
    }

    public override void Hide(bool isDestroy = false)
    {
        if (Node.IsDestroyed)
            return;
        _control.GetMyRank();
        Report(_hide);
        // Seen, so home needn't show it again.
        if (IsRunning && Settings.MedalRank == MedalStage.Joined)
        {
            Settings.MedalRank = MedalStage.Playing;
            Manager.SaveSettingDataToDisk();
        }
        base.Hide(isDestroy);
    }

    void OnFocus(EventArgsBase? args) => Refresh();

    void ShowTable()
    {
        myRow = _control.MyRank - 1;
        me.RefreshItem(_control.Me, myRow);
        isOpening = true;
        Scr_Rank.ShowList([.. _control.RankDatas.Select(static (_, index) => Math.Min(index, rowHeights.Length - 1)), rowHeights.Length]);
        isOpening = false;
        mine?.MoveToFront();
        _control.Remember();
        ShowMe();
    }

    void FillRow(Node cell, int index)
    {
        if (index >= _control.RankDatas.Count)
            return;
        var (row, data) = (cell.Need<MedalRankItem>(), _control.RankDatas[index]);
        row.RefreshItem(data, index);
        row.Look.AnchoredPosition = default;
        if (data.isme)
            mine = cell;
        if (!isOpening || _control.LastPlaceOf(data) is not { } before || before == index)
            return;
        var way = Math.Clamp(index - before, -longestGlide, longestGlide) * row.RectNode.Height;
        row.Look.AnchoredPosition = new(0, way);
        row.Look.MoveAnchoredTo(default, glideTime).With(Ease.InOutQuad).After(beforeGlide);
    }

    /// <summary>The row at the foot gives way to the one in the table.</summary>
    void ShowMe() => me.Node.Active = !Scr_Rank.IsWhole(myRow);

    void Tick()
    {
        if (IsRunning)
            txt_time.Text = GameHelper.FormatTimeHMS(TimeLeft);
        else
        {
            txt_time.Text = LanUtil.getValue("event_title_finished");
            if (Settings.MedalRank is MedalStage.Joined or MedalStage.Playing)
            {
                Settings.MedalRank = MedalStage.ResultShown;
                Manager.SaveSettingDataToDisk();
            }
            if (sawRunning)
                ShowResult();
            sawRunning = false;
        }
        CallLater(nameof(Tick), 1);
    }

    /// <summary>With what the rivals have won while the table was open, or the next look would show other places.</summary>
    void ShowResult()
    {
        MedalRankRobotMgr.Ins.OpenRankCheckRobot();
        _control.GetMyRank();
        ShowTable();
        ShowRewards();
    }

    void ShowRewards(EventArgsBase? args = null)
    {
        _rankReward = _control.GetMyRankReward();
        var gift = _control.GetCurReward(out _index);
        sld.Refresh(_control, _index, showani: false);
        var canClaim = gift is not null || !IsRunning && _rankReward is not null;
        txt_continue.Text = LanUtil.getValue(IsRunning ? "ui_ready_play" : "event_race_ok");
        btn_claim.Node.Active = canClaim;
        btn_continue.Node.Active = btn_close.Node.Active = !canClaim;
    }

    void OnClickClaim()
    {
        Report(_click_claim);
        GameSoundManager.instance.playSound("button");
        if (IsRunning)
            ClaimGift();
        else
            ClaimAll();
    }

    void ClaimGift()
    {
        if (_control.GetCurReward(out var gift) is not { } reward)
            return;
        _control.MarkTaken(gift);
        PlayerInfoHelper.Instance.Reward([.. reward], G_get_scene._active_medals, RewardUIType.Normal);
        Manager.SaveData();
    }

    /// <summary>The prize of the place, and gifts that were earned in time but not taken.</summary>
    void ClaimAll()
    {
        var prize = _rankReward;
        List<int[]> gifts = [];
        while (_control.GetCurReward(out var gift) is { } reward)
        {
            gifts.Add(reward);
            _control.MarkTaken(gift);
        }
        _control.Close();
        Hide(true);
        // What only flies would be lost behind the gifts that open.
        if (prize is not null)
            PlayerInfoHelper.Instance.Reward([.. prize], G_get_scene._active_medals, gifts.Count > 0 ? RewardUIType.Normal : RewardUIType.FlyOnly);
        foreach (var gift in gifts)
            PlayerInfoHelper.Instance.Reward([.. gift], G_get_scene._active_medals, RewardUIType.Normal);
        Manager.SaveData();
    }

    void OnClickContinue()
    {
        Report(_click_ok);
        GameSoundManager.instance.playSound("button");
        if (IsRunning)
            BattleEntry.Offer(btn_continue, () => Hide(true));
        else
            Hide(true);
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        Hide(true);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void Report(string act) => AnalyticsCtrl.Instance.G_medal_race_rank_scene(act, _control.MyRank, Settings.MedalScore);
}
