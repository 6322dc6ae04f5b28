/*
 * Shows the challenge held by DailyActiveControl and pays its prize. ShowDay copies the challenge
 * and its end time from the control and draws either progress or the claim button. While the task
 * is open, refreshTime runs every second; once the control's end time differs from the copy, a new
 * day has begun and the "turn" clip calls ShowDay again. Claiming pays and plays "tear", which
 * closes the panel.
 */
using static BrickVolley.G_active_daily_scene_g_act;

namespace BrickVolley;

/// <summary>The day's leaf of the calendar: its task, how far the player is, and the prize.</summary>
[Box(UIKey.UI_DailyActive, address)]
public sealed partial class DailyActivePanel : UIBase
{
    const string address = "Assets/Prefabs/UI/DailyActive/DailyActivePanel.prefab";

    /// <summary>
    /// The bar waits until the leaf has dropped, then fills.
    /// </summary>
    const float beforeFill = 0.5f, fillTime = 0.6f;

    DailyActiveControl mControl = null!;

    /// <summary>The challenge on the leaf, and when its day ends.</summary>
    DailyEventsVO? mdata;

    /// <summary>
    /// A copy from the last ShowDay. The control's own moves on when CheckTime finds a new day, and
    /// the difference is how this panel notices.
    /// </summary>
    DateTime endTime;
    /// <summary>
    /// Kept so that ShowDay can stop it before it starts another on the same bar.
    /// </summary>
    Tween? filling;

    public Label txt_Title = null!;
    public Image img_target = null!;

    /// <summary>Its shadow.</summary>
    public Image img_target2 = null!;

    public Label txt_info = null!;
    public Label txt_hardLv = null!;
    public Image img_reward = null!;
    public Label txt_rewardNum = null!;
    public Slider sld_tar = null!;
    public Label txt_tarPercent = null!;
    public Label txt_time = null!;
    public Button btn_Close = null!;
    public Button btn_GetReward = null!;
    public Image img_claim = null!;
    public Label txt_claimNum = null!;

    /// <summary>Only while there is something left to do.</summary>
    public Node Counting = null!;

    /// <summary>Task done.</summary>
    public Node Tick = null!;

    /// <summary>Knows "turn" and "tear".</summary>
    public Animator Leaf = null!;

    static string Kind => DataHelper.AnalyticDailyActiveType();

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = OnClickClose;
        btn_GetReward.Clicked = OnClickGetReward;
    }

    /// <summary>
    /// Stops the one-second clock, which calls itself again and again.
    /// </summary>
    protected override void OnDisable() => CancelCalls();

    public override void Refresh()
    {
        Report(_show);
        mControl = Control<DailyActiveControl>();
        ShowDay();
    }

    /// <summary>However it closes, the home screen goes on.</summary>
    public override void Hide(bool isDestroy = false)
    {
        // A second Hide after the panel is destroyed must not report or send the event again.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    void ShowDay()
    {
        // A clock call still pending would run beside the one started below.
        CancelCalls();
        filling?.Stop();
        (mdata, endTime) = (mControl.DailyActiveData, mControl.endTime);
        if (mdata is null)
            return;
        txt_Title.Text = LanUtil.getValue(mdata.dailyEventName);
        txt_info.Text = LanUtil.getValue(mdata.dailyEventDesc, mdata.goalNum);
        foreach (var picture in new[] { img_target, img_target2 })
            SpriteHelper.SetImage(picture, ConstValue.UIDailyPath + mdata.iconResource, mUIKey, false);
        ShowPrize(mdata.rewardInfo[0], mdata.rewardInfo[1]);

        var (done, isComplete) = (mControl.Done, mControl.IsComplete);
        txt_tarPercent.Text = $"{Math.Min(done, mdata.goalNum)}/{mdata.goalNum}";
        // With a prize waiting the close button is gone, which leaves the claim button.
        Counting.Active = btn_Close.Node.Active = !isComplete;
        btn_GetReward.Node.Active = Tick.Active = isComplete;
        // The second line is only for an open hard-level task, and stays empty when no hard level
        // is left from the current one on.
        txt_hardLv.Text = !isComplete && mdata.dailyEventType == EDailyActive.HardPass && DailyActiveControl.NextHardLevel() is { } level
            ? LanUtil.getValue("daily_challenge_text_friday_2", level) : "";
        // Two lines in all.
        var isAlone = txt_hardLv.Text == "";
        txt_info.RectNode.Height = isAlone ? 130 : 70;
        txt_info.RectNode.AnchoredPosition = new(0, isAlone ? -126 : -104);
        // A finished leaf starts no clock, so it doesn't turn at midnight while its prize waits;
        // OnClickGetReward deals with that case.
        if (isComplete)
            return;
        sld_tar.Value = 0;
        // The cast keeps the fraction: 2 of 5 fills to 0.4. A goal of 0 counts as complete and has
        // already returned, so nothing is divided by zero.
        filling = Tween.Run(0, (float)done / mdata.goalNum, fillTime, value => sld_tar.Value = value, sld_tar).After(beforeFill);
        refreshTime();
    }

    void ShowPrize(int id, int count)
    {
        txt_rewardNum.Text = txt_claimNum.Text = id == ConstantConfig.COIN_ID ? count.ToString() : UIHelper.Instance.GetResShowTextByCount(id, count);
        if (id != ConstantConfig.COIN_ID)
            foreach (var picture in new[] { img_reward, img_claim })
                UIHelper.Instance.SetResImgByIDWithOriSize(picture, id, mUIKey);
    }

    /// <summary>At midnight the leaf turns.</summary>
    void refreshTime()
    {
        // This must come before the comparison, as GetRemainingTime calls CheckTime, which may
        // move the control's end time. When the leaf turns no further call is made here, since
        // ShowDay starts the clock anew.
        txt_time.Text = mControl.GetRemainingTime();
        if (mControl.endTime != endTime)
            Leaf.SetTrigger("turn");
        else
            CallLater(nameof(refreshTime), 1);
    }

    void OnClickGetReward()
    {
        if (mdata is not { } challenge)
            return;
        // A second tap while the leaf is torn off finds no challenge and pays nothing.
        mdata = null;
        GameSoundManager.instance.playSound("sound_main_reward");
        // A prize taken after midnight leaves the new day its own.
        mControl.CheckTime();
        // Equal end times mean the prize belongs to the current day, which is then marked until
        // tomorrow morning. Otherwise only this challenge's entry in OwedChallenges goes.
        if (mControl.endTime == endTime)
            Manager.SetDailyActiveTime(GameHelper.GetTomEarlyMorningTimeStamp(), true);
        else
            Player.OwedChallenges.Remove(challenge.id);
        // The spread hands over a new list, so the challenge's own row stays as it is whatever
        // happens to the list.
        PlayerInfoHelper.Instance.Reward([.. challenge.rewardInfo], G_get_scene._active_daily, RewardUIType.FlyOnly);
        Leaf.SetTrigger("tear");
    }

    void OnClickClose()
    {
        Report(_click_close);
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    static void Report(string act) => AnalyticsCtrl.Instance.G_active_daily_scene(act, Kind);
}
