/*
 * Shows the cactus icon while the event is open or a gift is still owed, and opens the cactus box
 * by itself when it has a reason to. These questions go through Box, which runs Init on the
 * control before handing it out.
 */
using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class CactusHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Cactus;

    protected override string Act => _click_cactus_time;

    protected override Node BuildPicture() => Picture("Events/cactus_2", 128);

    static CactusBoxControl Box
    {
        get
        {
            var cactus = Control<CactusBoxControl>(UIKey.UI_CactusBox);
            cactus.Init();
            return cactus;
        }
    }

    /// <summary>
    /// After the window ends, OwesGift alone keeps the icon, and TimeLeft then says finished in
    /// place of a time.
    /// </summary>
    public override bool IsDue() => GameHelper.ActiveIsOpen && (Events.OpenCactus || Box.OwesGift);

    protected override string TimeLeft() => Box.OwesGift ? LanUtil.getValue("event_title_finished") : Events.CactusTime;

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_CactusBox);

    /// <summary>Opens for a gift that waits, and once for a new cactus while there are levels to grow it.</summary>
    public HomeStep Offer() =>
        IsDue() && (Box.NeedGetReward() || NextLevel.Exists && Box.myEventData is null or { EnterTimes: < 0 })
            ? Offer(UIKey.UI_CactusBox) : HomeStep.Nothing;
}
