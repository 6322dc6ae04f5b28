/*
 * Shows the win streak among the things that the player stands to lose. It counts as at stake only
 * while the event is open and the count held for the battle is above zero. Build must run before
 * Refresh, which swaps the pictures it made.
 */
namespace BrickVolley;

public sealed class WinStreakLoss : LossPart
{
    public Image img_repeatwin = null!;
    public Image img_repeatStar = null!;

    public override int Order => 10;

    public override bool IsAtStake => Events is { OpenRepeatedWin: true, TempRepeatedWinCount: > 0 };

    protected internal override Node Build()
    {
        // Pictures of the first level, which stay when the count at stake has not reached any
        // level.
        img_repeatwin = new Image(Assets.Get<Sprite>(ConstValue.UIEventIconPath + "level01.png")) { TakesPointer = false };
        img_repeatStar = new Image(Assets.Get<Sprite>(ConstValue.UIEventIconPath + "level01_1.png")) { TakesPointer = false };
        return this.Framed(pictureSize, pictureSize, img_repeatwin).With(img_repeatStar.Framed(90, 90).At(Align.LowerRight, 0, 0));
    }

    public override void Refresh()
    {
        if (Events.GetRepeatWinLv(Events.TempRepeatedWinCount) is > 0 and var level)
            BattleLook.ShowStreak(level, img_repeatwin, img_repeatStar);
    }

    public override string Warning(bool isAlone) => "back_quit_button_Settlement2";
}
