/*
 * Pays the player gold for the hit points that a hit takes, and spins the coin.
 * DoReduceHpWithValue does both on each hit, but a lock lets a new spin and sound start only after
 * EffDuraTime. OnFrame counts that time and opens the lock again; die sends the trail and tells
 * the gold counter.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Every hit point knocked off it is gold for the player.</summary>
public sealed class GoldCoin : Component
{
    /// <summary>Between two spins.</summary>
    public float EffDuraTime = 0.3f;

    bool islockEff;
    float time;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.GoldCoin, "gold_coin", Numbered)
        {
            Burst = "gold", Template = "59_GoldCoin/GoldCoinBrickInBattle", Letters = [new('o', Strength: 1)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Add(new GoldCoin());
        brick.Add(new Animator(
            new Animation("rest", 0).Scale("Sp", Ease.Linear, (0, Vector2.One)),
            new Animation("coin", 0.28f).Scale("Sp", Ease.InOutSine, (0, Vector2.One), (0.07f, new(0.1f, 1.12f)), (0.14f, new(1, 1.15f)), (0.21f, new(0.1f, 1.08f)), (0.28f, Vector2.One))));
    }

    /// <summary>
    /// Clears the lock, or a coin disabled in mid-spin would come back still waiting.
    /// </summary>
    protected override void OnEnable() => (islockEff, time) = (false, 0);

    /// <summary>Message: it is about to lose hit points.</summary>
    void DoReduceHpWithValue(int v)
    {
        // The hit points are still the old ones here, which caps the gold: a hit of 5 on a coin
        // with 3 left pays 3. It stands before the lock, so that hits during a spin pay too.
        if (BattleBase.Running is { } battle)
            battle.AddGoldWithBrick += Math.Min(v, Node.Need<BrickBase>().hp);
        if (islockEff)
            return;
        islockEff = true;
        GameSoundManager.instance.playSoundByLock("sound_brick_coin", 0.1f);
        Get<Animator>()?.SetTrigger("coin");
    }

    protected override void OnFrame()
    {
        // Time runs only while the lock is closed, since the first test skips the addition.
        if (!islockEff || (time += Clock.Delta) < EffDuraTime)
            return;
        (islockEff, time) = (false, 0);
    }

    /// <summary>Message: the gold flies to its counter.</summary>
    void die()
    {
        if (BattleBase.Running is not { } battle)
            return;
        GameEffectManager.instance.PlayTrailEffectWithDefaultSp(battle.OnScreens(Node.Need<CellUnit>().CenterPos()), 1.25f, "59_GoldCoin_trail_fx");
        EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_GameCoinFx);
    }
}
