using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A car of a train; its head is one too.</summary>
public sealed class TrainCabin : BrickBehaviour
{
    /// <summary>Its place in the train, from the head on.</summary>
    public int OrderOffset;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.TrainHead, "train_head", BurnsAtOnce)
        {
            Size = (2, 1), Points = new(86, 500), Collects = WinConditonType.Train, Rank = 25000,
            Template = "51_Train/TrainHeadInBattle2x1", Parts = Build,
        },
        new(BrickType.TrainCabin, "train_cabin", BurnsAtOnce)
        {
            Points = new(87, 500), Collects = WinConditonType.Train, Rank = 25000, Template = "51_Train/TrainCabinInBattle", Parts = Build,
        },
    ];

    static void Build(BrickTemplate brick) => brick.Add(new TrainCabin());

    /// <summary>From the end of the train, unless the level says otherwise.</summary>
    public override int MissileOrder(int order) => OrderOffset + unit.GetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT);
}
