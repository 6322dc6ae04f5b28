/*
 * Shows on the main menu that subscription goods are waiting, either at once or after an
 * animation.
 */
namespace BrickVolley;

public sealed partial class MainMenu
{
    const float signTime = 2.1f;

    public Animator ani_subscribe = null!;

    /// <summary>The day's goods are still to be taken.</summary>
    public Node obj_Subscribe_sing = null!;

    BaseSubscribeControl Subscription => Control<BaseSubscribeControl>(Manager.CurAbTestInfo.GetSubcribePanel());

    void refreshSubscribeSign(EventArgsBase? args = null) =>
        obj_Subscribe_sing.Active = MainMenuControl.HasSubscription && Subscription.HasReward;

    IEnumerator<Wait> RefreshSubscibeSign()
    {
        if (MainMenuControl.HasSubscription && Subscription.HasReward)
        {
            ani_subscribe.SetTrigger("active");
            yield return Wait.Seconds(signTime);
        }
        // Asks again after the wait, since the goods may have been taken during those 2.1 seconds.
        refreshSubscribeSign();
    }
}
