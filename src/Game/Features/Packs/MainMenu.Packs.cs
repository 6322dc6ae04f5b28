/*
 * Shows and hides the menu's three pack buttons and keeps their countdowns. Each button depends on
 * the ones before it, so a refresh runs down a chain from starter to Halloween to week pack. The
 * time methods write the remaining time and also notice when a sale has run out.
 */
namespace BrickVolley;

/// <summary>The packs on sale. Two of them at most are shown together.</summary>
public sealed partial class MainMenu
{
    public Node obj_tipNovice = null!;
    public Label txt_novicetime = null!;
    public Label txt_weekPackTime = null!;
    public Label txt_halloWeenPack = null!;

    static NoviceDataMgr Novice => DataCenter.Ins.noviceDataMgr;

    static WeekPackDataMgr WeekPack => DataCenter.Ins.weekPackDataMgr;

    static HalloWeenPackDataMgr HalloweenPack => DataCenter.Ins.halloweenPackDataMgr;

    void refreshNovice(EventArgsBase? args = null)
    {
        btn_novice.Node.Active = GameHelper.ActiveIsOpen && Novice.Novicing();
        refreshHalloWeenPack();
    }

    /// <summary>
    /// The week pack gives way to a valid Halloween sale even while the starter pack hides the
    /// Halloween button.
    /// </summary>
    void refreshWeekPack(EventArgsBase? args = null) =>
        btn_weekPack.Node.Active = GameHelper.ActiveIsOpen && WeekPack.WeekPacking() && !HalloweenPack.IsValid();

    void refreshHalloWeenPack(EventArgsBase? args = null)
    {
        // IsValid already includes ActiveIsOpen, so it is not asked again here.
        btn_halloWeenPack.Node.Active = HalloweenPack.IsValid() && !Novice.Novicing();
        refreshWeekPack();
    }

    void refreshNovicetime()
    {
        if (btn_novice.Node.Active)
            txt_novicetime.Text = GameHelper.FormatChristmasTime(
                Math.Max(Settings.NoviceOpenTime + GameSetting.mNoviceDay * ConstValue.SecondsOfDay - Now, 0));
        // Comes after the text, so the button goes away once the days are over.
        btn_novice.Node.Active = Novice.Novicing();
    }

    void refreshWeekTime()
    {
        if (!btn_weekPack.Node.Active)
            return;
        var left = Settings.WeekPackEndTime - Now;
        txt_weekPackTime.Text = GameHelper.FormatChristmasTime(Math.Max(left, 0));
        // At zero or below, the week pack's manager is asked to look at its period again.
        if (left <= 0)
            WeekPack.CheckWeekPackTime();
    }

    void refreshHalloWeenPackTime()
    {
        if (btn_halloWeenPack.Node.Active)
            txt_halloWeenPack.Text = HalloweenPack.HalloWeenTickTime();
        // Runs for a hidden button too, so that it appears when the sale begins without any event.
        refreshHalloWeenPack();
    }
}
