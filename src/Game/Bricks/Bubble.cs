/*
 * Defines the bubble kind, its look and its pop sound, and leaves freezing and thawing wholly to
 * Freezable.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Nothing but a soap bubble. Washers throw more of them onto the field.</summary>
public sealed class Bubble : Freezable
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Bubble, "bubble", Numbered | SnowTarget)
        {
            Points = new(30, 1000), Burst = "bubble", Collects = WinConditonType.Bubble, Letters = [new('O', Strength: 0.5f)],
            Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        // Bubble overrides neither OnFreeze nor OnThaw, so ice only swaps in this picture and
        // hides the number.
        brick.AddFreezable(new Bubble(), "bubble_ice");
        // Moves the brick's own picture, so no detail pictures or Animator are needed.
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.035f, Softness = 0.13f });
    }

    [TemplateList]
    static IEnumerable<Template> Shows() => BrickPlay.Templates(new BrickPlay("show_bubble", "bubble", BrickAct.Collected));

    /// <summary>Message: it pops.</summary>
    void die() => GameSoundManager.instance.playSoundByLock("sound_brick_bubble", 0.05f);
}
