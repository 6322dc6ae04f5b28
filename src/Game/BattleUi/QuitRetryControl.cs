namespace BrickVolley;

[Controls(UIKey.UI_QuitRetryBox)]
public sealed class QuitRetryControl(string key) : IUIControl(key)
{
    /// <summary>The player wants to begin anew, not to leave; set by whoever opens the box.</summary>
    public bool Isretry { get; private set; }

    public void SetRetry(bool isRetry) => Isretry = isRetry;

    public override void Init() { }

    public override void Release() { }
}
