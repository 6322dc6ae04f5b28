using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class WelcomeGiftWin : WinPart
{
    public override int Order => 5;

    protected internal override Node BuildStrip() =>
        StripOf(Picture("Ui/icon_gift", 110), Words("ui_win_welcome_gift", 52, 480), Picture("Ui/icon_diamond", 92));

    public override bool HasNews => WelcomeGift.IsWaiting;

    public override void ShowNews() => Screen.Rewards.ShowGetSomething(WelcomeGift.HandOver());
}
