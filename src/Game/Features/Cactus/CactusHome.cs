using static BrickVolley.G_scene_home_g_act;
using static BrickVolley.Kit;

namespace BrickVolley;

public sealed class CactusHome : LeftIcon
{
    public override ELeftIconType eLeftIconType => ELeftIconType.ELeftIconType_Cactus;

    protected override string Act => _click_cactus_time;

    protected override Node BuildPicture() => Picture("Events/cactus_2", 128);

    public override bool IsDue() => Events.OpenCactus && GameHelper.ActiveIsOpen;

    protected override string TimeLeft() => Events.CactusTime;

    protected override void Open() => UIManager.Ins.Show(UIKey.UI_CactusBox);

    /// <summary>Opens for a gift that waits, and once for a new cactus.</summary>
    public HomeStep Offer()
    {
        if (!IsDue())
            return HomeStep.Nothing;
        var cactus = Control<CactusBoxControl>(UIKey.UI_CactusBox);
        cactus.Init();
        return cactus.NeedGetReward() || cactus.myEventData is null or { EnterTimes: < 0 } ? Offer(UIKey.UI_CactusBox) : HomeStep.Nothing;
    }
}
