/*
 * Offers the starter pack on the home screen, as an icon and as a box that may open by itself.
 * IsDue guards both ways and holds while ActiveIsOpen and Novicing do. A tap goes through Open and
 * touches no counter; Offer is limited by the counters in Settings and saves them.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class StarterPackHome : PackIcon
{
    public override int Order => 20;

    protected override string Act => _click_starter_pack;

    static NoviceDataMgr Pack => DataCenter.Ins.noviceDataMgr;

    protected override Node BuildPicture() => Picture("Ui/icon_gift", 128);

    public override bool IsDue() => GameHelper.ActiveIsOpen && Pack.Novicing();

    protected override string TimeLeft() =>
        GameHelper.FormatChristmasTime(Math.Max(Pack.TimeLeft, 0));

    protected override void Open()
    {
        Manager.SetNoviceTime(GameHelper.GetNowLocalTimestamp());
        OpenPack(UIKey.UI_NoviceBox);
    }

    /// <summary>Once a day, and again for who keeps losing.</summary>
    public HomeStep Offer()
    {
        // Once openedNoviceBox is set, another offer needs at least 2 in LossTimeForNovice, and it
        // still has to stay under mNoviceOpenMaxTimes.
        if (!IsDue() || Settings.NoviveTodayOpenTimes >= GameSetting.mNoviceOpenMaxTimes
            || GlobalValue.openedNoviceBox && Settings.LossTimeForNovice < 2)
            return HomeStep.Nothing;
        Manager.SetNoviceTime(GameHelper.GetNowLocalTimestamp());
        GlobalValue.openedNoviceBox = true;
        Settings.NoviveTodayOpenTimes++;
        Log.Debug("NoviveTodayOpenTimes:" + Settings.NoviveTodayOpenTimes);
        if (Settings.LossTimeForNovice >= 2)
            Settings.LossTimeForNovice = 0;
        Manager.SaveSettingDataToDisk();
        return OfferPack(UIKey.UI_NoviceBox);
    }
}
