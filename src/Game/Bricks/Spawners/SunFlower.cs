using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Passes every hit on to the bricks around it, but not to other sunflowers.</summary>
public sealed class SunFlower : BrickBehaviour
{
    const float harmDelay = 0.1f, flashTime = 0.2f;

    /// <summary>What is stronger than any ball.</summary>
    const int hardHarm = 10;

    /// <summary>The bricks around it: above, beside and below.</summary>
    static readonly (int Right, int Up)[] around = [(0, 1), (-1, 1), (1, 1), (-1, 0), (1, 0), (0, -1), (-1, -1), (1, -1)];

    readonly List<BrickBase> harmList = [];

    /// <summary>Shines for a moment after each hit, and when a hard one kills it.</summary>
    public Node effect = null!, effectOnece = null!;

    SpriteView petals = null!;

    bool isHardHarm, isLock;

    float lastHit;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.SunFlower, "sunflower", Numbered)
        {
            Points = new(99, 100), Burst = "petals", Collects = WinConditonType.SunFlower, Letters = [new('D', Strength: 0.5f)],
            Template = "56_Sunflower/SunflowerBrickInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        brick.Picture.Sprite = BrickTemplate.Art("sunflower_face");
        var petals = brick.AddPicture("sunflower_petals", "Petals");
        // The glows come last, and so outlive the brick's own pictures.
        brick.Add(new SunFlower { petals = petals, effect = Glow("Effect", flashTime, 1), effectOnece = Glow("LastEffect", 0.45f, 1.35f) });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.02f, Softness = 0.12f });

        Node Glow(string name, float time, float zoom)
        {
            var view = brick.AddPicture("sunflower_active", name);
            // Over the bricks, but under their numbers.
            view.Order = 100000;
            view.Node.Add(new Animator(new Animation("shine", time)
                .Zoom("", Ease.OutQuad, (0, 0.3f), (time, zoom)).Fade("", Ease.Linear, (0, 1), (time / 2, 1), (time, 0))));
            view.Node.Active = false;
            return view;
        }
    }

    protected override void OnEnable()
    {
        isLock = effect.Active = effectOnece.Active = false;
        lastHit = -10;
    }

    /// <summary>The petals sway, and ripple after a hit.</summary>
    protected override void OnFrame()
    {
        var since = Clock.Now - lastHit;
        var ripple = MathF.Exp(-6 * since) * MathF.Cos(22 * since);
        petals.Node.LocalAngle = 5 * MathF.Sin(Clock.Now * 1.7f + Node.Position.X) + 14 * ripple;
        petals.Node.Zoom = 1 + 0.18f * ripple;
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => petals.Order = index - 1;

    /// <summary>Message: it is about to lose hit points.</summary>
    void DoReduceHpWithValue(int v)
    {
        if (brick.isDie)
            return;
        isHardHarm = v > hardHarm;
        lastHit = Clock.Now;
        FindNeighbours();
        var amount = Math.Min(brick.hp, v);
        foreach (var other in harmList)
        {
            other.ReduceHpDelay(amount, HarmType.Ball, harmDelay);
            if (other.BrickType == BrickType.Campass)
                other.ReduceHpDelay(amount, HarmType.Laser, harmDelay);
        }
        GameSoundManager.instance.playSoundByLock("sound_brick_flower", 0.1f);
        if (!isLock && Node.IsActive)
            Run(Flash());
    }

    /// <summary>Message: it dies.</summary>
    void die() => effectOnece.Active = isHardHarm;

    /// <summary>A large brick is hurt once, of a cake only what lies beside the flower.</summary>
    void FindNeighbours()
    {
        harmList.Clear();
        foreach (var (right, up) in around)
        {
            if (unit.GetMainCell()?.Neighbour(right, up) is not { Unit: { } other } cell || other.UnitPrefabKey == BrickType.SunFlower)
                continue;
            foreach (var near in other.Get<Cake>()?.GetBrickBaseByCell(cell) ?? [other.Get<BrickBase>()!])
                if (!harmList.Contains(near))
                    harmList.Add(near);
        }
    }

    IEnumerator<Wait> Flash()
    {
        isLock = effect.Active = true;
        yield return Wait.Seconds(flashTime);
        isLock = effect.Active = false;
    }
}
