/*
 * Shows the waiting welcome gift on the result of a won battle: BuildStrip lays out the row, and
 * ShowNews fills in its amount and passes the gift on to the rewards display.
 */
using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class WelcomeGiftWin : WinPart
{
    public Label txt_num = null!;

    public override int Order => 5;

    protected internal override Node BuildStrip()
    {
        txt_num = Text(60, 150);
        return StripOf(Picture("Ui/icon_gift", 110), Frame(560, 110, Words("ui_win_welcome_gift", 52, 390).At(Align.Left), txt_num.At(Align.Right)),
            Picture("Ui/icon_diamond", 92));
    }

    public override bool HasNews => WelcomeGift.IsWaiting;

    public override void ShowNews()
    {
        // HandOver clears the waiting amount, so the number must come from the returned list: item
        // id first, amount second.
        var gift = WelcomeGift.HandOver();
        txt_num.Text = $"+{gift[1]}";
        Screen.Rewards.ShowGetSomething(gift);
    }
}
