using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// Pulls its cabins one cell further in each turn. At the end of its way it runs round them and draws them back from the
/// other side.
/// </summary>
public sealed class TrainHead : Component
{
    const float headTime = 0.55f, cabinTime = 0.5f, untilTurn = 0.56f, turnTime = 0.6f;

    /// <summary>-1 left, 1 right.</summary>
    public int direction = -1;

    public Particles Smoke = null!, Steam = null!;

    bool isInit;

    CellUnit cellUnit => field ??= Node.Need<CellUnit>();

    TrainCabin own => field ??= Node.Need<TrainCabin>();

    Ride ride => field ??= Node.Need<Ride>();

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.TrainHead, "train_head", Numbered | BurnsAtOnce | Moves)
        {
            Size = (2, 1), Points = new(86, 500), Burst = "engine", Collects = WinConditonType.Train, Rank = 25000, Letters = [new('E', Strength: 0.6f)],
            Template = "51_Train/TrainHeadInBattle2x1", Parts = Build, Tie = Couple,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        TrainCabin.Build(brick);
        var number = brick.Number!.Node;
        number.LocalPosition = brick.Center - new Vector2(0, 0.02f);
        // Behind the coupling, so that it goes with the first children.
        var chimney = brick.Root.Child("Coupling")!.Add(new Node("Chimney"));
        var head = brick.Add(new TrainHead { Smoke = chimney.Add(Puffs(1, 0.9f)), Steam = chimney.Add(Puffs(9, 0)) });
        brick.Root.Need<Ride>().Sides = [(number, 0.22f)];
    }
}
