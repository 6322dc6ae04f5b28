using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>
/// Pulls its cabins one cell further in each turn. At the end of its way it runs round them and draws them back from the
/// other side.
/// </summary>
public sealed class TrainHead : Component
{
    const float headTime = 0.55f, cabinTime = 0.5f, untilTurn = 0.56f, turnTime = 0.7f;

    /// <summary>How high it leaps over its cabins, in cells.</summary>
    const float leap = 0.8f;

    /// <summary>-1 left, 1 right.</summary>
    public int direction = -1;

    /// <summary>Of the chimney: a puff now and then, and a cloud when it whistles.</summary>
    public Particles Steam = null!;

    SpriteView picture = null!;
    WorldText number = null!;

    bool isInit;

    CellUnit cellUnit => field ??= Node.Need<CellUnit>();

    /// <summary>The head as a part of its train.</summary>
    TrainCabin own => field ??= Node.Need<TrainCabin>();

    Ride ride => field ??= Node.Need<Ride>();

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.TrainHead, "train_head", Numbered | BurnsAtOnce | Incurable | Moves)
        {
            Size = (2, 1), Points = new(86, 500), Burst = "engine", Collects = WinConditonType.Train, Rank = 25000,
            Letters = [new('E', Strength: 0.6f)], Tie = Couple, Template = "51_Train/TrainHeadInBattle2x1", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick)
    {
        TrainCabin.Build(brick);
        var number = brick.Number!.Node;
        number.LocalPosition = brick.Center - new Vector2(0, 0.02f);
        var chimney = brick.Root.Child("Fittings")!.Add(new Node("Chimney") { LocalPosition = brick.Center + new Vector2(0, 0.38f) });
        chimney.Add(new Node("Smoke", Puffs(1, isLooping: true)));
        var steam = Puffs(8, isLooping: false);
        chimney.Add(new Node("Steam", steam));
        brick.Root.Need<Ride>().Sides = [(number, 0.22f), (chimney, 0.43f)];
        brick.Add(new TrainHead { Steam = steam, picture = brick.Picture, number = brick.Number.Text });
    }

    static Particles Puffs(int count, bool isLooping) => new()
    {
        SortingLayer = "above_brick", Sprites = [BrickTemplate.Art("train_smoke")], Burst = count, Duration = 1.3f, IsLooping = isLooping,
        PlaysOnEnable = isLooping, StaysInWorld = true, Radius = 0.03f, Spread = 12 * count, Speed = (0.35f, 0.3f + 0.12f * count), Speeds = [1, 0.4f],
        Life = (0.7f, 1), Size = (0.16f, 0.22f + 0.02f * count), Sizes = [0.4f, 1, 1.3f], StartColor = Color.White.WithAlpha(0.85f),
    };

    /// <summary>In drawings the cabins stand in line behind it, on whichever side.</summary>
    static void Couple(CellUnitData head, LevelData level)
    {
        var (left, row) = level.PlaceOf(head);
        var isToRight = CabinAt(left + 2) is null && CabinAt(left - 1) is not null;
        var (part, back) = (head, isToRight ? -1 : 1);
        head.Status = isToRight ? 10 : 0;
        for (var column = isToRight ? left - 1 : left + 2; CabinAt(column) is { } cabin; column += back)
        {
            part.list.Add(new(isToRight ? CellUnitDataType.LEFT_UNIT_INDEX : CellUnitDataType.RIGHT_UNIT_INDEX, cabin.Id));
            cabin.list.Add(new(isToRight ? CellUnitDataType.RIGHT_UNIT_INDEX : CellUnitDataType.LEFT_UNIT_INDEX, part.Id));
            cabin.Status = head.Status;
            part = cabin;
        }

        // One that has a neighbour already belongs to another train.
        CellUnitData? CabinAt(int column) => level.list.Find(unit => unit.Kind.Type == BrickType.TrainCabin
            && level.PlaceOf(unit) == new Point(column, row)
            && unit.GetCellUnitValue(CellUnitDataType.LEFT_UNIT_INDEX) < 0 && unit.GetCellUnitValue(CellUnitDataType.RIGHT_UNIT_INDEX) < 0);
    }

    protected override void OnEnable()
    {
        Land();
        if (isInit)
        {
            ride.Face(direction, atOnce: true);
            return;
        }
        ride.Face(cellUnit.mStatus < 10 ? -1 : 1, atOnce: true);
        Run(SetUp());
    }

    /// <summary>When the cabins are there too.</summary>
    IEnumerator<Wait> SetUp()
    {
        yield return Wait.FixedStep;
        Prepare();
    }

    /// <summary>A level may have put the cabins before it: then it has to run round them first.</summary>
    void Prepare()
    {
        if (isInit)
            return;
        isInit = true;
        direction = -own.direction;
        Reverse();
    }

    /// <summary>Message: it is the bricks' turn.</summary>
    void BrickTurn()
    {
        Prepare();
        if (cellUnit.GetMainCell()?.Neighbour(direction, 0) is not { } next || !LevelManager.Instance.HasRoom(cellUnit, next))
        {
            TurnRound();
            return;
        }
        GameSoundManager.instance.playSoundByLock("sound_brick_train", 0.2f);
        // While they still stand close together.
        var cabins = own.Towards(-direction).ToList();
        Node.Need<Glide>().To(next, headTime);
        foreach (var cabin in cabins)
            if (cabin.Get<CellUnit>()?.GetMainCell()?.Neighbour(direction, 0) is { } cell)
                cabin.Node.Need<Glide>().To(cell, cabinTime);
        if (next.Neighbour(direction, 0) is { } further && LevelManager.Instance.HasRoom(cellUnit, further))
            return;
        BattleBase.Running?.WaitCounterPlusThenMinus(untilTurn + 0.1f);
        Run(TurnLater());
    }

    IEnumerator<Wait> TurnLater()
    {
        yield return Wait.Seconds(untilTurn);
        if (Get<BrickBase>() is { isDie: false })
            TurnRound();
    }

    /// <summary>It whistles, lets go of its cabins, which roll into its place, and couples on at their other end.</summary>
    void TurnRound()
    {
        GameSoundManager.instance.playSoundByLock("sound_brick_whistle", 0.3f);
        Steam.Play();
        TrainCabin[] train = [own, .. own.Towards(-direction)];
        var from = Array.ConvertAll(train, static part => part.Node.Position);
        Reverse();
        for (var i = 0; i < train.Length; i++)
        {
            var (part, start) = (train[i], from[i]);
            var goal = part.Get<CellUnit>()!.GetMainCell()!.Node.Position;
            var height = part == own && train.Length > 1 ? leap * LevelManager.Instance.itemWidth : 0;
            part.ShowCoupling(isClosed: false);
            part.Node.Position = start;
            part.Node.Need<Glide>().Along(share => Glide.Leap(start, goal, height, share), turnTime, () => part.ShowCoupling());
        }
        ride.Face(direction);
        Run(LeapInFront());
    }

    /// <summary>Above all bricks and their numbers.</summary>
    IEnumerator<Wait> LeapInFront()
    {
        (picture.SortingLayer, picture.Order, number.Order) = ("above_brick", 1, 2);
        yield return Wait.Seconds(turnTime);
        Land();
        LevelManager.Instance.SetIndex(cellUnit);
    }

    void Land() => (picture.SortingLayer, number.Order) = ("brick", 0);

    /// <summary>On the grid: head and cabins change their order, on the cells that they have.</summary>
    void Reverse()
    {
        var (ahead, cabins) = (direction, own.Towards(-direction).Select(static part => (Part: part, Unit: part.Node.Need<CellUnit>())).ToList());
        direction = own.direction = -ahead;
        if (cabins.Count > 0 && cellUnit.GetMainCell() is { } start)
        {
            var goals = cabins.ConvertAll(cabin => cabin.Unit.GetMainCell()!.Neighbour(2 * ahead, 0));
            cellUnit.ClearCells();
            foreach (var (_, unit) in cabins)
                unit.ClearCells();
            foreach (var ((part, unit), goal) in cabins.Zip(goals))
            {
                part.direction = direction;
                unit.MyGrid.PlaceUnit(unit, goal, true);
            }
            cellUnit.MyGrid.PlaceUnit(cellUnit, start.Neighbour(-ahead * cabins.Count, 0), true);
            var (first, last) = (cabins[0].Part, cabins[^1].Part);
            (first.Link(ahead), last.Link(-ahead)) = (-1, own.UnitId);
            (own.Link(ahead), own.Link(-ahead)) = (last.UnitId, -1);
        }
        own.OrderOffset = 0;
        foreach (var (place, part) in own.Towards(-direction).Index())
            part.OrderOffset = place + 1;
    }

    void RecyleInPool() => isInit = false;
}
