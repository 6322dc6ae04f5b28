/*
 * Runs two bricks that change in every other turn: a switch with a shutter and a ghost that fades.
 * Both keep their state in isSwitchOn; Init reads it from the status and Change flips it.
 * UpdateTheStatus then sets what may hurt the brick and hands the look to Flip or Haunt. Freezing
 * overrides look and layer for a while, and thawing calls UpdateTheStatus to restore them from the
 * unchanged state.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// Armoured in every other turn, when only props hurt it. The ghost is away instead: balls fly through it, though
/// lightning and props still find it.
/// </summary>
public sealed class NormalSwitch : Alternating
{
    const float fadeTime = 0.3f, flipTime = 0.4f, ghostAlpha = 0.2f;

    public const string SwitchEffect = "8_SwitchInvisble_disapear_fx";

    /// <summary>The shutter over the switch's body, or the ghost itself.</summary>
    public SpriteView lockSp = null!;

    /// <summary>
    /// Set only for the switch; the ghost keeps one picture and changes its alpha.
    /// </summary>
    public Sprite? OnSprite, OffSprite;
    /// <summary>
    /// Carries the collider. Its layer decides whether balls meet the ghost.
    /// </summary>
    public Node col = null!;

    /// <summary>It is the ghost.</summary>
    public bool Invisble;

    /// <summary>Armoured, or away.</summary>
    public bool isSwitchOn;

    BrickBase bb = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Switch, "switch", Numbered | SnowTarget)
        {
            Points = new(25, 300, BrickScoreType.Hit), ColourScale = BloodCalType.T1x1, Collects = WinConditonType.SwitchBrick,
            Letters = [new('S', Strength: 0.5f), new('Z', Strength: 0.5f, Status: 1)], Parts = Build,
        },
        new(BrickType.InvsibleSwich, "ghost", Numbered | SnowTarget)
        {
            Points = new(26, 300, BrickScoreType.Hit), Burst = "ghost", Collects = WinConditonType.InvisibleBrick, Parts = BuildGhost,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var shutter = brick.AddDetail("switch_off", "Shutter");
        brick.Number!.Node.LocalPosition = brick.Center;
        brick.AddFreezable(new NormalSwitch
        {
            lockSp = shutter, OnSprite = BrickTemplate.Art("switch_on"), OffSprite = shutter.Sprite, col = brick.ColliderNode,
        }, "switch_ice");
    }

    static void BuildGhost(BrickTemplate brick)
    {
        // The ghost has no shutter: its own picture takes that role, which OnFreeze has to tell
        // apart.
        brick.AddFreezable(new NormalSwitch { lockSp = brick.Picture, col = brick.ColliderNode, Invisble = true }, "ghost_ice");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.03f, Sway = 4, Tilt = 10 });
    }

    protected override void OnCreate() => bb = Node.Need<BrickBase>();

    protected override void OnEnable()
    {
        base.OnEnable();
        // A flip that was cut short would leave the shutter flattened.
        lockSp.Node.LocalScale = Vector2.One;
        // An undo may find it half faded.
        if (Invisble)
            lockSp.Color = Color.White.WithAlpha(isSwitchOn && !isIce ? ghostAlpha : 1);
    }

    protected override void Init()
    {
        // The same status means opposite things: the switch begins armoured with 1, the ghost
        // begins away with 0.
        isSwitchOn = unit.mStatus == (Invisble ? 0 : 1);
        UpdateTheStatus();
    }

    protected override void Change()
    {
        isSwitchOn = !isSwitchOn;
        UpdateTheStatus();
        if (!Invisble)
            GameSoundManager.instance.playSoundByLock("sound_brick_switch", 0.2f);
    }

    public void UpdateTheStatus()
    {
        // Balls, bombs and lasers count only while it is off. Lightning is the exception, as it
        // reaches the ghost in both states.
        bb.BallT = bb.BombT = bb.LaserT = !isSwitchOn;
        bb.LightingT = Invisble || !isSwitchOn;
        // The number is hidden while the brick is armoured or away.
        NumberText!.Node.Active = !isSwitchOn;
        if (Invisble)
            Haunt();
        else
            Flip();
    }

    /// <summary>The other side of the shutter turns up.</summary>
    void Flip()
    {
        var sprite = isSwitchOn ? OnSprite : OffSprite;
        // The right side is already up, so nothing turns. This matters when the status is applied
        // again without a change, as after a thaw.
        if (lockSp.Sprite == sprite)
            return;
        lockSp.Sprite = sprite;
        // Starts with no height and opens to full size, which looks like a flap turning over.
        lockSp.Node.LocalScale = new(1, 0);
        lockSp.Node.ScaleTo(1, flipTime).With(Ease.OutBack);
    }

    void Haunt()
    {
        // While it is away, the collider moves to a layer that balls and aiming pass; back on the
        // brick layer it stops them again.
        col.Layer = isSwitchOn ? Layers.Of("NoCollisionInAim") : Stage.BrickLayer;
        lockSp.FadeTo(isSwitchOn ? ghostAlpha : 1, fadeTime);
        if (isSwitchOn)
            GameEffectManager.instance.PlayEffect(SwitchEffect, unit.CenterPos());
    }

    protected override void OnFreeze()
    {
        // The shutter is hidden under the ice. The ghost's picture must stay, since it is the one
        // that shows the frozen brick.
        lockSp.Node.Active = lockSp == sp;
        lockSp.Color = Color.White;
        // A ghost that was away becomes solid and, by the line before, fully visible, so that
        // balls can hit the ice.
        col.Layer = Stage.BrickLayer;
    }

    protected override void OnThaw()
    {
        // Shown first, then brought back to the state that isSwitchOn has kept.
        lockSp.Node.Active = true;
        UpdateTheStatus();
    }
}
