namespace BrickVolley;

/// <summary>How a hit becomes lost hit points.</summary>
public sealed partial class BrickBase
{
    public const int SureKill = 99999;

    protected override void OnContact(in Contact contact)
    {
        if (!contact.IsByBall() || contact.Own.Node.Tag == "Stick" || GameHelper.Pausing())
            return;
        curHitBall = contact.Other.Node.Get<Ball>();
        GameSoundManager.instance.playSoundByLock("sound_brick_collision", 0.07f);
        if (BattleBase.Running is { } battle)
            battle.hitBrickCount++;
        ReduceHp(1, HarmType.Ball, true);
    }

    /// <summary>What a hit of that strength really takes.</summary>
    public int CaculateReduceHp(int v, HarmType type)
    {
        var taken = NoEnemy ? 0 : v;
        switch (type)
        {
            case HarmType.Ball:
                return BallT ? taken : 0;
            case HarmType.Lighting:
                return LightingT ? taken : 0;
            case HarmType.BigBomb:
                return NoEnemy && BrickType == BrickType.Chicken ? 0 : SureKill;
            case HarmType.Laser when !LaserT:
            case HarmType.Bomb when !BombT:
            case HarmType.Item when !ItemT:
                taken = 0;
                break;
        }
        if (Unit is null)
            return taken;
        switch (BrickType)
        {
            // One piece at a time, whatever hits them.
            case BrickType.Wood1 or BrickType.Wood2 or BrickType.Wood3 or BrickType.Washer or BrickType.Toast:
                return 1;
            case var kind when kind.IsTrafficLight():
                return taken != 0 ? 1 : 0;
            case BrickType.Chicken:
                return NoEnemy ? 0 : Get<Chicken>() is { curStatus: 0 } ? SureKill : taken;
            default:
                return taken;
        }
    }

    /// <param name="checkIsFxLock">Off when the lock was taken as the hit was announced.</param>
    public void ReduceHp(int v, HarmType type, bool checkIsFxLock)
    {
        var taken = CaculateReduceHp(v, type);
        if (taken == 0)
            return;
        if (BattleBase.Running is { } battle)
        {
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
        if (BrickType is BrickType.Wood2 or BrickType.Wood3 && hp is 2 or 3)
            GameEffectManager.instance.PlayEffect(hp == 2 ? "11_Wood2_fx" : "11_Wood3_fx", CenterPos());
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
        if (!Node.IsActive)
            return;
        willReduceHp += CaculateReduceHp(v, type);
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
            willReduceHp -= CaculateReduceHp(v, type);
            ReduceHp(v, type, false);
        }
    }
}
