/*
 * Puts the daily gift's icon on the home screen: it is due once the player is past the unlock
 * level, a time result is there and the local date is later than that of the last gift, and a
 * click opens UI_DailyBonus.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class DailyBonusHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_SignIn;

    protected override string Act => _click_daily_sign;

    protected override bool HasCountdown => false;

    protected override Node BuildPicture() => Picture("Ui/icon_calendar", 124);

    /// <summary>Once in each day of the player's own calendar.</summary>
    public override bool IsDue() => Player.CurrentLevelNum > GameSetting.DailyBonusUnlockLevelCount && GameHelper.HaveReceiveTimeResult
        && (GameHelper.GetNowLocalDateTime() - GameHelper.GetDTByDoubleCount(Player.DailyBonusTime).Date).Days >= 1;

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_DailyBonus);
}
