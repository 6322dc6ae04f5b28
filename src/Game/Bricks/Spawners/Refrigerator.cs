/*
 * Throws cans when it dies, the full ones counted by its unit's status. HideBottles sets that
 * status in the level's data beforehand, and Fill reads it at death to choose between Coke and
 * FakeCoke.
 */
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

    const int cans = 3;

    /// <summary>Deals the full cans that a level asks for, and doesn't show, at random to its refrigerators. Too many stay undealt.</summary>
    public static void HideBottles(LevelData level)
    {
        var config = level.levelConfig;
        var fridges = level.list.FindAll(static unit => unit.Kind.Type == BrickType.Refrigerator);
        if (Array.LastIndexOf(config.TargetTypes, WinConditonType.Coke) is not (>= 0 and var slot))
            return;
        // Cokes that stand openly in the level count towards the target, so only the rest is
        // hidden. If the fridges already hold that sum, their own deal stays.
        var hidden = Math.Max(0, config.TargetNumbers[slot] - level.list.Count(static unit => unit.Kind.Type == BrickType.Coke));
        if (hidden > cans * fridges.Count || hidden == fridges.Sum(static fridge => fridge.Status))
            return;
        // Each fridge owns three numbered places. With two fridges and 4 to hide, drawing 0, 2, 3
        // and 5 gives two cans to each; a fridge without a drawn place gets 0.
        var full = Enumerable.Range(0, cans * fridges.Count).OrderBy(static _ => Rng.Float()).Take(hidden).ToLookup(static place => place / cans);
        foreach (var (i, fridge) in fridges.Index())
            fridge.Status = full[i].Count();
    }

    protected override string Sound => "sound_brick_fridge";

    /// <summary>
    /// Full cans come first: status 2 makes the third can a fake, and if cells are short, fakes
    /// drop out first.
    /// </summary>
    protected override IEnumerable<(BrickType, int, int)> Fill() =>
        Thrown.KeepCells(cans).Select((cell, i) => (i < unit.mStatus ? BrickType.Coke : BrickType.FakeCoke, cell, brick.MaxHp));

    protected override void Shoot(Vector2 from, Vector2 to, Sprite what) => GameEffectManager.instance.ShootCoke(from, to, FlyDelay, what);
}
