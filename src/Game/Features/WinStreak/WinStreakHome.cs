/*
 * Puts the win streak among the icons at the left of the home page, due only while the event runs
 * and GameHelper.ActiveIsOpen holds, and opens the streak's box.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class WinStreakHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_RepeatWin;

    protected override string Act => _click_win_streak;

    protected override Node BuildPicture() => Picture("Events/burning_ball", 132);

    public override bool IsDue() => Events.OpenRepeatedWin && GameHelper.ActiveIsOpen;

    protected override string TimeLeft() => Events.RepeatedTime;

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_RepeatedWin);
}
