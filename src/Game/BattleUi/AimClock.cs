/*
 * Counts down the time left on the longer aim line, on a small plate of its own. refreshAimTime
 * shows or hides the plate, writes the time and books its own next call, so it needs a first call
 * from outside and then keeps going until AddAimNum is no longer positive or the component is
 * disabled.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>Shows how long the aim line stays longer, while it does.</summary>
public sealed class AimClock : Component
{
    public Label txt_aimtime = null!;

    /// <summary>By the clock, not in hours and minutes.</summary>
    public bool ShowsSeconds;

    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    public static AimClock Build()
    {
        var clock = new AimClock { txt_aimtime = Text(32, 130) };
        Plate("Ui/counter_pill", 176, 44).With(
            Picture("Ui/icon_crosshair", 46).At(Align.Left, -4), clock.txt_aimtime.At(Align.Center, 20, 1)).Node.Add(clock);
        return clock;
    }

    protected override void OnDisable() => CancelCalls();

    public void Hide() => Node.Active = false;

    public void refreshAimTime()
    {
        Node.Active = Player.AddAimNum > 0;
        if (!Node.Active)
            return;
        var left = Player.LimitAddAim!.time - GameHelper.GetCurTimestamp();
        txt_aimtime.Text = ShowsSeconds ? GameHelper.FormatTimeHMS(left) : GameHelper.FormatBattleTime(left);
        // Dropping the booked call first keeps a single chain running, even when refreshAimTime is
        // called again from outside in between.
        CancelCalls();
        CallLater(nameof(refreshAimTime), 1);
    }
}
