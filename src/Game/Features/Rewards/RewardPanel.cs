/*
 * Picks one of five reward views by the control's ShowType and leads the player on until the panel
 * closes. Rewards come as a flat list of pairs, a resource id and then its amount. Under
 * ERewardShowType.Normal, Refresh moves the ball pairs into ballrd, and each later close shows one
 * of them instead of closing. Once ballrd is empty, OnClickClose hides the panel and sends
 * UI_CloseRewardUI with the list. Refresh has to run before either close method, since it fetches
 * mControl.
 */
namespace BrickVolley;

/// <summary>
/// Shows what the player has just received; it is owned already. When it closes, the rewards fly on into the counters
/// of the screen below.
/// </summary>
[Box(UIKey.UI_Reward, address)]
public sealed partial class RewardPanel : UIBase
{
    const string address = "Assets/Prefabs/UI/Reward/RewardPanel.prefab";

    /// <summary>For so long a ball stays, or quick clicks on its price would also buy the next one in the bag beneath.</summary>
    const float glance = 0.4f;

    /// <summary>Balls among other things get a page each at the end.</summary>
    readonly List<int> ballrd = [];

    RewardControl mControl = null!;
    float shownTime;

    public NormalReward normalReward = null!;
    public GiftReward giftReward = null!;
    public BoxReward boxReward = null!;
    public BallReward ballReward = null!;
    public GoldBoxReward goldReward = null!;
    public Button btn_Close = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        btn_Close.Clicked = () =>
        {
            if (!ballReward.IsActive || Clock.UnscaledNow - shownTime >= glance)
                OnClickClose();
        };
        // A named method rather than a lambda, so that OnDestroy can name the same handler to
        // remove it.
        EventManager.Instance.RegistEvent(OZKEvent.EventType.UI_ToCloseRewardPanel, OnClose);
    }

    protected override void OnDestroy() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.UI_ToCloseRewardPanel, OnClose);

    public override void Refresh()
    {
        mControl = Control<RewardControl>();
        ballrd.Clear();
        ShowOnly(null);
        if (mControl.RewardList is not { } list)
            return;
        btn_Close.Enabled = true;
        btn_Close.Node.Active = mControl.ShowType != ERewardShowType.Gift;
        switch (mControl.ShowType)
        {
            case ERewardShowType.Box:
                ShowOnly(boxReward);
                boxReward.Refresh(list, btn_Close);
                break;
            case ERewardShowType.Gift:
                ShowOnly(giftReward);
                giftReward.txt_title.Text = mControl.title;
                giftReward.Refresh(list);
                break;
            case ERewardShowType.GolfBox:
                ShowOnly(goldReward);
                goldReward.refresh(list);
                break;
            case ERewardShowType.Normal:
                SplitOffBalls(list);
                // With nothing but balls there is no normal page: the first ball comes up at once.
                if (list.Count == 0 && ballrd.Count > 0)
                {
                    ShowNextBall();
                    break;
                }
                ShowOnly(normalReward);
                normalReward.txt_title.Text = mControl.title;
                normalReward.Refresh(list);
                break;
            default:
                ShowOnly(ballReward);
                ballReward.RefreshUI(list);
                break;
        }
    }

    /// <summary>
    /// Null hides all five views. The time is taken anew at each call, so every ball page starts
    /// its own wait of glance seconds.
    /// </summary>
    void ShowOnly(Component? view)
    {
        shownTime = Clock.UnscaledNow;
        foreach (var other in (Component[])[normalReward, giftReward, boxReward, ballReward, goldReward])
            other.Node.Active = other == view;
    }

    void SplitOffBalls(List<int> list)
    {
        // Runs from the last pair to the first, so a removal shifts only pairs already seen: with
        // pairs at 0, 2 and 4, taking out the one at 2 moves the last to 2, and the loop goes on
        // at 0. Balls land in ballrd last one first.
        for (var pair = list.Count - 2; pair >= 0; pair -= 2)
            if (DataHelper.GetResVO(list[pair]) is { resType: ResType.Ball })
            {
                ballrd.AddRange(list.GetRange(pair, 2));
                list.RemoveRange(pair, 2);
            }
    }

    void ShowNextBall()
    {
        // From here on a close counts as closing a ball, which makes OnClickClose send
        // UI_RefreshBallBag. ballrd must hold a pair; both callers check that.
        mControl.ShowType = ERewardShowType.Ball;
        ShowOnly(ballReward);
        ballReward.RefreshUI(ballrd.GetRange(0, 2));
        ballrd.RemoveRange(0, 2);
    }

    /// <summary>
    /// A list in the event replaces the control's own. This way skips the glance wait, but not the
    /// checks in OnClickClose.
    /// </summary>
    public void OnClose(EventArgsBase? args)
    {
        if (args is TEventArgs<List<int>> { Data: { } list })
            mControl.SetRewardList(list, mControl.ShowType);
        OnClickClose();
    }

    public void OnClickClose()
    {
        if (Node.IsDestroyed || mControl.RewardList is not { } list || normalReward.IsActive && !normalReward.canClose)
            return;
        if (mControl.ShowType == ERewardShowType.Ball)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_RefreshBallBag);
        if (ballrd.Count > 0)
        {
            ShowNextBall();
            return;
        }
        GameSoundManager.instance.playSound("button");
        // First out of the way: who hears of it may show the next reward at once.
        Hide(true);
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseRewardUI, new TEventArgs<List<int>>(list));
    }
}
