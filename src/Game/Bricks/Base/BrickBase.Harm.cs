namespace BrickVolley;

/// <summary>How a hit becomes lost hit points.</summary>
public sealed partial class BrickBase
{
    public const int SureKill = 99999;

    protected override void OnContact(in Contact contact)
    {
        if (!contact.IsByBall() || GameHelper.Pausing())
            return;
        if (contact.Own.Node.Tag == "Stick")
        {
            Get<SimpleHitEffect>()?.SparkAt(contact.Point);
            return;
        }
        curHitBall = contact.Other.Node.Get<Ball>();
        GameSoundManager.instance.playSoundByLock("sound_brick_collision", 0.07f);
        if (BattleBase.Running is { } battle)
            battle.hitBrickCount++;
        ReduceHp(1, HarmType.Ball, true);
        for (var i = 0; i < Node.Components.Count; i++)
            (Node.Components[i] as IHitPart)?.OnHit(contact);
    }

    /// <summary>What a hit of that strength really takes.</summary>
    public int CaculateReduceHp(int v, HarmType type)
    {
        var isOpen = !NoEnemy && type switch
        {
            HarmType.Ball => BallT,
            HarmType.Laser => LaserT,
            HarmType.Bomb => BombT,
            HarmType.Lighting => LightingT,
            HarmType.Item => ItemT,
            _ => true,
        };
        var taken = type == HarmType.BigBomb ? SureKill : isOpen ? v : 0;
        if (type is HarmType.Ball or HarmType.Lighting)
            return taken;
        if (Kind.Is(BrickTraits.InLayers) && type != HarmType.BigBomb)
            return 1;
        return Get<BrickBehaviour>()?.Taken(taken, type) ?? taken;
    }

    /// <summary>Whether the strongest hit would take anything that isn't as good as lost already.</summary>
    public bool IsHurtBy(HarmType type) => !IsDoomed && CaculateReduceHp(SureKill, type) > 0;

    /// <param name="checkIsFxLock">Off when the lock was taken as the hit was announced.</param>
    public void ReduceHp(int v, HarmType type, bool checkIsFxLock)
    {
        var taken = CaculateReduceHp(v, type);
        if (taken == 0)
            return;
        if (BattleBase.Running is { } battle)
        {
            battle.NoteHarm();
            if (hp > 0 && hp <= taken)
            {
                battle.KilledBrick = true;
                if (type == HarmType.Ball)
                {
                    battle.killBrickCount++;
                    battle.OneShootKillBrickCount++;
                }
            }
            if (checkIsFxLock && willReduceHp >= hp && type == HarmType.Item && IsFxLock)
                battle.FxLockCount++;
        }
        ReduceHpWithOutCheck(taken);
    }

    /// <summary>Past all gates and counters; kinds kill with <see cref="SureKill"/>.</summary>
    public void ReduceHpWithOutCheck(int v)
    {
        if (IsSendReduceHpWithValue)
            Node.Send("DoReduceHpWithValue", v, required: true);
        hp -= v;
        // The kind may give hit points back and so stay alive.
        if (IsSendReduceHp)
            Node.Send("DoReduceHp");
        if (hp > 0)
        {
            ShowHp();
            return;
        }
        hp = 0;
        if (IsHideChildrenWhenDie)
            hideChildren();
        doDie();
    }

    /// <summary>Announces a hit that lands later, so that nobody else aims at a brick that is as good as dead.</summary>
    public void ReduceHpDelay(int v, HarmType type, float delay)
    {
        var announced = CaculateReduceHp(v, type);
        willReduceHp += announced;
        // Until it wakes, which clears that.
        if (!Node.IsActive)
            return;
        if (BattleBase.Running is { } battle)
        {
            if (willReduceHp >= hp && type == HarmType.Item && IsFxLock)
                battle.FxLockCount++;
            // A little longer, so that the death can take over.
            battle.WaitCounterPlusThenMinus(delay + 0.05f);
        }
        Run(Land());

        IEnumerator<Wait> Land()
        {
            yield return Wait.Seconds(delay);
            // The brick may have changed meanwhile, so that the hit itself takes something else.
            willReduceHp -= announced;
            ReduceHp(v, type, false);
        }
    }
}
