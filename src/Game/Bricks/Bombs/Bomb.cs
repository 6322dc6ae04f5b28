/*
 * Defines the two large bombs and the two line bombs, which share one component and differ in
 * BType. Kinds names a builder for each, which adds the pictures, the animation and the Bomb
 * itself. When the brick dies, the die message harms the field, the row or the column through the
 * running battle, and line bombs also shoot two beams. Freezable tracks ice and calls OnFreeze and
 * OnThaw, which switch the moving parts. A ball's hit only makes a large bomb flash.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Takes others along when it dies: the whole field, its row or its column.</summary>
public sealed class Bomb : Freezable, IHitPart
{
    /// <summary>
    /// All must stay first: BuildLarge sets no BType and relies on the default value, 0.
    /// </summary>
    public enum BombType { All, Horizontal, Vertical }

    /// <summary>
    /// InitMaxHp caps hit points at this same number, so the harm matches the most that a brick can
    /// start with.
    /// </summary>
    const int harm = BrickBase.SureKill;

    /// <summary>The beams arrive, and a little later the line bursts.</summary>
    const float beamTime = 0.3f, harmDelay = 0.4f, waitTime = 1;

    public BombType BType;

    /// <summary>Of a line bomb: its arrows, gone while it is frozen.</summary>
    public SpriteView? spSecond;

    /// <summary>Ice puts these out for good.</summary>
    public List<Node> stateCloseList = [];

    /// <summary>How far a beam ends inside the field's rim.</summary>
    public float offsetL = 0.1f;

    /// <summary>Of a large bomb: flashes when a ball hits it.</summary>
    public Node? HitEffect;

    public float FlashKeepTime = 0.1f;

    /// <summary>
    /// Set while a flash runs, so that a second hit does not start another over it.
    /// </summary>
    bool isLock;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Bomb2x2, "bomb_2x2", Numbered)
        {
            Size = (2, 2), Points = new(23, 150, BrickScoreType.Hit), Burst = "boom", Letters = [new('B', Strength: 1.2f)],
            Parts = BuildLarge,
        },
        new(BrickType.Bomb3x3, "bomb_3x3", Numbered)
        {
            Size = (3, 3), Points = new(24, 150, BrickScoreType.Hit), Burst = "boom", Letters = [new('Q', Strength: 1.8f)],
            Parts = BuildLarge,
        },
        new(BrickType.HorizontalBomb, "line_bomb", Numbered | SnowTarget)
        {
            Points = new(33, 200), Burst = "fire", ColourScale = BloodCalType.T1x1, Letters = [new('H', Strength: 0.5f)],
            Parts = BuildForLine,
        },
        new(BrickType.VerticalBomb, "line_bomb", Numbered | SnowTarget)
        {
            Points = new(34, 200), Burst = "fire", ColourScale = BloodCalType.T1x1, Letters = [new('V', Strength: 0.5f)],
            Parts = BuildForLine,
        },
    ];

    static void BuildLarge(BrickTemplate brick)
    {
        // A glowing copy of the brick's own picture, 1.12 times as large, so that it shows around
        // the edge.
        var flash = brick.AddDetail(brick.Kind.Picture, "HitEffect");
        (flash.Glow, flash.Node.Zoom) = (1, 1.12f);
        brick.Number!.Node.LocalPosition = brick.Center * new Vector2(0.98f, 0.85f);
        brick.AddFreezable(new Bomb { HitEffect = flash }, brick.Kind.Picture);
        brick.Add(new Animator(new Animation("wait", 1).Zoom("Sp", Ease.InOutSine, (0, 1), (0.5f, 1.05f), (1, 1)).Loop()));
    }

    static void BuildForLine(BrickTemplate brick)
    {
        // Both line bombs use the same body picture and this builder; only the arrows and BType
        // tell them apart.
        var isAcross = brick.Kind.Type == BrickType.HorizontalBomb;
        var ember = brick.AddDetail("laser_active", "Ember");
        var arrows = brick.AddDetail(isAcross ? "line_bomb_arrows_horizontal" : "line_bomb_arrows_vertical", "Arrows");
        brick.Number!.Node.LocalPosition = brick.Center;
        brick.AddFreezable(new Bomb
        {
            BType = isAcross ? BombType.Horizontal : BombType.Vertical, spSecond = arrows, stateCloseList = [ember],
        }, "line_bomb_ice");
        // The paths end in the names given to AddDetail above, so rename both together. First and
        // last values are equal, which keeps the loop from jumping.
        brick.Add(new Animator(new Animation("wait", 0.9f)
            .Zoom("Sp/Arrows", Ease.InOutSine, (0, 0.94f), (0.45f, 1.04f), (0.9f, 0.94f))
            .Fade("Sp/Ember", Ease.InOutSine, (0, 0.2f), (0.45f, 0.8f), (0.9f, 0.2f)).Loop()));
    }

    /// <summary>Message: it goes off.</summary>
    void die()
    {
        // Without a running battle there is nothing to harm, and sound and effects are left out
        // too.
        if (BattleBase.Running is not { } battle)
            return;
        switch (BType)
        {
            case BombType.All:
                battle.DoHarmAll(harm, HarmType.BigBomb);
                GameSoundManager.instance.playSound("sound_brick_vertical");
                GameEffectManager.instance.PlayEffect("22_Bomb_wave_fx", unit.CenterPos());
                break;
            case BombType.Horizontal:
                // The harm waits 0.4 s, while the beams need 0.3 s to reach their ends.
                battle.DoHarmHorizontal(harm, unit, HarmType.Bomb, harmDelay);
                ShootBeams(battle, Vector2.UnitX, Direction.Right, Direction.Left);
                break;
            case BombType.Vertical:
                battle.DoHarmVertical(harm, unit, HarmType.Bomb, harmDelay);
                ShootBeams(battle, Vector2.UnitY, Direction.Up, Direction.Down);
                break;
        }
    }

    void ShootBeams(BattleBase battle, Vector2 axis, Direction there, Direction back)
    {
        // One second outlasts both the flight of the beams and the delay of the harm.
        battle.WaitCounterPlusThenMinus(waitTime);
        GameSoundManager.instance.playSoundByLock("sound_brick_vertical", 0.3f);
        var (middle, half) = (unit.CenterPos(), axis * LevelManager.Instance.itemWidth / 2);
        // Each beam starts half a cell behind the centre and so crosses the bomb's own cell. With
        // cells 1 wide and the centre at x = 5, the right beam starts at 4.5 and the left one at
        // 5.5. Beam.End gets the flight time as well, so that clay lights up when the beam
        // arrives.
        GameEffectManager.instance.ShootBombBullet(middle - half, Beam.End(unit, there, offsetL, beamTime), beamTime);
        GameEffectManager.instance.ShootBombBullet(middle + half, Beam.End(unit, back, offsetL, beamTime), beamTime);
    }

    protected override void OnFreeze() => ShowFrozen(true);

    protected override void OnThaw() => ShowFrozen(false);

    void ShowFrozen(bool frozen)
    {
        if (spSecond is not null)
            spSecond.Node.Active = !frozen;
        if (Get<Animator>() is { } animator)
            animator.Enabled = !frozen;
        // False on thawing too: arrows and animation come back, but these parts are lit again only
        // in OnEnable.
        foreach (var part in stateCloseList)
            part.Active = false;
    }

    protected override void OnEnable()
    {
        // A flash that was cut short would otherwise leave the lock set and block later ones.
        isLock = false;
        if (HitEffect is not null)
            HitEffect.Active = false;
        foreach (var part in stateCloseList)
            part.Active = !isIce;
    }

    public void OnHit(in Contact contact)
    {
        // The brick has already taken its harm by now, so its node may be inactive. Line bombs
        // have no HitEffect and skip this.
        if (HitEffect is not null && !isLock && !isIce && Node.IsActive)
            Run(Flash(HitEffect));
    }

    /// <summary>
    /// Lock and picture switch together. With 0.1 s to keep, a hit 0.05 s into a flash is ignored
    /// and does not lengthen it.
    /// </summary>
    IEnumerator<Wait> Flash(Node effect)
    {
        isLock = effect.Active = true;
        yield return Wait.Seconds(FlashKeepTime);
        isLock = effect.Active = false;
    }
}
