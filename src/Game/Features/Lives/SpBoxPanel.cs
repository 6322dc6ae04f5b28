/*
 * Runs the lives box through the states in the control's BoxType. Refresh fetches the control and
 * calls ShowForm; from then on OnFrame keeps the countdown of the active form up to date and moves
 * from Normal to Full by itself. Presses go through Answer, which drops them once Close has set
 * isLeaving. A watched video is rewarded through an event, not by its button.
 */
using static BrickVolley.G_more_lives_scene_g_act;

namespace BrickVolley;

/// <summary>
/// The player's lives. It offers more while some are missing, says so when all are there, and counts down while they
/// have no limit.
/// </summary>
[Box(UIKey.UI_SpBox, address)]
public sealed partial class SpBoxPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/SpBox/SpBoxPanel.prefab";

    /// <summary>
    /// Has to stay a constant, since OnAdCallBack matches it as a pattern. The same value goes out
    /// with the video and is looked for in the answer.
    /// </summary>
    const EAdType _eAdType = EAdType.EAdType_SpBox;

    SpBoxControl mControl = null!;
    /// <summary>
    /// The whole number last written to the countdown, so that the text is built only when it
    /// changes. NaN equals nothing, not even itself, and so forces the next write.
    /// </summary>
    double mtime = double.NaN;

    /// <summary>One answer is enough: while the box goes, no further press counts.</summary>
    bool isLeaving;

    public Node obj_normal = null!;
    public Node obj_unlimit = null!;
    public Node obj_full = null!;
    public Label txt_normal_sp = null!;
    public Label txt_normal_time = null!;
    public Label txt_buySpCost = null!;
    public Label txt_Unlimit_time = null!;
    public Label txt_full_sp = null!;
    public Button btn_Close = null!;
    public Button btn_AdFull = null!;
    public Button btn_BuySp = null!;
    public Animator mAni = null!;

    /// <summary>What the forms offer or promise. After the last level, which takes no lives, <see cref="NoNeed"/> stands there.</summary>
    public Node[] Feet = [];

    public Node NoNeed = null!;

    /// <summary>Sinks as the next life comes nearer.</summary>
    public Slider sld_next = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () => Answer(_click_close, Close);
        btn_AdFull.Clicked = () => Answer(_click_rv, () => SDKManager.Instance.ShowRewardVideo(VideoPlace.Lives, _eAdType));
        btn_BuySp.Clicked = () => Answer(_click_refill, Refill);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.AD_Success, OnAdCallBack);

    public override void Refresh()
    {
        AnalyticsCtrl.Instance.G_more_lives_scene(_show);
        mControl = Control<SpBoxControl>();
        // The panel can be shown again after Close, and with the flag still set Answer would drop
        // every press.
        isLeaving = false;
        ShowForm();
    }

    public override void Hide(bool isDestroy = false)
    {
        AnalyticsCtrl.Instance.G_more_lives_scene(_hide);
        base.Hide(isDestroy);
    }

    public void Close()
    {
        isLeaving = true;
        mAni.SetTrigger("disappear");
    }

    protected override void OnFrame()
    {
        if (mControl.BoxType == ESpBoxType.Unlimit)
            ShowUnlimited();
        else if (mControl.BoxType == ESpBoxType.Normal)
        {
            ShowNext();
            if (Player.Sp != Player.SpMax)
                return;
            // Has to change before ShowForm, which calls OnFrame again: with the type already Full
            // that inner call does nothing, otherwise the two would call each other without end.
            mControl.BoxType = ESpBoxType.Full;
            ShowForm();
        }
    }

    void ShowForm()
    {
        obj_normal.Active = mControl.BoxType == ESpBoxType.Normal;
        obj_full.Active = mControl.BoxType == ESpBoxType.Full;
        obj_unlimit.Active = mControl.BoxType == ESpBoxType.Unlimit;
        foreach (var foot in Feet)
            foot.Active = NextLevel.Exists;
        NoNeed.Active = !NextLevel.Exists;
        txt_full_sp.Text = Player.Sp.ToString();
        txt_buySpCost.Text = GameSetting.mBuySpCost.ToString();
        mtime = double.NaN;
        OnFrame();
    }

    void ShowUnlimited()
    {
        // Clamped before it is compared, so a time that has run out shows as 0 and not as a
        // negative one.
        var left = Math.Floor(Math.Max(Player.UnlimitSpTime - GameHelper.GetCurTimestamp(), 0));
        if (left == mtime)
            return;
        mtime = left;
        txt_Unlimit_time.Text = GameHelper.FormatTimeHMS(left);
    }

    void ShowNext()
    {
        var left = GameSetting.mSpReversionTime - Manager.GetNextSpTime();
        // With an interval of 1800 and 600 from GetNextSpTime, 1200 are left and the bar stands at
        // a third. The bar is set on each call, the texts only when the whole number changes.
        sld_next.Value = 1 - (float)(left / GameSetting.mSpReversionTime);
        left = Math.Truncate(left);
        if (left == mtime)
            return;
        mtime = left;
        txt_normal_sp.Text = Player.Sp.ToString();
        txt_normal_time.Text = GameHelper.FormatTimeMS(left);
    }

    /// <summary>
    /// Pays for the refill or leads to the diamonds: to their own box on the battle pages,
    /// elsewhere to the shop. The comparison is strict, so a price of 10 needs 11, and a failed Pay
    /// takes the same way as too few diamonds. The box closes in each case.
    /// </summary>
    void Refill()
    {
        // The last diamond isn't taken for it.
        if (Player.Diamond > GameSetting.mBuySpCost && Manager.Pay(GameSetting.mBuySpCost, G_coin_use_g_use_type._buy_power))
            Manager.SetSp(Player.SpMax, mControl.GetSpCallBack);
        else if (UIManager.Ins.curUI is UIKey.UI_BattleTop or UIKey.UI_SURIVAL_BATTLEPAGE or UIKey.UI_SurivalBattlePageA)
            UIManager.Ins.Show(UIKey.UI_BuyDiamond);
        else
        {
            Control<ShopControl>(UIKey.UI_Shop).ToDiamond = true;
            UIManager.Ins.Show(UIKey.UI_Shop);
        }
        Close();
    }

    void OnAdCallBack(EventArgsBase? args)
    {
        // No arguments, or the ad type of another place, fail the pattern and bring nothing here.
        if (args is not TEventArgs<EAdType> { Data: _eAdType })
            return;
        Manager.SetSp(Player.Sp + 1, mControl.GetSpCallBack);
        Close();
    }

    /// <summary>
    /// Leaves the flag to Close. The video button doesn't close the box, so it stays usable until
    /// the success event, and a video without one can be asked for again.
    /// </summary>
    void Answer(string act, Action action)
    {
        if (isLeaving)
            return;
        AnalyticsCtrl.Instance.G_more_lives_scene(act);
        GameSoundManager.instance.playSound("button");
        action();
    }
}
