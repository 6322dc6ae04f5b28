using static BrickVolley.Engine.Frames;
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>How near the next Halloween gift is.</summary>
public sealed class HalloweenWin : WinPart
{
    public Slider sld_halloween = null!;
    public Label txt_halloween = null!;
    public Node obj_halloweenComplete = null!;

    public override int Order => 30;

    protected internal override Node BuildStrip()
    {
        sld_halloween = Progress(Tone.Yellow, 480, 50);
        txt_halloween = Text(38, 400);
        obj_halloweenComplete = Done();
        return StripOf(Picture("Balls/pumpkinman", 110), sld_halloween.With(txt_halloween.At(Align.Center, 0, 2)), obj_halloweenComplete);
    }

    public override bool HasNews => DataHelper.IsHalloweenEventOn();

    public override void ShowNews() =>
        ShowProgress(DataHelper.GetHalloweenRewardMole(), DataHelper.GetHalloweenRewardDeno(), txt_halloween, sld_halloween, obj_halloweenComplete);
}
