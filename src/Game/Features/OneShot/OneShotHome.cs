using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class OneShotHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_OneShoot;

    static OneShotControl Challenge => Control<OneShotControl>(UIKey.UI_OneShot);

    protected override (OZKEvent.EventType, EventHandler)[] Handlers => [(OZKEvent.EventType.Game_ClaimGiftBox, OnClaimGift)];

    protected override string Act => _click_one_shot;

    protected override Node BuildPicture() => Picture("Events/target", 128);

    public override bool IsDue() => Events.OpenOneshoot && GameHelper.ActiveIsOpen;

    protected override string TimeLeft() => Events.OneshootTime;

    protected override void Open() => Enter();

    /// <summary>To the invitation, or to the page of who has joined and has tickets left.</summary>
    internal static void Enter()
    {
        if (DataHelper.GetEventsVO(E_EventSign.OneShot) is not { } row || Events.Oneshoot is not { } window)
            return;
        if (window.EnterTimes == -1 || window.EnterTimes == row.enterTimes)
        {
            Manager.SetEventOld(E_EventSign.OneShot, true);
            UIManager.Ins.Show(UIKey.UI_OneShotEventBox, useStack: true);
        }
        else
            UIManager.Ins.Show(UIKey.UI_OneShot);
    }

    /// <summary>The event is over, but not all that it owes was taken.</summary>
    public HomeStep Offer()
    {
        if (!Challenge.OwesGift || Challenge.GetGift(Challenge.Taken) is not { } gift)
            return HomeStep.Nothing;
        OneShotPanel.OpenGift(gift, missing: 0);
        return HomeStep.OpenedUncounted;
    }

    void OnClaimGift(EventArgsBase? args)
    {
        if (GlobalValue.giftBoxScene != G_get_scene._active_one_shoot || !Challenge.OwesGift)
            return;
        Challenge.MarkTaken();
        // It goes on when the player has seen the reward.
        Menu.CheckShowBox();
    }
}
