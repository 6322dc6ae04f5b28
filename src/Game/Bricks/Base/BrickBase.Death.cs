/*
 * Takes a brick from its last hit point to its removal. ReduceHpWithOutCheck calls doDie, which
 * shows the effect, tells the kind's components and starts Leave. With IsRemoveFromGrid off it
 * ends after the message, and Leave doesn't run.
 */
namespace BrickVolley;

public sealed partial class BrickBase
{
    /// <summary>Destroyed, and off the field as soon as its effect has played.</summary>
    public bool IsLeaving => isDie && IsRemoveFromGrid;

    /// <summary>What is already on its way destroys it.</summary>
    public bool IsDoomed => isDie || willReduceHp > 0 && willReduceHp >= hp;

    public void doDie()
    {
        if (isDie)
            return;
        // Set before the effect and the message, so that a handler that causes another death of
        // this brick is turned away above.
        isDie = true;
        if (IsPlayDefaultDeathPartice)
            DieEffect();
        if (IsSendDieMessagge)
            Node.Send("die", required: true);
        if (!IsRemoveFromGrid)
            return;
        if (Node.IsActive)
            Run(Leave());
        // As long as the wait in Leave.
        BattleBase.Running?.WaitCounterPlusThenMinus(RemoveDelay);
    }

    IEnumerator<Wait> Leave()
    {
        BattleBase.Running?.AddScoreInBattle(this);
        yield return Wait.Seconds(RemoveDelay);
        BattleBase.Running?.RemoveBrickFromBattle(this, true);
    }

    /// <summary>The burst in the brick's colour, or the one that the ball's skin brings along.</summary>
    public void DieEffect()
    {
        if (DieEffectKey == "" || Whole is not { } place)
            return;
        GameSoundManager.instance.playSoundByLock("sound_brick_break", 0.08f);
        // A ball's explosion replaces both the coloured and the tinted effect.
        if (DieEffectShouldAffectByBall && curHitBall.Alive() && curHitBall.Get<BallExplosion>() is { } explosion)
        {
            explosion.DoBallExplosion(place.ColCount, place.RowCount, CenterPos());
            return;
        }
        var key = ColouredKey();
        if (key.Contains("default"))
            GameEffectManager.instance.PlayEffect(key, CenterPos(), CurColor);
        else
            GameEffectManager.instance.PlayEffect(key, CenterPos());
    }

    string ColouredKey()
    {
        // The first name in colorStrs that the key contains is swapped: with index 1, "x_red"
        // becomes "x_blue". A key without a colour's name stays as it is.
        var named = Array.Find(colorStrs, DieEffectKey.Contains);
        return named is null ? DieEffectKey : DieEffectKey.Replace(named, colorStrs[curColorIndex]);
    }
}
