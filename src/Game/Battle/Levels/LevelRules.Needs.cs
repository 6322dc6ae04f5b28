namespace BrickVolley;

/// <summary>Boxes need their keys and bottles their fruit, or "all bricks" can't be won.</summary>
public sealed partial class LevelRules
{
    static readonly BrickType[] everyFruit = [BrickType.Orange, BrickType.JucieWaterMelon, BrickType.BlackBerry, BrickType.Kiwi];

    IEnumerable<LevelFault> Needs() =>
    [
        .. from box in units
           where box.Kind.Type == BrickType.LockBox
           let keys = units.Count(key => key.Kind.Type == BrickType.BrickKey && Partner(key.Data, CellUnitDataType.LINKID) == box.Data)
           where keys != box.Data.HpValue
           select Fault($"keys of a {box.Kind.Type}: {keys} of {box.Data.HpValue}", box.Data.CellIndex, keys < box.Data.HpValue ? BrickType.BrickKey : null) with { CanWait = false },
        .. units.Where(static unit => WantedBy(unit.Kind).Any()).SelectMany(Unfilled),
    ];

    static IEnumerable<BrickType> WantedBy(BrickKind bottle) => bottle.Collects switch
    {
        WinConditonType.OrangeJuice => Enumerable.Repeat(BrickType.Orange, bottle.Pieces),
        WinConditonType.Juice => everyFruit,
        _ => [],
    };

    /// <summary>Juice that no bottle on the field wants is lost: what enters before a bottle doesn't count for it, nor what fills those before it.</summary>
    IEnumerable<LevelFault> Unfilled((CellUnitData Data, BrickKind Kind) bottle)
    {
        var enters = EnteringRow(bottle.Data);
        foreach (var fruit in WantedBy(bottle.Kind).Distinct())
        {
            var there = units.Where(unit => EnteringRow(unit.Data) >= enters).Sum(unit => Gives(unit.Kind.Type, fruit));
            var wanted = units.Where(unit => EnteringRow(unit.Data) >= enters).SelectMany(static unit => WantedBy(unit.Kind)).Count(wish => wish == fruit);
            if (there < wanted)
                yield return Fault($"a {bottle.Kind.Type} and those after it want {wanted} of {fruit}, and there are {there}", bottle.Data.CellIndex, fruit);
        }
    }

    /// <summary>0 for all that is there from the start.</summary>
    int EnteringRow(CellUnitData unit) => unit.CellIndex / config.Col is var row && row < Page ? 0 : row;

    static int Gives(BrickType kind, BrickType fruit) =>
        kind == fruit ? 1 : kind == BrickType.FruitBasket && BrickKind.Of(kind).Makes.Contains(fruit) ? 2 : 0;
}
