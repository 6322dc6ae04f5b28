using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A stone in a net between two trees. When the net tears, it falls on the shark.</summary>
public sealed class TreeStone : BrickBehaviour
{
    const float tearTime = 0.45f, fallTime = 0.22f;

    /// <summary>How far beside the shark's head the stone may come down.</summary>
    const float aside = 0.35f;

    public SpriteView Stone = null!;

    Vector2 rest;

    [BrickKinds]
    static BrickKind[] Kinds => [Tree(BrickType.TreeStone2x1, 2, 'u'), Tree(BrickType.TreeStone3x1, 3, 'U')];

    static BrickKind Tree(BrickType type, int columns, char letter) => new(type, $"tree_{columns}x1", Numbered | StaysLonger)
    {
        Size = (columns, 1), Burst = "leaves", Letters = [new(letter, Strength: 0.6f)],
        Template = $"53_WaterTrap/StoneTrap/Tree{columns}X1InBattle", Parts = Build,
    };

    static void Build(BrickTemplate brick)
    {
        var stone = brick.AddPicture("tree_stone", "Stone");
        stone.Node.LocalPosition += new Vector2(0, 0.04f);
        brick.Number!.Node.LocalPosition = brick.Center - new Vector2(0, 0.04f);
        brick.Add(new TreeStone { Stone = stone, rest = stone.Node.LocalPosition });
        brick.Add(new Wobble { Body = stone, Breath = 0, Softness = 0.05f, Tilt = 14 });
    }

    protected override void OnEnable()
    {
        Stone.Node.LocalPosition = rest;
        Stone.SortingLayer = "brick";
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => Stone.Order = index - 1;

    /// <summary>Message: the net tears.</summary>
    void die()
    {
        if (FindTrap() is not { } trap)
            return;
        trap.SetSharkDie();
        // The rest of the brick has vanished by now.
        Stone.Node.Active = true;
        Stone.SortingLayer = "above_brick";
        Run(StoneDown(trap, fallTime));
    }

    IEnumerator<Wait> StoneDown(StoneTrap trap, float duration)
    {
        var stone = Stone.Node;
        Tween.Run(0, 1, tearTime, share => stone.LocalPosition = rest + new Vector2(0.04f * MathF.Sin(share * 40), -0.06f * share), stone);
        yield return Wait.Seconds(tearTime);
        var goal = trap.SharkHead;
        goal.X = Math.Clamp(stone.Position.X, goal.X - aside, goal.X + aside);
        yield return stone.MoveTo(goal, duration).With(Ease.InQuad);
        stone.Active = false;
        trap.HitShark();
    }

    static StoneTrap? FindTrap() => LevelManager.Instance.battleLevelController.levelGrid.unitList
        .Select(static unit => unit.Get<StoneTrap>()).FirstOrDefault(static trap => trap is { hasSharkDie: false });
}
