using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>A statue, often one of several in a pile.</summary>
public sealed class StoneStatue : BrickBehaviour
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        Look(BrickType.StoneStatue1, 1), Look(BrickType.StoneStatue2, 2), Look(BrickType.StoneStatue3, 3),
        Look(BrickType.StoneStatue4, 4), Look(BrickType.StoneStatue5, 5),
    ];

    static BrickKind Look(BrickType type, int number) => new(type, "stone_statue_" + number, Numbered | BurnsAtOnce)
    {
        Points = new(63 + number, 200), Burst = "stone", Collects = WinConditonType.StoneStatue, Rank = 20000,
        Parts = static brick => brick.Add(new StoneStatue()),
    };

    /// <summary>As the level says.</summary>
    public override int MissileOrder(int order) => unit.GetCellUnitValue(CellUnitDataType.TARGET_ORDER_COUNT);
}
