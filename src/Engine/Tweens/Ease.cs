/*
 * Turns the share of a tween's time, 0 to 1, into the share of its change; each curve runs from 0
 * to 1, though the Back and elastic ones leave that range on the way.
 */
namespace BrickVolley.Engine;

/// <summary>How a change is spread over its time.</summary>
public enum Ease { OutQuad, Linear, InQuad, InOutQuad, InSine, OutSine, InOutSine, OutCubic, InCubic, OutBack, InBack, OutBounce, OutElastic }

public static class Eases
{
    /// <summary>
    /// Makes the Back curves go about a tenth of the change too far.
    /// </summary>
    const float overshoot = 1.70158f;

    /// <summary>The share of the change that is done when a share of the time is over.</summary>
    public static float At(this Ease ease, float time) => ease switch
    {
        Ease.Linear => time,
        Ease.InQuad => time * time,
        Ease.InOutQuad => time < 0.5f ? 2 * time * time : 1 - 2 * (1 - time) * (1 - time),
        Ease.InSine => 1 - MathF.Cos(time * MathF.PI / 2),
        Ease.OutSine => MathF.Sin(time * MathF.PI / 2),
        Ease.InOutSine => (1 - MathF.Cos(time * MathF.PI)) / 2,
        Ease.InCubic => time * time * time,
        Ease.OutCubic => 1 - MathF.Pow(1 - time, 3),
        Ease.InBack => time * time * ((overshoot + 1) * time - overshoot),
        Ease.OutBack => 1 + (time - 1) * (time - 1) * ((overshoot + 1) * (time - 1) + overshoot),
        Ease.OutBounce => Bounce(time),
        Ease.OutElastic => time is <= 0 or >= 1 ? time
            : MathF.Pow(2, -10 * time) * MathF.Sin((time * 10 - 0.75f) * MathF.Tau / 3) + 1,
        _ => time * (2 - time),
    };

    /// <summary>
    /// Each arm shifts time to the middle of its arc before the second factor reads it: 0.5 becomes
    /// about -0.045 and gives 0.766.
    /// </summary>
    static float Bounce(float time) => time switch
    {
        < 1 / 2.75f => 7.5625f * time * time,
        < 2 / 2.75f => 7.5625f * (time -= 1.5f / 2.75f) * time + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (time -= 2.25f / 2.75f) * time + 0.9375f,
        _ => 7.5625f * (time -= 2.625f / 2.75f) * time + 0.984375f,
    };
}
