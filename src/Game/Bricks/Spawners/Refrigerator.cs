using static BrickVolley.BrickTraits;

namespace BrickVolley;

/// <summary>Throws three cans. Its unit's status says how many of them are full.</summary>
public sealed class Refrigerator : Spawner
{
    [BrickKinds]
    static BrickKind[] Kinds =>
    [
        new(BrickType.Refrigerator, "refrigerator", Numbered | HoldsAim | StaysLonger)
        {
            Size = (2, 2), Points = new(69, 1500), Burst = "ice", Letters = [new('I', Strength: 0.8f, Status: 3), new('i', Strength: 0.8f, Status: 1)],
            Holds = new(WinConditonType.Coke, static fridge => fridge.Status),
            Parts = static brick => Build(brick, new Refrigerator(), "refrigerator_open", 0.1f),
        },
    ];

    protected override string Sound => "sound_brick_fridge";

    protected override IEnumerable<(BrickType, int, int)> Fill() =>
        Thrown.KeepCells(3).Select((cell, i) => (i < unit.mStatus ? BrickType.Coke : BrickType.FakeCoke, cell, brick.MaxHp));

    protected override void Shoot(Vector2 from, Vector2 to, Sprite what) => GameEffectManager.instance.ShootCoke(from, to, FlyDelay, what);
}
