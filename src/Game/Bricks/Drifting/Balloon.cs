using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Rises as far as it can. Above the field it flies off and is collected.</summary>
public sealed class Balloon : Component
{
    /// <summary>The square of the way, divided by this, is the time that it takes.</summary>
    public float FlySpeed = 60;

    /// <summary>Gone while it flies.</summary>
    public Node col_collider = null!;

    /// <summary>How fast its picture comes after it.</summary>
    const float ease = 7;

    bool isFlying;
    Vector2? seenAt;
    Node picture = null!;
    CellUnit u = null!;
    BrickBase bb = null!;
    DieCollectAble collected = null!;
    PoolAble pool = null!;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Balloon, "balloon", Immune | NoTarget)
        {
            Points = new(32, 1500), Burst = "gift", Collects = WinConditonType.Balloon, Letters = [new('F')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new Balloon { col_collider = brick.ColliderNode, picture = brick.Picture });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.02f, Sway = 5, Softness = 0.18f, Tilt = 16 });
    }

    protected override void OnCreate() =>
        (u, bb, collected, pool) = (Node.Need<CellUnit>(), Node.Need<BrickBase>(), Node.Need<DieCollectAble>(), Node.Need<PoolAble>());

    protected override void OnEnable()
    {
        isFlying = false;
        col_collider.Active = true;
        seenAt = null;
    }

    protected override void OnDisable() => EventManager.Instance.RemoveEvent(OZKEvent.EventType.Game_RecyleRemovedBrick, Vanish);

    protected override void OnLateFrame()
    {
        // What flew off before the battle has begun would never be counted.
        if (!isFlying && !bb.IsDead && u.GetMainCell()?.GetUpCell() is { } above
            && BattleBase.Running is { CurBattleState: not (BattleBase.BattleStates.UnInit or BattleBase.BattleStates.Init or BattleBase.BattleStates.Fall) } battle)
            Rise(battle, above);
        Float();
    }

    void Rise(BattleBase battle, GridCell above)
    {
        if (!above.IsFree)
        {
            // It waits for one that is about to leave.
            u.ShowFall |= !IsLeaving(above.Unit);
            return;
        }
        var (top, goal) = (above, above);
        // What is on its way to a cell would crush it there.
        while (top.GetUpCell() is { } next && (next.IsFree || IsLeaving(next.Unit)))
        {
            top = next;
            if (top.IsFree)
                goal = top;
        }
        isFlying = true;
        col_collider.Active = u.ShowFall = false;
        GameSoundManager.instance.playSoundByLock("sound_brick_balloon", 0.3f);
        if (top.GetUpCell() is null)
            FlyOff(battle, top.Node.Position);
        else
            FlyTo(battle, goal);
    }

    void FlyOff(BattleBase battle, Vector2 to)
    {
        var time = TimeTo(to);
        u.MyGrid.RemoveUnit(u, false);
        EventManager.Instance.RegistEvent(OZKEvent.EventType.Game_RecyleRemovedBrick, Vanish);
        bb.ReduceHpDelay(BrickBase.SureKill, HarmType.BigBomb, time);
        Node.MoveTo(to, time).With(Ease.InSine);
        battle.WaitCounterPlusThenMinus(time);
    }

    /// <summary>The volley is taken back, or the level begins anew: a copy stands in its old place, so that this one must not count.</summary>
    void Vanish(EventArgsBase? args) => Node.Destroy();

    void FlyTo(BattleBase battle, GridCell cell)
    {
        var time = TimeTo(cell.Node.Position);
        u.MyGrid.PlaceUnit(u, cell, false);
        Node.MoveTo(cell.Node.Position, time).Then(() =>
        {
            isFlying = false;
            col_collider.Active = u.ShowFall = true;
        });
        battle.WaitCounterPlusThenMinus(time + 0.2f);
    }

    float TimeTo(Vector2 place) => Vector2.DistanceSquared(Node.Position, place) / FlySpeed;

    /// <summary>Dead, and soon off the field.</summary>
    static bool IsLeaving(CellUnit? other) => other?.Get<BrickBase>() is { IsLeaving: true };

    /// <summary>Short ways take no time at all; the picture follows gently.</summary>
    void Float()
    {
        var place = bb.CenterPos();
        seenAt = Vector2.Lerp(seenAt ?? place, place, 1 - MathF.Exp(-ease * Clock.Delta));
        picture.Position = seenAt.Value;
    }

    /// <summary>What destroys a balloon lets it go, unless the whole field goes or a volley is taken back.</summary>
    protected override void OnDestroy()
    {
        if (!Scenes.IsUnloading && bb.hp > 0 && !pool.IsInPool
            && BattleBase.Running is { CurBattleState: not BattleBase.BattleStates.UnInit, isUseWithdrawn: false })
            collected.ForceCollect();
    }
}
