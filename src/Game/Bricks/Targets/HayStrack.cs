/*
 * Keeps a fox in a hay stack and lets it change stacks in the bricks' turn. DoReduceHp only notes
 * that the fox was hit; BrickTurn then picks a goal from the battle's list of empty stacks, and
 * JumpTo hands the fox over. HasFox and the brick's collecting flag must agree, so changes after
 * the start go through SetHasFox. The flag moves at once, while the pictures follow over the time
 * of the jump.
 */
using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A fox may hide in it. Hit, it runs to another stack; only together with its stack it is caught.</summary>
public sealed class HayStrack : BrickBehaviour
{
    const float jumpTime = 0.3f;

    public bool HasFox;

    /// <summary>Hit with the fox inside since the last turn.</summary>
    public bool isHurt;

    /// <summary>In front of the fox.</summary>
    public SpriteView HaySp = null!;

    /// <summary>
    /// True once the status has been read. From then on HasFox is the truth, as the fox may have
    /// left the stack it started in.
    /// </summary>
    bool isInit;

    Animator animator => field ??= Node.Need<Animator>();

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.HayStrack, "hay", Numbered)
        {
            Points = new(63, 500), Burst = "straw", Collects = WinConditonType.Fox,
            Holds = new(WinConditonType.Fox, static hay => hay.Status == 1 ? 1 : 0),
            Letters = [new('h', Strength: 0.5f), new('f', Strength: 0.5f, Status: 1)], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.AddDetail("fox_hiding", "Fox").Node.LocalPosition = new(0, 0.17f);
        var hay = brick.AddDetail("hay_front", "Front");
        brick.Root.Need<DieCollectAble>().trailSp = BrickTemplate.Art("fox");
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.012f, Softness = 0.12f, Tilt = 5 });
        // The tracks fit end to end: "out" stops flat at a scale of (0.8, 0), where "in" begins,
        // so the fox is unseen between them. "in" and "hit" both lead back to "hide".
        brick.Add(new Animator(
            new Animation("empty", 0).Scale("Sp/Fox", Ease.Linear, (0, Vector2.Zero)),
            new Animation("out", 0.14f).Scale("Sp/Fox", Ease.InQuad, (0, Vector2.One), (0.14f, new(0.8f, 0))),
            new Animation("in", 0.3f).Scale("Sp/Fox", Ease.OutBack, (0, new(0.8f, 0)), (0.3f, Vector2.One)).Then("hide"),
            // Now and then it looks out.
            new Animation("hide", 3.2f)
                .Scale("Sp/Fox", Ease.InOutSine, (0, Vector2.One), (2.2f, Vector2.One), (2.35f, new(1, 0.75f)), (2.7f, new(1, 0.75f)),
                    (2.85f, new(1, 1.06f)), (3, Vector2.One)).Loop(),
            new Animation("hit", 0.45f)
                .Scale("Sp/Fox", Ease.OutQuad, (0, Vector2.One), (0.08f, new(1.1f, 0.25f)), (0.28f, new(1.1f, 0.25f)), (0.45f, Vector2.One)).Then("hide")));
        brick.Add(new HayStrack { HaySp = hay });
    }

    protected override void OnEnable()
    {
        // The status counts only at the first enabling after the pool. Read again later, it would
        // bring back a fox that has jumped away.
        if (!isInit)
            HasFox = unit.mStatus == 1;
        isInit = true;
        SetHasFox(HasFox);
        animator.Play(HasFox ? "hide" : "empty");
    }

    void SetHasFox(bool has)
    {
        HasFox = has;
        // Without a fox, nothing is collected.
        brick.IsSendDieMessagge = has;
    }

    /// <summary>
    /// Runs on the goal and waits until the flying fox has landed.
    /// </summary>
    IEnumerator<Wait> Appear()
    {
        yield return Wait.Seconds(jumpTime);
        animator.Play("in");
    }

    /// <summary>Message: it has lost hit points.</summary>
    void DoReduceHp()
    {
        if (!HasFox)
            return;
        isHurt = true;
        animator.Play("hit");
    }

    /// <summary>Message: it is the bricks' turn. Two foxes never choose the same stack.</summary>
    void BrickTurn()
    {
        if (isHurt && HasFox && BattleBase.Running?.EmptyHayStrackList is { Count: > 0 } free)
        {
            var goal = free[Rng.Int(0, free.Count)];
            // Taken out at once, before another stack handles the same message and draws from the
            // list.
            free.Remove(goal);
            JumpTo(goal);
        }
        // Cleared even when no stack was free: the fox then stays, and needs another hit before it
        // tries again.
        isHurt = false;
    }

    void JumpTo(HayStrack goal)
    {
        var (from, to) = (unit.CenterPos(), goal.unit.CenterPos());
        // From here the old stack collects nothing if it breaks, and the goal already does,
        // although the fox is still in the air.
        SetHasFox(false);
        animator.Play("out");
        goal.SetHasFox(true);
        goal.Run(goal.Appear());
        // Holds up the battle for as long as the jump lasts.
        BattleBase.Running?.WaitCounterPlusThenMinus(jumpTime);
        GameSoundManager.instance.playSoundByLock("sound_brick_fox", 0.1f);
        FoxJump.Play(from, to, jumpTime);
    }

    /// <summary>
    /// HasFox may stay as it is, since the next OnEnable reads it from the status again.
    /// </summary>
    void RecyleInPool() => isInit = isHurt = false;
}
