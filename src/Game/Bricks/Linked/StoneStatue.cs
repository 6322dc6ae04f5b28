using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>When one of a pile is destroyed, those above it drop onto its place, one after another, and break there.</summary>
public sealed class StoneStatue : BrickBehaviour
{
    const float firstFall = 0.1f, fallTime = 0.2f, restTime = 0.1f;

    /// <summary>The usual pile has fallen by then.</summary>
    const float leastWait = 1.1f;

    bool isFall;
    Node ground = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Look(BrickType.StoneStatue1, new BrickLetter('J', Strength: 0.5f)), Look(BrickType.StoneStatue2), Look(BrickType.StoneStatue3),
        Look(BrickType.StoneStatue4), Look(BrickType.StoneStatue5),
    ];

    static BrickKind Look(BrickType type, params BrickLetter[] letters)
    {
        var number = type - BrickType.StoneStatue1 + 1;
        return new(type, "stone_statue_" + number, Numbered | BurnsAtOnce | Incurable)
        {
            Points = new(63 + number, 200), Burst = "stone", Collects = WinConditonType.StoneStatue, Rank = 20000,
            Letters = letters, Parts = Build, Tie = Link,
        };
    }

    static void Build(BrickTemplate brick)
    {
        brick.Add(new StoneStatue { ground = brick.ColliderNode });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0, Softness = 0.06f, Tilt = 5 });
    }

    /// <summary>A missile strikes where most will fall. Those of one letter get different faces.</summary>
    static void Link(CellUnitData statue, LevelData level)
    {
        Pile.Tie(statue, level);
        var above = Pile.CountAbove(statue, level);
        statue.list.Add(new(CellUnitDataType.TARGET_ORDER_COUNT, above));
        if (statue.Kind.Type == BrickType.StoneStatue1)
            statue.PrefabIndex = BrickDataBase.GetIndex((BrickType.StoneStatue1 + above % 5).ToString());
    }

    /// <summary>As the level says.</summary>
    public override int MissileOrder(int order) => unit.GetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT);

    protected override void OnEnable() => isFall = brick.NoEnemy = false;

    /// <summary>Message: it is destroyed, but not by a fall.</summary>
    void die()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_stone", 0.1f);
        var (place, delay) = (Node.Position - new Vector2(0, 0.05f), firstFall);
        foreach (var above in Pile.Above(unit))
        {
            if (above.Get<StoneStatue>() is not { isFall: false, brick.isDie: false } statue)
                break;
            statue.FallAndExplosion(place, delay);
            delay += fallTime;
        }
        BattleBase.Running?.WaitCounterPlusThenMinus(Math.Max(leastWait, delay + fallTime + restTime));
    }

    /// <summary>From now on nothing else can happen to it.</summary>
    void FallAndExplosion(Vector2 target, float delay)
    {
        isFall = brick.isDie = brick.NoEnemy = true;
        Run(Fall());

        IEnumerator<Wait> Fall()
        {
            yield return Wait.Seconds(delay);
            ground.Active = false;
            Node.MoveTo(target, fallTime).With(Ease.Linear);
            yield return Wait.Seconds(fallTime + restTime);
            Break();
        }
    }

    void Break()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_stone", 0.1f);
        // Without its message, or it would start a fall of its own.
        brick.isDie = brick.IsSendDieMessagge = false;
        brick.ReduceHpWithOutCheck(BrickBase.SureKill);
        brick.IsSendDieMessagge = true;
        brick.NoEnemy = false;
        Get<DieCollectAble>()?.ForceCollect();
    }
}
