/*
 * Defines the virus brick, which shares its hit points with a new virus in a neighbouring cell. On
 * its turn BrickTurn picks a free cell at random, and Split lowers the hit points, keeps the cell
 * and starts the arm's animation. CreateNewVirus puts the real brick there once Delay is over. All
 * viruses share the battle's isKillVirus: die sets it, and while it is set BrickTurn doesn't split
 * and OnFrame shows the scared face.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Splits with each turn, unless one of its kind has died since the player aimed: then all are too afraid.</summary>
public sealed class Virus : Freezable
{
    /// <summary>From the split until the new one stands alone.</summary>
    public float Delay = 0.7f;

    Sprite calm = null!, eager = null!, scared = null!;

    /// <summary>Points to where the new one grows.</summary>
    Node arm = null!;

    SpriteView neck = null!, bud = null!;
    /// <summary>
    /// Clock time up to which the eager face is shown; 0 means not splitting.
    /// </summary>
    float eagerUntil;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Virus, "virus", Numbered | SnowTarget)
        {
            Points = new(81, 100), Burst = "juice_slime", ClearedFor = WinConditonType.Virus, Letters = [new('*', Strength: 0.5f)],
            Template = "49_Virus/VirusInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        var virus = brick.AddFreezable(new Virus
        {
            calm = brick.Picture.Sprite!, eager = BrickTemplate.Art("virus_eager"), scared = BrickTemplate.Art("virus_scared"),
            neck = new SpriteView(BrickTemplate.Art("virus_neck")) { SortingLayer = "brick" },
            bud = new SpriteView(BrickTemplate.Art("virus_eager")) { SortingLayer = "brick" },
        }, "virus_ice");
        // The arm lies along its own x axis, so one animation serves all directions: Split only
        // turns the arm node.
        virus.arm = brick.AddNode("Arm").With(new Node("Neck", virus.neck), new Node("Bud", virus.bud));
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.035f, Softness = 0.14f, Sway = 3 });
        // The bud is in place and full-sized at 0.62 s, a little before Delay ends at 0.7 s, when
        // the real brick takes over and "idle" hides the arm. A Delay shorter than this would cut
        // the growth off.
        const float grown = 0.62f;
        brick.Add(new Animator(
            new Animation("idle", 0).Show("Arm", (0, false)),
            new Animation("01", virus.Delay).Show("Arm", (0, true))
                .Shift("Arm/Bud", Ease.InOutQuad, (0, default), (0.1f, default), (grown, new(CellUnit.CellWidth, 0)))
                .Zoom("Arm/Bud", Ease.InOutQuad, (0, 0.7f), (grown, 1))
                .Shift("Arm/Neck", Ease.InOutQuad, (0, default), (0.1f, default), (grown, new(CellUnit.CellWidth / 2, 0)))
                .Scale("Arm/Neck", Ease.InOutQuad, (0, new(0, 1.4f)), (0.1f, new(0.3f, 1.4f)), (grown - 0.15f, new(1, 0.6f)), (grown, new(1, 0)))
                .Then("idle"),
            new Animation("02", 0.3f).Show("Arm", (0, false)).Glow("Sp", Ease.OutQuad, (0, 0.5f), (0.3f, 0))));
    }

    protected override void OnEnable() => eagerUntil = 0;

    /// <summary>Message: it is drawn at another place in the row of bricks. What grows out of it comes from behind.</summary>
    void IndexChange(int index) => neck.Order = bud.Order = index - 1;

    /// <summary>Message: it dies.</summary>
    void die()
    {
        // Kept on the battle and not on this brick, so that the other viruses see it after this
        // one is gone.
        if (BattleBase.Running is { } battle)
            battle.isKillVirus = true;
    }

    protected override void OnFrame()
    {
        // Under ice the sprite is left alone. Otherwise fear comes before eagerness, even in the
        // middle of a split.
        if (!isIce)
            sp.Sprite = BattleBase.Running is { isKillVirus: true } ? scared : Clock.Now < eagerUntil ? eager : calm;
    }

    protected override void BrickTurn()
    {
        // Read before the base call, so that a virus which starts the turn frozen doesn't split in
        // it, even if that call changes isIce.
        var wasIce = isIce;
        base.BrickTurn();
        if (wasIce || BattleBase.Running is not { isKillVirus: false } battle || unit.GetMainCell() is not { } cell)
            return;
        // Growing down is allowed only above the lowest row in use, so a split never brings the
        // bricks nearer to the player. With the lowest in row 3, a virus in row 4 may grow down,
        // one in row 3 may not.
        var lowest = unit.MyGrid.GetMostDownRowNumWithUnit();
        GridCell?[] around = [cell.GetLeftCell(), cell.GetRightCell(), cell.GetUpCell(), cell.ToPoint().Y > lowest ? cell.GetDownCell() : null];
        if (around.Where(static near => near is { IsFree: true }).ToList() is { Count: > 0 } free)
            Split(battle, cell, free[Rng.Int(0, free.Count)]!);
    }

    void Split(BattleBase battle, GridCell from, GridCell to)
    {
        // Rounded up, and both get this much: 7 becomes 4 and 4, and 1 becomes 1 and 1, so
        // splitting never uses a virus up.
        var keep = (brick.hp + 1) / 2;
        brick.ReduceHpWithOutCheck(brick.hp - keep);
        // Kept at once, as the new brick comes only after the delay and something else could take
        // the cell until then.
        to.PlaceType = CellPlaceType.PlaceHolder;
        eagerUntil = Clock.Now + Delay;
        arm.LocalAngle = MathUtils.Vector2ToDegree(to.Node.Position - from.Node.Position);
        // Turned back by the same angle, so that the face stays upright whichever way the arm
        // points.
        bud.Node.LocalAngle = -arm.LocalAngle;
        Get<Animator>()?.SetTrigger("01");
        GameSoundManager.instance.playSoundByLock("sound_brick_virus", 0.1f);
        // Slightly longer than the growth, so that the turn doesn't go on before the new virus is
        // there.
        battle.WaitCounterPlusThenMinus(Delay + 0.05f);
        TaskletHandler.instance.StartStaticTasklet(CreateNewVirus(battle, to.Index, keep, Delay));
    }

    static IEnumerator<Wait> CreateNewVirus(BattleBase battle, int index, int hp, float delay)
    {
        yield return Wait.Seconds(delay);
        // The battle may have ended during the wait, so it is checked again before anything is
        // placed.
        if (battle.Alive())
            Thrown.Put(battle, BrickType.Virus, index, hp)?.Get<Animator>()?.SetTrigger("02");
    }
}
