/*
 * Adds the collection's strip to the screen after a won level. Count notes the tokens and the bar
 * as they were and then pays for the stars; ShowNews draws the difference, so Count must run
 * first. Both need the player's Halloween data to exist, which HasNews ensures by asking whether
 * the event is on.
 */
using static BrickVolley.Kit;

namespace BrickVolley;

/// <summary>How near the next Halloween gift is.</summary>
public sealed class HalloweenWin : WinPart
{
    public Slider sld_halloween = null!;
    public Label txt_halloween = null!;
    public Node obj_halloweenComplete = null!;
    public Label txt_won = null!;

    /// <summary>In all, and on the way to the next gift, when the level was won.</summary>
    (int All, int OnBar) before;

    public override int Order => 30;

    protected internal override Node BuildStrip()
    {
        sld_halloween = Progress(Tone.Yellow, 480, 50);
        txt_halloween = Text(38, 400);
        obj_halloweenComplete = Done();
        txt_won = Text(60, 110);
        txt_won.Node.Add(new Animator(new Animation("come", 0.5f).Zoom("", Ease.OutBack, (0, 0), (0.2f, 0), (0.5f, 1))));
        return StripOf(HalloweenLook.Pumpkin(110).With(txt_won.At(Align.LowerRight, 40, -16)), sld_halloween.With(txt_halloween.At(Align.Center, 0, 2)), obj_halloweenComplete);
    }

    public override bool HasNews => DataHelper.IsHalloweenEventOn();

    public override void Count(int stars)
    {
        // Taken before the payment, or the strip would show "+0" and a bar that doesn't move.
        before = (Settings.halloweenPlayerData!.tokenCount, DataHelper.GetHalloweenRewardMole());
        DataHelper.AddHalloweenTokens(stars);
    }

    public override void ShowNews()
    {
        // The difference includes a bonus for repeated wins: from 12 tokens to 15 shows "+3".
        txt_won.Text = $"+{Settings.halloweenPlayerData!.tokenCount - before.All}";
        ShowProgress(DataHelper.GetHalloweenRewardMole(), DataHelper.GetHalloweenRewardDeno(),
            txt_halloween, sld_halloween, obj_halloweenComplete, before.OnBar);
    }
}
