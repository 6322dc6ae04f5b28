/*
 * Each hit shows another picture for a moment, and the end of the brick is passed on to its
 * neighbours through LevelManager. OnHit runs Blink, with isLock keeping a second one from
 * starting, and die starts the spreading only while KillOther is set. OnEnable puts flags and
 * picture back for the next use.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A ninja that takes all others along that hang together with it.</summary>
public sealed class Candy : BrickBehaviour, IHitPart
{
    public SpriteView FlashImg = null!;
    public Sprite normalSp = null!, hitSp = null!;
    public float FlashKeepTime = 0.1f;

    /// <summary>Off while another one takes it along.</summary>
    public bool KillOther = true;

    bool isLock;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Ninja, "ninja", Numbered)
        {
            Points = new(51, 500), Burst = "ninja", ColourScale = BloodCalType.Ninja, Collects = WinConditonType.NinJa,
            Letters = [new('n', Strength: 0.6f)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Candy { FlashImg = brick.Picture, normalSp = brick.Picture.Sprite!, hitSp = BrickTemplate.Art("ninja_hit") });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.03f, Sway = 2, Softness = 0.14f, Tilt = 8 });
    }

    protected override void OnEnable()
    {
        (KillOther, isLock) = (true, false);
        // A blink that was cut short would otherwise leave the hit picture on.
        FlashImg.Sprite = normalSp;
    }

    public void OnHit(in Contact contact)
    {
        // A hit during a blink is ignored and does not lengthen it.
        if (!isLock && Node.IsActive)
            Run(Blink());
    }

    IEnumerator<Wait> Blink()
    {
        isLock = true;
        FlashImg.Sprite = hitSp;
        yield return Wait.Seconds(FlashKeepTime);
        FlashImg.Sprite = normalSp;
        isLock = false;
    }

    /// <summary>Message: it vanishes.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_ninja", 0.04f);
        // The sound comes either way, but a ninja taken along by another one does not start the
        // spreading anew.
        if (KillOther)
            LevelManager.Instance.DoHurtNearCandy(unit);
    }
}
