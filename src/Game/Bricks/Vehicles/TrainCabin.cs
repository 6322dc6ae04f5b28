using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A car of a train; its head is one too. Each knows its neighbours by the numbers that the level gives to units.</summary>
public sealed class TrainCabin : BrickBehaviour
{
    /// <summary>From this status on, the train sets off to the right.</summary>
    const int toTheRight = 10;

    const int nobody = -1;

    public int LeftTrain = nobody, RightTrain = nobody;

    /// <summary>-1 left, 1 right.</summary>
    public int direction = -1;

    /// <summary>Its place in the train, from the head on.</summary>
    public int OrderOffset;

    /// <summary>Links it with the part on its left.</summary>
    SpriteView coupling = null!;

    bool isInit;

    public int UnitId => unit.GetCellUnitValue(CellUnitDataType.ID);

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.TrainCabin, "train_cabin", Numbered | BurnsAtOnce | Incurable | Moves)
        {
            Points = new(87, 500), Burst = "coal", Collects = WinConditonType.Train, Rank = 25000, Letters = [new('c', Strength: 0.4f)],
            Template = "51_Train/TrainCabinInBattle", Parts = Build,
        },
    ];

    /// <summary>Also for the head, which adds more to the node "Fittings".</summary>
    internal static void Build(BrickTemplate brick)
    {
        var coupling = new SpriteView(BrickTemplate.Art("train_coupling")) { SortingLayer = "brick" };
        brick.Root.Add(new Node("Fittings")).Add(new Node("Coupling", coupling) { LocalPosition = new(0, brick.Center.Y - 0.11f), Active = false });
        brick.Add(new Wobble { Body = brick.Picture, Breath = 0.006f, Softness = 0.12f, Tilt = 5 });
        brick.Add(new Ride { Body = brick.Picture });
        brick.Add(new Glide());
        brick.Add(new TrainCabin { coupling = coupling });
    }

    protected override void OnEnable()
    {
        if (!isInit)
        {
            isInit = true;
            direction = unit.mStatus < toTheRight ? -1 : 1;
            LeftTrain = unit.GetCellUnitValue(CellUnitDataType.LEFT_UNIT_INDEX);
            RightTrain = unit.GetCellUnitValue(CellUnitDataType.RIGHT_UNIT_INDEX);
        }
        Run(LookAround());
    }

    /// <summary>When the whole row is there.</summary>
    IEnumerator<Wait> LookAround()
    {
        yield return Wait.FixedStep;
        if (!this.Alive())
            yield break;
        ShowCoupling();
        ShowLoose();
    }

    /// <summary>The parts on that side as far as they hang together, nearest first.</summary>
    public IEnumerable<TrainCabin> Towards(int side)
    {
        for (var part = Neighbour(side); part is not null; part = part.Neighbour(side))
            yield return part;
    }

    /// <summary>The number of the part on that side.</summary>
    public ref int Link(int side) => ref side < 0 ? ref LeftTrain : ref RightTrain;

    public void ShowCoupling(bool isClosed = true) => coupling.Node.Active = isClosed && Neighbour(-1) is not null;

    /// <summary>From the head on, unless the level says otherwise.</summary>
    public override int MissileOrder(int order) => OrderOffset + unit.GetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT);

    /// <summary>Only one that really stands there: a level, or a fall over an obstacle, may have parted them.</summary>
    TrainCabin? Neighbour(int side)
    {
        var beside = (side < 0 ? unit.GetMainCell() : unit.GetRightBottomCell())?.Neighbour(side, 0)?.Unit;
        return beside?.Get<TrainCabin>() is { } part && part.UnitId == Link(side) ? part : null;
    }

    /// <summary>Message: what hung together through it doesn't any more.</summary>
    void die()
    {
        foreach (var side in (int[])[-1, 1])
        {
            if (Neighbour(side) is not { } part)
                continue;
            part.Link(-side) = nobody;
            part.ShowCoupling();
            part.ShowLoose();
            foreach (var further in part.Towards(side))
                further.ShowLoose();
        }
        Wreck.Play(brick, direction);
    }

    /// <summary>Without a head it will never move again, and looks like that.</summary>
    void ShowLoose()
    {
        if (Get<TrainHead>() is not null)
            return;
        var isPulled = Towards(-1).Concat(Towards(1)).Any(static part => part.Get<TrainHead>() is not null);
        brick.Sp!.Sprite = BrickTemplate.Art(isPulled ? "train_cabin" : "train_cabin_loose");
    }

    /// <summary>Message: it is drawn at another place in the row of bricks.</summary>
    void IndexChange(int index) => coupling.Order = index + 12;

    void RecyleInPool()
    {
        LeftTrain = RightTrain = direction = nobody;
        OrderOffset = 0;
        isInit = false;
    }
}
