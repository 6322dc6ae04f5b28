/*
 * Shows the content of a chest in one go and closes at a tap. refresh takes the pairs from
 * GiftReward.ContentOf, starts "goldbox" and ignores taps until LetTouch runs 2.4 s later; after
 * that a tap dispatches UI_ToCloseRewardPanel with the pairs.
 */
namespace BrickVolley;

/// <summary>The golden chest and its diamonds.</summary>
public sealed class GoldBoxReward : Component
{
    const float opening = 2.4f;

    List<int> mdataList = [];
    bool canTouch;

    public Label txt_goldnum = null!;
    public Node txt_tip = null!;

    /// <summary>Knows the trigger "goldbox".</summary>
    public Animator ani = null!;

    public Button btn_Continue = null!;

    protected override void OnCreate() => btn_Continue.Clicked = OnClickContinue;

    protected override void OnDisable() => CancelCalls();

    public void refresh(List<int> list)
    {
        mdataList = GiftReward.ContentOf(list);
        GameSoundManager.instance.playSound("sound_main_reward");
        // Entry 1 is the count of the first pair; empty content shows 0.
        txt_goldnum.Text = mdataList.ElementAtOrDefault(1).ToString();
        ani.SetTrigger("goldbox");
        canTouch = txt_tip.Active = false;
        // A LetTouch left from an earlier refresh would let taps through too soon.
        CancelCalls();
        CallLater(nameof(LetTouch), opening);
    }

    void LetTouch() => canTouch = txt_tip.Active = true;

    public void OnClickContinue()
    {
        if (canTouch)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_ToCloseRewardPanel, new TEventArgs<List<int>>(mdataList));
    }
}
