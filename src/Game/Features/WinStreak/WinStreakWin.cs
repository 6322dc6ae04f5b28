/*
 * Handles the win streak when a battle is won. Count stores the new streak, Diamonds tells what
 * the streak adds to the reward, and ShowNews fills the strip from BuildStrip. Count and Diamonds
 * start from the count at stake, ShowNews from the stored one, so Count has to come before it.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>The streak that was at stake is saved, and one win longer if there is a network.</summary>
public sealed class WinStreakWin : WinPart
{
    public Label txt_wins = null!;
    public Image img_wins = null!;
    public Image img_winStar = null!;

    public override int Order => 10;

    public override void Count(int stars)
    {
        // With 4 at stake, 5 is stored when the network is reachable and 4 when it isn't. Nothing
        // is stored if the event no longer runs.
        if (DataHelper.GetRunningEvent(E_EventSign.WinRepeatedly) is not null)
            PlayerInfoManager.instance.SetEventData(E_EventSign.WinRepeatedly, score: Events.TempRepeatedWinCount + (WebRequest.IsReachable ? 1 : 0));
    }

    /// <summary>
    /// Judged by the count at stake, without the win that Count adds: the win that first reaches a
    /// level does not pay yet.
    /// </summary>
    public override int Diamonds =>
        Events.OpenRepeatedWin && Events.GetRepeatWinLv(Events.TempRepeatedWinCount) >= 1 ? ConstantConfig.WIN_REPEATEDLY_DIAMOND : 0;

    protected internal override Node BuildStrip()
    {
        img_wins = Badge(120);
        img_winStar = Badge(54);
        txt_wins = Text(52, 560);
        return StripOf(img_wins.With(img_winStar.At(Align.Center)), txt_wins);
    }

    public override bool HasNews => Events is { OpenRepeatedWin: true, RepeatedWinCount: > 0 };

    public override float NewsTime => 0.8f;

    public override void ShowNews()
    {
        var wins = Events.RepeatedWinCount;
        txt_wins.Text = LanUtil.getValue(wins == 1 ? "event_win-streak_text_win" : "event_win-streak_text_wins", wins);
        BattleLook.ShowStreak(Events.GetRepeatWinLv(), img_wins, img_winStar);
    }
}
