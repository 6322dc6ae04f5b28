namespace BrickVolley;

/// <summary>For those who left the first battle without a result.</summary>
public sealed class WelcomeGiftHome : HomePart
{
    public override void Arrive()
    {
        if (WelcomeGift.IsWaiting)
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_CloseRewardUI, new TEventArgs<List<int>>(WelcomeGift.HandOver()));
    }
}
