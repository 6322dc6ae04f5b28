/*
 * Tells whether the day's subscription goods are still to be taken. The event for the first
 * sign-in of the day resets that flag and the day's count of games, then saves the player.
 * SubscribeControlA ties this behaviour to its panel's key.
 */
namespace BrickVolley;

public class BaseSubscribeControl : IUIControl
{
    public BaseSubscribeControl(string key) : base(key) =>
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Time_TodayFirstSignIn, onTodayFirstLogin);

    /// <summary>Today's goods are still to be taken.</summary>
    public bool HasReward => !PlayerInfoManager.instance.CurPlayerInfo.GotSubscribeReward;

    public override void Init() { }

    public override void Release() => EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_MainMeneCheckShowBox);

    static void onTodayFirstLogin(EventArgsBase? args)
    {
        var player = PlayerInfoManager.instance.CurPlayerInfo;
        player.GotSubscribeReward = false;
        player.TodayGameNum = 0;
        PlayerInfoManager.instance.SaveDataToDisk(0);
    }
}

[Controls(UIKey.UI_Subscribe_A)]
public sealed class SubscribeControlA(string key) : BaseSubscribeControl(key);
