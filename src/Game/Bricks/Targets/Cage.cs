using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Nothing breaks it, but when nothing stands beside it any more, the animal hops out.</summary>
public sealed class Cage : Component
{
    const float hopTime = 0.7f;

    /// <summary>The animal is free.</summary>
    public bool isFinish;

    bool checkFinish;

    /// <summary>Left, right, above and below, as the player last aimed.</summary>
    readonly List<GridCell> around = [];

    Node[] parts = [];

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Cage, "cage_back", Immune | NoTarget)
        {
            Points = new(43, 1000), Collects = WinConditonType.AnimalInCage, Letters = [new('A')], Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        Node[] parts = [brick.AddDetail("cage_animal", "Animal"), brick.AddDetail("cage_bars", "Bars"), brick.AddDetail("cage_top", "Top")];
        brick.Add(new Cage { parts = parts });
        brick.Root.Need<DieCollectAble>().trailSp = BrickTemplate.Art("cage_animal");
        brick.Add(new Animator(Rest(), Hop()));
    }

    /// <summary>It looks to either side and jumps for joy that somebody comes.</summary>
    static Animation Rest() => new Animation("wait", 2.6f)
        .Scale("Sp/Animal", Ease.InOutSine, (0, Vector2.One), (1.6f, Vector2.One), (1.75f, new(1.1f, 0.85f)), (1.9f, new(0.94f, 1.12f)), (2.1f, new(1.05f, 0.95f)), (2.3f, Vector2.One))
        .Turn("Sp/Animal", Ease.InOutSine, (0, 0), (0.4f, 9), (0.8f, 9), (1.1f, -9), (1.4f, -9), (1.6f, 0))
        .Shift("Sp/Animal", Ease.Linear, (0, default))
        .Turn("Sp/Bars", Ease.Linear, (0, 0)).Shift("Sp/Bars", Ease.Linear, (0, default)).Fade("Sp/Bars", Ease.Linear, (0, 1))
        .Shift("Sp/Top", Ease.Linear, (0, default)).Fade("Sp/Top", Ease.Linear, (0, 1))
        .Loop();

    /// <summary>The bars fly off, the animal leaps up and lands in front of its cage.</summary>
    static Animation Hop() => new Animation("active", hopTime)
        .Turn("Sp/Bars", Ease.OutQuad, (0, 0), (0.05f, 8), (0.1f, -8), (0.15f, 0), (0.5f, -70))
        .Shift("Sp/Bars", Ease.OutQuad, (0, default), (0.15f, default), (0.5f, new(0.5f, 0.55f)))
        .Fade("Sp/Bars", Ease.Linear, (0, 1), (0.3f, 1), (0.5f, 0))
        .Shift("Sp/Top", Ease.OutQuad, (0, default), (0.15f, default), (0.5f, new(-0.4f, 0.7f)))
        .Fade("Sp/Top", Ease.Linear, (0, 1), (0.3f, 1), (0.5f, 0))
        .Shift("Sp/Animal", Ease.InOutSine, (0, default), (0.15f, new(0, -0.05f)), (0.4f, new(0, 0.5f)), (0.62f, default))
        .Scale("Sp/Animal", Ease.InOutSine, (0, Vector2.One), (0.15f, new(1.15f, 0.75f)), (0.3f, new(1.1f, 1.45f)), (0.45f, new(1.35f)), (0.62f, new(1.6f, 1.1f)), (hopTime, new(1.35f)))
        .Turn("Sp/Animal", Ease.InOutSine, (0, 0));

    protected override void OnEnable()
    {
        isFinish = checkFinish = false;
        // An undo may find it in the middle of its hop.
        foreach (var part in parts)
            part.LocalPosition = default;
    }

    /// <summary>Message: the player aims.</summary>
    void PlayEnter()
    {
        checkFinish = true;
        around.Clear();
        if (Node.Need<CellUnit>().GetMainCell() is { } cell)
            foreach (var near in new[] { cell.GetLeftCell(), cell.GetRightCell(), cell.GetUpCell(), cell.GetDownCell() })
                if (near is not null)
                    around.Add(near);
    }

    protected override void OnLateFrame()
    {
        if (!checkFinish || isFinish || around.Exists(static near => near.Unit is { UnitPrefabKey: not BrickType.Cloud }))
            return;
        (isFinish, checkFinish) = (true, false);
        Get<Animator>()?.SetTrigger("active");
        GameSoundManager.instance.playSound("sound_brick_cage");
        BattleBase.Running?.WaitCounterPlusThenMinus(hopTime);
        Run(Leave());
    }

    IEnumerator<Wait> Leave()
    {
        yield return Wait.Seconds(hopTime);
        // An undo may just have taken it away.
        Get<BrickBase>()?.ReduceHpWithOutCheck(BrickBase.SureKill);
    }
}
