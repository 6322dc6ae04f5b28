/*
 * Shows the week pack on the home screen, as an icon and as a box offered by itself. Both ways end
 * up asking WeekPacking, which also moves a window that has run out on to the current one, so even
 * the question can change Settings.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class WeekPackHome : PackIcon
{
    public override int Order => 30;

    protected override string Act => _click_week_pack;

    static WeekPackDataMgr Pack => DataCenter.Ins.weekPackDataMgr;

    protected override Node BuildPicture() => Picture("Ui/pack_week", 116);

    /// <summary>It gives way to the Halloween pack.</summary>
    public override bool IsDue() => GameHelper.ActiveIsOpen && Pack.WeekPacking() && !DataCenter.Ins.halloweenPackDataMgr.IsValid();

    protected override string TimeLeft() => GameHelper.FormatChristmasTime(Math.Max(Pack.TimeLeft, 0));

    protected override void Open() => OpenPack(UIKey.UI_WeekPack);

    public HomeStep Offer()
    {
        if (!GameHelper.ActiveIsOpen || !Pack.CheckShowWeekPack())
            return HomeStep.Nothing;
        // Lowered and saved before the box is offered, so the next call finds nothing to do until
        // TodayFirstLogin raises it.
        Settings.AutoShowWeekPack = false;
        Manager.SaveSettingDataToDisk();
        return OfferPack(UIKey.UI_WeekPack);
    }
}
