namespace BrickVolley;

/// <summary>Switches the animator beside it on some time after the node: neighbours that start one after another.</summary>
public sealed class DelayAnimationHelper : Component
{
    /// <summary>0 leaves the animator alone.</summary>
    public float m_delayTime;

    protected override void OnEnable()
    {
        CancelCalls();
        if (m_delayTime > 0)
            CallLater(nameof(CallEnableAnimation), m_delayTime);
    }

    protected override void OnDisable() => CancelCalls();

    void CallEnableAnimation()
    {
        if (Get<Animator>() is { } animator)
            animator.Enabled = true;
    }
}
