using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>The bomb in it lands somewhere on the field, and waits there for balls.</summary>
public sealed class Suprise : Spawner
{
    public int giftId;

    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Suprise, "surprise", Numbered | StaysLonger)
        {
            Points = new(55, 200), Burst = "gift", Letters = [new('?', Strength: 0.6f)],
            Parts = static brick => Build(brick, new Suprise(), "surprise_open", 0.05f),
        },
    ];

    protected override float OpenTime => 0.35f;

    protected override string Sound => "sound_brick_surprise";

    protected override IEnumerable<(BrickType, int, int)> Fill()
    {
        foreach (var thing in RewardManager.GetRewardDataById(giftId))
        {
            var kind = BrickDataBase.GetKindByIndex(thing.prefabIndex);
            if (Rng.Int(0, 100) < thing.Rate && FindPlace(kind) is >= 0 and var cell)
                yield return (kind.Type, cell, brick.MaxHp);
        }
    }

    /// <summary>On free cells, or else on one free cell and bricks that may be crushed; they are kept for it. -1 when there are none.</summary>
    static int FindPlace(BrickKind kind)
    {
        var place = Find(static cell => cell is { IsFree: true });
        if (place < 0)
            place = Find(IsWeak);
        if (place < 0)
            return place;
        foreach (var cell in Thrown.CellsOf(kind, Thrown.Field.GetCell(place)))
            if (cell!.Unit?.Get<BrickBase>() is { } crushed)
                crushed.IsTargeted = true;
            else
                cell.PlaceType = CellPlaceType.PlaceHolder;
        return place;

        // The field's top row is where new rows come in.
        int Find(Func<GridCell?, bool> suits) =>
            Thrown.Field.GetNullUtilCell(Thrown.LowestRow, kind.Rows, corner => Thrown.CellsOf(kind, corner).All(suits));
    }

    /// <summary>Not what a level's target comes from in pieces, such as cakes and toasters: the rest of them would be lost.</summary>
    static bool IsWeak(GridCell? cell) => cell is { IsFree: true }
        || cell?.Unit?.Get<BrickBase>() is { CanBeDestoryed: true, IsTargeted: false, Kind: { Pieces: 0 } kind } && !kind.Is(Immune | LeavesByItself | Optional);

    protected override void Shoot(Vector2 from, Vector2 to, Sprite what) => GameEffectManager.instance.ShootSurprise(from, to, FlyDelay, what);
}
