namespace BrickVolley;

/// <summary>
/// Has a slot for each drop of juice that it wants. Full, it loses its lid, sends what is in the slots to their counter
/// and breaks.
/// </summary>
public sealed partial class JuiceBottle : BrickBehaviour
{
    /// <summary>From a fruit's death until one sees its juice in here.</summary>
    const float pourTime = 0.7f;

    const float openTime = 0.6f, slotTime = 0.1f, emptyTime = 1.2f, trailTime = 1.25f;

    /// <summary>In the order in which they fill.</summary>
    readonly List<JuiceSlot> slots = [];

    SpriteView juice = null!;

    /// <summary>Of the juice: how high it stands when the bottle is full, and where its ground is.</summary>
    float height, ground;

    /// <summary>As a share of the height.</summary>
    float level;

    public bool IsFull => slots.TrueForAll(static slot => slot.IsFull);

    public bool Takes(JuiceCollectType juice) => slots.Exists(slot => slot.Wants == juice && !slot.IsFull);

    /// <summary>Whoever broke it would take away what the level asks for.</summary>
    public override int Taken(int taken, HarmType type) => 0;

    /// <summary>A drop that the bottle takes is on its way here. Says where to.</summary>
    public Vector2 AddJuiceCounter(JuiceCollectType juice)
    {
        var slot = slots.First(slot => slot.Wants == juice && !slot.IsFull);
        slot.IsFull = true;
        Run(Pour(slot, IsFull));
        return slot.View.Node.Position;
    }

    protected override void OnEnable()
    {
        foreach (var slot in slots)
            slot.Show();
        ShowJuice(FullShare);
    }

    /// <summary>Message: on its way back to the pool.</summary>
    void RecyleInPool()
    {
        foreach (var slot in slots)
            slot.IsFull = false;
    }

    float FullShare => slots.Count(static slot => slot.IsFull) / (float)slots.Count;

    IEnumerator<Wait> Pour(JuiceSlot slot, bool isLast)
    {
        yield return Wait.Seconds(pourTime);
        slot.Show();
        slot.View.Node.Zoom = 0.4f;
        slot.View.Node.ScaleTo(1, 0.35f).With(Ease.OutBack);
        Rise(FullShare);
        Get<Wobble>()?.Shake();
        GameSoundManager.instance.playSoundByLock("sound_brick_juice", 0.05f);
        if (isLast && BattleBase.Running is { } battle)
            Run(Empty(battle));
    }

    IEnumerator<Wait> Empty(BattleBase battle)
    {
        battle.WaitCounterPlusThenMinus(emptyTime + 0.1f);
        Get<Animator>()?.SetTrigger("disappear");
        GameSoundManager.instance.playSound("sound_brick_bottle");
        yield return Wait.Seconds(openTime);
        foreach (var (i, slot) in slots.Index())
        {
            slot.View.Node.Active = false;
            GameEffectManager.instance.PlayTrailEffectWithDefaultSp(battle.OnScreens(slot.View.Node.Position), trailTime, slot.Trail);
            DieCollectAble.CountLater(battle, unit.Kind.Collects, 1, trailTime);
            Rise(1 - (i + 1f) / slots.Count);
            yield return Wait.Seconds(slotTime);
        }
        yield return Wait.Seconds(emptyTime - openTime - slotTime * slots.Count);
        brick.ReduceHpWithOutCheck(BrickBase.SureKill);
    }

    void Rise(float to) => Tween.Run(level, to, 0.4f, ShowJuice, this).With(Ease.OutBack);

    void ShowJuice(float share)
    {
        level = share;
        juice.Node.Active = share > 0;
        juice.Size = juice.Size with { Y = height * (0.2f + 0.8f * share) };
        juice.Node.LocalPosition = juice.Node.LocalPosition with { Y = ground + juice.Size.Y / 2 };
    }
}
