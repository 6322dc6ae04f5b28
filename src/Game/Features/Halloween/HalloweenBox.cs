/*
 * Common ground of the collection's boxes: it listens for the event's end while enabled, rewrites
 * the time left twice a second and reports showing and hiding. Closing goes through Hide, which
 * asks the home screen to check for its next box unless a level is about to start. Boxes that
 * override OnCreate or Refresh must call the base, or the close button and the countdown stay
 * dead.
 */
using static BrickVolley.G_halloween_active_scene_g_act;

namespace BrickVolley;

/// <summary>A box of the Halloween collection, with the time that is left. However it closes, the home screen goes on.</summary>
public abstract class HalloweenBox : UIBase
{
    const float m_interval = 0.5f;

    /// <summary>The box gives way to a level.</summary>
    protected bool playsOn;

    public Button m_closeBtn = null!;
    public Label m_leftTimeTxt = null!;

    protected override void OnCreate()
    {
        CanvasAdapter();
        m_closeBtn.Clicked = OnClickClose;
    }

    protected override void OnEnable() => EventManager.Instance.RegistEvent(OZKEvent.EventType.HalloWeenEventEnd, OnEventEnd);

    protected override void OnDisable()
    {
        CancelCalls();
        EventManager.Instance.RemoveEvent(OZKEvent.EventType.HalloWeenEventEnd, OnEventEnd);
    }

    public override void Refresh()
    {
        Report(_show);
        // A repeated Refresh would otherwise leave two timers running.
        CancelCalls();
        CallEvery(nameof(RefreshLeftTime), 0, m_interval);
    }

    public override void Hide(bool isDestroy = false)
    {
        // A second call, such as the event's end after a click, must not report or wake the home
        // screen again.
        if (Node.IsDestroyed)
            return;
        Report(_hide);
        base.Hide(isDestroy);
        if (!playsOn)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);
    }

    protected void RefreshLeftTime() => m_leftTimeTxt.Text = DataHelper.GetHalloweenLeftTime_String();

    protected virtual void OnEventEnd(EventArgsBase? args) => Hide(true);

    protected virtual void OnClickClose()
    {
        GameSoundManager.instance.playSound("button");
        Hide(true);
    }

    protected abstract void Report(string act);
}
