/*
 * Puts the Halloween pack on the home screen as an icon with a countdown, and offers its box
 * unasked once a day. Icon and offer both ask HalloWeenPackDataMgr whether the sale is on.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class HalloweenPackHome : PackIcon
{
    public override int Order => 40;

    protected override string? Act => null;

    public override IEnumerable<Button> OffWhileStarsFly => [];

    static HalloWeenPackDataMgr Pack => DataCenter.Ins.halloweenPackDataMgr;

    protected override Node BuildPicture() => Picture("Balls/ghost", 124);

    /// <summary>It gives way to the starter pack.</summary>
    public override bool IsDue() => Pack.IsValid() && !DataCenter.Ins.noviceDataMgr.Novicing();

    protected override string TimeLeft() => Pack.HalloWeenTickTime();

    protected override void Open() => OpenPack(UIKey.UI_HalloWeenPackBox);

    /// <summary>Once a day.</summary>
    public HomeStep Offer()
    {
        if (!Pack.IsValid() || Settings.HalloWeenTodayOpenTimes != 0)
            return HomeStep.Nothing;
        // Counted and saved before the box opens, so a restart does not bring the offer again
        // until TodayFirstLogin resets the count.
        Settings.HalloWeenTodayOpenTimes++;
        Manager.SaveSettingDataToDisk();
        return OfferPack(UIKey.UI_HalloWeenPackBox);
    }
}
